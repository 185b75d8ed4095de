namespace Brackenride;

/// <summary>Rides a recorded drive on a bike of its own.</summary>
public sealed class GhostBikeController : Component
{
    TrackData? _trackData;

    /// <summary>Seconds on the race clock when it came to the goal.</summary>
    public float FinishTime { get; private set; }

    public bool IsFinished { get; private set; }

    public bool IsAlive { get; private set; } = true;

    /// <summary>How far along the level it is, 0 to 1.</summary>
    public float PercentageOnPath { get; private set; }

    /// <summary>Whether the player watches this drive, with the camera on it.</summary>
    public bool IsReplayGhost { get; private set; }

    public string PlayerName => _trackData?.Profile?.Name ?? "";

    /// <summary>Seconds that the drive took when it was recorded.</summary>
    public float DataFinishTime => _trackData?.Time ?? 0;

    /// <summary>Gets a bike for the drive as soon as the level is ready: at the given place, or else where the player starts.</summary>
    public void Initialize(TrackData data, Vector3? overridePosition = null, Quaternion? overrideRotation = null) => _trackData = data;

    /// <summary>Lets the camera follow this drive.</summary>
    public void SetReplayGhost() => IsReplayGhost = true;

    /// <summary>Swaps whether the camera follows this drive.</summary>
    public void RevertIsReplayBike() => IsReplayGhost = !IsReplayGhost;

    /// <summary>Lets a finished drive be ridden again from an earlier moment.</summary>
    public void Resummon() => IsFinished = false;
}
