namespace Brackenride;

/// <summary>Words for what can be won.</summary>
static class Prizes
{
    public static RewardData Coins(int amount) =>
        new() { storeItemType = RewardData.Type.Currency, currency = Currency.Coins, amount = amount, amountMax = amount };

    public static RewardData Box(BoxRarity rarity) => new() { storeItemType = RewardData.Type.Box, boxRarity = rarity };

    /// <summary>A piece of an outfit, which has one name from head to foot.</summary>
    public static RewardData Piece(string outfit, ItemEquipmentSlot slot) =>
        new() { storeItemType = RewardData.Type.Character, equipSlot = slot,
            id = RiderItems.All.First(i => i.EquipmentSlot == slot && i.ItemName == outfit).ItemId };
}
