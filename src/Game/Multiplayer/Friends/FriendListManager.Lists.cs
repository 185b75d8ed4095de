namespace Brackenride;

// What is kept, and who hears of changes. All lists are read before the first question; each change writes its list whole.
public static partial class FriendListManager
{
    static readonly Listeners<FriendlyChallenge> _onNewChallenge = new(), _onNewChallengeResult = new();
    static readonly Listeners<Friend> _onNewFriend = new();
    static readonly Listeners _onFriendRemoved = new(), _refreshFriends = new();
    static readonly Listeners<string> _sendingChallenge = new(), _challengeSent = new(), _challengeSendingFailed = new();

    static SavedLists? _saved;

    /// <summary>A friend wants to be raced.</summary>
    public static event Action<FriendlyChallenge> OnNewChallenge { add => _onNewChallenge.Add(value); remove => _onNewChallenge.Remove(value); }

    /// <summary>A friend has ridden against the player's time.</summary>
    public static event Action<FriendlyChallenge> OnNewChallengeResult
    {
        add => _onNewChallengeResult.Add(value);
        remove => _onNewChallengeResult.Remove(value);
    }

    public static event Action<Friend> OnNewFriend { add => _onNewFriend.Add(value); remove => _onNewFriend.Remove(value); }

    public static event Action OnFriendRemoved { add => _onFriendRemoved.Add(value); remove => _onFriendRemoved.Remove(value); }

    /// <summary>Whoever shows friends should look again.</summary>
    public static event Action RefreshFriends { add => _refreshFriends.Add(value); remove => _refreshFriends.Remove(value); }

    // These tell the friend's id.
    public static event Action<string> SendingChallenge { add => _sendingChallenge.Add(value); remove => _sendingChallenge.Remove(value); }

    public static event Action<string> ChallengeSent { add => _challengeSent.Add(value); remove => _challengeSent.Remove(value); }

    public static event Action<string> ChallengeSendingFailed { add => _challengeSendingFailed.Add(value); remove => _challengeSendingFailed.Remove(value); }

    /// <summary>Whether friends can be shown.</summary>
    public static bool IsInitialized => _saved is not null;

    public static bool IsNewGameVersionAvailable => false;

    public static List<Friend> Friends => Saved.Friends;

    /// <summary>Sent and received ones that are open.</summary>
    public static List<FriendlyChallenge> Challenges => Saved.Challenges;

    /// <summary>What is over, the newest first.</summary>
    public static List<FriendlyChallenge> SentFriendlyMatchHistory => Saved.Sent;

    public static List<FriendlyChallenge> ReceivedFriendlyMatchHistoryData => Saved.Received;

    static SavedLists Saved => _saved ??= Read();

    /// <param name="forceInitialize">Reads all anew: the player's data was erased or exchanged.</param>
    public static void InitializeFriendList(bool forceInitialize = false)
    {
        if (forceInitialize) (_saved, _awaitingNews) = (null, null);
        InitializeFriendListCallBack();
    }

    public static void InitializeFriendListCallBack() => _ = Saved;

    static SavedLists Read()
    {
        Statics.ResetWithHost(Forget);
        var data = LocalDataManager.Instance;
        return new SavedLists(
            [.. data.Friends.Where(static f => f?.ID is not null)], data.FriendIdsWithDefaultProfile,
            Whole(data.FriendlyChallenges), Whole(data.SentChallengesMatchHistory), Whole(data.ReceivedChallengesMatchHistory), Whole(data.UnsentChallenges),
            Whole(data.DismissedChallenges));

        static List<FriendlyChallenge> Whole(List<FriendlyChallenge> challenges) =>
            [.. challenges.Where(static c => c is { ChallengeId: not null, FriendId: not null })];
    }

    static void Forget()
    {
        (_saved, _awaitingNews) = (null, null);
        CurrentChallenge = null;
        _track = new Track();
        autoSendInviteToID = _sentProfile = "";
        _friendsToBeAdded.Clear();
        // Who listened belongs to the game that has ended.
        _onNewChallenge.Clear();
        _onNewChallengeResult.Clear();
        _onNewFriend.Clear();
        _onFriendRemoved.Clear();
        _refreshFriends.Clear();
        _sendingChallenge.Clear();
        _challengeSent.Clear();
        _challengeSendingFailed.Clear();
    }

    static void SaveFriends() => LocalDataManager.Instance.Friends = Friends;

    static void SaveChallenges() => LocalDataManager.Instance.FriendlyChallenges = Challenges;

    static void SaveUnsent() => LocalDataManager.Instance.UnsentChallenges = Saved.Unsent;

    static void SaveDismissed() => LocalDataManager.Instance.DismissedChallenges = Saved.Dismissed;

    static void SaveHistory() =>
        (LocalDataManager.Instance.SentChallengesMatchHistory, LocalDataManager.Instance.ReceivedChallengesMatchHistory) =
            (SentFriendlyMatchHistory, ReceivedFriendlyMatchHistoryData);

    /// <param name="WithoutProfile">Ids of friends who are shown with a made-up profile.</param>
    /// <param name="Unsent">Challenges of which the race service hasn't said yet that it has them.</param>
    sealed record SavedLists(
        List<Friend> Friends, List<string> WithoutProfile, List<FriendlyChallenge> Challenges,
        List<FriendlyChallenge> Sent, List<FriendlyChallenge> Received, List<FriendlyChallenge> Unsent, List<FriendlyChallenge> Dismissed);
}
