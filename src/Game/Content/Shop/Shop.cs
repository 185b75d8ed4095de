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
        new(ShopCategoryType.Coins, "Coins") { CurrencyExchangItems = new() { Array = [Coins(1000, gems: 10), Coins(5000, gems: 50), Coins(10000, gems: 100)] } },
        new(ShopCategoryType.Tickets, "Tickets") { CurrencyExchangItems = new() { Array = [Tickets(1, gems: 2), Tickets(5, gems: 10)] } },
    ]);

    public static ShopLayoutSettings CreateLayoutSettings() => new(
    [
        new(ShopLayoutElement.Type.ItemSpacer, 0.04f),
        new(ShopLayoutElement.Type.CategorySpacer, 0.15f),
        new(ShopLayoutElement.Type.ItemLarge, 1.25f),
        new(ShopLayoutElement.Type.ItemMedium, 0.8f),
        new(ShopLayoutElement.Type.ItemSmall, 0.55f),
    ]);

    static CurrencyExchangItemSO Coins(int amount, int gems) => new(CurrencyExchangItemSO.Type.GemToCoin, gems, Money(Currency.Coins, amount));

    static CurrencyExchangItemSO Tickets(int amount, int gems) => new(CurrencyExchangItemSO.Type.GemToTicket, gems, Money(Currency.Tickets, amount));

    static RewardData Money(Currency currency, int amount) => new() { storeItemType = RewardData.Type.Currency, currency = currency, amount = amount };
}
