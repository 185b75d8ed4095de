/*
 * Checks the helpers that animate, measure and stretch elements. Frames of 0.02 s drive both
 * movement and layout, so each test runs some before it looks.
 */
namespace Brackenride.Tests;

public sealed class UiHelpersTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly RectTransform _canvas = UiObjects.NewCanvas("canvas").Rect;

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_new_movement_ends_the_one_whose_number_it_is_given()
    {
        var target = new SceneObject("target").Transform;
        var first = Helpers.AnimateTransformScale(target, 1, 2, 0.2f, null);
        // Five frames are 0.1 s, half of the movement, so the scale is half way between 1 and 2.
        _host.RunFrames(5);
        Assert.Equal(1.5f, target.LocalScale.X, 3);

        // Handing over what the first call returned ends that movement; the null above means there
        // is none to end.
        Helpers.AnimateTransformScale(target, 4, 5, 0.2f, first);
        _host.RunFrames(20);

        Assert.Equal(new Vector3(5), target.LocalScale);
    }

    [Fact]
    public void A_colour_runs_from_start_to_end_in_its_time()
    {
        var text = _canvas.NewChild<Text>("text");
        Helpers.AnimateTextColor(text, Vector4.Zero, Vector4.One, 2, null);
        _host.RunFrames(50);
        Assert.Equal(0.5f, text.Color.X, 2);
        // The first 50 frames were one of the two seconds. 51 more go one frame past the end,
        // where the colour must be exact.
        _host.RunFrames(51);
        Assert.Equal(Vector4.One, text.Color);
    }

    [Fact]
    public void An_element_counts_as_visible_as_long_as_a_corner_is_on_the_screen()
    {
        var element = _canvas.NewChild("element");
        element.Pin(Vector2.Zero, new Vector2(100), new Vector2(-50, 0));
        _host.RunFrame();
        Assert.True(Helpers.IsPartiallyVisible(element));
        Assert.False(Helpers.IsFullyVisible(element));

        element.AnchoredPosition = new Vector2(-200, 0);
        _host.RunFrame();
        Assert.False(Helpers.IsPartiallyVisible(element));
        // At -200 the element is off the screen sideways but still level with it, so only the
        // horizontal check fails.
        Assert.True(Helpers.IsPartiallyVisibleByDirection(element, _canvas, isHorizontal: false));
        Assert.False(Helpers.IsPartiallyVisibleByDirection(element, _canvas, isHorizontal: true));
    }

    [Fact]
    public void An_element_can_fill_a_part_of_its_parent()
    {
        var element = _canvas.NewChild("element");
        Helpers.StretchToParentCorners(element, maxY: 0.5f);
        _host.RunFrame();
        Assert.Equal(_canvas.Size * new Vector2(1, 0.5f), element.Size);
    }
}
