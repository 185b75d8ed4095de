/*
 * Runs two sequences over one cover. LoadScene puts the cover up and starts Load, which waits,
 * loads the scene by name and then sees to the menu's music. Init, unless told to ignore the
 * start, puts the same cover up and starts Hide, which takes it away.
 */
namespace Brackenride;

/// <summary>Covers the page while another scene comes, and leaves when that scene has one of its own.</summary>
public sealed class LoadingScene : SingletonMono<LoadingScene>
{
    const float SecondsBeforeLoad = 0.5f, SecondsToStay = 1, FadeSeconds = 0.3f;

    public string menu = MenuScene.Name, gameplay = "";
    public SceneObject content = null!;
    public Image fade = null!;

    /// <summary>Doesn't cover the scene that it is in.</summary>
    public bool ignoreStart;

    Routine? _load;

    public void LoadMenu() => LoadScene(menu);

    public void LoadGame() => LoadScene(gameplay);

    public void LoadScene(string sceneName)
    {
        LogHelper.CheckPoint("load scene " + sceneName);
        Cover();
        // A second call within the half second before the load stops the first, so only the last
        // scene asked for is loaded.
        StopRoutine(_load);
        _load = StartRoutine(Load(sceneName));
    }

    public IEnumerator<Wait?> Hide()
    {
        yield return Wait.Seconds(SecondsToStay);
        TweenShortcuts.TweenChangeAlphaImage(fade, 1, FadeSeconds, isUsingUnscaleTime: true);
        yield return Wait.RealSeconds(FadeSeconds);
        content.SetActive(false);
        fade.SceneObject.SetActive(false);
    }

    protected override void Init()
    {
        if (ignoreStart) return;
        Cover();
        StartRoutine(Hide());
    }

    void Cover()
    {
        content.SetActive(true);
        // Hide leaves fade at alpha 1, so without this a second cover would begin opaque.
        Master.ChangeAlpha(fade, 0);
        fade.SceneObject.SetActive(true);
    }

    IEnumerator<Wait?> Load(string sceneName)
    {
        yield return Wait.RealSeconds(SecondsBeforeLoad);
        yield return Wait.For(Engine.Scenes.Load(sceneName, SceneLoad.Single));
        if (sceneName != menu) AudioController.Instance?.StopBGMMenu();
    }
}
