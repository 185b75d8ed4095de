namespace Brackenride;

/// <summary>Remembers which scene a sample page was left for, so that one can go back to it.</summary>
public static class SceneHistory
{
    static string _lastScene = "";

    public static void LoadScene(string sceneName)
    {
        Statics.ResetWithHost(static () => _lastScene = "");
        _lastScene = Scenes.Active.Name;
        Scenes.Load(sceneName, SceneLoad.Single);
    }

    public static void LoadLastScene()
    {
        if (_lastScene == "") Log.Warning("⚠️ No previous scene to go back to!");
        else Scenes.Load(_lastScene, SceneLoad.Single);
    }
}
