namespace Brackenride;

/// <summary>The player's friends and the challenges between them.</summary>
public static partial class FriendListManager
{
    /// <summary>By friend.</summary>
    static readonly Dictionary<string, int> _numberOfActiveChallenges = [];

    public enum Challenger { Me, Friend }

    public enum Status { NotStarted, Started, Finished }

    /// <summary>The one that is being raced.</summary>
    public static FriendlyChallenge? currentChallenge { get; set; }

    public static int GetNumberOfActiveChallenges(string? friendId) =>
        friendId is null ? 0 : _numberOfActiveChallenges.GetValueOrDefault(friendId, 0);
}
