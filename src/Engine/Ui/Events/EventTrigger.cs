/*
 * Keeps a set of listeners for each kind of event that was asked for, and raises them when
 * EventSystem or UiPointers calls the matching handler method. Those methods only pass their kind
 * and pointer on to Raise. EventSystem.TellOne doesn't count this component as taking an event, so
 * the event still climbs to an ancestor with a handler of its own.
 */
namespace Brackenride.Engine;

/// <summary>Lets anybody listen in on what happens to an element. Keys and the game itself come without a pointer.</summary>
public sealed class EventTrigger : Component,
    IPointerEnterHandler, IPointerExitHandler, IPointerDownHandler, IPointerUpHandler, IPointerClickHandler, IDragHandler, IScrollHandler,
    ISelectHandler, ISubmitHandler, ICancelHandler
{
    readonly Dictionary<UiEventKind, Listeners<PointerEvent?>> _listeners = [];

    /// <summary>
    /// Asking for a kind creates its entry, so a caller needs no check before using it.
    /// </summary>
    public Listeners<PointerEvent?> this[UiEventKind kind] =>
        _listeners.TryGetValue(kind, out var listeners) ? listeners : _listeners[kind] = new Listeners<PointerEvent?>();

    public void OnPointerEnter(PointerEvent pointer) => Raise(UiEventKind.PointerEnter, pointer);

    public void OnPointerExit(PointerEvent pointer) => Raise(UiEventKind.PointerExit, pointer);

    public void OnPointerDown(PointerEvent pointer) => Raise(UiEventKind.PointerDown, pointer);

    public void OnPointerUp(PointerEvent pointer) => Raise(UiEventKind.PointerUp, pointer);

    public void OnPointerClick(PointerEvent pointer) => Raise(UiEventKind.PointerClick, pointer);

    public void OnBeginDrag(PointerEvent pointer) => Raise(UiEventKind.BeginDrag, pointer);

    public void OnDrag(PointerEvent pointer) => Raise(UiEventKind.Drag, pointer);

    public void OnEndDrag(PointerEvent pointer) => Raise(UiEventKind.EndDrag, pointer);

    public void OnScroll(PointerEvent pointer) => Raise(UiEventKind.Scroll, pointer);

    public void OnSelect(PointerEvent? by) => Raise(UiEventKind.Select, by);

    public void OnDeselect() => Raise(UiEventKind.Deselect);

    public bool OnSubmit() => Raise(UiEventKind.Submit);

    public bool OnCancel() => Raise(UiEventKind.Cancel);

    /// <summary>
    /// Answers false when nobody listens to this kind. OnSubmit and OnCancel hand that on, which
    /// tells UiNavigation whether the press is still free for a button's own key.
    /// </summary>
    bool Raise(UiEventKind kind, PointerEvent? pointer = null)
    {
        if (!_listeners.TryGetValue(kind, out var listeners) || !listeners.Any) return false;
        listeners.Raise(pointer);
        return true;
    }
}
