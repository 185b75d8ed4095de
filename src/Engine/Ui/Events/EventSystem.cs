namespace Brackenride.Engine;

/// <summary>Brings pointer, fingers and navigation keys to the elements of the interface, and knows which one is selected.</summary>
public static class EventSystem
{
    /// <summary>Pixels that a press may wander and still be a click.</summary>
    const float DragThreshold = 8;

    static readonly List<PointerEvent> _pointers = [];
    static bool _isOn;

    public static SceneObject? Selected
    {
        get => field.IfExists();
        private set;
    }

    /// <summary>Whether some element, not the game, has the pointer.</summary>
    public static bool IsPointerOverElement
    {
        get
        {
            foreach (var pointer in _pointers)
                if (pointer.Hovered.Exists()) return true;
            return false;
        }
    }

    /// <summary>Whether keys and pad reach an element: it lies on what is open on top.</summary>
    public static bool KeysReach(SceneObject element) => UiFocus.Reaches(element);

    /// <summary>Lets keys and pad work an element. One that lies below something that is open gets the selection when that has closed.</summary>
    /// <param name="by">The pointer with which the player chose the element; keys and the game itself have none.</param>
    public static void Select(SceneObject? element, PointerEvent? by = null)
    {
        if (element is not null)
        {
            UiFocus.Keep(element);
            if (!UiFocus.Reaches(element)) return;
        }
        var before = Selected;
        if (before == element) return;
        Selected = element;
        if (before is not null) Tell<ISelectHandler>(before, static h => h.OnDeselect());
        if (element is not null) Tell<ISelectHandler, PointerEvent?>(element, by, static (h, p) => h.OnSelect(p));
    }

    /// <summary>Runs a reaction on the nearest element, upwards from this one, with components that hear this kind of event.</summary>
    public static SceneObject? Tell<T>(SceneObject element, Action<T> reaction) where T : class, IUiHandler =>
        Tell<T, Action<T>>(element, reaction, static (handler, react) => react(handler));

    /// <summary>The same for reactions that need something: they can then be static and cost no garbage.</summary>
    static SceneObject? Tell<T, TWith>(SceneObject element, TWith with, Action<T, TWith> reaction) where T : class, IUiHandler
    {
        for (Transform? at = element.Transform; at is not null; at = at.Parent)
        {
            var components = at.SceneObject.ComponentList;
            var isTaken = false;
            for (var i = 0; i < components.Count; i++)
            {
                if (components[i] is not T { } handler || components[i].IsDestroyed) continue;
                // Whoever only listens in keeps nothing from those for whom the event is.
                isTaken |= handler is not EventTrigger;
                try { reaction(handler, with); }
                catch (Exception error) { Log.Exception(error, $"{handler.GetType().Name} of '{at.Name}' failed"); }
            }
            if (isTaken) return at.SceneObject;
        }
        return null;
    }

    internal static void Start()
    {
        if (_isOn) return;
        _isOn = true;
        FrameLoop.Add(FramePhase.Input, Update);
        FrameLoop.Add(FramePhase.Layout, UiFocus.Settle);
        Statics.ResetWithHost(static () =>
        {
            _isOn = false;
            _pointers.Clear();
            Selected = null;
            UiNavigation.Reset();
            UiFocus.Reset();
        });
    }

    static void Update()
    {
        if (InputSystem.Mouse is { } mouse)
        {
            var pointer = PointerOf(0);
            pointer.Scroll = mouse["scroll"];
            Update(pointer, mouse.Position, mouse.IsPressed("leftButton"));
        }
        UpdateFingers();
        UiFocus.Settle();
        UiNavigation.Update();
        if (Selected is { IsActive: true } selected) Tell<IUpdateSelectedHandler>(selected, static h => h.OnUpdateSelected());
    }

    static void UpdateFingers()
    {
        var touches = InputSystem.Touches;
        foreach (var pointer in _pointers) pointer.IsGone = pointer.PointerId != 0;
        foreach (var touch in touches)
        {
            var pointer = PointerOf(touch.Id + 1);
            pointer.IsGone = false;
            Update(pointer, touch.Position, isDown: true);
        }
        for (var i = _pointers.Count - 1; i >= 0; i--)
        {
            if (!_pointers[i].IsGone) continue;
            var pointer = _pointers[i];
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
        pointer.Delta = position - pointer.Position;
        pointer.Position = position;
        Hover(pointer, UiPicking.At(position));

        if (isDown && !pointer.IsDown) Press(pointer);
        if (isDown && pointer.Delta != Vector2.Zero) Drag(pointer);
        if (!isDown && pointer.IsDown) Release(pointer);
        pointer.IsDown = isDown;
        if (pointer.Scroll != 0 && pointer.Hovered.Exists()) Tell<IScrollHandler, PointerEvent>(pointer.Hovered, pointer, static (h, p) => h.OnScroll(p));
    }

    static void Hover(PointerEvent pointer, SceneObject? element)
    {
        var before = pointer.Hovered;
        if (before == element) return;
        pointer.Hovered = element;
        if (before.Exists()) Tell<IPointerExitHandler, PointerEvent>(before, pointer, static (h, p) => h.OnPointerExit(p));
        if (element is not null) Tell<IPointerEnterHandler, PointerEvent>(element, pointer, static (h, p) => h.OnPointerEnter(p));
    }

    static void Press(PointerEvent pointer)
    {
        pointer.PressPosition = pointer.Position;
        pointer.IsDragging = false;
        pointer.Pressed = pointer.Dragged = null;
        if (pointer.Hovered is not { } element)
        {
            Select(null, pointer);
            return;
        }
        pointer.Pressed = Tell<IPointerDownHandler, PointerEvent>(element, pointer, static (h, p) => h.OnPointerDown(p)) ?? element;
        var selectable = element.GetComponentInParent<Selectable>();
        if (selectable is null or { IsReachedByKeys: true }) Select(selectable?.SceneObject, pointer);
    }

    static void Drag(PointerEvent pointer)
    {
        if (!pointer.Pressed.Exists()) return;
        if (!pointer.IsDragging)
        {
            if (Vector2.Distance(pointer.Position, pointer.PressPosition) < DragThreshold) return;
            pointer.IsDragging = true;
            pointer.Dragged = Tell<IDragHandler, PointerEvent>(pointer.Pressed, pointer, static (h, p) => h.OnBeginDrag(p));
        }
        if (pointer.Dragged.Exists()) Tell<IDragHandler, PointerEvent>(pointer.Dragged, pointer, static (h, p) => h.OnDrag(p));
    }

    static void Release(PointerEvent pointer)
    {
        if (pointer.Pressed.IfExists() is { } pressed)
        {
            Tell<IPointerUpHandler, PointerEvent>(pressed, pointer, static (h, p) => h.OnPointerUp(p));
            var isStillThere = pointer.Hovered is { } hovered && hovered.Transform.IsChildOf(pressed.Transform);
            if (isStillThere && !pointer.Dragged.Exists()) Tell<IPointerClickHandler, PointerEvent>(pressed, pointer, static (h, p) => h.OnPointerClick(p));
        }
        if (pointer.Dragged.Exists()) Tell<IDragHandler, PointerEvent>(pointer.Dragged, pointer, static (h, p) => h.OnEndDrag(p));
        pointer.Pressed = pointer.Dragged = null;
        pointer.IsDragging = false;
    }
}
