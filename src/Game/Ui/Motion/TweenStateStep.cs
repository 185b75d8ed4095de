namespace Brackenride;

/// <summary>One step of a <see cref="TweenStateSequence"/>: from one value to another in some seconds.</summary>
public sealed class TweenStateStep
{
    /// <summary>Shape the way, read from 0 to 1; without one it is straight.</summary>
    public AnimationCurve? CurveX, CurveY, CurveZ;

    /// <summary>Moves x, y and z each by itself, between the vectors rather than between the single values.</summary>
    public bool SeperateAxises;

    public Vector3 StartVector, EndVector;
    public float SingleValueStart, SingleValueEnd;
    public float AnimationTime;
}
