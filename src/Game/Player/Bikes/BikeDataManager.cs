namespace Brackenride;

/// <summary>Knows which bikes the player has, which one is ridden, and how far each is upgraded.</summary>
public sealed partial class BikeDataManager : Component
{
    /// <summary>One letter for each bike, by its number: levels remember by them which bikes have taken their reward.</summary>
    const string IdentifierString = "qwertyuiopasdfghjklzxcvbnmQWERTYUIOPASDFGHJKLZXCVBNM";

    static readonly int _bikes = Enum.GetValues<Bike>().Length;

    public BikeDataStorageSO BikeDataStorageSO = null!;

    readonly Listeners _onNewBikeEquipped = new();
    readonly Listeners<bool> _onBikeUnlocked = new();

    /// <summary>Levels by the bike's number. A bike that is missing has no upgrades yet.</summary>
    Dictionary<int, int> _bikeUpgrades = [];

    public static BikeDataManager Instance { get; private set; } = null!;

    /// <summary>Always these two. The catalogue has all bikes.</summary>
    public static Bike[] GetBikesInGame => [Bike.Motocross, Bike.RoyalEnfield];

    public Bike CurrentBike => GetCurrentBike();

    /// <summary>The player has chosen a bike, be it the one that was ridden already.</summary>
    public event Action OnNewBikeEquipped { add => _onNewBikeEquipped.Add(value); remove => _onNewBikeEquipped.Remove(value); }

    /// <summary>The player has one bike more. True asks the garage to let the player ride the bike that it shows.</summary>
    public event Action<bool> OnBikeUnlocked { add => _onBikeUnlocked.Add(value); remove => _onBikeUnlocked.Remove(value); }

    /// <summary>A test drive comes before the bike that the player has chosen, except in tournaments.</summary>
    public Bike GetCurrentBike()
    {
        var isTestDrive = IsTestDriveOn && LevelController.Instance is not { IsTournament: true };
        var bike = isTestDrive ? _testDriveBike : PlayerPrefsHelper.CurrentBike;
        if (bike > Bike.Null && (int)bike < _bikes) return bike;
        return PlayerPrefsHelper.CurrentBike = Bike.Motocross;
    }

    public bool IsBikeOpen(Bike bike) => LocalDataManager.Instance.PlayerBikes.Contains((int)bike);

    /// <summary>As far as this version of the game knows them.</summary>
    public List<BikeDataSO> GetOwnedBikes() =>
        [.. LocalDataManager.Instance.PlayerBikes.Where(id => BikeDataStorageSO.GetBikeIndexFromId(id) > 0).Select(BikeDataStorageSO.GetBikeDataForId)];

    public BikeDataSO GetBikeDataForBike(Bike bike) => BikeDataStorageSO.GetBikeDataForId((int)bike);

    public void UnlockBike(Bike bike, bool shouldEquip = true)
    {
        if (IsBikeOpen(bike))
        {
            Log.Info("Bike already owned! " + bike);
            return;
        }
        LocalDataManager.Instance.PlayerBikes = LocalDataManager.Instance.PlayerBikes.CreateNewArrayWithAdditionalElement((int)bike);
        _onBikeUnlocked.Raise(shouldEquip);
    }

    /// <summary>A bike that is still locked is ignored.</summary>
    public void SetCurrentBike(Bike bike)
    {
        if (!IsBikeOpen(bike)) return;
        PlayerPrefsHelper.CurrentBike = bike;
        _onNewBikeEquipped.Raise();
    }

    /// <summary>A bike to look at: it stands on whatever is below the place.</summary>
    public SceneObject SpawnBikeUnderTransform(Transform parent, int id)
    {
        var bike = BikeDataStorageSO.GetBikeDataForId(id).BikePrefab.Instantiate(parent);
        if (bike.GetComponentInChildren<MenuBikeParts>() is { } parts) parts.MakeIntoGarageBike();
        else Log.Error($"BIKE IS MISSING MENUBIKEPARTS! {id}");
        return bike;
    }

    public string GetCurrenBikeGemRewardIdentifier()
    {
        var id = GetBikeDataForBike(GetCurrentBike()).id;
        if (id < IdentifierString.Length) return IdentifierString[id].ToString();
        Log.Error("TOO MANY BIKES FOR IDENTIFIER STRING!");
        return IdentifierString[0].ToString();
    }

    /// <summary>Raises a bike by one level, after it was paid for. Answers the skin that comes with it, or -1.</summary>
    public int OnUpgradeBought(Bike bike)
    {
        var level = GetUpgradeLevelForBike(bike) + 1;
        var skin = GetBikeUpgradeDataForBike(bike).ListOfUpgrades[level].UnlockedSkinID;
        GrantSkin(skin);
        SetBikeLevel(bike, level);
        return skin;
    }

    /// <summary>Raises a bike to a level as screens show it, with all skins on the way. It never takes a level away.</summary>
    public void UpgradeBikeUntilLevel(Bike bike, int toLevel)
    {
        var upgrades = GetBikeUpgradeDataForBike(bike);
        var target = Math.Clamp(toLevel - 1, 0, upgrades.LastLevel);
        _bikeUpgrades[(int)bike] = Math.Max(target, GetUpgradeLevelForBike(bike));
        for (var level = 0; level <= target; level++) GrantSkin(upgrades.ListOfUpgrades[level].UnlockedSkinID);
        SaveBikeUpgrades();
    }

    public void LoadUpgradeData()
    {
        if (LocalDataManager.Instance is { } data) _bikeUpgrades = data.BikeUpgradeLevels;
    }

    public void SetBikeLevelToZero(Bike bike) => SetBikeLevel(bike, 0);

    public void SetBikeLevelToMax(Bike bike) => SetBikeLevel(bike, GetBikeUpgradeDataForBike(bike).LastLevel);

    /// <summary>A stored level that the bike doesn't have, as from another version of the game, counts as the nearest.</summary>
    public int GetUpgradeLevelForBike(Bike bike) =>
        _bikeUpgrades.TryGetValue((int)bike, out var level) ? Math.Clamp(level, 0, GetBikeUpgradeDataForBike(bike).LastLevel) : 0;

    public bool IsBikeAtMaxLevel(Bike bike) => GetUpgradeLevelForBike(bike) >= GetBikeUpgradeDataForBike(bike).LastLevel;

    /// <summary>The level that brings the skin, counted from 0, or -1.</summary>
    public int GetUnlockLevelForBikeSkin(int id, Bike bike) => GetBikeUpgradeDataForBike(bike).LevelOfSkin(id);

    public BikeUpgrades GetBikeUpgradeDataForBike(Bike bike) => BikeDataStorageSO.GetBikeUpgradeData(bike);

    /// <summary>
    /// Indexed by <see cref="BikeStats"/>, from 1 for the low end of a bike's tuning to 2 for the high end. Without a catalogue all are at the low end.
    /// </summary>
    public float[] GetBikeUpgradeStatModifiersFromLevelToLevel(int startLevel, int endLevel, Bike bike) =>
        BikeDataStorageSO?.GetUpgradeModifiersFromLevelToLevel(startLevel, endLevel, bike) ?? [1, 1, 1, 1];

    protected override void OnCreate()
    {
        if (Instance.Exists())
        {
            Log.Error("There are multiple bikedatamanagers!");
            Destroy();
            return;
        }
        Instance = this;
        Statics.ResetWithHost(static () => Instance = null!);
    }

    protected override void OnStart()
    {
        ListenToAds();
        LoadUpgradeData();
    }

    static void GrantSkin(int skin)
    {
        if (skin >= 0) ItemDataManager.Instance?.OnItemAddedToInventory(skin);
    }

    void SetBikeLevel(Bike bike, int level)
    {
        _bikeUpgrades[(int)bike] = level;
        SaveBikeUpgrades();
    }

    void SaveBikeUpgrades() => LocalDataManager.Instance.BikeUpgradeLevels = _bikeUpgrades;
}
