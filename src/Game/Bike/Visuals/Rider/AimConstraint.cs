namespace Brackenride;

/// <summary>Turns a joint so that its upper end points to the first child of this object.</summary>
public sealed class AimConstraint : Component
{
    public Transform ConstrainedObject = null!;

    internal Transform Target => Transform.GetChild(0);
}
