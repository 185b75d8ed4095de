namespace Brackenride;

/// <summary>Lets hair hang, fly in the wind and swing on when the head stops.</summary>
[RunOrder(RiderOrder.Skin)]
public sealed class SwayingHair : Component
{
    const float Gravity = 9.81f;

    /// <summary>Metres per second squared for each metre per second of wind.</summary>
    const float Drag = 0.55f, FastestWind = 30;

    const float Stiffness = 70, Damping = 7;

    /// <summary>It doesn't reach through the neck: this is how far back it stays, as a slope.</summary>
    const float LeastBack = 0.12f;

    Vector3 _way = -Vector3.UnitY, _speed, _lastPlace;

    protected override void OnEnable() => _lastPlace = Transform.Position;

    protected override void OnLateUpdate()
    {
        var seconds = Time.Delta;
        if (seconds <= 0) return;
        var wind = (_lastPlace - Transform.Position) / seconds;
        _lastPlace = Transform.Position;
        if (wind.Length() > FastestWind) wind = wind.Normalised() * FastestWind;

        var wanted = (wind * Drag - Vector3.UnitY * Gravity).Normalised();
        _speed += ((wanted - _way) * Stiffness - _speed * Damping) * MathF.Min(seconds, Time.Step);
        _way = (_way + _speed * seconds).Normalised();

        var local = Vector3.Transform(_way, Quaternion.Inverse(Transform.Parent!.Rotation));
        local.Z = MathF.Min(local.Z, -LeastBack);
        Transform.LocalRotation = Rotations.FromTo(-Vector3.UnitY, local.Normalised());
    }
}
