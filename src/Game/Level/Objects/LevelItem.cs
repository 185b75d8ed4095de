namespace Brackenride;

/// <summary>A prop that can be put down on whatever is below it.</summary>
public sealed class LevelItem : Component
{
    const float Reach = 20;

    /// <summary>Stays where it is when there is no ground within reach.</summary>
    public void SnapToPlaneSimple()
    {
        if (GetComponent<BoxCollider>() is not { } box || !PhysicsWorld.Raycast(Transform.Position, -Vector3.UnitY, Reach, out var ground)) return;
        Transform.Position = ground.Point - box.Center + Vector3.UnitY * (box.Bounds.Size.Y / 2);
    }
}
