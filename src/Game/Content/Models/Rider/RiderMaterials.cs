namespace Brackenride;

/// <summary>The surfaces of riders' clothes. Whoever wears the same piece shares its material.</summary>
static class RiderMaterials
{
    static readonly SharedAssets<object, Material> _known = new();

    /// <summary>Leather, plastic and the like, in the colours of the parts themselves.</summary>
    public static Material Plain => _known.Get("rider's gear", static () => new Material("rider's gear")
    {
        MainTexture = Texture.Paint("rider's gear", 256, 256, static (u, v) =>
        {
            var grain = Noise.Fractal(u * 32, v * 32, 3, 32, 32, 21);
            return new Texel(new Vector3(0.97f + 0.04f * grain), Math.Clamp(0.94f + 0.08f * grain, 0, 1), 1, grain * 0.12f);
        }, relief: 1),
        TakesCover = false,
    });

    public static Material Of(JerseyLook look) => _known.Get(look, () => Cloth($"jersey {look.Name}", ClothPainter.Paint(look)));

    public static Material Of(TrousersLook look) => _known.Get(look, () => Cloth($"trousers {look.Name}", ClothPainter.Paint(look)));

    public static Material Of(HelmetLook look) =>
        _known.Get(look, () => new Material($"helmet {look.Name}") { MainTexture = HelmetPainter.Paint(look), TakesCover = false });

    static Material Cloth(string name, Texture texture) => new(name) { MainTexture = texture, Metal = 0, TakesCover = false };
}
