/*
 * Builds the sheet, hidden, with a row for each switch and a line of box buttons, and hands all of
 * them to the CheatMenuUI it returns. The caller shows the sheet and must set the menu's Window,
 * which the box buttons close.
 */
namespace Brackenride;

/// <summary>Lays out the developer menu.</summary>
static class DeveloperPage
{
    const float Width = 560, RowHeight = 56;

    public static CheatMenuUI Build(RectTransform settings)
    {
        var sheet = settings.Glass("Developer", Skin.SheetRadius).Middle(Width, 540 + 2 * (RowHeight + Skin.Near));
        // Hidden before the menu is added: its OnEnable sets WasOpened, which should wait until
        // somebody opens the sheet.
        sheet.SceneObject.SetActive(false);
        sheet.SceneObject.AddComponent<FocusScope>();
        sheet.Shout("Developer", Skin.TitleText).TopLeft(32, 26, 300, 44);
        // Room for seven rows, one for each AddRow below. An eighth needs a higher count here and
        // a taller sheet.
        var rows = sheet.Column(Skin.Near).AcrossTop(92, 7 * (RowHeight + Skin.Near), 32, 32);
        return sheet.SceneObject.AddComponent<CheatMenuUI>(menu =>
        {
            // Closes by the same path as the cancel key, so both only hide the sheet.
            sheet.Push("", Skin.Secondary, 52, "close").TopRight(24, 24, 52, 52).AddListener(() => menu.OnCancel());
            (menu.fps, menu.fpst) = AddRow(rows, "Frame rate");
            (menu.unlockLevels, menu.unlockLevelst) = AddRow(rows, "Levels");
            (menu.hideUI, menu.hideUIt) = AddRow(rows, "Interface");
            (menu.forceEventButton, menu.forceEventButtont) = AddRow(rows, "Season");
            (menu.tiltBike, menu.tiltBiket) = AddRow(rows, "Lean in bends");
            (menu.forceGamemodeEventButton, menu.forceGamemodeEventButtont) = AddRow(rows, "Event");
            (menu.openPopUp, menu.popUpt) = AddRow(rows, "Window");
            var boxes = sheet.NewChild<LinearLayout>("Boxes", static l => l.Spacing = Skin.Near).AcrossBottom(32, RowHeight, 32, 32).Rect();
            (menu.openRare, menu.openEpicBox, menu.openLegeBox) = (AddBox(boxes, "Rare"), AddBox(boxes, "Epic"), AddBox(boxes, "Legendary"));
        });
    }

    static (GenericButton, Text) AddRow(RectTransform rows, string name)
    {
        var row = rows.NewChild(name).Sized(height: RowHeight);
        // The button takes 180 units and the text starts at 200, which leaves a gap of 20.
        return (row.Push(name, Skin.Secondary).Left(0, 180, RowHeight), row.Say("").Over(left: 200));
    }

    static GenericButton AddBox(RectTransform row, string name) => row.Push(name, Skin.Reward).Sized(1, RowHeight, share: 1);
}
