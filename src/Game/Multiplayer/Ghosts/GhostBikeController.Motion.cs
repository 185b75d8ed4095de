namespace Brackenride;

// How he moves, for whoever follows him with pictures or sounds.
public sealed partial class GhostBikeController
{
    /// <summary>The way the level goes where he is.</summary>
    public Vector3 LevelForward => Vector3.Cross(Side, Vector3.UnitY);

    /// <summary>As <see cref="YRotation"/>, but where his bike stands rather than where the drive leads it.</summary>
    public float VisualYRotation => LevelPath.Instance!.GetPathPosition(Position).Angle;

    public bool IsAnyWheelOnGround => Array.Exists(Wheels, static w => w.IsOnGround);

    public bool IsGoingForward => Velocity.Length() < 0.001f || Vectors.Angle(Velocity, Rigidbody.Transform.Forward) < 90;

    public float GetFutureYRotation(float deltaDistance) => LevelPath.Instance!.GetAngleAhead(PercentageOnPath, deltaDistance, _pathPositionIndex);
}
