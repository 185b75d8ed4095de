namespace Brackenride;

/// <summary>Lets a part of the rider touch things only while the bike is slow: at speed his elbows shall not end a ride.</summary>
public sealed class ToggleCharacterBodyColliderDependingOnSpeed : Component
{
    public float ToggleSpeedKMH = 10;

    Collider? _collider;
    BikeController? _bike;

    protected override void OnStart()
    {
        _collider = GetComponent<Collider>();
        _bike = GetComponentInParent<BikeController>();
        if (_collider is null || _bike is null) Enabled = false;
    }

    protected override void OnUpdate() => _collider!.Enabled = _bike!.SpeedKMH < ToggleSpeedKMH;
}
