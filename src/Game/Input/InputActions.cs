namespace Brackenride;

/// <summary>The game's actions by name, over the document that binds them to keys and buttons.</summary>
public sealed class InputActions : IDisposable
{
    const string Document = "Input/InputActions.json";

    public InputActions()
    {
        asset = InputActionDocument.Parse(ContentFiles.ReadText(Document));
        Core = new CoreActions(asset.Find("Core"));
        UI = new UIActions(asset.Find("UI"));
    }

    public InputActionDocument asset { get; }

    public CoreActions Core { get; }

    public UIActions UI { get; }

    public IEnumerable<InputBinding> bindings => asset.Maps.SelectMany(map => map.Bindings);

    /// <summary>While there is one, only bindings that match it work their actions: those of a scheme, or those of one key.</summary>
    public InputBinding? bindingMask { get => asset.BindingMask; set => asset.BindingMask = value; }

    /// <summary>The only devices that work the actions; null for all that are there.</summary>
    public IReadOnlyList<InputDevice>? devices { get => asset.Devices; set => asset.Devices = value; }

    public IReadOnlyList<InputControlScheme> controlSchemes => asset.ControlSchemes;

    /// <summary>The keys under a rider's left hand and thumb.</summary>
    public InputControlScheme DefaultScheme => asset.ControlSchemes.Find(static s => s.Name == "Default")!;

    public IEnumerator<InputAction> GetEnumerator() => asset.Maps.SelectMany(map => map.Actions).GetEnumerator();

    public bool Contains(InputAction action) => asset.Maps.Exists(map => map.Actions.Contains(action));

    public InputAction? FindAction(string name, bool throwIfNotFound = false)
    {
        foreach (var action in this)
            if (action.Name == name) return action;
        return throwIfNotFound ? throw new KeyNotFoundException($"There is no action '{name}'.") : null;
    }

    /// <summary>Says what a key or button does.</summary>
    /// <returns>The place of the first binding that matches among those of its action; -1 where there is none.</returns>
    public int FindBinding(InputBinding mask, out InputAction? action) => asset.FindBinding(mask, out action);

    public void Enable()
    {
        Core.Enable();
        UI.Enable();
    }

    public void Disable()
    {
        Core.Disable();
        UI.Disable();
    }

    public void Dispose() => Disable();

    /// <summary>Actions that are switched on and off together.</summary>
    public abstract class ActionGroup(InputActionMap map)
    {
        public bool enabled => map.IsEnabled;

        public InputActionMap Get() => map;

        public void Enable() => map.Enable();

        public void Disable() => map.Disable();
    }

    /// <summary>The actions of riding.</summary>
    public sealed class CoreActions(InputActionMap map) : ActionGroup(map)
    {
        public InputAction Movement { get; } = map.Find("Movement");

        public InputAction Rotate { get; } = map.Find("Rotate");

        public InputAction Jump { get; } = map.Find("Jump");

        public InputAction Pause { get; } = map.Find("Pause");

        public InputAction Checkpoint { get; } = map.Find("Checkpoint");

        public InputAction Restart { get; } = map.Find("Restart");
    }

    /// <summary>The actions of menus and result pages.</summary>
    public sealed class UIActions(InputActionMap map) : ActionGroup(map)
    {
        public InputAction Accept { get; } = map.Find("Accept");

        public InputAction Decline { get; } = map.Find("Decline");

        public InputAction PageLeft { get; } = map.Find("PageLeft");

        public InputAction PageRight { get; } = map.Find("PageRight");

        public InputAction Navigation { get; } = map.Find("Navigation");

        public InputAction SecondaryAction { get; } = map.Find("SecondaryAction");

        public InputAction BonusAction { get; } = map.Find("BonusAction");

        public InputAction PageLeftSecondary { get; } = map.Find("PageLeftSecondary");

        public InputAction PageRightSecondary { get; } = map.Find("PageRightSecondary");

        public InputAction AlternateNavigation { get; } = map.Find("AlternateNavigation");
    }
}
