namespace Brackenride;

/// <summary>Something that lies on a shelf of the shop.</summary>
public interface IShopItem
{
    bool IsInSeason();

    /// <summary>What the item's card shows.</summary>
    ShopItemData GetItemData();

    /// <summary>Answers the price as text, too.</summary>
    string GetPrice(out Currency currency, out int amount);

    void GiveRewards();
}
