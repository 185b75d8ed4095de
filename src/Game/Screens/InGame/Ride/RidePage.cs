/*
 * Builds the page of the ride in code and hands its parts to InGameUI_On, which runs it
 * afterwards. Build makes an inactive root, lets one helper after another add a part and return
 * the component the page needs, and switches the root on when all fields are set. The order of
 * creation matters, because later children lie over earlier ones and some steps read fields that
 * were filled before. ShowTricks stands apart and builds a single trick note as a sample.
 */
namespace Brackenride;

/// <summary>What the player sees over the ride: the clock, the way still to go, and buttons for fingers.</summary>
static class RidePage
{
    /// <summary>
    /// Half the size serves as corner radius, which turns the square of a button into a circle.
    /// </summary>
    const float ButtonSize = 104, ButtonGap = 16;

    /// <summary>Degrees by which the names of tricks rise, as a ramp does.</summary>
    const float TrickTilt = 3;

    /// <summary>The share of the picture's width that the rider has for himself.</summary>
    const float TrickPlace = 0.385f;

    /// <summary>
    /// Clock, progress, money boxes, pause button and Keys must be set before the list of parts to
    /// hide is put together, since it reads them back from the page.
    /// </summary>
    public static void Build(RectTransform parent)
    {
        var root = parent.NewChild("Ride", active: false).Fill();
        var page = root.SceneObject.AddComponent<InGameUI_On>();
        page.gameTimeText = AddClock(root);
        page.levelProgressSliderHandler = AddProgress(root);
        CountdownSign.Add(root, 90);
        page.secretCollectibleEffect = AddMoneyBoxes(root);
        page.pauseButton = root.Round("pause").TopRight(Skin.Margin, Skin.Margin, 56, 56);
        // Keys ride here, and have one of their own for it.
        page.pauseButton.IsReachedByKeys = false;
        // Anchors from 0.125 to 1 across and 0.95 to 1 upwards, with no size added, make the text
        // cover just that strip at the top, whatever the size of the screen.
        var frameRate = root.Say("", 29, color: new Vector4(1, 0, 0, 1));
        (frameRate.Rect().AnchorMin, frameRate.Rect().AnchorMax, frameRate.Rect().SizeDelta) = (new Vector2(0.125f, 0.95f), Vector2.One, Vector2.Zero);
        frameRate.SceneObject.SetActive(false);
        page.fpsCounter = frameRate.SceneObject.AddComponent<ShowFPS>(f => f.Label = frameRate);
        // There have to be exactly two, as the page changes between them with 1 - index.
        page.trickNotificationUI = [AddTrickNote(root), AddTrickNote(root)];

        var buttons = root.NewChild("Buttons").Fill();
        // Begins invisible; the page raises alpha in its updates once it takes the player to be
        // steering by hand.
        page.buttonGroup = buttons.SceneObject.AddComponent<CanvasGroup>(static g => g.Alpha = 0);
        // Columns count from the corner: lean-back and gas sit in the corners, lean-forward and
        // brake beside them, and jump above gas.
        page.flipBackwardButton = AddButton(buttons, "lean-back", isLeft: true, 0, 0, page.OnFlipBackwardDown, page.OnFlipBackwardUp);
        page.flipForwardButton = AddButton(buttons, "lean-forward", isLeft: true, 1, 0, page.OnFlipForwardDown, page.OnFlipForwardUp);
        page.reverseButton = AddButton(buttons, "brake", isLeft: false, 1, 0, page.OnBrakeDown, page.OnBrakeUp);
        page.gasButton = AddButton(buttons, "gas", isLeft: false, 0, 0, page.OnGasDown, page.OnGasUp);
        page.jumpButton = AddButton(buttons, "jump", isLeft: false, 0, 1, page.OnJumpDown, page.OnJumpUp);
        page.Keys = RidingKeys.Build(root);
        // Fades the row as a whole. RidingKeys gives each hint a group of its own, so what a hint
        // has faded to is kept.
        page.keyGroup = page.Keys.SceneObject.AddComponent<CanvasGroup>();
        // Clock, way and money boxes are seen from the first moment on; the rest comes and goes by itself.
        var hidden = new[] { (RectTransform)page.gameTimeText.Transform.Parent!, page.levelProgressSliderHandler.Rect(),
            page.secretCollectibleEffect.Rect(), page.pauseButton.Rect(), buttons, page.keyGroup.Rect() };
        // For the clock the list holds the parent of the text, so that glass and badge go with the
        // digits.
        root.SceneObject.AddComponent<CheatMenuHideThis>(h => h.hideTheseGO = [.. hidden.Select(static part => part.SceneObject)]);
        root.SceneObject.SetActive(true);
    }

    [PageSample("tricks", SamplePlace.Level)]
    static void ShowTricks(RectTransform page)
    {
        // Follows the order of a ride, where tricks are added first and the landing closes them.
        var note = AddTrickNote(page);
        note.OwnAnimator.IsInRealTime = true;
        note.OnTrickAdded(1, TrickTypes.BACKFLIP);
        note.OnTrickAdded(12.4f, TrickTypes.WHEELIE);
        note.OnLanding();
        note.OwnAnimator.Play("SingleFlipNotification");
    }

    /// <summary>
    /// The text must stay a direct child of the glass box, because Build reaches the box through
    /// its parent.
    /// </summary>
    static Text AddClock(RectTransform root)
    {
        var box = root.Glass("Clock", 18).TopLeft(Skin.Margin, Skin.Margin, 168, 56);
        var badge = box.Box("Badge", new BoxStyle(Skin.Primary.Top, Palette.Coral) { Radius = 18 }).Left(12, 36, 36).Rect();
        badge.Icon("stopwatch").Over(7, 7, 7, 7);
        // The badge ends at 12 + 36 = 48, which leaves a gap of 12 before the digits.
        var time = box.Say("0.0", 29, FontWeight.Bold).Over(left: 60, right: 12);
        time.HasEvenDigits = true;
        return time;
    }

    static SecretCollectibleEffectUI AddMoneyBoxes(RectTransform root)
    {
        // Holds the box and the coin text side by side. The effect switches off only the box in
        // levels without money boxes, and the coin text can still be shown then.
        var corner = root.NewChild("Money boxes").TopLeft(Skin.Margin, 90, 104, 44);
        var box = corner.Glass("Box", 14).Fill();
        var flash = box.Box("Flash", new BoxStyle(Palette.Gold with { W = 0.7f }) { Radius = 14 })
            .Over().SceneObject.AddComponent<Animator>().AddClips(SecretCollectibleEffectUI.FlashMoves);
        var icon = box.Icon("money-box").Left(10, 32, 32);
        var count = box.Say("", 21, FontWeight.Bold).Over(left: 50);
        // The effect looks for the animator on the text itself and plays "Pop" there, so it can't
        // be moved to a parent. The same goes for the coin text and its "Rest" and "Count".
        count.SceneObject.AddComponent<Animator>().AddClips(SecretCollectibleEffectUI.Moves);
        var coins = corner.Shout("", 34, color: Palette.Gold).Rimmed().Left(120, 220, 46);
        coins.SceneObject.AddComponent<Animator>().AddClips(SecretCollectibleEffectUI.CoinMoves);
        // A child of the root and not of the corner, since each reward moves it to the place on
        // the screen where the coins start.
        var burst = root.NewChild("Burst").Middle(0, 0);
        // With runOnEnable off, coins fly only when the effect asks for them and not whenever the
        // page opens.
        var spawner = burst.SceneObject.AddComponent<RewardClaimUI>(p =>
        {
            (p.SpawnParent, p.ParticlesTarget, p.runOnEnable) = (burst, icon.Transform, false);
            // The player has to land now: the coins clear his view at once.
            (p.GracePeriod, p.Speed, p.Acceleration, p.ParticleSize) = ((0, 0.06f), (900, 1900), (2500, 4500), 36);
        });
        return corner.SceneObject.AddComponent<SecretCollectibleEffectUI>(e =>
            (e.Box, e.SecretCollectibleText, e.CoinRewadText, e.HighlightImage, e.currencyRewardSecretCollectible) =
                (box.SceneObject, count, coins, flash, spawner));
    }

    static LevelProgressSliderHandler AddProgress(RectTransform root)
    {
        var box = root.Glass("Progress", 24).Top(Skin.Margin, 516, 48);
        // Of the 516 units 18 are left free on the left and 54 on the right, so the way is 444
        // long. The finish icon takes up 16 to 36 from the right edge, clear of the end of the
        // track.
        var track = box.NewChild("Track").Fill(18, 0, 54, 0);
        track.Box("Well", Skin.Well with { Radius = 6 }).Over(0, 18, 0, 18);
        // Made before the player's marker, so that the player's dot lies on top when both are
        // level.
        var opponent = AddMarker(track, "Opponent", Palette.Teal);
        var player = AddMarker(track, "Player", Palette.Coral);
        // Hangs on the player's line, which stays on in all levels, while the opponent's is
        // switched off outside versus levels.
        var checkpoints = player.Rect().NewChild<CheckpointMarks>("Checkpoints", static m => m.CatchesPointer = false).Over();
        // Over what has been ridden, below the dot.
        checkpoints.Transform.SiblingIndex = 1;
        box.Icon("finish").Right(16, 20, 20);

        var handler = box.SceneObject.AddComponent<LevelProgressSliderHandler>();
        (handler.PlayerSlider, handler.OpponentSlider, handler.Checkpoints) = (player, opponent, checkpoints);
        handler.SetOpponenSlideActivity(false);
        return handler;
    }

    /// <summary>
    /// Fill has to be the first child and Dot the second, for AddProgress pushes the checkpoint
    /// marks between them at index 1.
    /// </summary>
    static Slider AddMarker(RectTransform track, string name, Vector4 color)
    {
        var line = track.NewChild(name).Fill();
        // The upper colour is 0.08 lighter in red, green and blue, with alpha unchanged. Insets of
        // 18 above and below leave a bar 12 high, and radius 6 rounds its ends fully.
        var fill = line.Box("Fill", new BoxStyle(color + new Vector4(0.08f, 0.08f, 0.08f, 0), color) { Radius = 6 }).Over(0, 18, 0, 18).Rect();
        var dot = line.Box("Dot", new BoxStyle(color) { Radius = 13, Border = 3, BorderColor = Palette.Cream }).Middle(26, 26).Rect();
        // Only the game moves it; the player can't drag it.
        return line.SceneObject.AddComponent<Slider>(s => (s.FillRect, s.HandleRect, s.IsInteractable) = (fill, dot, false));
    }

    /// <summary>
    /// High in the picture and ahead of the rider, who keeps to its left even in the highest jump. It grows from its left end, away from him.
    /// </summary>
    static TrickNotificationUI AddTrickNote(RectTransform root)
    {
        var note = root.NewChild("Tricks", active: false);
        note.Pivot = new Vector2(0, 0.5f);
        note.AcrossTop(100, 134, right: 88);
        // Moves the left anchor alone: the note starts at 38.5 percent of the width and still ends
        // 88 before the right edge.
        note.AnchorMin = note.AnchorMin with { X = TrickPlace };
        note.LocalRotation = Rotations.Euler(0, 0, TrickTilt);
        var moves = note.SceneObject.AddComponent<Animator>().AddClips(TrickNotificationUI.Moves);
        var tricks = note.Shout("", 50).Rimmed().AcrossTop(0, 66);
        // Four kinds of tricks in one jump are a long line.
        tricks.LeastSize = 24;
        // Starts 4 above the lower end of the trick line, and ends at 62 + 72 = 134, the full
        // height of the note.
        var reward = note.Shout("", 56, color: Palette.Gold).Rimmed().AcrossTop(62, 72, left: 28);
        return note.SceneObject.AddComponent<TrickNotificationUI>(n => (n.OwnAnimator, n.TrickText, n.rewardText) = (moves, tricks, reward));
    }

    /// <param name="isLeft">In the lower left corner, else in the lower right one.</param>
    /// <param name="column">Counted from the corner inwards.</param>
    static GameOnUIButton AddButton(RectTransform parent, string icon, bool isLeft, int column, int row, Action down, Action up)
    {
        // One step is 104 + 16 = 120, so column 1 begins at the margin plus 120. Rows go upwards
        // by the same step.
        float x = Skin.Margin + column * (ButtonSize + ButtonGap), y = Skin.Margin + row * (ButtonSize + ButtonGap);
        var root = parent.NewChild(icon);
        if (isLeft) root.BottomLeft(x, y, ButtonSize, ButtonSize);
        else root.BottomRight(x, y, ButtonSize, ButtonSize);
        // Catches the finger everywhere in the round, whichever look is shown.
        root.SceneObject.AddComponent<Panel>(p => p.Style = new BoxStyle(Vector4.Zero));

        var free = root.Box("Free", Skin.Glass with { Radius = ButtonSize / 2 }).Over();
        free.Rect().Icon(icon).Over(28, 28, 28, 28);
        // Is 3 smaller on each side than the free look, and its icon is 46 wide instead of 48, so
        // the button shrinks a little under the finger.
        var held = root.Box("Held", new BoxStyle(Skin.Primary.Top, Palette.Coral) { Radius = ButtonSize / 2, Border = 2, BorderColor = Palette.Cream })
            .Over(3, 3, 3, 3);
        held.Rect().Icon(icon).Over(26, 26, 26, 26);
        return root.SceneObject.AddComponent<GameOnUIButton>(b =>
        {
            (b.PressedParent, b.NotPressedParent) = (held.SceneObject, free.SceneObject);
            (b.Down, b.Up) = (down, up);
            // Comes last, when both looks are assigned, and lets the button begin as not pressed.
            b.TogglePressEvent(false);
        });
    }
}
