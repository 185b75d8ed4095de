namespace Brackenride;

/// <summary>The card of something to wear.</summary>
public sealed record SingleItemShopItemData(SingleItemData SingleItem) : ShopItemData;
