/*
 * Checks which levels are open, what a finish pays, and what of stars, times, gems, items and
 * experience outlives a restart. Each test works on six levels listed by Start: four main levels,
 * a bonus level and the second round of the first. The host keeps its data in a temporary folder,
 * and Restart puts a new host on the same folder, so whatever is still there afterwards was really
 * saved. Managers are looked up anew through their static instances, as those of the old host are
 * of no use after a restart.
 */
namespace Brackenride.Tests;

/// <summary>How far the levels are open, and what is kept of rides.</summary>
public sealed class ProgressTests : IDisposable
{
    /// <summary>
    /// Added to the ID of a level, this gives the ID of its second round: 10 + SecondRound is level
    /// 10 ridden again.
    /// </summary>
    const int SecondRound = LevelDataManager.SecondRoundLevelIndexOffset;

    readonly string _folder = Directory.CreateTempSubdirectory("progress").FullName;
    HeadlessHost _host = null!;

    public ProgressTests() => Start();

    static LevelDataManager Levels => LevelDataManager.Instance;

    /// <summary>
    /// The host goes first, as it works in the folder that is deleted next.
    /// </summary>
    public void Dispose()
    {
        _host.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void Finishing_a_level_opens_the_next_one_and_the_bonus_level_beside_it()
    {
        Assert.Equal([10], Open());
        // With nothing finished the number is -1, although level 10 is open already.
        Assert.Equal((-1, 0), (Levels.GetHighestOpenLevelNumber(), Levels.GetAmountOfLevelsCompleted()));

        Levels.SetStarsFromLevel(10, 1);
        Assert.Equal([10, 90, 12], Open());

        Levels.SetStarsFromLevel(90, 3);
        // The bonus level counts as completed, but it leads nowhere: 14 stays locked until 12 is
        // finished.
        Assert.Equal([10, 90, 12], Open());
        Assert.Equal(2, Levels.GetAmountOfLevelsCompleted());
    }

    [Fact]
    public void Stars_and_times_are_kept_by_level_and_those_of_second_rounds_apart()
    {
        Levels.SetStarsFromLevel(12, 2);
        Levels.SetNewBestLevelTime(12, 31.5f);
        Levels.SetStarsFromLevel(10 + SecondRound, 3);
        Levels.SetNewBestLevelTime(10 + SecondRound, 0.5f);
        // A ride that belongs to no level.
        Levels.SetStarsFromLevel(-1, 3);
        Levels.SetNewBestLevelTime(-1, 3);

        Restart();

        Assert.Equal((2, 0, 3, 0, 0), (Levels.GetStarsFromLevel(12), Levels.GetStarsFromLevel(10), Levels.GetStarsFromLevel(10 + SecondRound),
            Levels.GetStarsFromLevel(12 + SecondRound), Levels.GetStarsFromLevel(-1)));
        // No ride takes less than a second.
        Assert.Equal((31.5f, 999999, 999999), (Levels.GetBestLevelTime(12), Levels.GetBestLevelTime(10), Levels.GetBestLevelTime(10 + SecondRound)));
        // Times lie in an array by level ID that reaches just to the highest ID kept, here 12, so
        // it has 13 places. The refused time of the second round has not stretched it, and places
        // between, such as 5, hold 999999 for "no time yet".
        Assert.Equal(13, LocalDataManager.Instance.LevelTimes.Length);
        Assert.Equal(999999, LocalDataManager.Instance.LevelTimes[5]);
    }

    [Fact]
    public void Skipped_levels_count_as_far_as_they_lead_until_an_earlier_one_is_skipped_and_the_game_starts_anew()
    {
        Levels.SkipLevelWithID(14);
        Levels.SkipLevelWithID(12);
        // The later skip to 12 does not lower the number while this host runs. The new host reads
        // 1, so what is saved follows the last skip and not the farthest one.
        Assert.Equal(2, Levels.GetHighestOpenLevelNumber());

        Restart();
        Assert.Equal(1, Levels.GetHighestOpenLevelNumber());

        Levels.UnlockAllLevels();
        Assert.Equal(Levels.Levels.Length, Open().Count);
        Levels.ResetHighestUnlockedLevels();
        // Taking back the opening of all levels does not fall back to level 10 alone: what the
        // saved skip had opened remains.
        Assert.Equal([10, 90, 12], Open());
    }

    [Fact]
    public void Another_save_opens_the_levels_that_belong_to_it()
    {
        Levels.SetStarsFromLevel(14, 1);

        ExchangeStars([]);
        Assert.Equal([10], Open());
        // Stars lie by level ID, so twelve zeros put the 2 at index 12. Level 12 then counts as
        // finished and opens 14, and the levels before it are open too, though index 10 holds no
        // star.
        ExchangeStars([.. new int[12], 2]);
        Assert.Equal([10, 90, 12, 14], Open());

        static void ExchangeStars(int[] byLevel)
        {
            // The stars have to be exchanged before the reload, which works out the open levels
            // from them.
            LocalDataManager.Instance.LevelStars = byLevel;
            Levels.ForceLoadLevelData();
            Levels.GetHighestOpenOrderNumber();
        }
    }

    /// <summary>
    /// Level 10 has all three stars and a secret left, 12 has two stars and no secret, 14 is open,
    /// unfinished and has a secret. From bonus level 90 the completion filter therefore passes over
    /// 12 and gives 14, while the star filter stops at 12. Looking back from 12, the star filter
    /// finds nothing (-1) and the secret filter finds 10. The last column is not read for NoFilter,
    /// where the answer is 10.
    /// </summary>
    [Theory]
    [InlineData(LevelSelectFilter.NoFilter, 12, 14, -1)]
    [InlineData(LevelSelectFilter.LevelCompletion, 14, 14, -1)]
    [InlineData(LevelSelectFilter.LevelStars, 12, 14, -1)]
    [InlineData(LevelSelectFilter.SecretCollectibles, 14, 14, 10)]
    public void The_way_leads_on_to_what_the_player_looks_for(LevelSelectFilter filter, int from10, int from12, int before12)
    {
        Levels.GetLevelData(10).NumberOfSecretCollectibles = Levels.GetLevelData(14).NumberOfSecretCollectibles = 1;
        Levels.SetStarsFromLevel(10, 3);
        Levels.SetStarsFromLevel(12, 2);

        Assert.Equal(from10, Levels.GetNextMainLevelIDfromID(90, filter));
        Assert.Equal(from12, Levels.GetNextMainLevelIDfromID(12, filter));
        Assert.Equal(filter == LevelSelectFilter.NoFilter ? 10 : before12, Levels.GetPreviousMainLevelIndexFromIndex(12, filter));
        // Level 16 is still locked.
        Assert.Equal(filter == LevelSelectFilter.NoFilter ? 16 : -1, Levels.GetNextMainLevelIDfromID(14, filter));
    }

    /// <summary>
    /// A first finish with three stars pays 1000 and a repeated one half of it. A bonus level pays
    /// one and a half times as much: 1500 for 1000, 750 for 500, and 375 where a plain level would
    /// pay 250.
    /// </summary>
    [Theory]
    [InlineData(false, 0, 3, 1000)]
    [InlineData(true, 0, 3, 1500)]
    [InlineData(false, 3, 3, 500)]
    [InlineData(true, 3, 3, 750)]
    [InlineData(false, 0, 1, 600)]
    [InlineData(true, 1, 2, 375)]
    public void Every_finish_pays_and_the_first_one_more(bool isBonus, int starsBefore, int starsNow, int coins)
    {
        Levels.GiveLevelRewardToPlayer_Steam(isBonus, starsBefore, starsNow);

        Assert.Equal(coins, LocalDataManager.Instance.Coins);
    }

    [Fact]
    public void Each_bike_fetches_its_gems_once_and_a_bonus_level_has_one_for_every_star()
    {
        Assert.Equal((1, 3), (Left(10), Left(90)));

        Levels.GiveLevelRewardToPlayer(90, isBonus: true, stars: 1);
        Assert.Equal(2, Left(90));
        // Stars are a total and not an addition: one gem was fetched with the first star, so three
        // stars bring the two that are left. The same finish once more brings nothing, which keeps
        // the sum at three gems.
        Levels.GiveLevelRewardToPlayer(90, isBonus: true, stars: 3);
        Levels.GiveLevelRewardToPlayer(90, isBonus: true, stars: 3);
        Assert.Equal(0, Left(90));
        Assert.Equal(3 * LocalDataManager.CoinsPerGem, LocalDataManager.Instance.Coins);

        Restart();
        Assert.Equal(0, Left(90));
        BikeDataManager.Instance.UnlockBike(Bike.Trial);
        BikeDataManager.Instance.SetCurrentBike(Bike.Trial);
        // What is left is counted for each bike, so the same level is full again for a bike that
        // has not been there.
        Assert.Equal(3, Left(90));

        static int Left(int id) => Levels.GetGemRewardLeftInLevelWithCurrentBike(id);
    }

    [Fact]
    public void Erased_progress_does_not_come_back_with_what_is_won_next()
    {
        Levels.GetLevelData(12).NumberOfSecretCollectibles = 2;
        Win(item: 3, secret: 0);

        LocalDataManager.Instance.ClearData(reallyDelete: true);
        Assert.DoesNotContain("LevelGemRewards", File.ReadAllText(LocalDataManager.FilePath), StringComparison.Ordinal);
        // No restart lies between the two wins. Managers that still held the old finds in memory
        // would write them back here: the secrets would read "11", the experience 200, and head
        // item 3 would return.
        Win(item: 4, secret: 1);

        var data = LocalDataManager.Instance;
        Assert.Equal((0, 1), (Levels.GetStarsFromLevel(10), Levels.GetStarsFromLevel(12)));
        Assert.Equal("01", data.LevelSecretCollectibles![12]);
        Assert.Equal(100, data.PlayerExperience);
        Assert.Equal([0, 4], data.PlayerOwnedHeadItems!);

        static void Win(int item, int secret)
        {
            // Just the first win gives stars to level 10, so any star found there at the end must
            // have survived the erasing.
            if (secret == 0) Levels.SetStarsFromLevel(10, 3);
            Levels.SetStarsFromLevel(12, 1);
            LevelExperienceManager.Instance!.AddExperience(100);
            ItemDataManager.Instance.OnItemAddedToInventory(item, ItemEquipmentSlot.Head);
            SecretCollectibleManager.Instance!.OnSecretCollectibleCollected(12, secret, 300);
            SecretCollectibleManager.Instance.SaveSecretCollectibleData();
        }
    }

    [Fact]
    public void Experience_raises_the_player_level_as_often_as_it_reaches_and_each_level_pays()
    {
        var experience = LevelExperienceManager.Instance!;
        var needed = experience.GetExperienceRequiredForNextLevel();

        experience.AddExperience(needed - 100);
        // One call has to raise two levels: 100 fill up level 1, the requirement for level 2 is
        // used up next, and 200 are left over in level 3. The two raises pay 2000 coins together.
        experience.AddExperience(100 + experience.PlayerLevelDataSO.GetNextLevelLevelRequirements(2) + 200);

        Assert.Equal((3, 200, 2000), (experience.GetCurrentLevel(), experience.GetCurrentExperience(), LocalDataManager.Instance.Coins));
        Restart();
        Assert.Equal((3, 200), (LevelExperienceManager.Instance!.GetCurrentLevel(), LevelExperienceManager.Instance.GetCurrentExperience()));
    }

    [Fact]
    public void A_reward_that_fails_costs_nobody_his_level()
    {
        var experience = LevelExperienceManager.Instance!;
        // Without a list, nobody knows what comes with a level.
        experience.PlayerLevelDataSO = new PlayerLevelDataSO();

        experience.AddExperience(experience.GetExperienceRequiredForNextLevel() + 200);

        // The level and the 200 left over are written to the player's data even though looking up
        // the reward goes wrong.
        Assert.Equal((2, 200), (LocalDataManager.Instance.PlayerLevel, LocalDataManager.Instance.PlayerExperience));
    }

    [Fact]
    public void The_tenth_player_level_brings_trousers_that_nobody_can_buy()
    {
        var (experience, items, gift) = (LevelExperienceManager.Instance!, ItemDataManager.Instance, RiderItems.GiftFor(ItemEquipmentSlot.Legs));
        while (experience.GetCurrentLevel() < 10)
        {
            Assert.False(items.DoesPlayerOwnTheItem(gift, ItemEquipmentSlot.Legs));
            // Adding just what is missing raises one level at a time, so the check above sees each
            // level below 10.
            experience.AddExperience(experience.GetExperienceRequiredForNextLevel());
        }
        Assert.True(items.DoesPlayerOwnTheItem(gift, ItemEquipmentSlot.Legs));
        Assert.True(items.ShouldNotificationBeVisibleForItem(ItemEquipmentSlot.Legs, gift));
    }

    static List<int> Open() => [.. Levels.Levels.Where(static l => !Levels.IsLevelLocked(l.ID)).Select(static l => l.ID)];

    void Start()
    {
        _host = new HeadlessHost(_folder);
        PlayerData.Create();
        // The order of this list is the order of the way: bonus level 90 stands behind 10 and
        // opens together with 12.
        Levels.List([new() { ID = 10 }, new() { ID = 90, IsBonusLevel = true }, new() { ID = 12 },
            new() { ID = 14 }, new() { ID = 16 }, new() { ID = 10 + SecondRound }]);
        _host.RunFrame();
    }

    void Restart()
    {
        _host.Dispose();
        Start();
    }
}
