namespace Brackenride;

/// <summary>Keeps the lower half of the fork on the wheel that the player sees.</summary>
public sealed class FrontFork : Component
{
    /// <summary>Beyond it an offset counts as pointing the other way.</summary>
    const float LargestAngleAhead = 45;

    public Wheel Wheel = null!;

    BikeController? _bike;
    IGhostRider? _ghost;
    float _frontForkUpOffset;
    float _frontForkForwardOffset;

    public void OnPlayerDied() => Enabled = false;

    protected override void OnCreate()
    {
        var way = Transform.Position - Wheel.Transform.Position;
        _frontForkUpOffset = GetDirectionOffset(way, Wheel.Transform.Up);
        _frontForkForwardOffset = GetDirectionOffset(way, Wheel.Transform.Forward);
    }

    protected override void OnStart()
    {
        _bike = GetComponentInParent<BikeController>();
        _ghost = GetComponentInParent<IGhostRider>();
        if (_ghost is not null) _ghost.OnGhostDied += OnPlayerDied;
        else if (_bike is not null) _bike.OnPlayerDied += OnPlayerDied;
        else Enabled = false;
    }

    protected override void OnUpdate() => Transform.Position =
        Wheel.VisualPosition + Wheel.Transform.Up * _frontForkUpOffset + Wheel.Transform.Forward * _frontForkForwardOffset;

    protected override void OnDestroy() => SwingArm.StopListening(_ghost, _bike, OnPlayerDied);

    internal static float GetDirectionOffset(Vector3 way, Vector3 direction)
    {
        var length = Vectors.Project(way, direction).Length();
        return Vectors.Angle(way, direction) < LargestAngleAhead ? length : -length;
    }
}
