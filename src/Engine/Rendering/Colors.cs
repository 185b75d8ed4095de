namespace Brackenride.Engine;

/// <summary>Colours as the game writes them down: sRGB, 0 to 1.</summary>
public static class Colors
{
    public static readonly Vector4 White = Vector4.One;

    /// <summary>From the usual six hexadecimal digits, such as 0xFF6A3D.</summary>
    public static Vector3 Rgb(int hex) => new((hex >> 16 & 255) / 255f, (hex >> 8 & 255) / 255f, (hex & 255) / 255f);

    public static Vector4 Rgba(int hex, float alpha = 1) => new(Rgb(hex), alpha);

    /// <summary>The amount of light that an sRGB colour stands for; shading adds and multiplies these.</summary>
    public static Vector3 Linear(Vector3 color) => new(MathF.Pow(color.X, 2.2f), MathF.Pow(color.Y, 2.2f), MathF.Pow(color.Z, 2.2f));

    /// <summary>Four bytes, red first, as the graphics card reads them.</summary>
    internal static uint Pack(Vector4 value)
    {
        var bytes = Vector4.Clamp(value * 255 + new Vector4(0.5f), Vector4.Zero, new Vector4(255));
        return (uint)bytes.X | (uint)bytes.Y << 8 | (uint)bytes.Z << 16 | (uint)bytes.W << 24;
    }
}
