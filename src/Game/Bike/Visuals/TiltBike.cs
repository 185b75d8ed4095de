namespace Brackenride;

/// <summary>Leans bike and rider into the bends of a level, for the eye only: what touches, weighs and films them stays upright.</summary>
[RunOrder(RiderOrder.Tilt)]
public sealed partial class TiltBike : Component
{
    const float NoLean = 0.001f;

    /// <summary>Degrees; what bends less counts as straight.</summary>
    const float SmallestCurve = 1;

    /// <summary>Developers can switch it off for bikes that come later.</summary>
    public static bool DEBUG_TiltBike = true;

    /// <summary>Degrees per second into the lean, and back out of it.</summary>
    public float TiltToAngleSpeed = 100, ReturnBackToNeutralAngleSpeed = 250;

    public float MinSpeedToTiltKMH = 10, SpeedForMaxTiltKMH = 80;

    /// <summary>Metres: wider bends need no lean, and tighter ones no more than the most.</summary>
    public float MaxRadiusToTilt = 80, RadiusForMaxTilt = 5;

    /// <summary>How quickly the picture follows the lean, per second.</summary>
    public float smoothingFactorPositionnn = 1, smoothingFactorRotationnn = 2;

    /// <summary>Degrees.</summary>
    public float maximumTiltAngle = 10;

    readonly DrawnShift _shift = new();
    Wheel[] _wheels = [];
    Rigidbody _body = null!;
    float _tiltBikeAngle;
    int _pathIndex;
    Vector3 _currentLocalPosition;
    Quaternion _currentLocalRotation = Quaternion.Identity;

    /// <summary>The lean that a bend asks for: to the left where its angle is positive.</summary>
    internal float TargetAngle(float speedKMH, float curveAngle, float curveRadius)
    {
        if (MathF.Abs(curveAngle) < SmallestCurve) return 0;
        var speed = Share(speedKMH, MinSpeedToTiltKMH, SpeedForMaxTiltKMH);
        var radius = Share(MathF.Abs(curveRadius), RadiusForMaxTilt, MaxRadiusToTilt);
        return MathF.CopySign(maximumTiltAngle * speed * (1 - radius), curveAngle);

        static float Share(float value, float from, float to) => from == to ? 0 : Math.Clamp((value - from) / (to - from), 0, 1);
    }

    protected override void OnStart()
    {
        if (!DEBUG_TiltBike || LevelPath.Instance is not { IsInitialized: true, IsCurvedLevel: true })
        {
            Enabled = false;
            return;
        }
        _body = GetComponent<Rigidbody>()!;
        _wheels = [.. Transform.Parent!.SceneObject.GetComponentsInChildren<Wheel>()];
        foreach (var part in Transform.Parent.SceneObject.GetComponentsInChildren<MeshRenderer>(includeInactive: true)) part.Shift = _shift;
        if (GetComponentInParent<IGhostBike>() is { } ghost) ghost.OnGhostDied += StandUp;
        else if (GetComponent<BikeController>() is { } bike) bike.OnPlayerDied += StandUp;
    }

    protected override void OnLateUpdate()
    {
        if (!DEBUG_TiltBike || LevelPath.Instance is not { } path) return;
        var target = WantedAngle(path);
        var step = (MathF.Abs(target) < NoLean ? ReturnBackToNeutralAngleSpeed : TiltToAngleSpeed) * Time.Delta;
        _tiltBikeAngle += Math.Clamp(target - _tiltBikeAngle, -step, step);
        Lean();
    }

    float WantedAngle(LevelPath path)
    {
        if (!_wheels[0].IsOnGround && !_wheels[1].IsOnGround) return 0;
        var place = path.GetPathPosition(Transform.Position, ref _pathIndex);
        var (sin, cos) = MathF.SinCos(place.Angle / Vectors.DegreesPerRadian);
        if (Vector3.Dot(_body.Velocity, new Vector3(sin, 0, cos)) <= 0) return 0;
        return TargetAngle(_body.Velocity.Length() * 3.6f, path.GetCurrentCurveAngle(place.Percentage01), path.GetCurrentCurveRadius(place.Percentage01));
    }

    /// <summary>Turns the picture about the line on which the wheels roll.</summary>
    void Lean()
    {
        var (pivot, along) = Ground();
        var turn = Rotations.AngleAxis(_tiltBikeAngle, along);
        var position = pivot + Vector3.Transform(Transform.Position - pivot, turn);
        _currentLocalPosition = Vector3.Lerp(_currentLocalPosition, Transform.InverseTransformPoint(position),
            Math.Clamp(Time.Delta * smoothingFactorPositionnn, 0, 1));
        _currentLocalRotation = Quaternion.Slerp(_currentLocalRotation, Quaternion.Inverse(Transform.Rotation) * turn * Transform.Rotation,
            Math.Clamp(Time.Delta * smoothingFactorRotationnn, 0, 1));

        var upright = Transform.LocalToWorld;
        Matrix4x4.Invert(upright, out var back);
        _shift.Matrix = back * Matrix4x4.CreateFromQuaternion(_currentLocalRotation) * Matrix4x4.CreateTranslation(_currentLocalPosition) * upright;
    }

    (Vector3 Point, Vector3 Forward) Ground()
    {
        Wheel front = _wheels[0], rear = _wheels[1];
        return (front.IsOnGround, rear.IsOnGround) switch
        {
            (true, true) => ((front.GroundPoint + rear.GroundPoint) / 2, (front.GroundForward + rear.GroundForward).Normalised()),
            (true, false) => (front.GroundPoint, front.GroundForward),
            (false, true) => (rear.GroundPoint, rear.GroundForward),
            _ => (Transform.Position, Transform.Forward),
        };
    }

    /// <summary>Wheels and limbs go their own ways now, and are seen where they are.</summary>
    void StandUp()
    {
        _shift.Matrix = Matrix4x4.Identity;
        Enabled = false;
    }
}
