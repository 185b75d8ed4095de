namespace Brackenride;

/// <summary>Puts windows on pages through which players see prizes on the <see cref="WorldSpacePreview"/>. There is one at a time.</summary>
public sealed class RenderTextureHandler : Component
{
    Texture? _renderTexture;
    RenderTextureScreenUI? _currentSpawnedWindow;

    public static RenderTextureHandler? Instance { get => field.IfExists(); private set; }

    internal WorldSpacePreview worldObjects = null!;

    /// <summary>Shows rewards in an element, where the player can also turn them.</summary>
    public void SetAccordingToRewardData(IReadOnlyList<RewardData> rewards, RectTransform target)
    {
        DestroyCurrentRenderTexture();
        CreateRenderTextureWindow(target);
        worldObjects.SetRotationTarget(target);
        worldObjects.SetAccordingToRewardData(rewards);
    }

    /// <summary>Shows what was put on the stage before.</summary>
    /// <param name="rotationTarget">Where the player can turn it, if he may.</param>
    public void SetWorldObjectState(WorldSpacePreview.ObjectWorldState state, bool canBeRotated, RectTransform? rotationTarget)
    {
        worldObjects.SetRotationTarget(rotationTarget);
        worldObjects.SetWorldObjectState(state, canBeRotated2D: canBeRotated);
    }

    /// <summary>Fills the element, whose size must be known by now.</summary>
    /// <param name="useAspectRatio">The window is only as wide as a picture of this size, which has exactly so many points.</param>
    public RectTransform CreateRenderTextureWindow(RectTransform parent, bool useAspectRatio = false, int width = 0, int height = 0)
    {
        var window = parent.NewChild("Window").Fill();
        var image = window.Photo(null, 0).Over();
        _currentSpawnedWindow = window.SceneObject.AddComponent<RenderTextureScreenUI>();
        if (useAspectRatio) _currentSpawnedWindow.ForceSetResolution(width, height);
        _renderTexture?.Destroy();
        _renderTexture = null;
        UiLayout.Now(parent);
        var pixels = useAspectRatio ? new Vector2(width, height) : parent.Size * (parent.GetComponentInParent<Canvas>()?.Scale ?? 1);
        if (pixels.X >= 1 && pixels.Y >= 1)
        {
            worldObjects.Camera.Target = _renderTexture = Texture.ForCamera("prize", (int)pixels.X, (int)pixels.Y);
            image.Sprite = new Sprite(_renderTexture);
        }
        return image.Rect();
    }

    public void DestroyCurrentRenderTexture()
    {
        if (_currentSpawnedWindow.IfExists() is not { } window) return;
        worldObjects.OnClosed();
        window.SceneObject.DestroyNow();
    }

    /// <summary>A window that closes may have a follower already.</summary>
    public void OnRenderTextureClosed(RenderTextureScreenUI window)
    {
        if (window == _currentSpawnedWindow) worldObjects.OnClosed();
    }

    protected override void OnCreate()
    {
        Instance = this;
        Statics.ResetWithHost(static () => Instance = null);
        worldObjects = new SceneObject("Prize stage", Transform).AddComponent<WorldSpacePreview>();
    }
}
