namespace Brackenride;

/// <summary>
/// The window in which the game asks and tells: a <see cref="Confirmable"/>, or a page of its own. The <see cref="PopupController"/> opens and closes it,
/// also when the player does.
/// </summary>
public sealed partial class GenericPopupUI : Component, ICancelHandler
{
    public enum State { Opening = 0, Opened = 1, Closing = 2, Closed = 3 }

    public enum Style { Default = 0, Reward = 1 }

    /// <summary>Shares of the room for windows.</summary>
    public static readonly Vector2 DefaultWindowSizePercentage = new(0.6f, 0.7f);

    /// <summary>Without a picture there is nothing to fill a large window with.</summary>
    static readonly Vector2 WordsOnly = new(0.6f, 0.52f);

    /// <summary>Seconds.</summary>
    const float AppearTime = 0.2f, HideTime = 0.15f;

    const float SmallestSize = 0.92f;

    /// <summary>How dark the page below it gets.</summary>
    public float bgDimmAmount = 0.75f;

    BaseCustomContent? _customContent;
    Tween? _motion;
    float _shown;
    bool _isVisible;

    public Confirmable? Confirmable { get; private set; }

    public CustomContentSettings? Settings { get; private set; }

    public State CurrentState { get; private set; }

    public bool Transitioning => CurrentState is State.Opening or State.Closing;

    public bool ClosedOrClosing => CurrentState is State.Closing or State.Closed;

    public void OpenConfirmable(Confirmable confirmable, Action onOpened)
    {
        (Confirmable, Settings, _customContent) = (confirmable, null, null);
        SetupWindowSize(confirmable.Sprite is null && confirmable.Texture is null ? WordsOnly : DefaultWindowSizePercentage);
        SetContent(confirmable);
        Open(onOpened);
    }

    /// <returns>The page, made anew; it wants to be told what to show.</returns>
    public BaseCustomContent OpenCustomContent(CustomContentSettings settings, string? overrideTitle, Action onOpened)
    {
        (Confirmable, Settings) = (null, settings);
        SetupWindowSize(settings.WindowSizePercentage);
        _customContent = CreateContent(settings, string.IsNullOrEmpty(overrideTitle) ? settings.Title : overrideTitle);
        Open(onOpened);
        return _customContent;
    }

    /// <summary>Brings it back when the window that lay over it has gone.</summary>
    public void Show()
    {
        if (_isVisible) return;
        Appear(null);
        _customContent?.OnShow();
    }

    /// <summary>Makes room for a window over it; it stays open.</summary>
    public void Hide()
    {
        if (_isVisible) Disappear(null);
    }

    /// <param name="closedFromCustomContent">Its page knows, and needn't be told.</param>
    public void Close(bool instant, bool closedFromCustomContent, Action<GenericPopupUI>? onClosed)
    {
        if (ClosedOrClosing)
        {
            Log.Warning($"[GenericPopupUI] Trying to close a popup with currentState: {CurrentState}, abort");
            return;
        }
        if (instant)
        {
            _motion?.Cancel();
            _isVisible = false;
            End();
            return;
        }
        CurrentState = State.Closing;
        SoundController.Instance?.PlayUiSound(UiSound.PopupClose);
        Disappear(End);
        if (!closedFromCustomContent) _customContent?.OnClose();

        void End()
        {
            root.SetActive(false);
            CurrentState = State.Closed;
            onClosed?.Invoke(this);
        }
    }

    void Open(Action onOpened)
    {
        CurrentState = State.Opening;
        root.SetActive(true);
        SoundController.Instance?.PlayUiSound(UiSound.PopupOpen);
        ShowMotion(0);
        Appear(() =>
        {
            CurrentState = State.Opened;
            onOpened();
        });
    }

    void Appear(Action? onEnd)
    {
        _isVisible = true;
        Move(1, AppearTime, () =>
        {
            // A page that fails must not keep all later windows waiting.
            try { _customContent.IfExists()?.OnShowAnimationComplete(); }
            finally { onEnd?.Invoke(); }
        });
    }

    void Disappear(Action? onEnd)
    {
        _isVisible = false;
        Move(0, HideTime, onEnd);
    }

    /// <summary>In real time: a window must also open over a ride that is paused.</summary>
    void Move(float to, float seconds, Action? onEnd)
    {
        _motion?.Cancel();
        _motion = Tweens.Value(_shown, to, seconds, ShowMotion).InRealTime().For(this);
        if (onEnd is not null) _motion.Then(onEnd);
    }

    void ShowMotion(float share)
    {
        _shown = share;
        bgDimm.Color = Vector4.One with { W = bgDimmAmount * share };
        window.Alpha = share;
        window.Transform.LocalScale = new Vector3(EasingFunction.EaseOutBack(SmallestSize, 1, share));
    }

    void SetupWindowSize(Vector2 share)
    {
        var place = window.Rect().Fill();
        (place.AnchorMin, place.AnchorMax) = ((Vector2.One - share) / 2, (Vector2.One + share) / 2);
    }
}
