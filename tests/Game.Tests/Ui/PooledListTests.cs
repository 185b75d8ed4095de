/*
 * Tests a list that shows many entries with a few reused elements. The constructor lays out a grid
 * of two columns in a scroll view, and Make puts an engine on it that fills the elements over the
 * following frames. Entry i carries i * 10 as its data, so an element with the wrong content gives
 * itself away. After scrolling or jumping, Seen and AssertFilled tell whether the view is covered
 * without a hole.
 */
namespace Brackenride.Tests;

public sealed class PooledListTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly ScrollView _view;
    readonly OSVLayoutModule _layout;

    /// <summary>Four rows fit, and a part of the fifth.</summary>
    public PooledListTests()
    {
        var parent = PageLayer.Menu.NewCanvas("page").Rect.NewChild("List").Middle(400, 500);
        _layout = parent.PooledGrid(columns: 2, new Vector2(2, 1), spacing: 10);
        _view = _layout.GetComponent<ScrollView>()!;
        _layout.noEntriesParent = parent.NewChild("Nothing", active: false).SceneObject;
    }

    sealed class Element : OSVElement
    {
        public object? Data;

        /// <summary>
        /// Keeps the data that was handed over last, so tests can compare it with the index.
        /// </summary>
        public override void SetContent(int index, object? data)
        {
            base.SetContent(index, data);
            Data = data;
        }
    }

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// Searched anew at each read, because the elements change while the list fills and scrolls.
    /// </summary>
    List<Element> Elements => _view.SceneObject.GetComponentsInChildren<Element>();

    /// <summary>What lies in the view, from top to bottom.</summary>
    int[] Seen => [.. Elements.Where(e => Helpers.IsPartiallyVisibleByDirection(e.Rect(), _view.Viewport!, isHorizontal: false, tolerance: -1))
        .Select(static e => e.Index).Order()];

    [Theory]
    [InlineData(0, 0)]
    [InlineData(3, 3)]
    [InlineData(1000, 14)]
    public void A_list_fills_itself_with_few_elements(int entries, int elements)
    {
        var isReady = false;
        var list = Make(entries, () => isReady = true);
        // Filling takes several frames, so the list can't be ready straight after it is made.
        Assert.True(list.IsInitializing);
        _host.RunFrames(60);

        Assert.True(isReady && list.IsInitialized);
        // A thousand entries need no more than 14 elements, seven rows of two.
        Assert.Equal(elements, Elements.Count);
        Assert.All(Elements, static e => Assert.Equal((e.Index * 10, 1f), (e.Data, e.GetComponent<CanvasGroup>()!.Alpha)));
        Assert.Equal(entries == 0, _layout.noEntriesParent!.IsActive);
    }

    [Fact]
    public void Wherever_it_is_scrolled_the_right_entries_are_there()
    {
        var list = Make(1000);
        _host.RunFrames(20);
        // Goes both ways, with speeds high enough to skip many rows between two frames.
        foreach (var speed in (float[])[-400, 9000, 40000, -15000, 90000, -90000])
        {
            _view.Velocity = new Vector2(0, speed);
            _host.RunFrames(100);
            AssertFilled();
        }

        list.JumpToIndex(500);
        AssertFilled();
        Assert.Contains(500, Seen);
        // An index past the end leads to the last entry, 999.
        list.JumpToIndex(5000);
        _host.RunFrames(2);
        Assert.Equal(999, Seen[^1]);
        list.ScrollToIndex(990);
        _host.RunFrames(30);
        AssertFilled();

        list.UpdateContentData(990, "news");
        // Entry 3 has no element at this point, so its text must not turn up in one that now shows
        // another entry.
        list.UpdateContentData(3, "out of sight");
        Assert.Equal("news", Assert.Single(Elements, static e => e.Data is string).Data);
    }

    [Fact]
    public void A_list_can_be_laid_on_its_side()
    {
        // Turned before the list is made, so that the engine starts with the new direction.
        _view.Content.GetComponent<OSVGridLayoutModule>()!.SetGridLayoutHorizontal();
        Make(1000);
        _host.RunFrames(20);
        var (first, below, beside) = (_layout.GetElement(0)!.Position, _layout.GetElement(1)!.Position, _layout.GetElement(2)!.Position);
        // Lying on its side, the grid fills downwards first: 1 stands below 0, and 2 begins the
        // next column.
        Assert.Equal((first.X, first.Y), (below.X, beside.Y));
        Assert.Equal(_layout.GetCellSizePlusSpacing(), (beside.X - first.X) / _view.Transform.LossyScale.X, 0.01);
        // Entries far out of view have no element.
        Assert.Null(_layout.GetElement(900));

        _view.NormalisedPosition = Vector2.One;
        _host.RunFrames(2);

        Assert.Equal(999, _layout.GetElement(999)!.GetComponent<Element>()!.Index);
    }

    [Fact]
    public void A_list_takes_the_place_of_another_at_any_time()
    {
        foreach (var frames in (int[])[0, 1, 2, 3, 30])
        {
            // Disposed at the end of each round, after 0 to 30 frames, so some lists go while they
            // are still being filled.
            using var old = Make(40);
            _host.RunFrames(frames);
        }
        Make(5);
        _host.RunFrames(30);

        Assert.Equal([0, 1, 2, 3, 4], Seen);
    }

    [Fact]
    public void A_list_that_was_filled_on_a_hidden_page_is_seen_when_the_page_opens()
    {
        using var log = new LogRecorder();
        _view.SceneObject.SetActive(false);
        // Declared first because the callback uses the variable; it may only run once Make has
        // returned.
        OSVEngine list = null!;
        list = Make(5, () => list.GetOSVElementByIndex(0)!.Select());
        _host.RunFrames(30);
        _view.SceneObject.SetActive(true);
        _host.RunFrames(30);

        Assert.Equal(5, Elements.Count(static e => e.GetComponent<CanvasGroup>()!.Alpha == 1));
        Assert.Empty(log.Errors);
    }

    OSVEngine Make(int entries, Action? onComplete = null) =>
        new(_layout, entries, new Template("element", static e => e.AddComponent<Element>()), static i => i * 10, onComplete);

    void AssertFilled()
    {
        // Read once, so all checks look at the same state.
        var seen = Seen;
        // Four to six rows of two, whole or in part.
        Assert.InRange(seen.Length, 8, 12);
        Assert.Equal(Enumerable.Range(seen[0], seen.Length), seen);
    }
}
