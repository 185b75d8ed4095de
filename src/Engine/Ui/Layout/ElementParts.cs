namespace Brackenride.Engine;

/// <summary>The components of one element for which drawing and pointer ask in every frame, looked up whenever some come or go.</summary>
sealed class ElementParts
{
    int _version = -1;

    public CanvasGroup? Group { get; private set; }

    public RectMask? Mask { get; private set; }

    /// <summary>Graphics and particles, each drawn over the one before.</summary>
    public Component[] Drawn { get; private set; } = [];

    public bool CatchesPointerAt(Vector2 point)
    {
        foreach (var component in Drawn)
            if (component is Graphic { CatchesPointer: true, Enabled: true } graphic && graphic.IsSolidAt(point)) return true;
        return false;
    }

    public void Follow(SceneObject element)
    {
        if (_version == element.ComponentsVersion) return;
        _version = element.ComponentsVersion;
        Group = element.GetComponent<CanvasGroup>();
        Mask = element.GetComponent<RectMask>();
        Drawn = [.. element.ComponentList.Where(static c => c is Graphic or ParticleSystem)];
    }
}
