/*
 * Keeps the one chosen card and leads it from the first press to the purchase. The first press on
 * a card goes to LookAt, which marks it, tries the item on and fills the sheet; a second press on
 * it, or the sheet's button, goes to OnBuyItem. ShopController calls Forget when it opens, leaves
 * or changes pages, so that no choice outlives the view it was made in.
 */
namespace Brackenride;

/// <summary>What the player has chosen in the shop: he sees it on his rider, and pays for it here. All shelves and pages sell by it.</summary>
public sealed class ShopCounter : Component
{
    internal SceneObject Sheet = null!;
    internal Text ItemName = null!;
    internal Sign Rarity = null!;
    internal Panel RarityGround = null!;
    internal GenericButton Buy = null!;

    ShopItemUI_SingleItem? _selected;

    static ItemDataManager Items => ItemDataManager.Instance;

    public void OnItemClicked(ShopItemUI_SingleItem card)
    {
        if (_selected == card) OnBuyItem(card.Data);
        else LookAt(card);
    }

    /// <summary>An item is sold once, however fast the player presses.</summary>
    public void OnBuyItem(SingleItemData item)
    {
        // Asked anew at each press, since a card can still be in view when its item is already
        // owned.
        if (Items.IsItemOwned(item.ItemId, item.EquipmentSlot)) return;
        // The gift is checked first, so it can be taken even when it isn't for sale or costs more
        // than the player has.
        if (DailyGift.Is(item)) DailyGift.Take(item);
        else if (!item.IsForSale()) SoundController.Instance?.PlayUiSound(UiSound.Denied);
        else if (!LocalDataManager.CanAfford(Currency.Coins, item.GetPrice(), flashNoResource: true)) ConfirmableTemplateProvider.GoToShop(Currency.Coins);
        else
            new ItemConfirmable.ItemBuilder().SetItem(item.ItemId, item.EquipmentSlot)
                .SetTitleAndDescr("Buy?", $"Do you want to buy {item.ItemName}?").SetImage(item.GetSavedTexture)
                .SetPrice(item.GetPrice(), Currency.Coins).SetRightButton(new(item.GetPrice(), Currency.Coins))
                .BuildAndOpen();
    }

    internal void LookAt(ShopItemUI_SingleItem card)
    {
        if (_selected == card) return;
        var item = card.Data;
        // Must run before the old choice is cleared below. Going from one helmet to another just
        // swaps them, but going from a helmet to trousers first restores the saved look, so that
        // one untried piece doesn't stay on beside the next.
        if (_selected.IfExists()?.Data is { } before && before.EquipmentSlot != item.EquipmentSlot) CharacterMoveMenu.Instance?.BackToSaveCharacter();
        DeselectPreviousItem();
        _selected = card;
        card.SetSelected(true);
        CharacterMoveMenu.Instance?.TryOn(item.ItemId, item.EquipmentSlot);
        (ItemName.Value, Rarity.Value) = (item.ItemName, item.ItemRarity.ToString());
        // Indexed by the enum's number, so the colours must follow the order of the rarities.
        RarityGround.Color = ItemDataManager.RarityColorsFrame[(int)item.ItemRarity];
        if (card.isAdItem) Buy.SetText(GenericButtonType.HighlightAnimated, DailyGift.Caption);
        else if (item.IsForSale()) Buy.SetPrice(Currency.Coins, item.GetPrice());
        else Buy.SetText(GenericButtonType.Default, item.GetRequirementText());
        // For a locked item the button only shows what is required. A second press on its card
        // still reaches OnBuyItem and gets the denied sound.
        Buy.IsInteractable = card.isAdItem || item.IsForSale();
        Sheet.SetActive(true);
    }

    /// <summary>The rider wears his own things again.</summary>
    internal void Forget()
    {
        DeselectPreviousItem();
        Sheet.SetActive(false);
        CharacterMoveMenu.Instance?.BackToSaveCharacter();
    }

    protected override void OnCreate() => Buy.AddListener(() =>
    {
        if (_selected.IfExists() is { } chosen) OnBuyItem(chosen.Data);
    });

    void DeselectPreviousItem()
    {
        // A card that was destroyed while chosen counts as no choice.
        _selected.IfExists()?.SetSelected(false);
        _selected = null;
    }
}
