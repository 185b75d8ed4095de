namespace Brackenride;

public sealed partial class CallAdsManager
{
    /// <summary>
    /// Whoever brings ads to the game on one kind of device. "NA" are native ads, which the publisher's own library draws,
    /// and "ONA" those of them that lie over a part of the screen. What a platform doesn't know it leaves out.
    /// </summary>
    public interface IAdsPlatform
    {
        /// <summary>The page that wants a rectangle just now: null before the first one does, empty when none does.</summary>
        string? sceneName { get; set; }

        /// <summary>A group is loaded before its ads can be shown: "launch", "gameplay", "break".</summary>
        void InitInter(string group) { }

        /// <summary>Whatever comes next doesn't wait for the ad, nor for there to be one.</summary>
        void ShowInter(string pos, Action? complete) => complete?.Invoke();

        void StopReloadFS(string group) { }

        void InitBannerNA() { }

        void InitBanner() { }

        void ShowBanner() { }

        void HideBanner() { }

        void ShowCollapseBanner() { }

        void HideCollapseBanner() { }

        void ShowBannerNA() { }

        void HideBannerNA() { }

        void DestroyBannerNA() { }

        bool BannerNAReady() => false;

        void StopReloadBNNA() { }

        bool BNNAIsShowing() => false;

        bool BannerReady() => AdsManager.Ins?.AdsCoreIns?.IsBNReady() == true;

        void InitReward() { }

        bool RewardedIsReady() => false;

        bool ShowRewardVideo(string pos, Action? actionDone) => false;

        void InitMREC() { }

        void ShowMREC(SceneObject target) { }

        void ShowMREC(SceneObject target, Camera cam) { }

        void ShowMREC(AdPosition adPosition) { }

        void HideMREC() { }

        void InitONA(string group) { }

        void ShowONA(string pos) { }

        void ShowONA(string pos, RectTransform objectPos) { }

        void ClearONA(string pos) { }

        void CloseONA(string pos) { }

        bool ONAReady(string pos) => false;

        void StopReloadONA(string group) { }
    }
}
