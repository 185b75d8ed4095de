namespace Brackenride;

/// <summary>
/// What happens to the ads of one kind. Each event begins with the ad unit; banners never fail to open, and only rewarded ads bring something.
/// </summary>
public sealed class AdEvents
{
    public Listeners<string> UpdateStatus { get; } = new();

    public Listeners<string> OnAdRequest { get; } = new();

    public Listeners<string, AdResponse> OnAdLoaded { get; } = new();

    public Listeners<string, AdError> OnAdLoadFailed { get; } = new();

    public Listeners<string, AdValue> OnAdPaid { get; } = new();

    public Listeners<string> OnAdImpressionRecorded { get; } = new();

    public Listeners<string> OnAdClicked { get; } = new();

    public Listeners<string> OnAdFullScreenContentOpened { get; } = new();

    public Listeners<string> OnAdFullScreenContentClosed { get; } = new();

    public Listeners<string, AdError> OnAdFullScreenContentFailed { get; } = new();

    public Listeners<string, AdReward> OnPlayerReceivedReward { get; } = new();
}
