namespace Brackenride;

/// <summary>A page that opens in a window. It is made anew each time.</summary>
public abstract class BaseCustomContent : Component
{
    /// <summary>Closes its own window. The second click of a double one is not for the window below.</summary>
    public virtual void CloseFromContent()
    {
        if (GetComponentInParent<GenericPopupUI>() is { ClosedOrClosing: true }) return;
        PopupController.Instance?.EnqueueRequest(new CloseTopRequest(FromCustomContent: true));
    }

    public void CloseAllFromContent() => PopupController.Instance?.EnqueueRequest(new CloseAllRequest(FromCustomContent: true));

    /// <summary>It is seen again, because the window that lay over it has gone.</summary>
    public virtual void OnShow() { }

    /// <summary>Its window stands still, for the first time or again.</summary>
    public virtual void OnShowAnimationComplete() { }

    /// <summary>Somebody else closes its window.</summary>
    public virtual void OnClose() { }
}
