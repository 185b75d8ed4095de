/*
 * Keeps the ids of marked items in lists in memory, which LoadAllPlayerData fills through
 * LoadNotifications. Adding or removing a mark picks its list with NewItems, changes it, then
 * calls SaveNotifications.
 */
namespace Brackenride;

// Marks on items that the player hasn't looked at yet.
public sealed partial class ItemDataManager
{
    List<int> _newHelmets = [];
    List<int> _newTorsos = [];

    /// <summary>Shared by all slots below the shoulders, but saved for the legs only.</summary>
    List<int> _newLegs = [];

    public void AddNotificationToItem(ItemEquipmentSlot slot, int id)
    {
        // An id stands in its list once at most: Remove takes out just the first match, so a
        // second copy would keep the mark alive.
        if (ShouldNotificationBeVisibleForItem(slot, id)) return;
        NewItems(slot).Add(id);
        SaveNotifications(slot);
    }

    public void RemoveNotificationFromItem(ItemEquipmentSlot slot, int id)
    {
        if (NewItems(slot).Remove(id)) SaveNotifications(slot);
    }

    public bool ShouldNotificationBeVisibleForItem(ItemEquipmentSlot slot, int id) => NewItems(slot).Contains(id);

    List<int> NewItems(ItemEquipmentSlot slot) => slot switch
    {
        ItemEquipmentSlot.Head => _newHelmets,
        ItemEquipmentSlot.Torso => _newTorsos,
        _ => _newLegs,
    };

    void LoadNotifications(LocalDataManager data)
    {
        // Null becomes an empty list, because the other methods use these without a check.
        _newHelmets = data.NotificationsForHead ?? [];
        _newTorsos = data.NotificationsForTorso ?? [];
        _newLegs = data.NotificationsForLegs ?? [];
    }

    void SaveNotifications(ItemEquipmentSlot slot)
    {
        // Without a LocalDataManager the change lives in memory only.
        if (LocalDataManager.Instance is not { } data) return;
        switch (slot)
        {
            case ItemEquipmentSlot.Head: data.NotificationsForHead = _newHelmets; break;
            case ItemEquipmentSlot.Torso: data.NotificationsForTorso = _newTorsos; break;
            case ItemEquipmentSlot.Legs: data.NotificationsForLegs = _newLegs; break;
        }
    }
}
