namespace Brackenride;

/// <summary>A window on a page through which the player sees a prize. When it goes, nobody looks at the stage any more.</summary>
public sealed class RenderTextureScreenUI : Component
{
    protected override void OnDisable() => RenderTextureHandler.Instance?.OnRenderTextureClosed(this);
}
