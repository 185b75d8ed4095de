/*
 * Checks the collection and scene-tree helpers, above all what they do with empty, missing or
 * marked input.
 */
namespace Brackenride.Tests;

public sealed class CollectionsTests
{
    [Fact]
    public void A_random_element_of_nothing_is_logged_and_nothing()
    {
        using var log = new LogRecorder();

        // An empty array and a null list both give the default of the element type instead of
        // throwing, with one log line each.
        Assert.Equal(0, Array.Empty<int>().GetRandomElement());
        Assert.Null(((List<string>?)null).GetRandomElement());

        Assert.Equal(["hei!", "hei!"], log.Lines.Select(l => l.Text));
    }

    [Fact]
    public void Shuffling_splits_into_two_groups_that_keep_their_order()
    {
        Chance.Seed(3);
        var numbers = Enumerable.Range(0, 40).ToArray();

        var shuffled = numbers.Shuffle();

        Assert.Equal(numbers, shuffled.Order());
        // One descent means two rising runs: 0 2 3 1 4 falls only from 3 to 1. The seed makes the
        // split the same on each run.
        Assert.Equal(1, shuffled.Zip(shuffled.Skip(1)).Count(pair => pair.First > pair.Second));
    }

    [Fact]
    public void A_missing_or_unknown_entry_is_answered_with_the_default()
    {
        var prices = new Dictionary<string, int> { ["helmet"] = 5 };
        Assert.Equal(5, prices.GetValueOrDefault("helmet", 9));
        Assert.Equal(9, prices.GetValueOrDefault("boots", 9));
        Assert.Equal(9, ((Dictionary<string, int>?)null).GetValueOrDefault("boots", 9));
        Assert.Equal(0, prices.GetValueOrNull("boots"));
    }

    [Fact]
    public void Clearing_children_spares_those_that_are_marked()
    {
        using var host = new HeadlessHost();
        var parent = new SceneObject("parent").Transform;
        for (var i = 0; i < 4; i++) _ = new SceneObject("child", parent);
        parent.GetChild(2).SceneObject.AddComponent<DontDestroyChildren>();

        parent.DestroyAllChildren();
        // DestroyAllChildren takes effect only when a frame is run, so all four still count here.
        // The immediate kind below acts at once and takes the marked child too.
        Assert.Equal(4, parent.ChildCount);
        host.RunFrame();
        Assert.Equal(1, parent.ChildCount);

        parent.DestroyAllChildrenImmediate();
        Assert.Equal(0, parent.ChildCount);
    }
}
