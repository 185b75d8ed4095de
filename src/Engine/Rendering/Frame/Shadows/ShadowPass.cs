namespace Brackenride.Engine;

/// <summary>The sun's two maps: a fine one round what the camera looks at, and a coarse one of the country.</summary>
sealed class ShadowPass
{
    const float NearDepth = 120;

    readonly ShadowDrawing _drawing;
    readonly PictureTarget _near;
    readonly int _size;

    public ShadowPass(QualitySettings settings)
    {
        _size = settings.ShadowSize;
        _drawing = new ShadowDrawing(settings.Anisotropy);
        _near = PictureTarget.ForShadows(_size);
        Far = new FarShadows(_drawing, _size);
    }

    public DrawList NearCasters { get; } = new();

    public SunView NearView { get; private set; }

    public FarShadows Far { get; }

    /// <summary>Switched off, its maps are empty, and the sun shines on everything.</summary>
    public bool IsOn
    {
        get;
        set
        {
            if (field != value) Far.Forget();
            field = value;
        }
    } = true;

    /// <summary>Aims both maps; answers whether the far casters have to be listed anew.</summary>
    public bool Aim(in View view, Vector3 sun)
    {
        // About twice as wide as the picture where it is in focus, in steps: each change of width moves every texel.
        var width = MathF.Ceiling(MathF.Max(10, view.FocusDistance * view.Reach.X * 4.1f) / 4) * 4;
        NearView = new SunView(sun, view.Eye + view.Forward * view.FocusDistance, width, NearDepth, _size);
        NearCasters.Clear();
        return Far.Aim(view, sun);
    }

    public void Free()
    {
        _drawing.Free();
        _near.Free();
        Far.Free();
    }

    public void Draw()
    {
        Far.Draw();
        _drawing.Draw(_near, NearView, NearCasters, 0, int.MaxValue);
        _near.Texture.Bind(SurfacePrograms.NearShadowSlot);
        Far.Map.Texture.Bind(SurfacePrograms.FarShadowSlot);
    }
}
