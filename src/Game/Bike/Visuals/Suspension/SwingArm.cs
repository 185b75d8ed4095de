namespace Brackenride;

/// <summary>Turns the swing arm so that it points at its wheel.</summary>
[RunOrder(RiderOrder.MovingParts)]
public sealed class SwingArm : SuspensionPart
{
    /// <summary>The arm's own angle when its wheel lies straight above it, in degrees.</summary>
    public float DeltaAngle = -10;

    public bool UseFrontWheel;

    Transform _rearWheelTransform = null!;

    Vector3 Up => Ghost?.Rigidbody.Transform.Up ?? Bike!.Up;

    public float GetDeltaAngle() => DeltaAngle;

    public bool GetUseFrontWheel() => UseFrontWheel;

    public void CopyValuesFromAnotherSwingArm(SwingArm other) => (DeltaAngle, UseFrontWheel) = (other.DeltaAngle, other.UseFrontWheel);

    protected override void OnStart()
    {
        base.OnStart();
        if (Ghost is not null) _rearWheelTransform = UseFrontWheel ? Ghost.FrontWheelTransform : Ghost.RearWheelTransform;
        else if (Bike is not null) _rearWheelTransform = UseFrontWheel ? Bike.GetFrontVisualWheel() : Bike.GetRearVisualWheel();
    }

    protected override void OnLateUpdate()
    {
        var angle = Vectors.SignedAngle(Up, _rearWheelTransform.Position - Transform.Position, -Transform.Right);
        Transform.LocalRotation = Rotations.Euler(DeltaAngle - angle, 0, 0);
    }
}
