namespace Brackenride;

/// <summary>Drives a camera along its rail once, each time it is switched on, and then takes the menu back to where bikes are upgraded.</summary>
public sealed class DollyCartCamera : Component
{
    /// <summary>Seconds.</summary>
    public float secondsUntilCameraPathFinished = 1;

    public VirtualCamera vcam = null!;

    /// <summary>Where on its rail the camera is, by the part of the time that has passed.</summary>
    public AnimationCurve dollyTrackFollowCurve = AnimationCurve.Linear(0, 0, 1, 1);

    CameraNoise _vcamNoise = null!;
    DollyStage _trackedDolly = null!;
    float _secondsSinceStart;

    /// <summary>The end of one shake also ends those that were begun meanwhile.</summary>
    public void StartCameraShakeWithIntensityFor(float shakeIntensity, float shakeTime) => StartRoutine(Shake(shakeIntensity, shakeTime));

    /// <summary>Shakes the camera until it is told otherwise; 0 holds it still.</summary>
    public void Noise(float amplitudeGain) => _vcamNoise.AmplitudeGain = amplitudeGain;

    protected override void OnCreate() => (_trackedDolly, _vcamNoise) = (vcam.DollyStage ??= new DollyStage(), vcam.Noise ??= new CameraNoise());

    protected override void OnEnable()
    {
        _secondsSinceStart = 0;
        _trackedDolly.PathPosition = 0;
        Noise(0);
    }

    protected override void OnUpdate()
    {
        _secondsSinceStart += Time.Delta;
        _trackedDolly.PathPosition = dollyTrackFollowCurve.Evaluate(_secondsSinceStart / secondsUntilCameraPathFinished);
        if (_secondsSinceStart >= secondsUntilCameraPathFinished) FinishUpgrade();
    }

    /// <summary>Again in each frame until somebody switches the camera off.</summary>
    static void FinishUpgrade() => MainMenuUI.Instance?.SetMainMenuState(MainMenuState.UpgradeBike);

    IEnumerator<Wait?> Shake(float intensity, float seconds)
    {
        Noise(intensity);
        yield return Wait.Seconds(seconds);
        Noise(0);
    }
}
