namespace Brackenride;

/// <summary>A first page that fills its bar and then leads to a scene.</summary>
public class BasicSplash : Component
{
    const float LoadDuration = 12, SecondsToFill = 0.2f, SecondsToStay = 3, SecondsOfDots = 5, SecondsPerDot = 0.5f;

    public string sceneName = "";
    public SplashBar Bar = null!;

    /// <summary>For a load that nobody can measure: dots in place of its messages tell that something happens.</summary>
    public IEnumerator<Wait?> ShowLoadingText()
    {
        for (var i = 0; i < SecondsOfDots / SecondsPerDot; i++)
        {
            Bar.loadingText.Value = "Loading" + new string('.', i % 4);
            yield return Wait.Seconds(SecondsPerDot);
        }
    }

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
