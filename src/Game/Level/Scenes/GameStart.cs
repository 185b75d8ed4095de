namespace Brackenride;

/// <summary>Puts the game's scenes in place and starts it.</summary>
public static class GameStart
{
    /// <summary>The test mode: one level on its own, without splash, menu and catalogue. The goal starts it anew. A scripted rider can take the keys.</summary>
    public static void PlayLevel(int levelNumber, RiderStyle? rider = null)
    {
        Scenes.Register(ControllersScene.Name, () => ControllersScene.BuildForTestMode(rider), ControllersScene.BuildIndex);
        LevelScenes.Register();
        Layers.SetCollisions();
        MainThreadDispatcher.Bootstrap();
        new SceneObject("Scenes").AddComponent<SceneController>().StartRoutine(LoadLevel(levelNumber));
    }

    static IEnumerator<Wait?> LoadLevel(int levelNumber)
    {
        yield return Wait.For(Scenes.Load(ControllersScene.Name, SceneLoad.Single));
        SceneController.Instance.LoadLevel(levelNumber);
        LevelController.Instance.SetLevelIndex(levelNumber);
        LevelController.Instance.DEBUG_SECOND_ROUND = LevelDataManager.IsSecondRoundLevel(levelNumber);
    }
}
