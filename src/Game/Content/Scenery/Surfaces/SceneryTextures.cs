/*
 * Binds each surface to its painter and size. A property passes these to Get or GetCut, which look
 * the name up in _made and have Texture.Paint run the painter only when nothing is there yet. Get
 * is for surfaces that fill their picture, GetCut for shapes with empty space around them, and
 * Snowflake goes to _made by itself. Of picks among the same properties, with grass for any soil
 * it does not list.
 */
namespace Brackenride;

/// <summary>The painted surfaces of the country, each made when it is first needed and shared from then on.</summary>
static class SceneryTextures
{
    /// <summary>
    /// The name is the only key. Two surfaces under one name would share whichever was made first,
    /// whatever their painters and sizes.
    /// </summary>
    static readonly SharedAssets<string, Texture> _made = new();

    public static Texture Grass => Get("meadow", 1024, 1024, GroundPainter.Grass, 1.2f);
    public static Texture Dirt => Get("dirt", 1024, 1024, GroundPainter.Dirt, 1.4f);
    public static Texture Rock => Get("rock", 1024, 1024, GroundPainter.Rock, 2.2f);
    public static Texture Cliff => Get("cliff", 1024, 1024, GroundPainter.Cliff, 2);
    public static Texture DryGrass => Get("dry meadow", 1024, 1024, GroundPainter.DryGrass, 1.2f);
    public static Texture Crops => Get("crops", 256, 256, GroundPainter.Crops, 1.5f);
    public static Texture Sand => Get("sand", 1024, 1024, PavingPainter.Sand, 1.2f);
    public static Texture Cobbles => Get("cobbles", 1024, 1024, PavingPainter.Cobbles, 1.8f);
    public static Texture Asphalt => Get("street", 512, 512, PavingPainter.Asphalt, 1);
    public static Texture Slabs => Get("slabs", 1024, 1024, PavingPainter.Slabs, 1);
    /// <summary>
    /// The house fronts go through Get although their panes have an alpha of 0, as there it marks
    /// glass and not a hole to be cut.
    /// </summary>
    public static Texture TownHouse => Get("town house", 512, 512, FrontPainter.TownHouse, 1.5f);
    public static Texture TimberedHouse => Get("timbered house", 512, 512, FrontPainter.TimberedHouse, 1.5f);
    public static Texture Hotel => Get("hotel", 512, 512, FrontPainter.Hotel, 1.5f);
    public static Texture GlassFront => Get("glass front", 512, 512, FrontPainter.Glass, 1);
    public static Texture BrickHouse => Get("brick house", 512, 512, FrontPainter.Brick, 1.2f);
    public static Texture Office => Get("office", 512, 512, FrontPainter.Office, 1.5f);
    public static Texture Corrugated => Get("corrugated", 256, 256, FrontPainter.Corrugated, 1.5f);
    public static Texture RoofTiles => Get("roof tiles", 256, 256, FrontPainter.RoofTiles, 2);
    public static Texture Bark => Get("bark", 256, 512, GroundPainter.Bark, 1.5f);
    public static Texture Straw => Get("straw", 1024, 512, StrawPainter.Paint, 1.6f);
    public static Texture Waves => Get("waves", 512, 512, GroundPainter.Waves, 3);
    public static Texture Leaves => GetCut("leaves", 512, 512, new LeafPainter().Paint);
    public static Texture Needles => GetCut("needles", 512, 512, NeedlePainter.Paint);
    public static Texture Fronds => GetCut("fronds", 256, 512, FrondPainter.Paint);
    public static Texture Blades => GetCut("blades", 1024, 512, new BladePainter().Paint);
    /// <summary>
    /// There are 256 texels of width for each of the Kinds, so the picture widens when Kinds grows.
    /// </summary>
    public static Texture FarTrees => GetCut("far trees", 256 * FarTreePainter.Kinds, 512, FarTreePainter.Paint);

    /// <summary>Out of focus, as anything so near is.</summary>
    public static Texture Snowflake => _made.Get("snowflake", static () => Texture.Paint("scenery snowflake", 32, 32,
        static (u, v) => new Texel(Vector3.One, Alpha: Noise.SmoothStep(0.5f, 0.1f, new Vector2(u - 0.5f, v - 0.5f).Length())), relief: 0, wraps: false));

    /// <summary>What the open ground is covered with.</summary>
    public static Texture Of(Soil soil) => soil switch
    {
        Soil.DryGrass => DryGrass,
        Soil.Sand => Sand,
        Soil.Cobbles => Cobbles,
        Soil.Slabs => Slabs,
        Soil.Earth => Dirt,
        Soil.Asphalt => Asphalt,
        _ => Grass,
    };

    /// <summary>
    /// The sizes are a starting point: TextureSize turns each into the one that is painted.
    /// </summary>
    static Texture Get(string name, int width, int height, Func<float, float, Texel> painter, float relief) =>
        _made.Get(name, () => Texture.Paint("scenery " + name, ModelQualities.TextureSize(width), ModelQualities.TextureSize(height), painter, relief));

    /// <summary>
    /// Wrapping is off because such a shape ends within its picture: a bough's stem starts at v = 0
    /// and stops short of 1, and its foot would otherwise show beyond its tip. Sizes are taken as
    /// given, without TextureSize.
    /// </summary>
    static Texture GetCut(string name, int width, int height, Func<float, float, Texel> painter) =>
        _made.Get(name, () => Texture.Paint("scenery " + name, width, height, painter, relief: 0, wraps: false, keepsCoverage: true));
}
