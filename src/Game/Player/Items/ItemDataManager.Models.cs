namespace Brackenride;

// Clothes by themselves and painted bikes, for whoever puts them into a scene: on a shelf, a podium or a clothes line.
public sealed partial class ItemDataManager
{
    /// <summary>The first of its slot for one that doesn't exist.</summary>
    public Template? GetItemWithIdToSlot(int id, ItemEquipmentSlot slot) => ItemDataAllSO.GetPrefabWithIdToSlot(id, slot);

    public Template GetBikeItemWithIdToSlot(int id, ItemEquipmentSlotBike slot) => ItemDataAllSO.GetBikePrefabWithIdToSlot(id, ItemEquipmentSlotBike.Skin)!;

    /// <summary>What the player wears there.</summary>
    public Template? GetCurrentlySavedItemInSlot(ItemEquipmentSlot slot) => GetItemWithIdToSlot(GetItemIdOfCurrentlyWornItemInSlot(slot), slot);

    /// <summary>All that the player wears, by slot.</summary>
    public Template[] GetAllCharacterItems() => GetAllCharacterItems(PlayerWornItems);

    /// <summary>All that somebody wears; without ids it is the first item everywhere.</summary>
    public Template[] GetAllCharacterItems(int[]? ids) =>
        [.. (ids.IsNullOrEmpty() ? GetDefaultCharacter() : ids).Take(_slots).Select((id, slot) => GetItemWithIdToSlot(id, (ItemEquipmentSlot)slot)!)];

    public Template[] GetDefaultCharacterItems() => GetAllCharacterItems(GetDefaultCharacter());

    /// <param name="ids">By <see cref="ItemEquipmentSlotBike"/>.</param>
    public Template?[] GetAllBikeItems(int[] ids) => [.. ids.Select((id, slot) => ItemDataAllSO.GetBikePrefabWithIdToSlot(id, (ItemEquipmentSlotBike)slot))];
}
