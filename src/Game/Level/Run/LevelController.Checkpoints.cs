namespace Brackenride;

// Checkpoints, and what follows a death.
public sealed partial class LevelController
{
    const float SecondsFromDeathToRespawn = 1.5f;

    /// <summary>A respawned bike needs this much room above the ground, or it is put higher.</summary>
    const float RoomRadius = 0.9f;
    const float RoomHeight = 1;
    const float LiftWhenBlocked = 2;

    readonly List<Collider> _inTheWay = [];
    (int Level, int Count) _falls = (-1, 0);
    Vector3 _checkpointPosition;
    Quaternion _checkpointRotation = Quaternion.Identity;
    CheckPoint? _checkPoint;
    Routine? _deathRoutine;

    /// <summary>There is a place to respawn at: a checkpoint that was taken, or the start where it counts as one.</summary>
    public bool IsCheckpointReached { get; private set; }

    /// <summary>Where the next respawn will be.</summary>
    internal Vector3 CheckpointPosition => _checkpointPosition;

    /// <summary>Checkpoints taken in this run.</summary>
    public int checkPointReachedCount { get; private set; }

    /// <summary>Deaths in this level, and rides to its goal that weren't enough, since the player has come to it. Restarts don't end the count.</summary>
    public int FallsInLevel => _falls.Level == LevelID ? _falls.Count : 0;

    /// <summary>The bike has ridden through a checkpoint's trigger.</summary>
    public void SetCheckpointReached(SceneObject checkpoint, bool isEditor = false)
    {
        var place = checkpoint.Transform.Position;
        if (LevelPath.Instance is { IsCurvedLevel: true } path)
        {
            _checkpointPosition = path.SetCheckpoint(place, PlayerBike?.LevelProgress01) with { Y = place.Y };
            _checkpointRotation = Rotations.Euler(0, PlayerBike?.currentYRotation ?? 0, 0);
        }
        else
        {
            _checkpointPosition = place with { X = PlayerBike?.Position.X ?? place.X };
            _checkpointRotation = Quaternion.Identity;
        }
        IsCheckpointReached = true;
        // Each one can be taken once.
        checkpoint.Tag = "Untagged";
        _checkPoint = checkpoint.GetComponentInParent<CheckPoint>();
        if (_checkPoint is not null)
        {
            _checkPoint.SetCheckpointReached();
            SoundController.Instance?.PlayCheckpointSound();
        }
        checkPointReachedCount++;
        _onCheckpointReached.Raise();
    }

    /// <summary>Puts a fresh bike at the last checkpoint. The clocks run on.</summary>
    public void SetCheckpointButtonClicked()
    {
        if (!IsCheckpointReached || GameState == GameState.GameOver) return;

        StopDeathRoutine();
        _wheelieDistance = WheelieDistance;
        DestroyPlayerBike();
        if (IsCheckpointBlocked()) _checkpointPosition.Y += LiftWhenBlocked;
        SpawnPlayerBike(_checkpointPosition, _checkpointRotation);
        _onCheckpointActivated.Raise();
        _checkPoint.IfExists()?.SetCheckpointUsed();
        SoundController.Instance?.PlayCheckpointSound();
    }

    /// <summary>The rider is dead. The run goes on, and its clocks don't wait for the respawn.</summary>
    public void SetPlayerDead()
    {
        if (GameState != GameState.GameOver) SetGameOver(GameResult.Defeat);
    }

    /// <summary>Where a restart would be unfair to the opponent, the start is the first checkpoint.</summary>
    void SetStartAsCheckpoint()
    {
        if (IsCheckpointReached || PlayerBike is not { } bike) return;
        IsCheckpointReached = true;
        var root = bike.Transform.Parent ?? bike.Transform;
        (_checkpointPosition, _checkpointRotation) = (root.Position, root.Rotation);
    }

    IEnumerator<Wait?> RespawnAfterDeath()
    {
        yield return Wait.Seconds(SecondsFromDeathToRespawn);
        _deathRoutine = null;
        var pages = InGameUIController.Instance!;
        if (IsCheckpointReached) pages.OnCheckpointButtonClicked();
        else pages.OnForceRestart();
        LevelAds.OfferAfterLoss(ConstAds.Crash);
    }

    /// <summary>Whoever restarts, respawns or leaves in the meantime doesn't want a second respawn.</summary>
    void StopDeathRoutine()
    {
        StopRoutine(_deathRoutine);
        _deathRoutine = null;
    }

    bool IsCheckpointBlocked()
    {
        _inTheWay.Clear();
        PhysicsWorld.OverlapSphere(_checkpointPosition + Vector3.UnitY * RoomHeight, RoomRadius, _inTheWay,
            ~(1 << Layers.Bike | 1 << Layers.Ghosts | 1 << Layers.GhostDecks), includeTriggers: false);
        return _inTheWay.Count > 0;
    }
}
