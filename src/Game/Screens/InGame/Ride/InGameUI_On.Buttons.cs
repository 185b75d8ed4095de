/*
 * Turns presses on the screen's buttons into state that other code can read or listen to. Gas,
 * brake and both flips are held: each down or up sets its flag, then SetHeld changes the button's
 * look and tells the listeners. Jump is a single press with a cooldown, which UpdateJumpCooldown
 * counts down and which must therefore be called regularly. ResetInput drops whatever is still
 * held or waiting.
 */
namespace Brackenride;

// The buttons on the screen; keys and pads reach the bike without them, but for jump.
public sealed partial class InGameUI_On
{
    public GameOnUIButton flipBackwardButton = null!, flipForwardButton = null!, jumpButton = null!, gasButton = null!, reverseButton = null!;

    /// <summary>Seconds in which a second press of jump does nothing.</summary>
    public float jumpCooldownTime = 1;

    readonly Listeners _onJumpPressed = new();
    readonly Listeners _onPlayerInputChanged = new();
    bool _isJumpDown;
    bool _isJumpCooldownOn;
    float _jumpCooldownTimer;

    public event Action OnJumpPressed { add => _onJumpPressed.Add(value); remove => _onJumpPressed.Remove(value); }

    public event Action OnPlayerInputChanged { add => _onPlayerInputChanged.Add(value); remove => _onPlayerInputChanged.Remove(value); }

    public bool IsGasDown { get; private set; }

    public bool IsBrakeDown { get; private set; }

    public bool IsFlipForwardDown { get; private set; }

    public bool IsFlipBackwardDown { get; private set; }

    public bool IsFlipDown => IsFlipForwardDown || IsFlipBackwardDown;

    public bool IsAnyInputDown => IsGasDown || IsBrakeDown || IsFlipDown;

    /// <summary>
    /// The button notes the frame only when it goes from released to pressed, so repeated down
    /// calls while it is held don't count as new presses.
    /// </summary>
    public bool WasGasDownedThisFrame => IsGasDown && gasButton.IsNewlyPressed;

    public bool WasBrakeDownedThisFrame => IsBrakeDown && reverseButton.IsNewlyPressed;

    public bool WasFlipDownedThisFrame => (IsFlipForwardDown && flipForwardButton.IsNewlyPressed) || (IsFlipBackwardDown && flipBackwardButton.IsNewlyPressed);

    /// <summary>True once for each press: reading it clears it.</summary>
    public bool IsJumpDown
    {
        get
        {
            // With two readers only the first one learns of the press, so a second has to listen
            // to OnJumpPressed instead.
            var wasDown = _isJumpDown;
            _isJumpDown = false;
            return wasDown;
        }
    }

    /// <summary>
    /// The flag is assigned while the arguments are evaluated, before SetHeld raises the event, so
    /// listeners already read the new value. The other held buttons rely on this too.
    /// </summary>
    public void OnGasDown() => SetHeld(gasButton, IsGasDown = true);

    public void OnGasUp() => SetHeld(gasButton, IsGasDown = false);

    public void OnBrakeDown() => SetHeld(reverseButton, IsBrakeDown = true);

    public void OnBrakeUp() => SetHeld(reverseButton, IsBrakeDown = false);

    public void OnFlipForwardDown() => SetHeld(flipForwardButton, IsFlipForwardDown = true);

    public void OnFlipForwardUp() => SetHeld(flipForwardButton, IsFlipForwardDown = false);

    public void OnFlipBackwardDown() => SetHeld(flipBackwardButton, IsFlipBackwardDown = true);

    public void OnFlipBackwardUp() => SetHeld(flipBackwardButton, IsFlipBackwardDown = false);

    /// <summary>Also what the jump key does.</summary>
    public void OnJumpDown()
    {
        // A press during the cooldown is dropped, not kept for later, and the button doesn't light
        // up.
        if (_isJumpCooldownOn) return;
        jumpButton.TogglePressEvent(true);
        BikeInputWrapper.HasJumped = true;
        _isJumpDown = true;
        _isJumpCooldownOn = true;
        _jumpCooldownTimer = jumpCooldownTime;
        // The jump key counts as learnt only if a wheel was on the ground at the press.
        if (LevelController.Instance.PlayerBike is { IsAnyWheelOnGround: true }) Keys.Learn(InputManager.InputType.jump);
        _onJumpPressed.Raise();
    }

    /// <summary>
    /// Changes only the look; the cooldown and a press not yet read remain.
    /// </summary>
    public void OnJumpUp() => jumpButton.TogglePressEvent(false);

    void SetHeld(GameOnUIButton button, bool isHeld)
    {
        button.TogglePressEvent(isHeld);
        _onPlayerInputChanged.Raise();
    }

    void UpdateJumpCooldown()
    {
        if (!_isJumpCooldownOn) return;
        _jumpCooldownTimer -= Time.Delta;
        // Exactly zero still waits: with a cooldown of 1 and frames of 0.25 seconds, the timer
        // reaches 0 in the fourth frame and the cooldown ends in the fifth.
        if (_jumpCooldownTimer >= 0) return;
        _isJumpCooldownOn = false;
        // The key has no release of its own to tell the button's look.
        if (InputManager.Instance is not { lastInputDevice.Kind: DeviceKind.Mouse or DeviceKind.Touchscreen }) OnJumpUp();
    }

    void ResetInput()
    {
        // Only the flags are cleared here: no listener is told, and a running cooldown goes on.
        IsGasDown = IsBrakeDown = IsFlipForwardDown = IsFlipBackwardDown = false;
        // Whoever presses jump after a crash doesn't mean the next bike.
        BikeInputWrapper.HasJumped = _isJumpDown = false;
    }
}
