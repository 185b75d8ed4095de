namespace Brackenride;

/// <summary>Turns something that stands upright, so that the player sees it from all sides. Nobody else may turn it meanwhile.</summary>
public class OneAxisGarageCameraHandler : PictureTurner
{
    /// <summary>Degrees in one step: nothing jumps, however fast the hand is. It follows as far as the hand has gone.</summary>
    const float LargestStep = 5;

    /// <summary>What turns.</summary>
    public Transform CameraParent = null!;

    /// <summary>It turns back as soon as nobody holds it.</summary>
    public bool returnToOriginalSpot;

    /// <summary>It turns only so far, in degrees from where it stood at first.</summary>
    public bool useLimitAngles;
    public float thetaMin = -160, thetaMax;

    Quaternion _start;
    float _wanted;

    /// <summary>Degrees from where it stood at first. It is never read back from the thing itself, which knows no more than one turn.</summary>
    public float currentYRotation { get; private set; }

    public override void RotateCamera(float dx, float dy)
    {
        _wanted += dx;
        if (useLimitAngles) _wanted = Math.Clamp(_wanted, thetaMin, thetaMax);
    }

    /// <summary>The way it has come, step by step.</summary>
    public void RotateCameraBackToOriginalRotation() => _wanted = 0;

    /// <summary>At once.</summary>
    public void RestoreOriginalRotation()
    {
        _wanted = 0;
        Show(0);
    }

    protected override void OnCreate() => _start = CameraParent.LocalRotation;

    protected override void OnDisable()
    {
        if (currentYRotation != 0) RestoreOriginalRotation();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (_wanted != currentYRotation) Show(currentYRotation + Math.Clamp(_wanted - currentYRotation, -LargestStep, LargestStep));
    }

    protected override void Rest()
    {
        if (returnToOriginalSpot) RotateCameraBackToOriginalRotation();
    }

    void Show(float turn)
    {
        currentYRotation = turn;
        if (CameraParent.Exists()) CameraParent.LocalRotation = _start * Rotations.Euler(0, turn, 0);
    }
}
