namespace Brackenride;

// What the player can have for nothing today, and the way to all that coins buy.
public sealed partial class CustomizePlayerUI
{
    public GenericButton FreeItemButton = null!, ShopButton = null!;

    /// <summary>The room of the list, which gives way to the offer.</summary>
    internal RectTransform ListRoom = null!;

    /// <summary>Today's item for the part that is shown; -1 when there is none, or no longer.</summary>
    public int freeItemID { get; private set; } = -1;

    public void GoToShop() => MainMenuUI.Instance?.Shop?.OpenToCategory(Helpers.ItemEquipmentSlotToShopCategoryType(currentSlot));

    void SetFreeItemButton()
    {
        freeItemID = DailyGift.Of(currentSlot);
        FreeItemButton.SceneObject.SetActive(freeItemID >= 0);
        ListRoom.Fill(0, freeItemID >= 0 ? WardrobePage.OfferHeight : 0, 0, WardrobePage.PartsHeight);
        if (freeItemID >= 0)
            FreeItemButton.SetText(GenericButtonType.Default, "Free today: " + Items.GetItemDataWithIdForSlot(freeItemID, currentSlot).ItemName);
    }

    void OnFreeItemPressed()
    {
        if (freeItemID >= 0) TakeGift(Items.GetItemDataWithIdForSlot(freeItemID, currentSlot));
    }

    void TakeGift(SingleItemData item) => DailyGift.Take(item, () =>
    {
        // The list begins anew with what is worn: else the selection would come back to what was looked at before, and put that on.
        if (item.EquipmentSlot == currentSlot && SceneObject.IsActive) OpenSlot(currentSlot);
    });
}
