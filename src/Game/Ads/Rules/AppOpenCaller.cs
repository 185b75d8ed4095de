namespace Brackenride;

/// <summary>Decides when the player meets an ad at the start of the game, and when he comes back to it.</summary>
public sealed class AppOpenCaller : Component
{
    public const string OpenAppSt = "open_app", ResumeAppSt = "resume_app";

    const string LaunchedKey = "AppOpenFirstTime";

    /// <summary>Seconds of game time after any full-screen ad in which coming back brings no other.</summary>
    const float SecondsOfPeace = 4;

    bool _isBlocked, _hasReturned;
    float _blockTimer;

    public static Listeners OnCallLaunchAO { get; private set; } = new();

    public static Listeners OnCloseLaunchAO { get; private set; } = new();

    public static Listeners OnBeforeCallResumeAO { get; private set; } = new();

    public static Listeners OnCloseResumeAO { get; private set; } = new();

    /// <summary>The time of peace after an ad runs.</summary>
    public static bool AO_ActiveBlockTimer { get; set; }

    /// <summary>The game has sent the player away itself, but that is no reason to spare him.</summary>
    public static bool IgnoreAppOpenAction { get; set; }

    /// <summary>Nobody is met with an ad while the game loads.</summary>
    public static bool IgnoreAppOpenResume { get; set; }

    static AdsManager.AppOpenInfor Rules => AdsManager.Config.openApp;

    static Listeners<string> Status => TF_Event.Common.AO_UpdateStatus;

    /// <summary>One of these ads, or what has taken its place, no longer covers the game.</summary>
    public static void OnAdClosed()
    {
        AO_ActiveBlockTimer = true;
        if (AdsManager.LastAppOpenPos == OpenAppSt) OnCloseLaunchAO.Raise();
        else if (AdsManager.LastAppOpenPos == ResumeAppSt) OnCloseResumeAO.Raise();
    }

    /// <summary>Shows an ad as soon as there is one, unless that is too early or too late for the start of the game.</summary>
    public static IEnumerator<Wait?> WaitToShowLaunchAO()
    {
        for (var waited = Time.Delta; waited <= Rules.waitTimeOut; waited += Time.Delta)
        {
            if (waited >= Rules.waitTimeMin && AdsManager.IsLaunchAppOpenReady)
            {
                AdsManager.ShowLaunchAppOpen();
                yield break;
            }
            yield return null;
        }
        Log.Info("⏳ App Open Admob timeout");
        Status.Raise(FormattableString.Invariant($"Time out, wait time : {Rules.waitTimeOut}s"));
    }

    protected override void OnCreate()
    {
        Statics.ResetWithHost(static () =>
        {
            AO_ActiveBlockTimer = IgnoreAppOpenAction = IgnoreAppOpenResume = false;
            (OnCallLaunchAO, OnCloseLaunchAO, OnBeforeCallResumeAO, OnCloseResumeAO) = (new(), new(), new(), new());
        });
        TF_Event.Common.FS_OnOpen.Add(Block);
        TF_Event.AdmobMediation.Interstitial.OnAdFullScreenContentClosed.Add(BeginPeace);
        TF_Event.AdmobMediation.Rewarded.OnAdFullScreenContentClosed.Add(BeginPeace);
        TF_Event.AdmobMediation.AppOpen.OnAdFullScreenContentClosed.Add(OnAppOpenClosed);
        Host.ForegroundChanged += OnForegroundChanged;
    }

    protected override void OnStart() => StartRoutine(Launch());

    protected override void OnUpdate()
    {
        if (!AO_ActiveBlockTimer) return;
        _blockTimer += Time.Delta;
        if (_blockTimer < SecondsOfPeace) return;
        (_blockTimer, _isBlocked, AO_ActiveBlockTimer) = (0, false, false);
        Log.Info("[AO AD] Timeout block AO after fullscreen ads");
    }

    IEnumerator<Wait?> Launch()
    {
        var isFirstLaunch = Preferences.GetInt(LaunchedKey, 0) == 0;
        if (isFirstLaunch) Preferences.SetInt(LaunchedKey, 1);
        yield return Wait.Until(static () => AdsManager.Ins is { isCallInitMediation: true });
        if (!Rules.isShowWhenLaunch) yield break;
        yield return Wait.Until(static () => AdmobMediation.IsInitComplete);
        if (isFirstLaunch && Rules.ignoreFirstTimeLaunch) Status.Raise("[AO AD] Ignore First Time!");
        else StartRoutine(WaitToShowLaunchAO());
    }

    void Block() => _isBlocked = true;

    static void BeginPeace(string unit) => AO_ActiveBlockTimer = true;

    static void OnAppOpenClosed(string unit) => OnAdClosed();

    void OnForegroundChanged(bool isInForeground)
    {
        if (!isInForeground) return;
        // The first time may be the start itself.
        if (!_hasReturned)
        {
            _hasReturned = true;
            Log.Info("Ignore AO launch app, On Application Pause");
            return;
        }
        if (!Rules.isShowWhenResume || _isBlocked) return;
        var reason = TF_SETUP.OpenAdAction;
        TF_SETUP.OpenAdAction = EOAAction.NONE;
        if (reason != EOAAction.NONE && !IgnoreAppOpenAction) Status.Raise($"Open ads ignore by {reason}");
        else if (IgnoreAppOpenResume) Status.Raise("[AO AD] Ignore App Open when Resume By Script");
        else AdsManager.ShowResumeAppOpen(Rules.delayAfterResume);
    }
}
