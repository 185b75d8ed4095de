using Jitter2.Dynamics.Constraints;

namespace Brackenride.Engine;

/// <summary>Holds two bodies together as if they were one.</summary>
public sealed class FixedJoint : Joint
{
    private protected override void Build(in JointPlace place)
    {
        Add<BallSocket>(place).Initialize(place.Anchor);
        Add<FixedAngle>(place).Initialize();
    }
}
