/*
 * Covers a scene change with a dark sheet that bears the scene's name. LoadSceneManager keeps one
 * such picture and uses it again, so StartLoad has to undo what the last EndLoad left behind.
 */
namespace Brackenride;

/// <summary>The scene's name on a dark sheet, which fades when the scene is there.</summary>
public sealed class AnimLoadSceneDemo : AnimLoadSceneBase
{
    const float SecondsBeforeFade = 1, FadeSeconds = 0.5f;

    public CanvasGroup panelCanvas = null!;
    public Text sceneText = null!;

    public static Template Template { get; } = new(nameof(AnimLoadSceneDemo), static root =>
    {
        var sheet = ((RectTransform)root.Transform).Fill();
        sheet.SceneObject.AddComponent<Panel>(static p => p.Color = Colors.Rgba(0x10131A));
        var group = sheet.SceneObject.AddComponent<CanvasGroup>();
        var text = sheet.NewChild<Text>("Scene", static t => (t.Size, t.Alignment) = (32, new Vector2(0.5f)));
        text.Rect().Fill();
        root.AddComponent<AnimLoadSceneDemo>(a => (a.panelCanvas, a.sceneText) = (group, text));
    });

    public override void StartLoad(string sceneName)
    {
        // The last fade ended at alpha 0 with the object switched off, so both are set back.
        SceneObject.SetActive(true);
        (sceneText.Value, panelCanvas.Alpha) = (sceneName, 1);
    }

    public override void EndLoad(string sceneName, Action onComplete) => TweenShortcuts.TweenDelay(SecondsBeforeFade, () =>
        TweenShortcuts.TweenChangeAlphaCanvasGroup(panelCanvas, 0, FadeSeconds, start: 1).Then(() =>
        {
            // The sheet goes first, so whoever onComplete tells finds it already hidden, about 1.5
            // seconds after EndLoad.
            SceneObject.SetActive(false);
            onComplete();
        }));
}
