using Brackenride;

namespace TF_Library.Common;

/// <summary>Keeps its element where no notch and no rounded corner covers it. On a desktop that is all of the window.</summary>
public sealed class SafeArea : Component
{
    Rectangle _lastSafeArea;

    /// <summary>The edges that follow the area.</summary>
    public bool applyTop = true, applyBot = true, applyRight = true, applyLeft = true;

    public static Rectangle GetSafeArea() => new(0, 0, Screen.Width, Screen.Height);

    public void Refresh()
    {
        if (GetSafeArea() is var area && area != _lastSafeArea) ApplySafeArea(area);
    }

    /// <param name="area">In pixels from the lower left corner.</param>
    public void ApplySafeArea(Rectangle area)
    {
        _lastSafeArea = area;
        var panel = this.Rect();
        var (low, high) = (new Vector2(area.X, area.Y) / Screen.Size, new Vector2(area.Right, area.Bottom) / Screen.Size);
        panel.AnchorMin = new Vector2(applyLeft ? low.X : panel.AnchorMin.X, applyBot ? low.Y : panel.AnchorMin.Y);
        panel.AnchorMax = new Vector2(applyRight ? high.X : panel.AnchorMax.X, applyTop ? high.Y : panel.AnchorMax.Y);
    }

    protected override void OnCreate() => Refresh();
}
