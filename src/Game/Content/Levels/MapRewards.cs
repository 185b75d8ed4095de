namespace Brackenride;

/// <summary>What stands beside the way on the level map for those who come so far.</summary>
static class MapRewards
{
    public static LevelProgressUnlocksSO All { get; } = new(
    [
        Chest(1, behind: 2, Coins(1500)),
        Chest(2, behind: 4, Box(BoxRarity.Rare)),
        Chest(3, behind: 7, new RewardData { storeItemType = RewardData.Type.Bike, bike = Bike.RoyalEnfield }),
        Chest(4, behind: 10, Item("Comet")),
        Chest(5, behind: 13, Box(BoxRarity.Epic)),
        Chest(6, behind: 17, Coins(10000)),
        Chest(7, behind: 20, Box(BoxRarity.Legendary)),
    ]);

    static LevelProgressUnlock Chest(int id, int behind, RewardData reward) => new(id, behind, reward) { RequiredPixelInLevelSelection = 108 };

    static RewardData Coins(int amount) => new() { storeItemType = RewardData.Type.Currency, currency = Currency.Coins, amount = amount, amountMax = amount };

    static RewardData Box(BoxRarity rarity) => new() { storeItemType = RewardData.Type.Box, boxRarity = rarity };

    static RewardData Item(string name)
    {
        var item = RiderItems.All.First(i => i.ItemName == name);
        return new() { storeItemType = RewardData.Type.Character, equipSlot = item.EquipmentSlot, id = item.ItemId };
    }
}
