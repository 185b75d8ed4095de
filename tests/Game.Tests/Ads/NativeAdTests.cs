/*
 * Drives the ad services against a recorded Android library and a scripted network, so tests can
 * see which of the two serves a request. `Start` boots a `TestAds` on `Core3` with `Units` and the
 * recorder. Calls go in through `CallAdsManager`, `device.TakeCalls()` drains what reached the
 * library, and answers go back by hand through the recorded listener. What happens next appears
 * after `ads.Run` has passed some frames.
 */
namespace Brackenride.Tests;

public sealed class NativeAdTests
{
    /// <summary>
    /// "level" is listed for both the library and the network, "Pause" just for the network, and
    /// "Menu" for neither; the first test relies on these three cases.
    /// </summary>
    const string Units = """
        { "admob_idRW": "other", "rwna_info": { "isEnable": true, "ids": ["reward"], "layout": "fs_single", "adTimes": [5] },
          "fsna_infos": [{ "groupName": "gameplay", "pos": ["level"], "ids": ["a", "b"], "layout": "fs_single", "adTimes": [5] }],
          "interstitialInfos": [{ "groupName": "gameplay", "pos": ["level", "Pause"], "id": "network" }] }
        """;

    [Fact]
    public void Each_place_is_served_by_the_publishers_library_where_that_has_an_ad_for_it()
    {
        var device = new AndroidRecorder();
        using var ads = Start(device);
        CallAdsManager.LoadInterByGroup("gameplay");
        ads.Run(0.1f);
        // Drops the calls made by loading, so that the next `TakeCalls` returns what showing
        // caused.
        device.TakeCalls();

        Show("Pause");
        Assert.Equal(("", true), (device.TakeCalls(), ads.Network.Shown is not null));
        Show("level");
        Assert.StartsWith("showSingleAd(activity, ins_", device.TakeCalls());
        Show("Menu");
        Assert.Equal("", device.TakeCalls());

        static void Show(string position)
        {
            // Puts the last full-screen ad far into the past, so that a pause required between ads
            // cannot hold this one back.
            AdsManager.Ins!.LastTimeFSAd = -100;
            CallAdsManager.ShowInter(position);
        }
    }

    [Fact]
    public void Whoever_has_seen_a_native_ad_to_its_end_gets_the_reward_once()
    {
        var device = new AndroidRecorder();
        using var ads = Start(device);
        var rewards = 0;
        Assert.True(CallAdsManager.ShowRewardVideo("test", () => rewards++));

        // The library speaks on a thread of its own.
        var listener = device.Listeners.Values.Last();
        var library = new Thread(() => listener.Call("onAdFullScreenClosed"));
        library.Start();
        // Once joined, the callback has returned, so a count still at zero proves that the reward
        // waits for a frame of the game.
        library.Join();
        Assert.Equal(0, rewards);
        ads.Run(0.1f);

        Assert.Equal(1, rewards);
    }

    [Fact]
    public void Each_ad_unit_that_has_nothing_is_asked_again_by_itself()
    {
        var device = new AndroidRecorder();
        using var ads = Start(device);
        CallAdsManager.LoadInterByGroup("gameplay");
        var listener = device.Listeners.Values.Last();
        Fail("a");
        Fail("a");
        Fail("b");
        // Two failures of "a" and one of "b" are now pending; the calls so far are dropped so that
        // just the retries are counted.
        device.TakeCalls();

        ads.Run(2.1f);
        Assert.Equal(["a", "b"], Asked());
        ads.Run(2);
        Assert.Equal(["a"], Asked());
        Game3DCore2.StopReloadFA("level");
        // Reloading has been stopped for the place, so this failure must lead to no request even
        // after 5 seconds.
        Fail("b");
        ads.Run(5);
        Assert.Empty(Asked());

        void Fail(string unit) => listener.Call("onAdFailedToLoad", unit, "No fill");
        // Takes the second argument of each recorded call: "load(x, a, y)" gives "a".
        string[] Asked() => [.. device.TakeCalls().Split("; ", StringSplitOptions.RemoveEmptyEntries).Select(static c => c.Split(", ")[1])];
    }

    [Fact]
    public void Whoever_writes_settings_can_begin_with_the_examples()
    {
        using var ads = new TestAds(core: AdCoreType.Core3, units: Json.Write(Game3DCore2.Configs.CreateDefault()));
        AdsManager.InitAdsConfig(Json.Write(AdsManager.StructAdsConfig.CreateDefault()));
        var native = AdmobNativeConfigs.Ins!;
        native.InitConfigs(Json.Write(new AdmobNativeConfigs.Configs { unitInfos = [AdmobNativeConfigs.UnitInfo.CreateDefault()] }));

        Assert.Empty(ads.Log.Errors);
        // The first value is the unit found for a place, the second the entry that allows it; each
        // example fills one of them.
        Assert.Equal(("test", null), Find("test"));
        Assert.Equal((null, "temp"), Find("temp"));

        (string?, string?) Find(string place)
        {
            var (unit, allowed) = native.GetNativeInfo(place);
            return (unit?.pos, allowed?.pos);
        }
    }

    static TestAds Start(AndroidRecorder device) => new(core: AdCoreType.Core3, units: Units, device: device);
}
