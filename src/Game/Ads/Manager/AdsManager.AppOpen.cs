namespace Brackenride;

// Ads at the start of the game, and when the player comes back to it. AppOpenCaller decides when.
public sealed partial class AdsManager
{
    Routine? _delayedResume;

    /// <summary>Which of the two came last: <see cref="AppOpenCaller.OpenAppSt"/> or <see cref="AppOpenCaller.ResumeAppSt"/>.</summary>
    public static string LastAppOpenPos { get; private set; } = "";

    public static bool IsLaunchAppOpenReady => CoreOr(TF_Event.Common.AO_UpdateStatus)?.IsLaunchAOReady() == true;

    public static bool IsResumeAppOpenReady => CoreOr(TF_Event.Common.AO_UpdateStatus)?.IsResumeAOReady() == true;

    public static void ShowLaunchAppOpen()
    {
        if (!IsLaunchAppOpenReady) return;
        AppOpenCaller.OnCallLaunchAO.Raise();
        TF_Event.Common.AO_UpdateStatus.Raise("🎬 Show AO AdMob When Launch");
        LastAppOpenPos = AppOpenCaller.OpenAppSt;
        Ins!.AdsCoreIns!.ShowLaunchAppOpen();
    }

    /// <param name="delayTime">Seconds of game time. A later call takes the place of one that still waits.</param>
    public static void ShowResumeAppOpen(float delayTime)
    {
        if (!IsResumeAppOpenReady) return;
        AppOpenCaller.OnBeforeCallResumeAO.Raise();
        Ins!.StopRoutine(Ins._delayedResume);
        Ins._delayedResume = Ins.StartRoutine(DelayCallMaster.WaitAndDoIE(delayTime, Ins.ShowResumeNow));
    }

    public static void InitResumeAppOpenManually() =>
        CoreToLoad(NetConfigsSO.Ins.IsInitAOManually, Config.openApp, "AO", TF_Event.Common.AO_UpdateStatus)?.InitializeResumeAOAds();

    void ShowResumeNow()
    {
        TF_Event.Common.AO_UpdateStatus.Raise("🎬 Show AO AdMob When Resume");
        LastAppOpenPos = AppOpenCaller.ResumeAppSt;
        AdsCoreIns!.ShowResumeAppOpen();
    }
}
