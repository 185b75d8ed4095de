namespace Brackenride;

/// <summary>All that the player can wear in one place of his body, as far as he may know of it.</summary>
public sealed class CustomizeCharacterItemListController : Component
{
    public OSVLayoutModule osvLayout = null!;

    /// <summary>With a <see cref="CharacterItemElementUI"/>.</summary>
    internal Template Element = null!;

    /// <summary>Hears that the list is there, after its slot was chosen.</summary>
    internal Action<OSVElement>? Ready;

    List<SingleItemData> _items = [];
    OSVEngine? _osv;
    ItemEquipmentSlot _slot;
    bool _isMale;

    public bool IsInitialized => _osv is not null;

    public bool IsReady => _osv is { IsInitialized: true };

    /// <summary>What is worn comes first, then what the player has, then what he can buy, then what he has to earn.</summary>
    /// <param name="isMale">Whether the rider is: some things are cut for one body only.</param>
    public void SetItemType(ItemEquipmentSlot slot, bool isMale)
    {
        var items = ItemDataManager.Instance;
        (_slot, _isMale) = (slot, isMale);
        _items = items.GetAllCharacterItemsInSlotSortedByOwnedThenByRarity(slot, isMale);
        // Gifts are a secret until the player has them.
        _items.RemoveAll(i => i.IsExclusive && !items.DoesPlayerOwnTheItem(i.ItemId, slot));
        _osv?.Dispose();
        _osv = new OSVEngine(osvLayout, _items.Count, Element, GetData, () => Ready?.Invoke(_osv!.GetOSVElementByIndex(0)!));
    }

    public SingleItemData GetData(int index) => _items[index];

    /// <summary>Something was bought or put on, or somebody else wears it: all that still fits stays in its place.</summary>
    public void Refresh(bool isMale)
    {
        if (isMale != _isMale)
        {
            SetItemType(_slot, isMale);
            return;
        }
        for (var i = 0; i < _items.Count; i++) _osv?.UpdateContentData(i, _items[i]);
    }

    protected override void OnDisable()
    {
        _osv?.Dispose();
        _osv = null;
    }
}
