namespace Brackenride;

/// <summary>Something that lies on a shelf of the shop.</summary>
public interface IShopItem
{
    bool IsInSeason();

    /// <summary>Puts the item's card on a shelf, still empty.</summary>
    Func<RectTransform, ShopItemUI> GetPrefab();

    /// <summary>What the card shows.</summary>
    ShopItemData GetItemData();

    /// <summary>Answers the price as text, too.</summary>
    string GetPrice(out Currency currency, out int amount);

    void GiveRewards();
}
