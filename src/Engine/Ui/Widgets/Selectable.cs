namespace Brackenride.Engine;

/// <summary>An element that can be pointed at, pressed and selected, and that shows it.</summary>
public class Selectable : Component, IPointerEnterHandler, IPointerExitHandler, IPointerDownHandler, IPointerUpHandler, ISelectHandler
{
    /// <summary>How much the distance of their middles decides between neighbours.</summary>
    const float ShareOfCenters = 0.1f;

    /// <summary>How much an element of a bar counts that lies aslant from where keys are.</summary>
    const float ShareOfBars = 0.1f;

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
        var (start, half) = AreaOf(from.Transform);
        Selectable? best = null;
        var bestScore = 0f;
        foreach (var candidate in _all)
        {
            var (center, otherHalf) = AreaOf(candidate.Transform);
            var way = center - start;
            // What lies between the two counts most: a wide element is the neighbour of all that stand along it.
            var gap = Vector2.Max(Vector2.Zero, Vector2.Abs(way) - half - otherHalf) * new Vector2(MathF.Sign(way.X), MathF.Sign(way.Y));
            if (gap != Vector2.Zero && Vector2.Dot(gap, direction) <= 0) continue;
            way = gap + way * ShareOfCenters;
            var score = Vector2.Dot(way, direction) / Math.Max(way.LengthSquared(), 1e-6f);
            // A bar beside the page waits for whoever goes straight to it: it would otherwise catch those on their way up and down the page.
            if (gap - direction * Vector2.Dot(gap, direction) != Vector2.Zero && within?.IsBeside(candidate.Transform) == true) score *= ShareOfBars;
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

    /// <summary>The middle on the screen, and how far it is from there to the sides.</summary>
    static (Vector2 Center, Vector2 Half) AreaOf(Transform element)
    {
        if (element is not RectTransform rect) return (new Vector2(element.Position.X, element.Position.Y), Vector2.Zero);
        var center = rect.TransformPoint(new Vector3((rect.Min + rect.Max) / 2, 0));
        return (new Vector2(center.X, center.Y), rect.Size * rect.LossyScale.X / 2);
    }

    void Set(ref bool flag, bool value)
    {
        flag = value;
        ShowState();
    }
}
