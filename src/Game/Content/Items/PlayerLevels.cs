namespace Brackenride;

/// <summary>The way from the first to the hundredth player level.</summary>
static class PlayerLevels
{
    const int Levels = 100;
    const int First = 2000;
    const int Most = 20000;

    /// <summary>From here on every level asks for the most.</summary>
    const int SteadyFrom = 25;

    /// <summary>They bring the First Light outfit, piece by piece.</summary>
    static readonly Dictionary<int, ItemEquipmentSlot> _gifts = new() { [10] = ItemEquipmentSlot.Legs, [20] = ItemEquipmentSlot.Torso, [30] = ItemEquipmentSlot.Head };

    public static PlayerLevelDataSO Create() => new([.. Enumerable.Range(0, Levels).Select(CreateLevel)]);

    static PlayerLevelDataSO.PlayerLevelInfo CreateLevel(int level)
    {
        var experience = (int)Math.Round(float.Lerp(First, Most, Math.Clamp((level - 2) / (SteadyFrom - 2f), 0, 1)) / 100) * 100;
        return _gifts.TryGetValue(level, out var slot) ? new(experience, slot, RiderItems.GiftFor(slot)) : new(experience);
    }
}
