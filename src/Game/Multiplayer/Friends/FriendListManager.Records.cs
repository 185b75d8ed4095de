namespace Brackenride;

public static partial class FriendListManager
{
    /// <summary>Somebody on the player's friend list.</summary>
    public sealed class Friend
    {
        public string? ID;
        public PlayerProfileExtended? Profile;

        /// <summary>The mark of the last news that he is one. They grow with time on all servers.</summary>
        public long Mark;

        public int NumberOfActiveChallenges => GetNumberOfActiveChallenges(ID);
    }

    /// <summary>One race between friends, each riding when they have time.</summary>
    public sealed class FriendlyChallenge
    {
        public string? ChallengeId;
        public string? FriendId;
        public int LevelID;
        public Challenger WhoChallenged;
        public Status ChallengeStatus;
        public string? ChallengeMessage;

        /// <summary>Where the challenger's drive is kept.</summary>
        public string? ChallengeReplayAddress;

        public DateTime ChallengeTime;

        /// <summary>The challenger's time in seconds.</summary>
        public float ChallengeGameTime;

        public DateTime ResultTime;

        /// <summary>The answering rider's time in seconds.</summary>
        public float ResultGameTime;

        public string? ResultMessage;
        public string? ResultReplayAddress;
        public Challenger Winner;

        /// <summary>Gives it a name that no other challenge has.</summary>
        public void GenerateID() => ChallengeId = Helpers.GetRandomString(IdLength);

        public bool IsReplayable => ChallengeStatus == Status.Finished && !ResultReplayAddress.IsNullOrEmpty();

        public float GetLocalFinishTime => WhoChallenged == Challenger.Me ? ChallengeGameTime : ResultGameTime;

        public float GetOpponentFinishTime => WhoChallenged == Challenger.Me ? ResultGameTime : ChallengeGameTime;
    }
}
