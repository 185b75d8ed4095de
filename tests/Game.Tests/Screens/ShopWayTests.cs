/*
 * Walks through the shop as a buyer would: tabs and shelves, the list of one part, a purchase, and
 * the exchange of money. Open starts a game with 5000 coins, goes to a page and opens the shop
 * over it; the caller disposes of the game it returns. Card picks an item from the shelves, and
 * Window tells whether a question is open. The exchange test shows a single page through
 * PagePreview instead of a whole game.
 */
using State = Brackenride.MainMenuState;

namespace Brackenride.Tests;

/// <summary>Somebody who browses the shop.</summary>
public sealed class ShopWayTests
{
    static LocalDataManager Player => LocalDataManager.Instance;

    static ShopController Shop => ShopController.Instance!;

    /// <summary>
    /// Null while no popup is in the state Opened, so the tests can wait for a window to come and
    /// to go.
    /// </summary>
    static GenericPopupUI? Window => Scenes.FindAll<GenericPopupUI>().Find(static p => p.CurrentState == GenericPopupUI.State.Opened);

    static int Owned => Enum.GetValues<ItemEquipmentSlot>().Sum(static slot => ItemDataManager.Instance.GetOwnedItemListForSlot(slot).Count);

    [Theory]
    [InlineData(5000, 1, "bought once, however fast one presses")]
    [InlineData(0, 0, "the money is gone when he answers")]
    public void A_thing_is_paid_for_once_or_not_at_all(int coinsAtTheAnswer, int bought, string why)
    {
        using var game = Open(ShopCategoryType.Torso);
        var owned = Owned;
        // At 1500 or less, 5000 coins would pay for three, so want of money can't hide a second
        // purchase.
        var card = Card(static item => item.IsForSale() && item.GetPrice() <= 1500 && !DailyGift.Is(item));
        // Noted now, because the card is gone once the item is bought.
        var (item, price) = (card.Data, card.Data.GetPrice());

        card.button.Select();
        game.RunFrames(2);
        game.Press("enter");
        game.RunUntil(static () => Window is not null, seconds: 2);
        // The coins change while the question stands, so the price must be checked at the answer
        // and not just when the card is pressed.
        Player.SetCurrency(coinsAtTheAnswer, Currency.Coins);
        for (var i = 0; i < 4; i++) game.Press("enter");
        game.RunFrames(60);

        // A purchase adds one item and takes its price once; a refusal leaves both as they are.
        // What is bought is also worn at once.
        Assert.True((owned + bought, coinsAtTheAnswer - bought * price) == (Owned, Player.Coins), why);
        Assert.Equal(bought == 1, ItemDataManager.Instance.PlayerWornItems[(int)item.EquipmentSlot] == item.ItemId);
        Assert.Equal(bought == 0, card.Exists());
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void Whoever_has_too_few_coins_is_led_to_what_pays()
    {
        using var game = Open(ShopCategoryType.Head);
        Player.SetCurrency(10, Currency.Coins);
        Card(static item => item.IsForSale() && !DailyGift.Is(item)).button.Select();
        game.RunFrames(2);

        game.Press("enter");
        game.RunUntil(static () => Window is not null, seconds: 2);
        // The button chosen in this window leads to the list of ways to earn coins.
        game.Press("enter");
        game.RunUntil(static () => Window is null, seconds: 2);
        game.RunFrames(5);

        var ways = Shop.SceneObject.GetComponentsInChildren<ShopItemUI_CoinSource>();
        Assert.Contains(ways, static way => way.Title.Value == "New level");
        // Beginners can't ride in it yet.
        Assert.DoesNotContain(ways, static way => way.Title.Value == "Tournament");
        ways.First(static way => way.Title.Value == "New level").button.Click();
        game.RunUntil(static () => LevelController.Instance.PlayerBike is not null, seconds: 10);
        Assert.False(game.Menu.Shop!.IsOpen);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void Tabs_lead_to_shelves_and_scrolling_leads_again_afterwards()
    {
        using var game = Open(ShopCategoryType.Head);

        Shop.tabsController.OnTabButtonClicked(3);
        // The frames let the way to the shelf end; after that the scroll position decides again
        // which tab is open.
        game.RunFrames(40);
        Assert.Equal(3, Shop.tabsController.Row.Open);
        Assert.Equal(ItemEquipmentSlot.Legs, EventSystem.Selected?.GetComponentInParent<ShopItemUI_SingleItem>()?.Data.EquipmentSlot);

        Shop.scrollRect.NormalisedPosition = Vector2.Zero;
        game.RunFrames(5);
        Assert.Equal(0, Shop.tabsController.Row.Open);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void All_of_one_part_is_shown_page_by_page_and_the_way_back_leads_to_the_page_below()
    {
        using var game = Open(ShopCategoryType.Legs, from: State.CustomizeBike);

        Shop.SeeAll(ShopCategoryType.Legs);
        // Cards arrive page by page, and the count below holds only when the last page is in.
        game.RunFrames(120);
        Assert.Equal(ItemDataManager.Instance.GetSlotItemsSortedByRarityWithoutOwned(ItemEquipmentSlot.Legs).Count,
            Shop.SceneObject.GetComponentsInChildren<ShopItemUI_SingleItem>().Count);

        // The first escape goes from the list back to the front of the shop, the second closes the
        // shop and uncovers the page it was opened from.
        game.Press("escape");
        Assert.True(Shop.Front.IsActive);
        game.Press("escape");
        game.RunFrames(5);
        Assert.False(Shop.IsOpen);
        Assert.Equal((State.CustomizeBike, true), (game.Menu.state, game.Menu.CustomizeBikeUI!.IsActive));
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void All_of_one_part_has_a_dot_for_each_page_and_says_so_when_nothing_is_left()
    {
        using var game = Open(ShopCategoryType.Head);
        var items = ItemDataManager.Instance;
        var left = items.GetSlotItemsSortedByRarityWithoutOwned(ItemEquipmentSlot.Head);
        // Eight of them are seen at once.
        Assert.InRange(left.Count, 5, 8);
        Assert.DoesNotContain(left, static item => item.ItemExclusivity == ItemEquipExclusivity.FemaleOnly);

        Shop.SeeAll(ShopCategoryType.Head);
        game.RunFrames(60);
        // What is left fits on one page, so there must be no page buttons.
        Assert.Empty(Shop.SceneObject.GetComponentsInChildren<ShopPageTabButtonUI>());
        Assert.DoesNotContain(Shop.SceneObject.GetComponentsInChildren<Text>(), IsWord);

        foreach (var item in left) items.OnItemAddedToInventory(item.ItemId, ItemEquipmentSlot.Head);
        items.SaveWornItems();
        // The list stays open meanwhile, so the sentence has to appear without a new call to
        // SeeAll.
        game.RunFrames(60);
        Assert.Contains(Shop.SceneObject.GetComponentsInChildren<Text>(), IsWord);
        Assert.Empty(game.Errors);

        static bool IsWord(Text text) => text.Value == "All helmets are yours";
    }

    [Fact]
    public void Where_there_are_several_kinds_of_money_one_buys_another()
    {
        using var host = new HeadlessHost();
        PagePreview.Open(PageSample.Find("shop-exchange")! with { About = new PageSampleAttribute("exchange") }, host.RunFrame);
        host.RunFrames(30);
        Player.SetCurrency(1100, Currency.Coins);

        var offers = Shop.SceneObject.GetComponentsInChildren<ShopItemCurrencyConversionUI>();
        // With 1100 coins the last offer must open no question, while the one before it does.
        offers[^1].buyButton.Click();
        host.RunFrames(30);
        Assert.Null(Window);

        offers[^2].buyButton.Click();
        host.RunFrames(30);
        Assert.Contains(Window!.SceneObject.GetComponentsInChildren<Text>(), static t => t.Value == "Buy 5 tickets?");
        // A ticket is worth what it has cost.
        EventSystem.Selected!.GetComponent<GenericButton>()!.Click();
        host.RunFrames(30);
        Assert.Equal(1100, Player.Coins);
    }

    static TestMenu Open(ShopCategoryType shelf, State from = State.CustomizeCharacter)
    {
        var game = new TestMenu();
        Player.SetCurrency(5000, Currency.Coins);
        // The page is set before the shop opens, as it is what remains when the shop closes.
        game.Menu.SetMainMenuState(from);
        game.RunFrames(20);
        game.Menu.Shop!.OpenToCategory(shelf);
        game.RunFrames(20);
        return game;
    }

    /// <summary>
    /// Legs are left out, and First throws when no card fits.
    /// </summary>
    static ShopItemUI_SingleItem Card(Func<SingleItemData, bool> isWanted) => Shop.SceneObject.GetComponentsInChildren<ShopItemUI_SingleItem>()
        .First(card => card.Data.EquipmentSlot != ItemEquipmentSlot.Legs && isWanted(card.Data));
}
