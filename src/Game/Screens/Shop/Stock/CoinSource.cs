namespace Brackenride;

/// <summary>A way to earn coins that is open to the player now.</summary>
/// <param name="Worth">The most that the next visit pays, by which the best one comes first.</param>
public sealed record CoinSource(string Title, string Line, string Pays, int Worth, Sprite? Picture, Action Go) : IShopItem
{
    public bool IsPhoto { get; init; }

    public bool IsInSeason() => false;

    public Func<RectTransform, ShopItemUI> GetPrefab() => ShopCards.Source;

    public ShopItemData GetItemData() => new CoinSourceShopItemData(this);

    public string GetPrice(out Currency currency, out int amount)
    {
        (currency, amount) = (Currency.Coins, 0);
        return "";
    }

    public void GiveRewards() => Go();
}
