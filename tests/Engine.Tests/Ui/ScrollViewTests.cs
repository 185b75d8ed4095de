/*
 * Moves a list inside a small view by code, mouse and keys and reads the place of its content. The
 * view covers 310 to 410 of the screen's height, and the content of 500 can go up by 400: place 0
 * is the top, with a normalised position of 1, and 400 is the end, with 0. Hold and Pull play the
 * mouse one frame at a time, so speed and coasting come from the frames that run.
 */
namespace Brackenride.Engine.Tests;

public sealed class ScrollViewTests : UiTest
{
    readonly ScrollView _view;
    readonly RectTransform _content;
    readonly List<float> _heard = [];

    public ScrollViewTests()
    {
        // 100 high in the middle of the screen, with a list of 500 below its upper edge.
        _view = Canvas.NewChild<Panel>("view").SceneObject.AddComponent<ScrollView>();
        _content = _view.Content = _view.Rect().NewChild("content").Pin(new Vector2(0, 1), new Vector2(100, 500));
        // Seen from the content's middle, which puts button i between 100 * i and 100 * i + 100
        // below its upper edge.
        for (var i = 0; i < 5; i++) NewButton(_content, $"{i}", y: 200 - 100 * i);
        _view.Scrolled.Add(place => _heard.Add(place.Y));
        Host.RunFrame();
    }

    [Fact]
    public void Whoever_moves_the_content_it_is_reported_once_a_frame()
    {
        _content.LocalPosition += new Vector3(0, 100, 0);
        _content.AnchoredPosition += new Vector2(0, 100);
        // 200 of 400 is half of the way. The two moves are heard as one, and the second frame,
        // without a move, adds nothing.
        Assert.Equal(0.5f, _view.NormalisedPosition.Y, 0.001);
        Host.RunFrame();
        Host.RunFrame();
        Assert.Equal([0.5f], _heard);

        _view.NormalisedPosition = new Vector2(0, 0.25f);
        Host.RunFrame();
        // 0.25 from the end is (1 - 0.25) * 400 = 300.
        Assert.Equal((300, 2), (_content.AnchoredPosition.Y, _heard.Count));
    }

    [Fact]
    public void A_thrown_list_coasts_and_comes_back_from_beyond_its_end()
    {
        Pull(from: 320, to: 400);
        // The pull itself makes 80; the frame after letting go already coasts a little further.
        Assert.InRange(_content.AnchoredPosition.Y, 80, 90);
        Assert.True(_view.Velocity.Y > 100);
        Host.RunFrames(10);
        Assert.InRange(_content.AnchoredPosition.Y, 100, 400);

        _view.Stop();
        var place = _content.AnchoredPosition.Y;
        Host.RunFrames(10);
        Assert.Equal(place, _content.AnchoredPosition.Y);

        _view.NormalisedPosition = Vector2.One;
        Hold(new Vector2(640, 380));
        Hold(new Vector2(640, 320));
        // Pulled down by 60 at the top, the content follows only part of the way, and comes back
        // to 0 once it's let go.
        Assert.InRange(_content.AnchoredPosition.Y, -50, -10);
        InputSystem.Mouse!["leftButton"] = 0;
        Host.RunFrames(100);
        Assert.Equal(0, _content.AnchoredPosition.Y, 0.01);
    }

    [Fact]
    public void Keys_bring_into_view_what_they_select()
    {
        EventSystem.Select(_content.GetChild(0).SceneObject);
        for (var i = 0; i < 3; i++) Press("downArrow");
        Host.RunFrames(100);

        var (min, max) = Corners((RectTransform)_content.GetChild(3));
        // Button 3 fills the view exactly after the content has moved up by 300; the frames above
        // give it time to get there.
        Assert.Equal((310, 410), (MathF.Round(min.Y), MathF.Round(max.Y)));
    }

    [Fact]
    public void A_row_in_a_list_goes_sideways_and_lets_the_list_go_up_and_down()
    {
        // The row sits on the first button, inside the list, so both views could claim a drag that
        // begins there.
        var row = _content.GetChild(0).SceneObject.AddComponent<ScrollView>(v => (v.IsHorizontal, v.IsVertical) = (true, false));
        row.Content = row.Rect().NewChild<Panel>("pictures").Rect().Pin(new Vector2(0, 1), new Vector2(300, 100));

        Pull(from: 340, to: 390);
        Assert.Equal(0, row.Content.AnchoredPosition.X);
        Assert.InRange(_content.AnchoredPosition.Y, 50, 60);

        // Without this the list would coast on and its place would change by itself.
        _view.Stop();
        var place = _content.AnchoredPosition;
        Hold(new Vector2(660, 380));
        // 30 to the left against 4 up: the drag goes to the row, and the list doesn't even take
        // the 4.
        Hold(new Vector2(630, 384));
        Assert.Equal((-30, place), (row.Content.AnchoredPosition.X, _content.AnchoredPosition));
    }

    void Pull(float from, float to)
    {
        // The first step presses the button and the other ten drag it, which gives the view an
        // even speed.
        for (var i = 0; i <= 10; i++) Hold(new Vector2(640, from + (to - from) * i / 10));
        InputSystem.Mouse!["leftButton"] = 0;
        Host.RunFrame();
    }
}
