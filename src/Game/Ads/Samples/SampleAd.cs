/*
 * Binds the buttons of its page by name to actions on the library's instances. Ins1, Ins2 and Ins4
 * belong to this component and are made on first use. The overlay and the banner are made in
 * OnStart and kept in the static AdsInstances, where AdsController2 finds them after the change of
 * scene. Create attaches the logging and sends the first request for each of them.
 */
using System.Globalization;

namespace Brackenride;

/// <summary>Speaks to the publisher's own library directly, past all rules about when an ad may come, and logs all that it answers.</summary>
public sealed class SampleAd : Component
{
    /// <summary>There <see cref="AdsController2"/> shows the ads that lie beside the game.</summary>
    public const string NextScene = "ShowAdsScene";

    const string TestUnit = "sample-test", UnitA = "sample-a", UnitB = "sample-b", UnitC = "sample-c";
    const int Long = 7000, Short = 5000;
    const float SecondsToRetry = 2;

    // Those for the whole screen are loaded when somebody first asks for them.
    AdsBridgeInstance Ins1 => field ??= Create(TestUnit, UnitA);

    /// <summary>
    /// Reading it can have an effect: the first read makes the instance, which asks for its ads at
    /// once. ShowSequence and BtnReloadAd share it.
    /// </summary>
    AdsBridgeInstance Ins2 => field ??= Create(TestUnit, UnitC);

    AdsBridgeInstance Ins4 => field ??= Create(UnitA);

    /// <summary>Asks once more, after a moment, for a single ad that couldn't be loaded.</summary>
    public void RetryLoad(string unit) => StartRoutine(DelayCallMaster.WaitAndDoIE(SecondsToRetry, () =>
    {
        // Asks for this one unit, not for all that the instance holds. If Ins4 hasn't been used
        // yet, it is made here and sends its own first request too.
        Ins4.RequestAd(unit);
        Log.Info("Retrying load for " + unit);
    }));

    protected override void OnStart()
    {
        // Comes before any Create, because that already sends a request.
        AdsBridgeInstance.SetEnvironment("staging");
        // The statics outlive this component. Without the reset, the ??= below would keep
        // instances that belong to an earlier host.
        Statics.ResetWithHost(static () => (AdsInstances.Ins3, AdsInstances.InsBanner) = (null, null));
        // Whoever comes back from there may have left an ad open.
        AdsInstances.Ins3 ??= Create(UnitA);
        // A second visit to this page keeps the instance that exists, with its handlers, and sends
        // no new request.
        AdsInstances.InsBanner ??= Create(UnitB);
        SampleButtons.Bind("BtnShowMultipleAds", () => Ins1.ShowAdFS("fs_multi_01", [Short]));
        SampleButtons.Bind("BtnShowSequence", ShowSequence);
        SampleButtons.Bind("BtnShowSingleAd", () => Ins4.ShowAdFS("fs_single_transparent_tfp002002", [Short]));
        SampleButtons.Bind("BtnInspector", () => Ins1.OpenInspector());
        SampleButtons.Bind("GoToAdsScene", static () => SceneHistory.LoadScene(NextScene));
        SampleButtons.Bind("BtnReloadAd", () => Ins2.RequestAd());
    }

    static AdsBridgeInstance Create(params string[] units)
    {
        var ads = new AdsBridgeInstance(new AndroidNAConfig(units));
        var (heard, alias) = (ads.Events, ads.Alias);
        heard.OnAdLoaded += unit => Tell("Loaded " + unit);
        heard.OnAdFailed += (unit, error) => Log.Error($"[{alias}] Failed {unit}: {error}");
        heard.OnAdOpened += unit => Tell("Opened " + unit);
        heard.OnAdClosed += unit => Tell("Closed " + unit);
        heard.OnAdsClicked += unit => Tell("Clicked " + unit);
        heard.OnAdsDisplayed += unit => Tell("Displayed " + unit);
        heard.OnAdDisplayable += () => Tell("Ad Displayable (>=1 ad ready)");
        heard.OnAllAdsFailed += () => Log.Warning($"[{alias}] All ads failed");
        heard.OnAllAdsSuccess += () => Tell("All ads loaded successfully");
        heard.OnPaidAdImpressionEvent += ad => Tell(string.Create(CultureInfo.InvariantCulture,
            $"💰 Paid Impression: {ad.adUnit}, Value={ad.adValue}, Currency={ad.currencyCode}, Adapter={ad.mediationAdapterName}"));
        // One line gives the count and one more follows for each item, so three items make four
        // lines and an empty array makes one.
        heard.OnAllPaidAdImpressionEvent += all =>
        {
            Tell(string.Create(CultureInfo.InvariantCulture, $"All Paid Events: {all.Length} items"));
            foreach (var ad in all)
                Tell(string.Create(CultureInfo.InvariantCulture, $"All -> {ad.adUnit}, {ad.adValue} {ad.currencyCode}, Adapter={ad.mediationAdapterName}"));
        };
        heard.OnAdFullScreenDisplayed += () => Tell("On Ad Full Screen Displayed");
        heard.OnAdFullScreenClosed += () => Tell("On Ad Full Screen Closed");
        heard.OnAdOverlayDisplayed += () => Tell("On Ad Overlay Displayed");
        heard.OnAdOverlayClosed += () => Tell("On Ad Overlay Closed");
        heard.OnBannerCollapsed += () => Tell("On Ad Banner Collapsed ");
        // The handlers must be attached by now, or an early answer would be missing from the log.
        ads.RequestAd();
        return ads;

        void Tell(string what) => Log.Info($"[{alias}] {what}");
    }

    void ShowSequence()
    {
        // The first click makes Ins2 here, so its ads have only just been asked for when IsReady
        // is read. Without an ad that is ready, the click only logs.
        Log.Info($"{Ins2.IsReady} {Ins2.IsReadyAll}");
        if (Ins2.IsReady) Ins2.ShowAdFS("fs_sequence_01", [Long, Long]);
    }
}
