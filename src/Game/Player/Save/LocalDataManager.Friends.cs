namespace Brackenride;

public sealed partial class LocalDataManager
{
    const string FriendsKey = "fffisdoaodkoasd";

    string? _eventProgressText;

    public List<FriendListManager.Friend> Friends
    {
        get => GetData<List<FriendListManager.Friend>>(FriendsKey, []);
        set => SaveData(value, FriendsKey);
    }

    /// <summary>Friends whose profile has yet to be fetched.</summary>
    public List<string> FriendIdsWithDefaultProfile { get => GetData<List<string>>("afijfoijaoiefjoi", []); set => SaveData(value, "afijfoijaoiefjoi"); }

    public bool ShouldInitializeFriendList { get => GetData("sfiseofkosekf", false); set => SaveData(value, "sfiseofkosekf"); }

    public List<FriendListManager.FriendlyChallenge> FriendlyChallenges
    {
        get => GetData<List<FriendListManager.FriendlyChallenge>>("challlllllllenge", []);
        set => SaveData(value, "challlllllllenge");
    }

    /// <summary>Friends' challenges that the player won't ride. Other servers may still offer them.</summary>
    public List<FriendListManager.FriendlyChallenge> DismissedChallenges { get =>
        GetData<List<FriendListManager.FriendlyChallenge>>("DismissedChallenges", []); set => SaveData(value, "DismissedChallenges"); }

    /// <summary>On their way to the race service.</summary>
    public List<FriendListManager.FriendlyChallenge> UnsentChallenges { get =>
        GetData<List<FriendListManager.FriendlyChallenge>>("UnsentChallenges", []); set => SaveData(value, "UnsentChallenges"); }

    /// <summary>Up to here the player has all news from friends. He has none while the list of his friends can't be read.</summary>
    public long FriendNewsMark
    {
        get
        {
            var mark = GetData("FriendNewsMark", 0L);
            return _unreadable.Contains(FriendsKey) ? 0 : mark;
        }
        set => SaveData(value, "FriendNewsMark");
    }

    /// <summary>
    /// The same by server, for those where he isn't now. Kept beside his friends: whoever loses both hears of his friends again everywhere,
    /// instead of seeming to have left them.
    /// </summary>
    public Dictionary<string, long> OtherNewsMarks { get => GetData<Dictionary<string, long>>("OtherNewsMarks", []); set => SaveData(value, "OtherNewsMarks"); }

    public List<FriendListManager.FriendlyChallenge> SentChallengesMatchHistory
    {
        get => GetData<List<FriendListManager.FriendlyChallenge>>("FriendlyMatchHistory", []);
        set => SaveData(value, "FriendlyMatchHistory");
    }

    public List<FriendListManager.FriendlyChallenge> ReceivedChallengesMatchHistory
    {
        get => GetData<List<FriendListManager.FriendlyChallenge>>("FriendlyMatchHistoryReceived", []);
        set => SaveData(value, "FriendlyMatchHistoryReceived");
    }

    /// <summary>Wins and losses joined by a colon, by friend; "Ranked1v1" has those of ranked races.</summary>
    public Dictionary<string, string> PvPWinLossData { get => GetData<Dictionary<string, string>>("winLossData", []); set => SaveData(value, "winLossData"); }

    public string RankedMatchHistory { get => GetData("RankedMatchHistory2", ""); set => SaveData(value, "RankedMatchHistory2"); }

    public EventProgressData EventProgressData
    {
        get => GetData("eventProgressData", new EventProgressData { ID = -1 });
        set => SaveData(value, "eventProgressData");
    }

    /// <summary>The same for those who only look, and often: it is read anew when it has changed.</summary>
    internal EventProgressData EventProgress
    {
        get
        {
            var text = _data.GetValueOrDefault("eventProgressData");
            if (field is null || !ReferenceEquals(text, _eventProgressText)) (field, _eventProgressText) = (EventProgressData, text);
            return field;
        }
    }

    /// <summary>Weeks that the player has been in, the last one at the end.</summary>
    public List<EventProgressData> OtherEventWeeks { get => GetData<List<EventProgressData>>("OtherEventWeeks", []); set =>
        SaveData(value, "OtherEventWeeks"); }

    /// <summary>Of the last tournament, until its prize is taken: which one it was, and how many rounds were won.</summary>
    public int[]? TournamentResult { get => GetData<int[]?>("TournamentResult", null); set => SaveData(value, "TournamentResult"); }

    /// <summary>On which days the player had what he can have once a day, by its name.</summary>
    public Dictionary<string, int[]> DaysOfPrizes { get => GetData<Dictionary<string, int[]>>("DaysOfPrizes", []); set => SaveData(value, "DaysOfPrizes"); }

    public DateTime LastFreeTicketReceivedTime { get => GetData("lololololooooool", DateTime.MinValue); set => SaveData(value, "lololololooooool"); }

    public DateTime[] DailyTournamentRewardsReceived { get => GetData<DateTime[]>("traalaalaaaaaa", []); set => SaveData(value, "traalaalaaaaaa"); }
}
