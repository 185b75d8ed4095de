namespace Brackenride;

/// <summary>For an element in a list that can be dragged itself: the list hears all the same how the pointer moves, and scrolls.</summary>
public sealed class PassThroughDrag : Component, IDragHandler
{
    public void OnBeginDrag(PointerEvent pointer) => PassOn(h => h.OnBeginDrag(pointer));

    public void OnDrag(PointerEvent pointer) => PassOn(h => h.OnDrag(pointer));

    public void OnEndDrag(PointerEvent pointer) => PassOn(h => h.OnEndDrag(pointer));

    /// <summary>To all around it, as each takes only the way that it has a use for.</summary>
    void PassOn(Action<IDragHandler> reaction)
    {
        for (var outer = Transform.Parent; outer is not null;) outer = EventSystem.Tell(outer.SceneObject, reaction)?.Transform.Parent;
    }
}
