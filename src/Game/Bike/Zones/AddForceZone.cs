namespace Brackenride;

/// <summary>Wind, water or a fan: accelerates every body for as long as any part of it is inside.</summary>
public sealed class AddForceZone : Component
{
    /// <summary>m/s².</summary>
    public float ForceToBeAdded = 20;

    /// <summary>In the world.</summary>
    public Vector3 ForceDirection = -Vector3.UnitZ;

    /// <summary>Each of them once, however many parts it has.</summary>
    readonly List<Rigidbody> _inside = [];

    protected override void OnTriggerStay(Collider other)
    {
        if (other.AttachedBody is { } body && !_inside.Contains(body)) _inside.Add(body);
    }

    protected override void OnPhysicsStep()
    {
        foreach (var body in _inside)
            if (body.Exists()) body.AddForce(ForceToBeAdded * ForceDirection, ForceMode.Acceleration);
        _inside.Clear();
    }
}
