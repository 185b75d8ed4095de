/*
 * Drives the selection with arrow keys and Enter through pages, popups and lists, which are
 * FocusScope objects filling the canvas. The constructor opens a page with "play" in the middle
 * and "shop" 120 below it, and runs a frame, because a new scope gets its selection only when a
 * frame runs. From there tests open further scopes on top, press keys and compare the name of the
 * selected element and the list of clicks. That list is filled by the listeners that NewCounted
 * adds, so it also shows the order of clicks and any double one.
 */
namespace Brackenride.Engine.Tests;

public sealed class FocusTests : UiTest
{
    readonly List<string> _clicks = [];
    readonly RectTransform _page;

    public FocusTests()
    {
        _page = NewScope("page");
        NewCounted(_page, "play");
        NewCounted(_page, "shop", y: -120);
        Host.RunFrame();
    }

    [Fact]
    public void Keys_reach_only_what_is_open_on_top_and_the_selection_comes_back()
    {
        Assert.Equal("play", Selected);
        // Moves to "shop", so that coming back later can be told from starting again at "play".
        Press("downArrow");

        var popup = NewScope("popup");
        var yes = NewCounted(popup, "yes", x: 200);
        NewCounted(popup, "no", x: 320);
        popup.GetComponent<FocusScope>()!.First = yes;
        Host.RunFrame();
        Assert.Equal("yes", Selected);

        // The buttons of the page lie to the left of "yes", but they are under the popup and must
        // not be reached.
        Press("leftArrow");
        Press("downArrow");
        Press("enter");
        // Selecting and clicking from code are refused as well for what lies under the popup, so
        // "shop" gets neither the selection nor a click.
        Find("shop").Select();
        Find("shop").ClickByKey();
        Host.RunFrame();
        Assert.Equal(("yes", "yes"), (Selected, string.Join(",", _clicks)));

        popup.SceneObject.Destroy();
        Host.RunFrame();
        Assert.Equal("shop", Selected);
    }

    [Fact]
    public void Keys_go_on_from_a_page_to_the_bar_beside_it()
    {
        var bar = Canvas.NewChild("bar");
        NewCounted(bar, "home", x: -300);
        // "home" is at the left of "play", but the bar is no part of the page's scope until it is
        // added as a neighbour.
        Press("leftArrow");
        Assert.Equal("play", Selected);

        _page.GetComponent<FocusScope>()!.Neighbours.Add(bar);
        Press("leftArrow");
        Press("enter");
        Assert.Equal(("home", "home"), (Selected, string.Join(",", _clicks)));

        // A scope that opens takes the selection even from a neighbour of the one below.
        NewCounted(NewScope("next page"), "ride");
        Host.RunFrame();
        Assert.Equal("ride", Selected);
    }

    [Fact]
    public void Keys_that_go_up_the_page_pass_the_bar_beside_it()
    {
        var bar = Canvas.NewChild("bar");
        // "home" is only 150 higher than "play" but 300 to the side; "picture" is 320 higher and
        // straight above. Staying in the page has to win over the shorter way up.
        NewCounted(bar, "home", x: -300, y: 150);
        NewCounted(_page, "picture", y: 320);
        _page.GetComponent<FocusScope>()!.Neighbours.Add(bar);

        Press("upArrow");
        Assert.Equal("picture", Selected);
    }

    [Fact]
    public void A_key_that_is_held_when_something_opens_chooses_nothing_there()
    {
        // Set directly and not through Press, which would let go of the key again.
        InputSystem.Keyboard!["downArrow"] = 1;
        Host.RunFrame();
        var popup = NewScope("popup");
        NewCounted(popup, "yes");
        NewCounted(popup, "no", y: -120);

        // Long enough for a held key to repeat. It must not do so in the popup before it has been
        // released once.
        Host.RunFrames(100);
        Assert.Equal("yes", Selected);
        InputSystem.Keyboard["downArrow"] = 0;
        Host.RunFrame();
        Press("downArrow");
        Assert.Equal("no", Selected);
    }

    [Fact]
    public void Down_leads_to_the_next_row_also_when_nothing_stands_right_below()
    {
        var page = NewScope("rows");
        // "left" reaches from -150 to -10 and "right" from 10 to 150, so the middle of "wide" at 0
        // is above the gap between them.
        foreach (var (name, x, y, width) in (ReadOnlySpan<(string, float, float, float)>)[("wide", 0, 0, 300),
            ("left", -80, -60, 140), ("right", 80, -60, 140), ("last", 0, -120, 300)])
            NewCounted(page, name, x, y).Rect().SizeDelta = new Vector2(width, 50);
        Host.RunFrame();

        // From "last" the way up is again a tie between both, and "left" wins it although the
        // selection came from "right".
        foreach (var (key, next) in (ReadOnlySpan<(string, string)>)[("downArrow", "left"),
            ("rightArrow", "right"), ("downArrow", "last"), ("upArrow", "left")])
        {
            Press(key);
            Assert.Equal(next, Selected);
        }
    }

    [Fact]
    public void Whatever_closes_first_the_one_on_top_has_the_keys()
    {
        var popup = NewScope("popup");
        NewCounted(popup, "yes");
        var list = NewScope("list");
        NewCounted(list, "first");
        NewCounted(list, "second", y: -120);
        Host.RunFrame();
        Press("downArrow");

        // The popup lies between page and list. Closing it must not send the selection back to the
        // page while the list is still open.
        popup.SceneObject.SetActive(false);
        Host.RunFrame();
        Assert.Equal("second", Selected);

        // A page that opens below takes nothing away.
        _page.SceneObject.SetActive(false);
        _page.SceneObject.SetActive(true);
        Host.RunFrame();
        Assert.Equal("second", Selected);

        list.SceneObject.SetActive(false);
        Host.RunFrame();
        // The popup is closed already, so the keys fall through to the page.
        Assert.Equal("play", Selected);
    }

    [Fact]
    public void A_selection_that_is_gone_or_locked_by_then_gives_way_to_the_first_that_works()
    {
        Press("downArrow");
        var popup = NewScope("popup");
        NewCounted(popup, "yes");
        Host.RunFrame();

        // The page remembers "shop" as its last selection; locked, it can't be taken up again.
        Find("shop").IsInteractable = false;
        popup.SceneObject.SetActive(false);
        Host.RunFrame();
        Assert.Equal("play", Selected);

        Find("play").IsInteractable = false;
        Find("shop").IsInteractable = true;
        // The selected "play" is locked now, but the keys still have to find a way out of it.
        Press("downArrow");
        Assert.Equal("shop", Selected);
    }

    [Fact]
    public void What_opens_locked_selects_something_as_soon_as_it_can()
    {
        var result = NewScope("result");
        // The lock is set while the component is being added, so there is no frame in which "next"
        // could be selected.
        var group = result.SceneObject.AddComponent<CanvasGroup>(g => g.IsInteractable = false);
        NewCounted(result, "next");
        Host.RunFrame();
        Press("enter");
        // Enter must not reach "play" either: the locked scope is on top and covers the page.
        Assert.Equal((null, 0), (Selected, _clicks.Count));

        group.IsInteractable = true;
        Host.RunFrame();
        Assert.Equal("next", Selected);
    }

    [Fact]
    public void One_press_is_one_click()
    {
        var keys = InputActionDocument.Parse("""
            { "maps": [{ "name": "UI", "actions": [{ "name": "Accept", "type": "Button" }],
              "bindings": [{ "path": "<Keyboard>/enter", "action": "Accept" }] }] }
            """).Find("UI");
        keys.Enable();
        // Enter now has two ways to a button: through the selection and through this action, which
        // always aims at "play".
        void PressPlay(InputAction _) => Find("play").ClickByKey();
        keys.Find("Accept").Performed += PressPlay;

        Press("enter");
        // Both ways end at "play" here, and still it's clicked once.
        Assert.Equal(["play"], _clicks);

        Press("downArrow");
        Press("enter");
        // With "shop" selected the press belongs to it, and the call for "play" from the action is
        // dropped.
        Assert.Equal(["play", "shop"], _clicks);

        // What is selected does nothing, so the key works its own button.
        Find("shop").IsInteractable = false;
        Press("enter");
        Assert.Equal(["play", "shop", "play"], _clicks);
    }

    [Fact]
    public void Keys_pass_by_what_is_only_for_the_pointer()
    {
        // It stands halfway between "play" and "shop", so the arrow would stop there if keys could
        // reach it.
        var pause = NewCounted(_page, "pause", y: -60);
        pause.IsReachedByKeys = false;

        Press("downArrow");
        Assert.Equal("shop", Selected);
        // 90 below the middle, where "pause" and "shop" overlap; "pause" was added later and lies
        // on top. The click leaves the selection at "shop", as the Enter that follows shows.
        Click(new Vector2(640, 270));
        Press("enter");
        Assert.Equal(["pause", "shop"], _clicks);
    }

    [Fact]
    public void Arrows_go_to_the_neighbour_whatever_the_sizes_and_wherever_the_pivots()
    {
        var page = NewScope("map");
        // The places are those of the upper left corners. The corner of "wide" is right above that
        // of "left", yet down must lead to "middle": its centre at 290 is nearly under the centre
        // of "wide" at 300.
        Place("wide", new Vector2(0, 0), new Vector2(600, 80));
        Place("beside", new Vector2(620, -10), new Vector2(80, 80));
        Place("left", new Vector2(0, -100), new Vector2(80, 80));
        Place("middle", new Vector2(250, -100), new Vector2(80, 80));
        Place("last", new Vector2(280, -300), new Vector2(80, 80));
        Host.RunFrame();

        // "last" is also below "wide", but the nearer row comes first, so it takes a second press
        // to get there.
        foreach (var (key, expected) in new[] { ("rightArrow", "beside"), ("leftArrow", "wide"), ("downArrow", "middle"),
            ("leftArrow", "left"), ("upArrow", "wide"), ("downArrow", "middle"), ("downArrow", "last") })
        {
            Press(key);
            Assert.Equal(expected, Selected);
        }

        void Place(string name, Vector2 place, Vector2 size) => NewCounted(page, name).Rect().Pin(new Vector2(0, 1), size, place);
    }

    static string? Selected => EventSystem.Selected?.Name;

    /// <summary>
    /// Single makes a test fail at once when two buttons share a name.
    /// </summary>
    Button Find(string name) => Canvas.SceneObject.GetComponentsInChildren<Button>().Single(b => b.Name == name);

    /// <summary>
    /// The new scope is added as the last child of the canvas and so opens on top. It selects
    /// nothing until the next frame.
    /// </summary>
    RectTransform NewScope(string name)
    {
        var rect = Canvas.NewChild(name).Fill();
        rect.SceneObject.AddComponent<FocusScope>();
        return rect;
    }

    Button NewCounted(RectTransform parent, string name, float x = 0, float y = 0)
    {
        var button = NewButton(parent, name, x, y);
        button.Clicked.Add(() => _clicks.Add(name));
        return button;
    }
}
