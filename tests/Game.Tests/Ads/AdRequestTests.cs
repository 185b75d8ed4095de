/*
 * Asks for rewarded ads and for ads between pages, and counts how often the caller's action runs.
 * The scripted network holds the open ad in Shown, on which a test calls Reward, Close or Fail in
 * the order it wants, and ads.Run lets the game take notice. Ads between pages must first be
 * loaded by group, and their distance is measured from LastTimeFSAd.
 */
namespace Brackenride.Tests;

public sealed class AdRequestTests
{
    /// <summary>r: the reward is earned, c: the ad closes, f: it fails to open, w: a frame passes, n: the player asks again.</summary>
    [Theory]
    [InlineData("rwcw", 1)]
    [InlineData("rcw", 1)]
    [InlineData("crw", 1)]
    [InlineData("cwrw", 1)]
    [InlineData("rrw", 1)]
    [InlineData("rwrw", 1)]
    [InlineData("cw", 0)]
    [InlineData("fw", 0)]
    [InlineData("r", 1)]
    [InlineData("nrcw", 1)]
    [InlineData("rcwwwnrcw", 2)]
    [InlineData("cwwwncw", 0)]
    public void A_watched_ad_pays_once_whatever_comes_first(string story, int paid)
    {
        var rewards = 0;
        using (var ads = new TestAds())
        {
            Ask();
            foreach (var happening in story)
                switch (happening)
                {
                    // Shown still gives the ad after it has closed, which lets "crw" and "cwrw"
                    // bring a late reward. A second reward from the same ad, as in "rrw", pays
                    // nothing more.
                    case 'r': ads.Network.Shown!.Reward(); break;
                    case 'c': ads.Network.Shown!.Close(); break;
                    case 'f': ads.Network.Shown!.Fail(); break;
                    case 'w': ads.Run(Time.Step); break;
                    case 'n': Ask(); break;
                }
        }
        // The game has ended by now: who has earned something gets it even then.
        Assert.Equal(paid, rewards);

        // Asking while an ad is open adds no second payment, so "nrcw" pays 1. Once the first ad
        // is over and some frames have passed, asking opens a new one, and "rcwwwnrcw" pays 2.
        void Ask() => CallAdsManager.ShowRewardVideo("test", () => rewards++);
    }

    [Fact]
    public void Without_an_ad_nothing_is_earned_and_the_player_is_told()
    {
        using var ads = new TestAds(network: new ScriptedNetwork { HasAds = false });
        var notices = 0;
        CallAdsManager.rewardNotReadyAction += () => notices++;

        // The action would fail the test if it ran, so a refusal shows itself only in the result
        // and the notice.
        Assert.False(CallAdsManager.ShowRewardVideo("test", () => Assert.Fail("There was no ad.")));
        Assert.Equal(1, notices);
    }

    [Fact]
    public void A_reward_may_lead_straight_to_the_next_ad()
    {
        using var ads = new TestAds();
        var rewards = 0;
        CallAdsManager.ShowRewardVideo("first", () => CallAdsManager.ShowRewardVideo("second", () => rewards++));
        // Shown moves on to the second ad as soon as the first is paid, so the first is kept here.
        var first = ads.Network.Shown!;

        first.Close();
        ads.Run(0.1f);
        // The reward comes after the close and a few frames; it must still count, and its action
        // opens the second ad from within the payment.
        first.Reward();
        ads.Run(0.1f);
        ads.Network.Shown!.Reward();
        ads.Run(0.1f);

        Assert.Equal(1, rewards);
    }

    /// <summary>Seconds since the last ad, and how many ads have been counted.</summary>
    [Theory]
    [InlineData("level", 39, 4, false)]
    [InlineData("level", 40.1f, 4, true)]
    [InlineData("level", 29, 10, false)]
    [InlineData("level", 30.1f, 10, true)]
    [InlineData("launch", 100, 0, false)]
    [InlineData("nowhere", 100, 0, false)]
    [InlineData(AdsManager.BreakAdsPos, 1, 0, true)]
    public void Ads_between_pages_keep_their_distance(string position, float seconds, int counted, bool isShown)
    {
        using var ads = new TestAds(static a => a.interstitial.decreaseInterTPI = 5);
        foreach (var group in (string[])["gameplay", "break"]) CallAdsManager.LoadInterByGroup(group);
        for (var i = 0; i < counted; i++) AdsManager.SetInterstitialCount();
        ads.Run(0.1f);
        // Moves the last ad into the past instead of waiting. With 4 ads counted the limit lies
        // between 39 and 40.1 seconds, with 10 between 29 and 30.1; the break position is shown
        // after just 1.
        AdsManager.Ins!.LastTimeFSAd = Time.RealNow - seconds;
        var calls = 0;

        Assert.Equal(isShown, AdsManager.ShowInterstitial(position, () => calls++));
        // When no ad comes, the action runs at once so that the caller can go on. When one is
        // shown, it waits for the close and then runs a single time.
        Assert.Equal(isShown ? 0 : 1, calls);
        ads.Network.Shown?.Close();
        ads.Run(0.1f);
        Assert.Equal(1, calls);
    }

    [Fact]
    public void A_page_never_waits_for_an_ad()
    {
        using var ads = new TestAds();
        CallAdsManager.LoadInterByGroup("gameplay");
        ads.Run(0.1f);
        // Puts the last ad more than 100 seconds back, so that distance cannot be what holds this
        // one off.
        AdsManager.Ins!.LastTimeFSAd = -100;
        var calls = 0;

        // Unlike ShowInterstitial, this runs the action while the ad is still open, and the close
        // must not run it again.
        CallAdsManager.ShowInter("level", () => calls++);

        Assert.Equal(1, calls);
        ads.Network.Shown!.Close();
        ads.Run(0.1f);
        Assert.Equal(1, calls);
    }

    [Fact]
    public void Players_see_no_ads_and_get_what_others_would_watch_them_for()
    {
        // Starts the game without TestAds, so there is no mediation at all. The reward is then
        // given without an ad and the page goes on, which makes the two calls.
        using var host = new HeadlessHost();
        GameServices.Create();
        host.RunFrames(10);
        var calls = 0;

        Assert.True(CallAdsManager.RewardedIsReady);
        Assert.True(CallAdsManager.ShowRewardVideo("test", () => calls++));
        CallAdsManager.ShowInter("level", () => calls++);

        Assert.Equal(2, calls);
        Assert.Null(AdmobMediation.Ins);
    }
}
