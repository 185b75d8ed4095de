/*
 * Drives the popup controller through a headless host and checks which windows can be seen, what
 * was answered and what it cost. The constructor builds player data, input and the controller; the
 * tests then share the host, the error log and the list of answers. Ask requests a question whose
 * buttons write to _answers, Settle runs frames until it has opened or closed, and Windows, Seen
 * and Top search the scene anew at each call. Time passes only while a test runs frames, so the
 * number of frames between two steps is often part of what is tested.
 */
using State = Brackenride.GenericPopupUI.State;

namespace Brackenride.Tests;

public sealed class PopupTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly LogRecorder _log = new();
    readonly List<string> _answers = [];

    public PopupTests()
    {
        PlayerData.Create();
        new SceneObject("input").AddComponent<InputManager>();
        PopupController.Build();
        // Prices are counted against these 1000 coins: 300 leaves 700, and 1001 is one too many.
        LocalDataManager.Instance.SetCurrency(1000, Currency.Coins);
        _host.RunFrame();
    }

    public void Dispose()
    {
        // The host goes first, so that errors logged while it shuts down still find the recorder.
        _host.Dispose();
        _log.Dispose();
    }

    static PopupController Popups => PopupController.Instance!;

    /// <summary>What the windows say that can be seen now.</summary>
    static string[] Seen => [.. Windows.Where(static w => w.root.IsActive && w.window.Alpha == 1).Select(static w => w.titleText.Value)];

    /// <summary>
    /// Closed windows are in this list too, so its count tells how many were made, not how many are
    /// open.
    /// </summary>
    static List<GenericPopupUI> Windows => Popups.SceneObject.GetComponentsInChildren<GenericPopupUI>();

    /// <summary>
    /// Last throws when no window is active, so this can only be asked while one is.
    /// </summary>
    static GenericPopupUI Top => Windows.Last(static w => w.root.IsActive);

    [Fact]
    public void Two_windows_open_one_after_the_other_and_the_first_comes_back()
    {
        Ask("one");
        Ask("two");
        // Two frames are too few for the first window to finish opening, so the second request
        // must still be waiting.
        _host.RunFrames(2);
        Assert.Single(Windows);
        Settle();
        Assert.Equal(["two"], Seen);

        Top.OnLeftClicked();
        Settle();

        // The lower window was only hidden and never answered, so it is seen again and has left
        // nothing in _answers.
        Assert.Equal(["one"], Seen);
        Assert.Equal(["two: no"], _answers);
    }

    [Fact]
    public void Whoever_clicks_in_haste_pays_once_and_leaves_the_window_below_alone()
    {
        Ask("below");
        Ask("Buy?", price: 300);
        Settle();
        // Kept in a variable, since Top may be another window once this one starts to close.
        var window = Top;

        // No frame runs between the three clicks. The first takes 300 coins; if the others counted
        // as well, the balance would be 400 or a second answer would be listed.
        window.OnRightClicked();
        window.OnRightClicked();
        window.OnCloseClicked();
        Settle();

        Assert.Equal((700, "below"), (LocalDataManager.Instance.Coins, Assert.Single(Seen)));
        Assert.Equal(["Buy?: yes"], _answers);
    }

    [Fact]
    public void The_second_click_of_a_double_one_is_not_for_the_window_below()
    {
        Ask("below");
        Ask("above");
        Settle();

        Top.OnRightClicked();
        // Twelve frames are fewer than Settle waits for, so the second click falls into the change
        // of windows. Top is looked up again, and whichever window it finds must ignore the click.
        _host.RunFrames(12);
        Top.OnRightClicked();
        Settle();

        Assert.Equal(["above: yes"], _answers);
        Assert.Equal(["below"], Seen);
    }

    [Fact]
    public void A_window_that_follows_another_begins_with_its_own_choice()
    {
        Ask("one");
        Settle();
        // Leaves the selection on the left button when the window closes. The next window must not
        // inherit it but start on its right one.
        Top.left.Select();
        Top.OnLeftClicked();
        Ask("two");
        Settle();

        Assert.Equal(Top.right.SceneObject, EventSystem.Selected);
    }

    [Fact]
    public void Nobody_buys_what_he_can_not_pay()
    {
        Ask("Buy?", price: 1001);
        Settle();
        Top.OnRightClicked();
        Settle();

        // The click takes no coins and runs neither callback, yet the window does not stay.
        Assert.Equal((1000, 0, 0), (LocalDataManager.Instance.Coins, _answers.Count, Seen.Length));
    }

    [Theory]
    [InlineData("enter", "?: yes")]
    [InlineData("escape", "?: no")]
    [InlineData("leftArrow enter", "?: no")]
    [InlineData("buttonSouth", "?: yes")]
    [InlineData("buttonEast", "?: no")]
    [InlineData("dpad/left buttonSouth", "?: no")]
    public void Keys_and_pad_answer_without_help(string presses, string answer)
    {
        // The page behind listens to the same accept key. It must stay silent while the popup is
        // open, and the last enter must reach it once the popup is gone.
        var page = PageLayer.Menu.NewCanvas("page").Rect;
        page.Push("Ride", Skin.Primary, key: InputManager.InputType.accept).AddListener(() => _answers.Add("page"));
        var pad = InputSystem.AddDevice(DeviceKind.XboxGamepad, "pad");
        Ask("?");
        Settle();

        // Names that start with button or dpad go to the pad, the others to the keyboard. In
        // "leftArrow enter" the first press moves the selection from yes to no and the second
        // accepts it.
        foreach (var press in presses.Split(' ')) Press(press.StartsWith("button") || press.StartsWith("dpad") ? pad : InputSystem.Keyboard!, press);
        Settle();
        Assert.Equal([answer], _answers);

        Press(InputSystem.Keyboard!, "enter");
        Assert.Equal([answer, "page"], _answers);
    }

    [Theory]
    [InlineData("", "?: yes")]
    [InlineData("enter", "?: yes")]
    [InlineData("escape", "?: no")]
    public void A_click_beside_the_buttons_does_no_harm(string key, string answer)
    {
        Ask("?");
        Settle();
        // The point (5, 5) lies on no button. Such a click must not take the selection away, or
        // the enter that follows would have nothing to accept.
        Click(new Vector2(5));
        Assert.Empty(_answers);

        if (key == "") Click(Top.right.Transform.TransformPoint(Vector3.Zero));
        else Press(InputSystem.Keyboard!, key);

        // No Settle comes before this, so the callback has to run within the few frames of the
        // press itself.
        Assert.Equal([answer], _answers);
    }

    [Theory]
    [InlineData("", "Ok")]
    [InlineData("https://store.example/", "Ignore Update")]
    public void Players_are_sent_to_a_store_only_where_there_is_one(string store, string buttons)
    {
        Helpers.StorePage = store;
        ConfirmableTemplateProvider.Update("Old game", "Update it.", "Ignore", onUpdate: null, onLater: null);

        // The buttons are read from left to right, so the second case means two of them and the
        // first a single one. No frame has run, so the window must be filled as soon as it is
        // requested.
        Assert.Equal(buttons,
            string.Join(' ', new[] { Top.left, Top.middle, Top.right }.Where(static b => b.SceneObject.IsActive).Select(static b => b.text!.Value)));
    }

    [Fact]
    public void The_same_question_is_asked_once()
    {
        // Each call builds a new Confirmable with callbacks of its own, so the repeated one has to
        // be recognised by what it asks and not by being the same object.
        Ask("again?");
        Ask("again?");
        Settle();

        Assert.Single(Windows);
    }

    [Fact]
    public void A_window_opens_over_a_paused_game()
    {
        // At a time scale of 0 an animation that counts scaled time would stand still, and the
        // window would never reach Opened.
        TimeScale.Set(this, 0);
        Ask("?");
        Settle();

        Assert.Equal(State.Opened, Top.CurrentState);
    }

    [Fact]
    public void A_page_in_a_window_learns_what_happens_to_it()
    {
        var heard = new List<string>();
        // Put at the front, so that a search from the start meets this entry before any other of
        // the same type.
        Popups.customContents.Insert(0,
            new(CustomContentType.AddFriend, new Template("content", static c => c.AddComponent<Content>())) { Title = "Add Friend" });
        Popups.EnqueueRequest(new OpenCustomContentRequest(CustomContentType.AddFriend, "", c => ((Content)c).Heard = heard));
        Settle();
        // The request has an empty title, so the one from the settings is shown. Further down,
        // "Other" in the request wins over it.
        Assert.Equal("Add Friend", Assert.Single(Seen));
        Ask("?");
        Settle();
        Top.OnLeftClicked();
        Settle();
        Top.OnCloseClicked();
        Settle();
        // The first "complete" is the opening. "show" and the second "complete" come when the
        // question above is answered, and "close" comes from the close button.
        Assert.Equal(["complete", "show", "complete", "close"], heard);

        heard.Clear();
        Popups.EnqueueRequest(new OpenCustomContentRequest(CustomContentType.AddFriend, "Other", c => ((Content)c).Heard = heard));
        Settle();
        Assert.Equal("Other", Assert.Single(Seen));
        Popups.SceneObject.GetComponentInChildren<Content>()!.CloseFromContent();
        Settle();

        Assert.Empty(Seen);
        // A page that closes its window itself is not told of the close.
        Assert.Equal(["complete"], heard);
    }

    [Theory]
    [InlineData(40)]
    [InlineData(3)]
    public void A_page_that_has_the_key_to_close_its_window_closes_no_other(int framesSinceItOpened)
    {
        var page = new Template("content", static c => c.Transform.Rect().Push("Ok", Skin.Secondary, key: InputManager.InputType.decline)
            .AddListener(c.AddComponent<Content>().CloseFromContent));
        Popups.customContents.Insert(0, new(CustomContentType.AddFriend, page) { ShowCloseButton = false });
        Ask("below");
        Settle();
        Popups.EnqueueRequest(new OpenCustomContentRequest(CustomContentType.AddFriend, "page"));
        _host.RunFrames(framesSinceItOpened);
        // Makes sure that the page exists after only 3 frames as well; otherwise the keys below
        // would test nothing.
        Assert.NotNull(Popups.SceneObject.GetComponentInChildren<Content>());

        // The second escape comes two frames after the first, while the page's window may still be
        // closing. If it got through to the window below, "below: no" would be listed.
        Press(InputSystem.Keyboard!, "escape");
        Press(InputSystem.Keyboard!, "escape");
        Settle();

        Assert.Equal("below", Assert.Single(Seen));
        Assert.Empty(_answers);
    }

    [Fact]
    public void A_page_that_fails_can_be_closed_and_stops_no_other()
    {
        Popups.customContents.Insert(0, new(CustomContentType.AddFriend, new Template("content", static c => c.AddComponent<Content>())));
        // With the list set to null, each callback of the page throws at Heard.Add. The errors may
        // reach the log but must not keep the window open or hold up the next request.
        Popups.EnqueueRequest(new OpenCustomContentRequest(CustomContentType.AddFriend, OnContentCreated: static c => ((Content)c).Heard = null!));
        Settle();
        Top.close.Click();
        Ask("?");
        Settle();

        Assert.Equal("?", Assert.Single(Seen));
        Assert.NotEmpty(_log.Errors);
    }

    [Fact]
    public void All_windows_go_at_once_and_what_was_wanted_meanwhile_opens()
    {
        foreach (var title in (string[])["one", "two", "three"])
        {
            Ask(title);
            Settle();
        }
        Popups.EnqueueRequest(new CloseAllRequest());
        // No frame has run since the request, so the windows must be gone without a closing
        // animation.
        Assert.DoesNotContain(Windows, static w => w.root.IsActive);
        Ask("four");
        Settle();

        Assert.Equal("four", Assert.Single(Seen));
        // The fourth question uses one of the three closed windows again.
        Assert.Equal(3, Windows.Count);
    }

    [Fact]
    public void An_unknown_page_is_logged_and_stops_nothing()
    {
        Popups.EnqueueRequest(new OpenCustomContentRequest(CustomContentType.None));
        Ask("?");
        Settle();

        Assert.Equal("[PopupController] No settings of type None defined", Assert.Single(_log.Errors));
        Assert.Single(Seen);
    }

    [Fact]
    public void What_the_player_got_is_shown_and_worn_if_he_likes()
    {
        RewardNotices.Build();
        new RewardData { storeItemType = RewardData.Type.Character, id = 2, equipSlot = ItemEquipmentSlot.Head }
            .GetReward(equip: false, showRewardEffect: true);
        Settle();
        var item = ItemDataManager.Instance.GetItemDataWithIdForSlot(2, ItemEquipmentSlot.Head);
        Assert.Equal($"You got {item.ItemName}!", Top.Confirmable!.Description);
        // Checked before the key is pressed: the reward came with equip: false, so only the answer
        // may put the item on.
        Assert.NotEqual(2, ItemDataManager.Instance.PlayerWornItems[0]);

        Press(InputSystem.Keyboard!, "enter");

        Assert.Equal(2, ItemDataManager.Instance.PlayerWornItems[0]);
    }

    /// <summary>
    /// Right is yes and left is no. The title is part of each answer, so _answers tells which
    /// window was answered as well as how.
    /// </summary>
    void Ask(string title, int price = 0) => new Confirmable.Builder()
        .SetTitleAndDescr(title, "").SetPrice(price, Currency.Coins)
        .SetRightCallback(() => _answers.Add(title + ": yes")).SetLeftCallback(() => _answers.Add(title + ": no"))
        .BuildAndOpen();

    /// <summary>
    /// Has to outlast the opening or closing of a window. If animations grow beyond 40 frames, Seen
    /// misses windows whose Alpha is not yet 1.
    /// </summary>
    void Settle() => _host.RunFrames(40);

    /// <summary>
    /// The frame with the control back at 0 makes the next press of the same control a new one
    /// instead of one that is held.
    /// </summary>
    void Press(InputDevice device, string control)
    {
        device[control] = 1;
        _host.RunFrame();
        device[control] = 0;
        _host.RunFrame();
    }

    void Click(Vector3 place) => Click(new Vector2(place.X, place.Y));

    void Click(Vector2 place)
    {
        InputSystem.Mouse!.Position = place;
        // Gives the pointer a frame at its new place before the button goes down.
        _host.RunFrame();
        Press(InputSystem.Mouse!, "leftButton");
    }

    sealed class Content : BaseCustomContent
    {
        /// <summary>
        /// Starts with a list of its own, so that callbacks do not throw for a page that is given
        /// none by its test.
        /// </summary>
        public List<string> Heard = [];

        public override void OnShow() => Heard.Add("show");

        public override void OnShowAnimationComplete() => Heard.Add("complete");

        public override void OnClose() => Heard.Add("close");
    }
}
