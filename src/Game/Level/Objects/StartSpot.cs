namespace Brackenride;

/// <summary>Where the bike of a new run appears once the level is built. Its first child is a marker for whoever lays out the level.</summary>
public sealed class StartSpot : Component
{
    const float SameRotation = 0.999999f;

    /// <summary>In the test mode, the bike to ride instead of the player's own.</summary>
    public Bike overrideWith;

    public Bike OverrideWithBike => overrideWith;

    Transform? Marker => Transform.ChildCount > 0 ? Transform.GetChild(0) : null;

    protected override void OnStart() => StartRoutine(SpawnWhenReady());

    IEnumerator<Wait?> SpawnWhenReady()
    {
        while (!SceneController.Instance.AreCreatablesCreated) yield return null;

        var run = LevelController.Instance;
        if (run.IsReplay)
        {
            run.SpawnReplayBike();
            Marker?.SceneObject.SetActive(false);
            yield break;
        }
        run.SpawnPlayerBike(Transform.Position, Transform.Rotation, run.DEBUG_TESTAUSTILA ? overrideWith : Bike.Null);
        if (Marker is not { } marker) yield break;

        var isTurned = MathF.Abs(marker.LocalRotation.W) < SameRotation;
        marker.SceneObject.SetActive(false);
        if (!isTurned) yield break;

        // The bike knows its own hold only from its first frame on.
        yield return null;
        if (run.PlayerBike is not { } bike) yield break;
        bike.Transform.Parent!.Rotation = marker.Rotation;
        bike.ForceHold(Transform.Position);
    }
}
