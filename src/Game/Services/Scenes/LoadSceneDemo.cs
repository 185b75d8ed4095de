namespace Brackenride;

/// <summary>Shows how <see cref="LoadSceneManager"/> is used: L loads a scene behind the usual picture.</summary>
public sealed class LoadSceneDemo : Component
{
    public string sceneName = "";

    protected override void OnUpdate()
    {
        if (InputSystem.Keyboard?.WasPressed("l") == true)
            LoadSceneManager.Instance.LoadScene(sceneName, loadSceneType: LoadSceneManager.LoadType.LoadSceneAnim);
    }
}
