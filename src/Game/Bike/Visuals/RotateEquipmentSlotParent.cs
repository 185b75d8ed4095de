namespace Brackenride;

/// <summary>Turns what a rider carries together with another part, about each axis as much as it should.</summary>
public sealed class RotateEquipmentSlotParent : Component
{
    /// <summary>The share of the other part's turn, for each axis; less than 0 turns against it.</summary>
    public Vector3 RotationModifier;

    /// <summary>Degrees by which the other part is turned when this one lies straight.</summary>
    public Vector3 DefaultRotation;

    /// <summary>The other part: what this one hangs on, when nothing is said.</summary>
    public Transform? ComparisonParent;

    protected override void OnStart() => ComparisonParent ??= Transform.Parent;

    protected override void OnUpdate()
    {
        if (!ComparisonParent.Exists()) return;
        var turn = ComparisonParent.LocalEulerAngles - DefaultRotation;
        Transform.LocalEulerAngles = new Vector3(ShorterWay(turn.X), ShorterWay(turn.Y), ShorterWay(turn.Z)) * RotationModifier;
    }

    /// <summary>Half of 350 degrees would be quite another turn than half of -10.</summary>
    static float ShorterWay(float degrees) => MathF.IEEERemainder(degrees, 360);
}
