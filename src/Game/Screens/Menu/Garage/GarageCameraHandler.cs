namespace Brackenride;

/// <summary>Leads a virtual camera round the bike: slowly by itself, and as the player pulls at the picture or pushes the stick.</summary>
public sealed class GarageCameraHandler : Component
{
    const int PriorityWhileDragged = 999, UsualPriority = 1;

    /// <summary>Where the camera stands when the player comes in, in degrees.</summary>
    const float FirstTheta = -35, FirstFii = 2;

    /// <summary>What the camera looks at; it turns in its frame.</summary>
    public Transform BikePosition = null!;

    /// <summary>Degrees a second with the stick.</summary>
    public float RotatingSpeed = 50;

    /// <summary>Degrees for a pull from one side of the window to the other.</summary>
    public float DragTurn = 120;

    /// <summary>Degrees a second, and how far it goes from its first place before it comes back: the rider has to stay in the picture.</summary>
    public float AutoRotatingSpeed = -0.5f, AutoReach = 7;

    /// <summary>Degrees: the garage has no front wall, and no one should look over its edge.</summary>
    public float minFii = 1, maxFii = 25, thetaMin = -67, thetaMax = 5;

    VirtualCamera _camera = null!;
    float _distance, _theta, _fii;
    Vector3 _touchPrev;
    bool _hasGrip;

    public void RotateCamera(float dx, float dy)
    {
        _theta -= dx;
        if (_theta < thetaMin || _theta > thetaMax)
        {
            _theta = Math.Clamp(_theta, thetaMin, thetaMax);
            AutoRotatingSpeed = -AutoRotatingSpeed;
        }
        _fii = Math.Clamp(_fii + dy, minFii, maxFii);
        SetCameraPos();
    }

    protected override void OnCreate()
    {
        _camera = GetComponent<VirtualCamera>()!;
        _distance = Transform.LocalPosition.Length();
    }

    protected override void OnEnable()
    {
        (_theta, _fii, _hasGrip) = (FirstTheta, FirstFii, false);
        SetCameraPos();
    }

    protected override void OnUpdate()
    {
        if (InputManager.Instance is not { } input) return;
        var isDragged = input.IsTouching && HasGrip(input);
        if (isDragged) Drag(input.GetTouchPosition());

        var stick = input.AlternateNavigationInput;
        if (stick != Vector2.Zero) RotateCamera(stick.X * RotatingSpeed * Time.Delta, stick.Y * RotatingSpeed * Time.Delta);
        else if (!isDragged) Sway();

        var priority = isDragged ? PriorityWhileDragged : UsualPriority;
        if (_camera.Priority != priority) _camera.Priority = priority;
    }

    void Sway()
    {
        var away = FirstTheta - _theta;
        if (Math.Abs(away) > AutoReach) AutoRotatingSpeed = MathF.CopySign(AutoRotatingSpeed, -away);
        RotateCamera(AutoRotatingSpeed * Time.Delta, 0);
    }

    /// <summary>Who presses a button doesn't want to turn the picture.</summary>
    bool HasGrip(InputManager input)
    {
        if (!input.TouchDown) return _hasGrip;
        _touchPrev = input.GetTouchPosition();
        return _hasGrip = !EventSystem.IsPointerOverElement;
    }

    void Drag(Vector3 pointer)
    {
        var way = (_touchPrev - pointer) * (DragTurn / Screen.Width);
        _touchPrev = pointer;
        if (way != Vector3.Zero) RotateCamera(way.X, way.Y);
    }

    void SetCameraPos()
    {
        Transform.LocalPosition = Vector3.Transform(Vector3.UnitY, Rotations.Euler(90 - _fii, _theta, 0)) * _distance;
        Transform.LookAt(BikePosition.Position);
    }
}
