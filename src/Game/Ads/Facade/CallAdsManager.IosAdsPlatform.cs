/*
 * Turns the game's wishes into calls on AdsManager, which decides whether an ad may come. What
 * isn't written here, such as StopReloadFS or the native banner, falls to the interface's
 * defaults, which for those do nothing or answer false.
 */
namespace Brackenride;

public sealed partial class CallAdsManager
{
    /// <summary>Has the ads of the networks, but no native ones.</summary>
    public class IosAdsPlatform : IAdsPlatform
    {
        public string? sceneName { get; set; }

        public void InitInter(string group) => AdsManager.InitInterstitialManually(group);

        /// <summary>
        /// The action isn't handed to AdsManager, which would keep it until the ad has ended. It
        /// runs right after the request, even when that was refused.
        /// </summary>
        public void ShowInter(string pos, Action? complete)
        {
            AdsManager.ShowInterstitial(pos);
            complete?.Invoke();
        }

        public void InitBanner() => AdsManager.InitBannerManually();

        public void ShowBanner() => AdsManager.ShowBanner();

        public void HideBanner() => AdsManager.HideBanner();

        public void InitReward() => AdsManager.InitRewardManually();

        public bool RewardedIsReady() => AdsManager.IsRewardedReady;

        /// <summary>
        /// Readiness is asked first so that a missing ad raises rewardNotReadyAction; the action is
        /// then dropped. With ignoreReward on, the answer is ready, and AdsManager gives the reward
        /// at once.
        /// </summary>
        public bool ShowRewardVideo(string pos, Action? actionDone)
        {
            if (AdsManager.IsRewardedReady) return AdsManager.ShowRewardVideo(pos, actionDone);
            _rewardNotReady.Raise();
            return false;
        }

        public void InitMREC() => AdsManager.InitMrecManually();

        // One that was only hidden comes back where it was: it has to follow to the new place.
        public void ShowMREC(SceneObject target)
        {
            AdsManager.ShowMrec(target);
            AdsManager.UpdatePos(target);
        }

        public void ShowMREC(SceneObject target, Camera cam)
        {
            AdsManager.ShowMrec(target, cam);
            AdsManager.UpdatePos(target, cam);
        }

        public void ShowMREC(AdPosition adPosition)
        {
            AdsManager.ShowMrec(adPosition);
            AdsManager.UpdatePos(adPosition);
        }

        public void HideMREC() => AdsManager.HideMrec();
    }
}
