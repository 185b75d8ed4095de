namespace Brackenride;

/// <summary>A recorded or remote drive as its visible parts follow it: where the wheels are, and what its rider did.</summary>
public interface IGhostRider : IGhostBike
{
    Transform FrontWheelTransform { get; }

    Transform RearWheelTransform { get; }

    /// <summary>The way the level goes some metres further on, as <see cref="IGhostBike.YRotation"/>.</summary>
    float GetFutureYRotation(float deltaDistance);

    bool IsFlipDown { get; }

    bool IsFlipBackwardDown { get; }

    bool WasFlipForwardDownedThisFrame { get; }

    bool WasFlipBackwardDownedThisFrame { get; }

    event Action OnJumpPressed;
}
