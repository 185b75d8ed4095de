namespace Brackenride;

// Bikes come into the level here, and the player's makes itself known.
public sealed partial class LevelController
{
    SceneObject? _spawnedBike;

    /// <summary>Puts a bike into the level, the player's own unless another is named. The first one of a run makes it ready to start.</summary>
    public SceneObject SpawnBike(Vector3 position, Quaternion rotation, Bike bike = Bike.Null)
    {
        if (bike == Bike.Null) bike = BikeDataManager.Instance.CurrentBike;
        var spawned = GameData.Instance.GetBikeTemplate(bike).Instantiate(position, rotation);
        // In the test mode the run waits for input before its level is there.
        if (GameState == GameState.Null || (DEBUG_TESTAUSTILA && GameState == GameState.NotStarted))
        {
            GameState = GameState.NotStarted;
            _onLevelLoaded.Raise();
            if (ShouldUseCountdown && !IsCountdownOn) StartCountdown();
            if (!DEBUG_TESTAUSTILA && GameType == GameType.SinglePlayer) TrackDataManager.Instance?.LoadGhostData();
        }
        return spawned;
    }

    /// <summary>A bike says, in its first frame, that it is the player's.</summary>
    public void SetPlayer(BikeController bike)
    {
        PlayerBike = bike;
        _onPlayerBikeSet.Raise();
        if (DEBUG_TESTAUSTILA || GameType is not (GameType.SinglePlayer or GameType.FriendlyChallenge)) SetStartAsCheckpoint();
    }

    internal SceneObject SpawnPlayerBike(Vector3 position, Quaternion rotation, Bike bike = Bike.Null) => _spawnedBike = SpawnBike(position, rotation, bike);

    void DestroyPlayerBike()
    {
        Remove(PlayerBike?.Transform.Parent?.SceneObject);
        PlayerBike = null;
        // One that was spawned in this very frame is not the player's yet.
        Remove(_spawnedBike.IfExists());
        _spawnedBike = null;
    }

    /// <summary>It goes at the end of the frame. The frame's picture comes before that and should show the next bike only.</summary>
    static void Remove(SceneObject? bike)
    {
        bike?.SetActive(false);
        bike?.Destroy();
    }
}
