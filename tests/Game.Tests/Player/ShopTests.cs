namespace Brackenride.Tests;

public sealed class ShopTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly CurrencyExchange _exchange = Shop.CreateExchange();

    public ShopTests()
    {
        PlayerData.Create();
        _host.RunFrame();
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Conversions_name_price_and_yield()
    {
        Assert.Equal([(10, 1000), (50, 5000), (100, 10000)], _exchange.GetConversions(CurrencyExchange.Type.GemToCoin));
        Assert.Equal([(200, 1), (1000, 5), (5000, 25)], _exchange.GetConversions(CurrencyExchange.Type.CoinToTicket));
    }

    [Fact]
    public void Tickets_are_credited_in_coins_and_the_remainder_is_lost()
    {
        Assert.False(_exchange.BuyTicketsWithCoins(450));
        LocalDataManager.Instance.ModifyCurrency(450, Currency.Coins);
        Assert.True(_exchange.BuyTicketsWithCoins(450));
        Assert.Equal(400, LocalDataManager.Instance.Coins);
    }

    [Fact]
    public void Shelves_hold_what_the_player_does_not_have()
    {
        var helmets = Shop.CreateCatalogue().GetCategory(ShopCategoryType.Head)!;
        var before = helmets.GetItems()!;
        var item = ((SingleItemShopItemData)before[^1].GetItemData()).SingleItem;

        ItemDataManager.Instance.OnItemAddedToInventory(item.ItemId, item.EquipmentSlot);

        Assert.Equal(before.Length - 1, helmets.GetItems()!.Length);
    }

    [Theory]
    [InlineData("2026-12-24")]
    [InlineData("2027-01-20")]
    [InlineData("2027-02-14")]
    public void Each_season_has_something_for_every_new_rider(string day)
    {
        Clock.Use(() => DateTime.Parse(day));
        var season = Shop.CreateCatalogue().GetCategory(ShopCategoryType.Seasonal)!;
        for (var rider = 0; rider < CharacterButton.Count; rider++)
        {
            RiderTemplates.Chosen = rider;
            Assert.NotEmpty(season.GetItems()!);
        }
    }

    [Fact]
    public void Cards_are_as_wide_as_their_height_asks_for()
    {
        var card = new SceneObject("card", new RectTransform(), parent: null, active: true).AddComponent<ShopLayoutElement>();
        card.SetType(ShopLayoutElement.Type.ItemMedium);
        Assert.Equal(80, card.GetWidth());
    }
}
