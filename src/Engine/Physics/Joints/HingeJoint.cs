using Jitter2.Dynamics.Constraints;

namespace Brackenride.Engine;

/// <summary>A knee, a gate, a see-saw: turns about one axis.</summary>
public sealed class HingeJoint : Joint
{
    /// <summary>In the own object's space.</summary>
    public Vector3 Axis { get; set { field = value; Remake(); } } = Vector3.UnitX;

    /// <summary>Degrees about the axis, from where the bodies were tied; a full circle is no limit.</summary>
    public float MinAngle { get; set { field = value; Remake(); } } = -180;

    public float MaxAngle { get; set { field = value; Remake(); } } = 180;

    /// <summary>Newton metres per radian that turn it back; 0 for none.</summary>
    public float Spring { get; set { field = value; Remake(); } }

    private protected override void Build(in JointPlace place)
    {
        var axis = place.ToWorld(Axis);
        Add<BallSocket>(place).Initialize(place.Anchor);
        Add<HingeAngle>(place).Initialize(axis, AngularLimit.FromDegree(MinAngle, MaxAngle));
        AddTurnSpring(place, axis, Spring);
    }
}
