namespace Brackenride;

/// <summary>Moves and turns several things of a level by the same step, each along its own axes.</summary>
public sealed class AdjustPrefabPosition : Component
{
    public SceneObject[] gameObjects = [];

    /// <summary>Metres, and degrees.</summary>
    public Vector3 PositionOffset, RotationOffset;

    public void SetNewPosition()
    {
        foreach (var thing in gameObjects)
        {
            var place = thing.Transform;
            place.Position += Vector3.Transform(PositionOffset, place.Rotation);
            place.LocalRotation *= Rotations.Euler(RotationOffset);
        }
    }
}
