namespace Brackenride.Engine;

/// <summary>Changes friction, bounce or the contact itself before the solver sees it. The pair names the modified collider first.</summary>
public delegate void ContactModifier(ref ContactPair pair);

/// <summary>
/// A shape that others touch. It belongs to the nearest <see cref="Rigidbody"/> on its object or above, or else stands still with the level.
/// </summary>
public abstract class Collider : Component
{
    /// <summary>A trigger only reports who is inside; it never pushes and rays pass through it unless asked.</summary>
    public bool IsTrigger { get; set; }

    public PhysicsMaterial? Material { get; set; }

    public Vector3 Center { get; set; }

    public ContactModifier? ModifyContacts { get; set; }

    public Rigidbody? AttachedBody => SceneObject.GetComponentInParent<Rigidbody>(includeInactive: true);

    /// <summary>The box along the world's axes that encloses the shape.</summary>
    public Bounds Bounds => throw new NotImplementedException();

    /// <summary>The point of the solid shape that is nearest to a place; the place itself when it lies inside.</summary>
    public Vector3 ClosestPoint(Vector3 place) => throw new NotImplementedException();
}
