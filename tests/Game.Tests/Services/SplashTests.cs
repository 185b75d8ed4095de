/*
 * Checks the way from the splash to the next scene, the paging of ContentCarousel and the reading
 * of SplashCustomConfigValue. The splash and carousel tests build their pages in code on a canvas,
 * set the component's fields as it is added and run frames. The last test only parses JSON.
 */
namespace Brackenride.Tests;

public sealed class SplashTests : IDisposable
{
    readonly HeadlessHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_splash_fills_its_bar_and_leads_on_without_any_service()
    {
        // The scene makes an object named "arrived", so finding that name later proves that the
        // splash has led on.
        Scenes.Register("Next", static () => new SceneObject("arrived"));
        var page = UiObjects.NewCanvas("splash").Rect;
        var bar = SplashPage.Build(page);
        page.SceneObject.AddComponent<BasicSplash>(s => (s.Bar, s.sceneName) = (bar, "Next"));

        Assert.True(_host.RunUntil(() => bar.currentProgressTxt.Value == "100%", seconds: 13));
        Assert.Equal("Starting game", bar.loadingText.Value);
        Assert.True(_host.RunUntil(static () => Scenes.FindNamed("arrived") is not null, seconds: 4));
    }

    /// <summary>
    /// There are four pages in both cases, 0 to 3: with two rows, eight children make four pages.
    /// Back from page 0 leads to 3 when endless and stays at 0 otherwise; on from page 3 leads to 0
    /// or stays at 3.
    /// </summary>
    [Theory]
    [InlineData(true, 1, 0, 3)]
    [InlineData(false, 2, 3, 0)]
    public void A_carousel_begins_anew_or_stays_at_its_ends(bool isEndless, int rows, int afterLast, int beforeFirst)
    {
        var view = UiObjects.NewCanvas("view").Rect;
        var content = view.NewChild<GridLayout>("content", g => g.Rows = rows).Rect();
        for (var i = 0; i < 4 * rows; i++) content.NewChild("page");
        var carousel = view.SceneObject.AddComponent<ContentCarousel>(c => (c.Content, c.infiniteLooping) = (content, isEndless));

        carousel.MoveToPreviousPage();
        Assert.Equal(beforeFirst, carousel.currentIndex);
        // Puts both cases on the last page, wherever the step back has led.
        carousel.SetSnapTarget(3);
        carousel.MoveToNextPage();
        Assert.Equal(afterLast, carousel.currentIndex);
        _host.RunFrames(200);
        // A page is 600 wide, so after the movement has settled page 3 lies at -1800 and page 0 at
        // 0.
        Assert.Equal(-600 * afterLast, content.AnchoredPosition.X, 1f);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_carousel_can_wait_for_its_pages(bool isEndless)
    {
        var view = UiObjects.NewCanvas("view").Rect;
        var content = view.NewChild("content");
        var carousel = view.SceneObject.AddComponent<ContentCarousel>(c => (c.Content, c.infiniteLooping, c.autoMove) = (content, isEndless, true));

        // There are no pages yet, and going round zero pages must not divide by zero. Neither this
        // call nor the frame with autoMove on may shift the index: the step after the two pages
        // arrive has to lead from 0 to 1.
        carousel.MoveToNextPage();
        _host.RunFrame();
        for (var i = 0; i < 2; i++) content.NewChild("page");
        carousel.MoveToNextPage();

        Assert.Equal(1, carousel.currentIndex);
    }

    [Fact]
    public void Steps_before_the_menu_are_read_as_they_are_sent()
    {
        // The steps and the next type are sent as the names of enum values, and the rest as a
        // plain list and number.
        var steps = JsonTool.DeserializeObject<SplashCustomConfigValue>(
            """{"splashConfigs":["Age","Reward"],"selectAgeConfig":{"nextType":"ClickPolicy","adsPosition":["first"]},"timeoutMin":9}""");

        Assert.Equal([SplashCustomConfigValue.SplashType.Age, SplashCustomConfigValue.SplashType.Reward], steps.splashConfigs);
        Assert.Equal((SelectAgeConfig.NextType.ClickPolicy, "first", 9),
            (steps.selectAgeConfig.nextType, steps.selectAgeConfig.adsPosition[0], steps.timeoutMin));
    }
}
