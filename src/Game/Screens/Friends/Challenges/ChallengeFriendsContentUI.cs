using static Brackenride.FriendListManager;

namespace Brackenride;

/// <summary>Sends the last ride to friends, as many as the player likes. <see cref="ChallengeWindows"/> lays it out.</summary>
public sealed class ChallengeFriendsContentUI : BaseCustomContent
{
    public OSVLayoutModule layoutModule = null!;

    /// <summary>With a <see cref="ChallengeFriendListElementUI"/>.</summary>
    public Template elementTemplate = null!;

    /// <summary>For whoever has none.</summary>
    public GenericButton goToAddFriendButton = null!;

    OSVEngine? _osv;
    int _shown;

    /// <summary>Friends are found in the menu.</summary>
    public void OnGoToAddFriend()
    {
        MainMenuUI.Instance?.SetOpenStateAfterLevel(MainMenuState.Friends);
        InGameUIController.Instance?.OnMenuButtonClicked(toMain: true);
        CloseFromContent();
    }

    public object? GetData(int index) => CreateData(Friends[index].ID!);

    public ChallengeFriendListElementUI.ElementData CreateData(string friendId) =>
        new(GetFriendWithID(friendId)!, GetChallengeSendState(friendId), GetSentChallengesCount(friendId), MaxChallengesPerFriend);

    public void UpdateElement(string friendId)
    {
        var index = Friends.FindIndex(f => f.ID == friendId);
        if (index >= 0) _osv?.UpdateContentData(index, CreateData(friendId));
    }

    protected override void OnCreate()
    {
        goToAddFriendButton.AddListener(OnGoToAddFriend);
        SendingChallenge += UpdateElement;
        ChallengeSent += UpdateElement;
        ChallengeSendingFailed += UpdateElement;
        RefreshFriends += OnFriendsChanged;
    }

    protected override void OnStart() => ShowFriends();

    protected override void OnDestroy() => _osv?.Dispose();

    /// <summary>Whoever is sent a challenge may have left the player meanwhile.</summary>
    void OnFriendsChanged()
    {
        if (_osv is not null && _shown != Friends.Count) ShowFriends();
    }

    void ShowFriends()
    {
        _osv?.Dispose();
        _shown = Friends.Count;
        _osv = new OSVEngine(layoutModule, _shown, elementTemplate, GetData, () => _osv!.GetOSVElementByIndex(0)?.Select());
        goToAddFriendButton.SceneObject.SetActive(!HasFriends);
    }
}
