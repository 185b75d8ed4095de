/*
 * Runs one native banner that the publisher's library draws, through the bridge instance which the
 * base class holds. ShowAd and ExpandAd need IsReady and otherwise only write a log line, while
 * HideAd and ClearAd do nothing as long as there is no instance.
 */
namespace Brackenride;

public sealed partial class AndroidMediation
{
    /// <summary>The native banner. The library itself brings new ads into it.</summary>
    public sealed class BNNAControl(BNNAInfo info) : NativeAdControl("BNNA", info.id, [info.id], AndroidMediationEvent.BannerNative)
    {
        /// <summary>
        /// Null stands for no obstacle; only an empty id gives a reason.
        /// </summary>
        protected override string? Obstacle => info.id == "" ? ". Reason: ID" : null;

        protected override string Format => "NATIVE_ANDROID_BANNER";

        protected override string InitializedText => "Initialized";

        /// <summary>Whoever searches logs knows it with two brackets.</summary>
        protected override string FailureTag => "[" + Tag;

        public bool IsShowing => Instance is { IsOverlayOrBannerShowing: true };

        public void ShowAd()
        {
            // A banner that is already up isn't shown a second time, and that case ends in the
            // "Show fail" line as well. Instance! counts on IsReady being false without an
            // instance.
            if (IsReady && !IsShowing) Instance!.ShowBanner(info.layout, info.reloadTime);
            else Log.Info($"{Tag} Show fail: {info.id}");
        }

        /// <summary>Makes it large again for a while.</summary>
        public void ExpandAd()
        {
            if (IsReady) Instance!.ExpandBanner(info.closeableTime);
            else Log.Info($"{Tag} Show fail: {info.id}");
        }

        public void HideAd() => Instance?.HideBanner();

        public void ClearAd() => Instance?.Clear();

        /// <summary>
        /// The library tells this on its own thread, so the event and the log line go through
        /// OnMainThread.
        /// </summary>
        protected override void Listen(AdsCallback events) => events.OnBannerCollapsed += () => OnMainThread(() =>
        {
            AndroidMediationEvent.BannerNative.OnBannerCollapsed.Raise();
            Log.Info($"{Tag} Ad Collapse");
        });

        protected override string Describe(string unit) => unit;

        protected override void OnOpened(string unit) => AndroidMediationEvent.BannerNative.OnAdFullScreenContentDisplayed.Raise(unit);
    }
}
