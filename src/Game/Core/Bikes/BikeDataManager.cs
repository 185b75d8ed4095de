namespace Brackenride;

/// <summary>Knows which bikes the player has, which one is ridden, and how far each is upgraded.</summary>
public sealed class BikeDataManager : Component
{
    public static BikeDataManager? Instance { get; private set; }

    public Bike CurrentBike => Bike.DirtBike;

    public int GetUpgradeLevelForBike(Bike bike) => 0;

    /// <summary>Indexed by <see cref="BikeStats"/>; 1 stands for a bike as it is bought.</summary>
    public float[] GetBikeUpgradeStatModifiersFromLevelToLevel(int startLevel, int endLevel, Bike bike) => [1, 1, 1, 1];

    protected override void OnCreate()
    {
        Instance = this;
        Statics.ResetWithHost(static () => Instance = null);
    }
}
