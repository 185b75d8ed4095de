namespace Brackenride;

/// <summary>Leads a virtual camera round the bike: slowly by itself, and as the player pulls at the picture or pushes the stick.</summary>
public sealed class GarageCameraHandler : PictureTurner
{
    const int PriorityWhileDragged = 999, UsualPriority = 1;

    /// <summary>Metres from the middle of a bike to its ends.</summary>
    const float BikeReach = 1.1f;

    /// <summary>Where the camera stands when the player comes in, in degrees.</summary>
    public const float FirstTheta = -35, FirstFii = 2;

    /// <summary>What the camera looks at; it turns in its frame.</summary>
    public Transform BikePosition = null!;

    /// <summary>Degrees a second, and how far it goes from its first place before it comes back: the rider has to stay in the picture.</summary>
    public float AutoRotatingSpeed = -0.5f, AutoReach = 7;

    /// <summary>Metres that stay free before the bike, however near the camera comes.</summary>
    public float MinDistance = 0.5f;

    /// <summary>Degrees: the garage has no front wall, and no one should look over its edge.</summary>
    public float minFii = 1, maxFii = 25, thetaMin = -67, thetaMax = 5;

    VirtualCamera _camera = null!;
    float _distance, _theta, _fii, _zoomDistance;

    /// <summary>Brings the camera nearer.</summary>
    /// <param name="delta">Metres; below zero it goes back, at most to its usual distance.</param>
    public void Zoom(float delta)
    {
        _zoomDistance = Math.Clamp(_zoomDistance + delta, 0, Math.Max(0, _distance - BikeReach - MinDistance));
        SetCameraPos();
    }

    public override void RotateCamera(float dx, float dy)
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
        base.OnEnable();
        (_theta, _fii) = (FirstTheta, FirstFii);
        SetCameraPos();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        var priority = IsDragged ? PriorityWhileDragged : UsualPriority;
        if (_camera.Priority != priority) _camera.Priority = priority;
    }

    protected override void Rest()
    {
        var away = FirstTheta - _theta;
        if (Math.Abs(away) > AutoReach) AutoRotatingSpeed = MathF.CopySign(AutoRotatingSpeed, -away);
        RotateCamera(AutoRotatingSpeed * Time.Delta, 0);
    }

    /// <summary>Bike and rider are part of it, though they can be picked.</summary>
    protected override bool IsOnPicture(Vector3 pointer) => base.IsOnPicture(pointer) || SelectionHandler.IsPointedAt;

    void SetCameraPos()
    {
        Transform.LocalPosition = Vector3.Transform(Vector3.UnitY, Rotations.Euler(90 - _fii, _theta, 0)) * (_distance - _zoomDistance);
        Transform.LookAt(BikePosition.Position);
    }
}
