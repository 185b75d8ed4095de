/*
 * Starts the ad network with the formats that are wanted at once, and reports faults in the
 * settings. InitStats must have run before, because it creates the Admob object that everything
 * here goes through.
 */
namespace Brackenride;

/// <summary>Serves every kind of ad through the library of one ad network.</summary>
public sealed class AdAdmobCommonCore : AdmobCore<AdmobConfigs>
{
    public override void InitializeMediation(bool initFA, bool initRW, bool initAO, bool initAR, bool initBN, bool initMRec) => Admob.InitMediation(() =>
    {
        // The first group alone: the others load when the game comes near them.
        if (initFA) InitializeFAAds("");
        if (initRW) InitializeRWAds();
        // Launch and resume ads share one app-open ad in the base class, so one call serves either
        // flag.
        if (initAO || initAR) InitializeLaunchAOAds();
        if (initBN) InitializeBNAds();
        if (initMRec) InitializeMRECAds();
    });

    public override string DebugRecheckLogic()
    {
        var report = new AdsReport(AdsManager.Config);
        report.CheckUnits(Settings);
        // With interstitials off, only the missing ad units are reported.
        if (!AdsManager.Config.interstitial.isEnable) return report.ToString();

        if (Settings.interstitialInfos.Length == 0) report.Add("❌ Interstitial bật nhưng interstitialInfos rỗng.");
        else
        {
            report.CheckGroups("interstitialInfos", Settings.interstitialInfos, "thiếu ID quảng cáo.", "không chứa position nào.");
            report.ComparePositions(
                "` trong AdsConfig không được map trong interstitialInfos.",
                "` có trong interstitialInfos nhưng không tồn tại trong AdsConfig.");
        }
        // Needs the positions that CheckGroups collected. Without groups there are none, so a
        // break ad in use is reported as unserved.
        report.CheckBreakAds("interstitialInfos");
        return report.ToString();
    }
}
