using Jitter2.Dynamics.Constraints;

namespace Brackenride.Engine;

/// <summary>Holds a loose prop that may slide along one axis and turn about one, each within limits and drawn back by a spring.</summary>
public sealed class AxisJoint : Joint
{
    public JointFreedom Slide { get; set { field = value; Remake(); } }

    /// <summary>In the own object's space.</summary>
    public Vector3 SlideAxis { get; set { field = value; Remake(); } } = Vector3.UnitY;

    /// <summary>Metres to either side.</summary>
    public float SlideLimit { get; set { field = value; Remake(); } } = 1;

    /// <summary>Newtons per metre; 0 for none.</summary>
    public float SlideSpring { get; set { field = value; Remake(); } }

    public JointFreedom Turn { get; set { field = value; Remake(); } }

    /// <summary>In the own object's space.</summary>
    public Vector3 TurnAxis { get; set { field = value; Remake(); } } = Vector3.UnitX;

    /// <summary>Degrees to either side.</summary>
    public float TurnLimit { get; set { field = value; Remake(); } } = 10;

    /// <summary>Newton metres per radian; 0 for none.</summary>
    public float TurnSpring { get; set { field = value; Remake(); } }

    private protected override void Build(in JointPlace place)
    {
        var along = place.ToWorld(SlideAxis);
        if (Slide == JointFreedom.None) Add<BallSocket>(place).Initialize(place.Anchor);
        else if (Slide != JointFreedom.All)
        {
            var limit = Slide == JointFreedom.Limited ? new LinearLimit(-SlideLimit, SlideLimit) : LinearLimit.Full;
            Add<PointOnLine>(place).Initialize(along, place.Anchor, place.Anchor, limit);
            AddSlideSpring(place, along, SlideSpring);
        }

        var about = place.ToWorld(TurnAxis);
        if (Turn == JointFreedom.None) Add<FixedAngle>(place).Initialize();
        else if (Turn != JointFreedom.All)
        {
            var limit = Turn == JointFreedom.Limited ? AngularLimit.FromDegree(-TurnLimit, TurnLimit) : AngularLimit.Full;
            Add<HingeAngle>(place).Initialize(about, limit);
            AddTurnSpring(place, about, TurnSpring);
        }
    }
}
