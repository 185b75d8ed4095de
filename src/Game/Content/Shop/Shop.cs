namespace Brackenride;

/// <summary>What the shop sells besides bikes.</summary>
static class Shop
{
    public static CurrencyExchange CreateExchange() => new([10, 50, 100], [200, 1000, 5000]);

    public static ShopCatalogue CreateCatalogue() => new(
    [
        new(ShopCategoryType.Head, "Helmets"),
        new(ShopCategoryType.Torso, "Jerseys"),
        new(ShopCategoryType.Legs, "Trousers"),
        new(ShopCategoryType.Coins, "Coins") { CurrencyExchangItems = [Sell(10, Currency.Coins, 1000), Sell(50, Currency.Coins, 5000), Sell(100, Currency.Coins, 10000)] },
        new(ShopCategoryType.Tickets, "Tickets") { CurrencyExchangItems = [Sell(2, Currency.Tickets, 1), Sell(10, Currency.Tickets, 5)] },
    ]);

    public static ShopLayoutSettings CreateLayoutSettings() => new(
    [
        new(ShopLayoutElement.Type.ItemSpacer, 0.04f),
        new(ShopLayoutElement.Type.CategorySpacer, 0.15f),
        new(ShopLayoutElement.Type.ItemLarge, 1.25f),
        new(ShopLayoutElement.Type.ItemMedium, 0.8f),
        new(ShopLayoutElement.Type.ItemSmall, 0.55f),
    ]);

    static CurrencyExchangItemSO Sell(int gems, Currency currency, int amount) =>
        new(gems, new RewardData { storeItemType = RewardData.Type.Currency, currency = currency, amount = amount });
}
