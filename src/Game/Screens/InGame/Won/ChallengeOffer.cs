namespace Brackenride;

/// <summary>The ride can be sent to friends, to be beaten.</summary>
public sealed class ChallengeOffer : Component
{
    public GenericButton challengeFriendsButton = null!;

    /// <summary>Was chosen before the ride, and gets its drive by itself.</summary>
    string _challengedFriendId = "";

    static bool CanChallengeFriends => LevelController.Instance is { IsVersusLevel: false, IsSecondRoundLevel: false }
        && TrackDataManager.Instance?.TrackData is { } drive && FriendListManager.CanChallenge(drive.Time)
        && FriendListManager.IsInitialized && FriendListManager.IsFriendListUnlocked;

    public void OnChallengeFriendsPressed()
    {
        challengeFriendsButton.SetType(GenericButtonType.Default);
        PopupController.Instance?.EnqueueRequest(new OpenCustomContentRequest(CustomContentType.SendFriendChallenge));
    }

    /// <summary>Lasts until the page is put away.</summary>
    /// <param name="canShine">The button draws the eye the first time, unless something else does.</param>
    internal void Begin(bool canShine = true)
    {
        FriendListManager.ResetFirstTimeChallenging();
        // The recorder comes to its end after the page has opened.
        TrackDataManager.TrackDataCreated += ShowChallengeButton;
        FriendListManager.ChallengeSent += TellWhoWasChallenged;
        ShowChallengeButton();

        _challengedFriendId = FriendListManager.autoSendInviteToID;
        var isFirst = !FriendListManager.AutoChallengeFriend() && canShine && !PlayerPrefsHelper.HasHighlightedChallengeButton
            && FriendListManager.HasFriends && !FriendListManager.GetHasChallengedAnyFriend();
        challengeFriendsButton.SetType(isFirst ? GenericButtonType.HighlightAnimated : GenericButtonType.Default);
        if (isFirst) PlayerPrefsHelper.HasHighlightedChallengeButton = true;
    }

    protected override void OnDisable()
    {
        TrackDataManager.TrackDataCreated -= ShowChallengeButton;
        FriendListManager.ChallengeSent -= TellWhoWasChallenged;
    }

    void ShowChallengeButton() => challengeFriendsButton.SceneObject.SetActive(CanChallengeFriends);

    void TellWhoWasChallenged(string friendId)
    {
        if (friendId != _challengedFriendId) return;
        _challengedFriendId = "";
        NotificationCenterUI.Instance?.AddFriendAutoChallengedNotification(FriendListManager.GetFriendWithID(friendId)?.Profile?.Name ?? "");
    }
}
