/*
 * Works the controls of the interface kit as a player would and checks what they show, select and
 * report. The constructor prepares player data, input and an empty menu page, and the tests put
 * their own controls on that page. Click and Press go through the simulated mouse and keyboard and
 * the frame loop, so input takes the same way as in play. Other tests call a control directly, and
 * some of them check it without a frame, where the change must show at once.
 */
using InputType = Brackenride.InputManager.InputType;

namespace Brackenride.Tests;

public sealed class KitTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly RectTransform _page;

    /// <summary>
    /// xUnit makes a new instance for each test, so each gets its own host and page. The frame at
    /// the end lets the page settle before controls are added.
    /// </summary>
    public KitTests()
    {
        PlayerData.Create();
        new SceneObject("input").AddComponent<InputManager>(static i => i.InputKeySO = KeyHints.Create());
        _page = PageLayer.Menu.NewCanvas("page").Rect.NewChild<FocusScope>("page").Rect().Fill();
        _host.RunFrame();
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_dropdown_lies_over_the_page_and_is_worked_by_mouse_or_keys()
    {
        var field = _page.Choice(1, "Low", "Medium", "High").Bottom(20, 240, 50);
        // Lies where the list will open, so a click that isn't caught by the list ends up here and
        // fails the test.
        var below = _page.Push("Below", Skin.Primary).Bottom(90, 240, 200);
        below.AddListener(() => Assert.Fail("The click went through the list."));
        _host.RunFrame();

        Click(field.Rect());
        Click(field.List.SceneObject.GetComponentsInChildren<GenericButton>()[0].Rect());
        Assert.Equal((0, "Low", false), (field.Value, field.Label.Value, field.IsOpen));

        // The field still has the focus after the mouse click. Enter opens the list on entry 0,
        // the arrow goes to 1 and the second enter takes it.
        Press("enter");
        Press("downArrow");
        Press("enter");
        Assert.Equal((1, false), (field.Value, field.IsOpen));
        Press("enter");
        // Escape closes the list without taking anything, and the focus has to return to the field
        // or the keys would lead nowhere.
        Press("escape");
        Assert.Equal((1, false), (field.Value, field.IsOpen));
        Assert.Same(field.SceneObject, EventSystem.Selected);
    }

    [Fact]
    public void What_keys_select_in_a_long_dropdown_stands_in_its_middle_until_the_list_ends()
    {
        var field = _page.Choice(5, [.. Enumerable.Range(0, 12).Select(static i => $"{i}")]).Bottom(20, 240, 50);
        _host.RunFrame();
        field.Select();
        Press("enter");
        // The list opens on the chosen entry 5, so one step down selects 6.
        Press("downArrow");
        // Gives the scrolling time to come to rest before positions are compared.
        _host.RunFrames(100);
        var view = field.List.SceneObject.GetComponentInChildren<ScrollView>()!;
        var row = EventSystem.Selected!.GetComponent<GenericButton>()!.Rect();
        Assert.Equal("6", row.Name);
        Assert.Equal(Middle(view.Rect()), Middle(row), 1f);

        // Five more steps reach 11, the last entry. It can't stand in the middle, so the list
        // rests at its lower end, where the normalised position is 0.
        for (var i = 0; i < 5; i++) Press("downArrow");
        _host.RunFrames(100);
        Assert.Equal(0, view.NormalisedPosition.Y, 0.01f);

        // The centre of the rectangle in world space, so elements with different parents can be
        // compared.
        static float Middle(RectTransform element) => element.TransformPoint(new Vector3((element.Min + element.Max) / 2, 0)).Y;
    }

    [Fact]
    public void Tabs_open_by_click_and_by_the_keys_that_turn_pages()
    {
        var tabs = _page.Parts(0, hasKeys: true, ("", "one"), ("", "two"), ("", "three")).Middle(400, 54);
        var opened = new List<int>();
        tabs.Opened.Add(opened.Add);
        _host.RunFrame();

        Click(tabs.Parts[1].Rect());
        Press("e");
        Press("e");
        Press("q");

        // The click opens 1 and the first e opens 2; the second e wraps round to 0, and q wraps
        // back to 2. The tab that was open from the start isn't reported.
        Assert.Equal([1, 2, 0, 2], opened);
        Assert.Equal([false, false, true], tabs.Parts.Select(static p => p.IsOpen));
    }

    [Fact]
    public void A_price_that_can_be_paid_after_all_lights_the_button_up()
    {
        var button = _page.Push("", Skin.Primary, price: 1000);
        Assert.Equal(Skin.Locked.Top, button.Face!.Style.Top);

        // No frame runs before the check, so the button has to change its looks within this call.
        LocalDataManager.Instance.ModifyCurrency(1000, Currency.Coins);

        Assert.Equal(Skin.Primary.Top, button.Face.Style.Top);
    }

    [Fact]
    public void A_key_belongs_to_the_button_that_came_last_and_one_press_is_one_click()
    {
        var clicks = new List<string>();
        _page.Push("one", Skin.Primary, key: InputType.secondaryAction).AddListener(() => clicks.Add("one"));
        var two = _page.Push("two", Skin.Primary, key: InputType.secondaryAction);
        two.AddListener(() => clicks.Add("two"));
        Press("space");
        // Both buttons ask for the same key, and only the later one may answer.
        Assert.Equal(["two"], clicks);

        var accept = _page.Push("three", Skin.Primary, key: InputType.accept);
        accept.AddListener(() => clicks.Add("three"));
        // Enter now reaches the button in two ways, as its own key and as the key that works the
        // selected element. It must still count as one click.
        accept.Select();
        Press("enter");
        Assert.Equal(["two", "three"], clicks);
        Assert.True(accept.HotkeyUI!.HotkeyText.Enabled);

        // The key now works another button, and the one that shows it must not lie.
        two.Select();
        _host.RunFrame();
        Assert.False(accept.HotkeyUI.HotkeyText.Enabled);
        clicks.Clear();

        // Hiding the holder of the key doesn't hand it back to the first button, so space clicks
        // nothing.
        two.SceneObject.SetActive(false);
        Press("space");
        Assert.Empty(clicks);
    }

    [Fact]
    public void A_switch_for_a_setting_shows_it_as_it_is_and_keeps_what_the_player_wants()
    {
        var ghosts = _page.Switches(ToggleButtonUI.ToggleButtonType.Ghost);
        Assert.False(ghosts.IsOn);

        Click(ghosts.Rect());
        Assert.True(PlayerPrefsHelper.UseGhosts);

        // The setting changes while the switch is hidden, so the switch has to read it afresh when
        // it is shown again.
        ghosts.SceneObject.SetActive(false);
        PlayerPrefsHelper.UseGhosts = false;
        ghosts.SceneObject.SetActive(true);
        Assert.False(ghosts.IsOn);
    }

    [Fact]
    public void A_bar_that_is_wanted_again_while_it_goes_stays()
    {
        var bar = _page.NewChild<BottomBar>("bar", static b => b.group = b.SceneObject.AddComponent<CanvasGroup>());
        bar.Show();
        _host.RunFrames(20);
        bar.Hide();
        _host.RunFrames(5);
        // Five frames into hiding, the bar is half faded but already refuses input, so it can't be
        // clicked on its way out.
        Assert.Equal((true, false), (bar.group.Alpha is > 0 and < 1, bar.group.IsInteractable));

        // Showing must also call off the hiding that is under way; otherwise its end would switch
        // the bar off after all.
        bar.Show();
        _host.RunFrames(20);
        Assert.Equal((true, 1, true), (bar.SceneObject.IsActive, bar.group.Alpha, bar.group.IsInteractable));
        bar.Hide();
        _host.RunFrames(20);

        Assert.False(bar.SceneObject.IsActive);
    }

    [Fact]
    public void A_place_far_down_the_ranking_leaves_the_face_beside_it_free()
    {
        var row = RankRows.Rank.Instantiate(_page).GetComponent<LeaderboardElementUI>()!;
        row.rank.Value = "12 345.";
        var (plate, face) = (row.rank.Rect(), row.Portrait.Rect());

        // Compares the right edge of the plate with the left edge of the face in world space,
        // because the two may have different parents.
        Assert.True(plate.TransformPoint(new Vector3(plate.Max, 0)).X < face.TransformPoint(new Vector3(face.Min, 0)).X);
    }

    [Fact]
    public void A_corner_button_has_the_corners_that_belong_to_its_height()
    {
        var button = _page.Push<GenericCornerButton>("Exit", Skin.Secondary).TopRight(0, 0, 200, PushButton.Large);
        _host.RunFrames(2);

        Assert.Equal(_page.Push("Ride", Skin.Primary, PushButton.Large).Face!.Style.Radius, button.Face!.Style.Radius);
    }

    [Fact]
    public void One_side_of_an_element_moves_without_the_others()
    {
        var element = _page.NewChild("element");
        // A pivot off the centre shows whether a setter keeps the opposite side in place when size
        // and position change together.
        element.Pivot = new Vector2(0.25f, 1);
        element.Over(left: 1, top: 2, right: 3, bottom: 4);
        // The steps build on each other: each expects the sides set before it to have stayed.
        foreach (var (set, sides) in (ReadOnlySpan<(Action, Vector4)>)[(() => element.SetLeft(10), new(10, 2, 3, 4)),
            (() => element.SetTop(20), new(10, 20, 3, 4)), (() => element.SetRight(30), new(10, 20, 30, 4)), (() => element.SetBottom(40), new(10, 20, 30, 40))])
        {
            set();
            Assert.Equal(sides, new Vector4(element.GetLeft(), element.GetTop(), element.GetRight(), element.GetBottom()));
        }
        // Left and right take 10 + 30 = 40 from the width, top and bottom 20 + 40 = 60 from the
        // height.
        Assert.Equal(_page.Size - new Vector2(40, 60), element.Size);
    }

    [Fact]
    public void The_two_refusals_of_a_button_leave_it_as_it_was()
    {
        using var log = new LogRecorder();
        var button = _page.Push("Ride", Skin.Primary);

        button.SetText(GenericButtonType.Currency, "Pay");
        button.SetPrice(Currency.None, 5);

        // Each refused call logs one error, in the order of the calls, and neither the type nor
        // the text may change.
        Assert.Equal(["[GenericButton] Use GenericButton.SetPrice for currency type!", "[GenericButton] Cannot set None currency!"], log.Errors);
        Assert.Equal((GenericButtonType.Default, "Ride"), (button.type, button.text!.Value));
    }

    [Fact]
    public void A_country_that_nobody_knows_looks_like_the_mountains()
    {
        using var log = new LogRecorder();
        var themes = LevelThemes.Create();
        Assert.All(Enum.GetValues<Theme>(), theme => Assert.Equal(theme, themes.GetCorrectThemeInfo(theme).Theme));

        // No theme has the number 13, so the lookup logs one error and falls back to the mountains
        // instead of throwing.
        Assert.Equal(Theme.Mountain, themes.GetCorrectThemeInfo((Theme)13).Theme);

        Assert.Contains("there are total of 13 themes and you are trying to get theme number: 13", Assert.Single(log.Errors));
        // A value of 9 is far beyond the range of a colour, and the channel must end at 1.
        Assert.Equal(1, themes.GetThemeBGColorWithModifiedHSVValue(Theme.Winter, 9).X);
    }

    void Click(RectTransform element)
    {
        // World coordinates serve directly as the mouse position here.
        var middle = element.TransformPoint(new Vector3(element.Min + element.Size / 2, 0));
        InputSystem.Mouse!.Position = new Vector2(middle.X, middle.Y);
        InputSystem.Mouse["leftButton"] = 1;
        // Press and release need a frame each; set within one frame, the press would never be
        // seen.
        _host.RunFrame();
        InputSystem.Mouse["leftButton"] = 0;
        _host.RunFrame();
    }

    void Press(string key)
    {
        InputSystem.Keyboard![key] = 1;
        _host.RunFrame();
        InputSystem.Keyboard[key] = 0;
        _host.RunFrame();
    }
}
