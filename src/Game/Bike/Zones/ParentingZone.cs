namespace Brackenride;

/// <summary>Hands a bike inside a little of its own speed, as a deck does that drags it along.</summary>
public sealed class ParentingZone : Component
{
    const float LeastMove = 0.00001f;

    Rigidbody? _rigidbody;
    Vector3 _lastPosition;

    protected override void OnStart() => _lastPosition = Transform.Position;

    protected override void OnTriggerEnter(Collider other) => _rigidbody = Helpers.GetRiddenBike(other)?.Rigidbody ?? _rigidbody;

    protected override void OnTriggerExit(Collider other)
    {
        if (Helpers.IsBike(other)) _rigidbody = null;
    }

    protected override void OnPhysicsStep()
    {
        if (!_rigidbody.Exists()) return;

        var moved = Transform.Position - _lastPosition;
        _lastPosition = Transform.Position;
        if (moved.LengthSquared() >= LeastMove * LeastMove) _rigidbody.AddForce(moved * Time.Step, ForceMode.VelocityChange);
    }
}
