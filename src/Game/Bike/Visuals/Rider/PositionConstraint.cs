namespace Brackenride;

/// <summary>Leads a joint to a place in its rider's frame.</summary>
public sealed class PositionConstraint : Component
{
    /// <summary>In the rig's own axes, which lie on their back: y runs backwards and z up.</summary>
    public Vector3 Offset { get; set; }

    /// <summary>The same place with y up and z forward.</summary>
    internal Vector3 Position => new(Offset.X, Offset.Z, -Offset.Y);
}
