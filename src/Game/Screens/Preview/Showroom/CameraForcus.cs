/*
 * Keeps yaw, pitch and a wanted distance, and places the camera from them after the frame's other
 * updates. OnStart takes all three from the pose the camera already has, so the first frame
 * doesn't jump; without a camera or target nothing happens.
 */
namespace Brackenride;

/// <summary>Leads a camera round a thing as the mouse pulls it, and nearer with the wheel.</summary>
public sealed class CameraForcus : Component
{
    /// <summary>Degrees for each pixel and unit of <see cref="rotationSpeed"/>.</summary>
    const float DegreesPerPixel = 0.02f;

    public Transform? targetForcus;
    public float rotationSpeed = 5;
    public Vector2 pitchMinMax = new(-30, 60);
    public float distance = 5, minDistance = 1.5f, maxDistance = 12;
    public float zoomSpeed = 2.5f;
    public bool smoothZoom = true;
    public float zoomSmoothTime = 8;

    Camera? _targetCamera;
    float _yaw, _pitch, _targetDistance;
    Vector2 _lastMousePos;

    protected override void OnStart()
    {
        _targetCamera = GetComponent<Camera>();
        if (_targetCamera is null || !targetForcus.Exists()) return;
        // The pitch is brought into -180 to 180 below, so 350 degrees becomes -10 and fits the
        // limits in pitchMinMax.
        distance = _targetDistance = Vector3.Distance(Transform.Position, targetForcus.Position);
        (_pitch, _yaw) = (MathF.IEEERemainder(Transform.EulerAngles.X, 360), Transform.EulerAngles.Y);
        _lastMousePos = InputSystem.Mouse?.Position ?? default;
    }

    protected override void OnLateUpdate()
    {
        if (_targetCamera is null || !targetForcus.Exists()) return;
        if (InputSystem.Mouse is { } mouse) Follow(mouse);
        // Closes the same share of the gap per second at any frame rate: with 8 and a frame of
        // 1/60 s, about 12 percent.
        distance = smoothZoom ? distance + (_targetDistance - distance) * Math.Clamp(1 - MathF.Exp(-zoomSmoothTime * Time.RealDelta), 0, 1) : _targetDistance;
        Transform.Position = targetForcus.Position - Vector3.Transform(Vector3.UnitZ, Rotations.Euler(_pitch, _yaw, 0)) * distance;
        Transform.LookAt(targetForcus.Position);
    }

    void Follow(InputDevice mouse)
    {
        var way = mouse.Position - _lastMousePos;
        // Kept up to date without the button too, or the next press would turn the camera by all
        // the movement since the last.
        _lastMousePos = mouse.Position;
        if (mouse.IsPressed("leftButton"))
        {
            // With a speed of 5, 100 pixels turn it by 10 degrees.
            _yaw += way.X * rotationSpeed * DegreesPerPixel;
            _pitch = Math.Clamp(_pitch - way.Y * rotationSpeed * DegreesPerPixel, pitchMinMax.X, pitchMinMax.Y);
        }
        _targetDistance = Math.Clamp(_targetDistance - mouse["scroll"] * zoomSpeed, minDistance, maxDistance);
    }
}
