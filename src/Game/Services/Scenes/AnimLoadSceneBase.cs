namespace Brackenride;

/// <summary>A picture that moves while a scene is loaded.</summary>
public abstract class AnimLoadSceneBase : Component
{
    /// <summary>The load begins when it calls back.</summary>
    public virtual void BeforeLoad(string sceneName, Action onComplete) => onComplete();

    public abstract void StartLoad(string sceneName);

    /// <param name="progress">0 to 1.</param>
    public virtual void UpdateLoad(float progress) { }

    /// <summary>The new scene is there. The player gets it when this calls back.</summary>
    public abstract void EndLoad(string sceneName, Action onComplete);

    public void SetupDefault() => SceneObject.SetActive(false);
}
