namespace Brackenride.Engine;

/// <summary>What the layout heeds: whenever such a component changes, its element and those around it are arranged anew.</summary>
public abstract class LayoutPart : Component
{
    protected internal override void OnEnable() => this.Rect().MarkForLayout();

    protected internal override void OnDisable() => this.Rect().MarkForLayout();

    protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        this.Rect().MarkForLayout();
    }
}
