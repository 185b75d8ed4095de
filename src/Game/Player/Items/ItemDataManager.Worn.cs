namespace Brackenride;

// Trying something on changes what is worn; only a save makes it last.
public sealed partial class ItemDataManager
{
    static readonly int _bikes = Enum.GetValues<Bike>().Length;

    readonly Listeners _wornItemsSaved = new();

    /// <summary>The player wears something else from now on, or may do so.</summary>
    public event Action WornItemsSaved { add => _wornItemsSaved.Add(value); remove => _wornItemsSaved.Remove(value); }

    /// <summary>The worn item of each <see cref="ItemEquipmentSlot"/>.</summary>
    public int[] PlayerWornItems { get; } = new int[_slots];

    /// <summary>The paint of each <see cref="Bike"/>; -1 for the one that it came with.</summary>
    public int[] PlayerWornBikeItems { get; } = [.. Enumerable.Repeat(-1, _bikes)];

    public int[] GetPlayerWornItems() => PlayerWornItems;

    public int[] GetWornBikeItems() => PlayerWornBikeItems;

    public void SetWornItemToSlot(int id, ItemEquipmentSlot slot) => PlayerWornItems[(int)slot] = id;

    /// <summary>Puts something on for good.</summary>
    public void Wear(int id, ItemEquipmentSlot slot)
    {
        SetWornItemToSlot(id, slot);
        SaveWornItems();
    }

    /// <summary>Another rider can't wear what was cut for the other body type: it stays in the wardrobe.</summary>
    public void TakeOffWhatIsNotFor(bool isFemale)
    {
        foreach (var item in GetPlayerWornItemDatas())
            if (!item.Fits(isFemale)) SetWornItemToSlot(0, item.EquipmentSlot);
        SaveWornItems();
    }

    public void SetWornBikeItemToSlot(int id, Bike bike) => PlayerWornBikeItems[(int)bike] = id;

    public void SaveWornItems()
    {
        LocalDataManager.Instance?.PlayerWornItems = PlayerWornItems;
        _wornItemsSaved.Raise();
    }

    public void SaveWornBikeItems() => LocalDataManager.Instance?.PlayerWornBikeItems = PlayerWornBikeItems;

    public int GetItemIdOfCurrentlyWornItemInSlot(ItemEquipmentSlot slot) => PlayerWornItems[(int)slot];

    public SingleItemData[] GetPlayerWornItemDatas() => GetPlayerWornItemDatas(PlayerWornItems);

    /// <summary>What somebody wears, by slot. Nobody wears nothing: without ids it is the first item everywhere.</summary>
    public SingleItemData[] GetPlayerWornItemDatas(int[]? ids)
    {
        if (ids.IsNullOrEmpty()) ids = GetDefaultCharacter();
        return [.. ids.Take(_slots).Select((id, slot) => GetItemDataWithIdForSlot(id, (ItemEquipmentSlot)slot))];
    }

    /// <summary>How a rider looks in somebody's clothes. What was cut for the other body type stays in the wardrobe.</summary>
    public RiderLook Dress(RiderLook rider, int[]? ids)
    {
        foreach (var item in GetPlayerWornItemDatas(ids))
            if (item.Fits(rider.Figure.IsFemale)) rider = item.Wear(rider);
        return rider;
    }

    public SingleBikeItemData GetWornSkinForBike(Bike bike) => GetWornSkinForBike(bike, PlayerWornBikeItems[(int)bike]);

    /// <summary>The paint of a bike that somebody else rides.</summary>
    public SingleBikeItemData GetWornSkinForBike(Bike bike, int id) =>
        GetBikeItemDataWithIdForSlot(id >= 0 ? id : GetDefaultBikeItemForBike(bike), ItemEquipmentSlotBike.Skin, bike);

    public int GetWornSkinIdForBike(Bike bike)
    {
        var id = PlayerWornBikeItems[(int)bike];
        return id >= 0 ? id : GetDefaultBikeItemForBike(bike);
    }

    public static int[] GetDefaultCharacter() => new int[_slots];

    /// <summary>An outfit for somebody who was made up.</summary>
    public int[] DEBUG_GetRandomCharacter() =>
        [.. Enum.GetValues<ItemEquipmentSlot>().Select(ItemDataAllSO.GetRandomItemIDToSlot)];

    void LoadWornItems(LocalDataManager data)
    {
        Take(data.PlayerWornItems, PlayerWornItems);
        Take(data.PlayerWornBikeItems, PlayerWornBikeItems);
        // What only a later version of the game knows is not worn in this one.
        for (var slot = 0; slot < _slots; slot++)
            if ((uint)PlayerWornItems[slot] >= GetAllCharacterItemsInSlot((ItemEquipmentSlot)slot).Count) PlayerWornItems[slot] = 0;
        if (data.PlayerWornBikeItems?.Length > _bikes) Log.Error("Player worn bike item list is too short? this should not be possible");

        static void Take(int[]? saved, int[] worn) => saved.AsSpan(0, Math.Min(saved?.Length ?? 0, worn.Length)).CopyTo(worn);
    }
}
