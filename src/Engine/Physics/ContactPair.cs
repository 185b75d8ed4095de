namespace Brackenride.Engine;

/// <summary>Two colliders that are about to touch, as a <see cref="ContactModifier"/> sees them.</summary>
public ref struct ContactPair
{
    public Collider Own;
    public Collider Other;

    /// <summary>Where they touch, and out of the other collider; nothing at the very first touch.</summary>
    public Vector3 Point, Normal;

    public float StaticFriction;
    public float DynamicFriction;
    public float Bounciness;

    /// <summary>Drops the points that do not touch now. Those that a fast body will reach within this step stay, or it would pass through.</summary>
    public bool IgnoreSeparated;

    /// <summary>Drops the whole contact for this step.</summary>
    public bool Ignore;
}
