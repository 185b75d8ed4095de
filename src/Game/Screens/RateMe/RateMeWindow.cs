/*
 * Gives the popup system a template whose Build lays out stars, text and three buttons, then hands
 * the buttons to RateMePopupContent, which turns presses into answers.
 */
namespace Brackenride;

/// <summary>Lays out the question for a rating.</summary>
static class RateMeWindow
{
    /// <summary>
    /// The type is the same one RateMePopupController asks for when it opens the window.
    /// </summary>
    public static CustomContentSettings Settings { get; } = new(CustomContentType.RateMe, new Template("Rate me", Build))
        { Title = "Enjoying the ride?", Style = GenericPopupUI.Style.Reward, WindowSizePercentage = new Vector2(0.5f, 0.58f) };

    static void Build(SceneObject content)
    {
        var root = (RectTransform)content.Transform;
        var stars = root.Spot(radius: 22).AcrossTop(0, 150);
        var row = stars.Rect().Row(8, 0.5f);
        for (var i = 0; i < 5; i++) row.Icon("star").Sized(64, 64);
        root.Tell("A few stars in the store help others to find the game.", align: 0.5f).AcrossTop(166, 50);
        var yes = root.Push("Rate the game", Skin.Reward).AcrossBottom(62, PushButton.Normal, 90, 90);
        var answers = root.NewChild<LinearLayout>("Others", static l => l.Spacing = Skin.Gap).AcrossBottom(0, PushButton.Small, 90, 90).Rect();
        // Equal shares give both answers the same width.
        var (no, never) = (answers.Quiet("Later").Sized(share: 1, height: PushButton.Small), answers.Quiet("Never").Sized(share: 1, height: PushButton.Small));
        // The buttons must be in place before the component's OnCreate, which adds listeners to
        // them.
        content.AddComponent<RateMePopupContent>(c => (c.yesButton, c.noButton, c.neverButton) = (yes, no, never));
    }

    /// <summary>
    /// Opens the real popup and leaves the page itself empty. TryOpenRateMe's conditions are passed
    /// over, but the answers are still written to the preferences.
    /// </summary>
    [PageSample("rate-me", SamplePlace.Garage)]
    static void Show(RectTransform _) => RateMePopupController.OpenRateMePopUp();
}
