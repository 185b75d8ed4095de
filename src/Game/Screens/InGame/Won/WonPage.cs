/*
 * Builds the page under its parent and wires it to one InGameUI_Won, whose fields it fills as it
 * goes. Build places the result sheet and the experience bar in a common container that can shake,
 * and keeps coins and buttons outside it. AddExperience wires the LevelSliderUI, and AddButtons
 * and AddNews place the ways on, each made by AddButton. The offsets depend on each other, so a
 * changed width or height has to be followed through its neighbours.
 */
using InputType = Brackenride.InputManager.InputType;

namespace Brackenride;

/// <summary>Lays out what comes after a won ride: the result on the left, the bike on the right, and the way on below it.</summary>
static class WonPage
{
    const float BarHeight = 92;

    public static void Build(RectTransform parent)
    {
        // Stays inactive until the end of Build, because the components' fields are null until the
        // blocks below have set them.
        var page = parent.NewChild("Won", active: false).Fill();
        page.Shade(Shades.Side.Left, 0.55f).AlongLeft(0, 760);
        page.Shade(Shades.Side.Bottom, 0.6f).AcrossBottom(0, 220);
        page.SceneObject.AddComponent<RunOut>();
        page.SceneObject.AddComponent<InGameUI_Won>(won =>
        {
            // A click beside everything wants to get on.
            page.NewChild<Panel>("Anywhere", static p => p.Style = new BoxStyle(Vector4.Zero))
                .Over().SceneObject.AddComponent<Button>(b => (b.IsReachedByKeys, won.Anywhere) = (false, b));
            // The free area to the right of the result; mrecPos is the same object.
            won.CoinPlace = won.Rect().NewChild("Coins").Fill(ResultSheet.Width + Skin.Margin, 0, 0, 0);
            won.mrecPos = won.CoinPlace.SceneObject;
            // RideResult moves this container about and puts it back to position zero, so it has
            // to rest there. The sheet and the bar keep their own offsets inside it.
            var shaken = won.Rect().NewChild("Shake").Fill();
            // The sheet ends 12 above the experience bar. The 104 above it leaves room for the
            // stars, which rise 66 over its edge.
            var sheet = shaken.Glass("Result", Skin.SheetRadius).AlongLeft(Skin.Margin, ResultSheet.Width, 104, Skin.Margin + BarHeight + 12).Enters(-60, 0);
            won.Result = ResultSheet.Build(sheet, shaken);
            won.levelSliderUI = AddExperience(shaken.Glass("Experience", Skin.Radius).BottomLeft(Skin.Margin, Skin.Margin, ResultSheet.Width, BarHeight));
            won.Coins = won.Rect().Counter("coin", 0).TopRight(Skin.Margin, Skin.Margin, 120, 48);
            AddButtons(won);
        });
        page.SceneObject.SetActive(true);
    }

    static LevelSliderUI AddExperience(RectTransform bar)
    {
        // Holds the signs and texts, which LevelSliderUI scales apart from the bar. The track
        // therefore hangs on the bar itself and not in here.
        var parent = bar.NewChild("Level").Fill();
        var amount = parent.Say("", 16, FontWeight.SemiBold, 0.5f, Palette.Quiet).AcrossTop(10, 22);
        var track = bar.Box("Track", Skin.Well with { Radius = 11 }).AcrossBottom(24, 22, 52, 52).Rect();
        // The track is made after the signs but has to come before them: it begins at 52, while
        // the number reaches from 18 to 78 and lies over its end.
        track.Transform.SiblingIndex = 0;
        // The brighter colour is capped at 1 in each channel: 0.9 × 1.18 = 1.062 becomes 1.
        var fill = track.Box("Fill", new BoxStyle(Vector4.Min(Palette.Teal * 1.18f, Vector4.One), Palette.Teal) { Radius = 9 }).Over(2, 2, 2, 2).Rect();
        var slider = track.SceneObject.AddComponent<Slider>(s => (s.FillRect, s.IsInteractable) = (fill, false));
        var number = parent.NewChild("Number").BottomLeft(18, 12, 60, 46);
        var plate = number.Plate("", 46).Middle(56, 46);
        // Covers the place of the amount; LevelSliderUI hides the amount for as long as the reward
        // has any alpha.
        var reward = parent.Shout("", 28, 0.5f, Palette.Gold).AcrossTop(6, 36);
        return bar.SceneObject.AddComponent<LevelSliderUI>(l =>
        {
            (l.levelSlider, l.levelText, l.Amount, l.Reward) = (slider, plate.Label, amount, reward);
            (l.levelParent, l.levelBackgrounParent) = (parent, number);
            l.NextLevel = parent.Plate("", 46, Colors.Rgba(0x6B7690)).BottomRight(18, 12, 56, 46);
            l.ownCanvasGroup = bar.SceneObject.AddComponent<CanvasGroup>();
            l.levelUpGemCanvasGroup = reward.SceneObject.AddComponent<CanvasGroup>();
            // Hangs on the right edge of the fill, so it moves along with it.
            l.levelParticles = fill.NewChild("Sparks").Right(0, 0, 0).SceneObject.AddComponent<ParticleSystem>(AddGlitter);
            l.levelUpParticles = [number.Burst()];
        });
    }

    static void AddButtons(InGameUI_Won won)
    {
        // The row is laid out from the right: each button's offset is the sum of the widths and
        // gaps before it.
        won.Buttons = won.Rect().NewChild<CanvasGroup>("Buttons").Over();
        const float next = 336, others = 84;
        won.NextButton = AddButton(won, "Next level", Skin.Primary, "play", 0, next, won.LoadLevelWithCurrentIndex, InputType.accept);
        AddButton(won, "", Skin.Secondary, "restart", next + Skin.Gap, others, won.OnForceRestart);
        won.MenuButton = AddButton(won, "", Skin.Secondary, "garage", next + others + 2 * Skin.Gap, others, won.OnMenuButtonClicked);
        // The button is made inside the initializer because its click needs the ChallengeOffer
        // that is just being created.
        won.Challenge = won.SceneObject.AddComponent<ChallengeOffer>(c => c.challengeFriendsButton =
            AddButton(won, "", Skin.Secondary, "challenge", next + 2 * others + 3 * Skin.Gap, others, c.OnChallengeFriendsPressed));
        // Three small buttons, the large one and the three gaps between them: the news is exactly
        // as wide as the row below it.
        AddNews(won, next + 3 * others + 3 * Skin.Gap);
        won.Focus = won.Buttons.SceneObject.AddComponent<FocusScope>();
    }

    static void AddNews(InGameUI_Won won, float width)
    {
        const float height = 104, pictureWidth = 190, keySize = 32;
        // Made without icon or key, since the picture and a key of its own size are added by hand
        // below. It stands one gap above the row.
        won.NewsButton = AddButton(won, "", Skin.Reward, null, 0, width, won.OnNewsPressed, height: height, above: PushButton.Large + Skin.Gap);
        var face = won.NewsButton.Face!.Transform.Parent!.Rect();
        // It is larger than its button: it wants to be opened.
        won.NewsPicture = face.Photo(null, 16).Left(6, pictureWidth, 160, 16);
        won.NewsPicture.KeepsAspect = true;
        var key = face.Key(InputType.accept, keySize);
        key.Rect().Right(24, keySize, keySize);
        (won.NewsButton.type, won.NewsButton.inputType, won.NewsButton.HotkeyUI) = (GenericButtonType.HighlightAnimated, InputType.accept, key);
        // The picture ends at 6 + 190 = 196 and the words begin at 202. On the right, 70 keeps
        // them clear of the key, which takes 24 + 32 = 56.
        var words = face.NewChild("Words").Fill(pictureWidth + 12, 0, 70, 0);
        won.NewsTitle = words.Shout("", 28, color: Skin.Reward.Letters).AcrossTop(18, 36);
        won.NewsName = words.Say("", 18, FontWeight.SemiBold, color: Skin.Reward.Letters).AcrossTop(54, 26);
        won.NewsName.LeastSize = 14;
    }

    static GenericButton AddButton(InGameUI_Won won, string caption, ButtonPaint paint, string? icon, float right,
        float width, Action click, InputType key = InputType.none, float height = PushButton.Large, float above = 0)
    {
        // The distances count from the page's margin, not from its edge. The place holds position
        // and size, and the button fills it.
        var place = won.Buttons.Rect().NewChild("Place").BottomRight(Skin.Margin + right, Skin.Margin + above, width, height);
        var button = place.Push(caption, paint, height, icon, key).Over();
        button.AddListener(click);
        won.listBtns.Add(button);
        return button;
    }

    /// <summary>Comes off the bar's end while it grows.</summary>
    static void AddGlitter(ParticleSystem glitter)
    {
        // LevelSliderUI starts the glitter when the bar begins to fill and stops it when the bar
        // stands still.
        glitter.PlaysOnEnable = false;
        (glitter.EmissionRate, glitter.Shape, glitter.StartColor) = (40, ParticleShape.Sphere, (Palette.Teal, Palette.Cream));
        (glitter.StartSpeed, glitter.StartSize, glitter.Lifetime, glitter.Gravity) = ((20, 120), (3, 7), (0.3f, 0.6f), 0.3f);
    }
}
