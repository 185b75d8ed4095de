namespace Brackenride;

/// <summary>What the country is made of.</summary>
sealed class SceneryMaterials(Country country)
{
    public Material Ground { get; } = new("Ground")
    {
        Kind = SurfaceKind.Terrain, MainTexture = SceneryTextures.Grass, DirtTexture = SceneryTextures.Dirt, RockTexture = SceneryTextures.Rock,
    };

    public Material Water { get; } = new("Water") { Kind = SurfaceKind.Water, DetailTexture = SceneryTextures.Waves.Detail };
    public Material Ridge { get; } = new("Ridge");
    public Material Leaves { get; } = Plant("Leaves", SceneryTextures.Leaves);
    public Material Needles { get; } = Plant("Needles", SceneryTextures.Needles);
    public Material Blades { get; } = Plant("Blades", SceneryTextures.Blades);
    public Material FarTrees { get; } = Plant("Far trees", SceneryTextures.FarTrees);
    public Material Wood { get; } = new("Trunks") { MainTexture = SceneryTextures.Bark };
    public Material Stone { get; } = new("Stones") { MainTexture = SceneryTextures.Rock, Color = new Vector4(country.Air.RockTint, 1) };
    public Material Straw { get; } = new("Straw") { MainTexture = SceneryTextures.Straw };

    /// <summary>Tyres, ropes, cloth: plain things that have their colours in their mesh.</summary>
    public Material Plain { get; } = new("Painted things");

    static Material Plant(string name, Texture texture) => new(name) { Kind = SurfaceKind.Foliage, MainTexture = texture };
}
