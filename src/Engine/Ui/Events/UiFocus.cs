using System.Diagnostics.CodeAnalysis;

namespace Brackenride.Engine;

/// <summary>Knows what keys and pad reach, and brings the selection there.</summary>
static class UiFocus
{
    static readonly List<FocusScope> _open = [];
    static FocusScope? _settledOn;
    static SceneObject? _keptOutside;
    static bool _isWaiting;

    /// <summary>The open scope that lies over all others; without one, keys reach everything.</summary>
    public static FocusScope? Top
    {
        get
        {
            FocusScope? top = null;
            foreach (var scope in _open)
                if (!FrameLoop.IsLeaving(scope) && (top is null || UiOrder.IsAbove(scope.Transform, top.Transform))) top = scope;
            return top;
        }
    }

    public static void Open(FocusScope scope) => _open.Add(scope);

    /// <summary>The same scope may open again at once, for something new: it then chooses anew.</summary>
    public static void Close(FocusScope scope)
    {
        _open.Remove(scope);
        if (_settledOn != scope) return;
        _settledOn = null;
        _isWaiting = true;
        if (EventSystem.Selected is { } selected && selected.Transform.IsChildOf(scope.Transform)) EventSystem.Select(null);
    }

    public static void Reset()
    {
        _open.Clear();
        (_settledOn, _keptOutside, _isWaiting) = (null, null, false);
    }

    public static bool Reaches(SceneObject element) => Top is not { } top || top.Reaches(element.Transform);

    /// <summary>Whether keys can do something with it, now that it may have been locked or switched off.</summary>
    public static bool IsUsable([NotNullWhen(true)] SceneObject? element) =>
        element is { IsActive: true } && !FrameLoop.IsLeaving(element.Transform) && element.GetComponent<Selectable>() is null or { CanReact: true };

    /// <summary>Remembers a selection for the time when its scope is on top.</summary>
    public static void Keep(SceneObject element)
    {
        if (element.GetComponentInParent<FocusScope>(includeInactive: true) is { } scope) scope.Kept = element;
        else _keptOutside = element;
    }

    /// <summary>Lets the selection follow what has opened and closed.</summary>
    public static void Settle()
    {
        var top = Top;
        if (top == _settledOn && !_isWaiting) return;
        (_settledOn, _isWaiting) = (top, false);
        if (IsUsable(EventSystem.Selected) && (top is null || EventSystem.Selected.Transform.IsChildOf(top.Transform))) return;

        var kept = top is null ? _keptOutside : top.Kept;
        var wanted = IsUsable(kept) ? kept : top is null ? null : FirstIn(top)?.SceneObject;
        EventSystem.Select(wanted);
        // What opens while its buttons are still locked selects one as soon as it can.
        _isWaiting = wanted is null && top is not null;
    }

    /// <summary>Where keys begin; on a page with nothing to choose, beside it, so that they lead away from there.</summary>
    public static Selectable? FirstIn(FocusScope scope)
    {
        if (scope.First.IfExists() is { CanReact: true } first) return first;
        if (FirstBelow(scope.Transform) is { } below) return below;
        foreach (var neighbour in scope.Neighbours)
            if (neighbour.Exists() && neighbour.SceneObject.IsActive && FirstBelow(neighbour) is { } beside) return beside;
        return null;
    }

    static Selectable? FirstBelow(Transform at)
    {
        if (!at.SceneObject.IsSwitchedOn || at.GetComponent<CanvasGroup>() is { IsInteractable: false }) return null;
        if (at.GetComponent<Selectable>() is { IsReachedByKeys: true, CanReact: true } found) return found;
        for (var i = 0; i < at.ChildCount; i++)
            if (FirstBelow(at.GetChild(i)) is { } below) return below;
        return null;
    }
}
