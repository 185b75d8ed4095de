/*
 * Puts together an Android ad configuration from sample units, as JSON inside a NetConfigsSO.
 * Create writes four parts: Allow says which positions may show something and how often, and the
 * three List methods say which unit serves a position. The parts refer to each other only by
 * position and group names, so the shared constants keep them in step.
 */
namespace Brackenride;

/// <summary>What advertising would be like if there was any: for those who try out sample ads.</summary>
static class SampleAdsSettings
{
    const string LaunchGroup = "launch", GameplayGroup = "gameplay", BreakGroup = "break",
        LevelPos = "level", NativePos = "menu", OverlayPos = "OverlayAfterFullScreenAds";

    /// <summary>
    /// Worked out anew at each use from the names of ConstAds, so a new member of that enum gets a
    /// permission in Allow and a unit in both interstitial lists without further changes here.
    /// </summary>
    static string[] GameplayPositions => [.. Enum.GetNames<ConstAds>(), LevelPos];

    public static NetConfigsSO Create() => new()
    {
        SetupAdType = InitNetType.RemoteConfigs,
        // The game says when a group is needed.
        IsInitFAManually = true,
        adsConfigsAndroid = Json.Write(Allow()),
        adCoreConfigsAndroid = new AdCoreConfigs(Json.Write(ListUnits()), "", "", Json.Write(ListHybridUnits()), Json.Write(ListNativeUnits())),
        customConfigsAndroid = "{}",
    };

    static AdsManager.StructAdsConfig Allow()
    {
        var ads = new AdsManager.StructAdsConfig { typeMediation = (int)AdCoreType.Core3 };
        ads.rewarded.isEnable = ads.banner.isEnable = ads.mrec.isEnable = ads.interstitial.isEnable = true;
        ads.mrec.posInfos = [new() { pos = "win_level", isEnable = true }, new() { pos = "lose_level", isEnable = true }];
        (ads.overlay.isEnable, ads.overlay.posInfos) = (true, [new() { pos = OverlayPos, isEnable = true }, new() { pos = TestMonet.Overlay, isEnable = true }]);
        ads.native.posInfos = [new() { pos = NativePos, isEnable = true, reloadTime = 30 }];
        ads.interstitial.minTimeInterstitialShow = 30;
        ads.interstitial.breakAd = new() { notiTimeBeforeBreakAd = 3, breakTime = 60 };
        // Every gameplay position gets an entry of its own with the same timeShow. The launch
        // position is listed too, but with isShow off.
        ads.interstitial.posInfos = [.. GameplayPositions.Select(static p => new AdsManager.InterstitialInfor.PosInfo { pos = p, timeShow = 60 }),
            new() { pos = LaunchGroup, isShow = false }];
        return ads;
    }

    static AdmobConfigs ListUnits() => AddUnits(new AdmobConfigs());

    /// <summary>The publisher's own library has most of the places, and the network the rest.</summary>
    static Game3DCore2.Configs ListHybridUnits()
    {
        // AddUnits hands back the same object in its own type, so the fields that only this kind
        // has can be filled in below.
        var units = AddUnits(new Game3DCore2.Configs());
        units.fsna_infos = [new() { groupName = GameplayGroup, pos = GameplayPositions, ids = ["sample-native-full"],
            layout = "fs_single", adTimes = [5000], reloadAfterShow = true }];
        units.bnna_info = new() { isEnable = true, id = "sample-native-banner", layout = "bn", reloadTime = 30, closeableTime = 5 };
        // These are the same two positions that Allow enables for overlays. A new one has to be
        // added in both places.
        units.ona_infos = [Overlay(OverlayPos), Overlay(TestMonet.Overlay)];
        return units;

        static OverlayNAInfo Overlay(string pos) =>
            new() { groupName = pos, pos = [pos], id = "sample-overlay", layout = "manual", closeableTime = 5000, reloadAfterShow = true };
    }

    static AdmobNativeConfigs.Configs ListNativeUnits() =>
        new() { unitInfos = [new() { pos = NativePos, isUseAllPrice = true, idAllPrice = "sample-native" }] };

    /// <summary>
    /// Fills in what both kinds of configuration share. The constraint lets it set the fields of
    /// AdmobConfigs, while the type parameter saves callers a cast.
    /// </summary>
    static T AddUnits<T>(T units) where T : AdmobConfigs
    {
        (units.admob_idAO, units.admob_idRW, units.admob_idBN, units.admob_idMREC) =
            ("sample-app-open", "sample-rewarded", "sample-banner", "sample-rectangle");
        units.interstitialInfos =
        [
            Group(LaunchGroup, LaunchGroup),
            Group(GameplayGroup, GameplayPositions),
            Group(BreakGroup, AdsManager.BreakAdsPos),
        ];
        return units;

        // The id follows from the group's name, so "launch" gives "sample-launch". Positions may
        // be passed as one name or as a whole array.
        static InterstitialInfo Group(string name, params string[] positions) =>
            new() { groupName = name, pos = positions, id = "sample-" + name, reloadAfterShow = true };
    }
}
