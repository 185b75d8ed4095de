namespace Brackenride.Engine;

/// <summary>Where a ray met the nearest collider.</summary>
public readonly record struct RayHit(Collider Collider, Vector3 Point, Vector3 Normal, float Distance)
{
    public SceneObject SceneObject => Collider.SceneObject;

    public Rigidbody? Body => Collider.AttachedBody;
}
