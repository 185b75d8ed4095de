/*
 * Passes each request of the game on to one AdmobMediation, which is built from settings read out
 * of a JSON text. InitStats has to come first, since it fills Settings and creates Admob; the
 * other overrides only forward to that object. What a derived class adds is the start of the
 * network and the check of its settings.
 */
namespace Brackenride;

/// <summary>A core that has the library of an ad network at hand, and can serve every kind of ad from it.</summary>
public abstract class AdmobCore<TConfigs> : AdsCore where TConfigs : AdmobConfigs, new()
{
    bool _isInitStats;

    protected TConfigs Settings { get; private set; } = new();

    /// <summary>
    /// Null until InitStats has run, so none of the forwarding calls may come earlier.
    /// </summary>
    protected AdmobMediation Admob { get; private set; } = null!;

    /// <summary>Settings that nobody can read leave a core without ad units: it answers, but nothing ever loads.</summary>
    public override void InitStats(string configSt)
    {
        // A second call must not replace Admob, or the new object would know nothing of the ads
        // that the first one was asked to load.
        if (_isInitStats) return;
        _isInitStats = true;
        Settings = JsonTool.DeserializeObject<TConfigs>(configSt);
        var banner = AdsManager.Config.banner;
        // The four ad units are all strings, so the compiler won't notice two that are swapped:
        // rewarded, banner, app open, MREC.
        Admob = new AdmobMediation(Settings.interstitialInfos, Settings.admob_idRW, Settings.admob_idBN, Settings.admob_idAO, Settings.admob_idMREC)
        {
            BN_IsAutoShow = banner is { isEnable: true, isAutoShow: true },
            isCollapsibleBanner = banner.collapsibleBanner,
        };
    }

    public override void InitializeFAAds(string groupName) => Admob.InitializeInterstitial(groupName);

    public override bool IsFAReady(string pos) => Admob.IsInterstitialReady(pos);

    public override void ShowFA(string pos) => Admob.ShowInterstitial(pos);

    public override void InitializeRWAds() => Admob.InitializeRewarded();

    public override bool IsRWReady() => Admob.IsRWReady;

    public override void ShowRewarded() => Admob.ShowRewarded();

    public override void InitializeBNAds() => Admob.InitializeBNAds();

    public override bool IsBNReady() => Admob.IsBNReady;

    public override void ShowBanner() => Admob.ShowBannerAd();

    public override void HiddenBanner() => Admob.HiddenBanner();

    public override void DestroyBanner() => Admob.DestroyBnAd();

    public override void InitializeLaunchAOAds() => Admob.InitializeAppOpen();

    public override bool IsLaunchAOReady() => Admob.IsAppOpenReady;

    public override void ShowLaunchAppOpen() => Admob.ShowAppOpen();

    /// <summary>
    /// Resume ads use the same app-open ad as launch ads, so both kinds always give the same answer
    /// about being ready.
    /// </summary>
    public override void InitializeResumeAOAds() => Admob.InitializeAppOpen();

    public override bool IsResumeAOReady() => Admob.IsAppOpenReady;

    public override void ShowResumeAppOpen() => Admob.ShowAppOpen();

    public override void InitializeMRECAds() => Admob.InitializeMRECAds();

    public override bool IsMRECReady() => Admob.IsMrecReady;

    public override void ShowMrec(SceneObject targetObj, Camera camera) => Admob.ShowMrecAd(targetObj, camera);

    public override void ShowMrec(SceneObject targetObj) => Admob.ShowMrecAd(targetObj);

    /// <summary>
    /// The base class does nothing for a fixed position; this override is what makes it work.
    /// </summary>
    public override void ShowMrec(AdPosition adPosition) => Admob.ShowMrecAd(adPosition);

    public override Vector2 GetMrecSize() => Admob.GetMrecSize;

    public override void HiddenMrec() => Admob.HiddenMrec();

    public override void DestroyMrec() => Admob.DestroyMrecAd();

    public override void UpdateMrecPos(SceneObject targetObj, Camera camera) => Admob.UpdateMrecPos(targetObj, camera);

    public override void UpdateMrecPos(SceneObject targetObj) => Admob.UpdateMrecPos(targetObj);

    public override void UpdateMrecPos(AdPosition adPosition) => Admob.UpdateMrecPos(adPosition);
}
