namespace Brackenride;

/// <summary>Lets the player drag its element about.</summary>
public sealed class UIDragHandler : Component, IDragHandler
{
    public void OnDrag(PointerEvent pointer)
    {
        if (Master.GetNearestCanvas(this) is { } canvas) this.Rect().AnchoredPosition += pointer.Delta / canvas.Scale;
    }
}
