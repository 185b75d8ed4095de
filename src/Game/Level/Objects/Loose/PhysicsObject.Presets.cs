namespace Brackenride;

// Kinds to begin with, for those who lay out levels: choose one, let it set the values, and change what should differ.
public sealed partial class PhysicsObject
{
    const float UsualMass = 50;

    /// <summary>N m for each radian: no bike can hold such a thing down.</summary>
    const float FirmTurn = 300000;

    public PhysicsObjectType Type = PhysicsObjectType.Floating;

    /// <summary>It turns about an axis of its own choice, through a pivot that can be moved.</summary>
    public bool UseCustomAxis;
    public Axis CustomAxis;
    public Transform? AxisPositionTransform;

    public enum PhysicsObjectType { None = 0, FreeAfterTouch = 1, Floating = 2, HingeWithSpring = 3, HingeWithoutSpring = 4 }

    /// <summary>Makes it one of its <see cref="Type"/>. To be called before it comes to life.</summary>
    public void SetValues()
    {
        GetComponent<Rigidbody>()?.Mass = UsualMass;
        var pivot = RotationAxis.OverrideAnchoredPositionTransform;
        switch (Type)
        {
            case PhysicsObjectType.FreeAfterTouch:
                FreezePosition = LimitPosition = FreezeRotation = LimitRotation = false;
                break;
            case PhysicsObjectType.Floating:
                (FreezePosition, LimitPosition) = (false, true);
                MovingAxis = new() { MoveAmount = 0.5f, UseSpring = true, SpringForce = 5000 };
                TurnBy(new() { MaxAngle = 5, UseSpring = true, SpringForce = FirmTurn });
                break;
            case PhysicsObjectType.HingeWithSpring:
                FreezePosition = true;
                TurnBy(new() { UseMaxAngle = false, UseSpring = true, SpringForce = FirmTurn });
                break;
            case PhysicsObjectType.HingeWithoutSpring:
                FreezePosition = true;
                TurnBy(new() { UseMaxAngle = false });
                break;
            default:
                Log.Error($"ERHE!! '{SceneObject}' is of no type.");
                break;
        }
        if (UseCustomAxis)
        {
            pivot = AxisPositionTransform ??= new SceneObject(nameof(AxisPositionTransform), Transform).Transform;
            (RotationAxis.Axis, RotationAxis.OverrideAnchoredPosition) = (CustomAxis, true);
        }
        RotationAxis.OverrideAnchoredPositionTransform = pivot;
    }

    void TurnBy(RotationParameters rotation) => (FreezeRotation, LimitRotation, RotationAxis) = (false, true, rotation);
}
