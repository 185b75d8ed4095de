/*
 * Finds what a key hint shows for an input: its text, the shape behind it and that shape's ratio.
 * The text starts from the input's action and its binding for the current device; a text in
 * InputKeySO's table takes the place of the binding's own name. Shape and ratio need no binding.
 * OnStart and OnAnyInput set the current device, so hints already shown go stale when
 * OnInputDeviceChangedUpdate is raised.
 */
namespace Brackenride;

public sealed partial class InputManager
{
    /// <summary>What key hints look like.</summary>
    public InputKeysSO InputKeySO = new();

    /// <summary>The key or button that works an input on the device that the player uses, as buttons show it.</summary>
    public string GetHotKeyForAction(InputType type)
    {
        const string nothing = "None";
        // OnStart creates the actions; until then ActionOf must not be reached.
        if (_actions is null) return nothing;

        if (ActionOf(type) is not { } action)
        {
            Log.Warning($"No InputAction found for InputType '{type}'!");
            return nothing;
        }
        if (_currentDevice is null)
        {
            Log.Warning("No active input device detected!");
            return nothing;
        }

        // Whatever isn't a keyboard counts as a gamepad: with an Xbox pad, the first binding whose
        // path contains "Gamepad" wins.
        var family = _currentDevice.Kind == DeviceKind.Keyboard ? "Keyboard" : "Gamepad";
        foreach (var binding in action.Bindings)
            if (binding.Path.Contains(family, StringComparison.Ordinal)) return InputKeySO.GetRichTextCode(type, _currentDevice, binding.ReadableControl);

        Log.Warning($"No bindings found for InputAction '{action.Name}' on device '{_currentDevice.DisplayName}'!");
        return nothing;
    }

    public string GetInputRichTextForButton(InputType type, InputDevice? device, string text) => InputKeySO.GetRichTextCode(type, device, text);

    public Sprite? GetInputBackground(InputType type) => InputKeySO.GetBgSprite(type, _currentDevice);

    public float GetBackgroundAspectRatio(InputType type) => InputKeySO.GetBgAspectRatio(type, _currentDevice);

    /// <summary>
    /// Gas and brake share one action, as do both rotations, so only the table's texts can tell
    /// such a pair apart.
    /// </summary>
    InputAction? ActionOf(InputType type) => type switch
    {
        InputType.moveGas or InputType.moveBrake => _actions!.Core.Movement,
        InputType.rotateLeft or InputType.rotateRight => _actions!.Core.Rotate,
        InputType.jump => _actions!.Core.Jump,
        InputType.accept => _actions!.UI.Accept,
        InputType.decline => _actions!.UI.Decline,
        InputType.pageLeft => _actions!.UI.PageLeft,
        InputType.pageRight => _actions!.UI.PageRight,
        InputType.navigation => _actions!.UI.Navigation,
        InputType.secondaryAction => _actions!.UI.SecondaryAction,
        InputType.bonusAction => _actions!.UI.BonusAction,
        InputType.pageLeftSecondary => _actions!.UI.PageLeftSecondary,
        InputType.pageRightSecondary => _actions!.UI.PageRightSecondary,
        InputType.pause => _actions!.Core.Pause,
        InputType.checkpoint => _actions!.Core.Checkpoint,
        InputType.restart => _actions!.Core.Restart,
        _ => null,
    };
}
