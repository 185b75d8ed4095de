/*
 * Checks the shape of the ground around the tracks: what the camera sees past, where lakes, sea
 * and mountains lie, and what things come to rest on. LandscapeOf builds a landscape from a
 * level's course alone, with a plain LandForm. Two tests run the game as well and compare its
 * physics with a landscape built separately. That works because the same level number gives the
 * same land, which a test here also checks.
 */
namespace Brackenride.Tests;

public sealed class LandscapeTests
{
    public static TheoryData<int> AllLevels => [.. Levels.All.Select(static level => level.Number)];

    [Theory]
    [MemberData(nameof(AllLevels))]
    public void Between_the_camera_and_the_bike_the_ground_stays_below_the_track(int level)
    {
        var (land, line) = LandscapeOf(level);

        for (var along = land.Start; along < land.End; along += 1.3f)
            for (var aside = 0f; aside <= 12; aside += 1.5f)
                Assert.True(land.Beside(aside, along).Y < line.At(along) + 0.5f, $"The ground stands high {aside} m beside the track at {along} m.");
    }

    [Fact]
    public void Legs_find_the_ground_where_the_level_says_it_is()
    {
        var (land, line) = LandscapeOf(0);

        // Level 0 runs straight, so z serves as the distance along the track and x as the distance
        // aside. In a bend the two would have to be converted.
        for (var z = land.Start; z < land.End; z += 0.7f)
            foreach (var x in (float[])[-1.5f, 0, 1.5f])
                Assert.Equal(line.At(z), land.HeightAt(x, z), 0.03f);
    }

    [Fact]
    public void A_lake_lies_in_a_hollow_that_holds_it()
    {
        var (land, _) = LandscapeOf(0);

        foreach (var lake in land.Lakes)
        {
            // The middle of the lake is more than a metre deep, and each point of the shore rises
            // above the water. Shore points are flat, so their Y is the world's z.
            Assert.True(land.HeightAt(lake.Center.X, lake.Center.Z) < lake.Center.Y - 1);
            Assert.All(lake.Shore(), place => Assert.True(land.HeightAt(place.X, place.Y) > lake.Center.Y, $"The water hangs over at {place}."));
        }
    }

    [Fact]
    public void A_level_always_lies_in_the_same_country_and_each_in_its_own()
    {
        // Boils a landscape down to one number: 40 heights on a slanting line from (-12, 0) to
        // (-207, 156). Course and ground line are shared below, so only the level number can make
        // the sums differ.
        static float Heights(Landscape land) => Enumerable.Range(0, 40).Sum(i => land.HeightAt(-12 - i * 5, i * 4));

        var course = Levels.All[0].Ride();
        var line = new GroundLine(course);

        Assert.Equal(Heights(new Landscape(line, course, new LandForm(), 3)), Heights(new Landscape(line, course, new LandForm(), 3)));
        Assert.NotEqual(Heights(new Landscape(line, course, new LandForm(), 3)), Heights(new Landscape(line, course, new LandForm(), 4)));
    }

    [Fact]
    public void What_falls_off_the_track_comes_to_rest_on_the_ground()
    {
        using var game = TestGame.Level(0);
        var crate = new SceneObject("crate");
        crate.Transform.Position = new Vector3(3.5f, 2, 20);
        crate.AddComponent<BoxCollider>(c => c.Size = new Vector3(0.6f));
        crate.AddComponent<Rigidbody>(b => b.Mass = 10);

        game.RunFor(4);

        var (land, _) = LandscapeOf(0);
        var place = crate.Transform.Position;
        // The position is the crate's middle, and the crate is 0.6 high, so at rest it lies 0.3
        // above the ground.
        Assert.Equal(land.HeightAt(place.X, place.Z) + 0.3f, place.Y, 0.15f);
        // The ray starts inside the crate and looks for the terrain layer only, so the crate
        // itself does not stop it.
        Assert.True(PhysicsWorld.Raycast(place, -Vector3.UnitY, 1, out var ground, 1 << Layers.Terrain));
        Assert.Equal("terrain", ground.SceneObject.Tag);
    }

    [Fact]
    public void Plants_beside_a_track_of_earth_stand_on_it()
    {
        const int offTheBoards = 302;
        using var game = TestGame.Level(offTheBoards);
        var (land, _) = LandscapeOf(offTheBoards);

        for (var along = 13f; along < 70; along += 3)
            foreach (var aside in (float[])[-3, 2.5f, 4])
            {
                // Distances aside and along are used directly as x and z, which is right only
                // while the track runs straight along z.
                Assert.True(PhysicsWorld.Raycast(new Vector3(aside, 30, along), -Vector3.UnitY, 60, out var hit, 1 << Layers.Terrain),
                    $"No ground {aside} m beside the track at {along} m.");
                // The ray starts at a height of 30, so 30 less its length is the height of the
                // ground it met. A length of 28.5 and a top of 1.4 leave 0.1, which passes. Above
                // zero, the plants stand too low.
                var apart = 30 - hit.Distance - land.Top(aside, along).Y;
                Assert.True(MathF.Abs(apart) < 0.3f, $"Plants {aside} m beside the track at {along} m stand {apart:0.0} m too low.");
            }
    }

    [Fact]
    public void Mountains_stand_in_the_sea_however_far_down_a_level_leads()
    {
        const int canyon = 227;
        var (course, country) = (Levels.Find(canyon)!.Ride(), Countries.Of(Theme.Mediterranean));
        var land = new Landscape(new GroundLine(course), course, country.Land, canyon);
        var ridges = new RidgeBuilder(land, country, seed: 1, isLow: true);

        // With up at 0 this is the foot of the range, which the sea has to cover. Without a sea
        // level the comparison with null is false, and the test fails too.
        for (var range = 0; range < ridges.Count; range++)
            Assert.True(ridges.PointAt(range, along: 0.5f, up: 0).Y < land.SeaLevel, $"Range {range} hangs in the air.");
    }

    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    [InlineData(230)]
    public void In_front_of_a_track_that_turns_no_slope_is_steeper_than_a_bank(int level)
    {
        const float steepest = 1.3f;
        var (land, _) = LandscapeOf(level);

        // Compares heights 0.2 m apart: at a slope of 1.3 they may differ by less than 0.26 m,
        // whether the ground rises or falls.
        for (var along = land.Start; along < land.End; along += 0.5f)
            for (var aside = 2f; aside < 16; aside++)
                Assert.True(MathF.Abs(land.Beside(aside, along).Y - land.Beside(aside + 0.2f, along).Y) < 0.2f * steepest,
                    $"A cliff stands {aside} m beside the track at {along} m.");
    }

    static (Landscape Land, GroundLine Line) LandscapeOf(int level)
    {
        var course = Levels.Find(level)!.Ride();
        var line = new GroundLine(course);
        return (new Landscape(line, course, new LandForm(), level), line);
    }
}
