namespace Brackenride;

/// <summary>Sits on a part of the rider's body and tells the bike, or the ghost, what that part touches.</summary>
public sealed class BodyPartCollisionDetector : Component
{
    public IGhostBike? ghost;

    public void SetGhost(IGhostBike owner) => ghost = owner;

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.IsTrigger) return;

        if (ghost is not null) ghost.SetBodyCollision(other);
        else Helpers.GetBike(this)?.SetBodyCollision(SceneObject, other);
    }
}
