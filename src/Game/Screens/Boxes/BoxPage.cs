/*
 * Builds the page for a box ceremony and hands its parts to BoxCeremonyUI, which reacts to the
 * ceremony. Build returns the page inactive: there has to be a BoxCeremonyManager first, then the
 * page is activated so that BoxCeremonyUI subscribes, and only then does the ceremony start. Open
 * does this in that order for the two page samples.
 */
using InputType = Brackenride.InputManager.InputType;

namespace Brackenride;

/// <summary>Lays out what the player sees while he opens a box.</summary>
static class BoxPage
{
    const int MostChances = 4;

    /// <summary>The prize hovers so far above the middle, where the box stands, and comes up out of it.</summary>
    const float PrizeHeight = 72, PrizeRise = 190;

    public static SceneObject Build(RectTransform layer)
    {
        var page = layer.NewChild("Box", active: false).Fill();
        page.SceneObject.AddComponent<BoxCeremonyUI>(box =>
        {
            box.bgFadeInImage = page.Box("Tint", new BoxStyle(Vector4.One)).Over();
            box.gradientFadeInImage = page.Shade(Shades.Side.Bottom).AcrossBottom(0, 420);
            page.Shade(Shades.Side.Top, 0.7f).AcrossTop(0, 240);
            // Whatever the player clicks on is the box.
            var anywhere = page.NewChild<Panel>("Anywhere", static p => p.Style = new BoxStyle(Vector4.Zero)).Over();
            box.ceremonyButton = anywhere.SceneObject.AddComponent<Button>();
            page.SceneObject.AddComponent<FocusScope>(f => f.First = box.ceremonyButton);

            box.topText = page.Shout("", 58, 0.5f).Rimmed().Top(34, 900, 70);
            // BoxCeremonyUI.Say fetches this component from the title and relies on its being
            // there.
            box.topText.SceneObject.AddComponent<TweenScale>(static s => (s.scale, s.duration, s.tweenType) = (0.5f, 0.35f, EasingFunction.Ease.EaseOutBack));
            box.itemTypeText = page.Say("", 22, FontWeight.Bold, 0.5f, Palette.Gold).Rimmed().Top(106, 500, 30);
            // Lies almost where itemTypeText does, at 112 against 106: the chances shrink to
            // nothing while the box opens and the kind of item appears.
            box.chestUpgradeChances = page.Lives(MostChances, "chance", "chance-lost", 40).Top(112, 300, 44);
            box.rewardParticles = page.NewChild("Burst").Middle(0, 0, 0, PrizeHeight).SceneObject.AddComponent<ParticleSystem>(AddConfetti);
            // The prize comes to rest at 72 and starts at 72 - 190 = -118, below the middle.
            box.boxPrize = page.Prize(PrizeHeight, PrizeRise);
            // A child of the prize, so the rays move and scale with it. Index 0 puts them behind
            // the picture.
            var rays = box.boxPrize.Rect().Icon("rays").Middle(620, 620);
            (rays.Color, rays.Transform.SiblingIndex) = (new Vector4(1, 0.84f, 0.5f, 0.5f), 0);
            box.Hint = AddHint(page);
        });
        return page.SceneObject;
    }

    static CanvasGroup AddHint(RectTransform page)
    {
        var hint = page.NewChild<CanvasGroup>("Hint").Bottom(34, 400, 32);
        var row = hint.Rect().Row(Skin.Near, 0.5f);
        row.Key(InputType.accept, 28);
        row.Say("Tap to continue", 20, FontWeight.SemiBold).OverScene();
        return hint;
    }

    static void AddConfetti(ParticleSystem confetti)
    {
        // Nothing flies until BoxCeremonyUI.OpenBox calls Play, and the rate of 0 leaves just the
        // burst of 40.
        confetti.PlaysOnEnable = confetti.Loops = false;
        (confetti.EmissionRate, confetti.Burst, confetti.Shape, confetti.Sprite) = (0, 40, ParticleShape.Sphere, Icons.Get("star"));
        (confetti.StartSpeed, confetti.StartSize, confetti.Lifetime, confetti.Spin) = ((260, 760), (12, 34), (0.8f, 1.5f), (-240, 240));
        (confetti.Gravity, confetti.Drag) = (0.8f, 1.2f);
    }

    [PageSample("box", SamplePlace.GarageBox)]
    static void Show(RectTransform page) => Open(page, BoxRarity.Epic);

    [PageSample("box-open", SamplePlace.GarageBox)]
    static void ShowOpen(RectTransform page)
    {
        var ceremony = Open(page, BoxRarity.Legendary);
        ceremony.OnCeremonyClicked();
    }

    static BoxCeremonyManager Open(RectTransform page, BoxRarity rarity)
    {
        // Goes first, so that no ceremony from an earlier sample is left beside the new one.
        BoxCeremonyManager.Instance?.SceneObject.DestroyNow();
        var ceremony = RewardBoxes.CreateCeremony(Scenes.FindFirst<GarageStage>()?.BoxSpot ?? page);
        MenuFrame.AddEdges(page);
        Build(page).SetActive(true);
        // Comes after the page is active, or BoxCeremonyUI would miss the start.
        ceremony.StartCeremony(rarity);
        return ceremony;
    }
}
