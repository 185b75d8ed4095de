/*
 * Keeps one PointerEvent for the mouse and one for each finger that is down, and turns their state
 * in each frame into enter, exit, press, drag, release, click and scroll. EventSystem calls Update
 * once per frame, before the navigation keys are read. Each pointer first learns what it hovers
 * over, because a press starts from Hovered, and drag and release then work from the element that
 * the press stored.
 */
namespace Brackenride.Engine;

/// <summary>Brings what mouse and fingers do to the elements under them.</summary>
static class UiPointers
{
    /// <summary>Pixels that a press may wander and still be a click.</summary>
    const float DragThreshold = 8;

    /// <summary>
    /// A resting pointer is picked for only in frames whose count divides by this, so a change
    /// below it shows up to three frames late.
    /// </summary>
    const int FramesOfRest = 4;

    static readonly List<PointerEvent> _pointers = [];

    public static bool IsAnyOverElement
    {
        get
        {
            foreach (var pointer in _pointers)
                if (pointer.Hovered.Exists()) return true;
            return false;
        }
    }

    public static void Reset() => _pointers.Clear();

    public static void Update()
    {
        if (InputSystem.Mouse is { } mouse)
        {
            var pointer = PointerOf(0);
            pointer.Scroll = mouse["scroll"];
            Update(pointer, mouse.Position, mouse.IsPressed("leftButton"));
        }
        UpdateFingers();
    }

    static void UpdateFingers()
    {
        // Fingers count as gone until a touch claims them again below; the mouse, with id 0, never
        // does.
        foreach (var pointer in _pointers) pointer.IsGone = pointer.PointerId != 0;
        foreach (var touch in InputSystem.Touches)
        {
            // The shift by one keeps touch 0 from sharing the mouse's id.
            var pointer = PointerOf(touch.Id + 1);
            pointer.IsGone = false;
            Update(pointer, touch.Position, isDown: true);
        }
        // Backwards, since removing an entry moves the later ones down.
        for (var i = _pointers.Count - 1; i >= 0; i--)
        {
            if (!_pointers[i].IsGone) continue;
            var pointer = _pointers[i];
            // A lifted finger is released where it was last seen, so its up and click still arrive
            // before it leaves the element and the list.
            Update(pointer, pointer.Position, isDown: false);
            Hover(pointer, null);
            _pointers.RemoveAt(i);
        }
    }

    static PointerEvent PointerOf(int id)
    {
        foreach (var pointer in _pointers)
            if (pointer.PointerId == id) return pointer;
        var made = new PointerEvent { PointerId = id };
        _pointers.Add(made);
        return made;
    }

    static void Update(PointerEvent pointer, Vector2 position, bool isDown)
    {
        // A new pointer starts at zero, so a finger that lands at (300, 200) has that as its first
        // Delta. Press runs before Drag and sets PressPosition, so this jump starts no drag.
        pointer.Delta = position - pointer.Position;
        pointer.Position = position;
        // What moves below a pointer that rests may be noticed a little later.
        var isResting = pointer.Delta == Vector2.Zero && isDown == pointer.IsDown && pointer.Scroll == 0;
        if (!isResting || Time.FrameCount % FramesOfRest == 0 || pointer.Hovered is { IsDestroyed: true }) Hover(pointer, UiPicking.At(position));

        if (isDown && !pointer.IsDown) Press(pointer);
        if (isDown && pointer.Delta != Vector2.Zero) Drag(pointer);
        if (!isDown && pointer.IsDown) Release(pointer);
        // Set only after the checks above, which find press and release by comparing the old state
        // with the new.
        pointer.IsDown = isDown;
        if (pointer.Scroll != 0 && pointer.Hovered.Exists())
            EventSystem.Tell<IScrollHandler, PointerEvent>(pointer.Hovered, pointer, static (h, p) => h.OnScroll(p));
    }

    static void Hover(PointerEvent pointer, SceneObject? element)
    {
        var before = pointer.Hovered;
        if (before == element) return;
        // Stored before anybody is told, so handlers of exit and enter already see the new
        // element. A move between two children of one button reaches that button as an exit and an
        // enter.
        pointer.Hovered = element;
        if (before.Exists()) EventSystem.Tell<IPointerExitHandler, PointerEvent>(before, pointer, static (h, p) => h.OnPointerExit(p));
        if (element is not null) EventSystem.Tell<IPointerEnterHandler, PointerEvent>(element, pointer, static (h, p) => h.OnPointerEnter(p));
    }

    static void Press(PointerEvent pointer)
    {
        pointer.PressPosition = pointer.Position;
        pointer.IsDragging = false;
        pointer.Pressed = pointer.Dragged = null;
        if (pointer.Hovered is not { } element)
        {
            EventSystem.Select(null, pointer);
            return;
        }
        // Holds the ancestor that heard the press, or the hovered element if none did; drag, up
        // and click start from there.
        pointer.Pressed = EventSystem.Tell<IPointerDownHandler, PointerEvent>(element, pointer, static (h, p) => h.OnPointerDown(p)) ?? element;
        var selectable = element.GetComponentInParent<Selectable>();
        // Pressing something that isn't selectable clears the selection, while a selectable that
        // keys don't reach leaves it as it was.
        if (selectable is null or { IsReachedByKeys: true }) EventSystem.Select(selectable?.SceneObject, pointer);
    }

    static void Drag(PointerEvent pointer)
    {
        if (!pointer.Pressed.Exists()) return;
        if (!pointer.IsDragging)
        {
            // Measured in a straight line from the press: from (100, 100), a move to (104, 103) is
            // 5 pixels and no drag yet, one to (106, 108) is 10 and begins it. OnBeginDrag and the
            // first OnDrag then come in the same frame.
            if (Vector2.Distance(pointer.Position, pointer.PressPosition) < DragThreshold) return;
            pointer.IsDragging = true;
            pointer.Dragged = WhoTakesDrag(pointer, pointer.Pressed);
            TellDrag(pointer, static (h, p) => h.OnBeginDrag(p));
        }
        TellDrag(pointer, static (h, p) => h.OnDrag(p));
    }

    /// <summary>The nearest one that has a use for this way, or simply the nearest when nobody has.</summary>
    static SceneObject? WhoTakesDrag(PointerEvent pointer, SceneObject pressed)
    {
        SceneObject? nearest = null;
        for (Transform? at = pressed.Transform; at is not null; at = at.Parent)
            foreach (var component in at.SceneObject.ComponentList)
            {
                // An EventTrigger is passed over, as it would otherwise take the drag from an
                // ancestor that can use it.
                if (component is not IDragHandler handler || component is EventTrigger || component.IsDestroyed) continue;
                if (handler.TakesDrag(pointer)) return at.SceneObject;
                nearest ??= at.SceneObject;
            }
        return nearest;
    }

    /// <summary>From the pressed element up to the one that is dragged, those who listen in hear it too.</summary>
    static void TellDrag(PointerEvent pointer, Action<IDragHandler, PointerEvent> reaction)
    {
        // With no taker the walk goes on to the root, and only the listeners on the way hear of
        // the drag.
        var taker = pointer.Dragged.IfExists();
        for (var at = pointer.Pressed.IfExists()?.Transform; at is not null; at = at.Parent)
        {
            // TellOne also reaches an EventTrigger on the taker itself, so the other branch must
            // not run for it, or it would hear the drag twice.
            if (at.SceneObject == taker) EventSystem.TellOne(taker, pointer, reaction);
            else if (at.GetComponent<EventTrigger>() is { } listener) EventSystem.Run(listener, pointer, reaction);
            if (at.SceneObject == taker) return;
        }
    }

    static void Release(PointerEvent pointer)
    {
        if (pointer.Pressed.IfExists() is { } pressed)
        {
            EventSystem.Tell<IPointerUpHandler, PointerEvent>(pressed, pointer, static (h, p) => h.OnPointerUp(p));
            // A click needs the pointer to be still over the pressed element or something on it. A
            // drag that found no taker leaves Dragged null, so its release can still click.
            var isStillThere = pointer.Hovered is { } hovered && hovered.Transform.IsChildOf(pressed.Transform);
            if (isStillThere && !pointer.Dragged.Exists())
                EventSystem.Tell<IPointerClickHandler, PointerEvent>(pressed, pointer, static (h, p) => h.OnPointerClick(p));
        }
        // Comes before the fields are cleared, because TellDrag finds its way from Pressed to
        // Dragged.
        if (pointer.IsDragging) TellDrag(pointer, static (h, p) => h.OnEndDrag(p));
        pointer.Pressed = pointer.Dragged = null;
        pointer.IsDragging = false;
    }
}
