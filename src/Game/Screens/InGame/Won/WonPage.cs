using InputType = Brackenride.InputManager.InputType;

namespace Brackenride;

/// <summary>Lays out what comes after a won ride: the result on the left, the bike on the right, and the way on below it.</summary>
static class WonPage
{
    const float Width = 540, BarHeight = 92, StarSize = 112, RowHeight = 42;

    public static void Build(RectTransform parent)
    {
        var page = parent.NewChild("Won", active: false).Fill();
        page.Shade(Shades.Side.Left, 0.55f).AlongLeft(0, 760);
        page.Shade(Shades.Side.Bottom, 0.6f).AcrossBottom(0, 220);
        page.SceneObject.AddComponent<RunOut>();
        page.SceneObject.AddComponent<InGameUI_Won>(won =>
        {
            // A click beside everything wants to get on.
            page.NewChild<Panel>("Anywhere", static p => p.Style = new BoxStyle(Vector4.Zero))
                .Over().SceneObject.AddComponent<Button>(b => (b.IsReachedByKeys, won.Anywhere) = (false, b));
            won.CoinPlace = won.Rect().NewChild("Coins").Fill(Width + Skin.Margin, 0, 0, 0);
            won.mrecPos = won.CoinPlace.SceneObject;
            won.shakeRect = won.Rect().NewChild("Shake").Fill();
            AddSheet(won.shakeRect.Glass("Result", Skin.SheetRadius).AlongLeft(Skin.Margin, Width, 104, Skin.Margin + BarHeight + 12).Enters(-60, 0), won);
            won.levelSliderUI = AddExperience(won.shakeRect.Glass("Experience", Skin.Radius).BottomLeft(Skin.Margin, Skin.Margin, Width, BarHeight));
            won.Coins = won.Rect().Counter("coin", 0).TopRight(Skin.Margin, Skin.Margin, 120, 48);
            AddButtons(won);
        });
        page.SceneObject.SetActive(true);
    }

    static void AddSheet(RectTransform sheet, InGameUI_Won won)
    {
        sheet.Icon("rays").Top(-282, 520, 520).Color = new Vector4(1, 0.84f, 0.5f, 0.4f);
        AddStars(sheet, won);
        var level = AddLine(sheet, "Level", 56, 36, 10);
        won.LevelNumber = level.Plate("", 32);
        won.LevelName = level.Shout("", 25);

        won.timeText = sheet.Shout("", 62, 0.5f);
        won.timeText.HasEvenDigits = false;
        won.timeText.AcrossTop(94, 72);
        won.personalBestText = sheet.Say("", 18, FontWeight.SemiBold, 0.5f, Palette.Quiet).AcrossTop(166, 26);
        won.newPersonalBestObject = sheet.Pill("New best!", Palette.Gold, height: 32).Top(164, 112, 32).SceneObject;

        var targets = AddLine(sheet, "Targets", 204, 26, 6);
        won.twoStarsTimeText = AddTarget(targets, 2);
        targets.NewChild("Space").Sized(26, 10);
        won.threeStarsTimeText = AddTarget(targets, 3);
        AddTricks(sheet.Box("Tricks", Skin.Well with { Radius = 20 }).AcrossBottom(20, 4 * RowHeight + 40, 20, 20).Rect(), won);
    }

    static void AddStars(RectTransform sheet, InGameUI_Won won)
    {
        var places = sheet.Stars(0, StarSize, isRaised: true).Top(-66, 340, StarSize);
        won.starAnimators = [.. places.Stars.Select(static (place, i) =>
        {
            // It comes down on the empty place that waits for it.
            var burst = place.Rect().Burst();
            var star = place.Rect().Icon("star").Over();
            var moves = star.SceneObject.AddComponent<Animator>(a => GameWonStar.AddMoves(a, i));
            return star.SceneObject.AddComponent<GameWonStar>(s => (s.OwnAnim, s.expParticles, s.Index) = (moves, burst, i));
        })];
    }

    static void AddTricks(RectTransform list, InGameUI_Won won)
    {
        var rows = list.Column(0).Fill(18, 10, 18, 10);
        won.gameWonExpGainedHandler = list.SceneObject.AddComponent<GameWonExpGainedHandler>(h =>
        {
            h.AllStates = [AddTrick(rows, h, "spin", TrickTypesInUI.FLIPS), AddTrick(rows, h, "up", TrickTypesInUI.WHEELIE)];
            h.ModifierState = AddTrick(rows, h, "stopwatch", TrickTypesInUI.TOTAL);
            h.ModifierState.overrideStateText = "TIME";
            rows.Box("Line", new BoxStyle(new Vector4(1, 1, 1, 0.12f))).Sized(height: 1.5f);
            h.TotalState = AddTrick(rows, h, "", TrickTypesInUI.TOTAL);
        });
    }

    static GameWonSinglePointsGained AddTrick(RectTransform rows, GameWonExpGainedHandler handler, string icon, TrickTypesInUI type)
    {
        var isTotal = icon == "";
        var row = rows.NewChild(type.ToString()).Sized(height: isTotal ? RowHeight + 12 : RowHeight);
        if (!isTotal) row.Icon(icon).Left(0, 24, 24).Color = Palette.Quiet;
        var text = isTotal ? row.Shout("", 30) : row.Say("", 19, FontWeight.Bold);
        text.Over(left: isTotal ? 0 : 36);
        return row.SceneObject.AddComponent<GameWonSinglePointsGained>(l =>
        {
            (l.TrickText, l.GameWonExpGainedHandler, l.OwnTrickType) = (text, handler, type);
            if (isTotal) l.endColor = Palette.Gold;
        });
    }

    static LevelSliderUI AddExperience(RectTransform bar)
    {
        var parent = bar.NewChild("Level").Fill();
        var amount = parent.Say("", 16, FontWeight.SemiBold, 0.5f, Palette.Quiet).AcrossTop(10, 22);
        var track = bar.Box("Track", Skin.Well with { Radius = 11 }).AcrossBottom(24, 22, 52, 52).Rect();
        track.Transform.SiblingIndex = 0;
        var fill = track.Box("Fill", new BoxStyle(Vector4.Min(Palette.Teal * 1.18f, Vector4.One), Palette.Teal) { Radius = 9 }).Over(2, 2, 2, 2).Rect();
        var slider = track.SceneObject.AddComponent<Slider>(s => (s.FillRect, s.IsInteractable) = (fill, false));
        var number = parent.NewChild("Number").BottomLeft(18, 12, 60, 46);
        var plate = number.Plate("", 46).Middle(56, 46);
        var reward = parent.Shout("", 28, 0.5f, Palette.Gold).AcrossTop(6, 36);
        return bar.SceneObject.AddComponent<LevelSliderUI>(l =>
        {
            (l.levelSlider, l.levelText, l.Amount, l.Reward) = (slider, plate.Label, amount, reward);
            (l.levelParent, l.levelBackgrounParent) = (parent, number);
            l.NextLevel = parent.Plate("", 46, Colors.Rgba(0x6B7690)).BottomRight(18, 12, 56, 46);
            l.ownCanvasGroup = bar.SceneObject.AddComponent<CanvasGroup>();
            l.levelUpGemCanvasGroup = reward.SceneObject.AddComponent<CanvasGroup>();
            l.levelParticles = fill.NewChild("Sparks").Right(0, 0, 0).SceneObject.AddComponent<ParticleSystem>(AddGlitter);
            l.levelUpParticles = [number.Burst()];
        });
    }

    static void AddButtons(InGameUI_Won won)
    {
        won.Buttons = won.Rect().NewChild<CanvasGroup>("Buttons").Over();
        const float next = 336, others = 84;
        won.NextButton = AddButton(won, "Next level", Skin.Primary, "play", 0, next, won.LoadLevelWithCurrentIndex, InputType.accept);
        AddButton(won, "", Skin.Secondary, "restart", next + Skin.Gap, others, won.OnForceRestart);
        won.MenuButton = AddButton(won, "", Skin.Secondary, "garage", next + others + 2 * Skin.Gap, others, won.OnMenuButtonClicked);
        won.challengeFriendsButton = AddButton(won, "", Skin.Secondary, "challenge", next + 2 * others + 3 * Skin.Gap, others, won.OnChallengeFriendsPressed);
        AddNews(won, next + 3 * others + 3 * Skin.Gap);
        won.Focus = won.Buttons.SceneObject.AddComponent<FocusScope>();
    }

    static void AddNews(InGameUI_Won won, float width)
    {
        const float height = 104, pictureWidth = 190, keySize = 32;
        won.NewsButton = AddButton(won, "", Skin.Reward, null, 0, width, won.OnNewsPressed, height: height, above: PushButton.Large + Skin.Gap);
        var face = won.NewsButton.Face!.Transform.Parent!.Rect();
        // It is larger than its button: it wants to be opened.
        won.NewsPicture = face.Photo(null, 16).Left(6, pictureWidth, 160, 16);
        won.NewsPicture.KeepsAspect = true;
        var key = face.Key(InputType.accept, keySize);
        key.Rect().Right(24, keySize, keySize);
        (won.NewsButton.type, won.NewsButton.inputType, won.NewsButton.HotkeyUI) = (GenericButtonType.HighlightAnimated, InputType.accept, key);
        var words = face.NewChild("Words").Fill(pictureWidth + 12, 0, 70, 0);
        won.NewsTitle = words.Shout("", 28, color: Skin.Reward.Letters).AcrossTop(18, 36);
        won.NewsName = words.Say("", 18, FontWeight.SemiBold, color: Skin.Reward.Letters).AcrossTop(54, 26);
        won.NewsName.LeastSize = 14;
    }

    static GenericButton AddButton(InGameUI_Won won, string caption, ButtonPaint paint, string? icon, float right,
        float width, Action click, InputType key = InputType.none, float height = PushButton.Large, float above = 0)
    {
        var place = won.Buttons.Rect().NewChild("Place").BottomRight(Skin.Margin + right, Skin.Margin + above, width, height);
        var button = place.Push(caption, paint, height, icon, key).Over();
        button.AddListener(click);
        won.listBtns.Add(button);
        return button;
    }

    static RectTransform AddLine(RectTransform sheet, string name, float top, float height, float spacing) =>
        sheet.NewChild<LinearLayout>(name, l => (l.Spacing, l.Alignment, l.StretchAcross) = (spacing, new Vector2(0.5f), false)).AcrossTop(top, height).Rect();

    static Text AddTarget(RectTransform targets, int stars)
    {
        for (var i = 0; i < stars; i++) targets.Icon("star").Sized(18, 18);
        return targets.Say("", 18, FontWeight.Bold, color: Palette.Quiet);
    }

    /// <summary>Comes off the bar's end while it grows.</summary>
    static void AddGlitter(ParticleSystem glitter)
    {
        glitter.PlaysOnEnable = false;
        (glitter.EmissionRate, glitter.Shape, glitter.StartColor) = (40, ParticleShape.Sphere, (Palette.Teal, Palette.Cream));
        (glitter.StartSpeed, glitter.StartSize, glitter.Lifetime, glitter.Gravity) = ((20, 120), (3, 7), (0.3f, 0.6f), 0.3f);
    }
}
