namespace Brackenride;

/// <summary>
/// An oval through which a piece of clothing is drawn. It sits on a joint and follows it. Half width and half depth are metres;
/// the female body type multiplies them. One with an anchor lies on that joint, and only turns with its own: it stays inside the chest wherever the arm goes.
/// </summary>
readonly record struct SkinSection(RiderJoint Joint, Vector3 Offset, float HalfWidth, float HalfDepth,
    float FemaleWidth = 1, float FemaleDepth = 1, RiderJoint? Anchor = null);
