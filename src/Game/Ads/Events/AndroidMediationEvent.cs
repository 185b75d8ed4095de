namespace Brackenride;

/// <summary>What happens to the ads that the publisher's own library draws.</summary>
public static class AndroidMediationEvent
{
    public static FullScreenEvents FullScreenNative { get; private set; } = new();

    public static OverlayEvents OverlayNative { get; private set; } = new();

    public static BannerEvents BannerNative { get; private set; } = new();

    internal static void ResetWithHost() => Statics.ResetWithHost(static () => (FullScreenNative, OverlayNative, BannerNative) = (new(), new(), new()));

    /// <summary>What all of them have in common. A request and a loaded ad name their group or banner, all else the ad unit.</summary>
    public abstract class Events
    {
        public Listeners<string> UpdateStatus { get; } = new();

        public Listeners<string> OnAdRequest { get; } = new();

        public Listeners<string, string> OnAdLoaded { get; } = new();

        /// <summary>With what the library says about it.</summary>
        public Listeners<string, string> OnAdLoadFailed { get; } = new();

        public Listeners<string, NativeAdsInfo> OnAdPaid { get; } = new();

        public Listeners<string> OnAdClicked { get; } = new();
    }

    public sealed class FullScreenEvents : Events
    {
        public Listeners<string> OnAdFullScreenContentOpened { get; } = new();

        /// <summary>Names the group.</summary>
        public Listeners<string> OnAdFullScreenContentClosed { get; } = new();

        public Listeners<string, string> OnAdFullScreenContentFailed { get; } = new();

        public Listeners OnPlayerReceivedReward { get; } = new();
    }

    public sealed class OverlayEvents : Events
    {
        public Listeners<string> OnAdContentOpened { get; } = new();

        /// <summary>Names the group.</summary>
        public Listeners<string> OnAdContentClosed { get; } = new();
    }

    public sealed class BannerEvents : Events
    {
        public Listeners OnBannerCollapsed { get; } = new();

        public Listeners<string> OnAdFullScreenContentDisplayed { get; } = new();
    }
}
