namespace Brackenride;

/// <summary>The game's actions by name, over the document that binds them to keys and buttons.</summary>
public sealed partial class InputActions : IDisposable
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
    /// <typeparam name="T">Who hears of all of them.</typeparam>
    public abstract class ActionGroup<T>(InputActionMap map) where T : class
    {
        readonly List<T> _callbacks = [];

        public bool enabled => map.IsEnabled;

        public InputActionMap Get() => map;

        public void Enable() => map.Enable();

        public void Disable() => map.Disable();

        /// <summary>Tells somebody when an action begins, each time it is performed, and when it ends; <see cref="InputAction.Phase"/> says which.</summary>
        public void AddCallbacks(T? callbacks)
        {
            if (callbacks is null || _callbacks.Contains(callbacks)) return;
            _callbacks.Add(callbacks);
            foreach (var (action, handler) in HandlersOf(callbacks))
            {
                action.Started += handler;
                action.Performed += handler;
                action.Canceled += handler;
            }
        }

        public void RemoveCallbacks(T callbacks)
        {
            if (!_callbacks.Remove(callbacks)) return;
            foreach (var (action, handler) in HandlersOf(callbacks))
            {
                action.Started -= handler;
                action.Performed -= handler;
                action.Canceled -= handler;
            }
        }

        /// <summary>Tells him alone, or nobody.</summary>
        public void SetCallbacks(T? callbacks)
        {
            while (_callbacks.Count > 0) RemoveCallbacks(_callbacks[^1]);
            AddCallbacks(callbacks);
        }

        private protected abstract (InputAction, Action<InputAction>)[] HandlersOf(T callbacks);
    }

    /// <summary>The actions of riding.</summary>
    public sealed class CoreActions(InputActionMap map) : ActionGroup<ICoreActions>(map)
    {
        public InputAction Movement { get; } = map.Find("Movement");

        public InputAction Rotate { get; } = map.Find("Rotate");

        public InputAction Jump { get; } = map.Find("Jump");

        public InputAction Pause { get; } = map.Find("Pause");

        public InputAction Checkpoint { get; } = map.Find("Checkpoint");

        public InputAction Restart { get; } = map.Find("Restart");

        private protected override (InputAction, Action<InputAction>)[] HandlersOf(ICoreActions callbacks) =>
        [
            (Movement, callbacks.OnMovement), (Rotate, callbacks.OnRotate), (Jump, callbacks.OnJump),
            (Pause, callbacks.OnPause), (Checkpoint, callbacks.OnCheckpoint), (Restart, callbacks.OnRestart),
        ];
    }

    /// <summary>The actions of menus and result pages.</summary>
    public sealed class UIActions(InputActionMap map) : ActionGroup<IUIActions>(map)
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

        private protected override (InputAction, Action<InputAction>)[] HandlersOf(IUIActions callbacks) =>
        [
            (Accept, callbacks.OnAccept), (Decline, callbacks.OnDecline), (PageLeft, callbacks.OnPageLeft), (PageRight, callbacks.OnPageRight),
            (Navigation, callbacks.OnNavigation), (SecondaryAction, callbacks.OnSecondaryAction), (BonusAction, callbacks.OnBonusAction),
            (PageLeftSecondary, callbacks.OnPageLeftSecondary), (PageRightSecondary, callbacks.OnPageRightSecondary),
            (AlternateNavigation, callbacks.OnAlternateNavigation),
        ];
    }
}
