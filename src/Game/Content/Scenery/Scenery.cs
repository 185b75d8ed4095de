namespace Brackenride;

/// <summary>
/// The country round a level. What can be touched is always there; what is only seen is made for a game with a window, its parts at the same time.
/// </summary>
static class Scenery
{
    public static void Build(LevelRecipe recipe, Course course, GroundLine line, SceneObject level, CameraController camera)
    {
        var theme = SceneryThemes.Of(recipe.Theme);
        var country = new Country(line, course.Decks, recipe.Number);
        var root = new SceneObject("Scenery", level.Transform);
        root.Layer = Layers.Terrain;
        root.AddComponent<MeshCollider>(c => c.Mesh = root.Own(SolidGround.Build(country)));
        if (Host.Current is not WindowHost { Quality: var quality }) return;

        Atmosphere.Current = theme.Air;
        if (theme.HasSnowfall) Snowfall.Build(camera);
        foreach (var part in KeptScenery.Get(recipe, quality, () => Describe(country, theme, recipe.Number * 977, quality))) part.Place(root);
    }

    static SceneryParts Describe(Country country, SceneryTheme theme, int seed, PictureQuality quality)
    {
        var parts = new SceneryParts();
        var materials = new SceneryMaterials(theme);
        var isLow = quality == PictureQuality.Low;
        foreach (var chunk in new GroundBuilder(country, theme, paintsShadow: isLow).Chunks()) parts.Add(materials.Ground, chunk, castsShadow: false);
        var ridges = new RidgeBuilder(country, theme, seed);
        for (var i = 0; i < ridges.Count; i++)
        {
            var range = i;
            parts.Add(materials.Ridge, () => ridges.Build(range), castsShadow: false);
        }
        foreach (var lake in country.Lakes) parts.Add(materials.Water, () => LakeSurface.Build(lake), castsShadow: false);
        foreach (var lake in country.Lakes) parts.Add(materials.Plain, () => Village.Build(country, lake, seed), castsShadow: false);
        new FarWoods(country, theme, seed, isLow).AddTo(parts, materials, ridges);
        new NearWoods(country, theme, seed, isLow).AddTo(parts, materials);
        if (!isLow) new Meadow(country, theme, seed).AddTo(parts, materials);
        new Trackside(country, theme, materials, seed).AddTo(parts);
        return parts;
    }
}
