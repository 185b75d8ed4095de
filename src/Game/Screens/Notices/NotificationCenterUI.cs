namespace Brackenride;

/// <summary>Shows short notices, one after the other, over whatever the player does.</summary>
public sealed class NotificationCenterUI : Component
{
    public NotificationDataSO NotificationData = new();

    readonly Queue<Notification> _notificationQueue = [];

    /// <summary>No news until all that wait were shown.</summary>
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
    public void AddFriendAutoChallengedNotification(string name) => Add(NotificationType.FriendChallenge_Auto, n => n.GeneralTextString = n.GeneralTextString.Replace("[name]", name.ShownName()));

    public void AddGeneralTextRewardNotification(string text) => Add(NotificationType.GeneralTextReward, n => n.GeneralTextString = text);

    public void AddGeneralTextNotification(string text) => Add(NotificationType.GeneralText, n => n.GeneralTextString = text);

    public void AddToNotificationCancelList(NotificationCancelType type)
    {
        if (type != NotificationCancelType.None) _notificationCancelList.Add(type);
    }

    /// <summary>Shows the next one that is still news.</summary>
    public void NotificationRun()
    {
        while (_notificationQueue.TryDequeue(out var notification))
        {
            if (_notificationCancelList.Contains(notification.NotificationCancelType)) continue;
            _notificationRunning = true;
            // A challenge belongs to the menu: there the player can answer it.
            var parent = notification.NotificationType == NotificationType.RaceChallenge && MainMenuUI.Instance is { } menu ? menu.Transform : Transform;
            notification.NotificationUI.Instantiate(parent).GetComponent<NotificationBaseUI>()!.StartNotification(notification, true);
            return;
        }
        _notificationRunning = false;
        _notificationCancelList.Clear();
    }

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
        _notificationQueue.Enqueue(notification);
        if (!_notificationRunning) NotificationRun();
    }
}
