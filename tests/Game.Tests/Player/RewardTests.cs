/*
 * Checks what RewardData.GetReward gives the player and what it announces, then the box ceremony,
 * the weighted reward table and the player levels. The constructor starts a game and collects the
 * notices of the Shown event in _shown, so a test can compare what was granted with what was
 * shown. A box reward goes through a ceremony if one has been created. The ceremony advances by
 * taps and frames, so its tests combine OnCeremonyClicked with RunFrames.
 */
using Type = Brackenride.RewardData.Type;

namespace Brackenride.Tests;

public sealed class RewardTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly List<RewardNotice> _shown = [];

    public RewardTests()
    {
        PlayerData.Create();
        _host.RunFrame();
        RewardData.Shown += _shown.Add;
    }

    public void Dispose()
    {
        // Shown is static and outlives the test, so the handler must go. This removes it, because
        // two delegates made from the same list and method are equal.
        RewardData.Shown -= _shown.Add;
        _host.Dispose();
    }

    static int Coins => LocalDataManager.Instance.Coins;

    /// <summary>
    /// With 0 as upper bound the amount is fixed at 100. Otherwise the bound itself is excluded:
    /// 101 leaves only 100, and 200 allows up to 199.
    /// </summary>
    [Theory]
    [InlineData(100, 0, 100, 100)]
    [InlineData(100, 101, 100, 100)]
    [InlineData(100, 200, 100, 199)]
    public void Money_is_drawn_below_its_upper_bound_and_shown_as_granted(int from, int below, int least, int most)
    {
        new RewardData { storeItemType = Type.Currency, currency = Currency.Coins, amount = from, amountMax = below }.GetReward(showRewardEffect: true);

        Assert.InRange(Coins, least, most);
        Assert.Equal(Coins, Assert.Single(_shown).Amount);
    }

    [Fact]
    public void A_new_bike_is_unlocked_and_an_owned_one_is_paid_for()
    {
        var reward = new RewardData { storeItemType = Type.Bike, bike = Bike.Trial };

        reward.GetReward(equip: false, showRewardEffect: true, giveReplacementReward: true);
        Assert.True(BikeDataManager.Instance.IsBikeOpen(Bike.Trial));
        Assert.Equal(Bike.DirtBike, BikeDataManager.Instance.CurrentBike);
        Assert.Equal(0, Coins);

        reward.GetReward(equip: false, showRewardEffect: true, giveReplacementReward: true);
        Assert.Equal(5000, Coins);
        Assert.Equal([false, true], _shown.Select(n => n.IsReplacement));
    }

    [Fact]
    public void A_gift_that_has_no_price_costs_nothing_when_it_is_given_twice()
    {
        // A new player already owns helmet 0, so even this first gift is a duplicate. Its price is
        // -1, which must not be taken from the coins.
        var reward = new RewardData { storeItemType = Type.Character, equipSlot = ItemEquipmentSlot.Head, id = 0 };
        reward.GetReward(giveReplacementReward: true);
        Assert.Equal(0, Coins);
    }

    [Fact]
    public void A_surprise_is_an_item_until_there_is_none_left_and_then_money()
    {
        var surprise = new RewardData { storeItemType = Type.RandomItem, rarity = ItemRarity.Legendary };
        for (var i = 0; i < 3; i++) surprise.GetReward(showRewardEffect: true, giveReplacementReward: true);
        Assert.All(_shown, n => Assert.Equal(Type.Character, n.Reward.storeItemType));
        Assert.Equal(0, Coins);

        surprise.GetReward(showRewardEffect: true);
        Assert.Equal((0, 3), (Coins, _shown.Count));

        surprise.GetReward(showRewardEffect: true, giveReplacementReward: true);
        // The notice speaks of 500 gems, but they are paid out as coins at 100 each: 500 * 100 =
        // 50,000.
        Assert.Equal(50_000, Coins);
        Assert.True(_shown[^1] is { IsReplacement: true, Amount: 500, Currency: Currency.Gems });
    }

    [Fact]
    public void What_was_resolved_is_what_is_granted()
    {
        var shown = new RewardData { storeItemType = Type.RandomItem, rarity = ItemRarity.Epic }.GetDataCopyIfNecessary();
        var item = shown.GetSingleItemData()!;
        Assert.Equal(item.ItemName, shown.GetRewardName());

        // The copy has its item fixed, so granting it must not draw again; otherwise the player
        // could be shown one item and get another.
        shown.GetReward();

        Assert.True(ItemDataManager.Instance.DoesPlayerOwnTheItem(item.ItemId, item.EquipmentSlot));
    }

    [Fact]
    public void A_box_that_nobody_can_open_gives_what_is_in_it()
    {
        // No ceremony was created in this test, so the box is granted at once instead of waiting
        // for taps.
        new RewardData { storeItemType = Type.Box, boxRarity = BoxRarity.Epic }.GetReward();
        Assert.Single(_shown);
    }

    [Fact]
    public void A_box_is_tapped_better_opened_and_taken()
    {
        var ceremony = RewardBoxes.CreateCeremony(new SceneObject("Podium").Transform);
        var events = new List<string>();
        ceremony.UpgradeBoxFailed += _ => events.Add("same");
        ceremony.UpgradeBoxSuccess += _ => events.Add("better");
        ceremony.OpenBox += _ => events.Add("open");
        ceremony.CeremonyClose += () => events.Add("close");
        BoxData? box = null;
        ceremony.CeremonyStart += b => box = b;

        new RewardData { storeItemType = Type.Box, boxRarity = BoxRarity.Rare }.GetReward();
        for (var taps = 0; !events.Contains("close") && taps < 20; taps++)
        {
            _host.RunFrames(60);
            ceremony.OnCeremonyClicked();
        }

        var upgrades = events.Count(e => e == "better");
        Assert.Equal((BoxRarity)upgrades, box!.Rarity);
        Assert.Equal(["open", "close"], events.TakeLast(2));
        // Without the final open and close, what is left are the upgrade tries. Two successes in a
        // row make the box Legendary and end them after 2; 4 is the most.
        Assert.InRange(events.Count - 2, 2, 4);
        Assert.Equal(box.rewardGot, Assert.Single(_shown).Reward);
    }

    [Fact]
    public void Of_two_boxes_that_are_won_at_once_each_is_opened()
    {
        var ceremony = RewardBoxes.CreateCeremony(new SceneObject("Podium").Transform);
        ceremony.StartCeremony(BoxRarity.Legendary);
        ceremony.StartCeremony(BoxRarity.Legendary);
        // The second box waits for the first. For each, one tap starts the opening, the frames let
        // it finish without giving anything, and the next tap takes the reward.
        for (var box = 1; box <= 2; box++)
        {
            ceremony.OnCeremonyClicked();
            _host.RunFrames(60);
            Assert.Equal(box - 1, _shown.Count);
            ceremony.OnCeremonyClicked();
            Assert.Equal(box, _shown.Count);
        }
        ceremony.OnCeremonyClicked();
        Assert.Equal(2, _shown.Count);
    }

    [Fact]
    public void A_box_that_has_become_the_best_gets_no_more_chances()
    {
        var box = new BoxData { Rarity = BoxRarity.Rare, ChancesLeft = 3 };
        box.UpgradeRarity();
        Assert.Equal((BoxRarity.Epic, 3), (box.Rarity, box.ChancesLeft));
        box.UpgradeRarity();
        Assert.Equal((BoxRarity.Legendary, 0), (box.Rarity, box.ChancesLeft));
    }

    [Fact]
    public void The_best_box_opens_at_the_first_tap()
    {
        var ceremony = RewardBoxes.CreateCeremony(new SceneObject("Podium").Transform);
        var isOpen = false;
        ceremony.OpenBox += _ => isOpen = true;
        ceremony.StartCeremony(BoxRarity.Legendary);
        _host.RunFrames(60);

        ceremony.OnCeremonyClicked();
        ceremony.OnCeremonyClicked();
        Assert.False(isOpen);
        _host.RunFrames(60);

        Assert.True(isOpen);
        Assert.Empty(_shown);
    }

    [Fact]
    public void Heavier_rewards_come_more_often_and_the_first_a_little_more()
    {
        Chance.Seed(5);
        // The draws behave like 11 equal chances: 1 for the weight 0 at the front and 5 for each
        // of the others. Of 11,000 draws that makes about 1000, 5000 and 5000. The seed makes the
        // counts repeatable.
        var table = new ChestRarityData((0, Named(1)), (5, Named(2)), (5, Named(3)));
        var counts = new int[4];
        for (var i = 0; i < 11_000; i++) counts[table.GetReward().id]++;

        Assert.InRange(counts[1], 800, 1200);
        Assert.InRange(counts[2], 4700, 5300);
        Assert.InRange(counts[3], 4700, 5300);

        static RewardData Named(int id) => new() { storeItemType = Type.Character, id = id };
    }

    [Fact]
    public void Player_levels_ask_for_more_and_more_up_to_the_most()
    {
        var levels = PlayerLevels.Create();
        Assert.Equal(2000, levels.GetNextLevelLevelRequirements(1));
        Assert.Equal(100000, levels.GetNextLevelLevelRequirements(98));
        Assert.Equal(100000, levels.GetNextLevelLevelRequirements(99));

        Assert.True(levels.HasItemRewardOnLevel(9));
        var gift = ItemDataManager.Instance.GetItemDataWithIdForSlot(levels.GetIndexOfRewardItem(9), levels.GetItemSlotOfAwardedItem(9));
        Assert.True(gift.IsExclusive);
        Assert.False(levels.HasItemRewardOnLevel(99));
    }

    [Fact]
    public void Levels_are_made_from_a_few_figures_and_leave_alone_what_was_set_by_hand()
    {
        var data = new PlayerLevelDataSO
        {
            PlayerLevels = [new(0), new(7), new(9, IdOfSlotItem: 4)], MaximumSetLevel = 8,
            ExperienceNeedCurve = AnimationCurve.Linear(3, 100, 5, 300), LevelUntilCurveIsInEffect = 5,
        };
        data.CreatePlayerLevelData();
        // The first three entries stay as set. From index 3 on, 2000 is added to the curve: 100,
        // 200 and 300 give 2100, 2200 and 2300. Past index 5 the curve no longer counts and the
        // figure is 22,000.
        Assert.Equal([0, 7, 9, 2100, 2200, 2300, 22000, 22000], data.PlayerLevels.Select(static l => l.RequiredExperience));
        Assert.Equal((22000, 4), (data.GetNextLevelLevelRequirements(7), data.GetIndexOfRewardItem(7)));

        data.CreatePlayerLevelData(overrideOld: true);
        // Overriding rebuilds entry 2 as well, so its 9 and its item id 4 are lost. The curve
        // starts at 3 and is held at 100 before that, hence 2100.
        Assert.Equal(new(2100), data.PlayerLevels[2]);
    }
}
