namespace Brackenride;

// Checkpoints, and what follows a death.
public sealed partial class LevelController
{
    const float SecondsFromDeathToRespawn = 1.5f;

    Vector3 _checkpointPosition;
    Quaternion _checkpointRotation = Quaternion.Identity;
    CheckPoint? _checkPoint;
    Routine? _deathRoutine;

    /// <summary>There is a place to respawn at: a checkpoint that was taken, or the start where it counts as one.</summary>
    public bool IsCheckpointReached { get; private set; }

    /// <summary>Checkpoints taken in this run.</summary>
    public int checkPointReachedCount { get; private set; }

    /// <summary>The bike has ridden through a checkpoint's trigger.</summary>
    public void SetCheckpointReached(SceneObject checkpoint, bool isEditor = false)
    {
        var place = checkpoint.Transform.Position;
        _checkpointPosition = place with { X = PlayerBike?.Position.X ?? place.X };
        _checkpointRotation = Quaternion.Identity;
        IsCheckpointReached = true;
        // Each one can be taken once.
        checkpoint.Tag = "Untagged";
        _checkPoint = checkpoint.GetComponentInParent<CheckPoint>();
        _checkPoint?.SetCheckpointReached();
        checkPointReachedCount++;
        _onCheckpointReached.Raise();
    }

    /// <summary>The rider is dead. The run goes on: the clocks don't wait for the respawn.</summary>
    public void SetPlayerDead()
    {
        if (GameState == GameState.GameOver) return;
        SetGameOver(GameResult.Defeat);
    }

    void StopDeathRoutine()
    {
        StopRoutine(_deathRoutine);
        _deathRoutine = null;
    }
}
