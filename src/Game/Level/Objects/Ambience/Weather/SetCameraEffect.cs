namespace Brackenride;

/// <summary>Lets it snow before the camera for as long as this object is there.</summary>
public sealed class SetCameraEffect : Component
{
    public CameraEffect CameraEffect;

    protected override void OnEnable()
    {
        if (CameraController.Instance is { } camera) camera.ToggleSnowEffect(CameraEffect == CameraEffect.Snow);
        else StartRoutine(WaitForCamera());
    }

    protected override void OnDisable()
    {
        if (CameraEffect == CameraEffect.Snow) CameraController.Instance?.ToggleSnowEffect(false);
    }

    IEnumerator<Wait?> WaitForCamera()
    {
        while (CameraController.Instance is null) yield return null;
        OnEnable();
    }
}
