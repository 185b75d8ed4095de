/*
 * Makes the materials of one country when it is constructed and hands out the same ones from then
 * on. Builders take them by property or, where they only know a kind of stuff, through the
 * indexer. SceneryParts groups meshes by material before it unites them, so sharing these
 * instances is what keeps the number of meshes down.
 */
namespace Brackenride;

/// <summary>What the country is made of.</summary>
sealed class SceneryMaterials(Country country)
{
    /// <summary>
    /// These have no property of their own; the indexer is the way to them.
    /// </summary>
    readonly Material _boards = new("Boards") { MainTexture = TrackTextures.Beams, Tiling = new Vector2(0.5f) },
        _townHouse = Front("Town houses", SceneryTextures.TownHouse), _timberedHouse = Front("Timbered houses", SceneryTextures.TimberedHouse),
        _hotel = Front("Hotels", SceneryTextures.Hotel),
        _glassFront = Front("Glass fronts", SceneryTextures.GlassFront), _brickHouse = Front("Brick houses", SceneryTextures.BrickHouse),
        _office = Front("Offices", SceneryTextures.Office), _corrugated = new("Corrugated steel") { MainTexture = SceneryTextures.Corrugated },
        _roofTiles = new("Roof tiles") { MainTexture = SceneryTextures.RoofTiles };

    /// <summary>
    /// An initialiser and not an expression body, here and below: with an arrow every read would
    /// make another material, and equal-looking pieces could fall into separate groups.
    /// </summary>
    public Material Ground { get; } = new("Ground")
    {
        Kind = SurfaceKind.Terrain, MainTexture = SceneryTextures.Of(country.Soil),
        DirtTexture = SceneryTextures.Of(country.Paths), RockTexture = SceneryTextures.Rock,
    };

    /// <summary>
    /// Shares its wave texture with the sea but leaves the relief at its default, whereas the sea
    /// sets 0.15 for an openness below 1 and 2 otherwise.
    /// </summary>
    public Material Water { get; } = new("Water") { Kind = SurfaceKind.Water, DetailTexture = SceneryTextures.Waves.Detail };
    /// <summary>High waves lean towards the sky, which therefore shows in them as far as the horizon. Between trees it stands still.</summary>
    public Material Sea { get; } = new("Sea")
        { Kind = SurfaceKind.Water, DetailTexture = SceneryTextures.Waves.Detail, Relief = country.Land.Openness < 1 ? 0.15f : 2 };

    public Material Crops { get; } = new("Crops") { MainTexture = SceneryTextures.Crops };
    public Material Ridge { get; } = new("Ridge");
    public Material Leaves { get; } = Plant("Leaves", SceneryTextures.Leaves, isCrown: true);
    public Material Needles { get; } = Plant("Needles", SceneryTextures.Needles);
    public Material Fronds { get; } = Plant("Fronds", SceneryTextures.Fronds);
    public Material Blades { get; } = Plant("Blades", SceneryTextures.Blades);
    public Material FarTrees { get; } = Plant("Far trees", SceneryTextures.FarTrees);
    public Material Wood { get; } = new("Trunks") { MainTexture = SceneryTextures.Bark };
    /// <summary>
    /// The country's rock tint colours loose stones here; the cliffs below take their texture
    /// without it.
    /// </summary>
    public Material Stone { get; } = new("Stones") { MainTexture = SceneryTextures.Rock, Color = new Vector4(country.Air.RockTint, 1) };
    public Material Cliff { get; } = new("Cliffs") { MainTexture = SceneryTextures.Cliff };
    public Material Straw { get; } = new("Straw") { MainTexture = SceneryTextures.Straw };

    /// <summary>Tyres, ropes, cloth: plain things that have their colours in their mesh.</summary>
    public Material Plain { get; } = new("Painted things");

    /// <summary>
    /// Whatever has no arm of its own falls through to the plain material, without an error. A new
    /// kind of stuff therefore needs an arm here, or it shows only the colours of its mesh.
    /// </summary>
    public Material this[SceneryStuff stuff] => stuff switch
    {
        SceneryStuff.Wood => Wood,
        SceneryStuff.Boards => _boards,
        SceneryStuff.Stone => Stone,
        SceneryStuff.Cliff => Cliff,
        SceneryStuff.Straw => Straw,
        SceneryStuff.Leaves => Leaves,
        SceneryStuff.Needles => Needles,
        SceneryStuff.Fronds => Fronds,
        SceneryStuff.TownHouse => _townHouse,
        SceneryStuff.TimberedHouse => _timberedHouse,
        SceneryStuff.Hotel => _hotel,
        SceneryStuff.GlassFront => _glassFront,
        SceneryStuff.BrickHouse => _brickHouse,
        SceneryStuff.Office => _office,
        SceneryStuff.Corrugated => _corrugated,
        SceneryStuff.RoofTiles => _roofTiles,
        _ => Plain,
    };

    /// <summary>
    /// Static, like Plant, because field and property initialisers cannot call instance methods.
    /// </summary>
    static Material Front(string name, Texture texture) => new(name) { Kind = SurfaceKind.Front, MainTexture = texture };

    /// <summary>
    /// Only the leaves are marked as a crown; the other plants keep the default of false.
    /// </summary>
    static Material Plant(string name, Texture texture, bool isCrown = false) =>
        new(name) { Kind = SurfaceKind.Foliage, MainTexture = texture, IsCrown = isCrown };
}
