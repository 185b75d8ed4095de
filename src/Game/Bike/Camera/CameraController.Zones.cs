namespace Brackenride;

// Places of a level that want to be seen from farther away or from another side.
public sealed partial class CameraController
{
    CameraOffsetZone? _cameraOffsetZone;

    /// <summary>The zone that was entered last shifts the camera.</summary>
    public void SetCameraOffsetZoneEnter(CameraOffsetZone zone) => _cameraOffsetZone = zone;

    public void SetCameraOffsetZoneExit(CameraOffsetZone zone)
    {
        if (_cameraOffsetZone == zone) _cameraOffsetZone = null;
    }
}
