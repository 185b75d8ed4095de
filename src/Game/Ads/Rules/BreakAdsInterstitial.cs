namespace Brackenride;

/// <summary>
/// Lets an ad come by the clock, as long as a page shows the <see cref="BreakAdsUI">notice</see> of it. Each full-screen ad begins a new period.
/// </summary>
public sealed class BreakAdsInterstitial : Component
{
    int _notice, _period;
    bool _isUse, _isNoticed;
    Routine? _wait;

    public static BreakAdsInterstitial? Ins { get => field.IfExists(); private set; }

    public static Listeners OnStartCountdown { get; private set; } = new();

    /// <summary>An ad comes in so many seconds.</summary>
    public static Listeners<int> OnBreakAdsFAComing { get; private set; } = new();

    public static Listeners OnPause { get; private set; } = new();

    /// <summary>Whether the notice had been given already, and the seconds that are left then.</summary>
    public static Listeners<bool, float> OnResume { get; private set; } = new();

    /// <summary>Seconds since the period began.</summary>
    public float Timer { get; private set; }

    public bool IsPause
    {
        get;
        set
        {
            field = value;
            if (value) OnPause.Raise();
            else OnResume.Raise(_isNoticed, _isNoticed ? _period - Timer : 0);
        }
    } = true;

    public void WaitToShow()
    {
        if (!_isUse) return;
        StopRoutine(_wait);
        _wait = StartRoutine(Count());
    }

    protected override void OnCreate()
    {
        if (Ins is not null)
        {
            SceneObject.Destroy();
            return;
        }
        Ins = this;
        Statics.ResetWithHost(static () => (Ins, OnStartCountdown, OnBreakAdsFAComing, OnPause, OnResume) = (null, new(), new(), new(), new()));
        RemoteConfig.OnFetchComplete += Init;
        TF_Event.Common.FS_OnClose.Add(WaitToShow);
    }

    void Init()
    {
        var rules = AdsManager.Config.interstitial;
        var breakAd = rules.breakAd ?? new AdsManager.BreakAdsFA();
        // Without a period there would be an ad in every frame.
        _isUse = rules.isEnable && breakAd is { isUse: true, breakTime: > 0 };
        (_notice, _period) = (breakAd.notiTimeBeforeBreakAd, breakAd.breakTime);
        WaitToShow();
    }

    IEnumerator<Wait?> Count()
    {
        OnStartCountdown.Raise();
        (Timer, _isNoticed) = (0, false);
        while (Timer < _period)
        {
            yield return null;
            if (!IsPause && Host.Current is not { IsCovered: true }) Timer += NetConfigsSO.Ins.breakAdsIgnoreTimeScale ? Time.RealDelta : Time.Delta;
            if (_isNoticed || Timer < _period - _notice) continue;
            _isNoticed = true;
            OnBreakAdsFAComing.Raise(_notice);
        }
        // The next period doesn't wait for the ad: there may be none.
        _wait = StartRoutine(Count());
        AdsManager.ShowInterstitial(AdsManager.BreakAdsPos);
    }
}
