namespace Brackenride;

/// <summary>The pages that open in a window.</summary>
public enum CustomContentType
{
    None, MatchHistory, AddFriend, RateMe, SendFriendChallenge, FriendlyChallengeHistory, LocalProfile, OtherProfile, ChangeFlag, ExtendedMatchHistory,
    AcceptFriendChallenge, TournamentPractise, LimitedTimeOfferLNY, LimitedTimeOfferValentinesDay, WorldImage,
}
