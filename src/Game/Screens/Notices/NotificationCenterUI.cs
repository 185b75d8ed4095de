namespace Brackenride;

/// <summary>Shows short notices, one after the other, as soon as the player's page has room for them.</summary>
public sealed class NotificationCenterUI : Component
{
    public NotificationDataSO NotificationData = new();

    readonly List<Notification> _notificationQueue = [];

    /// <summary>No news until all that could be shown were shown.</summary>
    readonly HashSet<NotificationCancelType> _notificationCancelList = [];

    bool _notificationRunning;

    public static NotificationCenterUI? Instance { get => field.IfExists(); private set; }

    internal static NotificationCenterUI Build() => PageLayer.Notices.NewCanvas("Notices").SceneObject.AddComponent<NotificationCenterUI>();

    public void AddNewChallengeResultNotification(FriendListManager.FriendlyChallenge challenge)
    {
        var status = challenge.Winner == FriendListManager.Challenger.Me ? "WON" : "LOST";
        if (FriendListManager.GetFriendWithID(challenge.FriendId) is { } friend) Add(NotificationType.RaceChallengeResult, friend, status);
    }

    public void AddNewFriendNotification(FriendListManager.Friend friend) => Add(NotificationType.NewFriend, friend);

    public void AddNewChallengeNotification(FriendListManager.FriendlyChallenge challenge)
    {
        if (FriendListManager.GetFriendWithID(challenge.FriendId) is { } friend) Add(NotificationType.RaceChallenge, friend);
    }

    /// <param name="name">Of the friend to whom the game has sent the last ride.</param>
    public void AddFriendAutoChallengedNotification(string name) =>
        Add(NotificationType.FriendChallenge_Auto, n => n.GeneralTextString = n.GeneralTextString.Replace("[name]", name.ShownName()));

    public void AddGeneralTextRewardNotification(string text) => Add(NotificationType.GeneralTextReward, n => n.GeneralTextString = text);

    public void AddGeneralTextNotification(string text) => Add(NotificationType.GeneralText, n => n.GeneralTextString = text);

    public void AddToNotificationCancelList(NotificationCancelType type)
    {
        if (type != NotificationCancelType.None) _notificationCancelList.Add(type);
    }

    /// <summary>Hands over all that wait: here nobody sees them any more.</summary>
    public List<Notification> GetNotificationQueue()
    {
        List<Notification> waiting = [.. _notificationQueue];
        _notificationQueue.Clear();
        return waiting;
    }

    /// <summary>Unless one is seen now.</summary>
    public void StartNextNotification()
    {
        if (!_notificationRunning) NotificationRun();
    }

    /// <summary>Shows the next one that is still news.</summary>
    public void NotificationRun()
    {
        if (_notificationCancelList.Count > 0) _notificationQueue.RemoveAll(n => _notificationCancelList.Contains(n.NotificationCancelType));
        var next = _notificationQueue.Find(static n => PlaceFor(n) is not null);
        _notificationRunning = next is not null;
        if (next is null)
        {
            _notificationCancelList.Clear();
            return;
        }
        _notificationQueue.Remove(next);
        // A challenge belongs to the menu: there the player can answer it.
        var parent = next.NotificationType == NotificationType.RaceChallenge && MainMenuUI.Instance is { } menu ? menu.Transform : Transform;
        PlaceFor(next)!.Instantiate(parent).GetComponent<NotificationBaseUI>()!.StartNotification(next, true);
    }

    /// <summary>
    /// Where it lies over nothing that matters on the player's page; null when there is no such place.
    /// A ride has room only for what he has just found.
    /// </summary>
    internal static Template? PlaceFor(Notification notification)
    {
        if (MainMenuUI.Instance is not { } menu || PopupController.HasWindow) return null;
        if (menu.state != MainMenuState.Null) return menu.HasRoomAbove ? notification.NotificationUI : null;
        if (IsOpen<InGameUI_Won>()) return Banner.BesideStars;
        return notification.NotificationType == NotificationType.GeneralTextReward && IsOpen<InGameUI_On>() ? Banner.BelowFinds : null;
    }

    /// <summary>It had to go before it was read.</summary>
    internal void ShowAgain(Notification notification) => _notificationQueue.Insert(0, notification);

    protected override void OnCreate()
    {
        Instance = this;
        Statics.ResetWithHost(static () => Instance = null);
    }

    protected override void OnStart()
    {
        FriendListManager.OnNewChallengeResult += AddNewChallengeResultNotification;
        FriendListManager.OnNewFriend += AddNewFriendNotification;
        FriendListManager.OnNewChallenge += AddNewChallengeNotification;
    }

    protected override void OnUpdate()
    {
        if (_notificationQueue.Count > 0) StartNextNotification();
    }

    static bool IsOpen<T>() where T : InGameUI_Base => InGameUIController.Instance?.GetUI<T>() is { SceneObject.IsActive: true };

    void Add(NotificationType type, FriendListManager.Friend friend, string status = "") => Add(type, n =>
    {
        n.Friend = friend.Profile;
        n.GeneralTextString = n.GeneralTextString.Replace("[name]", friend.Profile?.Name.ShownName()).Replace("[status]", status);
    });

    void Add(NotificationType type, Action<Notification> fill)
    {
        if (!PlayerPrefsHelper.NotificationsEnabled) return;
        var notification = NotificationData.GetNotificationDataAccordingToType(type).GetCopy();
        fill(notification);
        _notificationQueue.Add(notification);
        StartNextNotification();
    }
}
