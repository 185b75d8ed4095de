/*
 * Pushes its body against each change in velocity of the body its joint hangs on; until both
 * bodies exist, each physics step looks for them again instead.
 */
namespace Brackenride;

/// <summary>Makes what hangs on a moving body swing against its starts and stops.</summary>
public sealed class WobbleStuff : Component
{
    public float WobbleForce = 1;

    Rigidbody? _rigidbody, _connectedBody;
    Vector3 _velocity;

    public void Initialize()
    {
        _connectedBody = GetComponent<Joint>()?.ConnectedBody;
        _rigidbody = GetComponent<Rigidbody>();
    }

    protected override void OnEnable() => Initialize();

    protected override void OnPhysicsStep()
    {
        if (!_rigidbody.Exists() || !_connectedBody.Exists())
        {
            Initialize();
            return;
        }
        var acceleration = (_connectedBody.Velocity - _velocity) / Time.Step;
        _velocity = _connectedBody.Velocity;
        // Pushing one unit up its own axis, not at its origin, lets the force tilt it too.
        _rigidbody.AddForceAtPosition(-WobbleForce * acceleration, Transform.Position + Transform.Up);
    }
}
