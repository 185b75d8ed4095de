namespace Brackenride;

/// <summary>What stands beside the way on the level map for those who come so far.</summary>
static class MapRewards
{
    public static LevelProgressUnlocksSO All { get; } = new(
    [
        new(1, UnlocksAfterLevel: 2, Coins(1500)),
        new(2, UnlocksAfterLevel: 4, Box(BoxRarity.Rare)),
        new(3, UnlocksAfterLevel: 7, new RewardData { storeItemType = RewardData.Type.Bike, bike = Bike.RoyalEnfield }) { RequiredPixelInLevelSelection = 60 },
        new(4, UnlocksAfterLevel: 10, Item("Comet")),
        new(5, UnlocksAfterLevel: 13, Box(BoxRarity.Epic)),
        new(6, UnlocksAfterLevel: 17, Coins(10000)),
        new(7, UnlocksAfterLevel: 20, Box(BoxRarity.Legendary)) { RequiredPixelInLevelSelection = 40 },
    ]);

    static RewardData Coins(int amount) => new() { storeItemType = RewardData.Type.Currency, currency = Currency.Coins, amount = amount, amountMax = amount };

    static RewardData Box(BoxRarity rarity) => new() { storeItemType = RewardData.Type.Box, boxRarity = rarity };

    static RewardData Item(string name)
    {
        var item = RiderItems.All.First(i => i.ItemName == name);
        return new() { storeItemType = RewardData.Type.Character, equipSlot = item.EquipmentSlot, id = item.ItemId };
    }
}
