namespace Brackenride;

/// <summary>What stands beside the way on the level map for those who come so far.</summary>
static class MapRewards
{
    public static LevelProgressUnlocksSO All { get; } = new(
    [
        Chest(1, behind: 2, Prizes.Coins(1500)),
        Chest(2, behind: 4, Prizes.Box(BoxRarity.Rare)),
        Chest(3, behind: 7, new RewardData { storeItemType = RewardData.Type.Bike, bike = Bike.RoyalEnfield }),
        Chest(4, behind: 10, Prizes.Piece("Comet", ItemEquipmentSlot.Head)),
        Chest(5, behind: 13, Prizes.Box(BoxRarity.Epic)),
        Chest(6, behind: 17, Prizes.Coins(10000)),
        Chest(7, behind: 20, Prizes.Box(BoxRarity.Legendary)),
    ]);

    static LevelProgressUnlock Chest(int id, int behind, RewardData reward) => new(id, behind, reward) { RequiredPixelInLevelSelection = 108 };
}
