namespace Brackenride.Engine;

/// <summary>
/// The light and air of a level: the same meshes and textures look like another place under another record.
/// Colours are sRGB; the values that stand here are a clear late morning.
/// </summary>
public sealed record Atmosphere
{
    static Atmosphere _current = new();

    /// <summary>What is given here is copied: zones may change the present air without spoiling it for the next level.</summary>
    public static Atmosphere Current
    {
        get => _current;
        set
        {
            _current = value with { };
            Statics.ResetWithHost(static () => _current = new Atmosphere());
        }
    }

    /// <summary>From the ground to the sun. From the camera's side and ahead of the bike, so that what one sees is lit.</summary>
    public Vector3 SunDirection { get; init; } = new(0.62f, 0.60f, 0.50f);

    public Vector3 SunColor { get; init; } = Colors.Rgb(0xFFE3B3);

    public float SunStrength { get; init; } = 1.62f;

    public Vector3 AmbientSky { get; set; } = Colors.Rgb(0x93BDF2);

    public Vector3 AmbientHorizon { get; set; } = Colors.Rgb(0xF2D9B0);

    public Vector3 AmbientGround { get; set; } = Colors.Rgb(0x93835A);

    public float AmbientStrength { get; init; } = 0.66f;

    /// <summary>What shines besides the sun; only the first <see cref="Lamp.Most"/> do.</summary>
    public Lamp[] Lamps { get; set; } = [];

    /// <summary>0 by day; 1 at night, when stars stand in the sky, windows are lit, and luminous paint shines.</summary>
    public float Darkness { get; init; }

    public Vector3 SkyZenith { get; init; } = Colors.Rgb(0x3F86CC);

    public Vector3 SkyMiddle { get; init; } = Colors.Rgb(0x8CC1E6);

    public Vector3 SkyHorizon { get; init; } = Colors.Rgb(0xFBE3BE);

    /// <summary>The sky round the sun.</summary>
    public Vector3 SkyGlow { get; init; } = Colors.Rgb(0xFFC978);

    public Vector3 CloudLit { get; init; } = Colors.Rgb(0xFFF6E6);

    public Vector3 CloudDark { get; init; } = Colors.Rgb(0xB9C4DA);

    public float CloudAmount { get; init; } = 0.95f;

    public Vector3 FogColor { get; init; } = Colors.Rgb(0xBDD6E2);

    public float FogDensity { get; init; } = 0.0033f;

    /// <summary>The most that fog ever hides.</summary>
    public float FogLimit { get; init; } = 0.93f;

    /// <summary>How fast fog thins out with every metre of height.</summary>
    public float FogFalloff { get; init; } = 0.03f;

    /// <summary>The height at which fog has its full density.</summary>
    public float FogHeight { get; init; } = -14;

    public Fog Fog { get; set; }

    /// <summary>What lies on upward faces, such as snow; its alpha says how much.</summary>
    public Vector4 Cover { get; init; }

    /// <summary>The upward part of a face's normal at which cover begins, and at which it is whole.</summary>
    public Vector2 CoverSlope { get; init; } = new(0.55f, 0.80f);

    public float Exposure { get; init; } = 0.97f;

    public float Saturation { get; init; } = 1.08f;

    public float Contrast { get; init; } = 0.20f;

    public Vector3 DarkTint { get; init; } = new(0.97f, 1, 1.06f);

    public Vector3 LightTint { get; init; } = new(1.03f, 1, 0.96f);

    public Vector3 DirtTint { get; init; } = Colors.Rgb(0xFFE8D0);

    public Vector3 RockTint { get; init; } = Colors.Rgb(0xF2E6D8);

    public Vector3 WaterColor { get; init; } = Colors.Rgb(0x3FA0C0);

    /// <summary>Metres that one sees into the water.</summary>
    public float WaterClarity { get; init; } = 0.9f;

    /// <summary>The height of open water; whatever stands in it is dark and wet there.</summary>
    public float WaterLevel { get; init; } = -10000;
}
