namespace Brackenride;

/// <summary>
/// An oval through which a piece of clothing is drawn. It sits on a joint and follows it. Half width and half depth are metres;
/// the female body type multiplies them.
/// </summary>
readonly record struct SkinSection(RiderJoint Joint, Vector3 Offset, float HalfWidth, float HalfDepth, float FemaleWidth = 1, float FemaleDepth = 1);
