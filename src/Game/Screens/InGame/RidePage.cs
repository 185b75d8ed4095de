/*
 * Puts together the page of the ride from anchored boxes and connects it to InGameUI_On. Nearly
 * every part is placed by a corner, a size and an offset from that corner, and the helpers return
 * just the components the page will drive. Build keeps the root inactive until the fields and the
 * button handlers are in place. The handlers are methods of the page itself, so the page component
 * must exist before the buttons.
 */
namespace Brackenride;

/// <summary>What the player sees over the ride: the clock, the way still to go, and buttons for fingers.</summary>
static class RidePage
{
    const float ButtonSize = 104, ButtonGap = 16;

    /// <summary>
    /// Shares of the parent's width and height, counted from the lower left. As y grows upwards,
    /// parts at the top need a negative offset to move into the picture.
    /// </summary>
    static readonly Vector2 _upperLeft = new(0, 1), _top = new(0.5f, 1), _lowerLeft = Vector2.Zero, _lowerRight = new(1, 0), _middle = new(0.5f);

    public static void Build(RectTransform parent)
    {
        var root = parent.NewChild("Ride", active: false).Fill();
        var page = root.SceneObject.AddComponent<InGameUI_On>();
        page.gameTimeText = AddClock(root);
        page.levelProgressSliderHandler = AddProgress(root);
        (page.countDownBg, page.countdownText) = AddCountdown(root);
        // The page switches between index 0 and 1, so it needs both.
        page.trickNotificationUI = [AddTrickNote(root), AddTrickNote(root)];

        var buttons = root.NewChild("Buttons").Fill();
        page.buttonGroup = buttons.SceneObject.AddComponent<CanvasGroup>();
        // The two numbers are column and row: leaning lies on the left, gas and brake on the right
        // with gas in the corner, and jump one row above gas.
        page.flipBackwardButton = AddButton(buttons, "lean-back", _lowerLeft, 0, 0, page.OnFlipBackwardDown, page.OnFlipBackwardUp);
        page.flipForwardButton = AddButton(buttons, "lean-forward", _lowerLeft, 1, 0, page.OnFlipForwardDown, page.OnFlipForwardUp);
        page.reverseButton = AddButton(buttons, "brake", _lowerRight, 1, 0, page.OnBrakeDown, page.OnBrakeUp);
        page.gasButton = AddButton(buttons, "gas", _lowerRight, 0, 0, page.OnGasDown, page.OnGasUp);
        page.jumpButton = AddButton(buttons, "jump", _lowerRight, 0, 1, page.OnJumpDown, page.OnJumpUp);
        root.SceneObject.SetActive(true);
    }

    static Text AddClock(RectTransform root)
    {
        var box = root.Glass("Clock", radius: 18).Pin(_upperLeft, new Vector2(168, 56), new Vector2(Skin.Margin, -Skin.Margin));
        var badge = box.Box("Badge", new BoxStyle(Colors.Rgba(0xFF8247), Palette.Coral) { Radius = 18 }).Rect().Pin(new Vector2(0, 0.5f), new Vector2(36), new Vector2(12, 0));
        badge.Icon("stopwatch").Rect().Fill(7);
        var time = box.Say("0.0", 29, FontWeight.Bold);
        time.HasEvenDigits = true;
        // Begins at 60, which is 12 past the badge that spans 12 to 48.
        time.Rect().Fill(60, 0, 12, 0);
        return time;
    }

    static LevelProgressSliderHandler AddProgress(RectTransform root)
    {
        var box = root.Glass("Progress", radius: 24).Pin(_top, new Vector2(516, 48), new Vector2(0, -Skin.Margin));
        // Leaves 54 free on the right for the finish icon, which is 20 wide and ends 16 before the
        // edge.
        var track = box.NewChild("Track").Fill(18, 0, 54, 0);
        track.Box("Well", new BoxStyle(Palette.Well) { Radius = 6 }).Rect().Fill(0, 18, 0, 18);
        // Comes first and so lies beneath the player's marker where the two meet.
        var opponent = AddMarker(track, "Opponent", Palette.Teal);
        var player = AddMarker(track, "Player", Palette.Coral);
        box.Icon("finish").Rect().Pin(new Vector2(1, 0.5f), new Vector2(20), new Vector2(-16, 0));

        var handler = box.SceneObject.AddComponent<LevelProgressSliderHandler>();
        (handler.PlayerSlider, handler.OpponentSlider) = (player, opponent);
        // Off until the page opens a versus level, where Enter switches it on.
        handler.SetOpponenSlideActivity(false);
        return handler;
    }

    /// <summary>
    /// Fill and dot span the same line, so one slider value drives both. A dot of 26 with radius 13
    /// is a full circle.
    /// </summary>
    static Slider AddMarker(RectTransform track, string name, Vector4 color)
    {
        var line = track.NewChild(name).Fill();
        var fill = line.Box("Fill", new BoxStyle(color + new Vector4(0.08f, 0.08f, 0.08f, 0), color) { Radius = 6 }).Rect().Fill(0, 18, 0, 18);
        var dot = line.Box("Dot", new BoxStyle(color) { Radius = 13, Border = 3, BorderColor = Palette.Cream }).Rect().Pin(_middle, new Vector2(26));
        return line.SceneObject.AddComponent<Slider>(s => (s.FillRect, s.HandleRect, s.IsInteractable) = (fill, dot, false));
    }

    /// <summary>
    /// Disc and number are siblings with the same centre, 90 above the middle. The disc can be
    /// switched off without taking the number along, and the number needs no switch at first
    /// because its text is empty.
    /// </summary>
    static (SceneObject, Text) AddCountdown(RectTransform root)
    {
        var disc = root.Glass("Countdown", radius: 70).Pin(_middle, new Vector2(140), new Vector2(0, 90));
        disc.SceneObject.SetActive(false);
        var number = root.Say("", 84, FontWeight.Bold, 0.5f);
        // Wider than the disc of 140, so that a longer text still has room.
        number.Rect().Pin(_middle, new Vector2(300, 140), new Vector2(0, 90));
        return (disc.SceneObject, number);
    }

    static TrickNotificationUI AddTrickNote(RectTransform root)
    {
        var note = root.NewChild("Tricks", active: false).Top(84, 900, 96);
        // Sits on the note and not on a text, so the clips move both lines together.
        var moves = note.SceneObject.AddComponent<Animator>().AddClips(TrickNotificationUI.Moves);
        var tricks = note.Shout("", 34, 0.5f);
        tricks.AcrossTop(0, 46);
        var reward = note.Shout("", 30, 0.5f, Palette.Gold);
        // Follows right below the trick line, from 46 to 88, and leaves 8 of the note's 96 free.
        reward.AcrossTop(46, 42);
        return note.SceneObject.AddComponent<TrickNotificationUI>(n => (n.OwnAnimator, n.TrickText, n.rewardText) = (moves, tricks, reward));
    }

    /// <param name="column">Counted from the corner inwards.</param>
    static GameOnUIButton AddButton(RectTransform parent, string icon, Vector2 corner, int column, int row, Action down, Action up)
    {
        // Buttons on the right have to move left to get away from their corner, so their x offset
        // is negative.
        var inwards = corner.X == 0 ? 1 : -1;
        var step = ButtonSize + ButtonGap;
        // With a step of 120, the brake in column 1 of the right corner gets x = -(margin + 120)
        // and y = margin. Rows go upwards in both corners, so y needs no sign.
        var root = parent.NewChild(icon).Pin(corner, new Vector2(ButtonSize), new Vector2(inwards * (Skin.Margin + column * step), Skin.Margin + row * step));
        // Catches the finger everywhere in the round, whichever look is shown.
        root.SceneObject.AddComponent<Panel>(p => p.Style = new BoxStyle(Vector4.Zero));

        var free = root.Glass("Free", radius: ButtonSize / 2).Fill();
        free.Icon(icon).Rect().Fill(28);
        // The inset of 3 makes the pressed look 98 wide inside the 104 of the button, while the
        // panel below keeps the full area for the finger.
        var held = root.Box("Held", new BoxStyle(Colors.Rgba(0xFF8247, 0.95f), Palette.Coral) { Radius = ButtonSize / 2, Border = 2, BorderColor = Palette.Cream }).Rect().Fill(3);
        held.Icon(icon).Rect().Fill(26);
        return root.SceneObject.AddComponent<GameOnUIButton>(b =>
        {
            (b.PressedParent, b.NotPressedParent) = (held.SceneObject, free.SceneObject);
            (b.Down, b.Up) = (down, up);
            // Needs both looks in place, so it follows the assignments.
            b.TogglePressEvent(false);
        });
    }
}
