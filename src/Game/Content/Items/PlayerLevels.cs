namespace Brackenride;

/// <summary>The way from the first to the hundredth player level.</summary>
static class PlayerLevels
{
    /// <summary>They bring the First Light outfit, piece by piece.</summary>
    static readonly (int Level, ItemEquipmentSlot Slot)[] _gifts = [(10, ItemEquipmentSlot.Legs), (20, ItemEquipmentSlot.Torso), (30, ItemEquipmentSlot.Head)];

    public static PlayerLevelDataSO Create()
    {
        var data = new PlayerLevelDataSO
        {
            ExperienceNeedCap = 98000,
            // Who comes to the end of the road has about level 10; until then every few rides bring one.
            ExperienceNeedCurve = AnimationCurve.Straight((2, 0), (10, 800), (11, 18000), (15, 98000)),
        };
        data.CreatePlayerLevelData();
        foreach (var (level, slot) in _gifts)
            data.PlayerLevels[level] = data.PlayerLevels[level] with { ItemReward = slot, IdOfSlotItem = RiderItems.GiftFor(slot) };
        return data;
    }
}
