namespace Brackenride;

/// <summary>Wind, water or a fan: accelerates every body for as long as it is inside.</summary>
public sealed class AddForceZone : Component
{
    /// <summary>m/s².</summary>
    public float ForceToBeAdded = 20;

    /// <summary>In the world.</summary>
    public Vector3 ForceDirection = -Vector3.UnitZ;

    protected override void OnTriggerStay(Collider other) => other.GetComponent<Rigidbody>()?.AddForce(ForceToBeAdded * ForceDirection, ForceMode.Acceleration);
}
