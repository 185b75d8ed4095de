namespace Brackenride;

/// <summary>The base scene with all that levels share: it is loaded once and stays.</summary>
static class ControllersScene
{
    public const string Name = "Controllers";
    public const int BuildIndex = 1;

    public static void Build(bool isTestMode)
    {
        new SceneObject("Game data").AddComponent<GameData>();
        new SceneObject("Input").AddComponent<InputManager>();
        var run = new SceneObject("Level run");
        run.AddComponent<LevelController>(c => c.DEBUG_TESTAUSTILA = isTestMode);
        if (isTestMode) run.AddComponent<TestRun>();
    }
}
