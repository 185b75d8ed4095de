/*
 * Checks the player's clothes and bike skins through ItemDataManager: what is owned, worn, offered
 * free, locked, priced or drawn at random. xUnit builds the class anew for each test, so each test
 * has its own temporary save folder and a game that Start has opened on it. Tests act on _items
 * and the game's singletons, then read back lists, worn ids or the errors a LogRecorder has
 * caught. Restart ends that game and opens another on the same folder, which shows what was really
 * saved. Item ids are also positions in the slot's list, and a new player owns item 0 of each
 * slot.
 */
namespace Brackenride.Tests;

public sealed class InventoryTests : IDisposable
{
    const ItemEquipmentSlot Head = ItemEquipmentSlot.Head;

    readonly string _folder = Directory.CreateTempSubdirectory("inventory").FullName;
    HeadlessHost _host = null!;
    ItemDataManager _items = null!;

    public InventoryTests() => Start();

    /// <summary>
    /// The host goes first because ending the game can still write a save into the folder.
    /// </summary>
    public void Dispose()
    {
        _host.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void A_new_player_owns_and_wears_the_first_item_of_each_slot()
    {
        Assert.All(Enum.GetValues<ItemEquipmentSlot>(), slot => Assert.Equal([0], _items.GetOwnedItemListForSlot(slot)));
        Assert.Equal(new int[6], _items.PlayerWornItems);
        Assert.Equal(0, _items.GetWornSkinIdForBike(Bike.DirtBike));
        Assert.True(_items.GetWornSkinForBike(Bike.Chopper) is { isDefaultSkin: true, Bike: Bike.Chopper });
    }

    [Fact]
    public void What_was_got_and_put_on_is_still_there_after_a_restart()
    {
        // The second add of the same helmet must change nothing: the list read after the restart
        // is [0, 3], not [0, 3, 3].
        _items.OnItemAddedToInventory(3, Head);
        _items.OnItemAddedToInventory(3, Head);
        _items.OnItemAddedToInventory(10);
        _items.AddNotificationToItem(Head, 3);
        _items.SetWornItemToSlot(3, Head);
        _items.SetWornBikeItemToSlot(10, Bike.DirtBike);
        _items.SaveWornItems();
        _items.SaveWornBikeItems();

        Restart();

        Assert.Equal([0, 3], _items.GetOwnedItemListForSlot(Head));
        Assert.True(_items.ShouldNotificationBeVisibleForItem(Head, 3));
        Assert.Equal(_items.ItemDataAllSO.GetItemDataForSlot(Head)[3].ItemName, _items.Dress(new RiderLook(), _items.PlayerWornItems).Helmet.Name);
        Assert.Equal(10, _items.GetWornSkinIdForBike(Bike.DirtBike));
        Assert.True(_items.DoesPlayerOwnTheItem(10, ItemEquipmentSlotBike.Skin));
        // Skin 9 was never added, yet it counts as owned, while 11 does not. Ownership of a skin
        // is therefore wider than the list of added ids.
        Assert.True(_items.DoesPlayerOwnTheItem(9, ItemEquipmentSlotBike.Skin));
        Assert.False(_items.DoesPlayerOwnTheItem(11, ItemEquipmentSlotBike.Skin));
    }

    [Fact]
    public void The_player_rides_in_the_paint_and_clothes_that_were_chosen()
    {
        var garage = BikeDataManager.Instance;
        _items.SetWornBikeItemToSlot(11, Bike.DirtBike);
        _items.SetWornItemToSlot(4, Head);

        var bike = garage.GetBikeDataForBike(garage.CurrentBike).BikePrefab.Instantiate();

        var shown = bike.GetComponentsInChildren<MeshRenderer>(includeInactive: true).Select(r => r.Material).ToHashSet();
        Assert.Contains(BikeMaterials.Of(_items.GetWornSkinForBike(Bike.DirtBike).Look).Livery, shown);
        Assert.Contains(RiderMaterials.Of(_items.Dress(new RiderLook(), _items.PlayerWornItems).Helmet), shown);
    }

    [Fact]
    public void The_paint_of_another_bike_gives_way_to_the_bike_s_own()
    {
        // Skin 12 belongs to the Trial bike, as the call without a bike shows. Asked for the
        // Chopper, the same id gives a Chopper skin instead, and so does the unknown id 999.
        Assert.Equal(Bike.Chopper, _items.GetBikeItemDataWithIdForSlot(12, ItemEquipmentSlotBike.Skin, Bike.Chopper).Bike);
        Assert.Equal(Bike.Chopper, _items.GetWornSkinForBike(Bike.Chopper, 999).Bike);
        Assert.Equal(Bike.Trial, _items.GetBikeItemDataWithIdForSlot(12, ItemEquipmentSlotBike.Skin).Bike);
    }

    [Fact]
    public void An_exclusive_paint_is_a_secret_until_the_player_has_it()
    {
        var secret = _items.ItemDataAllSO.AllBikeSkins.First(s => s.IsExclusive);
        Assert.DoesNotContain(secret, _items.GetSkinIDsForBike(secret.Bike));
        _items.OnItemAddedToInventory(secret.ItemId);
        Assert.Contains(secret, _items.GetSkinIDsForBike(secret.Bike));
    }

    [Fact]
    public void Reading_the_saved_items_again_doubles_none()
    {
        _items.OnItemAddedToInventory(3, Head);
        // The lists are already filled at this point, so loading has to replace or merge them;
        // plain appending would repeat both helmets.
        _items.LoadAllPlayerData();
        Assert.Equal([0, 3], _items.GetOwnedItemListForSlot(Head));
        Assert.Equal([0], _items.GetOwnedBikeItems());
    }

    [Fact]
    public void The_catalogue_has_something_for_every_taste()
    {
        ItemEquipmentSlot[] slots = [Head, ItemEquipmentSlot.Torso, ItemEquipmentSlot.Legs];
        foreach (var slot in slots)
        {
            var items = _items.ItemDataAllSO.GetItemDataForSlot(slot);
            Assert.Equal(Enum.GetValues<ItemRarity>(), items.Select(i => i.ItemRarity).Distinct().Order());
            Assert.True(items.Count(i => i is { AdUnlockable: true, ItemId: > 0 }) >= 3);
            Assert.Equal(-1, items[0].GetPrice());
            Assert.All(items.Skip(1), i => Assert.True(i.GetPrice() > 0));
            // Painted textures are kept under these names.
            Assert.Equal(items.Count, items.Select(i => i.ItemName).Distinct().Count());
        }
    }

    [Fact]
    public void Things_that_are_numbered_wrong_are_named()
    {
        using var log = new LogRecorder();
        var (items, skins) = (_items.ItemDataAllSO.GetAllItemDatas(), _items.ItemDataAllSO.AllBikeSkins);
        _items.ItemDataAllSO.CheckForDuplicateItemIDsAndWrondIDs();
        Assert.Empty(log.Errors);

        // The twin is wrong in two ways: it repeats id 0 and it stands at index 1. Duplicates are
        // logged first, in a message of their own; misplaced clothes and skins then share a second
        // one. The lone skin has id 1 at index 0, so it counts as misplaced too.
        new ItemDataAllSO([items[0], items[0] with { ItemName = "Twin" }], [.. skins.Skip(1).Take(1)]).CheckForDuplicateItemIDsAndWrondIDs();
        Assert.Equal(["Helmet 0: Twin\n", $"Helmet 0 in place 1: Twin\nBike skin 1 in place 0: {skins[1].DisplayName}\n"], log.Errors);
    }

    [Fact]
    public void Things_can_stand_in_a_scene_without_a_rider()
    {
        using var log = new LogRecorder();
        _items.SetWornItemToSlot(3, Head);
        Assert.Equal("Head-3", _items.GetCurrentlySavedItemInSlot(Head)!.Name);
        foreach (var item in _items.GetAllCharacterItems())
        {
            var parts = item.Instantiate().GetComponentsInChildren<MeshRenderer>();
            Assert.Equal(item.Name == "Back-0", parts.Count == 0);
            // The lowest vertex, taken in world space, must lie at height 0, so the item stands on
            // the floor wherever its parts sit on a rider.
            if (parts.Count > 0) Assert.Equal(0, parts.Min(static p => p.Mesh!.Vertices.Min(v => p.Transform.TransformPoint(v).Y)), 0.001f);
        }
        Assert.NotEmpty(_items.GetAllBikeItems([11]).Single()!.Instantiate().GetComponentsInChildren<MeshRenderer>());
        Assert.Empty(log.Errors);

        Assert.Equal("Head-0", _items.GetItemWithIdToSlot(-1, Head)!.Name);
        Assert.Null(_items.GetItemWithIdToSlot(0, (ItemEquipmentSlot)9));
        Assert.Equal(["WTF item id: -1", "Given item does not have a list, please check"], log.Errors);
    }

    [Fact]
    public void Slots_and_rarities_that_do_not_exist_are_said_and_hold_nothing()
    {
        using var log = new LogRecorder();
        var (all, nowhere) = (_items.ItemDataAllSO, (ItemEquipmentSlot)9);

        Assert.Empty(all.GetItemDataForSlot(nowhere));
        Assert.Empty(all.GetBikeItemDataForSlot((ItemEquipmentSlotBike)1));
        Assert.False(_items.DoesPlayerOwnTheItem(0, nowhere));
        // This call logs nothing: the unknown bike slot is passed over and the id alone finds skin
        // 3. That is why six calls leave five messages.
        Assert.Equal(3, _items.GetBikeItemDataWithIdForSlot(3, (ItemEquipmentSlotBike)1).ItemId);
        Assert.Equal((0, Currency.Coins), ItemDataManager.GetPriceForRarity((ItemRarity)9));
        var odd = new ItemDataAllSO([all.GetItemDataWithIdInSlot(Head, 0) with { ItemRarity = (ItemRarity)9 }], []);
        Assert.Equal(1, odd.GetCollectorPointsForItemInSlot(Head, 0));

        Assert.Equal(["Given item does not have a list, please check", "Given item does not have a list, please check: 1",
            "NO LIST FOR THE GIVEN SLOT: 9", "Unsupported rarity: 9", "WTF: RARITY BIGGEN THAN ARRAY"], log.Errors);
        Assert.Equal("fuu fuu 9", Assert.Throws<ArgumentException>(() => all.GetRandomItemIDToSlot(nowhere)).Message);
    }

    /// <summary>
    /// The first entry that is not 0 decides. Entry 1 is taken as it is (250), entry 2 counts a
    /// hundredfold (3 becomes 300) and entry 3 two hundredfold (2 becomes 400). In the third case
    /// 250 wins over the 3 behind it, and with nothing but zeros the price is -1.
    /// </summary>
    [Theory]
    [InlineData(new[] { 0, 0, 3, 0 }, 300)]
    [InlineData(new[] { 0, 0, 0, 2 }, 400)]
    [InlineData(new[] { 0, 250, 3, 0 }, 250)]
    [InlineData(new[] { 0, 0, 0, 0 }, -1)]
    public void The_first_price_counts_and_is_paid_in_coins(int[] prices, int coins) =>
        Assert.Equal(coins, (_items.ItemDataAllSO.GetItemDataForSlot(Head)[1] with { ItemPrice = prices }).GetPrice());

    /// <summary>
    /// The expected numbers fit the days since the first case's date, modulo the 3 candidates: 100
    /// days later gives 1 and 203 days later gives 2. The last two cases lie 1 and 2 days before it
    /// and must wrap to 2 and 1, where a plain % would give -1 and -2.
    /// </summary>
    [Theory]
    [InlineData("2024-06-12", 0)]
    [InlineData("2024-09-20", 1)]
    [InlineData("2025-01-01", 2)]
    [InlineData("2024-06-11", 2)]
    [InlineData("2024-06-10", 1)]
    public void The_free_item_changes_with_the_day_whatever_the_clock_says(string day, int candidate)
    {
        var candidates = _items.ItemDataAllSO.GetItemDataForSlot(Head).Where(i => i.AdUnlockable).ToList();
        Assert.Equal(3, candidates.Count);

        var free = _items.GetDailyFreeItemIDForSlot(Head, DateTime.Parse(day));

        Assert.Equal(candidates[candidate].ItemId, free);
    }

    [Fact]
    public void A_free_item_stays_the_same_until_the_game_ends()
    {
        // The answer has to be remembered, not worked out again: once the item is owned it drops
        // out of the unowned list, yet the second call must still name it.
        var free = _items.GetDailyFreeItemIDForSlot(Head);
        Assert.Equal(free, _items.GetSlotItemsSortedByRarityWithoutOwned(Head)[0].ItemId);

        _items.OnItemAddedToInventory(free, Head);

        Assert.Equal(free, _items.GetDailyFreeItemIDForSlot(Head));
        Assert.DoesNotContain(_items.GetSlotItemsSortedByRarityWithoutOwned(Head), i => i.ItemId == free || i.IsExclusive);
    }

    [Fact]
    public void The_wardrobe_shows_worn_then_owned_then_free_then_locked_items()
    {
        _items.OnItemAddedToInventory(9, Head);
        _items.SetWornItemToSlot(9, Head);

        var shown = _items.GetAllCharacterItemsInSlotSortedByOwnedThenByRarity(Head);

        // 9 leads although 0 is owned as well, because 9 is worn. 1 and 2 are not owned but open
        // to the player, so they come before the locked ones.
        Assert.Equal([9, 0, 1, 2], shown.Take(4).Select(i => i.ItemId));
        // Locked items come last, by what they ask for.
        Assert.Equal([3, 5, 8], shown.TakeLast(3).Select(i => i.ItemId));
        Assert.DoesNotContain(shown, i => i.ItemExclusivity == ItemEquipExclusivity.FemaleOnly);
    }

    [Fact]
    public void A_level_opens_what_asks_for_it()
    {
        var mudlark = _items.ItemDataAllSO.GetItemDataForSlot(Head)[3];
        Assert.True(mudlark.IsItemLocked());
        LocalDataManager.Instance.PlayerLevel = mudlark.RequirementAmount();
        Assert.False(mudlark.IsItemLocked());
    }

    /// <summary>
    /// Each case has an amount that is just met, and one more must lock. The strings "101" and
    /// "010" hold three ones, which makes 3 collectibles. For levels, amount 1 is met and 2 is not,
    /// though the level won has ID 2, so the amount is not compared with that ID.
    /// </summary>
    [Theory]
    [InlineData(ItemUnlockRequirementType.ExperienceLevel, 5)]
    [InlineData(ItemUnlockRequirementType.LevelCompleted, 1)]
    [InlineData(ItemUnlockRequirementType.HiddenCollectibles, 3)]
    public void Items_stay_locked_until_the_player_has_done_enough(ItemUnlockRequirementType type, int done)
    {
        var data = LocalDataManager.Instance;
        (data.PlayerLevel, data.LevelSecretCollectibles) = (5, new() { [1] = "101", [2] = "010" });
        Restart();
        LevelDataManager.Instance.List([new() { ID = 1 }, new() { ID = 2 }, new() { ID = 3 }]);
        LevelDataManager.Instance.SetStarsFromLevel(2, 1);

        Assert.False(ItemDataManager.IsItemLockedForPlayer(done, type));
        Assert.True(ItemDataManager.IsItemLockedForPlayer(done + 1, type));
    }

    [Fact]
    public void Clothes_name_the_level_that_opens_them_as_the_map_does()
    {
        var shirt = _items.ItemDataAllSO.GetItemDataForSlot(ItemEquipmentSlot.Torso).First(static i => i.ItemName == "Work Shirt");
        var levels = LevelDataManager.Instance;
        levels.List([.. Enumerable.Range(0, 5).Select(static id => new LevelData { ID = id, LevelCode = $"{id + 1}" })]);

        levels.SetStarsFromLevel(2, 1);
        Assert.True(shirt.IsItemLocked());
        Assert.Equal($"Win level {levels.GetLevelCode(3)}", shirt.GetRequirementText());

        levels.SetStarsFromLevel(3, 1);
        Assert.False(shirt.IsItemLocked());
    }

    [Fact]
    public void A_random_reward_is_new_to_the_player_until_there_is_none_left()
    {
        for (var left = 3; left > 0; left--)
        {
            var item = _items.GetRandonUnOwnedItemWithRarity(ItemRarity.Legendary);
            Assert.True(item is { IsExclusive: false, ItemRarity: ItemRarity.Legendary });
            Assert.False(_items.DoesPlayerOwnTheItem(item.ItemId, item.EquipmentSlot));
            _items.OnItemAddedToInventory(item.ItemId, item.EquipmentSlot);
        }
        Assert.Null(_items.GetRandonUnOwnedItemWithRarity(ItemRarity.Legendary));
    }

    [Theory]
    [InlineData(0, ItemEquipExclusivity.FemaleOnly)]
    [InlineData(2, ItemEquipExclusivity.MaleOnly)]
    public void Random_rewards_fit_the_players_rider_and_are_money_when_he_has_all_that_does(int rider, ItemEquipExclusivity forOthers)
    {
        RiderTemplates.Chosen = rider;
        // Ends only because each item drawn is added and so leaves the pool; null means that no
        // Rare item this rider can wear is left.
        while (_items.GetRandonUnOwnedItemWithRarity(ItemRarity.Rare) is { } item)
        {
            Assert.NotEqual(forOthers, item.ItemExclusivity);
            _items.OnItemAddedToInventory(item.ItemId, item.EquipmentSlot);
        }

        var reward = new RewardData { storeItemType = RewardData.Type.RandomItem, rarity = ItemRarity.Rare }.GetDataCopyIfNecessary();

        Assert.Equal((RewardData.Type.Currency, 2500), (reward.storeItemType, reward.amount));
    }

    [Fact]
    public void The_free_item_is_another_one_when_another_rider_cant_wear_it()
    {
        var helmets = _items.ItemDataAllSO.GetItemDataForSlot(Head);
        // Once the ad-unlockable helmets are owned, the choice moves on to others, among them the
        // one for women.
        foreach (var item in helmets.Where(static i => i.AdUnlockable)) _items.OnItemAddedToInventory(item.ItemId, Head);
        var forWomen = helmets.First(static i => i.ItemExclusivity == ItemEquipExclusivity.FemaleOnly).ItemId;
        RiderTemplates.Chosen = 2;
        // The choice moves on by one candidate a day, so as many days as there are helmets are
        // enough to meet each candidate. First throws if the helmet never comes up.
        var day = Enumerable.Range(0, helmets.Count).Select(static i => new DateTime(2025, 5, 1).AddDays(i))
            .First(d => _items.GetDailyFreeItemIDForSlot(Head, d) == forWomen);

        RiderTemplates.Chosen = 0;

        Assert.NotEqual(forWomen, _items.GetDailyFreeItemIDForSlot(Head, day));
    }

    /// <summary>
    /// The order counts: the host must exist before PlayerData.Create, and a frame runs before the
    /// manager is fetched, so that the new objects have had a chance to start.
    /// </summary>
    void Start()
    {
        _host = new HeadlessHost(_folder);
        PlayerData.Create();
        _host.RunFrame();
        _items = ItemDataManager.Instance;
    }

    /// <summary>
    /// The old host is disposed first so that its last save is on disk before the new one reads the
    /// folder.
    /// </summary>
    void Restart()
    {
        _host.Dispose();
        Start();
    }
}
