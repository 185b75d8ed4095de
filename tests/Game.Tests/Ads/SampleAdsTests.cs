namespace Brackenride.Tests;

/// <summary>
/// Checks the built-in sample ads: how they hold up the game, when they pay, and how they are
/// scaled. The switch `SampleAds.AreWanted` is static, so the constructor turns it on and `Dispose`
/// turns it off again for tests that follow.
/// </summary>
public sealed class SampleAdsTests : IDisposable
{
    public SampleAdsTests() => SampleAds.AreWanted = true;

    public void Dispose() => SampleAds.AreWanted = false;

    [Theory]
    [InlineData(2, 0)]
    [InlineData(6, 1)]
    public void The_game_waits_behind_an_ad_and_who_closes_it_early_gets_nothing(float seconds, int paid)
    {
        using var menu = new TestMenu();
        menu.RunUntil(static () => CallAdsManager.RewardedIsReady, seconds: 10);
        var rewards = 0;

        Assert.True(CallAdsManager.ShowRewardVideo("coin", () => rewards++));
        var began = Time.Now;
        // Counted in frames because `Time.Now` stands still behind the ad: 2 seconds are too short
        // for the reward, 6 are enough.
        menu.RunFrames((int)(seconds / Time.Step));
        Assert.Equal((began, false), (Time.Now, Host.Current!.IsInForeground));

        menu.Press("enter");
        menu.RunFrames(5);

        // The menu must still be in the garage, so the key that closed the ad has not moved it on.
        Assert.Equal((paid, true, MainMenuState.Garage), (rewards, Host.Current.IsInForeground, menu.Menu.GetCurrentState()));
        Assert.True(Time.Now > began);
        menu.RunUntil(static () => CallAdsManager.RewardedIsReady, seconds: 10);
    }

    [Theory]
    [InlineData(1024, 768)]
    [InlineData(2560, 1080)]
    public void Ads_are_measured_like_the_pages_that_make_room_for_them(int width, int height)
    {
        using var host = new HeadlessHost();
        Screen.Size = new Vector2(width, height);
        var page = PageLayer.Ads.NewCanvas("page");
        host.RunFrame();

        // Read after a frame at the new size; one size is narrow (4:3), the other very wide.
        Assert.Equal(page.Scale, new SampleAdsSdk().Density);
    }
}
