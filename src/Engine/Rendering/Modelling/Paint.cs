namespace Brackenride.Engine;

/// <summary>What a modelled part is made of, as its vertices carry it: a tint (sRGB, 0 to 1), a roughness and a share of metal. Textures are multiplied by it.</summary>
public readonly record struct Paint(Vector3 Color, float Roughness = 1, float Metal = 0)
{
    public static readonly Paint Plain = new(Vector3.One);

    public Paint(int hex, float roughness = 1, float metal = 0) : this(Rgb(hex), roughness, metal) { }

    /// <summary>0xRRGGBB as numbers from 0 to 1.</summary>
    public static Vector3 Rgb(int hex) => new Vector3(hex >> 16 & 255, hex >> 8 & 255, hex & 255) / 255;

    public Paint Shaded(float by) => this with { Color = Color * by };
}
