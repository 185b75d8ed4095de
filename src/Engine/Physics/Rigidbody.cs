namespace Brackenride.Engine;

/// <summary>Makes an object with the colliders on and below it move by the laws of mechanics.</summary>
public sealed class Rigidbody : Component
{
    public float Mass { get; set; } = 1;

    /// <summary>The share of speed lost per second.</summary>
    public float Drag { get; set; }

    public float AngularDrag { get; set; } = 0.05f;

    public bool UseGravity { get; set; } = true;

    /// <summary>Goes where its transform is moved, pushes others and is pushed by nobody.</summary>
    public bool IsKinematic { get; set; }

    public BodyFreeze Constraints { get; set; }

    /// <summary>Catches fast bodies before they pass through thin things.</summary>
    public bool IsContinuous { get; set; }

    /// <summary>In the object's own space.</summary>
    public Vector3 CenterOfMass { get; set; }

    /// <summary>About the object's own axes; zero takes it from mass and colliders.</summary>
    public Vector3 Inertia { get; set; }

    public Vector3 Velocity { get; set; }

    /// <summary>Radians per second about the world's axes.</summary>
    public Vector3 AngularVelocity { get; set; }

    public void AddForce(Vector3 force, ForceMode mode = ForceMode.Force) => throw new NotImplementedException();

    public void AddForceAtPosition(Vector3 force, Vector3 point, ForceMode mode = ForceMode.Force) => throw new NotImplementedException();

    public void AddTorque(Vector3 torque, ForceMode mode = ForceMode.Force) => throw new NotImplementedException();

    public Vector3 GetPointVelocity(Vector3 point) => Velocity + Vector3.Cross(AngularVelocity, point - Transform.TransformPoint(CenterOfMass));

    /// <summary>Places the body, with what is joined to it left to its caller.</summary>
    public void Teleport(Vector3 position, Quaternion rotation) => Transform.SetPose(position, rotation);
}
