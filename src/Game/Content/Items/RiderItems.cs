namespace Brackenride;

/// <summary>All that riders can wear. Players' files know an item by its place in its list: new ones go to the end.</summary>
static partial class RiderItems
{
    const string LanternOutfit = "Lantern Walk";

    /// <summary>Coins, by <see cref="ItemRarity"/>; the items that everybody has aren't sold.</summary>
    static readonly int[] _usualPrices = [-1, 250, 1500, 12000, 50000];

    public static IEnumerable<SingleItemData> All =>
    [
        .. Create(ItemEquipmentSlot.Head, Helmets),
        .. Create(ItemEquipmentSlot.Torso, Jerseys),
        .. Create(ItemEquipmentSlot.Back, [OwnClothes("Nothing")]),
        .. Create(ItemEquipmentSlot.Legs, Trousers),
        .. Create(ItemEquipmentSlot.Hands, [OwnClothes("Work Gloves")]),
        .. Create(ItemEquipmentSlot.Feet, [OwnClothes("Plated Boots")]),
    ];

    /// <summary>Given at the lunar new year, from head to foot.</summary>
    public static IEnumerable<SingleItemData> NewYearGifts => All.Where(static i => i.ItemName == LanternOutfit);

    /// <summary>The item of a slot that money can't buy.</summary>
    public static int GiftFor(ItemEquipmentSlot slot) => All.First(i => i.EquipmentSlot == slot && i.IsExclusive).ItemId;

    /// <summary>What a rider comes with: each has their own.</summary>
    static ItemRecipe OwnClothes(string name) => new(name, ItemRarity.Default, static rider => rider);

    static IEnumerable<SingleItemData> Create(ItemEquipmentSlot slot, ItemRecipe[] recipes) => recipes.Select((recipe, id) => new SingleItemData
    {
        ItemId = id,
        ItemName = recipe.Name,
        EquipmentSlot = slot,
        Wear = recipe.Wear,
        ItemRarity = recipe.Rarity,
        ItemPrice = recipe.PriceInGems > 0 ? Amounts((int)Currency.Gems, recipe.PriceInGems, 4)
            : Amounts((int)Currency.Coins, recipe.Price > 0 ? recipe.Price : _usualPrices[(int)recipe.Rarity], 4),
        UnlockRequirements = Amounts((int)recipe.Needs.What, recipe.Needs.HowMuch, 5),
        ItemExclusivity = recipe.For,
        ItemSize = recipe.Size,
        AdUnlockable = recipe.ForAnAd,
        IsExclusive = recipe.IsGift,
    });

    static int[] Amounts(int place, int amount, int length)
    {
        var amounts = new int[length];
        amounts[place] = amount;
        return amounts;
    }
}
