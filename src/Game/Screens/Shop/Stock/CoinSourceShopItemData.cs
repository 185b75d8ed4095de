namespace Brackenride;

/// <summary>The card of a way to earn coins.</summary>
public sealed record CoinSourceShopItemData(CoinSource Source) : ShopItemData;
