namespace Brackenride;

// What the player answers. Only a window that stands open hears him, so he can't answer twice, nor one that lies below another.
public sealed partial class GenericPopupUI
{
    public void OnRightClicked()
    {
        Log.Info("[GenericPopup] OnRightClicked() " + SceneObject.Name);
        Answer(static c => c.OnRightBClicked());
    }

    public void OnLeftClicked() => Answer(static c => c.OnLeftBClicked());

    public void OnMiddleClicked() => Answer(static c => c.OnMiddleBClicked());

    public void OnCloseClicked() => Answer(static c => c.OnCloseBClicked());

    /// <summary>The key that declines says no where there is a no, and else closes the window. Where there is neither, it is left to the page.</summary>
    public bool OnCancel()
    {
        var answer = left.SceneObject.IsActive ? left : close;
        if (!answer.SceneObject.IsActive) return false;
        answer.Click();
        return true;
    }

    void Answer(Action<Confirmable> say)
    {
        // One that comes back from below another isn't there yet: the second click of a double one was meant for what lay over it.
        if (CurrentState != State.Opened || !_isVisible || _shown < 1) return;
        PopupController.Instance?.EnqueueRequest(new CloseTopRequest());
        if (Confirmable is { } confirmable) say(confirmable);
    }
}
