using InputType = Brackenride.InputManager.InputType;

namespace Brackenride;

/// <summary>
/// The game's button: it clicks, looks like what it means, can show a price, and can have a key of its own. <see cref="PushButton"/> makes them.
/// </summary>
public class GenericButton : Button
{
    public GenericButtonType type;

    /// <summary>What a price is in.</summary>
    public Currency currency;

    public int price;

    /// <summary>The key that works it; the last button that appears takes it from all others.</summary>
    public InputType inputType;

    /// <summary>Switched off, the key does nothing until somebody asks for it.</summary>
    public bool AutoSetInputListener = true;

    /// <summary>Its caption or price. Cards and the like have none.</summary>
    public Text? text;

    /// <summary>What is done for the price. Any other text says that by itself.</summary>
    internal Text? PriceCaption;

    /// <summary>Shows the key.</summary>
    public HotKeyUI? HotkeyUI;

    /// <summary>Its face, which gives way, and the edge on which that stands.</summary>
    internal Panel? Face, Lip;

    /// <summary>How it looks as long as its type doesn't say otherwise.</summary>
    internal ButtonPaint Paint = Skin.Primary;

    public event Action OnClick { add => Clicked.Add(value); remove => Clicked.Remove(value); }

    public void AddListener(Action callback) => Clicked.Add(callback);

    public void RemoveListener(Action callback) => Clicked.Remove(callback);

    public void RemoveAllListeners() => Clicked.Clear();

    public void SetText(GenericButtonType type, string text)
    {
        if (type == GenericButtonType.Currency)
        {
            Log.Error("[GenericButton] Use GenericButton.SetPrice for currency type!");
            return;
        }
        this.type = type;
        if (HotkeyUI.Exists())
        {
            HotkeyUI.SetText(text);
            if (inputType == InputType.none) HotkeyUI.SetInputTypeByButtonType(type);
            else HotkeyUI.SetInputType(inputType);
        }
        else this.text?.Value = text;
        Show();
    }

    public void SetType(GenericButtonType type) => SetText(type, text?.Value ?? "");

    /// <summary>Shows an amount of money instead of a caption.</summary>
    public void SetPrice(Currency currency, int price)
    {
        if (currency == Currency.None)
        {
            Log.Error("[GenericButton] Cannot set None currency!");
            return;
        }
        (type, this.currency, this.price) = (GenericButtonType.Currency, currency, price);
        text?.Value = Helpers.GetPriceString(currency, price);
        Show();
    }

    public void SetInputType(InputType type)
    {
        inputType = type;
        UpdateSymbol();
    }

    public void UpdateSymbol() => HotkeyUI?.SetInputType(inputType);

    public void SubscribeToInputManager() => InputManager.Instance?.SubscribeToActionFromInputType(inputType, OnKey);

    public void DeSubscribeToInputManager() => InputManager.Instance?.DesubcribeFromEverything(OnKey);

    protected override void OnEnable()
    {
        base.OnEnable();
        StateChanged += OnStateChanged;
        LocalDataManager.CurrencyChanged += OnCurrencyChanged;
        if (AutoSetInputListener) SubscribeToInputManager();
        Show();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        StateChanged -= OnStateChanged;
        LocalDataManager.CurrencyChanged -= OnCurrencyChanged;
        if (AutoSetInputListener) DeSubscribeToInputManager();
    }

    protected override void OnClicked()
    {
        GetComponent<Feel>()?.Press();
        SoundController.Instance?.PlayUiSound(UiSound.Button);
        base.OnClicked();
    }

    void OnKey() => ClickByKey();

    void OnStateChanged(SelectableState _) => Show();

    /// <summary>All money is one balance, whatever a price is in.</summary>
    void OnCurrencyChanged(LocalDataManager.CurrencyChangeArgs _) => Show();

    void Show()
    {
        if (text.Exists()) text.SceneObject.SetActive(text.Value != "");
        PriceCaption?.SceneObject.SetActive(type == GenericButtonType.Currency);
        if (!Face.Exists()) return;

        var isTooDear = type == GenericButtonType.Currency && LocalDataManager.Instance.Exists() && !LocalDataManager.CanAfford(currency, price);
        var paint = !IsInteractable || isTooDear ? Skin.Locked : type switch
        {
            GenericButtonType.Negative or GenericButtonType.Neutral => Skin.Secondary,
            GenericButtonType.Highlight or GenericButtonType.HighlightAnimated => Skin.Reward,
            _ => Paint,
        };
        Face.Style = Face.Style with { Top = paint.Top, Bottom = paint.Bottom };
        Lip?.Style = Lip.Style with { Top = paint.Lip, Bottom = paint.Lip };
        text?.Color = isTooDear ? Palette.TooDear : paint.Letters;
    }
}
