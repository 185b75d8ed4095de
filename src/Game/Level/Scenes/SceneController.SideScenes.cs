namespace Brackenride;

// Scenes that come in on top of all others. The game does without them; they are for whoever wants to show more than a level.
public sealed partial class SceneController
{
    SceneOperation? _celebration;

    /// <summary>A start at nightfall for two riders, with a camera that looks at it.</summary>
    public void LoadPvpScene() => Scenes.Load(SideScenes.Versus);

    /// <summary>Paper rains over whatever there is to be seen.</summary>
    public void LoadEndCelebrationScene() => _celebration ??= Scenes.Load(SideScenes.CelebrationIndex);

    public void UnLoadEndCelebrationScene()
    {
        if (_celebration is null) return;
        Scenes.Undo(_celebration);
        _celebration = null;
    }

    /// <summary>Lifts the loading page once such a scene is there.</summary>
    public void OnEventLoaded() => ToggleLoadingScreen(false);
}
