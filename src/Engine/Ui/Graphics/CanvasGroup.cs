namespace Brackenride.Engine;

/// <summary>Fades or locks an element with all that lies on it.</summary>
public sealed class CanvasGroup : Component
{
    public float Alpha { get; set; } = 1;

    /// <summary>Switched off, the buttons on it don't react.</summary>
    public bool IsInteractable
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            foreach (var selectable in SceneObject.GetComponentsInChildren<Selectable>()) selectable.ShowState();
        }
    } = true;

    /// <summary>Switched off, the pointer goes through to what lies below.</summary>
    public bool BlocksPointer { get; set; } = true;
}
