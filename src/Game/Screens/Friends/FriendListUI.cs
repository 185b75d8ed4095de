namespace Brackenride;

/// <summary>The list of friends, and what the player can do with each. It follows the changes as long as it exists, and shows them when it is seen.</summary>
public sealed class FriendListUI : Component
{
    public OSVLayoutModule layoutModule = null!;

    /// <summary>With a <see cref="FriendListElementUI"/>.</summary>
    public Template elementTemplate = null!;

    /// <summary>Of the page.</summary>
    public FocusScope Focus = null!;

    OSVEngine? _osv;
    int _shown;
    bool _shouldSetupScrollView = true;

    public void SetupScrollView()
    {
        Log.Info("[FriendListUI] SetupScrollView");
        _osv?.Dispose();
        _shouldSetupScrollView = false;
        _shown = FriendListManager.Friends.Count;
        _osv = new OSVEngine(layoutModule, _shown, elementTemplate, GetData, ShowWhoWaits);
    }

    public object? GetData(int index)
    {
        // A friend may go while the list is still long.
        if (index >= FriendListManager.Friends.Count) return null;
        var friend = FriendListManager.Friends[index];
        var isWaiting = FriendListManager.HasChallengeAgainstFriend(friend.ID);
        return new FriendListElementUI.ElementData(
            friend, isWaiting, !isWaiting && !FriendListManager.GetMaxChallengesReached(friend.ID),
            OnShowProfileClicked, OnAcceptChallengeClicked, OnChallengeFriendPressed);
    }

    /// <summary>Who stays in his place keeps it, so that the player doesn't lose his.</summary>
    public void OnFriendListUpdated()
    {
        Log.Info("[FriendListUI] OnFriendListUpdated");
        if (!IsActiveAndEnabled) _shouldSetupScrollView = true;
        else if (_osv is { IsInitialized: true } && _shown == FriendListManager.Friends.Count)
            for (var i = 0; i < _shown; i++) _osv.UpdateContentData(i, GetData(i));
        else SetupScrollView();
    }

    protected override void OnCreate() => FriendListManager.RefreshFriends += OnFriendListUpdated;

    protected override void OnEnable()
    {
        if (_shouldSetupScrollView) SetupScrollView();
        else if (_osv is { IsInitialized: true }) ShowWhoWaits();
    }

    /// <summary>Whoever waits for an answer comes first, wherever he stands.</summary>
    void ShowWhoWaits()
    {
        if (!IsActiveAndEnabled) return;
        var waiting = FriendListManager.Friends.FindIndex(static f => FriendListManager.HasChallengeAgainstFriend(f.ID));
        if (waiting >= 0) _osv!.JumpToIndex(waiting);
        if (_osv!.GetOSVElementByIndex(Math.Max(0, waiting)) is not FriendListElementUI element) return;
        Focus.First = waiting >= 0 ? element.acceptChallengeButton : element.challengeFriendButton;
        Focus.First.Select();
    }

    /// <summary>What is known of him is shown at once, and is asked for anew.</summary>
    void OnShowProfileClicked(FriendListManager.Friend friend)
    {
        PopupController.Instance?.EnqueueRequest(new OpenCustomContentRequest(CustomContentType.OtherProfile,
            OnContentCreated: content => (content as OtherProfileContentUI)?.SetData(friend)));
        FriendListManager.GetProfile(friend.ID!, null, null);
    }

    void OnAcceptChallengeClicked(FriendListManager.Friend friend)
    {
        // He may have been answered, or have left, since the row was filled.
        if (!FriendListManager.HasChallengeAgainstFriend(friend.ID))
        {
            OnFriendListUpdated();
            return;
        }
        PopupController.Instance?.EnqueueRequest(new OpenCustomContentRequest(
            CustomContentType.AcceptFriendChallenge, friend.Profile?.Name.ShownName(),
            content => (content as AcceptFriendChallengeContentUI)?.SetData(friend.ID!)));
    }

    /// <summary>The player chooses a level; whoever is chosen here gets the drive when he has won it.</summary>
    void OnChallengeFriendPressed(FriendListManager.Friend friend)
    {
        // The map says whom it is for.
        FriendListManager.OnFriendChallengedFromFriendList(friend.ID!);
        MainMenuUI.Instance?.SetMainMenuState(MainMenuState.Level_Challenge);
    }
}
