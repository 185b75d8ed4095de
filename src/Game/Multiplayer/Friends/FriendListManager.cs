namespace Brackenride;

/// <summary>The player's friends and the challenges between them.</summary>
public static partial class FriendListManager
{
    /// <summary>Seconds: nobody wins a race in less.</summary>
    public const float MIN_CHALLENGE_REPLAY_TIME_SECONDS = 10;

    public const float MAX_CHALLENGE_REPLAY_TIME_MINUTES = 10;

    /// <summary>Challenges that a friend may still have to answer.</summary>
    public const int MaxChallengesPerFriend = 5;

    const int LongestHistory = 100;

    /// <summary>By friend.</summary>
    static readonly Dictionary<string, int> _numberOfActiveChallenges = [];

    public enum Challenger { Me, Friend }

    public enum Status { NotStarted, Started, Finished }

    /// <summary>Of a friend, for the track that was just ridden.</summary>
    public enum ChallengeSendState { NotSent, Sending, Sent }

    public static int FriendsUnlockLevel { get; } = 8;

    /// <summary>The one that is being raced.</summary>
    public static FriendlyChallenge? CurrentChallenge { get; private set; }

    public static FriendlyChallenge? GetCurrentChallenge() => CurrentChallenge;

    public static bool HasFriends => Friends.Count > 0;

    public static bool IsFriendListUnlocked => true;

    public static Friend? GetFriendWithID(string? id) => Friends.Find(f => f.ID == id);

    public static int GetNumberOfActiveChallenges(string? friendId) =>
        friendId is null ? 0 : _numberOfActiveChallenges.GetValueOrDefault(friendId, 0);

    public static int GetSentChallengesCount(string? friendId) => Challenges.Count(c => c.FriendId == friendId && c.WhoChallenged == Challenger.Me);

    public static bool GetMaxChallengesReached(string? friendId) => GetSentChallengesCount(friendId) >= MaxChallengesPerFriend;

    public static bool GetHasChallengedThisTrack(string? friendId) =>
        Challenges.Exists(c => c.FriendId == friendId && c.LevelID == LevelController.Instance.LevelID && c.WhoChallenged == Challenger.Me);

    public static bool GetHasChallengedAnyFriend() => Challenges.Exists(static c => c.WhoChallenged == Challenger.Me);

    /// <summary>Whether the friend waits for an answer.</summary>
    public static bool HasChallengeAgainstFriend(string? friendId) => GetWaitingChallenge(friendId) is not null;

    /// <summary>The one that the friend has waited for the longest. Those that were answered stay in the list until the race service has the answer.</summary>
    internal static FriendlyChallenge? GetWaitingChallenge(string? friendId) =>
        Challenges.Where(c => c.FriendId == friendId && c is { WhoChallenged: Challenger.Friend, ChallengeStatus: not Status.Finished })
            .MinBy(static c => c.ChallengeTime);

    public static FriendlyChallenge? GetChallengeAgainstFriend(string? challengeId) => Challenges.Find(c => c.ChallengeId == challengeId);

    /// <summary>Wins, then losses.</summary>
    public static string[] GetWinLossDataValueAgainstFriend(Friend friend)
    {
        var (wins, losses) = RaceScores.Of(friend.ID);
        return [Helpers.FormatTimeValue(wins), Helpers.FormatTimeValue(losses)];
    }

    /// <summary>Wins, then losses, against all friends together.</summary>
    public static int[] GetTotalWinLossFriendAgainstFriends()
    {
        int[] total = [0, 0];
        foreach (var opponent in LocalDataManager.Instance.PvPWinLossData.Keys)
        {
            if (opponent == RankedManager.GetRankedDataKey) continue;
            var (wins, losses) = RaceScores.Of(opponent);
            (total[0], total[1]) = (total[0] + wins, total[1] + losses);
        }
        return total;
    }

    /// <summary>All that is open or over, the newest first.</summary>
    public static List<FriendlyChallenge> GetMatchHistoryAndChallengesSortedByDate() =>
        [.. Challenges.Concat(SentFriendlyMatchHistory).OrderByDescending(static c => c.ChallengeStatus == Status.Finished ? c.ResultTime : c.ChallengeTime)];

    /// <summary>Seconds; 0 without a drive.</summary>
    public static float GetTime(TrackDataCompressed? replay) => replay is null ? 0 : replay.T / 1000f;

    public static bool CanChallenge(float time) => time is >= MIN_CHALLENGE_REPLAY_TIME_SECONDS and <= MAX_CHALLENGE_REPLAY_TIME_MINUTES * 60;
}
