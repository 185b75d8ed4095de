namespace Brackenride;

/// <summary>Asks whether the player wants to buy something to wear, and sells it to him.</summary>
public sealed class ItemConfirmable : Confirmable
{
    public int ItemId { get; set; }

    public ItemEquipmentSlot ItemSlot { get; set; }

    /// <summary>An item is sold once, whatever has happened since the question was asked. Whoever buys it wants to wear it.</summary>
    public override bool OnRightBClicked()
    {
        var items = ItemDataManager.Instance;
        if (items.IsItemOwned(ItemId, ItemSlot) || !LocalDataManager.CanAfford(UsedResource, Price, flashNoResource: true)) return false;
        items.OnItemAddedToInventory(ItemId, ItemSlot);
        base.OnRightBClicked();
        items.Wear(ItemId, ItemSlot);
        var item = items.GetItemDataWithIdForSlot(ItemId, ItemSlot);
        new Builder().SetTitleAndDescr("New item", $"You got {item.ItemName}").SetImage(item.GetSavedTexture).SetStyle(GenericPopupUI.Style.Reward)
            .SetRightButton(null).SetLeftButton(null).SetMiddleButton(new("Nice!"))
            .BuildAndOpen();
        return true;
    }

    public sealed class ItemBuilder : BaseBuilder<ItemConfirmable, ItemBuilder>
    {
        public ItemBuilder SetItem(int itemId, ItemEquipmentSlot itemSlot) => Set(c => (c.ItemId, c.ItemSlot) = (itemId, itemSlot));
    }
}
