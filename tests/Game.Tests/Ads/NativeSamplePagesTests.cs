namespace Brackenride.Tests;

/// <summary>
/// Walks through the native ad sample as a player would: open the first page, press its buttons, go
/// to the second page and return with Escape. `Press` clicks a button by its object name and runs
/// ten frames, so that a change of page is complete before the next check. The recorder must be in
/// `AndroidRuntime.Current` before the page opens, as the page talks to the library from then on.
/// </summary>
public sealed class NativeSamplePagesTests
{
    [Fact]
    public void One_page_loads_ads_for_the_next_and_from_there_the_back_key_leads_home()
    {
        using var host = new HeadlessHost();
        using var log = new LogRecorder();
        var device = new AndroidRecorder();
        AndroidRuntime.Current = device;
        PagePreview.Open(PageSample.Find("native-ads")!, host.RunFrame);
        host.RunFrames(10);
        var banner = AdsInstances.InsBanner!;
        device.TakeCalls();
        SceneHistory.LoadLastScene();
        // Going back without a history is reported, yet not as an error: `log.Errors` must still
        // be empty at the end.
        Assert.True(log.Has("No previous scene to go back to!"));

        Press("BtnShowMultipleAds");
        Assert.Contains("fs_multi_01, 5000", device.TakeCalls(), StringComparison.Ordinal);
        Press("GoToAdsScene");
        Press("BtnHideBanner");
        // The exact match also proves that changing the page made no library call of its own.
        Assert.Equal($"hideBannerCollapsed({banner.Alias})", device.TakeCalls());
        Assert.Equal("Count: 0", Scenes.FindNamed("BtnCount")!.GetComponentInChildren<Text>()!.Value);

        InputSystem.Keyboard!["escape"] = 1;
        host.RunFrames(10);
        Assert.NotNull(Scenes.FindNamed("GoToAdsScene"));
        Assert.Same(banner, AdsInstances.InsBanner);
        Assert.Empty(log.Errors);

        void Press(string button)
        {
            Scenes.FindNamed(button)!.GetComponent<Button>()!.Click();
            host.RunFrames(10);
        }
    }
}
