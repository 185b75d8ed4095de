namespace Brackenride;

/// <summary>Knows what the player owns and wears: rider items by slot, and paint jobs by bike.</summary>
public sealed partial class ItemDataManager : Component
{
    /// <summary>Numbers from here on are for trying things out and are never kept.</summary>
    const int FirstDebugId = 10000;

    static readonly int _slots = Enum.GetValues<ItemEquipmentSlot>().Length;

    public ItemDataAllSO ItemDataAllSO = null!;

    /// <summary>Ids in the order in which they were got, by <see cref="ItemEquipmentSlot"/>.</summary>
    readonly List<int>[] _owned = [.. Enumerable.Range(0, _slots).Select(static _ => new List<int>())];

    readonly List<int> _ownedBikeSkins = [];

    public static ItemDataManager Instance { get; private set; } = null!;

    /// <summary>Empty for a slot that doesn't exist.</summary>
    public List<int> GetOwnedItemListForSlot(ItemEquipmentSlot slot)
    {
        if ((uint)slot < _owned.Length) return _owned[(int)slot];
        Log.Error("NO LIST FOR THE GIVEN SLOT: " + slot);
        return [];
    }

    public List<int> GetOwnedBikeItems() => _ownedBikeSkins;

    public void OnItemAddedToInventory(int id, ItemEquipmentSlot slot)
    {
        if (DoesPlayerOwnTheItem(id, slot))
        {
            Log.Info("item was already owned?");
            return;
        }
        if (id >= FirstDebugId) return;
        GetOwnedItemListForSlot(slot).Add(id);
        SaveAllOwnedItems();
    }

    /// <summary>Gives the player a paint job.</summary>
    public void OnItemAddedToInventory(int id)
    {
        if (_ownedBikeSkins.Contains(id)) return;
        _ownedBikeSkins.Add(id);
        SaveAllOwnedItems();
    }

    public bool IsItemOwned(int id, ItemEquipmentSlot slot) => DoesPlayerOwnTheItem(id, slot);

    public bool DoesPlayerOwnTheItem(int id, ItemEquipmentSlot slot) => GetOwnedItemListForSlot(slot).Contains(id);

    public bool DoesPlayerOwnTheItem(int id, ItemEquipmentSlotBike slot) =>
        _ownedBikeSkins.Contains(id) || GetBikeItemDataWithIdForSlot(id, slot).isDefaultSkin;

    /// <summary>Gives a paint job for which the bike's level is high enough.</summary>
    public void UnlockBikeSkinIfShould(int id, Bike bike)
    {
        if (_ownedBikeSkins.Contains(id) || BikeDataManager.Instance is not { } garage) return;
        var level = garage.GetUnlockLevelForBikeSkin(id, bike);
        if (level != -1 && garage.GetUpgradeLevelForBike(bike) >= level) OnItemAddedToInventory(id);
    }

    public List<SingleItemData> GetAllCharacterItemsInSlot(ItemEquipmentSlot slot) => ItemDataAllSO.GetItemDataForSlot(slot);

    public SingleItemData GetItemDataWithIdForSlot(int id, ItemEquipmentSlot slot) => ItemDataAllSO.GetItemDataWithIdInSlot(slot, id);

    /// <summary>A paint job that doesn't exist, or belongs to another bike than the one that is asked for, gives way to that bike's own.</summary>
    public SingleBikeItemData GetBikeItemDataWithIdForSlot(int id, ItemEquipmentSlotBike slot, Bike bike = Bike.Null)
    {
        var skins = ItemDataAllSO.AllBikeSkins;
        var skin = skins[id >= 0 && id < skins.Count ? id : 0];
        return bike == Bike.Null || skin.Bike == bike ? skin : skins[GetDefaultBikeItemForBike(bike)];
    }

    public int GetDefaultBikeItemForBike(Bike bike)
    {
        if (ItemDataAllSO.GetDefaultBikeItemDataForBike(bike) is { } skin) return skin.ItemId;
        Log.Error(bike + " does not have a default skin!");
        return 0;
    }

    /// <summary>The paint jobs that the garage shows for a bike.</summary>
    public List<SingleBikeItemData> GetSkinIDsForBike(Bike bike) => ItemDataAllSO.GetAllSkinsForBikeWithoutExclusive(bike);

    /// <summary>What a collection does for the experience of a ride.</summary>
    public static float GetExpModifierFromCollectedItems() => 1;

    public static (int Amount, Currency Currency) GetPriceForRarity(ItemRarity rarity) => ItemDataAllSO.GetDefaultPriceAccordingToRarity(rarity);

    /// <summary>Forgets what it knows and takes what is saved.</summary>
    public void LoadAllPlayerData()
    {
        if (LocalDataManager.Instance is not { } data) return;

        foreach (var slot in _owned) slot.Clear();
        _ownedBikeSkins.Clear();
        // A new player owns the first item of each slot and the first bike's paint. That is saved only with the next item.
        if (data.PlayerOwnedHeadItems.IsNullOrEmpty())
        {
            foreach (var slot in _owned) slot.Add(0);
            _ownedBikeSkins.Add(BikeDataStorageSO.GetDefaultSkinForBike());
        }
        int[]?[] saved =
        [
            data.PlayerOwnedHeadItems, data.PlayerOwnedChestItems, data.PlayerOwnedBackItems,
            data.PlayerOwnedLegItems, data.PlayerOwnedHandItems, data.PlayerOwnedFeetItems,
        ];
        for (var i = 0; i < _slots; i++) _owned[i].AddRange(saved[i] ?? []);
        _ownedBikeSkins.AddRange(data.PlayerOwnedBikeSkins ?? []);
        LoadWornItems(data);
        LoadNotifications(data);
    }

    public void SaveAllOwnedItems()
    {
        if (LocalDataManager.Instance is not { } data) return;
        data.PlayerOwnedHeadItems = Ids(ItemEquipmentSlot.Head);
        data.PlayerOwnedChestItems = Ids(ItemEquipmentSlot.Torso);
        data.PlayerOwnedBackItems = Ids(ItemEquipmentSlot.Back);
        data.PlayerOwnedLegItems = Ids(ItemEquipmentSlot.Legs);
        data.PlayerOwnedHandItems = Ids(ItemEquipmentSlot.Hands);
        data.PlayerOwnedFeetItems = Ids(ItemEquipmentSlot.Feet);
        data.PlayerOwnedBikeSkins = [.. _ownedBikeSkins];

        int[] Ids(ItemEquipmentSlot slot) => [.. GetOwnedItemListForSlot(slot)];
    }

    protected override void OnCreate()
    {
        Instance = this;
        Statics.ResetWithHost(static () => Instance = null!);
    }

    protected override void OnStart() => LoadAllPlayerData();
}
