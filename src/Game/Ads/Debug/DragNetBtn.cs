namespace Brackenride;

/// <summary>A button that can be dragged out of the way. Where it is let go, it goes up to the upper edge.</summary>
public sealed class DragNetBtn : Component, IDragHandler
{
    /// <summary>It stays in there.</summary>
    public RectTransform? dragArea;

    public void OnDrag(PointerEvent pointer)
    {
        if (dragArea is null || Master.GetNearestCanvas(this) is not { } canvas) return;
        var (button, room) = (this.Rect(), (dragArea.Size - this.Rect().Size) / 2);
        button.AnchoredPosition = Vector2.Clamp(button.AnchoredPosition + pointer.Delta / canvas.Scale, -room, room);
    }

    public void OnEndDrag(PointerEvent pointer)
    {
        if (dragArea is not null) this.Rect().AnchoredPosition = new Vector2(this.Rect().AnchoredPosition.X, (dragArea.Size.Y - this.Rect().Size.Y) / 2);
    }
}
