namespace Brackenride;

/// <summary>
/// The one hub between the input devices and the game: the riding axes, the button events of all pages,
/// and which device the player used last.
/// </summary>
public sealed partial class InputManager : Singleton<InputManager>
{
    readonly Listeners _deviceChanged = new(), _jump = new(), _pause = new(), _checkPoint = new(), _restart = new();
    readonly Listeners _pageLeft = new(), _pageRight = new(), _accept = new(), _decline = new();
    readonly Listeners _secondaryAction = new(), _bonusAction = new(), _pageLeftSecondary = new(), _pageRightSecondary = new();

    InputActions? _actions;
    InputDevice? _currentDevice;

    public event Action OnInputDeviceChangedUpdate { add => _deviceChanged.Add(value); remove => _deviceChanged.Remove(value); }
    public event Action Jump { add => _jump.Add(value); remove => _jump.Remove(value); }
    public event Action Pause { add => _pause.Add(value); remove => _pause.Remove(value); }
    public event Action CheckPoint { add => _checkPoint.Add(value); remove => _checkPoint.Remove(value); }
    public event Action Restart { add => _restart.Add(value); remove => _restart.Remove(value); }
    public event Action PageLeft { add => _pageLeft.Add(value); remove => _pageLeft.Remove(value); }
    public event Action PageRight { add => _pageRight.Add(value); remove => _pageRight.Remove(value); }
    public event Action Accept { add => _accept.Add(value); remove => _accept.Remove(value); }
    public event Action Decline { add => _decline.Add(value); remove => _decline.Remove(value); }
    public event Action SecondaryAction { add => _secondaryAction.Add(value); remove => _secondaryAction.Remove(value); }
    public event Action BonusAction { add => _bonusAction.Add(value); remove => _bonusAction.Remove(value); }
    public event Action PageLeftSecondary { add => _pageLeftSecondary.Add(value); remove => _pageLeftSecondary.Remove(value); }
    public event Action PageRightSecondary { add => _pageRightSecondary.Add(value); remove => _pageRightSecondary.Remove(value); }

    public bool IsReady { get; private set; }

    public InputMapType CurrentInputMap { get; private set; } = InputMapType.Core;

    /// <summary>-1 to 1; positive is gas, negative brake.</summary>
    public float MoveInput { get; private set; }

    /// <summary>-1 to 1; positive is a forward flip.</summary>
    public float RotateInput { get; private set; }

    /// <summary>The right stick, with which menus turn their camera.</summary>
    public Vector2 AlternateNavigationInput { get; private set; }

    /// <summary>The device that spoke last. Unlike the current one, it can be the mouse.</summary>
    public InputDevice? lastInputDevice { get; set; }

    /// <summary>Chooses which axes are polled. Buttons raise their events whatever the map, and the other map's axes keep their last value.</summary>
    public void SwitchInputMap(InputMapType map) => CurrentInputMap = map;

    /// <summary>The player's hands are off the bars, whatever he still holds. Their keys count again once the ride's axes are polled.</summary>
    internal void ReleaseAxes() => MoveInput = RotateInput = 0;

    protected override void OnEnable()
    {
        InputSystem.AnyInput += OnAnyInput;
        FrameLoop.Add(FramePhase.Input, ReadAxes);
    }

    protected override void OnDisable()
    {
        InputSystem.AnyInput -= OnAnyInput;
        FrameLoop.Remove(FramePhase.Input, ReadAxes);
    }

    protected override void OnStart()
    {
        _actions ??= new InputActions();
        _currentDevice = lastInputDevice = InputSystem.Devices.Count > 0 ? InputSystem.Devices[0] : null;
        EnableUIInputs();
        EnableInGameInputs();
        IsReady = true;
    }

    protected override void OnDestroy()
    {
        _actions?.Dispose();
        base.OnDestroy();
    }

    /// <summary>Before the physics steps: the bike obeys in the frame in which a key goes down.</summary>
    void ReadAxes()
    {
        if (!IsReady) return;
        if (CurrentInputMap == InputMapType.UI)
        {
            AlternateNavigationInput = _actions!.UI.AlternateNavigation.Vector;
            return;
        }
        RotateInput = _actions!.Core.Rotate.Axis;
        MoveInput = _actions.Core.Movement.Axis;
    }

    public void EnableUIInputs()
    {
        foreach (var (action, handler) in UIButtons()) Connect(action, handler);
        _actions!.UI.AlternateNavigation.Enable();
    }

    public void EnableInGameInputs()
    {
        _actions!.Core.Movement.Enable();
        _actions.Core.Rotate.Enable();
        foreach (var (action, handler) in CoreButtons()) Connect(action, handler);
    }

    public void DisableUIInputs()
    {
        foreach (var (action, handler) in UIButtons()) Disconnect(action, handler);
        _actions!.UI.AlternateNavigation.Disable();
    }

    public void DisableInGameInputs()
    {
        _actions!.Core.Movement.Disable();
        _actions.Core.Rotate.Disable();
        foreach (var (action, handler) in CoreButtons()) Disconnect(action, handler);
    }

    (InputAction, Action<InputAction>)[] UIButtons()
    {
        var ui = _actions!.UI;
        return
        [
            (ui.Accept, OnAccept), (ui.Decline, OnDecline), (ui.PageLeft, OnPageLeft), (ui.PageRight, OnPageRight),
            (ui.SecondaryAction, OnSecondaryAction), (ui.BonusAction, OnBonusAction),
            (ui.PageLeftSecondary, OnPageLeftSecondary), (ui.PageRightSecondary, OnPageRightSecondary),
        ];
    }

    (InputAction, Action<InputAction>)[] CoreButtons()
    {
        var core = _actions!.Core;
        return [(core.Jump, OnJump), (core.Pause, OnPause), (core.Checkpoint, OnCheckpoint), (core.Restart, OnRestart)];
    }

    static void Connect(InputAction action, Action<InputAction> handler)
    {
        action.Performed += handler;
        action.Enable();
    }

    static void Disconnect(InputAction action, Action<InputAction> handler)
    {
        action.Performed -= handler;
        action.Disable();
    }

    void OnJump(InputAction _) => Tell(_jump);
    void OnPause(InputAction _) => Tell(_pause);
    void OnCheckpoint(InputAction _) => Tell(_checkPoint);
    void OnRestart(InputAction _) => Tell(_restart);
    void OnAccept(InputAction _) => Tell(_accept);
    void OnDecline(InputAction _) => Tell(_decline);
    void OnPageLeft(InputAction _) => Tell(_pageLeft);
    void OnPageRight(InputAction _) => Tell(_pageRight);
    void OnSecondaryAction(InputAction _) => Tell(_secondaryAction);
    void OnBonusAction(InputAction _) => Tell(_bonusAction);
    void OnPageLeftSecondary(InputAction _) => Tell(_pageLeftSecondary);
    void OnPageRightSecondary(InputAction _) => Tell(_pageRightSecondary);

    /// <summary>What is pressed while a level loads was meant for what was there before, and what is pressed over an ad for that.</summary>
    static void Tell(Listeners listeners)
    {
        if (Host.Current is { IsCovered: true }) return;
        if (LoadingScreenUI.Instance is not { IsOn: true, IsGdprDialogOpen: false }) listeners.Raise();
    }

    void OnAnyInput(InputDevice device)
    {
        // These pads report their motion sensors all the time.
        if (device.Kind == DeviceKind.PlayStationGamepad && !device.WasAnyButtonPressed) return;
        lastInputDevice = device;

        var candidate = device;
        if (device.Kind == DeviceKind.Mouse)
        {
            // Moving the mouse says nothing; a click means that the player sits at the keyboard.
            if (!device.IsPressed(LeftButton) && !device.IsPressed("rightButton")) return;
            if (InputSystem.Keyboard is not { } keyboard) return;
            candidate = keyboard;
        }
        if (candidate == _currentDevice) return;
        _currentDevice = candidate;
        _deviceChanged.Raise();
    }
}
