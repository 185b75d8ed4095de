namespace Brackenride;

/// <summary>One thing to wear a day for each part of the body, for watching an ad where there are any.</summary>
static class DailyGift
{
    static ItemDataManager Items => ItemDataManager.Instance;

    /// <summary>For the button that takes it.</summary>
    public static string Caption => CallAdsManager.HasRewards ? $"{Helpers.GetIconString(IconNames.Ad)} Unlock" : "Take it";

    /// <summary>Today's item; -1 when there is none, or no longer.</summary>
    public static int Of(ItemEquipmentSlot slot)
    {
        // The choice begins anew with each start of the game, the day doesn't.
        if (!OncePerDay.IsOpen(NameOf(slot))) return -1;
        var id = Items.GetDailyFreeItemIDForSlot(slot);
        return id >= 0 && !Items.DoesPlayerOwnTheItem(id, slot) ? id : -1;
    }

    /// <summary>Each card in shop and wardrobe asks: only for the day's own item is the save read.</summary>
    public static bool Is(SingleItemData item) => Items.GetDailyFreeItemIDForSlot(item.EquipmentSlot) == item.ItemId && Of(item.EquipmentSlot) == item.ItemId;

    /// <summary>Asks first where it costs an ad.</summary>
    /// <param name="onWorn">Hears of it when the rider wears it.</param>
    public static void Take(SingleItemData item, Action? onWorn = null)
    {
        if (!CallAdsManager.HasRewards) Watch();
        else
            new Confirmable.Builder().SetTitleAndDescr("Watch Ad?", $"Do you want to get {item.ItemName}?").SetImage(item.GetSavedTexture)
                .SetRightButton(new(isAd: true)).SetRightCallback(Watch)
                .BuildAndOpen();

        void Watch() => CallAdsManager.ShowRewardVideo("unlock_item", () => Give(item, onWorn));
    }

    static string NameOf(ItemEquipmentSlot slot) => "free" + slot;

    /// <summary>The player may be somewhere else by the time the ad has ended.</summary>
    static void Give(SingleItemData item, Action? onWorn)
    {
        if (Items.DoesPlayerOwnTheItem(item.ItemId, item.EquipmentSlot)) return;
        // In one file with the item: however the game ends, both are there or neither.
        OncePerDay.Close(NameOf(item.EquipmentSlot));
        Items.OnItemAddedToInventory(item.ItemId, item.EquipmentSlot);
        Items.Wear(item.ItemId, item.EquipmentSlot);
        onWorn?.Invoke();
        new Confirmable.Builder().SetTitleAndDescr("Free item", $"You got {item.ItemName}!")
            .SetImage(item.GetSavedTexture).SetStyle(GenericPopupUI.Style.Reward)
            .SetRightButton(null).SetLeftButton(null).SetMiddleButton(new("Nice!"))
            .BuildAndOpen();
    }
}
