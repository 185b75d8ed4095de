/*
 * Puts made-up friends and races into the lists of FriendListManager, where the pages look for the
 * real ones. Meet comes first, as it empties the lists; Challenge then adds a race against a
 * friend by index, and Finish turns that race into a finished one.
 */
using static Brackenride.FriendListManager;

namespace Brackenride;

/// <summary>Friends and races for pages that are looked at alone.</summary>
static class FriendSamples
{
    const int FirstLevel = 6;

    public static void Meet(params ReadOnlySpan<Rival> riders)
    {
        Friends.Clear();
        Challenges.Clear();
        SentFriendlyMatchHistory.Clear();
        // The count is read before the friend is added, so the IDs start at zero and stay
        // distinct: the eleventh ends in A.
        foreach (var rider in riders) Friends.Add(new Friend { ID = $"{Friends.Count:X20}", Profile = ProfileOf(rider) });
    }

    public static FriendlyChallenge Challenge(int friend, bool fromFriend)
    {
        // Each race takes the next level and lies 7 hours before the last one, so no two look
        // alike and the first is the newest.
        var level = LevelDataBaker.GetLevelDataFromJson()[FirstLevel + Challenges.Count];
        var challenge = new FriendlyChallenge
        {
            FriendId = Friends[friend].ID,
            LevelID = level.ID,
            WhoChallenged = fromFriend ? Challenger.Friend : Challenger.Me,
            ChallengeGameTime = 41.08f,
            ChallengeTime = new DateTime(2026, 9, 18, 19, 42, 0).AddHours(-7 * Challenges.Count),
        };
        challenge.GenerateID();
        Challenges.Add(challenge);
        return challenge;
    }

    /// <summary>
    /// Changes the race in place, so the one in Challenges is finished too. The answer is 1.37
    /// slower and comes two hours later.
    /// </summary>
    public static void Finish(FriendlyChallenge challenge, bool isWon)
    {
        (challenge.ChallengeStatus, challenge.Winner, challenge.ResultReplayAddress) = (Status.Finished, isWon ? Challenger.Me : Challenger.Friend, "drive");
        (challenge.ResultGameTime, challenge.ResultTime) = (challenge.ChallengeGameTime + 1.37f, challenge.ChallengeTime.AddHours(2));
    }

    static PlayerProfileExtended ProfileOf(Rival rider) => new()
    {
        Name = rider.Name,
        Flag = rider.Flag,
        IsMale = !RiderLooks.Of(rider.Figure).Figure.IsFemale,
        Items = [IdOf(ItemEquipmentSlot.Head, rider.Helmet), IdOf(ItemEquipmentSlot.Torso, rider.Jersey),
            0, IdOf(ItemEquipmentSlot.Legs, rider.Trousers), 0, 0],
        Trophies = rider.Trophies,
        Level = rider.Level,
        Bike = (int)rider.Bike,
        BikeSkin = Bikes.Of(rider.Bike).Skins[rider.Paint].Id,
    };

    /// <summary>
    /// An item that isn't found gives 0, the same as the slots left empty above.
    /// </summary>
    static int IdOf(ItemEquipmentSlot slot, string item) => RiderItems.All.FirstOrDefault(i => i.EquipmentSlot == slot && i.ItemName == item)?.ItemId ?? 0;
}
