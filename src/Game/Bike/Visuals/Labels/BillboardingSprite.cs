namespace Brackenride;

/// <summary>Turns a picture towards the camera, wherever that goes.</summary>
[RunOrder(RiderOrder.Tilt)]
public sealed class BillboardingSprite : Component
{
    /// <summary>Seconds until it looks for a camera again, where there was none.</summary>
    const float SecondTry = 0.5f;

    /// <summary>Shows its back.</summary>
    public bool flip;

    /// <summary>Rests while nobody sees it.</summary>
    public bool optimize = true;

    Transform? _camera;
    Quaternion _flipRotation;
    bool _isVisible;

    protected override void OnCreate()
    {
        _flipRotation = Rotations.Euler(0, flip ? 0 : 180, 0);
        FindCamera();
        if (_camera is null) Tweens.Delay(SecondTry, FindCamera).For(this);
    }

    protected override void OnLateUpdate()
    {
        if (!_camera.Exists() || optimize && !_isVisible) return;
        Transform.Rotation = Rotations.Look(_camera.Position - Transform.Position) * _flipRotation;
    }

    protected override void OnBecameVisible() => _isVisible = true;

    protected override void OnBecameInvisible() => _isVisible = false;

    void FindCamera() => _camera = Camera.Main?.Transform;
}
