namespace Brackenride;

// What the analytics hear of a run. Pages before and after it tell how it began and ended.
public sealed partial class InGameUI_On
{
    int _exitCount;

    void TellStart()
    {
        Host.ForegroundChanged += TellExitOrReturn;
        _exitCount = 0;
        if (TrackingControl.instance is not { } tracking) return;
        tracking.AddPlayCount();
        tracking.SendLevelStartEvent();
        tracking.CurrentScreen = "ingame";
    }

    void TellExitOrReturn(bool isInForeground)
    {
        if (isInForeground) TrackingControl.instance?.SendLevelReOpenEvent();
        else TrackingControl.instance?.SendLevelExitEvent(++_exitCount);
    }
}
