namespace Brackenride;

/// <summary>Texts and images that change their colour together.</summary>
public sealed class ToggleColor : Component
{
    public List<Graphic> graphics = [];
    public Vector4 colorOn = Vector4.One, colorOff = Vector4.One;

    public void Show() => graphics.ForEach(g => g.Color = colorOn);

    public void Hide() => graphics.ForEach(g => g.Color = colorOff);
}
