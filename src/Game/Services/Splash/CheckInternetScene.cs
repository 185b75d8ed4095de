/*
 * Loads the next scene once a network answers. Check hides the popup, then either starts
 * PingServer or, when no network is reported, shows the popup at once. PingServer ends in the load
 * or in the popup, from which a click starts Check again.
 */
namespace Brackenride;

/// <summary>Lets only those on who have a network. The game itself needs none, and never asks.</summary>
public sealed class CheckInternetScene : Component
{
    const float LongestWait = 3;

    /// <summary>The scene behind the gate.</summary>
    const int NextScene = 1;

    /// <summary>Answers without content.</summary>
    public string Endpoint = "https://brackenride.example/generate_204";

    public Button retryButton = null!;
    public SceneObject popupRetry = null!;

    public void Check()
    {
        popupRetry.SetActive(false);
        if (InternetManager.IsInternetAvailable) StartRoutine(PingServer());
        else NoInternet();
    }

    public void NoInternet() => popupRetry.SetActive(true);

    public void OnRetryClick()
    {
        SplashTracking.IsRetryTurnOnInternet = true;
        Check();
    }

    protected override void OnStart()
    {
        retryButton.Clicked.Add(OnRetryClick);
        Check();
    }

    IEnumerator<Wait?> PingServer()
    {
        bool? isThere = null;
        // Real time, so the three seconds run out even while game time stands still.
        var (latest, ping) = (Time.RealNow + LongestWait, StartRoutine(FileLib.DownloadTextIE(Endpoint, (hasWorked, _) => isThere = hasWorked)));
        yield return Wait.Until(() => isThere is not null || Time.RealNow >= latest);
        StopRoutine(ping);
        // Null means that the time ran out without an answer, and counts as no network, like
        // false.
        if (isThere == true) Engine.Scenes.Load(NextScene, SceneLoad.Single);
        else NoInternet();
    }
}
