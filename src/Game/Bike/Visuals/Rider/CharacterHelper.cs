namespace Brackenride;

/// <summary>What the bike needs to know of a rider's model: its rig, and the targets that hands and feet reach for.</summary>
public sealed class CharacterHelper : Component
{
    public Animator animator = null!;
    public AimConstraint[] HipRigs = [];
    public PositionConstraint HipConstraint = null!;
    public Transform animationHelper = null!;
    public Transform leftLeg = null!;
    public Transform rightLeg = null!;
    public Transform leftArm = null!;
    public Transform rightArm = null!;

    /// <summary>Puts hands and feet on a bike's grips and pegs.</summary>
    public void Init(Transform leftFootSpot, Transform rightFootSpot, Transform leftHandSpot, Transform rightHandSpot)
    {
        leftLeg.SetPose(leftFootSpot.Position, leftFootSpot.Rotation);
        rightLeg.SetPose(rightFootSpot.Position, rightFootSpot.Rotation);
        leftArm.SetPose(leftHandSpot.Position, leftHandSpot.Rotation);
        rightArm.SetPose(rightHandSpot.Position, rightHandSpot.Rotation);

        // The rider bounces on his seat and the fork works, but nobody lets go of the bike for that.
        if (GetComponent<RiderRig>() is not { } rig) return;
        (rig.LeftFootTarget, rig.RightFootTarget, rig.LeftHandTarget, rig.RightHandTarget) = (leftFootSpot, rightFootSpot, leftHandSpot, rightHandSpot);
    }
}
