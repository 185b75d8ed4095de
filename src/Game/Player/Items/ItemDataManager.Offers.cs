namespace Brackenride;

// What the player is shown and offered, by what is owned and done so far.
public sealed partial class ItemDataManager
{
    /// <summary>The first day of the free items.</summary>
    static readonly DateTime _startDateForNewItems = new(2024, 6, 12);

    /// <summary>A free item stays the same all day, even after it was taken, unless another rider has to wear it; -1 before it is chosen.</summary>
    readonly (int Id, DateTime Day)[] _freeItemIDs = [.. Enumerable.Repeat((-1, default(DateTime)), _slots)];

    /// <summary>All that a body can wear: the worn item first, then owned ones, then what can be had, then what is locked.</summary>
    public List<SingleItemData> GetAllCharacterItemsInSlotSortedByOwnedThenByRarity(ItemEquipmentSlot slot, bool isMale = true)
    {
        var owned = GetOwnedItemListForSlot(slot);
        return [.. GetAllCharacterItemsInSlot(slot)
            .Where(i => i.Fits(isFemale: !isMale))
            .OrderBy(i => i.GetOrderByString(owned, slot), StringComparer.Ordinal)];
    }

    /// <summary>What is still to be had for the player's rider, today's free item first.</summary>
    public List<SingleItemData> GetSlotItemsSortedByRarityWithoutOwned(ItemEquipmentSlot slot)
    {
        var free = DailyGift.Of(slot);
        return [.. UnownedItems(slot)
            .Where(static i => !i.IsExclusive)
            .OrderByDescending(i => i.ItemId == free)
            .ThenByDescending(static i => i.ItemRarity)];
    }

    public List<SingleItemData> GetOwnedSlotItems(ItemEquipmentSlot slot) =>
        [.. GetAllCharacterItemsInSlot(slot).Where(i => DoesPlayerOwnTheItem(i.ItemId, slot)).OrderByDescending(static i => i.ItemRarity)];

    /// <summary>-1 when there is nothing left to give.</summary>
    public int GetDailyFreeItemIDForSlot(ItemEquipmentSlot slot) => GetDailyFreeItemIDForSlot(slot, Clock.Now);

    internal int GetDailyFreeItemIDForSlot(ItemEquipmentSlot slot, DateTime now)
    {
        ref var chosen = ref _freeItemIDs[(int)slot];
        if (chosen.Id >= 0 && chosen.Day == now.Date && FitsPlayer(GetItemDataWithIdForSlot(chosen.Id, slot))) return chosen.Id;

        var candidates = Candidates(static i => i.AdUnlockable) ?? Candidates(static i => i.ItemRarity == ItemRarity.Rare);
        if (candidates is null) return -1;

        // A clock that was set back before the first day must not lead out of the list.
        var day = (now - _startDateForNewItems).Days % candidates.Count;
        chosen = (candidates[day < 0 ? day + candidates.Count : day].ItemId, now.Date);
        return chosen.Id;

        // The first item of a slot is no gift: everybody starts with it.
        List<SingleItemData>? Candidates(Func<SingleItemData, bool> isOffered) =>
            UnownedItems(slot).Where(isOffered).ToList() is [{ ItemId: > 0 }, ..] found ? found : null;
    }

    /// <summary>For rewards; null when the player has all that his rider can wear.</summary>
    public SingleItemData? GetRandonUnOwnedItemWithRarity(ItemRarity rarity)
    {
        var items = ItemDataAllSO.GetAllItemDatas();
        items.RemoveAll(i => i.ItemRarity != rarity || i.IsExclusive || !FitsPlayer(i) || DoesPlayerOwnTheItem(i.ItemId, i.EquipmentSlot));
        return items.Count == 0 ? null : items.GetRandomElement();
    }

    public int GetTotalOwnedCollectorPoints()
    {
        var points = 0;
        foreach (var slot in Enum.GetValues<ItemEquipmentSlot>())
            foreach (var id in GetOwnedItemListForSlot(slot))
                points += ItemDataAllSO.GetCollectorPointsForItemInSlot(slot, id);
        return points;
    }

    public static ItemUnlockRequirementType GetRequirementTypeForItem(int[]? requirements)
    {
        var index = Array.FindIndex(requirements ?? [], static r => r > 0);
        return index < 0 ? ItemUnlockRequirementType.NoRequirement : (ItemUnlockRequirementType)index;
    }

    public static int GetRequirementAmountForItemFromType(int[]? requirements, ItemUnlockRequirementType type) =>
        requirements.IsNullOrEmpty() ? 0 : requirements[(int)type];

    public static int GetRequirementForItem(int[]? requirements) => Array.Find(requirements ?? [], static r => r > 0);

    public static bool IsItemLockedForPlayer(int required, ItemUnlockRequirementType type)
    {
        if (required <= 0 || LocalDataManager.Instance is not { } data) return false;
        switch (type)
        {
            case ItemUnlockRequirementType.ExperienceLevel:
                return data.PlayerLevel < required;
            case ItemUnlockRequirementType.HiddenCollectibles:
                return SecretCollectibleManager.Instance?.SecretCollectiblesCollected < required;
            case ItemUnlockRequirementType.LevelCompleted:
                return LevelDataManager.Instance.GetHighestOpenLevelNumber() < required;
            case ItemUnlockRequirementType.TotalStars:
                Log.Error("Programmer has not yet supported total stars as requirement type");
                return false;
            default:
                Log.Error($"item has requirement type that is not supported: {type} with int {required}");
                return false;
        }
    }

    IEnumerable<SingleItemData> UnownedItems(ItemEquipmentSlot slot) =>
        GetAllCharacterItemsInSlot(slot).Where(i => FitsPlayer(i) && !DoesPlayerOwnTheItem(i.ItemId, slot));

    /// <summary>Nobody wants to buy or win what his rider can't wear.</summary>
    static bool FitsPlayer(SingleItemData item) => item.Fits(RiderTemplates.OwnLookOf(RiderTemplates.Chosen).Figure.IsFemale);
}
