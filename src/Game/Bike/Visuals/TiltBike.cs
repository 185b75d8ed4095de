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
    Rigidbody _body = null!;
    float _tiltBikeAngle;
    int _pathIndex;
    Vector3 _currentLocalPosition;
    Quaternion _currentLocalRotation = Quaternion.Identity;

    Wheel[] Wheels => field ??= [.. Transform.Parent!.SceneObject.GetComponentsInChildren<Wheel>()];

    /// <summary>A point of the line on which the wheels roll, and the way in which it runs. In the air it lies through the bike, along the level.</summary>
    public Vector3 GetGroundPoint() => MeanOnGround(static w => w.GroundPoint) ?? Transform.Position;

    public Vector3 GetGroundForward() => MeanOnGround(static w => w.GroundForward) ?? Vector3.Transform(Vector3.UnitZ, Rotations.Euler(0, GetYRot(), 0));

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
        foreach (var part in Transform.Parent!.SceneObject.GetComponentsInChildren<MeshRenderer>(includeInactive: true)) part.Shift = _shift;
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
        if (!Array.Exists(Wheels, static w => w.IsOnGround)) return 0;
        var place = path.GetPathPosition(Transform.Position, ref _pathIndex);
        var (sin, cos) = MathF.SinCos(place.Angle / Vectors.DegreesPerRadian);
        if (Vector3.Dot(_body.Velocity, new Vector3(sin, 0, cos)) <= 0) return 0;
        return TargetAngle(_body.Velocity.Length() * 3.6f, path.GetCurrentCurveAngle(place.Percentage01), path.GetCurrentCurveRadius(place.Percentage01));
    }

    /// <summary>Turns the picture about the line on which the wheels roll.</summary>
    void Lean()
    {
        var pivot = GetGroundPoint();
        var turn = Rotations.AngleAxis(_tiltBikeAngle, GetGroundForward());
        var position = pivot + Vector3.Transform(Transform.Position - pivot, turn);
        _currentLocalPosition = Vector3.Lerp(_currentLocalPosition, Transform.InverseTransformPoint(position),
            Math.Clamp(Time.Delta * smoothingFactorPositionnn, 0, 1));
        _currentLocalRotation = Quaternion.Slerp(_currentLocalRotation, Quaternion.Inverse(Transform.Rotation) * turn * Transform.Rotation,
            Math.Clamp(Time.Delta * smoothingFactorRotationnn, 0, 1));

        var upright = Transform.LocalToWorld;
        Matrix4x4.Invert(upright, out var back);
        _shift.Matrix = back * Matrix4x4.CreateFromQuaternion(_currentLocalRotation) * Matrix4x4.CreateTranslation(_currentLocalPosition) * upright;
    }

    /// <summary>Null while neither wheel is on the ground.</summary>
    Vector3? MeanOnGround(Func<Wheel, Vector3> read)
    {
        var (sum, count) = (Vector3.Zero, 0);
        foreach (var wheel in Wheels)
            if (wheel.IsOnGround) (sum, count) = (sum + read(wheel), count + 1);
        return count > 0 ? sum / count : null;
    }

    /// <summary>Wheels and limbs go their own ways now, and are seen where they are.</summary>
    void StandUp()
    {
        _shift.Matrix = Matrix4x4.Identity;
        Enabled = false;
    }
}
