/*
 * Builds the first page in code: Build puts the background, the wordmark, two labels and the bar
 * on a page, and hands back a SplashBar that is wired up but not yet running. Show and
 * ShowCarousel are samples, one with the bar filling, one with four ad cards to swipe.
 */
namespace Brackenride;

/// <summary>Lays out the services' own first page, and what can stand on it.</summary>
static class SplashPage
{
    public static SplashBar Build(RectTransform page)
    {
        page.Hills();
        page.NewChild<Wordmark>("Wordmark").Top(170, 880, 880 / Wordmark.Aspect);
        return page.SceneObject.AddComponent<SplashBar>(bar =>
        {
            bar.loadingText = page.Say("", 20, FontWeight.SemiBold).OverScene().AcrossBottom(62, 30, 220, 300);
            bar.currentProgressTxt = page.Say("0%", 20, FontWeight.Bold, 1).OverScene().AcrossBottom(62, 30, 300, 220);
            bar.loadingBar = page.Progress(0, Palette.Coral, 16).AcrossBottom(40, 16, 220, 220);
        });
    }

    [PageSample("splash")]
    static void Show(RectTransform page)
    {
        var bar = Build(page);
        bar.StartRoutine(bar.Fill(15));
    }

    [PageSample("carousel")]
    static void ShowCarousel(RectTransform page)
    {
        page.Hills();
        var view = page.NewChild<RectMask>("View").Middle(1100, 420).Rect();
        var content = view.NewChild("Content").Left(0, 0, 0);
        for (var i = 0; i < 4; i++)
        {
            // The step of 600 has to match the carousel's pageSize, 600 by default, or it would
            // come to rest between cards.
            var card = content.Box("Page", Skin.Window).Left(250 + 600 * i, 560, 360).Rect();
            SampleAdCard.Fill(card, SampleProduct.Next(), 36);
        }
        view.Box("Touch", new BoxStyle(Vector4.Zero)).Over().CatchesPointer = true;
        view.SceneObject.AddComponent<ContentCarousel>(c => (c.Content, c.autoMove, c.maxRotationAngle) = (content, true, 12));
    }
}
