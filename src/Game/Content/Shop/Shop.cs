/*
 * Describes the shop's shelves, their layout and what lies on them. CreateCatalogue lists the
 * shelves in order, and those with a Choice get their content from a method that runs when the
 * shelf is asked for, not when the catalogue is made. The three choices of clothes all go through
 * ForSale and differ only in their filter. Where money is sold, Money supplies the shelves for
 * coins and tickets instead of the one on earning coins.
 */
namespace Brackenride;

/// <summary>What the shop sells besides bikes.</summary>
static class Shop
{
    public static CurrencyExchange CreateExchange() => new([10, 50, 100], [200, 1000, 5000]);

    /// <summary>Clothes that suit a season and then have a shelf of their own in front.</summary>
    static readonly Dictionary<GlobalSettings.SeasonalEvent, string[]> _outfits = new()
    {
        [GlobalSettings.SeasonalEvent.Christmas] = ["Peppermint", "Comet", "Hot Coals", "Lighthouse"],
        [GlobalSettings.SeasonalEvent.Easter] = ["Garden Shed", "Puddle Jumper", "Mudlark"],
        [GlobalSettings.SeasonalEvent.Halloween] = ["Night Shift", "Barn Owl", "Hot Coals"],
        [GlobalSettings.SeasonalEvent.LNY] = ["Hot Coals", "Golden Beetle"],
        [GlobalSettings.SeasonalEvent.ValentinesDay] = ["Peppermint", "Barrel Chest", "Wasp Waist"],
    };

    /// <summary>
    /// Decides which slots the chosen shelves draw from and in what order: all helmets come first,
    /// then jerseys, then trousers.
    /// </summary>
    static readonly ItemEquipmentSlot[] _slots = [ItemEquipmentSlot.Head, ItemEquipmentSlot.Torso, ItemEquipmentSlot.Legs];

    /// <summary>
    /// Shared by the six shelves of clothes, so a change here alters them all. The shelves for
    /// coins and tickets have settings of their own.
    /// </summary>
    static readonly ShopCategoryLayoutGroup.Settings _cards = new(Spacing: 14, RowCount: 2);

    /// <param name="sellsMoney">Only worth something where gems and tickets are balances of their own.
    /// With one balance of coins, the shop tells how to earn some.</param>
    public static ShopCatalogue CreateCatalogue(bool sellsMoney = false) => new(
    [
        new(ShopCategoryType.Default, "Free today") { Choice = FreeToday, Settings = _cards },
        new(ShopCategoryType.SpecialOffer, "New for you") { Choice = Earned, Settings = _cards },
        new(ShopCategoryType.Seasonal, "This season") { Choice = InSeason, Settings = _cards },
        new(ShopCategoryType.Head, "Helmets") { Settings = _cards },
        new(ShopCategoryType.Torso, "Jerseys") { Settings = _cards },
        new(ShopCategoryType.Legs, "Trousers") { Settings = _cards },
        .. sellsMoney ? Money() : [new(ShopCategoryType.Coins, "Earn coins") { Choice = CoinSources.Open, Settings = new(Spacing: 14) }],
    ])
    {
        CategorySpacing = 28,
    };

    public static ShopLayoutSettings CreateLayoutSettings() => new(
    [
        new(ShopLayoutElement.Type.ItemSpacer, 0.04f),
        new(ShopLayoutElement.Type.CategorySpacer, 0.15f),
        new(ShopLayoutElement.Type.ItemLarge, 1.25f),
        new(ShopLayoutElement.Type.ItemMedium, 0.8f),
        new(ShopLayoutElement.Type.ItemSmall, 0.55f),
    ]);

    /// <summary>
    /// Larger packs bring no discount: coins cost one gem per 100 in all three packs, and tickets
    /// two gems each.
    /// </summary>
    static CategoryItemMap[] Money() =>
    [
        new(ShopCategoryType.Coins, "Coins")
            { CurrencyExchangItems = new() { Array = [Coins(1000, gems: 10), Coins(5000, gems: 50), Coins(10000, gems: 100)] }, Settings = new(Spacing: 14) },
        new(ShopCategoryType.Tickets, "Tickets")
            { CurrencyExchangItems = new() { Array = [Tickets(1, gems: 2), Tickets(5, gems: 10)] }, Settings = new(Spacing: 14) },
    ];

    /// <summary>
    /// Unlike the other two choices, this one doesn't ask whether an item is for sale; being the
    /// gift of the day is enough.
    /// </summary>
    static IShopItem[] FreeToday() => [.. ForSale(static item => DailyGift.Is(item))];

    /// <summary>What had to be earned first, and can be bought by now.</summary>
    static IShopItem[] Earned() => [.. ForSale(static item => item.RequirementAmount() > 0 && item.IsForSale())];

    /// <summary>
    /// Names must match ItemName to the letter, as a misspelt one is left out without an error.
    /// Their order in the list doesn't matter, since ForSale keeps the order of slots and rarity. A
    /// season without an entry gives an empty shelf.
    /// </summary>
    static IShopItem[] InSeason() => _outfits.TryGetValue(GlobalSettings.CurrentSeasonalEvent(), out var names)
        ? [.. ForSale(item => item.IsForSale() && names.Contains(item.ItemName))]
        : [];

    /// <summary>
    /// Nothing is looked up until the result is read. The callers spread it into an array at once,
    /// so each shelf is a snapshot of that moment.
    /// </summary>
    static IEnumerable<SingleItemData> ForSale(Func<SingleItemData, bool> isWanted) =>
        _slots.SelectMany(ItemDataManager.Instance.GetSlotItemsSortedByRarityWithoutOwned).Where(isWanted);

    /// <summary>
    /// The price goes before the reward in the item, the reverse of the parameters here. Both are
    /// whole numbers, so callers name the gems to keep them from being swapped.
    /// </summary>
    static CurrencyExchangItemSO Coins(int amount, int gems) => new(CurrencyExchangItemSO.Type.GemToCoin, gems, Money(Currency.Coins, amount));

    static CurrencyExchangItemSO Tickets(int amount, int gems) => new(CurrencyExchangItemSO.Type.GemToTicket, gems, Money(Currency.Tickets, amount));

    /// <summary>
    /// Only the name is shared with the method that lists the shelves: this one wraps an amount of
    /// one currency as the reward of a purchase.
    /// </summary>
    static RewardData Money(Currency currency, int amount) => new() { storeItemType = RewardData.Type.Currency, currency = currency, amount = amount };
}
