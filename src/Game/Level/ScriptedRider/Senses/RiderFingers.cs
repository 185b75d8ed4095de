namespace Brackenride;

/// <summary>
/// Presses the buttons of the riding page as a player does on the screen.
/// Unlike keys, which are read once a frame, they reach the bike in the next physics step:
/// so a scripted ride is the same at every frame rate.
/// </summary>
sealed class RiderFingers
{
    public void Press(Throttle throttle, int flip)
    {
        if (Page is not { } page) return;

        var (gas, brake, forward, backward) = (throttle == Throttle.Gas, throttle == Throttle.Brake, flip > 0, flip < 0);
        if (page.IsGasDown != gas)
        {
            if (gas) page.OnGasDown();
            else page.OnGasUp();
        }
        if (page.IsBrakeDown != brake)
        {
            if (brake) page.OnBrakeDown();
            else page.OnBrakeUp();
        }
        if (page.IsFlipForwardDown != forward)
        {
            if (forward) page.OnFlipForwardDown();
            else page.OnFlipForwardUp();
        }
        if (page.IsFlipBackwardDown != backward)
        {
            if (backward) page.OnFlipBackwardDown();
            else page.OnFlipBackwardUp();
        }
    }

    public void PressJump() => Page?.OnJumpDown();

    /// <summary>Back to the last checkpoint, or to the start where there was none yet.</summary>
    public void PressCheckpoint()
    {
        if (LevelController.Instance.IsCheckpointReached) Page?.OnCheckpointButtonClicked();
        else Page?.OnForceRestart();
    }

    public void Release() => Press(Throttle.Roll, 0);

    static InGameUI_On? Page => InGameUIController.Instance?.GetUI<InGameUI_On>();
}
