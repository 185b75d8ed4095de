/*
 * Checks the shop's prices, its stock and the widths of its shelves. For each test the constructor
 * creates the player's data and runs one frame, and the tests then change balance and inventory
 * through LocalDataManager and ItemDataManager. Shop and exchange have to follow those changes
 * without being created anew.
 */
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
        // The balance does not cover 450 coins yet, so the purchase is refused. At 200 coins a
        // ticket, 450 coins later make 2 whole tickets, worth 400 coins, and the odd 50 are gone.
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

        // The same category is asked again, so it has to look at the inventory on each call. The
        // array in before keeps its old length for the comparison.
        Assert.Equal(before.Length - 1, helmets.GetItems()!.Length);
    }

    [Theory]
    [InlineData("2026-12-24")]
    [InlineData("2027-01-20")]
    [InlineData("2027-02-14")]
    public void Each_season_has_something_for_every_new_rider(string day)
    {
        // The clock is set before the catalogue is created, so that the day counts whether it is
        // read then or when items are asked for.
        Clock.Use(() => DateTime.Parse(day));
        var season = Shop.CreateCatalogue().GetCategory(ShopCategoryType.Seasonal)!;
        for (var rider = 0; rider < CharacterButton.Count; rider++)
        {
            // The category stays the same for all riders, so its items have to depend on the rider
            // chosen at the moment of the call.
            RiderTemplates.Chosen = rider;
            Assert.NotEmpty(season.GetItems()!);
        }
    }

    [Fact]
    public void Cards_and_gaps_are_as_wide_as_their_height_asks_for()
    {
        var shelf = UiObjects.NewCanvas("Shelf").Rect().NewChild("Cards").Sized(1000, 200);
        var group = shelf.SceneObject.AddComponent<ShopCategory_Horizontal_LayoutGroup>();
        group.container = shelf.NewChild("Container");
        // Add puts its element into group.container, so the container has to be set before this
        // row is made.
        RectTransform[] row = [Add(ShopLayoutElement.Type.ItemMedium), Add(ShopLayoutElement.Type.CategorySpacer), Add(ShopLayoutElement.Type.ItemSmall)];
        group.Refresh();

        var height = row[0].Size.Y;
        Assert.True(height > 50);
        // The position is that of the card's middle, so half its width is taken off to get the
        // left edge. Card and gap before it take 0.95 of the height plus 20: at a height of 100
        // the edge would lie at 115.
        Assert.Equal(0.95f * height + 20, row[2].AnchoredPosition.X - row[2].Size.X / 2, 0.01f);

        RectTransform Add(ShopLayoutElement.Type type) => Helpers.CreateShopSpacer(type, group.container);
    }

    [Fact]
    public void Widths_that_are_missing_are_said_at_once()
    {
        // The recorder has to listen before the settings are made, because the constructor itself
        // reports the missing widths, and does so without throwing.
        using var log = new LogRecorder();
        _ = new ShopLayoutSettings([new(ShopLayoutElement.Type.ItemLarge, 1)]);
        Assert.Equal(["Widths count doesn't match enum count! Should include 5 elements!"], log.Errors);
    }
}
