using Jitter2.Dynamics.Constraints;

namespace Brackenride.Engine;

/// <summary>
/// Hangs a wheel from its bike: the wheel slides up and down along the bike's up axis and is held in all else.
/// <see cref="Joint.Anchor"/> is the point of the bike from which the slide is measured.
/// </summary>
public sealed class SuspensionJoint : Joint
{
    /// <summary>The ends of the slide, in metres above the anchor.</summary>
    public float Lowest { get; set { field = value; Remake(); } } = -0.5f;

    public float Highest { get; set { field = value; Remake(); } } = 0.12f;

    /// <summary>Newtons. Without any, the wheel falls down its slide in the air and jumps lose half their height.</summary>
    public float Friction { get; set { field = value; Remake(); } } = 300;

    private protected override void Build(in JointPlace place)
    {
        var up = Vector3.Transform(Vector3.UnitY, place.First.Orientation);
        Add<PointOnLine>(place).Initialize(up, place.Anchor, place.Position, new LinearLimit(Lowest, Highest));
        Add<FixedAngle>(place).Initialize();
        if (Friction <= 0) return;

        // A servo that wants to go nowhere. A motor of speed 0 would also brake the bike's own turning.
        var friction = Add<LinearAxisServo>(place);
        friction.Initialize(up, place.Anchor, place.Position);
        friction.Bias = 0;
        friction.MaximumForce = Friction;
    }
}
