namespace Brackenride;

// Ads beside the game: the banner, and the medium rectangle over a place that a page keeps free for it.
public sealed partial class AdsManager
{
    public static bool IsMrecReady => Mrec?.IsMRECReady() == true;

    /// <summary>Pixels; nothing as long as there is no core.</summary>
    public static Vector2 GetSizeMrec => Ins?.AdsCoreIns?.GetMrecSize() ?? Vector2.Zero;

    public static bool IsNativeAble => Config.native.isEnable;

    /// <summary>The core, for a kind of ad that is allowed.</summary>
    static AdsCore? Banner => Config.banner.isEnable ? CoreOr(TF_Event.Common.BN_UpdateStatus) : null;

    static AdsCore? Mrec => Config.mrec.isEnable ? CoreOr(TF_Event.Common.BN_UpdateStatus) : null;

    public static void InitBannerManually() =>
        CoreToLoad(NetConfigsSO.Ins.IsInitBNManually, Config.banner, "BN", TF_Event.Common.BN_UpdateStatus)?.InitializeBNAds();

    public static void ShowBanner() => Banner?.ShowBanner();

    public static void HideBanner() => Banner?.HiddenBanner();

    public static void DestroyBanner() => Banner?.DestroyBanner();

    public static void InitMrecManually() =>
        CoreToLoad(NetConfigsSO.Ins.IsInitMRECManually, Config.mrec, "MREC", TF_Event.Common.MRec_UpdateStatus)?.InitializeMRECAds();

    public static void ShowMrec(SceneObject targetObj) => Mrec?.ShowMrec(targetObj);

    public static void ShowMrec(SceneObject targetObj, Camera camera) => Mrec?.ShowMrec(targetObj, camera);

    public static void ShowMrec(AdPosition adPosition) => Mrec?.ShowMrec(adPosition);

    public static void HideMrec() => Mrec?.HiddenMrec();

    public static void DestroyMrec() => Mrec?.DestroyMrec();

    public static void UpdatePos(SceneObject targetObj) => CoreOr(TF_Event.Common.BN_UpdateStatus)?.UpdateMrecPos(targetObj);

    public static void UpdatePos(SceneObject targetObj, Camera camera) => CoreOr(TF_Event.Common.BN_UpdateStatus)?.UpdateMrecPos(targetObj, camera);

    public static void UpdatePos(AdPosition adPosition) => CoreOr(TF_Event.Common.BN_UpdateStatus)?.UpdateMrecPos(adPosition);
}
