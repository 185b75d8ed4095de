namespace Brackenride;

/// <summary>Things to wear as a gift: they are the player's as soon as he sees them, and he may put them on at once.</summary>
public sealed class FreeOfferContent : WorldImageContent
{
    public void SetData(IReadOnlyList<SingleItemData> items)
    {
        foreach (var item in items) ItemDataManager.Instance.OnItemAddedToInventory(item.ItemId, item.EquipmentSlot);
        SetData([.. items.Select(static i => new RewardData { storeItemType = RewardData.Type.Character, id = i.ItemId, equipSlot = i.EquipmentSlot })]);
    }

    /// <summary>A paint job, with the bike that wears it.</summary>
    public void SetBikeData(Bike bike, SingleBikeItemData skin)
    {
        BikeDataManager.Instance.UnlockBike(bike, shouldEquip: false);
        ItemDataManager.Instance.OnItemAddedToInventory(skin.ItemId);
        SetData([new RewardData { storeItemType = RewardData.Type.BikeItem, bike = bike, id = skin.ItemId }]);
    }
}
