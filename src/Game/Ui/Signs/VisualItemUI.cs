namespace Brackenride;

/// <summary>The picture of something to wear, in the frame of its rarity, with what it costs or asks for. <see cref="ItemTiles"/> makes them.</summary>
public sealed class VisualItemUI : Component
{
    /// <summary>What can't be had yet lies in the dark.</summary>
    static readonly Vector4 _dim = new(0.5f, 0.52f, 0.62f, 1);

    internal Panel Ground = null!;
    internal Image ItemImage = null!, FootIcon = null!;

    /// <summary>Stands for the item until there is a picture of it.</summary>
    internal Image Drawing = null!;

    internal SceneObject SelectedImage = null!, EquippedParent = null!, Foot = null!;
    internal Text FootText = null!;

    SingleItemData? _item;

    /// <summary>His own clothes have a picture of their own.</summary>
    int _rider;

    /// <summary>Everything that there is to tell of an item.</summary>
    public void Show(SingleItemData item)
    {
        SetImageAccordingToRarity(item);
        SetItemImageMaterial(item);
        SetEquippedParent(item);
    }

    /// <summary>A frame without anything in it.</summary>
    public void SetItemAsEmpty()
    {
        (_item, ItemImage.Sprite, Drawing.Sprite) = (null, null, null);
        foreach (var part in (ReadOnlySpan<SceneObject>)[SelectedImage, EquippedParent, Foot]) part.SetActive(false);
    }

    /// <param name="id">Of the item that is meant; the tile needn't know.</param>
    public void SetIsSelected(bool active, int id) => SelectedImage.SetActive(active);

    public void SetImageAccordingToRarity(SingleItemData item)
    {
        var (rarity, light) = ((int)item.ItemRarity, IsInReach(item) ? Vector4.One : _dim);
        Ground.Style = Ground.Style with
        {
            Top = ItemDataManager.RarityColorsGradient[rarity] * light, Bottom = ItemDataManager.RarityColors[rarity] * light,
            BorderColor = ItemDataManager.RarityColorsFrame[rarity] * light,
        };
        var rider = CharacterMoveMenu.ShownRider;
        if ((item, rider) == (_item, _rider)) return;
        (_item, _rider, ItemImage.Sprite, Drawing.Sprite) = (item, rider, null, Icons.Get(item.EquipmentSlot.Drawing()));
        RunTimeSpriteHandler.Instance?.AddScreenshotRequest(item, picture =>
        {
            // By then the tile may show something else.
            if ((item, rider) == (_item, _rider)) (ItemImage.Sprite, Drawing.Sprite) = (picture, null);
        });
    }

    /// <summary>Shows whether the player has it, can buy it, or has to do something for it first.</summary>
    public void SetItemImageMaterial(SingleItemData item)
    {
        var (isOwned, isInReach) = (IsOwned(item), IsInReach(item));
        ItemImage.Color = isInReach ? Vector4.One : Palette.OutOfReach;
        ItemImage.Over(5, 6, 5, isOwned ? 6 : 28);
        Foot.SetActive(!isOwned);
        var asksForBoxes = ItemDataManager.GetRequirementTypeForItem(item.UnlockRequirements) == ItemUnlockRequirementType.HiddenCollectibles;
        var (icon, text) = !isInReach ? (asksForBoxes ? "money-box" : "lock", item.GetRequirementMark())
            : !DailyGift.Is(item) ? ("coin", Helpers.FormatAmount(item.GetPrice()))
            : CallAdsManager.HasRewards ? ("ad", "Unlock") : ("", "Free today");
        FootIcon.SceneObject.SetActive(icon != "");
        if (icon != "") FootIcon.Sprite = Icons.Get(icon);
        FootText.Value = text;
    }

    public void SetEquippedParent(SingleItemData item) =>
        EquippedParent.SetActive(ItemDataManager.Instance.GetItemIdOfCurrentlyWornItemInSlot(item.EquipmentSlot) == item.ItemId);

    static bool IsOwned(SingleItemData item) => ItemDataManager.Instance.DoesPlayerOwnTheItem(item.ItemId, item.EquipmentSlot);

    static bool IsInReach(SingleItemData item) => IsOwned(item) || item.IsForSale() || DailyGift.Is(item);
}
