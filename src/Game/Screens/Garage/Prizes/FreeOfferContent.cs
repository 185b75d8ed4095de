namespace Brackenride;

/// <summary>Things to wear as a gift: they are the player's as soon as he sees them, and he may put them on at once.</summary>
public sealed class FreeOfferContent : WorldImageContent
{
    public void SetData(IReadOnlyList<SingleItemData> items)
    {
        foreach (var item in items) ItemDataManager.Instance.OnItemAddedToInventory(item.ItemId, item.EquipmentSlot);
        SetData([.. items.Select(static i => new RewardData { storeItemType = RewardData.Type.Character, id = i.ItemId, equipSlot = i.EquipmentSlot })]);
    }
}
