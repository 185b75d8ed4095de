namespace Brackenride.Engine;

/// <summary>An element that can be pointed at, pressed and selected, and that shows it.</summary>
public class Selectable : Component, IPointerEnterHandler, IPointerExitHandler, IPointerDownHandler, IPointerUpHandler, ISelectHandler
{
    static readonly List<Selectable> _all = [];
    readonly Listeners<SelectableState> _stateChanged = new();
    bool _isHovered, _isPressed, _isSelected;
    SelectableState _state;

    public bool IsInteractable
    {
        get;
        set
        {
            field = value;
            ShowState();
        }
    } = true;

    /// <summary>Switched off, arrow keys pass it by and a click doesn't select it, as with the buttons of a ride: accepting would work it otherwise.</summary>
    public bool IsReachedByKeys { get; set; } = true;

    public SelectableState State => _state;

    /// <summary>For whatever makes the element look the part.</summary>
    public event Action<SelectableState> StateChanged { add => _stateChanged.Add(value); remove => _stateChanged.Remove(value); }

    /// <summary>Whether neither the element nor a group around it is locked.</summary>
    protected internal bool CanReact
    {
        get
        {
            if (!IsInteractable || !IsActiveAndEnabled || FrameLoop.IsLeaving(this)) return false;
            for (Transform? at = Transform; at is not null; at = at.Parent)
                if (at.GetComponent<CanvasGroup>() is { IsInteractable: false }) return false;
            return true;
        }
    }

    /// <summary>The element that the player would expect next in a direction.</summary>
    /// <param name="within">Looks only at what keys reach from there.</param>
    public static Selectable? Next(SceneObject from, Vector2 direction, FocusScope? within = null)
    {
        var start = from.Transform.Position;
        Selectable? best = null;
        var bestScore = 0f;
        foreach (var candidate in _all)
        {
            var way = WayTo(candidate, start);
            var ahead = Vector2.Dot(way, direction);
            if (ahead <= 0.01f) continue;
            var score = ahead / way.LengthSquared();
            if (score <= bestScore || !candidate.IsReachedByKeys || !candidate.CanReact || within is not null && !within.Reaches(candidate.Transform)) continue;
            bestScore = score;
            best = candidate;
        }
        return best;
    }

    public void Select() => EventSystem.Select(SceneObject);

    public virtual void OnPointerEnter(PointerEvent pointer) => Set(ref _isHovered, true);

    public virtual void OnPointerExit(PointerEvent pointer) => Set(ref _isHovered, false);

    public virtual void OnPointerDown(PointerEvent pointer) => Set(ref _isPressed, true);

    public virtual void OnPointerUp(PointerEvent pointer) => Set(ref _isPressed, false);

    public virtual void OnSelect(PointerEvent? by) => Set(ref _isSelected, true);

    public virtual void OnDeselect() => Set(ref _isSelected, false);

    protected internal override void OnEnable()
    {
        _all.Add(this);
        ShowState();
    }

    protected internal override void OnDisable()
    {
        _all.Remove(this);
        _isHovered = _isPressed = false;
        ShowState();
    }

    /// <summary>To its nearest spot: a wide element is below all that stand over it, not only over its middle.</summary>
    static Vector2 WayTo(Selectable element, Vector3 from)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        ((RectTransform)element.Transform).GetWorldCorners(corners);
        return (Vector3.Clamp(from, Vector3.Min(corners[0], corners[2]), Vector3.Max(corners[0], corners[2])) - from).AsVector2();
    }

    internal void ShowState()
    {
        var state = !CanReact ? SelectableState.Disabled
            : _isPressed ? SelectableState.Pressed
            : _isHovered ? SelectableState.Highlighted
            : _isSelected ? SelectableState.Selected
            : SelectableState.Normal;
        if (state == _state) return;
        _state = state;
        _stateChanged.Raise(state);
    }

    void Set(ref bool flag, bool value)
    {
        flag = value;
        ShowState();
    }
}
