namespace Brackenride;

public sealed partial class LocalDataManager
{
    /// <summary>Numbers of the unlocked bikes, in the order in which they were unlocked.</summary>
    public int[] PlayerBikes { get => GetData<int[]>("dghrghrfh", [(int)Bike.DirtBike]); set => SaveData(value, "dghrghrfh"); }

    /// <summary>By the bike's number.</summary>
    public Dictionary<int, int> BikeUpgradeLevels { get => GetData<Dictionary<int, int>>("BikeUpgradeLevels", []); set =>
        SaveData(value, "BikeUpgradeLevels"); }

    // Owned items by slot: absent as long as the player has never got any.

    public int[]? PlayerOwnedHeadItems { get => GetData<int[]?>("PlayerOwnedHeadItems", null); set => SaveData(value, "PlayerOwnedHeadItems"); }

    public int[]? PlayerOwnedChestItems { get => GetData<int[]?>("PlayerOwnedChestItems", null); set => SaveData(value, "PlayerOwnedChestItems"); }

    public int[]? PlayerOwnedBackItems { get => GetData<int[]?>("PlayerOwnedBackItems", null); set => SaveData(value, "PlayerOwnedBackItems"); }

    public int[]? PlayerOwnedLegItems { get => GetData<int[]?>("PlayerOwnedLegItems", null); set => SaveData(value, "PlayerOwnedLegItems"); }

    public int[]? PlayerOwnedHandItems { get => GetData<int[]?>("PlayerOwnedHandItems", null); set => SaveData(value, "PlayerOwnedHandItems"); }

    public int[]? PlayerOwnedFeetItems { get => GetData<int[]?>("PlayerOwnedFeetItems", null); set => SaveData(value, "PlayerOwnedFeetItems"); }

    public int[]? PlayerOwnedBikeSkins { get => GetData<int[]?>("PlayerOwnedBikeSkins", null); set => SaveData(value, "PlayerOwnedBikeSkins"); }

    public int[]? PlayerWornItems { get => GetData<int[]?>("PlayerWornItems", null); set => SaveData(value, "PlayerWornItems"); }

    public int[]? PlayerWornBikeItems { get => GetData<int[]?>("PlayerWornBikeItems", null); set => SaveData(value, "PlayerWornBikeItems"); }

    /// <summary>Boxes that the player has won and not opened yet, in the order in which he got them.</summary>
    public BoxRarity[] UnopenedBoxes { get => GetData<BoxRarity[]>("UnopenedBoxes", []); set => SaveData(value, "UnopenedBoxes"); }

    // Items that are still marked as new.

    public List<int>? NotificationsForHead { get => GetData<List<int>?>("NotificationsForHead", null); set => SaveData(value, "NotificationsForHead"); }

    public List<int>? NotificationsForTorso { get => GetData<List<int>?>("NotificationsForTorso", null); set => SaveData(value, "NotificationsForTorso"); }

    public List<int>? NotificationsForLegs { get => GetData<List<int>?>("NotificationsForLegs", null); set => SaveData(value, "NotificationsForLegs"); }
}
