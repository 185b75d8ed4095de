namespace Brackenride;

/// <summary>The card of money for money.</summary>
public sealed record CurrencyExchangeShopItemData(CurrencyExchangItemSO CurrencyExchangItem) : ShopItemData;
