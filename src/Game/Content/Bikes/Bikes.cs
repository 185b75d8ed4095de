/*
 * Gathers the recipes in All and turns them into the data for the garage: CreateCatalogue makes
 * the bikes with their upgrades, CreateSkins the paints and CreateTestDrives the trial levels.
 * Recipe properties such as Bramble build a new object on each read, so All holds the one set that
 * these methods and Of share. Being properties, they need no static field of another part of the
 * class to be initialised first.
 */
namespace Brackenride;

/// <summary>All bikes of the game.</summary>
static partial class Bikes
{
    /// <summary>What each upgrade costs, as a multiple of the first.</summary>
    static readonly float[] _upgradePrices = [1, 2, 5, 12, 22, 26, 28, 30, 31, 32];

    /// <summary>In the order in which the garage shows them.</summary>
    public static readonly BikeRecipe[] All =
        [Bramble, Cragfoot, OldMajor, Button, Whiplash, Dragline, Nightjar, Hookbill, Longfork, Eclipse];

    /// <summary>
    /// The leading null moves the bikes up by one, so All[0] stands at index 1.
    /// </summary>
    public static BikeDataStorageSO CreateCatalogue() => new([null, .. All.Select(CreateBike)], AnimationCurve.Linear(0, 0, 1, 1), _upgradePrices.Length);

    /// <summary>
    /// The bike must have a recipe in All; otherwise Find returns null and the exclamation mark
    /// only quiets the compiler.
    /// </summary>
    public static BikeRecipe Of(Bike bike) => Array.Find(All, recipe => recipe.Type == bike)!;

    /// <summary>The paint in which a bike is bought.</summary>
    public static BikeLook StandardLook(Bike bike) => Of(bike).Skins[0].Look;

    public static List<SingleBikeItemData> CreateSkins() =>
        [.. All.SelectMany(bike => bike.Skins.Select(skin => CreateSkin(bike, skin))).OrderBy(static skin => skin.ItemId)];

    /// <summary>
    /// Goes through the enum instead of All, so a type without a recipe gets an entry too, with -1.
    /// </summary>
    public static BikeTestDriveUnlockAtLevel CreateTestDrives() =>
        new([.. Enum.GetValues<Bike>()
            .Select(type => new BikeTestDriveUnlockAtLevel.BikeTestDriveLevel(type, Array.Find(All, b => b.Type == type)?.TestDriveFromLevel ?? -1))]);

    static BikeDataSO CreateBike(BikeRecipe bike) => new()
    {
        BikeType = bike.Type,
        Name = bike.Name,
        CurrencyUsedToUnlock = bike.Currency,
        Price = bike.Price,
        BaseStats = Stats(bike.Base),
        MaxStats = Stats(bike.Best),
        BikePrefab = BikeTemplate.Create(bike.Type),
        BikeUpgrades = new BikeUpgrades([.. Enumerable.Range(0, _upgradePrices.Length + 1).Select(level => CreateUpgrade(bike, level))]),
    };

    static BikeUpgrade CreateUpgrade(BikeRecipe bike, int level)
    {
        // Ten prices make eleven entries, 0 to 10: the last has nothing left to buy and costs 0.
        var price = level < _upgradePrices.Length ? (int)(bike.FirstUpgrade * _upgradePrices[level]) : 0;
        // An entry names the paint earned by buying it, hence the + 1: Bramble's entry 3 costs 100
        // * 12 = 1200 and carries skin 10, whose AtLevel is 4.
        var skin = Array.Find(bike.Skins, s => s.AtLevel == level + 1);
        return new BikeUpgrade(price, skin?.Id ?? -1);
    }

    static SingleBikeItemData CreateSkin(BikeRecipe bike, SkinRecipe skin) => new()
    {
        ItemId = skin.Id,
        Bike = bike.Type,
        DisplayName = skin.Name,
        Look = skin.Look,
        usedExhaustIndex = (int)skin.Flames,
        isDefaultSkin = skin == bike.Skins[0],
        IsExclusive = skin != bike.Skins[0] && skin.AtLevel == 0,
    };

    static float[] Stats(BikeRecipe.Tuning tuning)
    {
        // Indexed by the enum's values, which must therefore run from 0 without gaps.
        var stats = new float[Enum.GetValues<BikeStats>().Length];
        stats[(int)BikeStats.Acceleration] = tuning.Acceleration;
        stats[(int)BikeStats.Rotation] = tuning.Rotation;
        stats[(int)BikeStats.TopSpeed] = tuning.TopSpeed;
        stats[(int)BikeStats.Brakes] = tuning.Brakes;
        return stats;
    }
}
