/*
 * Checks three widgets on a canvas page: a picture that keeps its ratio, a grid that lays out its
 * children, and the review window. Layout is compared as exact sizes and anchors. The window is
 * clicked through its own methods, with a nested store that writes down what it is asked in place
 * of the real review service.
 */
namespace Brackenride.Tests;

public sealed class WidgetTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly RectTransform _page = UiObjects.NewCanvas("page").Rect;

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(KeepRatio.Mode.FullSample, 1920, 1920)]
    [InlineData(KeepRatio.Mode.FullObject, 1080, 1080)]
    [InlineData(KeepRatio.Mode.FullWidth, 1920, 1920)]
    [InlineData(KeepRatio.Mode.FullHeight, 1080, 1080)]
    public void A_picture_covers_a_place_or_fits_into_it(KeepRatio.Mode mode, float width, float height)
    {
        var sample = _page.NewChild("sample").Pin(Vector2.Zero, new Vector2(1920, 1080));
        var picture = _page.NewChild<KeepRatio>("picture", r => (r.SampleRect, r.Mode1) = (sample, mode));

        _host.RunFrame();

        Assert.Equal(new Vector2(width, height), picture.Rect().Size);
    }

    [Fact]
    public void A_grid_grows_with_its_rows_and_puts_what_is_left_into_the_middle()
    {
        var main = _page.NewChild("main").Pin(Vector2.Zero, new Vector2(600, 400));
        var grid = _page.NewChild<GridControlSize>("grid", g =>
            (g.mainParent, g.numberOfItemInRow, g.heightItem, g.widthItem, g.spaceOfRow, g.topDistance, g.isAlignmentCenter) =
                (main, 3, 100, 120, 10, 5, true));
        // Item 3 is inactive and must not take a cell. Seven items are left in rows of 3, 3 and 1.
        for (var i = 0; i < 8; i++) grid.Rect().NewChild($"item {i}", active: i != 3);

        grid.ResetAllItems();

        // Three rows of 100 with 10 between them, and 5 at the top: 325. Eight items would give
        // the same height, so only the place of the last one shows that the inactive item was
        // skipped.
        Assert.Equal(3 * 110 - 10 + 5, grid.Rect().SizeDelta.Y);
        // An item is 120 of 600 wide, so half of it is 0.1 of the grid: the outer centres lie at
        // 0.1 and 0.9.
        Assert.Equal([0.1f, 0.5f, 0.9f], Enumerable.Range(0, 3).Select(i => ((RectTransform)grid.Transform.GetChild(i)).AnchorMin.X),
            (a, b) => Math.Abs(a - b) < 1e-4f);
        // Alone in the third row, hence in the middle. Its centre is half an item (50), two rows
        // of 110 and the top distance of 5 below the upper edge.
        var last = (RectTransform)grid.Transform.GetChild(7);
        Assert.Equal((0.5f, -50 - 220 - 5), (last.AnchorMin.X, last.AnchoredPosition.Y));
    }

    [Fact]
    public void Many_stars_lead_to_the_store_once_and_few_do_not()
    {
        var store = new Store();
        AppReviewAndroid.Service = store;
        CommonRemoteConfig.instance.commonConfig.isProduct = true;
        var popup = ReviewWindow.Template.Instantiate(_page).GetComponent<IARPopup>()!;

        popup.Show();
        Assert.False(popup.submitButton.IsInteractable);
        popup.StarClick(5);
        // The last click counts, so the five stars clicked before must go out again down to three.
        popup.StarClick(3);
        Assert.Equal((popup.badReview, 3), (popup.currentCvg, popup.star.Count(static s => s.IsActive)));
        popup.Submit();
        popup.Show();
        popup.StarClick(5);
        popup.Submit();
        popup.Show();
        _host.RunFrames(5);

        // One pair of calls for two submissions: three stars asked the store for nothing. The
        // third Show leaves the window closed, as the review has already been given.
        Assert.Equal(["request", "launch"], store.Calls);
        Assert.False(popup.SceneObject.IsActive);
    }

    sealed class Store : IReviewService
    {
        public List<string> Calls { get; } = [];

        public void Request(Action<string?> answer) => Answer("request", answer);

        public void Launch(Action<string?> answer) => Answer("launch", answer);

        /// <summary>
        /// Answers within the call, with null for no error, so that Launch can follow Request
        /// without waiting for a frame.
        /// </summary>
        void Answer(string call, Action<string?> answer)
        {
            Calls.Add(call);
            answer(null);
        }
    }
}
