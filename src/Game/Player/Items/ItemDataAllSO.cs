namespace Brackenride;

/// <summary>Everything that riders can wear and every paint job. What doesn't exist is logged and replaced by the first of its list.</summary>
public sealed partial class ItemDataAllSO(IEnumerable<SingleItemData> items, IReadOnlyList<SingleBikeItemData> skins)
{
    /// <summary>What counts for the collection, by <see cref="ItemRarity"/>.</summary>
    static readonly int[] _collectorPointsPerRarity = [0, 1, 3, 8, 20];

    static readonly (int Amount, Currency Currency)[] _defaultPrices =
        [(0, Currency.Coins), (500, Currency.Coins), (2500, Currency.Coins), (10000, Currency.Coins), (500, Currency.Gems)];

    readonly List<SingleItemData>[] _items = BySlot(items);

    public IReadOnlyList<SingleBikeItemData> AllBikeSkins { get; } = skins;

    /// <summary>Stands in for items that have no picture.</summary>
    public static Sprite UnknownItem => Icons.Get("unknown-item");

    /// <summary>Empty for a slot that doesn't exist.</summary>
    public List<SingleItemData> GetItemDataForSlot(ItemEquipmentSlot slot)
    {
        if ((uint)slot < _items.Length) return _items[(int)slot];
        Log.Error("Given item does not have a list, please check");
        return [];
    }

    public IReadOnlyList<SingleBikeItemData> GetBikeItemDataForSlot(ItemEquipmentSlotBike slot)
    {
        if (slot == ItemEquipmentSlotBike.Skin) return AllBikeSkins;
        Log.Error($"Given item does not have a list, please check: {slot}");
        return [];
    }

    /// <summary>All that riders of their own taste choose from.</summary>
    public List<SingleItemData> GetAllItemDatas() =>
        [.. GetItemDataForSlot(ItemEquipmentSlot.Head), .. GetItemDataForSlot(ItemEquipmentSlot.Torso), .. GetItemDataForSlot(ItemEquipmentSlot.Legs)];

    public SingleItemData GetItemDataWithIdInSlot(ItemEquipmentSlot slot, int id)
    {
        var items = ItemsOf(slot);
        if (id >= 0 && id < items.Count) return items[id];
        Log.Error($"WTF, slot: {slot} is too short for: {id}");
        return items[0];
    }

    public SingleBikeItemData? GetDefaultBikeItemDataForBike(Bike bike)
    {
        foreach (var skin in AllBikeSkins)
            if (skin.isDefaultSkin && skin.Bike == bike) return skin;
        return null;
    }

    /// <summary>A bike's paint jobs. Exclusive ones are a secret until the player has them.</summary>
    public List<SingleBikeItemData> GetAllSkinsForBikeWithoutExclusive(Bike bike) =>
        [.. AllBikeSkins.Where(s => s.Bike == bike && (!s.IsExclusive || ItemDataManager.Instance?.GetOwnedBikeItems().Contains(s.ItemId) == true))];

    public int GetRandomItemIDToSlot(ItemEquipmentSlot slot) => Chance.Range(0, ItemsOf(slot).Count);

    /// <summary>Items in any order, each at most once, and none that everybody has anyway.</summary>
    public List<SingleItemData> GetRandomItemsWithoutDefaults(int amount)
    {
        var pool = GetAllItemDatas();
        pool.RemoveAll(static i => i.ItemId == 0);
        var drawn = new List<SingleItemData>(amount);
        for (var i = 0; i < amount; i++)
        {
            var index = Chance.Range(0, pool.Count);
            drawn.Add(pool[index]);
            pool.RemoveAt(index);
        }
        return drawn;
    }

    public int GetCollectorPointsForItemInSlot(ItemEquipmentSlot slot, int id)
    {
        var rarity = GetItemDataWithIdInSlot(slot, id).ItemRarity;
        if ((int)rarity < _collectorPointsPerRarity.Length) return GetCollectorPointsForRarity(rarity);
        Log.Error("WTF: RARITY BIGGEN THAN ARRAY");
        return 1;
    }

    public static int GetCollectorPointsForRarity(ItemRarity rarity) => _collectorPointsPerRarity[(int)rarity];

    /// <summary>What a reward pays when there is no item left to give.</summary>
    public static (int Amount, Currency Currency) GetDefaultPriceAccordingToRarity(ItemRarity rarity)
    {
        if ((uint)rarity < _defaultPrices.Length) return _defaultPrices[(int)rarity];
        Log.Error("Unsupported rarity: " + rarity);
        return (0, Currency.Coins);
    }

    /// <summary>For those who can't do without an item.</summary>
    List<SingleItemData> ItemsOf(ItemEquipmentSlot slot) =>
        (uint)slot < _items.Length ? _items[(int)slot] : throw new ArgumentException("fuu fuu " + slot);

    static List<SingleItemData>[] BySlot(IEnumerable<SingleItemData> items)
    {
        var slots = Enum.GetValues<ItemEquipmentSlot>().Select(static _ => new List<SingleItemData>()).ToArray();
        foreach (var item in items.OrderBy(static i => i.ItemId)) slots[(int)item.EquipmentSlot].Add(item);
        return slots;
    }
}
