namespace Brackenride;

// What the analytics hear of a run. Pages before and after it tell how it began and ended.
public sealed partial class InGameUI_On
{
    int _exitCount;
    bool _hasToldExit;

    /// <summary>The player comes back to the same run from a page that lay over it.</summary>
    internal bool IsResumed { private get; set; }

    void TellStart()
    {
        TrackingControl.instance?.CurrentScreen = "ingame";
        var isResumed = IsResumed;
        IsResumed = false;
        if (isResumed || TrackingControl.instance is not { } tracking) return;
        _exitCount = 0;
        tracking.AddPlayCount();
        tracking.SendLevelStartEvent();
    }

    /// <summary>Whoever comes back finds the run paused, and is back in it all the same.</summary>
    void TellExitOrReturn(bool isInForeground)
    {
        if (isInForeground && _hasToldExit) TrackingControl.instance?.SendLevelReOpenEvent();
        _hasToldExit = !isInForeground && SceneObject.IsActive;
        if (_hasToldExit) TrackingControl.instance?.SendLevelExitEvent(++_exitCount);
    }
}
