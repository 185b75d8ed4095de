namespace Brackenride;

/// <summary>
/// How far the rider's back is turned at the ends of his lean and between them, in degrees backwards: one number for each of the aims of his hips.
/// </summary>
public sealed class RotationConstraints
{
    public float[] ForwardRotationDeltaOffsets = [0, 0];
    public float[] IdleRotationDeltaOffsets = [0, 0];
    public float[] BackwardRotationDeltaOffsets = [0, 0];
}
