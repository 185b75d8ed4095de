namespace Brackenride;

/// <summary>A window on a page through which the player sees a prize. When it goes, nobody looks at the stage any more.</summary>
public sealed class RenderTextureScreenUI : Component
{
    /// <summary>Keeps the window in the proportions of its picture, where it doesn't just fill its place.</summary>
    public void ForceSetResolution(int x, int y) => SceneObject.GetOrAddComponent<AspectRatioFitter>().AspectRatio = (float)x / y;

    protected override void OnDisable() => RenderTextureHandler.Instance?.OnRenderTextureClosed(this);
}
