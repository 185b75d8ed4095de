/*
 * Builds the two pages that can follow a ride, one for a win and one for a failed run. Both
 * methods work alike: they make an inactive page, add its component, fill the component's fields
 * with the texts and buttons they lay out, and switch the page on last. The component comes before
 * the buttons because their clicks are bound to its methods.
 */
namespace Brackenride;

/// <summary>What comes after the ride.</summary>
static class ResultPages
{
    public static void BuildWon(RectTransform parent)
    {
        var page = parent.NewChild("Won", active: false).Fill();
        var sheet = page.Glass("Result", Skin.SheetRadius).BottomRight(Skin.Margin, Skin.Margin, 360, 290);
        var won = page.SceneObject.AddComponent<InGameUI_Won>();
        won.Stars = AddStars(sheet);
        // The parts are stacked by hand: the stars end at 14 + 72 = 86, the time runs from 88 to
        // 148 and the coins from 150 to 186. Changing one height means moving those below.
        won.TimeText = sheet.Shout("", 52, 0.5f, Palette.Gold);
        won.TimeText.AcrossTop(88, 60);
        won.CoinsText = sheet.Say("", Skin.HeadText, FontWeight.Bold, 0.5f);
        won.CoinsText.AcrossTop(150, 36);
        var buttons = sheet.NewChild<LinearLayout>("Buttons", static l => l.Spacing = Skin.Gap).AcrossBottom(24, PushButton.Normal, 24, 24).Rect();
        AddButton(buttons, "Restart", Skin.Secondary, won.OnForceRestart);
        var next = AddButton(buttons, "Next level", Skin.Primary, won.LoadLevelWithCurrentIndex);
        won.NextButton = next.SceneObject;
        // The selection starts on the button that leads onward; on the lost page it starts on
        // Restart.
        page.SceneObject.AddComponent<FocusScope>(f => f.First = next);
        page.SceneObject.SetActive(true);
    }

    public static void BuildLost(RectTransform parent)
    {
        var page = parent.NewChild("Missions failed", active: false).Fill();
        var sheet = page.Glass("Result", Skin.SheetRadius).Middle(420, 190);
        var lost = page.SceneObject.AddComponent<InGameUI_V2Lost>();
        lost.titleText = sheet.Shout("", Skin.TitleText, 0.5f);
        lost.titleText.AcrossTop(28, 48);
        var buttons = sheet.NewChild<LinearLayout>("Buttons", static l => l.Spacing = Skin.Gap).AcrossBottom(28, PushButton.Normal, 28, 28).Rect();
        var restart = AddButton(buttons, "Restart", Skin.Primary, lost.OnForceRestart);
        // Kept as a scene object, so that the page can show or hide the button as a whole.
        lost.ContinueButton = AddButton(buttons, "Continue", Skin.Secondary, lost.OnCheckpointButtonClicked).SceneObject;
        page.SceneObject.AddComponent<FocusScope>(f => f.First = restart);
        page.SceneObject.SetActive(true);
    }

    static Image[] AddStars(RectTransform sheet)
    {
        var row = sheet.Stars(0, 64, isRaised: true).Top(14, 260, 72);
        // The page is still inactive at this point, so a search without inactive parts would miss
        // the stars.
        return [.. row.SceneObject.GetComponentsInChildren<Image>(includeInactive: true)];
    }

    static Button AddButton(RectTransform row, string caption, ButtonPaint paint, Action click)
    {
        var button = row.Push(caption, paint).Sized(share: 1, height: PushButton.Normal);
        button.Clicked.Add(click);
        return button;
    }
}
