using Jitter2.Dynamics.Constraints;

namespace Brackenride.Engine;

/// <summary>A shoulder, a hip, a neck: swings to all sides and twists, both within limits.</summary>
public sealed class BallJoint : Joint
{
    /// <summary>The limb's direction, in the own object's space.</summary>
    public Vector3 Axis { get; set { field = value; Remake(); } } = Vector3.UnitY;

    /// <summary>Degrees that the limb may lean away from where it was tied.</summary>
    public float SwingLimit { get; set { field = value; Remake(); } } = 45;

    /// <summary>Degrees that the limb may turn about itself to either side.</summary>
    public float TwistLimit { get; set { field = value; Remake(); } } = 20;

    private protected override void Build(in JointPlace place)
    {
        var axis = place.ToWorld(Axis);
        Add<BallSocket>(place).Initialize(place.Anchor);
        if (SwingLimit < 180) Add<ConeLimit>(place).Initialize(axis, AngularLimit.FromDegree(0, SwingLimit));
        if (TwistLimit < 180) Add<TwistAngle>(place).Initialize(axis, axis, AngularLimit.FromDegree(-TwistLimit, TwistLimit));
    }
}
