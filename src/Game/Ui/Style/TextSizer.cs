namespace Brackenride;

/// <summary>Makes its element as large as a text needs, within limits.</summary>
public class TextSizer : Component
{
    [Flags]
    public enum Mode { None = 0, Horizontal = 1, Vertical = 2, Both = Horizontal | Vertical }

    public Text? text;

    /// <summary>Added to the size of the text.</summary>
    public Vector2 padding;

    public Vector2 minSize, maxSize = new(1000, float.PositiveInfinity);

    public Mode controlAxes = Mode.Both;

    string? _lastText;
    Vector2 _lastSize;

    protected virtual float MinX => controlAxes.HasFlag(Mode.Horizontal) ? minSize.X : this.Rect().Size.X - padding.X;

    protected virtual float MaxX => controlAxes.HasFlag(Mode.Horizontal) ? maxSize.X : this.Rect().Size.X - padding.X;

    protected virtual float MinY => controlAxes.HasFlag(Mode.Vertical) ? minSize.Y : this.Rect().Size.Y - padding.Y;

    protected virtual float MaxY => controlAxes.HasFlag(Mode.Vertical) ? maxSize.Y : this.Rect().Size.Y - padding.Y;

    /// <summary>Fits it in the next frame, whether or not something has changed.</summary>
    public virtual void Refresh() => _lastText = null;

    protected override void OnUpdate()
    {
        if (!text.Exists()) return;
        var rect = this.Rect();
        if (_lastText is not null && text.Says(_lastText) && rect.Size == _lastSize) return;

        _lastText = text.Value;
        var size = rect.Size;
        var width = Math.Min(text.PreferredWidth, MaxX);
        if (controlAxes.HasFlag(Mode.Horizontal)) size.X = Math.Max(width, MinX) + padding.X;
        if (controlAxes.HasFlag(Mode.Vertical)) size.Y = Math.Clamp(text.PreferredHeight(width), MinY, MaxY) + padding.Y;
        // Stretched anchors give a part of the size.
        rect.SizeDelta += size - rect.Size;
        _lastSize = rect.Size;
    }
}
