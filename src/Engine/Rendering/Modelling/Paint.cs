namespace Brackenride.Engine;

/// <summary>
/// What a modelled part is made of, as its vertices carry it:
/// a tint (sRGB, 0 to 1), a roughness, a share of metal, and light of its own. Textures are multiplied by it.
/// </summary>
public readonly record struct Paint(Vector3 Color, float Roughness = 1, float Metal = 0, float Glow = 0)
{
    public static readonly Paint Plain = new(Vector3.One);

    public Paint(int hex, float roughness = 1, float metal = 0, float glow = 0) : this(Colors.Rgb(hex), roughness, metal, glow) { }

    public Paint Shaded(float by) => this with { Color = Color * by };
}
