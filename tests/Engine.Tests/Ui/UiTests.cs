/*
 * Goes through the basics of the interface: anchors, layout, text, clicks, touches, keys,
 * scrolling, locking and drawing. Tests build a few elements on the canvas, feed input through the
 * static InputSystem or the helpers of the base class, and compare corners, button states or lists
 * of what was heard. Unless the window is resized, the middle of the screen is at 640, 360, which
 * is where NewButton puts a button on the canvas without further numbers.
 */
namespace Brackenride.Engine.Tests;

public sealed class UiTests : UiTest
{
    [Fact]
    public void Elements_hang_on_their_anchors_whatever_the_size_of_the_window()
    {
        var corner = Canvas.NewChild("corner").Pin(new Vector2(1, 1), new Vector2(100, 50), new Vector2(-24, -24));
        var filling = Canvas.NewChild("filling").Fill(10, 20, 30, 40);
        Screen.Size = new Vector2(1920, 1440);
        Host.RunFrame();

        // The reference height is 720: everything is twice as large.
        Assert.Equal((new Vector2(1672, 1292), new Vector2(1872, 1392)), Corners(corner));
        Assert.Equal((new Vector2(20, 40), new Vector2(1860, 1360)), Corners(filling));

        // In half a screen everything gets smaller, and nothing is pushed out at the sides.
        Screen.Size = new Vector2(960, 1440);
        Host.RunFrame();
        // The scale is 1 here, as 960 - 24 = 936 shows, though the height alone would still allow
        // 2.
        Assert.Equal((new Vector2(836, 1366), new Vector2(936, 1416)), Corners(corner));
    }

    [Fact]
    public void A_column_gives_each_child_the_height_it_needs_and_the_rest_to_those_that_want_it()
    {
        var column = Canvas.NewChild("column").Pin(Vector2.Zero, new Vector2(200, 300));
        column.SceneObject.AddComponent<LinearLayout>(l => (l.IsVertical, l.Spacing, l.Padding) = (true, 10, (5, 5, 5, 5)));
        var first = column.NewChild<LayoutElement>("first", e => e.Height = 40);
        var second = column.NewChild<LayoutElement>("second", e => (e.Height, e.Flexible) = (20, Vector2.One));
        // An inactive child must take neither height nor spacing.
        column.NewChild("hidden", active: false);
        Host.RunFrame();

        Assert.Equal((new Vector2(5, 255), new Vector2(195, 295)), Corners(first.Rect()));
        // Of 300, the padding leaves 290; less 40 for the first and 10 between them, 240 remain
        // for the second, which alone is flexible.
        Assert.Equal((new Vector2(5, 5), new Vector2(195, 245)), Corners(second.Rect()));
    }

    [Fact]
    public void A_text_wraps_its_words_and_says_how_high_it_is()
    {
        var text = Canvas.NewChild<Text>("text", t => (t.Value, t.Size) = ("Lean back on the long jump", 20));
        var oneLine = text.PreferredHeight(1000);

        // Two lines of that width hold at most 2 / 2.2 of the text, so it takes a third.
        Assert.Equal(oneLine * 3, text.PreferredHeight(text.PreferredWidth / 2.2f), 0.01);
        text.Value = "<size=50%>Lean</size> <unknown>";
        // The known tag is worked and not shown, while the unknown one is written out and makes
        // the text this wide.
        Assert.True(text.PreferredWidth > 100, "an unknown tag stays text");
    }

    [Fact]
    public void A_click_reaches_the_topmost_button_and_no_locked_one()
    {
        var clicks = new List<string>();
        var below = AddButton("below");
        // Same place and size as the first, but added later and so on top.
        var above = AddButton("above");
        Host.RunFrame();

        Click(new Vector2(640, 360));
        Assert.Equal(["above"], clicks);
        Assert.Same(above.SceneObject, EventSystem.Selected);

        above.SceneObject.AddComponent<CanvasGroup>(g => g.IsInteractable = false);
        // The locked button still catches the click: it isn't clicked itself, and nothing passes
        // through to the one below.
        Click(new Vector2(640, 360));
        above.SceneObject.SetActive(false);
        // Switched off, it no longer stands in the way, so the third click is the first to reach
        // "below".
        Click(new Vector2(640, 360));
        Assert.Equal(["above", "below"], clicks);

        Button AddButton(string name)
        {
            var button = NewButton(Canvas, name);
            button.Clicked.Add(() => clicks.Add(name));
            return button;
        }
    }

    [Fact]
    public void Whoever_listens_in_on_an_element_takes_nothing_from_it_or_from_what_is_around_it()
    {
        var heard = new List<string>();
        var view = Canvas.NewChild<Panel>("view").SceneObject.AddComponent<ScrollView>();
        view.Content = view.Rect().NewChild("content").Pin(new Vector2(0, 1), new Vector2(100, 300));
        var row = view.Content.NewChild<Panel>("row");
        row.Rect().Fill();
        var trigger = row.SceneObject.AddComponent<EventTrigger>();
        // Listens to all kinds there are. The event data is null when no pointer was the cause,
        // which the text records.
        foreach (var kind in Enum.GetValues<UiEventKind>()) trigger[kind].Add(by => heard.Add(by is null ? $"{kind} without pointer" : $"{kind}"));
        row.SceneObject.AddComponent<Button>().Clicked.Add(() => heard.Add("clicked"));
        Host.RunFrame();

        Click(new Vector2(640, 360));
        // The first three come in the frame of the press, the rest in that of the release. The
        // button on the same element still gets its click.
        Assert.Equal(["PointerEnter", "PointerDown", "Select", "PointerUp", "PointerClick", "clicked"], heard);

        heard.Clear();
        EventSystem.Select(null);
        EventSystem.Select(row.SceneObject);
        // The trigger hears the wheel, and the view around it scrolls all the same: one step is
        // 60.
        InputSystem.Mouse!["scroll"] = -1;
        Host.RunFrame();
        Assert.Equal(["Deselect without pointer", "Select without pointer", "Scroll"], heard);
        Assert.Equal(60, view.Content.AnchoredPosition.Y);
    }

    [Fact]
    public void A_press_that_ends_elsewhere_is_no_click_but_the_button_is_released()
    {
        var button = NewButton(Canvas, "button");
        var clicks = 0;
        button.Clicked.Add(() => clicks++);
        Hold(new Vector2(640, 360));
        Assert.Equal(SelectableState.Pressed, button.State);

        // The mouse button is still down from Hold, so this drags it off the button and only then
        // lets go.
        Click(new Vector2(10, 10));

        Assert.Equal(0, clicks);
        Assert.NotEqual(SelectableState.Pressed, button.State);
    }

    [Fact]
    public void Two_fingers_hold_two_buttons()
    {
        var left = Hold("left", new Vector2(0, 0));
        var right = Hold("right", new Vector2(1, 0));
        Host.RunFrame();

        // Each finger is told by its id, and each place is the middle of one of the two corner
        // buttons.
        InputSystem.Touches.AddRange([new Touch(0, new Vector2(50, 50)), new Touch(1, new Vector2(1230, 50))]);
        Host.RunFrame();
        Assert.Equal((SelectableState.Pressed, SelectableState.Pressed), (left.State, right.State));

        // Lifts the first finger. The second moves up to index 0 in the list but keeps its id, so
        // its button must stay pressed.
        InputSystem.Touches.RemoveAt(0);
        Host.RunFrame();
        Assert.NotEqual(SelectableState.Pressed, left.State);
        Assert.Equal(SelectableState.Pressed, right.State);

        // Hides the inherited Hold inside this test; it only builds a button in a corner.
        Button Hold(string name, Vector2 corner)
        {
            var panel = Canvas.NewChild<Panel>(name);
            panel.Rect().Pin(corner, new Vector2(100));
            return panel.SceneObject.AddComponent<Button>();
        }
    }

    [Fact]
    public void Keys_move_the_selection_and_enter_works_it()
    {
        // The buttons go downwards in steps of 120, which leaves 20 between them.
        var buttons = Enumerable.Range(0, 3).Select(i => NewButton(Canvas, $"{i}", y: -120 * i)).ToArray();
        var clicked = 0;
        buttons[1].Clicked.Add(() => clicked++);
        Host.RunFrame();
        buttons[0].Select();

        Press("downArrow");
        Assert.Same(buttons[1].SceneObject, EventSystem.Selected);
        Press("enter");
        Assert.Equal(1, clicked);
        // "w" works like the up arrow, so the selection goes back from 1 to 0.
        Press("w");
        Assert.Same(buttons[0].SceneObject, EventSystem.Selected);
    }

    [Fact]
    public void A_scroll_view_shows_its_ends_and_nothing_beyond()
    {
        var view = Canvas.NewChild<Panel>("view").SceneObject.AddComponent<ScrollView>();
        var content = view.Content = view.Rect().NewChild("content").Pin(new Vector2(0, 1), new Vector2(100, 300));
        Host.RunFrame();
        Assert.Equal(1, view.NormalisedPosition.Y);

        view.NormalisedPosition = Vector2.Zero;
        // The content is 300 high in a view of 100, so its end is reached after 200.
        Assert.Equal(200, content.AnchoredPosition.Y);
        // Far more than is left to scroll, and already at the end: the position has to stay at 0.
        view.OnScroll(new PointerEvent { Scroll = -50 });
        Assert.Equal(0, view.NormalisedPosition.Y, 0.001);
    }

    [Fact]
    public void Buttons_on_a_locked_page_look_locked_until_it_opens_again()
    {
        var page = Canvas.NewChild<CanvasGroup>("page");
        var button = page.Rect().NewChild<Button>("button");

        page.IsInteractable = false;
        // No frame has run since the lock, so the state must follow the group at once.
        Assert.Equal(SelectableState.Disabled, button.State);

        page.IsInteractable = true;
        Assert.Equal(SelectableState.Normal, button.State);
    }

    [Fact]
    public void An_element_that_cant_be_drawn_hides_no_other()
    {
        var isDrawn = false;
        // Comes first among the children, so its exception would keep "sound" from being drawn if
        // it ended the whole pass.
        Canvas.NewChild<DrawingNote>("broken", d => d.OnDraw = () => throw new InvalidOperationException("broken"));
        Canvas.NewChild<DrawingNote>("sound", d => d.OnDraw = () => isDrawn = true);

        UiDrawing.Draw();

        Assert.True(isDrawn);
    }
}
