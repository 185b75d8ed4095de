namespace Brackenride;

/// <summary>The rider of a recorded or remote drive, as the wheels and the rider's limbs of its bike know it.</summary>
public interface IGhostBike
{
    Rigidbody Rigidbody { get; }

    /// <summary>The heading of the level at the ghost, in degrees about the vertical axis.</summary>
    float YRotation { get; }

    /// <summary>Whether the player watches this drive, with the camera on it.</summary>
    bool IsReplayGhost { get; }

    /// <summary>It has crossed the line.</summary>
    bool IsFinished { get; }

    event Action OnGhostDied;

    event Action OnBikeDestroyed;

    /// <summary>It has come to the goal. Later calls change nothing.</summary>
    void SetFinished();

    void SetBodyCollision(Collider other);

    /// <summary>Lets a ghost crash that has finished its drive; does nothing before.</summary>
    void SetDeathAfterFinished();
}
