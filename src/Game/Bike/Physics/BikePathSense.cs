namespace Brackenride;

/// <summary>
/// Has the bike find its place on a curved level's path in every physics step. Found once a frame, it would be out of date after the first of several steps,
/// and the bike would ride against the bend.
/// </summary>
[RunOrder(BikeOrder.Place)]
sealed class BikePathSense : Component
{
    BikeController _bike = null!;

    protected override void OnStart() => _bike = GetComponent<BikeController>()!;

    protected override void OnPhysicsStep()
    {
        if (_bike.Exists() && LevelPath.Instance is { IsCurvedLevel: true }) _bike.ForceUpdateLevelPathPosition();
    }
}
