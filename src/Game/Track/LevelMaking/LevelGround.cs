namespace Brackenride;

/// <summary>
/// Finds the ground for whoever dresses a level that stands already. It is solid only for a few metres beside the track; beyond them
/// it is asked how the country lies that one sees there.
/// </summary>
sealed class LevelGround
{
    const float RayHeight = 500;

    readonly Landscape? _land;
    readonly Collider? _solid;

    public LevelGround()
    {
        _solid = Scenes.FindTagged("terrain")?.GetComponent<Collider>();
        if (_solid is null || Scenes.FindFirst<LevelMetaData>() is not { } level || Levels.Find(level.UniqueLevelID_DONT_TOUCH) is not { } recipe) return;
        _land = new Landscape(recipe.Ride(), Countries.Round(level.SceneObject).Land, recipe.Number);
    }

    /// <summary>Whatever has a body would fall through the rest.</summary>
    public static bool IsSolid(in RayHit ground) => ground.Distance > 0;

    /// <summary>The highest solid thing above or below a place, or else the country there. None where water covers it.</summary>
    public bool Find(Vector3 place, out RayHit ground, float reach = RayHeight) =>
        PhysicsWorld.Raycast(place + Vector3.UnitY * reach, -Vector3.UnitY, 2 * reach, out ground) ? IsDry(ground.Point) : FindCountry(place, out ground);

    public bool FindCountry(Vector3 place, out RayHit ground)
    {
        ground = default;
        if (_land is null) return false;
        var point = place with { Y = _land.HeightAt(place.X, place.Z) };
        ground = new RayHit(_solid!, point, _land.NormalAt(place.X, place.Z), Distance: 0);
        return IsDry(point);
    }

    bool IsDry(Vector3 place) => _land is null || place.Y >= _land.WaterAt(place.X, place.Z);
}
