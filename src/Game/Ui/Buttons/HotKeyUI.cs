using InputType = Brackenride.InputManager.InputType;

namespace Brackenride;

/// <summary>Shows the key or pad button that does something, always for the device that the player uses.</summary>
public sealed class HotKeyUI : Component
{
    /// <summary>As <see cref="overrideButtonText"/>: the button has no caption, whatever it is told to show.</summary>
    const string NoCaption = "[EMPTY]";

    public Text? ButtonText;
    public Text HotkeyText = null!;
    public Image BgImage = null!;
    public AspectRatioFitter AspectRatioFitter = null!;

    /// <summary>Any text here keeps the caption as it was built.</summary>
    public string overrideButtonText = "";
    public InputType inputType;

    /// <summary>What it stands on, if anything.</summary>
    Button? _button;

    public void SetInputType(InputType type)
    {
        inputType = type;
        if (InputManager.Instance is not { } input) return;

        var hotKey = input.GetHotKeyForAction(type);
        BgImage.Sprite = input.GetInputBackground(type);
        AspectRatioFitter.AspectRatio = input.GetBackgroundAspectRatio(type);
        HotkeyText.Value = hotKey;
    }

    public void SetInputTypeByButtonType(GenericButtonType type) => SetInputType(type == GenericButtonType.Negative ? InputType.decline : InputType.accept);

    public void SetText(string text)
    {
        if (!ButtonText.Exists()) return;
        if (overrideButtonText == NoCaption) ButtonText.Value = "";
        else if (overrideButtonText == "") ButtonText.Value = text;
    }

    protected override void OnEnable()
    {
        InputManager.Instance?.OnInputDeviceChangedUpdate += OnDeviceChanged;
        OnDeviceChanged();
    }

    protected override void OnDisable() => InputManager.Instance?.OnInputDeviceChangedUpdate -= OnDeviceChanged;

    protected override void OnStart() => _button = GetComponentInParent<Button>();

    protected override void OnUpdate()
    {
        var isShown = WouldWork();
        if (BgImage.Enabled == isShown) return;
        BgImage.Enabled = HotkeyText.Enabled = isShown;
        // The caption moves to the middle.
        GetComponent<LayoutElement>()?.IgnoreLayout = !isShown;
    }

    /// <summary>Fingers have no keys, and the one that accepts works what is selected.</summary>
    bool WouldWork() =>
        InputManager.Instance is not { lastInputDevice.Kind: DeviceKind.Touchscreen }
        && (inputType != InputType.accept || _button is null || EventSystem.Selected?.GetComponent<Button>() is not { } selected || selected == _button);

    void OnDeviceChanged() => SetInputType(inputType);
}
