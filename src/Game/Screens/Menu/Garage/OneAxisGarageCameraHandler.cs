namespace Brackenride;

/// <summary>Turns something that stands upright, so that the player sees it from all sides. Nobody else may turn it meanwhile.</summary>
public class OneAxisGarageCameraHandler : PictureTurner
{
    /// <summary>Degrees in one step: nothing jumps, however fast the hand is.</summary>
    const float LargestStep = 5;

    /// <summary>What turns.</summary>
    public Transform CameraParent = null!;

    Quaternion _start;

    /// <summary>Degrees from where it stood at first. It is never read back from the thing itself, which knows no more than one turn.</summary>
    public float currentYRotation { get; private set; }

    public override void RotateCamera(float dx, float dy) => Show(currentYRotation + Math.Clamp(dx, -LargestStep, LargestStep));

    public void RestoreOriginalRotation() => Show(0);

    protected override void OnCreate() => _start = CameraParent.LocalRotation;

    protected override void OnDisable()
    {
        if (currentYRotation != 0) RestoreOriginalRotation();
    }

    void Show(float turn)
    {
        currentYRotation = turn;
        if (CameraParent.Exists()) CameraParent.LocalRotation = _start * Rotations.Euler(0, turn, 0);
    }
}
