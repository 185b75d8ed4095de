/*
 * Builds the pause page and the sheet of buttons that belongs to it. Build makes the level's page
 * with its shading and adds InGameUI_Pause, whose setup runs AddSheet. AddSheet puts the sheet on
 * a separate canvas and stacks title, goals and button rows in the order of its calls. On the way
 * it hands each part to whoever changes it later: level texts and ride buttons to InGameUI_Pause,
 * the title, veil and common buttons to PauseButtonsUI.
 */
using InputType = Brackenride.InputManager.InputType;

namespace Brackenride;

/// <summary>Lays out what the player sees while his ride stands still.</summary>
static class PausePage
{
    const float Width = 472, Side = 24, RowHeight = 42;

    /// <summary>The sheet lies over whatever page has opened it; in a level it has more to say.</summary>
    public static void Build(RectTransform levelPages)
    {
        var page = levelPages.NewChild("Pause", active: false).Fill();
        page.Box("Veil", new BoxStyle(new Vector4(0.03f, 0.05f, 0.12f, 0.28f))).Over();
        page.Shade(Shades.Side.Right, 0.55f).AlongRight(0, 900);
        page.SceneObject.AddComponent<InGameUI_Pause>(AddSheet);
        // The page was made inactive, and goes on only now that its component has all its parts.
        page.SceneObject.SetActive(true);
    }

    static void AddSheet(InGameUI_Pause page)
    {
        // A canvas apart from the level's page lets the sheet show while that page is hidden.
        var canvas = PageLayer.Pause.NewCanvas("Pause");
        // Unlike the veil in Build, this one catches the pointer. PauseButtonsUI switches it on
        // only over a menu screen.
        var veil = canvas.Rect.Box("Veil", new BoxStyle(new Vector4(0.03f, 0.05f, 0.12f, 0.45f))).Over();
        veil.CatchesPointer = true;
        var sheet = canvas.Rect.Glass("Sheet", Skin.SheetRadius).Right(Skin.Margin + 24, Width, 600).Enters(48, 0);
        sheet.SceneObject.AddComponent<LinearLayout>(static l => (l.IsVertical, l.Spacing, l.Padding) = (true, 14, (Side, Side, Side, 26)));
        // The height follows the content, so the 600 above is only a start: the sheet changes size
        // as goals and rows come and go.
        sheet.SceneObject.AddComponent<SizeFitter>(static f => f.FitsHeight = true);
        (var title, page.LevelName, page.Number) = AddTitle(sheet);
        AddGoals(sheet, page);

        var resume = sheet.Push("Resume", Skin.Primary, PushButton.Large, "play", InputType.pause).Sized(height: PushButton.Large);
        sheet.SceneObject.AddComponent<FocusScope>(f => f.First = resume);
        var ways = AddRow(sheet);
        page.RideButtons = ways.SceneObject;
        page.CheckpointButton = AddButton(ways, "Checkpoint", "flag", page.OnCheckpointButtonClicked, InputType.checkpoint).SceneObject;
        page.RestartButton = AddButton(ways, "Restart", "restart", page.OnRestartButtonClicked, InputType.restart).SceneObject;
        var skip = AddRow(sheet);
        // The whole row is kept, not just its button, so that hiding it leaves no empty row
        // behind.
        page.SkipButton = skip.SceneObject;
        AddButton(skip, "Skip level", CallAdsManager.HasRewards ? "ad" : "next", page.OnSkipPressed);
        var others = AddRow(sheet);
        // These fields must be set before PauseButtonsUI runs OnCreate, which adds the listeners
        // to its buttons. That is why Settings, Menu and Quit get no click action here. Settings
        // is sized a second time to take a share of 1.2 against 1 for each of the others.
        canvas.SceneObject.AddComponent<PauseButtonsUI>(p =>
        {
            (p.Sheet, p.Veil, p.Title, p.resumeButton, p.defaultFirstSelected) = (sheet.SceneObject, veil.SceneObject, title, resume, resume);
            (p.settingsButton, p.menuButton, p.quitButton) = (AddButton(others, "Settings", "gear").Sized(1, PushButton.Normal, share: 1.2f),
                AddButton(others, "Menu", "garage"), AddButton(others, "Quit", "door"));
        });
    }

    static (Text, Text, Sign) AddTitle(RectTransform sheet)
    {
        var head = sheet.NewChild("Title").Sized(height: 54);
        head.Box("Bar", new BoxStyle(Palette.Coral) { Radius = 3 }).Left(10, 7, 38).Transform.LocalRotation = Rotations.Euler(0, 0, -9);
        // The plate at the right takes 6 + 56 = 62, so an inset of 74 leaves a gap of 12 between
        // it and the level's name.
        var level = head.Say("", 20, FontWeight.SemiBold, 1, Palette.Quiet).Over(left: 200, right: 74);
        // A long name may shrink from 20 down to 14.
        level.LeastSize = 14;
        return (head.Shout("", 42).Over(left: 32), level, head.Plate("", 40).Right(6, 56, 40));
    }

    static void AddGoals(RectTransform sheet, InGameUI_Pause page)
    {
        // Four rows of 42 and the insets of 10 above and below make 188. Another row needs the
        // factor raised as well.
        var goals = sheet.Box("Goals", Skin.Well with { Radius = 20 }).Sized(height: 4 * RowHeight + 20).Rect();
        var rows = goals.Column(0).Fill(18, 10, 16, 10);
        var won = rows.NewChild("Won").Sized(height: RowHeight);
        won.Say("Stars", 18, FontWeight.SemiBold).Over(left: 72);
        won.Icon("medal").Left(14, 28, 28);
        var stars = won.Row(4, 1);
        page.requirementParent = goals.SceneObject;
        (page.starSprite, page.completedStarSprite) = (Icons.Get("star-to-win"), Icons.Get("star"));
        // The icon given here only holds the place, since SetTexts sets sprite and colour of each
        // image whenever the page opens.
        page.starImages = [.. Enumerable.Range(0, 3).Select(_ => stars.Icon("star").Sized(28, 28))];
        page.starRequirement2 = AddGoal(rows, 2);
        page.starRequirement3 = AddGoal(rows, 3);
        var boxes = rows.NewChild("Boxes").Sized(height: RowHeight);
        boxes.Icon("money-box").Left(13, 30, 30);
        boxes.Say("Money boxes", 18, FontWeight.SemiBold).Over(left: 72);
        page.secretCollectibleText = boxes.Say("", 19, FontWeight.Bold, 1).Over();
    }

    /// <summary>
    /// Returns the text beside the stars, which SetTexts fills with the target time. The icons
    /// overlap by 3, so three of them take 3 * 21 - 2 * 3 = 57 and fit into the 60 set aside.
    /// </summary>
    static Text AddGoal(RectTransform rows, int stars)
    {
        var row = rows.NewChild("Goal").Sized(height: RowHeight);
        var icons = row.Row(-3, 0.5f).Left(-2, 60, 24);
        for (var i = 0; i < stars; i++) icons.Icon("star").Sized(21, 21);
        return row.Say("", 18, FontWeight.SemiBold).Over(left: 72);
    }

    static RectTransform AddRow(RectTransform sheet) => sheet.NewChild<LinearLayout>("Row", static l => l.Spacing = 12).Sized(height: PushButton.Normal).Rect();

    /// <summary>
    /// Without a click action the caller has to add the listener. Equal shares divide a row evenly,
    /// and a button alone in its row fills it.
    /// </summary>
    static GenericButton AddButton(RectTransform row, string caption, string icon, Action? click = null, InputType key = InputType.none)
    {
        var button = row.Push(caption, Skin.Secondary, PushButton.Normal, icon, key).Sized(1, PushButton.Normal, share: 1);
        if (click is not null) button.AddListener(click);
        return button;
    }
}
