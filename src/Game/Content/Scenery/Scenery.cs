namespace Brackenride;

/// <summary>
/// The country round a level. What can be touched is always there; what is only seen is made for a game with a window, its parts at the same time.
/// </summary>
static class Scenery
{
    public static void Build(LevelData data, Course course, (TrackPiece Piece, RampCreator Ramp)[] track, GroundLine line, SceneObject level, CameraController camera)
    {
        var theme = SceneryThemes.Of(data.Theme);
        var country = new Country(line, course, data.ID);
        var root = new SceneObject("Scenery", level.Transform);
        root.Layer = Layers.Terrain;
        root.AddComponent<MeshCollider>(c => c.Mesh = root.Own(SolidGround.Build(country)));
        if (Host.Current is not WindowHost { Quality: var quality }) return;

        Atmosphere.Current = theme.Air;
        if (theme.HasSnowfall) Snowfall.Build(camera);
        var parts = KeptAssets.Get("Scenery", () => Describe(country, track, course.Note<List<PlacedProp>>(), theme, data.ID * 977, quality).Make(), static parts =>
        {
            foreach (var part in parts) part.Mesh.DestroyNow();
        });
        foreach (var part in parts) part.Place(root);
    }

    static SceneryParts Describe(Country country, (TrackPiece Piece, RampCreator Ramp)[] track, List<PlacedProp> props, SceneryTheme theme, int seed, PictureQuality quality)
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
        foreach (var (piece, ramp) in track) TrackFittings.AddTo(parts, piece, ramp);
        new Trackside(country, theme, materials, seed).AddTo(parts);
        foreach (var prop in props) prop.AddTo(parts, materials, theme, country);
        return parts;
    }
}
