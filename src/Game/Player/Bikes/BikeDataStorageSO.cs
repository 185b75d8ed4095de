namespace Brackenride;

/// <summary>All bikes in the order in which the garage shows them, and what upgrades make of them.</summary>
/// <param name="BikeDataSOsOrdered">The first place is empty. The bike after it stands in for bikes that don't exist.</param>
/// <param name="UpgradeStatCurve">How much of the way to its best a stat has come, by the part of the levels that are done.</param>
public sealed record BikeDataStorageSO(IReadOnlyList<BikeDataSO?> BikeDataSOsOrdered, AnimationCurve UpgradeStatCurve, int DefaultMaxLevels)
{
    static readonly int _stats = Enum.GetValues<BikeStats>().Length;

    IEnumerable<BikeDataSO> AllBikes => BikeDataSOsOrdered.OfType<BikeDataSO>();

    public BikeDataSO GetBikeDataForId(int id)
    {
        foreach (var bike in BikeDataSOsOrdered)
            if (bike?.id == id) return bike;
        Log.Error("unknown bike, returning motocross");
        return BikeDataSOsOrdered[1]!;
    }

    /// <summary>-1 for a bike that the garage doesn't show.</summary>
    public int GetBikeIndexFromId(int id)
    {
        for (var i = 1; i < BikeDataSOsOrdered.Count; i++)
            if (BikeDataSOsOrdered[i]?.id == id) return i;
        return -1;
    }

    public int GetBikeIdFromIndex(int index) => BikeDataSOsOrdered[index]!.id;

    /// <summary>From the last bike it goes on with the first, and back.</summary>
    public int GetNextBikeInOrderFromId(int id, bool isNext = true)
    {
        var last = BikeDataSOsOrdered.Count - 1;
        var index = GetBikeIndexFromId(id) + (isNext ? 1 : -1);
        return GetBikeIdFromIndex(index <= 0 ? last : index > last ? 1 : index);
    }

    public bool CanUpgradeBike(Bike bike) =>
        !LocalDataManager.Instance.BikeUpgradeLevels.TryGetValue((int)bike, out var level) || level < DefaultMaxLevels;

    /// <summary>
    /// The stats after the upgrades of a range of levels. Each level lifts one stat, in turn, and the last one lifts all. What the levels before the
    /// range have lifted counts as not lifted: previews show by this what an upgrade adds.
    /// </summary>
    public float[] GetUpgradeModifiersFromLevelToLevel(int level, int wantedLevel, Bike bike)
    {
        var data = GetBikeDataForId((int)bike);
        float[] stats = [.. data.BaseStats];
        for (var step = level + 1; step <= wantedLevel; step++)
        {
            if (step == data.BikeUpgrades.LastLevel)
            {
                data.MaxStats.CopyTo(stats, 0);
                continue;
            }
            var stat = (step + 1) % _stats;
            stats[stat] = float.Lerp(data.BaseStats[stat], data.MaxStats[stat], UpgradeStatCurve.Evaluate((float)step / DefaultMaxLevels));
        }
        return stats;
    }

    public BikeUpgrades GetBikeUpgradeData(Bike bike) => GetBikeDataForId((int)bike).BikeUpgrades;

    public BikeUpgrade? GetBikeUpgradeForSkinId(int id, Bike bike)
    {
        var upgrades = GetBikeUpgradeData(bike);
        var level = upgrades.LevelOfSkin(id);
        return level < 0 ? null : upgrades.ListOfUpgrades[level];
    }

    /// <summary>The level at which the skin comes, as screens show it, or -1.</summary>
    public int GetUnlockLevelForSkin(int id, Bike bike)
    {
        var level = GetBikeUpgradeData(bike).LevelOfSkin(id);
        return level < 0 ? -1 : level + 1;
    }

    /// <summary>The paint that everybody has from the start.</summary>
    public static int GetDefaultSkinForBike() => 0;

    /// <summary>The upper end of the garage's bars.</summary>
    public float[] GetMaximumValueForEachStat()
    {
        var highest = new float[_stats];
        foreach (var bike in AllBikes)
            for (var i = 0; i < _stats; i++) highest[i] = Math.Max(highest[i], bike.MaxStats[i]);
        return highest;
    }

    /// <summary>The lower end of the garage's bars: a little below the weakest bike, so that every bar shows something.</summary>
    public float[] GetMinimumValueForEachStat()
    {
        var lowest = new float[_stats];
        Array.Fill(lowest, 10);
        foreach (var bike in AllBikes)
            for (var i = 0; i < _stats; i++) lowest[i] = Math.Min(lowest[i], bike.BaseStats[i]);
        for (var i = 0; i < _stats; i++) lowest[i] *= 0.9f;
        return lowest;
    }
}
