namespace Brackenride.Engine;

/// <summary>Brings pointer, fingers and navigation keys to the elements of the interface, and knows which one is selected.</summary>
public static class EventSystem
{
    static bool _isOn;

    public static SceneObject? Selected
    {
        get => field.IfExists();
        private set;
    }

    /// <summary>Whether some element, not the game, has the pointer.</summary>
    public static bool IsPointerOverElement => UiPointers.IsAnyOverElement;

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
        if (element is null) return;
        Tell<ISelectHandler, PointerEvent?>(element, by, static (h, p) => h.OnSelect(p));
        // Who points at something sees it already, and wants it to stay there.
        if (by is not null) return;
        for (var at = element.Transform.Parent; at is not null; at = at.Parent) at.GetComponent<ScrollView>()?.Reveal(element.Transform);
    }

    /// <summary>Runs a reaction on the nearest element, upwards from this one, with components that hear this kind of event.</summary>
    public static SceneObject? Tell<T>(SceneObject element, Action<T> reaction) where T : class, IUiHandler =>
        Tell<T, Action<T>>(element, reaction, static (handler, react) => react(handler));

    /// <summary>The same for reactions that need something: they can then be static and cost no garbage.</summary>
    internal static SceneObject? Tell<T, TWith>(SceneObject element, TWith with, Action<T, TWith> reaction) where T : class, IUiHandler
    {
        for (Transform? at = element.Transform; at is not null; at = at.Parent)
            if (TellOne(at.SceneObject, with, reaction)) return at.SceneObject;
        return null;
    }

    /// <summary>Answers whether there was somebody for whom the event is; whoever only listens in keeps nothing from the others.</summary>
    internal static bool TellOne<T, TWith>(SceneObject element, TWith with, Action<T, TWith> reaction) where T : class, IUiHandler
    {
        var isTaken = false;
        var components = element.ComponentList;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is not T { } handler || components[i].IsDestroyed) continue;
            isTaken |= handler is not EventTrigger;
            Run(handler, with, reaction);
        }
        return isTaken;
    }

    internal static void Run<T, TWith>(T handler, TWith with, Action<T, TWith> reaction) where T : class, IUiHandler
    {
        try { reaction(handler, with); }
        catch (Exception error) { Log.Exception(error, $"{handler.GetType().Name} of '{(handler as Component)?.SceneObject}' failed"); }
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
            Selected = null;
            UiPointers.Reset();
            UiNavigation.Reset();
            UiFocus.Reset();
        });
    }

    static void Update()
    {
        UiPointers.Update();
        UiFocus.Settle();
        UiNavigation.Update();
        if (Selected is { IsActive: true } selected) Tell<IUpdateSelectedHandler>(selected, static h => h.OnUpdateSelected());
    }
}
