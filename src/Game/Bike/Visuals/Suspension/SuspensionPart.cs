namespace Brackenride;

/// <summary>A part of a bike, ridden or recorded, that goes up and down with its wheels until the rider dies.</summary>
public abstract class SuspensionPart : Component
{
    /// <summary>Absent where nobody rides, as is the next: then the part rests.</summary>
    protected BikeController? Bike { get; private set; }

    /// <summary>The recorded drive that comes before the bike.</summary>
    protected IGhostRider? Ghost { get; private set; }

    public void OnPlayerDied() => Enabled = false;

    protected override void OnStart()
    {
        Bike = GetComponentInParent<BikeController>();
        Ghost = GetComponentInParent<IGhostRider>();
        if (Ghost is not null) Ghost.OnGhostDied += OnPlayerDied;
        else if (Bike is not null) Bike.OnPlayerDied += OnPlayerDied;
        else Enabled = false;
    }
}
