namespace Brackenride;

/// <summary>Puts the game's scenes in place and starts it.</summary>
public static class GameStart
{
    /// <summary>The whole game. A new player finds himself in the first level, others in the menu.</summary>
    public static void Play()
    {
        Display.IsFullScreen = PlayerPrefsHelper.UseFullscreen;
        var scenes = Launch(ControllersScene.Build);
        RaceLink.Open();
        scenes.StartGame();
    }

    /// <summary>The test mode: one level on its own, without splash, menu and catalogue. Nothing is won in it. A scripted rider can take the keys.</summary>
    public static void PlayLevel(int levelNumber, RiderStyle? rider = null) =>
        Launch(() => ControllersScene.BuildForTestMode(rider)).StartRoutine(LoadLevel(levelNumber));

    static SceneController Launch(Action buildControllers)
    {
        Scenes.Register(ControllersScene.Name, buildControllers, ControllersScene.BuildIndex, isMadeAside: true);
        Scenes.Register(MenuScene.Name, MenuScene.Build, MenuScene.BuildIndex, isMadeAside: true);
        LevelScenes.Register();
        SideScenes.Register();
        Layers.SetCollisions();
        MainThreadDispatcher.Bootstrap();
        return LaunchScene.Build();
    }

    static IEnumerator<Wait?> LoadLevel(int levelNumber)
    {
        yield return Wait.For(Scenes.Load(ControllersScene.Name, SceneLoad.Single));
        SceneController.Instance.LoadLevel(levelNumber);
        LevelController.Instance.DEBUG_SECOND_ROUND = LevelDataManager.IsSecondRoundLevel(levelNumber);
    }
}
