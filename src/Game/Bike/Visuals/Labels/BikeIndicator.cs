namespace Brackenride;

/// <summary>A mark on a bike that can be shown and hidden.</summary>
public sealed class BikeIndicator : Component
{
    public SceneObject Indicator = null!;

    public void ToggleIndicator(bool isShown) => Indicator.SetActive(isShown);
}
