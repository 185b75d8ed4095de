namespace Brackenride;

/// <summary>The surfaces of one look of bike.</summary>
sealed class BikeMaterials
{
    static readonly SharedAssets<BikeLook, BikeMaterials> _known = new();
    static readonly SharedAssets<string, Material> _unpainted = new();
    static readonly SharedAssets<string, Texture> _textures = new();

    BikeMaterials(BikeLook look) => Livery = Painted(look, BikeLivery.Paint(look));

    public Material Livery { get; }

    /// <summary>Metal, rubber and cloth: colour, roughness and metal come from the parts themselves.</summary>
    public static Material Plain => _unpainted.Get("machine parts", static () => new Material("machine parts") { MainTexture = Metal(), TakesCover = false });

    public static BikeMaterials Of(BikeLook look) => _known.Get(look, () => new BikeMaterials(look));

    /// <summary>A livery for a small picture, which belongs to what is built for it and goes with that.</summary>
    public static Material ForPhoto(BikeLook look, SceneObject subject) => subject.Own(Painted(look, subject.Own(BikeLivery.Paint(look, isForPhoto: true))));

    /// <summary>Every wheel fades its spokes by itself and so has a material of its own.</summary>
    public static Material Haze() => new("blurred spokes")
    {
        Blend = BlendMode.Alpha,
        MainTexture = _textures.Get("blurred spokes", static () =>
            Texture.Paint("blurred spokes", 64, 4, static (u, _) => new Texel(Vector3.One, Alpha: 0.55f - 0.38f * u), relief: 0, wraps: false)),
        Color = default,
        TakesCover = false,
    };

    static Material Painted(BikeLook look, Texture paint) => new($"bike {look.Name}") { MainTexture = paint, Relief = 0.3f, TakesCover = false };

    static Texture Metal() => Texture.Paint("machine parts", 512, 512, static (u, v) =>
    {
        var grain = Noise.Fractal(u * 24, v * 24, 4, 24, 24, 81);
        var brushed = Noise.Fractal(u * 4, v * 160, 2, 4, 160, 83);
        var stains = Noise.Fractal(u * 4, v * 4, 3, 4, 4, 85);
        return new Texel(new Vector3(0.93f + grain * 0.06f + brushed * 0.04f + stains * 0.06f),
            Math.Clamp(0.82f + grain * 0.16f + brushed * 0.12f + stains * 0.15f, 0, 1), 1, grain * 0.10f + brushed * 0.06f);
    }, relief: 1);
}
