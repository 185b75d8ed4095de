namespace Brackenride;

// Clothes by themselves and painted bikes, for whoever puts them into a scene. What doesn't exist gives way to the first of its list.
public sealed partial class ItemDataAllSO
{
    public Template? GetPrefabWithIdToSlot(int id, ItemEquipmentSlot slot) => Find(GetItemDataForSlot(slot), id)?.ItemPrefab;

    public Template? GetBikePrefabWithIdToSlot(int id, ItemEquipmentSlotBike slot) => Find(GetBikeItemDataForSlot(slot), id)?.ItemPrefab;

    static T? Find<T>(IReadOnlyList<T> items, int id) where T : class
    {
        if (items.Count == 0) return null;
        if (id >= 0 && id < items.Count) return items[id];
        Log.Error("WTF item id: " + id);
        return items[0];
    }
}
