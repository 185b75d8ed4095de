namespace Brackenride;

// One thing a day for each part of the body, for watching an ad where there are any.
public sealed partial class CustomizePlayerUI
{
    public GenericButton FreeItemButton = null!;

    /// <summary>The room of the list, which gives way to the offer.</summary>
    internal RectTransform ListRoom = null!;

    /// <summary>Today's item for the part that is shown; -1 when there is none, or no longer.</summary>
    public int freeItemID { get; private set; } = -1;

    static int Today => DateOnly.FromDateTime(DateTime.Now).DayNumber;

    void SetFreeItemButton()
    {
        // The choice begins anew with each start of the game, the day doesn't.
        var id = LocalDataManager.Instance.FreeItemDays.GetValueOrDefault((int)currentSlot) == Today ? -1 : Items.GetDailyFreeItemIDForSlot(currentSlot);
        freeItemID = id >= 0 && !Items.DoesPlayerOwnTheItem(id, currentSlot) ? id : -1;
        FreeItemButton.SceneObject.SetActive(freeItemID >= 0);
        ListRoom.Fill(0, freeItemID >= 0 ? WardrobePage.OfferHeight : 0, 0, WardrobePage.PartsHeight);
        if (freeItemID >= 0) FreeItemButton.SetText(GenericButtonType.Default, "Free today: " + Items.GetItemDataWithIdForSlot(freeItemID, currentSlot).ItemName);
    }

    void OnFreeItemPressed()
    {
        if (freeItemID < 0) return;
        var item = Items.GetItemDataWithIdForSlot(freeItemID, currentSlot);
        if (!CallAdsManager.HasRewards) Watch();
        else
            new Confirmable.Builder().SetTitleAndDescr("Watch Ad?", $"Do you want to get {item.ItemName}?").SetImage(item.GetSavedTexture)
                .SetRightButton(new(isAd: true)).SetRightCallback(Watch)
                .BuildAndOpen();

        void Watch() => CallAdsManager.ShowRewardVideo("unlock_item", () => OnRewardedAdWatched(item));
    }

    /// <summary>The player may be somewhere else by the time the ad has ended.</summary>
    void OnRewardedAdWatched(SingleItemData item)
    {
        if (Items.DoesPlayerOwnTheItem(item.ItemId, item.EquipmentSlot)) return;
        // In one file with the item: however the game ends, both are there or neither.
        LocalDataManager.Instance.FreeItemDays = new(LocalDataManager.Instance.FreeItemDays) { [(int)item.EquipmentSlot] = Today };
        Items.OnItemAddedToInventory(item.ItemId, item.EquipmentSlot);
        Items.Wear(item.ItemId, item.EquipmentSlot);
        // The list begins anew with what is worn: else the selection would come back to what was looked at before, and put that on.
        if (item.EquipmentSlot == currentSlot && SceneObject.IsActive) OpenSlot(currentSlot);
        new Confirmable.Builder().SetTitleAndDescr("Free item", $"You got {item.ItemName}!").SetImage(item.GetSavedTexture).SetStyle(GenericPopupUI.Style.Reward)
            .SetRightButton(null).SetLeftButton(null).SetMiddleButton(new("Nice!"))
            .BuildAndOpen();
    }
}
