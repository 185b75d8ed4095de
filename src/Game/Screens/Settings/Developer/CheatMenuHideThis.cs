namespace Brackenride;

/// <summary>Marks what the developer menu can hide for pictures.</summary>
public sealed class CheatMenuHideThis : Component
{
    public SceneObject[] hideTheseGO = [];

    public void Hide(bool isVisible)
    {
        foreach (var part in hideTheseGO) part.SetActive(isVisible);
    }
}
