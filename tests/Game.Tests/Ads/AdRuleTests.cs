/*
 * Checks the rules that decide when ads come and what the player sees of them: the clock for break
 * ads and its notice, the button that reports whether an ad is ready, the offer that pays for
 * watching, and the report on the settings. TestAds takes a change to the sample settings before
 * it starts, and ads.Run moves the clocks. A test ends an ad by hand through ads.Network.Shown,
 * since the rules react to its reward and close.
 */
namespace Brackenride.Tests;

public sealed class AdRuleTests
{
    [Fact]
    public void Ads_come_by_the_clock_with_a_notice_and_each_ad_starts_the_clock_anew()
    {
        using var ads = new TestAds(static a => a.interstitial.breakAd = new() { isUse = true, breakTime = 60, notiTimeBeforeBreakAd = 3 });
        CallAdsManager.LoadInterByGroup("break");
        var notice = Scenes.FindFirst<BreakAdsUI>()!;

        // The notice is due at 60 - 3 = 57 seconds. At 56.8 it is still hidden, and at 57.5 the
        // 2.5 seconds left are shown as "2".
        RunTo(56.8f);
        Assert.False(notice.content.IsActive);
        RunTo(57.5f);
        Assert.Equal((true, "2"), (notice.content.IsActive, notice._timeTxt.Value));
        Assert.Null(ads.Network.Shown);
        RunTo(60.5f);
        Assert.False(notice.content.IsActive);
        ads.Network.Shown!.Close();
        // No frame runs between the close and this check, so it is the close itself that sets the
        // clock back to 0.
        Assert.Equal(0, BreakAdsInterstitial.Ins!.Timer);

        // Without the notice's page the clock stands still, and goes on with it.
        ads.Run(58);
        // The clock stands at about 58 here. Were it to go on without the page, the ten seconds
        // that follow would take it past 60 and bring an ad.
        notice.Destroy();
        ads.Run(10);
        var shown = ads.Network.Shown;
        BreakAdsInterstitial.Ins.IsPause = false;
        // One second more makes about 59, still too early; the next 1.5 make about 60.5 and bring
        // a new ad.
        ads.Run(1);
        Assert.Same(shown, ads.Network.Shown);
        ads.Run(1.5f);
        Assert.NotSame(shown, ads.Network.Shown);

        // Runs only what is missing on the ad clock itself, so the steps before it do not add up
        // to an error.
        void RunTo(float second) => ads.Run(second - BreakAdsInterstitial.Ins!.Timer);
    }

    [Theory]
    [InlineData("""{ "isUse": true, "breakTime": 0 }""")]
    [InlineData("null")]
    public void Without_a_period_no_ad_comes_by_the_clock(string breakAd)
    {
        // One case has a period of zero, which must not mean an ad at every moment, the other has
        // no break settings at all. Neither may put an error in the log.
        using var ads = new TestAds(a => a.interstitial.breakAd = Json.Read<AdsManager.BreakAdsFA>(breakAd));
        CallAdsManager.LoadInterByGroup("break");

        ads.Run(3);

        Assert.Null(ads.Network.Shown);
        Assert.Empty(ads.Log.Errors);
    }

    [Fact]
    public void A_button_follows_whether_there_is_an_ad_to_watch()
    {
        using var ads = new TestAds();
        var looks = new List<string>();
        var button = new SceneObject("button").AddComponent<CheckReadyRewardBtn>(b =>
        {
            b.onReadyAds.Add(() => looks.Add("ready"));
            b.onNotReadyAds.Add(() => looks.Add("not ready"));
        });
        ads.Run(2);
        // Two seconds bring one entry: the button reports a change and not every look.
        Assert.Equal(["ready"], looks);

        // Switched off and on again, it begins anew.
        button.Enabled = false;
        looks.Clear();
        button.Enabled = true;
        // The ad already loaded can still be shown. Showing it uses it up, and with HasAds off no
        // other takes its place.
        ads.Network.HasAds = false;
        CallAdsManager.ShowRewardVideo("", null);
        ads.Network.Shown!.Close();
        ads.Run(1);
        Assert.Equal(["ready", "not ready"], looks);
        ads.Network.HasAds = true;
        ads.Run(3);
        Assert.Equal(["ready", "not ready", "ready"], looks);
    }

    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 0)]
    public void An_offer_stays_until_it_is_earned(bool isWatched, int paid)
    {
        using var ads = new TestAds();
        var page = new SceneObject("offer", new RectTransform(), null, active: true);
        // The body starts hidden, so it is Show that has to open it.
        var body = new SceneObject("body", new RectTransform(), page.Transform, active: false);
        var popup = page.AddComponent<ConfirmRewardPopup>(p => p.content.Add(body));
        var rewards = 0;
        popup.Show(0, () => rewards++);

        popup.Confirm();
        if (isWatched) ads.Network.Shown!.Reward();
        ads.Network.Shown!.Close();
        ads.Run(0.1f);

        // Closing without a reward pays nothing and leaves the offer open for another try; a
        // reward pays once and closes it.
        Assert.Equal((paid, !isWatched), (rewards, body.IsActive));
    }

    [Fact]
    public void The_sample_settings_fit_together_and_the_report_finds_what_does_not()
    {
        using var ads = new TestAds(static a => a.banner.isAutoShow = true);
        Assert.EndsWith("✅ Không có lỗi nào được phát hiện.\n", DebugManager.RecheckOverviewWithMediation());

        var config = AdsManager.Config;
        config.interstitial.posInfos![0].timeShow = 2;
        // One changed name brings two lines: "nowhere" has no mapping, and `checkpoint`, which
        // stood here, is now missing from the settings.
        config.interstitial.posInfos[1].pos = "nowhere";
        config.interstitial.breakAd = new() { isUse = true, breakTime = 30, notiTimeBeforeBreakAd = 10 };
        config.mrec.posInfos = [];
        // The second core now has the type of the first, which the report names twice, once as an
        // error with the count and once as a warning that the first is used.
        AdsManager.Ins!.listAvailableAdCore[1].type = AdCoreType.Core0;
        var report = DebugManager.RecheckOverviewWithMediation();

        Assert.StartsWith("🚨", report);
        // Compares the order of the lines too. The warning sign is made of two characters, so it
        // is matched as a string, and ordinally, so that no culture's rules decide the match.
        Assert.Equal(
        [
            "⚠️ Interstitial `Replay` có timeShow quá ngắn (2s).",
            "⚠️ MREC bật nhưng không có pos nào được enable.",
            "❌ Có nhiều hơn 1 AdsCore với Type `Core0`. Số lượng: 2",
            "⚠️ Có 2 AdsCore với Type `Core0`, chỉ lấy logic của phần tử đầu:",
            "❌ Pos `nowhere` trong AdsConfig không được map trong interstitialInfos.",
            "⚠️ Pos `checkpoint` có trong interstitialInfos nhưng không tồn tại trong AdsConfig.",
            "❌ breakTime = 30s quá thấp. Nên > 40s.",
            "⚠️ notiTimeBeforeBreakAd = 10s nên nằm trong khoảng 2–5s.",
        ], report.Split('\n').Where(static l => l.StartsWith('❌') || l.StartsWith("⚠️", StringComparison.Ordinal)));
    }
}
