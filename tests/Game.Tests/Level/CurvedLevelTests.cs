/*
 * Checks the bends of one level against its recipe: the path in the built scene, ride times at
 * several frame rates, the ground under the wheels, and the way from route to world and back. The
 * shared course comes from riding the recipe, and its Route and Decks supply the expected values,
 * while the scene tests each open a TestGame of their own for the measured ones. The last two
 * tests do without a scene and build their own Route or Course.
 */
namespace Brackenride.Tests;

/// <summary>On levels that turn, recipe, track, path and country have to agree on where the level runs.</summary>
public sealed class CurvedLevelTests
{
    const int TheBend = 3;

    static readonly Course _course = Levels.Find(TheBend)!.Ride();

    [Fact]
    public void The_path_that_the_bike_keeps_to_runs_where_the_recipe_turned()
    {
        using var game = TestGame.Level(TheBend);
        var goal = game.Path.Goal!.Transform.Position;
        // The loop has no end condition: it walks the route in steps of 2.3 m until a sample lies
        // less than 3 m from the goal, with the goal's height left out because the samples lie at
        // height 0.
        for (var along = _course.Start.Z; ; along += 2.3f)
        {
            var expected = _course.Route.ToWorld(new Vector3(0, 0, along));
            if (Vector3.Distance(expected, goal with { Y = 0 }) < 3) break;
            var place = game.Path.GetPathPosition(expected);
            Assert.InRange(Vector3.Distance(expected, place.Position), 0, 0.05f);
            Assert.InRange(Helpers.AngleDifference(_course.Route.HeadingAt(along), place.Angle), 0, 0.5f);
        }
        // On a straight level the comparisons above would hold too and say nothing about turns.
        Assert.True(_course.Route.IsCurved);
    }

    [Fact]
    public void A_ride_round_the_turns_takes_the_same_time_at_every_frame_rate()
    {
        // A hair may decide which way a rider takes a ramp: only many of them tell what the turns cost.
        const int riders = 5;
        var usual = TimeAt(50);
        // Compares averages of five riders, with 2 % to spare: at a usual time of 40 s, 0.8 s
        // either way.
        foreach (var framesPerSecond in (int[])[15, 144]) Assert.Equal(usual, TimeAt(framesPerSecond), 0.02f * usual);

        static float TimeAt(int framesPerSecond) => Enumerable.Range(1, riders).Average(rider =>
        {
            using var game = TestGame.RiddenLevel(TheBend, RiderStyle.Safe.Other(rider));
            // Stops after 60 s of game time at the latest, which is 900 frames at 15 per second; a
            // run that isn't over by then fails in the next line.
            for (var i = 0; i < framesPerSecond * 60 && game.Run.GameState != GameState.GameOver; i++) FrameLoop.RunFrame(1f / framesPerSecond, draw: false);
            Assert.Equal(GameState.GameOver, game.Run.GameState);
            return game.Run.GameTime;
        });
    }

    [Fact]
    public void Wheels_find_the_deck_all_the_way_round_the_turns_without_a_gap_or_a_step()
    {
        using var game = TestGame.Level(TheBend);
        foreach (var deck in _course.Decks)
            for (var along = deck.Start.Z + 0.05f; along < deck.End.Z - 0.05f; along += 0.11f)
            {
                var height = deck.HeightAt(along);
                var from = _course.Route.ToWorld(new Vector3(0, height + 1, along));
                // The ray starts 1 m above the expected height and is 2 m long, so it also hits a
                // deck that lies up to 1 m too low, which the range below then reports.
                Assert.True(PhysicsWorld.Raycast(from, -Vector3.UnitY, 2, out var hit, Wheel.GroundLayers), $"No deck at {along}.");
                Assert.InRange(hit.Point.Y, height - 0.03f, height + 0.03f);
            }
    }

    [Fact]
    public void A_place_beside_the_track_is_found_again_on_the_map()
    {
        var route = new Route();
        route.Turn(20, angle: -200, radius: 30);
        route.Turn(140, angle: 90, radius: 15);

        // The offsets of 6 m and 5 m stay below the smaller radius of 15 m, so no place reaches
        // the centre of a turn, where different stretches of the route would meet in one point.
        for (var along = -10f; along < 200; along += 3.7f)
            foreach (var aside in (float[])[-6, 0, 5])
            {
                var place = route.ToWorld(new Vector3(aside, 0, along));
                var found = route.Find(place.X, place.Z);
                Assert.Equal(aside, found.Aside, 0.01f);
                Assert.Equal(along, found.Along, 0.01f);
            }
    }

    [Fact]
    public void A_turn_that_can_t_be_ridden_is_refused_where_the_level_asks_for_it()
    {
        Assert.Throws<ArgumentException>(static () => new Course(TrackSupport.Trestles).TurnLeft(angle: 90, radius: 5));
        Assert.Throws<ArgumentException>(static () => new Course(TrackSupport.Trestles)
            .TurnLeft(angle: 90, radius: 50).Flat(20).TurnRight(angle: 40, radius: 20));
        Assert.Throws<ArgumentException>(static () => new Course(TrackSupport.Trestles).TurnLeft(angle: 90, radius: 50).Flat(20).Finish());
    }
}
