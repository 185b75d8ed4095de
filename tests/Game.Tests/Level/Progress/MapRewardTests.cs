/*
 * Checks the rewards that stand between the levels of the map: the room they take there, when they
 * fall due, and what claiming them leaves in the player's data. Most tests ask a small list of
 * three rewards against twenty plain levels; the last one asks the game's own list. The
 * constructor makes the player data, then the levels, and runs a frame before a test asks
 * anything. Levels are passed by skipping them, so no ride is needed.
 */
namespace Brackenride.Tests;

public sealed class MapRewardTests : IDisposable
{
    readonly HeadlessHost _host = new();

    /// <summary>Stand behind the levels 4, 9 and 15; the middle one takes more room.</summary>
    readonly LevelProgressUnlocksSO _rewards = new([new(1, 4, Coins), new(2, 9, Coins) { RequiredPixelInLevelSelection = 40 }, new(3, 15, Coins)]);

    public MapRewardTests()
    {
        PlayerData.Create();
        LevelDataManager.Instance.List(Enumerable.Range(0, 20).Select(static id => new LevelData { ID = id }));
        _host.RunFrame();
    }

    static RewardData Coins => new() { storeItemType = RewardData.Type.Currency, currency = Currency.Coins, amount = 100, amountMax = 100 };

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// Rewards 1 and 3 take 25 pixels each and reward 2 takes its 40, which makes 90 for the whole
    /// map. A reward counts towards the way only when its own level is behind: up to level 9 that
    /// is 25, up to level 10 it is 25 + 40 = 65.
    /// </summary>
    [Theory]
    [InlineData(4, 0, 25)]
    [InlineData(5, 25, 0)]
    [InlineData(9, 25, 40)]
    [InlineData(10, 65, 0)]
    public void Rewards_take_room_between_the_levels_of_the_whole_map(int level, int before, int behind)
    {
        Assert.Equal(before, _rewards.GetTotalPixelsNeededUntilLevel(level, LevelSelectFilter.NoFilter));
        Assert.Equal(0, _rewards.GetTotalPixelsNeededUntilLevel(level, LevelSelectFilter.LevelStars));
        Assert.Equal(behind, _rewards.GetAdditionalPixelsBetweenLevels(level));
        Assert.Equal(90, _rewards.GetTotalAdditionOfScrollRectFromRewards(LevelSelectFilter.NoFilter));
    }

    [Fact]
    public void A_reward_waits_for_its_level_and_is_given_once()
    {
        Assert.Null(_rewards.GetAndClaimUnlockedRewardIfExists());
        LevelDataManager.Instance.SkipLevelWithID(9);
        // An entry that says false counts as unclaimed, as does the missing entry of reward 2
        // further down.
        LocalDataManager.Instance.LevelProgressRewardsClaimed = new() { [1] = false };

        Assert.Equal(1, _rewards.GetAndClaimUnlockedRewardIfExists()?.RewardID);
        _rewards.ClaimRewardWithID(1);
        _rewards.ClaimRewardWithID(1);

        Assert.Equal(100, LocalDataManager.Instance.Coins);
        Assert.Equal(2, _rewards.GetAndClaimUnlockedRewardIfExists()?.RewardID);
        Assert.Equal(3, _rewards.GetNextReward()?.RewardID);
    }

    [Theory]
    [InlineData(true, 100)]
    [InlineData(false, 0)]
    public void Passed_rewards_can_be_taken_all_at_once_but_the_latest_waits_for_its_ceremony(bool grant, int coins)
    {
        LevelDataManager.Instance.SkipLevelWithID(9);

        _rewards.ClaimAllRewardsThatAreUnClaimed(grant);

        // Level 9 passes the rewards at 4 and 9. The first is settled either way, with its 100
        // coins or without; the second stays unclaimed and unpaid.
        Assert.Equal(coins, LocalDataManager.Instance.Coins);
        Assert.Equal(2, _rewards.GetAndClaimUnlockedRewardIfExists()?.RewardID);
    }

    [Fact]
    public void The_games_own_rewards_stand_in_the_order_of_the_map_and_all_of_them_can_be_given()
    {
        var rewards = MapRewards.All.LevelProgressUnlocks;
        Assert.Distinct(rewards.Select(static r => r.RewardID));
        // Compared with its own sorted copy, so two rewards behind the same level would still
        // pass.
        Assert.Equal(rewards.Select(static r => r.UnlocksAfterLevel).Order(), rewards.Select(static r => r.UnlocksAfterLevel));
        Assert.NotNull(MapRewards.All.GetBikeUnlock());

        foreach (var reward in rewards) MapRewards.All.ClaimReward(reward);

        Assert.All(rewards, static r => Assert.True(LevelProgressUnlocksSO.IsRewardClaimed(r)));
        Assert.True(BikeDataManager.Instance.IsBikeOpen(MapRewards.All.GetBikeUnlock()!.Reward.bike));
    }
}
