/*
 * Routes ad calls to one of two libraries: the publisher's own, held in _native, or AdMob, reached
 * through the base class. InitStats has to run first, since it reads the settings, builds _native
 * and fills _useFSNA, which decides about full-screen ads place by place. InitializeMediation then
 * loads the wanted formats once AdMob calls back. The ready and show methods look up the choice
 * anew at each call: by place for full-screen ads, by a flag in Settings for rewarded ones and for
 * those at launch and resume. With their flag set, the last two become full-screen ads under fixed
 * names.
 */
namespace Brackenride;

/// <summary>Serves each place in the game from the publisher's own library, or from that of an ad network where the first has nothing for it.</summary>
public sealed partial class Game3DCore2 : AdmobCore<Game3DCore2.Configs>
{
    /// <summary>
    /// Each name is used in two ways: as a group when loading, and as a place when asking or
    /// showing. So it must also stand in the pos list of some group, or IsServed turns it down
    /// although its ads were loaded.
    /// </summary>
    const string LaunchGroup = "tf_fa_launch", ResumeGroup = "tf_fa_resume";

    /// <summary>
    /// True for a place served by the own library, false for one served by the network. A missing
    /// key means that no group lists the place, which is also the answer for all places until
    /// InitStats has run.
    /// </summary>
    Dictionary<string, bool> _useFSNA = [];
    AndroidMediation _native = null!;
    AdsManager.OverlayInfo _overlays = new();

    public override void InitStats(string configSt)
    {
        // A second call on the same instance ends here, so a new configSt would have no effect on
        // it.
        if (_ins == this) return;
        _ins = this;
        Statics.ResetWithHost(static () => _ins = null);
        Log.Info("Init stats: \n" + configSt);
        // Goes before the lines below, which read Settings: the base is what receives configSt.
        base.InitStats(configSt);
        (_useFSNA, _overlays) = (Settings.GetFSNAUsageMap(), AdsManager.Config.overlay);
        _native = new AndroidMediation(Settings.fsna_infos, Settings.rwna_info, Settings.ona_infos, Settings.bnna_info);
    }

    /// <summary>
    /// The whole body is a callback for Admob.InitMediation, so nothing is loaded before that runs
    /// it, and AdsManager.Config is read at that moment, not when this method is called.
    /// </summary>
    public override void InitializeMediation(bool initFA, bool initRW, bool initAO, bool initAR, bool initBN, bool initMRec) => Admob.InitMediation(() =>
    {
        var openApp = AdsManager.Config.openApp;
        if (initFA) InitializeFAAds("");
        if (initRW) InitializeRWAds();
        // Either source of settings is enough. With fa_launch true and isShowWhenLaunch false,
        // launch ads are still loaded, as full-screen ads; initAO can veto both.
        if (initAO && (Settings.fa_launch || openApp.isShowWhenLaunch)) InitializeLaunchAOAds();
        if (initAR && (Settings.fa_resume || openApp.isShowWhenResume)) InitializeResumeAOAds();
        if (initBN) InitializeBNAds();
        if (initMRec) InitializeMRECAds();
    });

    public override void InitializeFAAds(string groupName)
    {
        // Both are asked, even when the first one has the group.
        var (isNative, isOther) = (_native.InitializeInterstitial(groupName), Admob.InitializeInterstitial(groupName));
        // One library without the group is normal: a group found just in fsna_infos gives (true,
        // false) and logs nothing.
        if (!isNative && !isOther) Log.Error($"[AdCore3] No fa found for group '{groupName}'");
    }

    /// <summary>
    /// For a place that no group lists the answer is false, and IsServed logs an error each time it
    /// is asked.
    /// </summary>
    public override bool IsFAReady(string pos) => IsServed(pos, out var isNative) && (isNative ? _native.IsInterstitialReady(pos) : base.IsFAReady(pos));

    public override void ShowFA(string pos)
    {
        if (!IsServed(pos, out var isNative)) return;
        if (isNative) _native.ShowInterstitial(pos);
        else base.ShowFA(pos);
    }

    public override void InitializeRWAds()
    {
        // The flag alone decides, here and in the two methods below. While it is set, the network
        // is not asked for rewarded ads, even if the own library has none ready.
        if (Settings.rwna_info.isEnable) _native.RWNA.InitializeAd();
        else base.InitializeRWAds();
    }

    public override bool IsRWReady() => Settings.rwna_info.isEnable ? _native.RWNA.IsReady : base.IsRWReady();

    public override void ShowRewarded()
    {
        if (Settings.rwna_info.isEnable) _native.RWNA.ShowAdFS();
        else base.ShowRewarded();
    }

    public override void InitializeLaunchAOAds()
    {
        if (Settings.fa_launch) InitializeFAAds(LaunchGroup);
        else base.InitializeLaunchAOAds();
    }

    public override bool IsLaunchAOReady() => Settings.fa_launch ? IsFAReady(LaunchGroup) : base.IsLaunchAOReady();

    public override void ShowLaunchAppOpen()
    {
        if (Settings.fa_launch) ShowFA(LaunchGroup);
        else base.ShowLaunchAppOpen();
    }

    public override void InitializeResumeAOAds()
    {
        if (Settings.fa_resume) InitializeFAAds(ResumeGroup);
        else base.InitializeResumeAOAds();
    }

    public override bool IsResumeAOReady() => Settings.fa_resume ? IsFAReady(ResumeGroup) : base.IsResumeAOReady();

    public override void ShowResumeAppOpen()
    {
        if (Settings.fa_resume) ShowFA(ResumeGroup);
        else base.ShowResumeAppOpen();
    }

    public override string DebugRecheckLogic()
    {
        const string lists = "bất kỳ fsna/interstitialInfos nào", withoutPosition = "không có pos nào.";
        var report = new AdsReport(AdsManager.Config);
        report.CheckUnits(Settings);
        // With interstitials turned off, the checks of groups, places and break ads are left out
        // and the report ends with the ad units.
        if (!AdsManager.Config.interstitial.isEnable) return report.ToString();

        for (var i = 0; i < Settings.fsna_infos.Length; i++)
        {
            var group = Settings.fsna_infos[i];
            if (!Master.IsValidStringArray(group.ids)) report.Add($"❌ group: {group.groupName} error IDs");
            report.CheckPositions("fsna_infos", i, group.pos, group.reloadAfterShow, withoutPosition);
        }
        report.CheckGroups("interstitialInfos", Settings.interstitialInfos, "thiếu ID.", withoutPosition);
        // Follows the checks of both lists, as it speaks of places that are missing on either
        // side: in the groups or in AdsConfig.
        report.ComparePositions($"` trong AdsConfig không được map trong {lists}.",
            "` có trong group nhưng không tồn tại trong AdsConfig.Interstitial.PosInfos.");
        report.CheckBreakAds(lists);
        return report.ToString();
    }

    protected override void OnCreate() => AndroidMediationEvent.FullScreenNative.OnAdFullScreenContentClosed.Add(OnNativeAdClosed);

    /// <summary>
    /// The group doesn't matter: the closing of any native full-screen ad is passed on.
    /// </summary>
    void OnNativeAdClosed(string group) => AppOpenCaller.OnAdClosed();

    /// <summary>
    /// Looks the place up without changing anything. When it is missing, isNative comes out false,
    /// so callers must go by the return value first. A null pos makes the dictionary throw.
    /// </summary>
    bool IsServed(string pos, out bool isNative)
    {
        if (_useFSNA.TryGetValue(pos, out isNative)) return true;
        Log.Error($"[AdCore3] Android Mediation is null(False) or FSNA pos is null: {pos}");
        return false;
    }

    /// <summary>The ad units of both libraries, named as they are sent.</summary>
    public sealed class Configs : AdmobConfigs
    {
        /// <summary>Full-screen ads take the place of those at the start, or on the player's return.</summary>
        public bool fa_launch, fa_resume;

        public RWNAInfo rwna_info = new();
        public FSNAInfo[] fsna_infos = [];
        public BNNAInfo bnna_info = new();
        public OverlayNAInfo[] ona_infos = [];

        /// <summary>For whoever writes such settings: an example to begin with.</summary>
        public static new Configs CreateDefault() => new()
        {
            interstitialInfos = [InterstitialInfo.CreateDefault()], fsna_infos = [FSNAInfo.CreateDefault()], ona_infos = [OverlayNAInfo.CreateDefault()],
        };

        /// <summary>All places that are served, and whether a native ad serves them: it comes before one of the network.</summary>
        public Dictionary<string, bool> GetFSNAUsageMap()
        {
            var map = new Dictionary<string, bool>();
            foreach (var position in interstitialInfos.SelectMany(static i => i.pos)) map[position] = false;
            // Runs second so that it overwrites: a place "shop" in both lists is first set to
            // false, then to true, and goes to the own library. Setting by index also lets a place
            // occur twice without an exception.
            foreach (var position in fsna_infos.SelectMany(static i => i.pos)) map[position] = true;
            return map;
        }
    }
}
