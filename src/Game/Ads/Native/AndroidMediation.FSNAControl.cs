/*
 * Runs one group of native ads as interstitial, rewarded ad or overlay; the type given at
 * construction decides which library events are heard and which game events are raised. A show
 * call passes CanShow and goes on to the bridge instance. The library answers later through the
 * handlers set in Listen, which move to the main thread. When a full-screen ad closes, OnClosed
 * sets flags on AdsManager, whose OnUpdate acts on them.
 */
namespace Brackenride;

public sealed partial class AndroidMediation
{
    /// <summary>A group of native ads that cover all of the game, or lie over a part of it.</summary>
    public sealed class FSNAControl(FSNAInfo info, FSNAControl.AdType type) : NativeAdControl(type.ToString(), info.groupName, info.ids, EventsOf(type))
    {
        public enum AdType { Interstitial, Rewarded, Overlay }

        public FSNAInfo Info => info;

        /// <summary>
        /// Both the ids and the positions have to pass the check; a failure names the group, so the
        /// log shows which settings to look at.
        /// </summary>
        protected override string? Obstacle =>
            Master.IsValidStringArray(info.ids) && Master.IsValidStringArray(info.pos) ? null : $" Group: {info.groupName}. Reason: IDs or Pos";

        protected override string RequestTag => FullScreenTag;

        /// <summary>
        /// Overlays give the full-screen events here too, although EventsOf hands OverlayNative to
        /// the base class for them.
        /// </summary>
        protected override AndroidMediationEvent.Events Faults => AndroidMediationEvent.FullScreenNative;

        /// <summary>Before the first load there is nothing to stop.</summary>
        public void StopReloadOnFail()
        {
            if (Instance is not null) reloadOnFail = false;
        }

        public void ShowAdFS()
        {
            if (!CanShow() || type == AdType.Overlay) return;
            // Raised before the library is asked to show, so listeners hear of it ahead of the ad.
            // Its counterpart FS_OnClose comes from OnClosed.
            TF_Event.Common.FS_OnOpen.Raise();
            // The whole array goes along because a "sequence" layout uses it all; "single" and
            // "multi" layouts take only the first time.
            Instance!.ShowAdFS(info.layout, info.adTimes);
        }

        /// <param name="x">From the left, as a part of the screen.</param>
        /// <param name="y">From below.</param>
        public void ShowAdOverlay(float x, float y)
        {
            // An overlay gets one time only: with adTimes [15, 5] the library is given 15. CanShow
            // has made sure that there is a first one.
            if (CanShow()) Instance!.ShowOverlayByPos(info.layout, info.adTimes[0], x, y);
        }

        /// <summary>Where its layout has its place.</summary>
        public void ShowAdOverlay()
        {
            if (CanShow()) Instance!.ShowOverlay(info.layout, info.adTimes[0]);
        }

        public void ClearAdOverlay()
        {
            if (CanEnd("Clear")) Instance!.Clear();
        }

        public void CloseAdOverlay()
        {
            if (CanEnd("Close")) Instance!.CloseOverlay(info.layout);
        }

        /// <summary>
        /// Just the pair of events that fits the type is attached, so a close reaches OnClosed by
        /// one way.
        /// </summary>
        protected override void Listen(AdsCallback events)
        {
            if (type == AdType.Overlay)
            {
                events.OnAdOverlayDisplayed += TellShown;
                events.OnAdOverlayClosed += TellClosed;
            }
            else
            {
                events.OnAdFullScreenDisplayed += TellShown;
                events.OnAdFullScreenClosed += TellClosed;
            }

            void TellShown() => OnMainThread(() => Log.Info($"{Tag} Displayed Ad: {info.groupName}"));
            void TellClosed() => OnMainThread(OnClosed);
        }

        protected override void OnOpened(string unit)
        {
            if (type == AdType.Overlay) AndroidMediationEvent.OverlayNative.OnAdContentOpened.Raise(unit);
            else AndroidMediationEvent.FullScreenNative.OnAdFullScreenContentOpened.Raise(unit);
        }

        static AndroidMediationEvent.Events EventsOf(AdType type) =>
            type == AdType.Overlay ? AndroidMediationEvent.OverlayNative : AndroidMediationEvent.FullScreenNative;

        /// <summary>
        /// The reload is asked for first, before listeners hear of the close. Overlays leave early:
        /// they touch neither the manager nor FS_OnClose.
        /// </summary>
        void OnClosed()
        {
            Log.Info($"{Tag} Ad Closed: {info.groupName}");
            if (info.reloadAfterShow) LoadAd();
            if (type == AdType.Overlay)
            {
                AndroidMediationEvent.OverlayNative.OnAdContentClosed.Raise(info.groupName);
                return;
            }
            // Rewarded ads come here as well as interstitials, so both end through isFAHidden and
            // both set the time of the last full-screen ad.
            if (AdsManager.Ins is { } ads) (ads.isFAHidden, ads.LastTimeFSAd) = (true, Time.RealNow);
            AndroidMediationEvent.FullScreenNative.OnAdFullScreenContentClosed.Raise(info.groupName);
            TF_Event.Common.FS_OnClose.Raise();
            // The reward is only noted below; AdsManager pays it in OnUpdate once the game is
            // uncovered, or in OnQuit if the player leaves first.
            if (type != AdType.Rewarded) return;
            // The library has no word for a reward: whoever has seen the ad gets it.
            AdsManager.Ins?.isGetReward = true;
            AndroidMediationEvent.FullScreenNative.OnPlayerReceivedReward.Raise();
        }

        /// <summary>
        /// An empty adTimes fails here too, which is what lets the overlay methods read adTimes[0].
        /// The log line doesn't name that reason: it then shows both values as true.
        /// </summary>
        bool CanShow()
        {
            var isReady = Instance is { IsReady: true };
            if (isReady && IsInit && info.adTimes.Length > 0)
            {
                Log.Info($"{Tag} Show Ad: {info.groupName} | {info.layout}");
                return true;
            }
            Log.Info($"{Tag} Show fail:\nGroup: {info.groupName} | Isready: {isReady} | IsInit: {IsInit}");
            return false;
        }

        /// <summary>
        /// Ending needs an ad on the screen besides a ready instance and IsInit. The word passed in
        /// only goes into the log.
        /// </summary>
        bool CanEnd(string what)
        {
            var (isReady, isShowing) = (Instance is { IsReady: true }, Instance is { IsOverlayOrBannerShowing: true });
            if (isReady && IsInit && isShowing)
            {
                Log.Info($"{Tag} {what} Ad: {info.groupName} | {info.layout}");
                return true;
            }
            Log.Info($"{Tag} Close fail:\nGroup: {info.groupName} | Isready: {isReady} | IsInit: {IsInit} | IsOverlayOrBannerShowing: {isShowing}");
            return false;
        }
    }
}
