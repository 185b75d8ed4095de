/*
 * Checks which bikes a player owns, rides, upgrades and tries out, and how a bike stands in the
 * garage. The constructor builds the ad manager and the player's data in a headless host, and
 * tests then call BikeDataManager directly. Results are read from it and from LocalDataManager,
 * which shows that they are stored. Test drives depend on the ad manager, so some tests remove it
 * or play its part.
 */
namespace Brackenride.Tests;

public sealed class GarageTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly BikeDataManager _garage;
    int _equipped;

    public GarageTests()
    {
        new SceneObject("ads").AddComponent<AdManager>();
        PlayerData.Create();
        // One frame lets the new components start before the garage is used.
        _host.RunFrame();
        _garage = BikeDataManager.Instance;
        _garage.OnNewBikeEquipped += () => _equipped++;
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_new_player_rides_the_first_bike_and_owns_no_other()
    {
        Assert.Equal(Bike.DirtBike, _garage.CurrentBike);
        Assert.Equal([Bike.DirtBike], _garage.GetOwnedBikes().Select(b => b.BikeType));
        Assert.Equal(0, _garage.GetUpgradeLevelForBike(Bike.DirtBike));
    }

    [Fact]
    public void Only_an_unlocked_bike_can_be_ridden()
    {
        _garage.SetCurrentBike(Bike.Monkey);
        // The request for a locked bike is ignored: the old bike stays and no event is raised.
        Assert.Equal((Bike.DirtBike, 0), (_garage.CurrentBike, _equipped));

        var unlocked = new List<bool>();
        _garage.OnBikeUnlocked += unlocked.Add;
        _garage.UnlockBike(Bike.Monkey, shouldEquip: false);
        _garage.UnlockBike(Bike.Monkey);
        _garage.SetCurrentBike(Bike.Monkey);
        _garage.SetCurrentBike(Bike.Monkey);

        Assert.Equal((Bike.Monkey, 2), (_garage.CurrentBike, _equipped));
        // The second unlocking is not announced, as the bike is already owned. It is not stored a
        // second time either.
        Assert.Equal([false], unlocked);
        Assert.Equal([1, 4], LocalDataManager.Instance.PlayerBikes);
    }

    [Fact]
    public void A_saved_bike_that_does_not_exist_becomes_one_that_does()
    {
        PlayerPrefsHelper.CurrentBike = (Bike)99;
        // Reading the current bike also corrects what is saved, so this line has to come before
        // the next.
        Assert.Equal(Bike.Motocross, _garage.CurrentBike);
        Assert.Equal(Bike.Motocross, PlayerPrefsHelper.CurrentBike);
    }

    [Fact]
    public void An_upgrade_raises_the_level_brings_its_paint_and_is_kept()
    {
        // The result is the id of the paint that comes with the new level, or -1 if there is none.
        // The level rises either way.
        Assert.Equal(40, _garage.OnUpgradeBought(Bike.DirtBike));
        Assert.Equal(-1, _garage.OnUpgradeBought(Bike.DirtBike));
        Assert.Equal(10, _garage.OnUpgradeBought(Bike.DirtBike));
        Assert.Equal(3, _garage.GetUpgradeLevelForBike(Bike.DirtBike));

        Assert.Equal(3, LocalDataManager.Instance.BikeUpgradeLevels[(int)Bike.DirtBike]);
        // Paint 0 is the one a new player has. The others follow in the order in which they were
        // won.
        Assert.Equal([0, 40, 10], ItemDataManager.Instance.GetOwnedBikeItems());
    }

    /// <summary>
    /// Rewards count levels from 1 and the garage from 0, so a reward of 3 ends at 2. A bike at 4
    /// keeps its 4, and 99 stops at 10, the last level.
    /// </summary>
    [Theory]
    [InlineData(0, 3, 2)]
    [InlineData(4, 3, 4)]
    [InlineData(0, 99, 10)]
    [InlineData(2, 0, 2)]
    public void A_rewarded_level_never_takes_one_away_and_ends_at_the_last(int before, int reward, int after)
    {
        for (var i = 0; i < before; i++) _garage.OnUpgradeBought(Bike.DirtBike);
        _garage.UpgradeBikeUntilLevel(Bike.DirtBike, reward);
        Assert.Equal(after, _garage.GetUpgradeLevelForBike(Bike.DirtBike));
    }

    [Fact]
    public void A_stored_level_that_no_bike_has_counts_as_the_last()
    {
        LocalDataManager.Instance.BikeUpgradeLevels = new() { [(int)Bike.DirtBike] = 99, [(int)Bike.Monkey] = -5 };
        // The levels are loaded again because they were changed behind the garage's back. 99
        // becomes 10 and -5 becomes 0.
        _garage.LoadUpgradeData();

        Assert.Equal((10, 0), (_garage.GetUpgradeLevelForBike(Bike.DirtBike), _garage.GetUpgradeLevelForBike(Bike.Monkey)));
    }

    [Fact]
    public void A_bike_in_the_garage_comes_to_rest_on_its_wheels_and_stays_there()
    {
        // The box is 1 high and its centre lies at -0.5, so the floor's surface is at height 0.
        new SceneObject("floor").AddComponent<BoxCollider>(static f => (f.Size, f.Center) = (new Vector3(10, 1, 10), new Vector3(0, -0.5f, 0)));
        using var log = new LogRecorder();
        var place = new SceneObject("place").Transform;
        place.Rotation = Rotations.Euler(0, 90, 0);

        var body = _garage.SpawnBikeUnderTransform(place, (int)Bike.Chopper).GetComponentInChildren<BikeController>()!.Transform;
        // 110 frames for the bike to settle. In the next 100 it mustn't move at all, for the
        // positions are compared exactly.
        _host.RunFrames(110);
        var rest = body.Position;
        _host.RunFrames(100);

        Assert.Equal(rest, body.Position);
        Assert.InRange(rest.Y, 0.4f, 0.55f);
        Assert.True(Vectors.Angle(body.Up, Vector3.UnitY) < 5);
        Assert.Empty(log.Errors);
    }

    [Fact]
    public void A_bike_without_parts_for_the_garage_is_said_and_shown_as_it_is()
    {
        // The copy differs from the real bike only in its template, which builds an object without
        // any parts.
        var bare = _garage.GetBikeDataForBike(Bike.Trial) with { BikePrefab = new Template("Bare", static _ => { }) };
        _garage.BikeDataStorageSO = _garage.BikeDataStorageSO with { BikeDataSOsOrdered = [null, bare] };
        using var log = new LogRecorder();
        Assert.Equal("Bare", _garage.SpawnBikeUnderTransform(new SceneObject("Place").Transform, (int)Bike.Trial).Name);
        Assert.Equal(["BIKE IS MISSING MENUBIKEPARTS! 2"], log.Errors);
    }

    /// <summary>
    /// Two ways to have no ad: there is no manager, or there is one that was never initialized.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_test_drive_is_dropped_when_no_ad_can_be_shown(bool hasAdManager)
    {
        if (!hasAdManager) AdManager.Instance!.SceneObject.Destroy();
        // The frame lets the destruction take effect before the ad is asked for.
        _host.RunFrame();
        var failed = 0;
        _garage.OnTestDriveAdFailed += () => failed++;
        _garage.TryToShowTestDriveAd(Bike.Phantom);
        Assert.Equal((1, Bike.Null, Bike.DirtBike), (failed, _garage.GetCurrentTestDriveBike(), _garage.CurrentBike));
    }

    [Fact]
    public void A_test_drive_starts_with_the_end_of_its_ad_and_lasts_until_it_is_ended()
    {
        var ads = AdManager.Instance!;
        ads.IsInitialized = true;

        _garage.TryToShowTestDriveAd(Bike.Phantom);
        Assert.Equal(Bike.DirtBike, _garage.CurrentBike);
        // Plays the part of the finished ad. Until this call the player still has his own bike.
        ads.OnVideoRewardedMainThread();
        Assert.Equal((Bike.Phantom, "i"), (_garage.CurrentBike, _garage.GetCurrenBikeGemRewardIdentifier()));

        _garage.EndTestDrive();
        Assert.Equal((Bike.DirtBike, "w"), (_garage.CurrentBike, _garage.GetCurrenBikeGemRewardIdentifier()));
    }

    [Fact]
    public void The_bike_to_try_out_is_one_of_the_latest()
    {
        var drives = Bikes.CreateTestDrives();
        Assert.Equal(Bike.Trial, drives.GetHighestAvailableTestDrives());

        LevelDataManager.Instance.UnlockAllLevels();
        // Four bikes can be drawn. If they are equally likely, the chance that one is missing
        // after 100 draws is about 4 * 0.75^100, roughly one in a trillion. Sorting makes the
        // order of the draws irrelevant.
        var drawn = Enumerable.Range(0, 100).Select(_ => drives.GetHighestAvailableTestDrives()).Distinct().Order();
        Assert.Equal([Bike.VRod, Bike.Phantom, Bike.Scythe, Bike.Chopper], drawn);
    }
}
