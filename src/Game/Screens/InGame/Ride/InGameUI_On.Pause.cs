namespace Brackenride;

// The ride stops when the player wants it to, and when he has left the window.
public sealed partial class InGameUI_On
{
    public GenericButton pauseButton = null!;

    bool _hasLeft;

    public override void Init(InGameUIController owner)
    {
        base.Init(owner);
        pauseButton.AddListener(OnPauseClicked);
        Host.ForegroundChanged += isInForeground => _hasLeft = !isInForeground;
        Host.ForegroundChanged += TellExitOrReturn;
    }

    public void OnPauseClicked()
    {
        // There is nothing to stop yet, and the level comes only while time goes on.
        if (!Curtain.IsDown) controller.Switch<InGameUI_Pause>();
    }

    void PauseByKey()
    {
        if (PopupController.HasWindow) return;
        SoundController.Instance?.PlayUiSound(UiSound.Button);
        OnPauseClicked();
    }

    /// <summary>A race against others can't be stopped.</summary>
    void PauseForAbsence()
    {
        if (!_hasLeft || Curtain.IsDown) return;
        _hasLeft = false;
        if (!LevelController.Instance.IsVersusLevel) OnPauseClicked();
    }
}
