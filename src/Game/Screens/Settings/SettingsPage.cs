/*
 * Builds the settings page in code, switched off, and returns its controller for the opener to
 * switch on. Fill makes the sheet and its rows, and hands each control to the field of the
 * component that works it, PC_SettingsMenu or SettingsWindowUI. The controls carry no real values
 * yet: both components read the current settings whenever the page is enabled.
 */
namespace Brackenride;

/// <summary>Lays out the settings.</summary>
static class SettingsPage
{
    /// <summary>
    /// Three volumes, ghosts, full screen, shadows and notices. The sheet's height follows from it,
    /// so a further row needs a higher number here: 104 + 7 * (60 + 8) + 20 makes 600.
    /// </summary>
    const int Rows = 7;
    const float RowHeight = 60, RowGap = 8, Side = 32, HeadHeight = 104;

    /// <summary>It lies over whatever page has opened it, be it in the menu or in a level.</summary>
    public static PC_SettingsMenu Build()
    {
        // The page has to stay inactive until Fill is done: SettingsWindowUI is added before its
        // title, switch and cheat menu are set, and its OnCreate and OnEnable read them.
        var page = PageLayer.Settings.NewCanvas("Settings").Rect.NewChild("Page", active: false).Fill();
        var picture = page.SceneObject.AddComponent<SettingsWindowUI>();
        return page.SceneObject.AddComponent<PC_SettingsMenu>(settings => Fill(page, settings, picture));
    }

    [PageSample("settings", SamplePlace.Garage)]
    static void Show(RectTransform page) => Build().SceneObject.SetActive(true);

    static void Fill(RectTransform page, PC_SettingsMenu settings, SettingsWindowUI picture)
    {
        page.Box("Veil", new BoxStyle(new Vector4(0.03f, 0.05f, 0.12f, 0.55f))).Over().CatchesPointer = true;
        var sheet = page.Glass("Sheet", Skin.SheetRadius).Middle(760, HeadHeight + Rows * (RowHeight + RowGap) + 20).Enters(0, -24);
        sheet.Box("Bar", new BoxStyle(Palette.Coral) { Radius = 3 }).TopLeft(36, 34, 7, 38).Transform.LocalRotation = Rotations.Euler(0, 0, -9);
        var title = sheet.NewChild<Panel>("Title", static p => p.Style = new BoxStyle(Vector4.Zero)).TopLeft(58, 26, 240, 54).Rect();
        title.Shout("Settings", 42).Over();
        picture.Title = title.SceneObject.AddComponent<Button>(static b => b.IsReachedByKeys = false);
        sheet.Push("", Skin.Secondary, 52, "close").TopRight(24, 26, 52, 52).AddListener(settings.CloseSettings);

        var rows = sheet.Column(RowGap).AcrossTop(HeadHeight, Rows * (RowHeight + RowGap), Side, Side);
        (settings.masterVolume, settings.masterVolumeText) = AddVolume(rows, "Volume", "speaker");
        (settings.musicVolume, settings.musicVolumeText) = AddVolume(rows, "Music", "note");
        (settings.sfxVolume, settings.sfxVolumeText) = AddVolume(rows, "Effects", "effects");
        settings.ghost = AddSwitch(rows, "Ghosts", "ghost");
        settings.fullScreen = AddSwitch(rows, "Full screen", "screen");
        picture.shadows = AddSwitch(rows, "Shadows", "shadows");
        // News of friends, over whatever the player does.
        AddRow(rows, "Notices", "bell").Switches(ToggleButtonUI.ToggleButtonType.Notification).Right(20, 64, 34);
        picture.cheatMenu = DeveloperPage.Build(page);
        picture.cheatMenu.Window = picture;
        page.SceneObject.AddComponent<FocusScope>(f => f.First = settings.masterVolume);
    }

    static (Slider, Text) AddVolume(RectTransform rows, string name, string icon)
    {
        var row = AddRow(rows, name, icon);
        var slider = row.Slide(0).Right(78, 336, 28);
        // Volumes are kept as 0 to 100, and OpenView puts them on the slider unscaled.
        slider.Max = 100;
        return (slider, row.Say("", 20, FontWeight.Bold, 1).Right(20, 50, 30));
    }

    /// <summary>
    /// Off is only a start: when the page is enabled, the real state is set silently, so that no
    /// listener takes it for the player's choice.
    /// </summary>
    static Toggle AddSwitch(RectTransform rows, string name, string icon) => AddRow(rows, name, icon).Switches(name, isOn: false).Right(20, 64, 34);

    static RectTransform AddRow(RectTransform rows, string name, string icon)
    {
        var row = rows.Box(name, new BoxStyle(new Vector4(1, 1, 1, 0.055f)) { Radius = 16 }).Sized(height: RowHeight).Rect();
        row.Icon(icon).Left(20, 30, 30);
        row.Say(name, 21, FontWeight.SemiBold).Over(left: 68);
        return row;
    }
}
