/*
 * Runs the ads against a ScriptedNetwork that has no ads, stays silent, refuses or fails, and
 * checks that the game keeps running and recovers. TestAds starts the ads with that network and
 * moves time on through Run; what happened is read from the network's counters, TimeScale and the
 * log. The last test feeds broken settings to InitAdsConfig and looks at which values survive.
 */
namespace Brackenride.Tests;

public sealed class AdNetworkTests
{
    [Fact]
    public void A_network_without_ads_is_asked_less_and_less_often()
    {
        using var ads = new TestAds(network: new ScriptedNetwork { HasAds = false });
        var network = (ScriptedNetwork)AdmobMediation.Sdk;
        Assert.Equal(1, network.Loads);

        // After 2, 4, 8, 16, 32, 64 and again 64 seconds.
        foreach (var (second, loads) in (ReadOnlySpan<(int, int)>)[(3, 2), (7, 3), (15, 4), (31, 5), (63, 6), (127, 7), (191, 8)])
        {
            while (Time.Now < second) ads.Run(0.5f);
            // With the first load at the start, the waits add up to tries at 2, 6, 14, 30, 62, 126
            // and 190 seconds, so each check comes one second after a try.
            Assert.Equal(loads, network.Loads);
        }
    }

    [Theory]
    [InlineData(false, false, 1)]
    [InlineData(true, false, 0)]
    [InlineData(false, true, 1)]
    public void The_game_goes_on_whatever_the_network_does(bool isSilent, bool isRefused, int loads)
    {
        var network = new ScriptedNetwork { CanRequestAds = !isRefused };
        // An answer that does nothing leaves the start of the network hanging for good, and then
        // no ad is loaded. A refusal differs: one load is still made, though the start does not
        // count as complete.
        if (isSilent) network = new ScriptedNetwork { Answers = static _ => { } };
        using var ads = new TestAds(network: network);

        ads.Run(2.5f);

        Assert.Equal((1, loads), (TimeScale.Current, network.Loads));
        Assert.Equal(!isSilent && !isRefused, AdmobMediation.IsInitComplete);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void An_ad_on_return_holds_the_game_until_it_ends_however_that_is(bool opens)
    {
        using var ads = new TestAds(static a => (a.openApp.isEnable, a.openApp.isShowWhenResume) = (true, true));
        // The first return shows nothing; the second one brings the ad, which stops the game by
        // setting the time scale to 0.
        Leave();
        Assert.Null(ads.Network.Shown);
        Leave();
        Assert.Equal((0f, AppOpenCaller.ResumeAppSt), (TimeScale.Current, AdsManager.LastAppOpenPos));

        if (opens) ads.Network.Shown!.Close();
        else ads.Network.Shown!.Fail();
        ads.Run(0.1f);

        Assert.Equal(1, TimeScale.Current);
        // A failed ad leaves the next one ready at once. After one that was closed it is not ready
        // yet, but is so when another 5.1 seconds have passed.
        Assert.Equal(!opens, AdsManager.IsResumeAppOpenReady);
        ads.Run(5.1f);
        Assert.True(AdsManager.IsResumeAppOpenReady);

        // Goes to the background and back, then lets a little time pass so that the return can
        // take effect.
        void Leave()
        {
            Host.Current!.SetForeground(false);
            Host.Current.SetForeground(true);
            ads.Run(0.1f);
        }
    }

    [Fact]
    public void Settings_that_are_broken_change_only_themselves()
    {
        using var ads = new TestAds();

        AdsManager.InitAdsConfig("""
            { "typeMediation": "many", "rewarded": null, "banner": 7, "mrec": { "isEnable": true },
              "interstitial": { "isEnable": true, "minTimeInterstitialShow": 1e99,
                "posInfos": [null, 5, { "pos": null }, { "pos": "level", "timeShow": "soon" }] } }
            """);

        var config = AdsManager.Config;
        Assert.Equal((0, false, true, true), (config.typeMediation, config.banner.isEnable, config.mrec.isEnable, config.interstitial.isEnable));
        // Of the four entries null and 5 are dropped, while a null pos becomes an empty one and
        // its entry stays.
        Assert.Equal(["", "level"], config.interstitial.posInfos!.Select(static p => p.pos));
        // The unreadable "soon" gives way to 10, and the rest of its entry is kept.
        Assert.Equal(10, config.interstitial.posInfos![1].timeShow);
        // The path of a setting is the first text in single quotes in its warning. The null for
        // rewarded brings none, and dropped entries can shift the index: the fourth entry is
        // reported as 2.
        Assert.Equal(
            ["typeMediation", "banner", "interstitial.minTimeInterstitialShow", "interstitial.posInfos[0]", "interstitial.posInfos[2].timeShow"],
            ads.Log.Lines.Where(static l => l.Level == LogLevel.Warning).Select(static l => l.Text.Split('\'')[1]));
    }
}
