/*
 * Builds the notices once on a canvas of their own and wires them to the components that run them.
 * Build adds the window for a missing ad, the countdown before a break, and the place for overlays
 * after full-screen ads. AddNotReady and AddBreak each create hidden parts and return the
 * component that holds them, so the two page samples can use the same layout and merely switch it
 * on.
 */
using InputType = Brackenride.InputManager.InputType;

namespace Brackenride;

/// <summary>Lays out what the player is told about ads, wherever he is: that one comes in a moment, and that there is none.</summary>
static class AdNotices
{
    public static void Build()
    {
        var canvas = PageLayer.Rewards.NewCanvas("Ad notices");
        // The canvas must outlive scene changes, because the notices are needed wherever the
        // player is.
        canvas.SceneObject.KeepAcrossLoads();
        AddNotReady(canvas.Rect);
        AddBreak(canvas.Rect);
        // This empty rectangle of 300 by 250 only marks where an overlay goes; the controller gets
        // it as ONAPos.
        var overlay = canvas.Rect.NewChild("Place for overlays").BottomLeft(24, 24, 300, 250);
        overlay.SceneObject.AddComponent<OverlayAfterFullScreenAdsController>(c => c.ONAPos = overlay);
    }

    [PageSample("ad-not-ready", SamplePlace.Garage)]
    static void ShowNotReady(RectTransform page) => AddNotReady(page).parent.SetActive(true);

    [PageSample("ad-break", SamplePlace.Level)]
    static void ShowBreak(RectTransform page)
    {
        // Nothing counts down in a sample, so a moment is set by hand: 2 seconds left and the bar
        // at 0.7.
        var notice = AddBreak(page);
        notice.content.SetActive(true);
        (notice._timeTxt.Value, notice._fillCountDown.Share) = ("2", 0.7f);
    }

    static RewardNotReady AddNotReady(RectTransform page)
    {
        var root = page.NewChild("No ad", active: false).Fill();
        // The negative insets push the dimming 3000 units past each edge of the page, and it
        // catches the pointer so that clicks don't reach what lies beneath.
        root.Box("Dim", new BoxStyle(Skin.Dim with { W = 0.75f })).Over(-3000, -3000, -3000, -3000).CatchesPointer = true;
        var window = root.Box("Window", Skin.Window).Middle(480, 300).Rect();
        window.Icon("ad").Top(34, 72, 72);
        window.Shout("No ad available", 30, 0.5f).AcrossTop(116, 40);
        window.Tell("Try again in a moment.", align: 0.5f).AcrossTop(158, 30);
        var close = window.Push("Ok", Skin.Primary, 64, key: InputType.accept).Bottom(28, 240, 64);
        // Sits on the hidden root, with the Ok button as the first to get the focus.
        root.SceneObject.AddComponent<FocusScope>(f => f.First = close);
        // The component goes on the page and not on the root, which starts inactive and is what
        // gets switched on and off.
        return page.SceneObject.AddComponent<RewardNotReady>(notice =>
        {
            (notice.parent, notice.content) = (root.SceneObject, window);
            close.AddListener(notice.Hide);
        });
    }

    static BreakAdsUI AddBreak(RectTransform page)
    {
        var pill = page.Box("Break", Skin.Glass with { Radius = 26 }).Top(84, 196, 52).Rect();
        pill.Icon("ad").Left(18, 26, 26, 3);
        pill.Say("A short ad in", 16, FontWeight.SemiBold).Over(left: 54, bottom: 8);
        // Starts empty; the text and the bar are handed to BreakAdsUI below as _timeTxt and
        // _fillCountDown.
        var seconds = pill.Say("", 20, FontWeight.Bold, 1, Palette.Gold).Over(right: 18, bottom: 8);
        var time = pill.Progress(1, Palette.Gold, 5).AcrossBottom(8, 5, 20, 20);
        pill.SceneObject.SetActive(false);
        return page.SceneObject.AddComponent<BreakAdsUI>(n => (n.content, n._timeTxt, n._fillCountDown) = (pill.SceneObject, seconds, time));
    }
}
