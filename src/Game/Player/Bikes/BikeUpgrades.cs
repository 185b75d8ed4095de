namespace Brackenride;

/// <summary>All upgrades of one bike: the place in the list is the level, which screens show as one more.</summary>
public sealed record BikeUpgrades(IReadOnlyList<BikeUpgrade> ListOfUpgrades)
{
    public int LastLevel => ListOfUpgrades.Count - 1;

    /// <param name="bikeLevel">The level as screens show it.</param>
    public BikeUpgrade? GetBikeUpgradeAtLevel(int bikeLevel)
    {
        if (ListOfUpgrades.Count == 0)
        {
            Log.Error("No upgrades for bike!");
            return null;
        }
        if (bikeLevel >= 1) return ListOfUpgrades[bikeLevel - 1];
        Log.Error($"Your bikeLevel parameter is too low: {bikeLevel} which means {bikeLevel - 1}");
        return ListOfUpgrades[0];
    }

    /// <summary>The level that brings a skin, or -1.</summary>
    public int LevelOfSkin(int skinId)
    {
        for (var level = 0; level < ListOfUpgrades.Count; level++)
            if (ListOfUpgrades[level].UnlockedSkinID == skinId) return level;
        return -1;
    }
}
