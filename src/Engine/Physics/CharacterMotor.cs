namespace Brackenride.Engine;

/// <summary>Moves somebody on foot: he glides along what he walks into and stands on what is below him. His object's origin is at his feet.</summary>
public sealed class CharacterMotor : Component
{
    /// <summary>From here down he looks for the ground, and at this height he bumps into things.</summary>
    const float KneeHeight = 0.45f;

    public float Radius = 0.3f;

    public int Ground = PhysicsWorld.AllLayers;

    public void Move(Vector3 way)
    {
        var place = Transform.Position;
        var walk = way with { Y = 0 };
        if (PhysicsWorld.Raycast(place + Vector3.UnitY * KneeHeight, walk.Normalised(), walk.Length() + Radius, out var wall, Ground))
            walk = Vectors.ProjectOnPlane(walk, (wall.Normal with { Y = 0 }).Normalised());
        place += walk + Vector3.UnitY * way.Y;
        if (PhysicsWorld.Raycast(place + Vector3.UnitY * (KneeHeight - way.Y), -Vector3.UnitY, KneeHeight - way.Y, out var floor, Ground))
            place.Y = MathF.Max(place.Y, floor.Point.Y);
        Transform.Position = place;
    }
}
