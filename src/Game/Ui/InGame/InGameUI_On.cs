/*
 * Holds the ride's controls as flags, which the Down and Up methods set and clear. Jump differs:
 * one press sets two flags and raises an event, and further presses are then dropped for
 * jumpCooldownTime. Enter attaches the handlers and shows the page, and Exit removes the same
 * handlers and hides it, so calls must come in pairs. The level controller's checkpoint and data
 * reset events release the held controls.
 */
namespace Brackenride;

/// <summary>The page of the ride itself: its buttons steer the bike, and it shows the clock and the way still to go.</summary>
public sealed class InGameUI_On : InGameUI_Base
{
    readonly Listeners _onJumpPressed = new();
    bool _isJumpDown;
    bool _isJumpCooldownOn;
    float _jumpCooldownTimer;

    /// <summary>Seconds in which a second press of jump does nothing.</summary>
    public float jumpCooldownTime = 1;

    public event Action OnJumpPressed { add => _onJumpPressed.Add(value); remove => _onJumpPressed.Remove(value); }

    public bool IsGasDown { get; private set; }

    public bool IsBrakeDown { get; private set; }

    public bool IsFlipForwardDown { get; private set; }

    public bool IsFlipBackwardDown { get; private set; }

    /// <summary>True once for each press: reading it clears it.</summary>
    public bool IsJumpDown
    {
        // The first reader takes the press; a second one gets false until jump is pressed again.
        get
        {
            var wasDown = _isJumpDown;
            _isJumpDown = false;
            return wasDown;
        }
    }

    public override void Enter()
    {
        if (InputManager.Instance is { } input)
        {
            input.Jump += OnJumpDown;
            input.CheckPoint += OnCheckpointButtonClicked;
            input.Restart += OnForceRestart;
            input.SwitchInputMap(InputManager.InputMapType.Core);
        }
        LevelController.Instance.OnCheckpointActivated += ResetInput;
        LevelController.Instance.OnDataReset += ResetInput;
        ResetInput();
        SceneObject.SetActive(true);
    }

    public override void Exit()
    {
        if (InputManager.Instance is { } input)
        {
            input.Jump -= OnJumpDown;
            input.CheckPoint -= OnCheckpointButtonClicked;
            input.Restart -= OnForceRestart;
        }
        // The level controller may be gone before the page is left, so its handlers are removed
        // only while it is alive. Enter has no such check and needs it to exist.
        if (LevelController.Instance.IsAlive())
        {
            LevelController.Instance.OnCheckpointActivated -= ResetInput;
            LevelController.Instance.OnDataReset -= ResetInput;
        }
        ResetInput();
        SceneObject.SetActive(false);
        StopAllRoutines();
    }

    public void OnGasDown() => IsGasDown = true;

    public void OnGasUp() => IsGasDown = false;

    public void OnBrakeDown() => IsBrakeDown = true;

    public void OnBrakeUp() => IsBrakeDown = false;

    public void OnFlipForwardDown() => IsFlipForwardDown = true;

    public void OnFlipForwardUp() => IsFlipForwardDown = false;

    public void OnFlipBackwardDown() => IsFlipBackwardDown = true;

    public void OnFlipBackwardUp() => IsFlipBackwardDown = false;

    public void OnJumpDown()
    {
        // A press during the cooldown is dropped, not kept for later.
        if (_isJumpCooldownOn) return;
        BikeInputWrapper.HasJumped = true;
        _isJumpDown = true;
        _isJumpCooldownOn = true;
        _jumpCooldownTimer = jumpCooldownTime;
        _onJumpPressed.Raise();
    }

    protected override void OnUpdate()
    {
        if (!_isJumpCooldownOn) return;
        _jumpCooldownTimer -= Time.Delta;
        // With the default of 1 and updates of 0.25 seconds, the timer stands at 0 after the
        // fourth, and only the fifth brings it below zero and lets jump work again.
        if (_jumpCooldownTimer < 0) _isJumpCooldownOn = false;
    }

    void ResetInput()
    {
        // A control that is still held counts as released until its Down method is called again.
        IsGasDown = IsBrakeDown = IsFlipForwardDown = IsFlipBackwardDown = false;
        BikeInputWrapper.HasJumped = false;
    }
}
