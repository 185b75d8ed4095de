namespace Brackenride;

/// <summary>A first page that fills its bar and then leads to a scene.</summary>
public class BasicSplash : Component
{
    const float LoadDuration = 12, SecondsToFill = 0.2f, SecondsToStay = 3;

    public string sceneName = "";
    public SplashBar Bar = null!;

    /// <summary>The bar is full.</summary>
    protected virtual void CompleteLoad() =>
        TweenShortcuts.TweenDelay(SecondsToStay, () => Engine.Scenes.Load(sceneName, SceneLoad.Single), isUsingUnscaleTime: true);

    protected override void OnStart() => StartRoutine(Load());

    IEnumerator<Wait?> Load()
    {
        yield return Wait.For(StartRoutine(Bar.Fill(LoadDuration)));
        Bar.Complete("Starting game", SecondsToFill);
        yield return Wait.Seconds(SecondsToFill);
        CompleteLoad();
    }
}
