namespace Brackenride;

/// <summary>Lays out the pages on which ads are tried out. They need the sample ads: <c>--page ads-demo --sample-ads</c>.</summary>
static class AdsDemoPage
{
    const int Columns = 3;

    [PageSample("ads-demo")]
    static void ShowAds(RectTransform page)
    {
        var sheet = AddSheet(page, "Ads");
        var demo = sheet.SceneObject.AddComponent<AdsDemoUI>(d =>
        {
            d.interstitialPosInput = sheet.Field("Interstitial", "Place of the interstitial").TopLeft(300, 28, 310, 52);
            d.rewardPosInput = sheet.Field("Reward", "Place of the reward").TopLeft(626, 28, 310, 52);
            d.mrecTargetObject = page.NewChild("Rectangle").Bottom(130, 0, 0).SceneObject;
        });
        AddButtons(sheet, demo.Buttons);
    }

    [PageSample("native-ads")]
    static void ShowNativeAds(RectTransform page)
    {
        var sheet = AddSheet(page, "Native ads");
        AddButtons(sheet, sheet.SceneObject.AddComponent<NativeAdsDemo>().Buttons);
    }

    static RectTransform AddSheet(RectTransform page, string title)
    {
        page.Hills();
        var sheet = page.Glass("Sheet", Skin.SheetRadius).Top(36, 964, 420);
        sheet.Shout(title, 40).TopLeft(32, 28, 300, 52);
        return sheet;
    }

    static void AddButtons(RectTransform sheet, (string Caption, Action Click)[] buttons)
    {
        for (var i = 0; i < buttons.Length; i++)
        {
            var (caption, click) = buttons[i];
            sheet.Push(caption, Skin.Secondary).TopLeft(28 + i % Columns * 306, 108 + i / Columns * 72, 296, PushButton.Normal).AddListener(click);
        }
    }
}
