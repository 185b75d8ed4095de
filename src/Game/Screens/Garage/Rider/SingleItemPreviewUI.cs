namespace Brackenride;

/// <summary>A tile with something to wear. Whoever chooses it sees it on the rider.</summary>
public sealed class SingleItemPreviewUI : Component
{
    internal VisualItemUI VisualItem = null!;

    /// <summary>On what the player hasn't looked at yet.</summary>
    internal SceneObject NotificationIndicator = null!;

    /// <summary>Larger tiles have both: a mark on what the player has, and words for what it is.</summary>
    internal SceneObject? ItemOwned;
    internal Text? ItemRarity;

    CustomizePlayerUI _page = null!;
    SingleItemData _item = null!;

    static ItemDataManager Items => ItemDataManager.Instance;

    /// <summary>What it costs, as the item has it.</summary>
    public int price { get; private set; } = -1;

    public Currency resourceType { get; private set; } = Currency.Coins;

    /// <summary>Whether the player looks at this very item.</summary>
    internal bool IsLookedAt => _page.IsLookedAt(_item);

    /// <param name="highlightSelected">Shows what the rider wears as chosen.</param>
    public void SetItem(SingleItemData item, CustomizePlayerUI page, bool highlightSelected)
    {
        (_item, _page, (price, resourceType)) = (item, page, item.GetOwnPrice());
        VisualItem.Show(item);
        ItemOwned?.SetActive(Items.DoesPlayerOwnTheItem(item.ItemId, item.EquipmentSlot));
        ItemRarity?.Value = $"{item.ItemRarity} {KindOf(item.EquipmentSlot)}";
        NotificationIndicator.SetActive(Items.ShouldNotificationBeVisibleForItem(item.EquipmentSlot, item.ItemId));
        var isWorn = Items.GetItemIdOfCurrentlyWornItemInSlot(item.EquipmentSlot) == item.ItemId;
        var isSelected = (isWorn && highlightSelected) || IsLookedAt;
        VisualItem.SetIsSelected(isSelected, item.ItemId);
        if (isSelected) SetItemOnClick();
    }

    public void OnItemClicked()
    {
        SoundController.Instance?.PlayUiSound(UiSound.Button);
        SetItemOnClick();
    }

    public void SetItemOnClick()
    {
        if (_item.ItemId < 0) return;
        if (!IsLookedAt) _page.OnSpecificItemClicked(_item.ItemId, price, resourceType);
        VisualItem.SetIsSelected(true, -1);
        if (!NotificationIndicator.IsSwitchedOn) return;
        NotificationIndicator.SetActive(false);
        Items.RemoveNotificationFromItem(_item.EquipmentSlot, _item.ItemId);
    }

    public void DeselectItem() => VisualItem.SetIsSelected(false, _item.ItemId);

    static string KindOf(ItemEquipmentSlot slot) => slot switch
    {
        ItemEquipmentSlot.Head => "Helmet",
        ItemEquipmentSlot.Torso => "Torso",
        _ => "Pants",
    };
}
