namespace Brackenride;

// For other pages that lead here or back, and for those that show the player's clothes in rows.
public sealed partial class CustomizePlayerUI
{
    /// <summary>The first and the last item that such a row shows, by their places among all that the player has for the part.</summary>
    public int startIndex, endIndex = 8;

    /// <summary>Whether there is more on that side of the row.</summary>
    public bool CanPressRowButton(bool isNext) => isNext ? endIndex < Items.GetOwnedSlotItems(currentSlot).Count - 1 : startIndex > 0;

    /// <summary>The part's own place: 0 for the head, 1 for the torso, 2 for all below.</summary>
    public int GetSlotIndex() => currentSlot switch { ItemEquipmentSlot.Head => 0, ItemEquipmentSlot.Torso => 1, _ => 2 };

    /// <summary>Names what the rider wears there.</summary>
    /// <param name="isOnEnable">At once, as on a page that opens.</param>
    public void SetItemInfoBoxToWornItem(ItemEquipmentSlot slot, bool isOnEnable)
    {
        var worn = Items.GetItemDataWithIdForSlot(Items.GetItemIdOfCurrentlyWornItemInSlot(slot), slot);
        ItemInfoBox.SetItemInfo(isOwned: true, isEquipped: true, wasActive: true, worn);
        if (isOnEnable) ItemInfoBox.UpdateWindow(worn, isOwned: true, isEquipped: true);
    }

    /// <summary>On to the map of levels.</summary>
    public void BackToPreviouslySelectedUI() => MainMenuUI.Instance?.SetMainMenuState(MainMenuState.Levels);
}
