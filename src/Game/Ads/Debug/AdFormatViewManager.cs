/*
 * Feeds one card of the debug panel from ad events. Init puts placeholders into the texts; after
 * that the two Listen overloads subscribe to the events of AdMob and of the publisher's own
 * library, and pass them on to Network and Native. Both sources, and the two test buttons, write
 * to the same debugText, where the latest message replaces the one before; a prefix tells who sent
 * it.
 */
using System.Globalization;

namespace Brackenride;

/// <summary>Shows what happens to one kind of ads: those of the network, and those of the publisher's own library.</summary>
public sealed class AdFormatViewManager : Component
{
    /// <summary>The latest word from whoever decides about ads.</summary>
    public Text debugText = null!;

    public AdUnitView Network = null!;

    /// <summary>Only where there can be any.</summary>
    public AdUnitView? Native;

    /// <summary>Where a developer types the place of the game for which he wants an ad.</summary>
    public TextField? inputPos;

    public void Init()
    {
        debugText.Value = "----";
        Network.SetDefault();
        Native?.SetDefault();
    }

    /// <summary>
    /// Needs inputPos, which is set just for the card that has a field to type in; without it this
    /// throws.
    /// </summary>
    public void ShowFAAd()
    {
        // Written before the call, so that it can't cover the callback's text if that comes at
        // once.
        debugText.Value = "Call Show Ad";
        AdsManager.ShowInterstitial(inputPos!.Value, () => debugText.Value = "Show Ad Complete!");
    }

    public void ShowRwAd()
    {
        debugText.Value = "Call Show Ad";
        AdsManager.ShowRewardVideo("test", () => debugText.Value = "Earn Reward!");
    }

    /// <summary>
    /// Subscribes this card to one format of the network. Without decisions, as for native ads, no
    /// line marked [MEDIATION] appears.
    /// </summary>
    internal void Listen(AdEvents events, Listeners<string>? decisions = null)
    {
        decisions?.Add(UpdateDebugText);
        events.UpdateStatus.Add(Admob_UpdateDebugText);
        events.OnAdRequest.Add(_ => Network.UpdateStatusText(AdStatus.Loading));
        events.OnAdLoaded.Add((_, response) =>
        {
            Network.UpdateStatusText(AdStatus.Ready);
            Network.UpdateEventText(AdmobEventType.Loaded, response.Describe());
        });
        events.OnAdLoadFailed.Add((_, error) => Network.UpdateEventText(AdmobEventType.LoadFailed, error.Message));
        events.OnAdPaid.Add((_, value) => Network.RecordRevAndImpression(value.Amount, value.Currency));
        // Just names the event. The counter on the card goes up with OnAdPaid, so the same ad
        // isn't counted twice.
        events.OnAdImpressionRecorded.Add(_ => Network.UpdateEventText(AdmobEventType.ImpressionRecord));
        events.OnAdClicked.Add(_ => Network.UpdateEventText(AdmobEventType.Clicked));
        events.OnAdFullScreenContentOpened.Add(_ => Network.UpdateEventText(AdmobEventType.FullScreenContentOpened));
        events.OnAdFullScreenContentClosed.Add(_ => Network.UpdateEventText(AdmobEventType.FullScreenContentClosed));
        events.OnAdFullScreenContentFailed.Add((_, error) => Network.UpdateEventText(AdmobEventType.FullScreenContentFailed, error.Message));
        events.OnPlayerReceivedReward.Add((_, reward) => Network.UpdateEventText(AdmobEventType.ReceiveReward,
            reward.Amount.ToString(CultureInfo.InvariantCulture)));
    }

    internal void Listen(AndroidMediationEvent.FullScreenEvents events)
    {
        // A card without a view for the own library subscribes to nothing, not even to the status
        // texts.
        if (Native is not { } view) return;
        events.UpdateStatus.Add(text => debugText.Value = "[ANDROID] " + text);
        events.OnAdRequest.Add(_ => view.UpdateStatusText(AdStatus.Loading));
        events.OnAdLoaded.Add((_, _) =>
        {
            view.UpdateStatusText(AdStatus.Ready);
            view.UpdateEventText(AdmobEventType.Loaded);
        });
        events.OnAdLoadFailed.Add((_, error) => view.UpdateEventText(AdmobEventType.LoadFailed, error));
        // adValue comes in millionths of the currency, while the view expects whole units: 2500
        // becomes 0.0025. The float divisor keeps the fraction.
        events.OnAdPaid.Add((_, ad) => view.RecordRevAndImpression(ad.adValue / 1_000_000f, ad.currencyCode));
        events.OnAdClicked.Add(_ => view.UpdateEventText(AdmobEventType.Clicked));
        events.OnAdFullScreenContentOpened.Add(_ => view.UpdateEventText(AdmobEventType.FullScreenContentOpened));
        events.OnAdFullScreenContentClosed.Add(_ => view.UpdateEventText(AdmobEventType.FullScreenContentClosed));
        events.OnAdFullScreenContentFailed.Add((_, error) => view.UpdateEventText(AdmobEventType.FullScreenContentFailed, error));
    }

    void UpdateDebugText(string text) => debugText.Value = "[MEDIATION] " + text;

    void Admob_UpdateDebugText(string text) => debugText.Value = "[ADMOB] " + text;
}
