using Silk.NET.OpenGL;

namespace Brackenride.Engine;

/// <summary>Draws the sun's two maps: a fine one round what the camera looks at, and a coarse one of all that stands still.</summary>
sealed class ShadowPass
{
    /// <summary>Metres by which the picture moves on before the far shadows are drawn anew.</summary>
    const float FarStep = 16;
    const float FarWidth = 130, FarDepth = 320, NearDepth = 120;

    readonly PictureTarget _near, _far;
    readonly ShaderProgram _solid, _cut;
    readonly QualitySettings _settings;
    (Vector3 Center, Vector3 Sun, int Version) _farDrawnFor;

    public ShadowPass(QualitySettings settings)
    {
        _settings = settings;
        _near = PictureTarget.ForShadows(settings.ShadowSize);
        _far = PictureTarget.ForShadows(settings.ShadowSize);
        _solid = new ShaderProgram("shadow.vert", "shadow.frag");
        _cut = new ShaderProgram("shadow.vert", "shadow.frag", "CUT").WithTexture("mainTexture", 0);
    }

    public SunView NearView { get; private set; }

    public SunView FarView { get; private set; }

    /// <summary>Aims both maps; answers whether the far one has to be drawn.</summary>
    public bool Aim(in View view, Vector3 sun, int staticVersion)
    {
        // About twice as wide as the picture where it is in focus, in steps: each change of width moves every texel.
        var width = MathF.Ceiling(MathF.Max(10, view.FocusDistance * view.Reach.X * 4.1f) / 4) * 4;
        NearView = new SunView(sun, view.Eye + view.Forward * view.FocusDistance, width, NearDepth, _settings.ShadowSize);

        var ahead = (view.Forward with { Y = 0 }).Normalised();
        var center = view.Eye + ahead * 42;
        center = new Vector3(MathF.Round(center.X / FarStep), 0, MathF.Round(center.Z / FarStep)) * FarStep;
        if (_farDrawnFor == (center, sun, staticVersion)) return false;
        _farDrawnFor = (center, sun, staticVersion);
        FarView = new SunView(sun, center, FarWidth, FarDepth, _settings.ShadowSize);
        return true;
    }

    public void DrawNear(DrawList casters) => Draw(_near, NearView, casters);

    public void DrawFar(DrawList casters) => Draw(_far, FarView, casters);

    public void Bind()
    {
        _near.Texture.Bind(SurfacePrograms.NearShadowSlot);
        _far.Texture.Bind(SurfacePrograms.FarShadowSlot);
    }

    void Draw(PictureTarget map, in SunView view, DrawList casters)
    {
        map.Bind();
        Gpu.Gl.Clear(ClearBufferMask.DepthBufferBit);
        Gpu.Gl.Disable(EnableCap.CullFace);
        casters.Sort();
        ShaderProgram? inUse = null;
        for (var i = 0; i < casters.Count; i++)
        {
            ref readonly var item = ref casters[i];
            var material = item.Material;
            var program = material.IsCut ? _cut : _solid;
            if (program != inUse)
            {
                inUse = program;
                program.Use();
                program.Set("light", view.Matrix);
            }
            if (material.IsCut) material.MainTexture!.OnCard(_settings.Anisotropy).Bind(0);
            program.Set("world", item.World);
            item.Mesh.Bind();
            Gpu.DrawTriangles(item.First, item.Count);
        }
        Gpu.Gl.Enable(EnableCap.CullFace);
    }
}
