namespace Brackenride;

/// <summary>What is there from the first picture on, and loads all else. It is small, so that the player sees something at once.</summary>
static class LaunchScene
{
    public static SceneController Build()
    {
        LoadingPage.Build();
        return new SceneObject("Scenes").AddComponent<SceneController>();
    }
}
