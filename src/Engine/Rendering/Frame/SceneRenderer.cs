/*
 * Draws a picture for each camera with a target, then the main camera's, and stretches that one
 * over the window. For each, Collect lists what is seen and what casts shadows; then come shadow
 * maps, constants, surfaces and the post pass. Lists, maps and constants are shared, so one
 * picture has to be finished before the next begins. While the curtain is down, the last picture
 * stays up, and new materials and meshes are prepared and tried out instead. At low quality
 * _shadows and _post are null, which also selects the simpler ways of drawing.
 */
using System.Diagnostics;
using System.Diagnostics.CodeAnalysis;
using Silk.NET.OpenGL;

namespace Brackenride.Engine;

/// <summary>Draws what the cameras see, each frame anew.</summary>
sealed class SceneRenderer
{
    readonly Texture _clouds = CloudPainter.Paint();
    readonly StaticBatches _batches;
    readonly EffectGeometry _effects = new();
    readonly VertexPacker _packer = new();
    readonly Preparation _preparation;
    readonly DrawList _seen = new();
    readonly PictureLines _lines = new();
    readonly Dictionary<(int Width, int Height), PictureBuffers> _sideBuffers = [];
    readonly uint _constantsBuffer, _screenArray;
    PictureQuality _quality;
    QualitySettings _settings;
    SurfacePrograms _surfaces;
    ShaderProgram _sky;
    ShadowPass? _shadows;
    PostPass? _post;
    FrameConstants _constants;
    PictureBuffers? _buffers;
    /// <summary>
    /// Whether Graded in _buffers holds a picture of the main camera; otherwise the window is
    /// cleared to black.
    /// </summary>
    bool _hasPicture;
    /// <summary>
    /// _programsTried is the number of surface programs at the last whole rehearsal, _rehearsals
    /// the tries since then.
    /// </summary>
    int _programsTried, _rehearsals, _lastFrame;
    /// <summary>
    /// Stopwatch time after which DrawSurfaces starts no more items. Only Rehearse sets a limit.
    /// </summary>
    long _drawsUntil = long.MaxValue;

    public SceneRenderer(PictureQuality quality)
    {
        _batches = new StaticBatches(_packer);
        _preparation = new Preparation(_batches, _packer);
        _constantsBuffer = Gpu.Gl.GenBuffer();
        _screenArray = Gpu.Gl.GenVertexArray();
        MakeReadyFor(quality);
    }

    /// <summary>Costs a moment when it changes.</summary>
    public void SetQuality(PictureQuality quality)
    {
        if (quality == _quality) return;
        _surfaces.Free();
        _sky.Free();
        _shadows?.Free();
        _post?.Free();
        _buffers?.Free();
        // Without buffers, the next Draw takes the full path even behind the curtain and makes new
        // ones with the new settings.
        _buffers = null;
        foreach (var buffers in _sideBuffers.Values) buffers.Free();
        _sideBuffers.Clear();
        MakeReadyFor(quality);
    }

    /// <summary>Draws all cameras; the main one's picture is then shown in the window, which is that many pixels large.</summary>
    public void Draw(int width, int height)
    {
        FollowStatics();
        DrawSidePictures();
        // After frames that nobody drew there is nothing to go on from, and side pictures have used the maps for themselves.
        if (_shadows is not null) _shadows.Far.IsAwaited = _sideBuffers.Count > 0 || Time.FrameCount > _lastFrame + 1;
        _lastFrame = Time.FrameCount;

        if (Curtain.IsDown && _buffers is not null)
        {
            _lines.Forget();
            _surfaces.LightBy(Camera.Main?.Atmosphere ?? Atmosphere.Current);
            // Rehearse waits until the preparation is complete, so the stage is set only in a
            // frame where both succeed.
            Curtain.IsStageSet = _preparation.GoOn(_surfaces) && Rehearse();
            Show(_buffers.Graded, width, height, isBlank: !_hasPicture);
            return;
        }

        // A processor that draws by itself does so in a smaller picture, which is then stretched.
        if (_settings.IsStretched) _lines.Follow(Time.RealDelta);
        // Never enlarges: 540 lines in a window 1080 high give 0.5, in one 400 high 1. A height of
        // 0 gives infinity, which also becomes 1.
        var scale = _settings.IsStretched ? Math.Min(1, _lines.Count / (float)height) : 1;
        int ownWidth = Math.Max(1, (int)(width * scale)), ownHeight = Math.Max(1, (int)(height * scale));
        if (_buffers is null || _buffers.Width != ownWidth || _buffers.Height != ownHeight)
        {
            _buffers?.Free();
            _buffers = new PictureBuffers(ownWidth, ownHeight, _settings);
        }
        _hasPicture = Camera.Main is not null;
        if (Camera.Main is { } main) Draw(main, _buffers);
        Show(_buffers.Graded, width, height, isBlank: !_hasPicture);
    }

    /// <summary>Many drivers finish a shader only when something is first drawn with it. Here nobody sees how long that takes.</summary>
    bool Rehearse()
    {
        // Nothing to do if the number of programs is the same as at the last whole rehearsal, or
        // if there is no camera to draw with.
        if (_programsTried == _surfaces.Count || Camera.Main is not { } main) return true;
        // Few pixels, but made with the settings of the real picture; and the picture still on
        // show stays untouched.
        var small = new PictureBuffers(64, 36, _settings);
        // A slow machine gets through in the end, because each try may take longer.
        _rehearsals++;
        // The share of 16 ms doubles with each try: 32, 64, then 128.
        _drawsUntil = Stopwatch.GetTimestamp() + (Preparation.Share << _rehearsals);
        Draw(main, small);
        // Time alone decides, so a drawing that ended late counts as unfinished and is tried
        // again.
        var isWhole = Stopwatch.GetTimestamp() < _drawsUntil;
        _drawsUntil = long.MaxValue;
        small.Free();
        if (isWhole) (_programsTried, _rehearsals) = (_surfaces.Count, 0);
        return isWhole;
    }

    /// <summary>The main picture, small and blurred; nothing at low quality.</summary>
    public GpuTexture? MakeFrost()
    {
        if (_post is null || _buffers is null || !_hasPicture) return null;
        Gpu.Gl.BindVertexArray(_screenArray);
        _post.Frost(_buffers);
        // The frost passes left a small target bound, so the window and its full viewport are put
        // back.
        Gpu.Gl.BindFramebuffer(FramebufferTarget.Framebuffer, 0);
        Gpu.Gl.Viewport(0, 0, (uint)Screen.Width, (uint)Screen.Height);
        return _buffers.Frost.Sharp.Texture;
    }

    [MemberNotNull(nameof(_surfaces), nameof(_sky))]
    void MakeReadyFor(PictureQuality quality)
    {
        _quality = quality;
        // The programs are new, so an earlier rehearsal is worth nothing.
        _programsTried = 0;
        _settings = QualitySettings.Of(quality, Gpu.IsSoftware);
        _surfaces = new SurfacePrograms(_settings);
        _sky = new ShaderProgram("screen.vert", "sky.frag", _settings.Switch).WithTexture("clouds", 0);
        // ShadowSize 0 also leaves PictureBuffers without Depth and Frost, so a check that
        // _shadows or _post exists vouches for those too.
        var isPlain = _settings.ShadowSize == 0;
        _shadows = isPlain ? null : new ShadowPass(_settings);
        _post = isPlain ? null : new PostPass(_settings);
    }

    static void Show(PictureTarget picture, int width, int height, bool isBlank)
    {
        Gpu.Gl.BindFramebuffer(FramebufferTarget.Framebuffer, 0);
        Gpu.Gl.Viewport(0, 0, (uint)width, (uint)height);
        if (isBlank)
        {
            Gpu.Gl.ClearColor(0, 0, 0, 1);
            Gpu.Gl.Clear(ClearBufferMask.ColorBufferBit);
            return;
        }
        picture.BindForReading();
        Gpu.Gl.BlitFramebuffer(0, 0, picture.Width, picture.Height, 0, 0, width, height, ClearBufferMask.ColorBufferBit, BlitFramebufferFilter.Linear);
        Gpu.Gl.BindFramebuffer(FramebufferTarget.Framebuffer, 0);
    }

    void FollowStatics()
    {
        foreach (var renderer in MeshRenderer.All)
            if (renderer.IsStatic) _batches.Follow(renderer);
        // In sight, static batches must be settled before they are drawn, so there is no time
        // limit; behind the curtain, Preparation settles them bit by bit.
        if (!Curtain.IsDown) _batches.Settle(static () => true);
    }

    /// <summary>Pictures of one size share their buffers, which go when no camera needs them any more.</summary>
    void DrawSidePictures()
    {
        // Marks all as idle; the loop over the cameras marks those in use, and the last loop frees
        // the rest.
        foreach (var buffers in _sideBuffers.Values) buffers.IsNeeded = false;
        foreach (var camera in Camera.All)
        {
            if (camera.Target.IfExists() is not { } target) continue;
            if (!_sideBuffers.TryGetValue((target.Width, target.Height), out var buffers))
                buffers = _sideBuffers[(target.Width, target.Height)] = new PictureBuffers(target.Width, target.Height, _settings);
            buffers.IsNeeded = true;
            if (_shadows is not null) _shadows.Far.IsAwaited = true;
            Draw(camera, buffers);
            // Taken at once, since the next camera of the same size draws over these buffers.
            target.Keep(buffers.Graded);
        }
        foreach (var (size, buffers) in _sideBuffers)
        {
            if (buffers.IsNeeded) continue;
            buffers.Free();
            // Modern .NET allows removing entries while walking a Dictionary; adding one here
            // would break the loop.
            _sideBuffers.Remove(size);
        }
    }

    void Draw(Camera camera, PictureBuffers buffers)
    {
        var view = new View(camera, buffers.Width / (float)buffers.Height);
        var air = camera.Atmosphere ?? Atmosphere.Current;
        foreach (var group in LodGroup.All) group.Choose(view, _quality);
        Collect(view, Vector3.Normalize(air.SunDirection));

        var gl = Gpu.Gl;
        gl.Enable(EnableCap.DepthTest);
        gl.DepthFunc(DepthFunction.Lequal);
        // Clearing the depth obeys this mask, so it must be on before the clear below.
        gl.DepthMask(true);
        gl.Disable(EnableCap.Blend);
        gl.Enable(EnableCap.CullFace);
        if (_shadows is not null)
        {
            // Comes before the matrices are read, because drawing the far map may swap in another
            // one with its own view.
            _shadows.Draw();
            _constants.NearShadow = _shadows.NearView.Matrix;
            _constants.FarShadow = _shadows.Far.View.Matrix;
        }
        _surfaces.LightBy(air);
        _constants.Set(air);
        _constants.Set(view);
        _constants.Upload(_constantsBuffer);

        buffers.Scene.Bind();
        gl.ClearColor(0, 0, 0, 0);
        gl.Clear(ClearBufferMask.ColorBufferBit | ClearBufferMask.DepthBufferBit);
        // Soft leaf edges use alpha to coverage, which needs more than one sample; they are also
        // left out when the blur starts at 20 or nearer.
        DrawSurfaces(buffers, view.HasSky, softEdges: _settings.Samples > 1 && view.DepthOfField.From > 20);
        buffers.Scene.CopyTo(buffers.Resolved);

        gl.Disable(EnableCap.DepthTest);
        gl.Disable(EnableCap.CullFace);
        gl.BindVertexArray(_screenArray);
        _post?.Run(buffers, view);
    }

    /// <summary>Lists what the camera sees and what throws shadows into its picture.</summary>
    void Collect(in View view, Vector3 sun)
    {
        _seen.Clear();
        if (_shadows is not null) _shadows.IsOn = Display.HasShadows;
        // Aims first, since Place tests bounds against the views set here. True means that the far
        // casters have to be listed anew.
        var drawsFar = _shadows?.Aim(view, sun) ?? false;

        foreach (var batch in _batches.All)
        {
            var key = batch.Key;
            // Shifting comes before masking: layer 3 tests the bit of value 8. A batch without a
            // level group passes the last test.
            if (!key.Material.Exists() || _quality < key.From || (view.CullingMask & 1 << key.Layer) == 0 || key.Lod is { } lod && !lod.Shows(key.LodLevels))
                continue;
            if (batch.Merged is { } merged)
            {
                // Merged vertices are already in world space, hence the identity matrix.
                var item = new DrawItem { Mesh = merged, Count = merged.IndexCount, Material = key.Material, World = Matrix4x4.Identity,
                    SortingOrder = key.SortingOrder, ReceivesShadow = key.ReceivesShadow, HasSurface = key.HasSurface };
                Place(item, batch.Bounds, view, key.CastsShadow, drawsFar);
            }
            else
                foreach (var (renderer, subMesh) in batch.Parts) Add(renderer, subMesh, renderer.WorldBounds, view, drawsFar);
        }

        foreach (var renderer in MeshRenderer.All)
        {
            if (renderer.IsStatic || !renderer.IsShownAt(_quality) || (view.CullingMask & 1 << renderer.SceneObject.Layer) == 0
                || renderer.Mesh.IfExists() is not { } mesh) continue;
            var bounds = renderer.WorldBounds;
            // What moves stays out of the far map, which is kept over many frames.
            for (var i = 0; i < mesh.SubMeshCount; i++) Add(renderer, i, bounds, view, drawsFar: false);
        }
        _effects.Collect(view, _quality, _seen, _shadows is { IsOn: true } ? _shadows.NearCasters : null);
        // DrawSurfaces relies on this order: solid things, then water, then what is blended.
        _seen.Sort();
    }

    void Add(MeshRenderer renderer, int subMesh, in Bounds bounds, in View view, bool drawsFar)
    {
        if (renderer.Mesh.IfExists() is not { } mesh || renderer.MaterialOf(subMesh) is not { } material) return;
        // Things out of view are still kept if they may throw a shadow into it. While the far
        // casters are being listed, Place makes the finer test.
        if (!view.Sees(bounds) && !(_shadows is not null && renderer.CastsShadow && (drawsFar || _shadows.NearView.Sees(bounds)))) return;
        var (first, count) = mesh.SubMesh(subMesh).GetOffsetAndLength(mesh.IndexCount);
        var world = renderer.DrawnAt;
        // A negative determinant means an odd number of mirrored axes: scale (-1, 1, 1) gives -1,
        // but (-1, -1, 1) gives 1.
        var item = new DrawItem
        {
            Mesh = mesh.OnCard(_packer), First = first, Count = count, Material = material, World = world,
            IsMirrored = world.GetDeterminant() < 0, SortingOrder = renderer.SortingOrder,
            ReceivesShadow = renderer.ReceivesShadow, HasSurface = mesh.HasSurface,
        };
        Place(item, bounds, view, renderer.CastsShadow, drawsFar);
    }

    void Place(in DrawItem item, in Bounds bounds, in View view, bool castsShadow, bool drawsFar)
    {
        if (view.Sees(bounds)) _seen.Add(item, item.Material.IsBlended ? Vector3.Distance(view.Eye, bounds.Center) : bounds.DistanceTo(view.Eye));
        if (_shadows is not { IsOn: true } || !castsShadow || item.Material.IsBlended) return;
        if (_shadows.NearView.Sees(bounds)) _shadows.NearCasters.Add(item, 0);
        // Tests NextView, not View: this list fills the map under way, and the distance serves to
        // draw near things first.
        if (drawsFar && _shadows.Far.NextView.Sees(bounds)) _shadows.Far.Casters.Add(item, bounds.DistanceTo(view.Eye));
    }

    /// <summary>
    /// Walks the sorted list once, with i carried through three stretches: solid, water, blended.
    /// When the time is up, the loops stop where they are.
    /// </summary>
    void DrawSurfaces(PictureBuffers buffers, bool hasSky, bool softEdges)
    {
        _surfaces.Begin();
        var i = 0;
        for (; i < _seen.Count && !_seen[i].Material.IsBlended && !MirrorsPicture(_seen[i]) && Stopwatch.GetTimestamp() < _drawsUntil; i++)
            Draw(_seen[i], softEdges);
        // After the solid things and before the copies below, so that water can show the sky too.
        if (hasSky) DrawSky();
        if (i == _seen.Count) return;

        if (MirrorsPicture(_seen[i]))
        {
            // Water reads the picture so far, but a target can't be read while it is drawn to, so
            // it gets copies. Depth exists here because MirrorsPicture is false at low quality.
            buffers.Scene.CopyTo(buffers.Resolved);
            buffers.Scene.CopyDepthTo(buffers.Depth!);
            buffers.Scene.Bind();
            buffers.Resolved.Texture.Bind(SurfacePrograms.PictureSlot);
            buffers.Depth!.Texture.Bind(SurfacePrograms.DepthSlot);
            _clouds.OnCard().Bind(SurfacePrograms.CloudSlot);
            _surfaces.Begin();
            for (; i < _seen.Count && MirrorsPicture(_seen[i]) && Stopwatch.GetTimestamp() < _drawsUntil; i++) Draw(_seen[i], softEdges: false);
            if (i == _seen.Count) return;
        }

        _surfaces.Begin();
        Gpu.Gl.Enable(EnableCap.Blend);
        // Blended things are tested against the depth but don't write it, so they don't hide one
        // another.
        Gpu.Gl.DepthMask(false);
        for (; i < _seen.Count && Stopwatch.GetTimestamp() < _drawsUntil; i++)
        {
            // The colour's alpha holds the distance, which what is blended leaves alone.
            var isAdditive = _seen[i].Material.Blend == BlendMode.Additive;
            Gpu.Gl.BlendFuncSeparate(BlendingFactor.SrcAlpha, isAdditive ? BlendingFactor.One : BlendingFactor.OneMinusSrcAlpha,
                BlendingFactor.Zero, BlendingFactor.One);
            Draw(_seen[i], softEdges: false);
        }
        Gpu.Gl.DepthMask(true);
        Gpu.Gl.Disable(EnableCap.Blend);
    }

    /// <summary>Water shows what has been drawn before it, mirrored and through its surface; at low quality it only looks as if.</summary>
    bool MirrorsPicture(in DrawItem item) => item.Material.Kind == SurfaceKind.Water && _shadows is not null;

    void Draw(in DrawItem item, bool softEdges)
    {
        var material = item.Material;
        var isFoliage = material.Kind == SurfaceKind.Foliage;
        var isCutLeaf = isFoliage && softEdges && material.IsCut;
        var program = _surfaces.Use(material, item.HasSurface, softEdges);
        program.Set("world", item.World);
        program.Set("receivesShadow", item.ReceivesShadow ? 1 : 0);
        // In the mirrored view fronts arrive clockwise.
        Gpu.Gl.FrontFace(item.IsMirrored ? FrontFaceDirection.Ccw : FrontFaceDirection.CW);
        // Foliage shows both sides, except crowns at low quality; a double-sided material does so
        // at any quality.
        var isOpen = isFoliage && (!material.IsCrown || _shadows is not null) || material.IsDoubleSided;
        if (isOpen) Gpu.Gl.Disable(EnableCap.CullFace);
        if (isCutLeaf) Gpu.Gl.Enable(EnableCap.SampleAlphaToCoverage);
        item.Mesh.Bind();
        Gpu.DrawTriangles(item.First, item.Count);
        if (isCutLeaf) Gpu.Gl.Disable(EnableCap.SampleAlphaToCoverage);
        if (isOpen) Gpu.Gl.Enable(EnableCap.CullFace);
    }

    void DrawSky()
    {
        Gpu.Gl.Disable(EnableCap.CullFace);
        _sky.Use();
        _clouds.OnCard().Bind(0);
        Gpu.Gl.BindVertexArray(_screenArray);
        PostPass.DrawScreen();
        // Water and blended things may follow, and Draw expects to find culling on.
        Gpu.Gl.Enable(EnableCap.CullFace);
    }
}
