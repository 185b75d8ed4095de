namespace Brackenride;

/// <summary>The surfaces of riders' clothes. Whoever wears the same piece shares its material.</summary>
static class RiderMaterials
{
    static readonly Dictionary<object, Material> _known = [];

    /// <summary>Leather, plastic and the like, in the colours of the parts themselves.</summary>
    public static Material Plain => Get("rider's gear", static name => new Material(name)
    {
        MainTexture = Texture.Paint(name, 256, 256, static (u, v) =>
        {
            var grain = Noise.Fractal(u * 32, v * 32, 3, 32, 32, 21);
            return new Texel(new Vector3(0.97f + 0.04f * grain), Math.Clamp(0.94f + 0.08f * grain, 0, 1), 1, grain * 0.12f);
        }, relief: 1),
        TakesCover = false,
    });

    public static Material Of(JerseyLook look) => Get(look, static look => Cloth($"jersey {look.Name}", ClothPainter.Paint(look)));

    public static Material Of(TrousersLook look) => Get(look, static look => Cloth($"trousers {look.Name}", ClothPainter.Paint(look)));

    public static Material Of(HelmetLook look) => Get(look, static look => new Material($"helmet {look.Name}") { MainTexture = HelmetPainter.Paint(look), TakesCover = false });

    static Material Cloth(string name, Texture texture) => new(name) { MainTexture = texture, Metal = 0, TakesCover = false };

    static Material Get<T>(T look, Func<T, Material> make) where T : notnull
    {
        if (_known.TryGetValue(look, out var material)) return material;
        if (_known.Count == 0) Statics.ResetWithHost(_known.Clear);
        return _known[look] = make(look);
    }
}
