namespace Brackenride;

/// <summary>
/// The country round a level. What can be touched is always there; what is only seen is made for a game with a window, its parts at the same time.
/// </summary>
static class Scenery
{
    public static void Build(int seed, Country country, Course course, (TrackPiece Piece, RampCreator Ramp)[] track,
        GroundLine line, SceneObject level, CameraController camera)
    {
        var land = new Landscape(line, course, country.Land, seed);
        var root = new SceneObject("Scenery", level.Transform);
        (root.Layer, root.Tag) = (Layers.Terrain, "terrain");
        root.AddComponent<MeshCollider>(c => c.Mesh = root.Own(SolidGround.Build(land)));
        if (Host.Current is not WindowHost { Quality: var quality }) return;

        Atmosphere.Current = land.SeaLevel is { } sea ? country.Air with { WaterLevel = sea } : country.Air;
        Snowfall.Build(camera);
        var (parts, lamps) = KeptAssets.Get("Scenery", () =>
        {
            var scenery = Describe(land, course, track, country, seed * 977, quality);
            return (scenery.Make(), scenery.Lamps.ToArray());
        }, static made =>
        {
            foreach (var part in made.Item1) part.Mesh.DestroyNow();
        });
        foreach (var part in parts) part.Place(root);
        if (country.Air.Darkness > 0) root.AddComponent<LampGlow>(g => (g.Lamps, g.Beam) = (lamps, Headlights.AddBeam(root)));
    }

    /// <summary>
    /// The country alone, as behind a course on which nobody rides. Making it takes long and touches nothing that lives; putting it up is quick.
    /// </summary>
    /// <returns>What puts it up below an object, and how high the ground lies below the course's start, or the water on it.</returns>
    public static (Action<SceneObject> PutUp, float Ground) MakeView(Course course, Country country, int seed)
    {
        var land = new Landscape(course, country.Land, seed);
        // Whoever takes a picture of it clears the foreground.
        var behind = country with { Rows = [.. country.Rows.Where(static row => !row.IsInFront)] };
        var parts = Describe(land, course, [], behind, seed, PictureQuality.High).Make();
        var ground = land.Beside(0, course.Start.Z);
        return (root =>
        {
            foreach (var part in parts)
            {
                root.Own(part.Mesh);
                part.Place(root);
            }
        }, MathF.Max(ground.Y, land.WaterAt(ground.X, ground.Z)));
    }

    static SceneryParts Describe(Landscape land, Course course, (TrackPiece Piece, RampCreator Ramp)[] track, Country country, int seed, PictureQuality quality)
    {
        var materials = new SceneryMaterials(country);
        var isLow = quality == PictureQuality.Low;
        var parts = new SceneryParts(isWide: isLow || land.Route.IsCurved);
        new GroundBuilder(land, country, isLow).AddTo(parts, materials);
        var ridges = new RidgeBuilder(land, country, seed, isLow);
        for (var i = 0; i < ridges.Count; i++)
        {
            var range = i;
            parts.Add(materials.Ridge, () => ridges.Build(range), castsShadow: false);
        }
        foreach (var lake in land.Lakes) parts.Add(materials.Water, () => LakeSurface.Build(lake), castsShadow: false);
        if (land.SeaLevel is not null) parts.Add(materials.Sea, () => SeaSurface.Build(land, country.Land.Openness), castsShadow: false);
        new GorgeBuilder(land, country, seed, isLow).AddTo(parts, materials);
        var models = new ThingModels(isLow);
        var rows = new Rows(land, country, models, seed);
        rows.AddTo(parts, materials);
        parts.Lamps.AddRange(rows.Lamps);
        foreach (var lake in land.Lakes) parts.Add(() => Village.Build(land, lake, country.House, models, materials, seed), castsShadow: false);
        new FarWoods(land, country, seed, isLow).AddTo(parts, materials, ridges);
        new NearWoods(land, country, seed, isLow).AddTo(parts, materials);
        if (!isLow) new Meadow(land, country, seed).AddTo(parts, materials);
        foreach (var (piece, ramp) in track) TrackFittings.AddTo(parts, piece, ramp);
        new Trackside(land, country, materials, seed, isLow).AddTo(parts);
        if (country.Air.Darkness == 1) new TrackLamps(land, course).AddTo(parts, materials);
        foreach (var prop in course.Note<List<PlacedProp>>()) prop.AddTo(parts, materials, country, land);
        return parts;
    }
}
