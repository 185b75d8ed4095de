namespace Brackenride;

// The paints of the bike that the player sees. The page for upgrades leads through them.
public sealed partial class BikeSelectionUI
{
    List<SingleBikeItemData> _bikeSkinsForCurrentBike = [];
    int _currentSkinIndex;

    public SingleBikeItemData CurrentSkin => _bikeSkinsForCurrentBike[_currentSkinIndex];

    public int CurrentSkinId => CurrentSkin.ItemId;

    public bool IsCurrentSkinOwned => ItemDataManager.Instance.DoesPlayerOwnTheItem(CurrentSkinId, ItemEquipmentSlotBike.Skin);

    /// <summary>As players count levels; -1 when no level brings it.</summary>
    public int GetUnlockLevelForCurrentSkin() => Bikes.BikeDataStorageSO.GetUnlockLevelForSkin(CurrentSkinId, CurrentBike);

    public void SelectNextSkin(bool isNext)
    {
        var count = _bikeSkinsForCurrentBike.Count;
        ShowSkin((_currentSkinIndex + (isNext ? 1 : count - 1)) % count);
    }

    public void SelectSkinWithId(int id)
    {
        if (_bikeSkinsForCurrentBike.FindIndex(s => s.ItemId == id) is >= 0 and var index) ShowSkin(index);
    }

    /// <summary>Back to the paint that the bike wears.</summary>
    public void EquipWornSkin()
    {
        SetAllSkinsToWorn();
        ShowSkin(_currentSkinIndex);
    }

    /// <summary>Paints the bike for good, if the paint is the player's.</summary>
    public void EquipPreviewedSkin()
    {
        if (!IsCurrentSkinOwned) return;
        ItemDataManager.Instance.SetWornBikeItemToSlot(CurrentSkinId, CurrentBike);
        ItemDataManager.Instance.SaveWornBikeItems();
    }

    void SetAllSkinsToWorn()
    {
        var items = ItemDataManager.Instance;
        _bikeSkinsForCurrentBike = items.GetSkinIDsForBike(CurrentBike);
        var worn = items.GetWornSkinForBike(CurrentBike).ItemId;
        _currentSkinIndex = Math.Max(0, _bikeSkinsForCurrentBike.FindIndex(s => s.ItemId == worn));
    }

    void ShowSkin(int index)
    {
        _currentSkinIndex = index;
        GarageBike.Instance?.Show(CurrentSkin.Look);
    }
}
