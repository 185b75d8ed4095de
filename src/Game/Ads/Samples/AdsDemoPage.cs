/*
 * Builds the pages from the same parts: a sheet with a title, a grid of buttons, and a component
 * on the sheet that does the work. The buttons get their clicks in one of two ways. Either the
 * action is handed over with the caption, or the button only gets a name, by which the component
 * finds it through SampleButtons.Bind in its OnStart. Names here and there must therefore agree.
 */
namespace Brackenride;

/// <summary>Lays out the pages on which ads are tried out. They need the sample ads: <c>--page ads-demo --sample-ads</c>.</summary>
static class AdsDemoPage
{
    const int Columns = 3, RowHeight = 72;

    [PageSample("ads-demo")]
    static void ShowAds(RectTransform page)
    {
        // Eleven buttons in three columns need four rows. The number isn't derived from the
        // buttons, so it has to grow with them.
        var sheet = AddSheet(page, "Ads", rows: 4);
        var demo = sheet.SceneObject.AddComponent<AdsDemoUI>(d =>
        {
            d.interstitialPosInput = sheet.Field("Interstitial", "Interstitial: place or group").TopLeft(300, 28, 310, 52);
            d.rewardPosInput = sheet.Field("Reward", "Place of the reward").TopLeft(626, 28, 310, 52);
            d.mrecTargetObject = page.NewChild("Rectangle").Bottom(130, 0, 0).SceneObject;
        });
        AddButtons(sheet, demo.Buttons);
    }

    [PageSample("native-ads")]
    static void ShowNativeAds(RectTransform page)
    {
        // Ties the scene name that SampleAd loads from its GoToAdsScene button to the page with
        // the small ads.
        PagePreview.Register(SampleAd.NextScene, PageSample.Find("small-native-ads")!);
        var sheet = AddSheet(page, "Native ads", rows: 2);
        AddButtons(sheet, ("BtnShowMultipleAds", "All at once"), ("BtnShowSequence", "One after the other"), ("BtnShowSingleAd", "One, transparent"),
            ("BtnReloadAd", "Load again"), ("BtnInspector", "Inspector"), ("GoToAdsScene", "Small ads"));
        sheet.SceneObject.AddComponent<SampleAd>();
    }

    /// <summary>They are loaded on the page before.</summary>
    [PageSample("small-native-ads")]
    static void ShowSmallNativeAds(RectTransform page)
    {
        var sheet = AddSheet(page, "Small ads", rows: 2);
        AddButtons(sheet, ("BtnShowBanner", "Show banner"), ("BtnHideBanner", "Hide banner"), ("BtnHideOverlay", "Close overlay"),
            ("BtnShowOverlay", "Show overlay"), ("BtnCount", "Expand banner"));
        // When it starts, it binds the buttons by name and writes "Count: 0" over the caption of
        // BtnCount.
        sheet.SceneObject.AddComponent<AdsController2>();
    }

    [PageSample("overlay-ad")]
    static void ShowOverlay(RectTransform page)
    {
        var sheet = AddSheet(page, "Overlay", rows: 1);
        var place = page.Box("Place", Skin.Card).Middle(300, 250, 0, -120);
        place.CatchesPointer = true;
        place.Rect().Say("Drag me: the ad comes here", 17, align: 0.5f).Over();
        var test = sheet.SceneObject.AddComponent<TestMonet>(t => t.trans = place.SceneObject.AddComponent<UIDragHandler>());
        AddButtons(sheet, [("Load", test.LoadAds), ("Show", test.ShowAds), ("Close", test.HideAds)]);
    }

    static RectTransform AddSheet(RectTransform page, string title, int rows)
    {
        page.Hills();
        // The 132 hold the title and the margins, so one row gives a height of 204 and four give
        // 420.
        var sheet = page.Glass("Sheet", Skin.SheetRadius).Top(36, 964, 132 + rows * RowHeight);
        sheet.Shout(title, 40).TopLeft(32, 28, 300, 52);
        return sheet;
    }

    static void AddButtons(RectTransform sheet, (string Caption, Action Click)[] buttons)
    {
        for (var i = 0; i < buttons.Length; i++) AddButton(sheet, i, buttons[i].Caption).AddListener(buttons[i].Click);
    }

    /// <param name="buttons">Whoever works them knows them by their names.</param>
    static void AddButtons(RectTransform sheet, params (string Name, string Caption)[] buttons)
    {
        for (var i = 0; i < buttons.Length; i++) AddButton(sheet, i, buttons[i].Caption).SceneObject.Name = buttons[i].Name;
    }

    /// <summary>
    /// Fills the grid row by row. Place 4 is in column 1 of row 1, at 28 + 306 = 334 from the left
    /// and 108 + 72 = 180 from the top. A width of 296 in steps of 306 leaves a gap of 10.
    /// </summary>
    static GenericButton AddButton(RectTransform sheet, int place, string caption) =>
        sheet.Push(caption, Skin.Secondary).TopLeft(28 + place % Columns * 306, 108 + place / Columns * RowHeight, 296, PushButton.Normal);
}
