/*
 * Checks the fixed data of bikes and paint jobs for gaps and contradictions, and the catalogue's
 * sums over it. The catalogue is built in code, without a scene or a player, so what is tested
 * here doesn't depend on saved data. A new bike or skin is covered as soon as it is in the enum or
 * the list.
 */
namespace Brackenride.Tests;

public sealed class BikeCatalogueTests
{
    readonly BikeDataStorageSO _catalogue = Bikes.CreateCatalogue();

    [Fact]
    public void Every_bike_is_complete_and_has_a_place_in_the_garage()
    {
        // Skip(1) leaves out Bike.Null, which stands for no bike.
        foreach (var type in Enum.GetValues<Bike>().Skip(1))
        {
            var bike = _catalogue.GetBikeDataForId((int)type);
            Assert.Equal(type, bike.BikeType);
            // A bike's id is also its index in the catalogue.
            Assert.Equal((int)type, _catalogue.GetBikeIndexFromId((int)type));
            Assert.Equal(_catalogue.DefaultMaxLevels, bike.BikeUpgrades.LastLevel);
            // Both ends lie between 1 and 2, and the maximum is really higher, so there is
            // something to gain in each stat.
            Assert.All(bike.BaseStats.Zip(bike.MaxStats), s => Assert.True(s is { First: >= 1, Second: <= 2 } && s.First < s.Second));
        }
    }

    [Fact]
    public void Paint_jobs_keep_their_numbers_and_every_bike_comes_with_one()
    {
        var skins = Bikes.CreateSkins();
        // Ids are positions in the list, starting at 0 without gaps. A skin put in the middle
        // would shift those behind it.
        Assert.Equal(Enumerable.Range(0, skins.Count), skins.Select(s => s.ItemId));
        // Painted textures are kept under the look's name.
        Assert.Distinct(skins.Select(s => s.Look.Name));
        // A new player owns the first.
        Assert.True(skins[0] is { isDefaultSkin: true, Bike: Bike.DirtBike });
        Assert.All(Enum.GetValues<Bike>().Skip(1), type => Assert.Single(skins, s => s.isDefaultSkin && s.Bike == type));
        // A skin that isn't exclusive has to come with some level above 1. For an exclusive one no
        // such level may be found.
        Assert.All(skins.Where(s => !s.isDefaultSkin), s => Assert.Equal(!s.IsExclusive, _catalogue.GetUnlockLevelForSkin(s.ItemId, s.Bike) > 1));
    }

    [Fact]
    public void Each_upgrade_lifts_one_stat_in_turn_and_the_last_lifts_all()
    {
        var bike = _catalogue.GetBikeDataForId((int)Bike.Trial);

        // From level 0 to 0 nothing is added. Ten levels reach the maximum of every stat.
        Assert.Equal(bike.BaseStats, _catalogue.GetUpgradeModifiersFromLevelToLevel(0, 0, Bike.Trial));
        Assert.Equal(bike.MaxStats, _catalogue.GetUpgradeModifiersFromLevelToLevel(0, 10, Bike.Trial));

        // After three levels three stats have gone a tenth, two tenths and three tenths of their
        // way. With a base of 1 and a maximum of 1.5 that would be 1.05, 1.1 and 1.15. Rotation
        // hasn't had its turn.
        var third = _catalogue.GetUpgradeModifiersFromLevelToLevel(0, 3, Bike.Trial);
        Assert.Equal(Lifted(BikeStats.TopSpeed, 0.1f), third[(int)BikeStats.TopSpeed], 4);
        Assert.Equal(Lifted(BikeStats.Brakes, 0.2f), third[(int)BikeStats.Brakes], 4);
        Assert.Equal(Lifted(BikeStats.Acceleration, 0.3f), third[(int)BikeStats.Acceleration], 4);
        Assert.Equal(bike.BaseStats[(int)BikeStats.Rotation], third[(int)BikeStats.Rotation]);

        // A preview of the third level alone shows what that level adds.
        var preview = _catalogue.GetUpgradeModifiersFromLevelToLevel(2, 3, Bike.Trial);
        Assert.Equal(bike.BaseStats[(int)BikeStats.TopSpeed], preview[(int)BikeStats.TopSpeed]);
        Assert.Equal(third[(int)BikeStats.Acceleration], preview[(int)BikeStats.Acceleration]);

        float Lifted(BikeStats stat, float part) => float.Lerp(bike.BaseStats[(int)stat], bike.MaxStats[(int)stat], part);
    }

    [Fact]
    public void The_garage_goes_round_in_both_directions()
    {
        // The step forward from the last bike leads to the first, and the step back from the first
        // to the last.
        var (first, last) = ((int)Bike.DirtBike, (int)Bikes.All[^1].Type);
        Assert.Equal(first, _catalogue.GetNextBikeInOrderFromId(last));
        Assert.Equal(last, _catalogue.GetNextBikeInOrderFromId(first, isNext: false));
        Assert.Equal((int)Bike.Trial, _catalogue.GetNextBikeInOrderFromId(first));
    }

    [Fact]
    public void A_bike_that_does_not_exist_is_logged_and_replaced_by_the_first()
    {
        using var log = new LogRecorder();
        Assert.Equal(Bike.DirtBike, _catalogue.GetBikeDataForId(77).BikeType);
        Assert.True(log.Has("unknown bike"));
    }

    [Fact]
    public void Prices_in_gems_are_paid_in_coins()
    {
        var bike = _catalogue.GetBikeDataForId((int)Bike.Ombra);
        // A gem counts as 100 coins, the same rate at which gems are paid into the balance.
        Assert.Equal(bike.Price * 100, bike.GetCoinPrice());
    }
}
