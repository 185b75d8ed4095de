namespace Brackenride.Engine;

/// <summary>Pushes the body on its object in every physics step: wind, a jet, things that fall upwards.</summary>
public sealed class ConstantForce : Component
{
    /// <summary>Newtons along the world's axes.</summary>
    public Vector3 Force { get; set; }

    protected internal override void OnPhysicsStep() => GetComponent<Rigidbody>()?.AddForce(Force);
}
