namespace Brackenride;

/// <summary>Lets the player feel explosions.</summary>
public sealed class VibrationManager
{
    const string Preference = "vibration";

    /// <summary>Another pulse comes a tenth of a second later at the earliest. Frames add up to a hair less than that.</summary>
    const double Cooldown = 0.1 - 1e-5;

    static VibrationManager? _instance;

    readonly IHaptics _haptics;
    double _lastTriggerTime = double.NegativeInfinity;

    public bool IsOn { get; private set; } = true;

    internal VibrationManager(IHaptics haptics) => _haptics = haptics;

    public static VibrationManager GetInstance()
    {
        if (_instance is not null) return _instance;
        Statics.ResetWithHost(static () => _instance = null);
        _instance = new VibrationManager(new NoHaptics());
        _instance.Init();
        return _instance;
    }

    public void Init() => _haptics.IsOn = IsOn = Preferences.GetInt(Preference, 1) == 1;

    public void SetActive(bool active)
    {
        _haptics.IsOn = IsOn = active;
        Preferences.SetInt(Preference, active ? 1 : 0);
    }

    public void Vibrate()
    {
        if (!IsOn || Time.PreciseNow - _lastTriggerTime < Cooldown) return;
        _lastTriggerTime = Time.PreciseNow;
        _haptics.Impact();
    }
}
