namespace Brackenride;

/// <summary>What a notice is about; also its place among the templates.</summary>
public enum NotificationType { LevelUp, RaceChallengeResult, NewFriend, RaceChallenge, FriendChallenge_Auto, GeneralTextReward, GeneralText }
