namespace Brackenride;

/// <summary>Lets a small ad follow some time after every few native full-screen ones.</summary>
public sealed class OverlayAfterFullScreenAdsController : Component
{
    const string Overlay = "OverlayAfterFullScreenAds";

    /// <summary>Seconds of real time before it comes, and until it goes.</summary>
    const float Delay = 15, Stay = 15;

    /// <summary>It lies over the middle of this.</summary>
    public RectTransform ONAPos = null!;

    int _currentAdsFullScreen;

    protected override void OnCreate() => AndroidMediationEvent.FullScreenNative.OnAdFullScreenContentClosed.Add(CallOverlayAfterFullScreenAds);

    protected override void OnStart() => StartRoutine(Load());

    static IEnumerator<Wait?> Load()
    {
        yield return Wait.Until(static () => CommonRemoteConfig.instance.fetchComplete);
        CallAdsManager.InitONA(Overlay);
    }

    void CallOverlayAfterFullScreenAds(string group)
    {
        if (++_currentAdsFullScreen < CommonRemoteConfig.instance.commonConfig.interstitialsBeforeMRECCount)
        {
            LogHelper.CheckPoint(FormattableString.Invariant($"Interstitial count not reached MREC threshold : {_currentAdsFullScreen}"));
            return;
        }
        _currentAdsFullScreen = 0;
        StartRoutine(Show());
    }

    IEnumerator<Wait?> Show()
    {
        LogHelper.CheckPoint("start call overlay after full screen ads");
        yield return Wait.RealSeconds(Delay);
        CallAdsManager.ShowONA(Overlay, ONAPos);
        yield return Wait.RealSeconds(Stay);
        CallAdsManager.CloseONA(Overlay);
    }
}
