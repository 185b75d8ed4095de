/*
 * Creates the page once and wires its buttons to InGameUI_V2Lost. Which buttons show, and what the
 * title says, is decided later, whenever that page is entered.
 */
namespace Brackenride;

/// <summary>Lays out what comes after a second round that was lost.</summary>
static class LostPage
{
    public static void Build(RectTransform parent)
    {
        // Stays off until its component has all its fields, and is switched on in the last step.
        var page = parent.NewChild("Missions failed", active: false).Fill();
        page.Box("Veil", new BoxStyle(new Vector4(0.03f, 0.05f, 0.12f, 0.28f))).Over();
        var sheet = page.Glass("Result", Skin.SheetRadius).Bottom(Skin.Apart * 2, 900, 206).Enters(0, 48);
        page.SceneObject.AddComponent<RunOut>();
        page.SceneObject.AddComponent<InGameUI_V2Lost>(lost =>
        {
            lost.titleText = sheet.Shout("", 42, 0.5f);
            lost.titleText.AcrossTop(24, 60);
            var row = sheet.NewChild<LinearLayout>("Buttons", static l => l.Spacing = Skin.Gap)
                .AcrossBottom(Skin.Apart, PushButton.Large, Skin.Apart, Skin.Apart).Rect();
            lost.RestartButton = AddButton(row, "Restart", "restart", lost.OnRestartButtonClicked);
            lost.ContinueButton = AddButton(row, "Continue", "play", lost.OnCheckpointButtonClicked);
            // The icon is chosen once, while building, so a later change of HasRewards does not
            // alter it.
            lost.SkipButton = AddButton(row, "Skip", CallAdsManager.HasRewards ? "ad" : "next", lost.OnSkipPressed);
            lost.SkipButton.Paint = Skin.Secondary;
            lost.MenuButton = AddButton(row, "", "garage", lost.OnMenuButtonClicked);
            lost.MenuButton.Paint = Skin.Secondary;
            lost.Focus = sheet.SceneObject.AddComponent<FocusScope>();
        });
        page.SceneObject.SetActive(true);
    }

    /// <summary>
    /// A button without a caption is 84 wide and holds just its icon. Those with one take equal
    /// shares of the rest of the row, so hiding Skip widens Restart and Continue.
    /// </summary>
    static GenericButton AddButton(RectTransform row, string caption, string icon, Action click)
    {
        var button = row.Push(caption, Skin.Primary, PushButton.Large, icon);
        if (caption == "") button.Sized(84, PushButton.Large);
        else button.Sized(1, PushButton.Large, share: 1);
        button.AddListener(click);
        return button;
    }
}
