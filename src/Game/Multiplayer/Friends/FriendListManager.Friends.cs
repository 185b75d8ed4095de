using System.Text.RegularExpressions;

namespace Brackenride;

// Whom the player knows. The race service joins and parts riders; both hear of it in their news.
public static partial class FriendListManager
{
    /// <summary>Announced, and on their way into the list.</summary>
    static readonly List<string> _friendsToBeAdded = [];

    static string _sentProfile = "";

    /// <summary>Invites whoever has this id.</summary>
    /// <param name="alreadyFriends">Called in place of the others for somebody on the list.</param>
    /// <param name="ownId">Called in place of the others when it is the player himself.</param>
    /// <param name="awayCallback">Called in place of the others when nobody can say who has this id.</param>
    public static void AddFriend(string playerId, Action? callback, Action? errorCallback, Action? alreadyFriends, Action? ownId, Action? awayCallback = null)
    {
        if (!CheckAddedPlayfabID(playerId, errorCallback, alreadyFriends)) return;
        if (playerId == RaceLink.PlayerId)
        {
            ownId?.Invoke();
            return;
        }
        PlayerPrefsHelper.HasAddedFriends = true;
        FriendListFirebaseFunctions.AddFriendIfThere(playerId, () =>
        {
            FriendNews.Instance?.AskNow();
            callback?.Invoke();
        }, errorCallback, awayCallback);
    }

    /// <summary>Takes in a friend whom the race service has announced.</summary>
    /// <param name="profile">None when it couldn't be fetched: he gets one until then.</param>
    public static void AddNewLocalFriend(PlayerProfileExtended? profile, string id)
    {
        if (profile is null)
        {
            Saved.WithoutProfile.Add(id);
            SaveThoseWithoutProfile();
        }
        var friend = new Friend { ID = id, Profile = profile ?? PlayerProfileExtended.GetDefault };
        PlayerPrefsHelper.HasAddedFriends = true;
        Friends.Add(friend);
        _track.States.TryAdd(id, ChallengeSendState.NotSent);
        _onNewFriend.Raise(friend);
        SaveFriends();
        if (!_friendsToBeAdded.Remove(id)) Log.Error("Cannot find id " + id);
        if (_friendsToBeAdded.Count == 0)
        {
            Log.Info("[FriendListManager] RefreshFriends.Invoke");
            _refreshFriends.Raise();
        }
        Log.Info("[FriendListManager] New Friend: " + friend.Profile.Name);
        MainMenuUI.Instance?.ShowSidebarNotification(true, MainMenuState.Friends);
    }

    public static void OnFriendProfileUpdated(PlayerProfileExtended profile, string playerId)
    {
        if (GetFriendWithID(playerId) is not { } friend) return;
        if (Saved.WithoutProfile.Remove(playerId)) SaveThoseWithoutProfile();
        // It is asked for again and again, and seldom has changed.
        if (JsonHelpers.Serialize(friend.Profile) == JsonHelpers.Serialize(profile)) return;
        friend.Profile = profile;
        SaveFriends();
        _refreshFriends.Raise();
    }

    /// <summary>He and all races with him go when the race service has parted the two, and not before.</summary>
    public static void RemoveFriend(string playerId, Action? callback = null, Action? errorCallback = null) =>
        FriendListFirebaseFunctions.RemoveFriend(playerId, () =>
        {
            RemoveLocalFriend(playerId);
            callback?.Invoke();
        }, errorCallback);

    /// <summary>He and the player are friends no more, whoever of them wanted it.</summary>
    internal static void RemoveLocalFriend(string id)
    {
        if (Friends.RemoveAll(f => f.ID == id) == 0) return;
        SaveFriends();
        RemoveAllMatchHistoryEntriesFromFriend(id);
        _onFriendRemoved.Raise();
        _refreshFriends.Raise();
    }

    public static void RemoveAllMatchHistoryEntriesFromFriend(string friendId)
    {
        SentFriendlyMatchHistory.RemoveAll(c => c.FriendId == friendId);
        ReceivedFriendlyMatchHistoryData.RemoveAll(c => c.FriendId == friendId);
        SaveHistory();
        Challenges.RemoveAll(c => c.FriendId == friendId);
        SaveChallenges();
    }

    public static void DeleteAccount(Action? callback, Action? errorCallback) => FriendListFirebaseFunctions.RemoveUser(callback, errorCallback);

    public static void GetProfile(string playerId, Action<PlayerProfileExtended>? callback, Action? errorCallback) =>
        FriendListFirebaseFunctions.GetProfile(playerId, callback, errorCallback);

    /// <summary>Lets friends see what the player is called, wears and has won, if they don't yet.</summary>
    public static void AddProfile()
    {
        var profile = LocalProfileProvider.GetExtended();
        var text = RaceLink.PlayerId + JsonHelpers.Serialize(profile);
        if (text != _sentProfile) FriendListFirebaseFunctions.AddProfile(profile, () => _sentProfile = text, null);
    }

    /// <summary>The race service has only now heard of this friendship, so that it is a new one, or has lost its data. It gets all anew.</summary>
    static void IntroduceAgain(string friendId)
    {
        _sentProfile = "";
        Saved.Unsent.AddRange(Challenges.Where(c => c.FriendId == friendId && IsAwaitingAnswer(c)));
        Challenges.RemoveAll(Saved.Unsent.Contains);
        SaveChallenges();
        SendUnsentChallenges();
    }

    /// <summary>Keeps the first of those who are there twice.</summary>
    public static void CleanFriendList()
    {
        var friends = Friends.DistinctBy(static f => f.ID).ToList();
        var count = Friends.Count - friends.Count;
        if (count == 0) return;
        Friends.RemoveAll(f => !friends.Contains(f));
        Log.Info($"Removed {count} friends (duplicates)");
        SaveFriends();
    }

    /// <summary>Asks again for the profiles that didn't come.</summary>
    public static void RefreshPlayersWithDefaultPlayerProfile()
    {
        if (Saved.WithoutProfile.RemoveAll(static id => GetFriendWithID(id) is null) > 0) SaveThoseWithoutProfile();
        foreach (var id in Saved.WithoutProfile) GetProfile(id, null, null);
    }

    static void SaveThoseWithoutProfile() => LocalDataManager.Instance.FriendIdsWithDefaultProfile = Saved.WithoutProfile;

    static bool CheckAddedPlayfabID(string playerId, Action? errorCallback, Action? alreadyFriends)
    {
        if (GetFriendWithID(playerId) is not null)
        {
            alreadyFriends?.Invoke();
            // He may have been elsewhere then, and never have heard of it.
            FriendListFirebaseFunctions.AddFriend(playerId, static () => FriendNews.Instance?.AskNow(), null);
            return false;
        }
        if (FriendId.IsMatch(playerId)) return true;
        errorCallback?.Invoke();
        return false;
    }

    [GeneratedRegex(@"^[A-F0-9]{10,30}\z")]
    private static partial Regex FriendId { get; }
}
