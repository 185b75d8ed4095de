/*
 * Sets off a shout and a raised fist when a collider belonging to a BikeSoundController enters,
 * then stays spent until a checkpoint activation re-arms it.
 */
namespace Brackenride;

/// <summary>A place in a level at which the rider cheers, once in each attempt.</summary>
public sealed class DriverSfxZone : Component
{
    public enum DriverSFX { Yeehaw = 0 }

    const float SecondsOfCheer = 1.1f;

    public DriverSFX SFX;

    bool _triggered;

    public void OnCheckpoint() => _triggered = false;

    protected override void OnStart()
    {
        if (LevelController.Instance is { } level) level.OnCheckpointActivated += OnCheckpoint;
    }

    protected override void OnTriggerEnter(Collider other)
    {
        // Colliders that lead to no BikeSoundController leave the zone armed for the rider.
        if (_triggered || other.GetComponentInParent<BikeSoundController>() is not { } rider) return;
        _triggered = true;
        if (SFX != DriverSFX.Yeehaw) return;
        rider.PlayYeehawClip();
        rider.GetComponentInChildren<RiderCheer>()?.Cheer(SecondsOfCheer);
    }
}
