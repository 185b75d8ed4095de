/*
 * Builds the level map's page as an inactive tree and hands its parts to the LevelSelectionUI that
 * runs it. Build sets the measures, then adds the scrolling row of levels, the head with title and
 * totals, and the bar that starts the chosen level. Texts and cards get their content later, when
 * the page is switched on. Show does the same with made-up progress.
 */
using InputType = Brackenride.InputManager.InputType;

namespace Brackenride;

/// <summary>Lays out the level map.</summary>
static class MapPage
{
    /// <summary>The map lies between title and chosen level. Its ends come free of the bar of places, below which it goes through.</summary>
    const float Top = 76, Bottom = 122, End = 262;

    /// <summary>Units by which the way lies below the middle.</summary>
    const float Depth = 38;

    public static SceneObject Build(RectTransform layer)
    {
        // Inactive until its fields are set: the map's OnCreate and OnEnable use the scroll view,
        // rows, title bar and level info without a null check.
        var page = layer.NewChild("Levels", active: false).Fill();
        var map = page.SceneObject.AddComponent<LevelSelectionUI>();
        map.Focus = page.SceneObject.AddComponent<FocusScope>();
        map.DistanceBetweenLevelButtons = 36;
        map.heightOfButton = 206;
        // LayOut uses this at both ends: the first level stands at 262, and as much is added after
        // the last one.
        map.startOfRectOffset = End;
        AddRow(page, map);
        // Needs the two level rows from AddRow as parents, and must come before LayOut, which only
        // trims this pool to the number of levels.
        map.MakeButtons();
        AddHead(page, map);
        AddStart(page, map);
        return page.SceneObject;
    }

    static void AddRow(RectTransform page, LevelSelectionUI map)
    {
        var view = page.NewChild<RectMask>("Map").Over(0, Top, 0, Bottom).Rect();
        // Something has to catch the hand that pulls between the levels.
        view.SceneObject.AddComponent<Panel>(static p => p.Style = new BoxStyle(Vector4.Zero));
        var content = view.NewChild("Way").Middle(1000, 0, 0, -Depth);
        // Doesn't follow the selection, as SelectLevelWithIndex itself brings the chosen level to
        // the middle.
        map.Scroll = view.SceneObject.AddComponent<ScrollView>(
            s => (s.Content, s.IsHorizontal, s.IsVertical, s.FollowsSelection) = (content, true, false, false));
        map.WayAhead = content.NewChild<Kerb>("Way ahead", static k => (k.Stone, k.Color) = (20, new Vector4(0.4f, 0.44f, 0.56f, 1)));
        map.Way = content.NewChild<Kerb>("Way", static k => k.Stone = 20);
        map.rewardParent = content.NewChild("Chests").Fill();
        map.bonusLevelParent = content.NewChild("Bonus levels").Fill();
        map.normalLevelParent = content.NewChild("Levels").Fill();
    }

    static void AddHead(RectTransform page, LevelSelectionUI map)
    {
        var title = page.Title("");
        // The page is still inactive here, so the search has to include inactive texts.
        map.titleBar = title.SceneObject.AddComponent<TitleBar>(t => (t.group, t.textTitle) =
            (title.SceneObject.AddComponent<CanvasGroup>(), title.GetComponentInChildren<Text>(includeInactive: true)!));
        var totals = page.Glass("Totals", 18).TopRight(Skin.Margin, Skin.Margin, 236, 48);
        var row = totals.Row(8, 0.5f);
        row.Icon("star").Sized(28, 28);
        var stars = row.Say("", 19, FontWeight.Bold);
        row.NewChild("Space").Sized(6, 10);
        row.Icon("money-box").Sized(28, 28);
        var boxes = row.Say("", 19, FontWeight.Bold);
        totals.SceneObject.AddComponent<MapTotals>(t => (t.Stars, t.MoneyBoxes) = (stars, boxes));
    }

    static void AddStart(RectTransform page, LevelSelectionUI map)
    {
        var bar = page.Glass("Chosen level", Skin.SheetRadius).BottomRight(Skin.Margin, Skin.Margin, 640, 98).Enters(0, -32, 0.1f);
        var plate = bar.Plate("12", 50).TopLeft(22, 24, 70, 50);
        var name = bar.Shout("", 30).TopLeft(108, 15, 226, 38);
        name.LeastSize = 18;
        var boxes = bar.Row(7).TopLeft(108, 55, 226, 26);
        boxes.Icon("money-box").Sized(24, 24);
        var count = boxes.Say("", 17, FontWeight.SemiBold, color: Palette.Quiet);
        // The whole row goes in as MoneyBoxes, so icon and count vanish together on a level
        // without any.
        map.LevelInfo = bar.SceneObject.AddComponent<LevelSelectionContinueInfoButton>(i =>
            (i.LevelCode, i.LevelNameText, i.MoneyBoxes, i.SecretCollectiblesText) = (plate, name, boxes.SceneObject, count));
        // ContextMenu passes on the decline key while the map is open, which leaves it to this
        // button.
        page.Quiet("Back", key: InputType.decline).BottomLeft(MenuFrame.Left, Skin.Margin, 120, PushButton.Small).AddListener(map.OnBackButtonPressed);
        bar.Push("Ride", Skin.Primary, PushButton.Large, "play", InputType.accept).Right(11, 290, PushButton.Large).AddListener(map.LoadLevelWithCurrentIndex);
    }

    [PageSample("map", SamplePlace.Valley)]
    static void Show(RectTransform page)
    {
        var levels = LevelDataManager.Instance;
        levels.List(LevelDataBaker.GetLevelDataFromJson());
        // Zip stops at the shorter list, so at most the first eleven normal levels get stars.
        foreach (var (level, stars) in levels.NormalLevels.Zip([3, 2, 3, 3, 1, 3, 3, 2, 3, 3, 1])) levels.SetStarsFromLevel(level.ID, stars);
        PlayerPrefsHelper.LastLevelOpened = levels.GetIndexFromOrderNumber(11);
        LocalDataManager.Instance.LevelProgressRewardsClaimed = new() { [1] = true, [2] = true, [3] = true, [4] = true };
        // Comes last, because OnEnable reads the last level, the stars and the claimed chests.
        Build(page).SetActive(true);
    }
}
