namespace Brackenride;

/// <summary>The way from the first to the hundredth player level.</summary>
static class PlayerLevels
{
    const int Levels = 100;
    const int First = 2000;
    const int Most = 100000;

    /// <summary>Who comes to the end of the road has about this level; until then every few rides bring one.</summary>
    const int LastOfTheRoad = 10;

    /// <summary>They bring the First Light outfit, piece by piece.</summary>
    static readonly Dictionary<int, ItemEquipmentSlot> _gifts = new()
        { [10] = ItemEquipmentSlot.Legs, [20] = ItemEquipmentSlot.Torso, [30] = ItemEquipmentSlot.Head };

    public static PlayerLevelDataSO Create() => new([.. Enumerable.Range(0, Levels).Select(CreateLevel)]) { ExperienceNeedCap = Most - First };

    static PlayerLevelDataSO.PlayerLevelInfo CreateLevel(int level)
    {
        var experience = level <= LastOfTheRoad ? First + 100 * Math.Max(0, level - 2) : Math.Min(Most, 20000 * (level - LastOfTheRoad));
        return _gifts.TryGetValue(level, out var slot) ? new(experience, slot, RiderItems.GiftFor(slot)) : new(experience);
    }
}
