namespace Brackenride;

/// <summary>A notice that the <see cref="NotificationCenterUI"/> shows.</summary>
public abstract class NotificationBaseUI : Component
{
    protected bool readyToHide { get; set; }

    protected Notification? ownNotification { get; set; }

    public virtual void StartNotification(Notification notification, bool appear) { }

    public virtual void NotificationAppearFinished() { }

    public virtual bool IsReadyToHide() => readyToHide;

    public virtual void EndNotification() { }

    public virtual void OnCloseButtonPressed()
    {
        HandleNotificationCancelType();
        EndNotification();
    }

    /// <summary>
    /// Whoever closes a notice in the menu goes where it leads, and needs no more of its kind.
    /// A ride goes on, and so does whatever else he is in the middle of.
    /// </summary>
    protected void HandleNotificationCancelType()
    {
        if (ownNotification is not { NotificationCancelType: var type } || MainMenuUI.Instance is not { CanBeCalledAway: true } menu) return;
        NotificationCenterUI.Instance?.AddToNotificationCancelList(type);
        if (type == NotificationCancelType.Friend) menu.SetMainMenuToFriendsState();
    }
}
