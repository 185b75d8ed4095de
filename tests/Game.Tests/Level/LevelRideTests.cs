/*
 * Rides the levels from start to goal and checks that they can be won, that their stars and money
 * boxes fit the catalogue, and what happens at the goal. Two kinds of ride are used:
 * TestGame.RiddenLevel brings a scripted rider, while TestGame.Level leaves the keys to the test.
 * RideCarefully serves the tests that need a clean ride and sums it up as a CarefulRide. The tests
 * that take a level number run once for each level in their list.
 */
using InputType = Brackenride.InputManager.InputType;

namespace Brackenride.Tests;

public sealed class LevelRideTests
{
    public static TheoryData<int> AllLevels => [.. Levels.All.Select(static l => l.Number)];

    /// <summary>
    /// OrderNumber counts from 0, so 9 is the tenth level. Entries with missions are left out.
    /// </summary>
    public static TheoryData<int> LaterLevels =>
        [.. LevelDataBaker.GetLevelDataFromJson().Where(static l => l is { OrderNumber: >= 9, Missions: null }).Select(static l => l.ID)];

    [Theory]
    [MemberData(nameof(AllLevels))]
    public void Every_level_can_be_ridden_without_a_fall_and_its_stars_fit_the_ride(int number)
    {
        // FitsStars also decides whether the first ride is good enough; if it isn't, RideCarefully
        // looks at four more.
        var ride = RideCarefully(number, FitsStars);

        Assert.True(ride.IsClean, ride.Story);
        // Three stars ask for a clean and quick ride. Where the track has changed, the times in the catalogue have to follow.
        Assert.True(FitsStars(ride),
            $"The safe ride takes {ride.Time:0.0} s: {ride.Time * 0.95f:0.0} s would be right for three stars, {ride.Time * 1.25f:0.0} s for two.");

        // For a ride of 40 s the three-star time has to lie between 34 s and 42 s. A ride with a
        // fall has 0 stars and fails at the first condition.
        static bool FitsStars(CarefulRide ride) => ride.Stars >= 2 && ride.TimeFor3Stars / ride.Time is > 0.85f and < 1.05f;
    }

    [Theory]
    [MemberData(nameof(AllLevels))]
    public void Somebody_in_a_hurry_wins_three_stars(int number)
    {
        var times = new List<float>();
        // Rider 0 is the plain fast style, the others are variations of it. The first to win three
        // stars ends the test; those who miss the goal are passed over, and the remaining times
        // serve the message.
        for (var rider = 0; rider < 12; rider++)
        {
            using var game = TestGame.RiddenLevel(number, rider == 0 ? RiderStyle.Fast : RiderStyle.Fast.Other(rider));
            if (!game.TryRideToGoal()) continue;
            if (game.Run.GetStarsGot() == 3) return;
            times.Add(game.Run.GameTime);
        }
        Assert.Fail($"The best of them takes {times.Min():0.00} s.");
    }

    /// <summary>First Gas brings all stars. In Small Gaps and The Bend nobody who has just begun is thrown off.</summary>
    [Theory]
    [InlineData(85, 3)]
    [InlineData(2, 2)]
    [InlineData(3, 2)]
    public void Beginners_get_through_by_holding_the_gas(int number, int stars)
    {
        using var game = TestGame.Level(number);
        game.RunFor(1.5f);
        game.Hold(InputType.moveGas);

        Assert.True(game.TryRideToGoal());

        Assert.Equal(0, game.Run.FallsInLevel);
        Assert.InRange(game.Run.GetStarsGot(), stars, 3);
    }

    /// <summary>The tenth on the map and all behind it, bonus levels too. Where a flight ends is luck now and then: nobody has it twice.</summary>
    [Theory]
    [MemberData(nameof(LaterLevels))]
    public void From_the_tenth_level_on_holding_the_gas_is_not_enough(int number)
    {
        // The second ride, which sets off half a second later, takes place only if the first one
        // wins. The level fails the test when both do.
        Assert.False(Wins(waiting: 0) && Wins(waiting: 0.5f));

        bool Wins(float waiting)
        {
            using var game = TestGame.Level(number);
            game.RunFor(1.5f + waiting);
            game.Hold(InputType.moveGas);
            return game.TryRideToGoal();
        }
    }

    /// <summary>Harbour Lifts and Blink, whose decks move by themselves.</summary>
    [Theory]
    [InlineData(25)]
    [InlineData(223)]
    public void Decks_that_move_let_a_rider_pass_whenever_he_comes(int number)
    {
        // The bike takes a second and a half to come to rest at the start.
        for (var late = 1.5f; late < 5; late += 0.7f)
        {
            // Any clean ride will do here, whatever its stars, so the first one is taken if it has
            // no fall.
            var ride = RideCarefully(number, static r => r.IsClean, late);
            Assert.True(ride.IsClean, $"{late} s late:\n{ride.Story}");
        }
    }

    [Theory]
    [MemberData(nameof(AllLevels))]
    public void Every_level_hides_as_many_money_boxes_as_the_catalogue_promises(int number)
    {
        using var game = TestGame.Level(number);

        var hidden = Scenes.FindAll<SecretCollectible>(includeInactive: true).Select(static c => c.Index).Order();

        // The indexes have to run from 0 without a gap or a double: three promised boxes must be
        // 0, 1 and 2.
        Assert.Equal(Enumerable.Range(0, LevelDataManager.Instance.GetAmountOfSecretCollectiblesInLevel(number)), hidden);
    }

    /// <summary>
    /// Nothing is compared here: the test depends on Levels.Get throwing for a number that it can't
    /// accept.
    /// </summary>
    [Fact]
    public void No_two_levels_share_a_number() => Assert.All(Levels.All, static level => Levels.Get(level.Number));

    [Fact]
    public void The_same_keys_give_the_same_ride_to_the_last_bit()
    {
        // Compares without tolerance, so a difference in a single number of the final state fails.
        Assert.Equal(Ride(), Ride());

        static (float, Vector3, Vector3, Quaternion) Ride()
        {
            using var game = TestGame.RiddenLevel(0);
            game.RideToGoal();
            return (game.Run.GameTime, game.Bike.Position, game.Bike.Velocity, game.Bike.Transform.Rotation);
        }
    }

    [Fact]
    public void A_rider_who_only_holds_the_throttle_reaches_the_first_checkpoint()
    {
        using var game = TestGame.Level(0);

        game.Hold(InputType.moveGas);

        game.RunUntil(() => game.Run.checkPointReachedCount == 1, seconds: 20);
    }

    [Fact]
    public void The_goal_watches_the_rider_and_a_restart_there_is_the_only_one()
    {
        using var game = TestGame.RiddenLevel(0);
        game.RideToGoal();
        var rider = game.Bike.GetComponent<DriverAnimations>()!.RagdollTransform;
        game.RunFor(0.1f);
        Assert.Same(rider, CameraController.Instance!.GetComponent<CameraBrain>()!.ActiveVirtualCamera!.LookAt);

        game.Press(InputType.restart);
        // The new bike has to be there before it is remembered. If a second restart followed
        // within the next 5 s, it would put another object in its place.
        game.RunUntil(() => game.Run.PlayerBike is not null, seconds: 1);
        var bike = game.Bike;
        game.RunFor(5);

        Assert.Same(bike, game.Run.PlayerBike);
    }

    [Fact]
    public void Nobody_goes_back_to_a_checkpoint_from_the_goal()
    {
        using var game = TestGame.RiddenLevel(0);
        game.RideToGoal();
        var bike = game.Bike;

        game.Press(InputType.checkpoint);
        game.RunFor(0.1f);

        Assert.Same(bike, game.Run.PlayerBike);
    }

    [Fact]
    public void The_clock_stands_still_after_the_goal_while_opponents_ride_on()
    {
        using var game = TestGame.RiddenLevel(0);
        game.RideToGoal();
        // Both clocks are read at the goal; one second later the run's own must show the same
        // value, while that of the ghosts has gone on by one second.
        var (time, ghostTime) = (game.Run.GameTime, game.Run.GhostGameTime);

        game.RunFor(1);

        Assert.Equal(time, game.Run.GameTime);
        Assert.Equal(1, game.Run.GhostGameTime - ghostTime, 0.001f);
        Assert.Equal(1, game.Run.GameFinishedTime, 0.05f);
    }

    /// <summary>
    /// Processors round differently, and where decks move, the last bit can cost a beat or a fall.
    /// So when the first ride isn't right, the middle one of five counts: the others get a nudge that nobody would notice.
    /// </summary>
    static CarefulRide RideCarefully(int number, Func<CarefulRide, bool> isRight, float late = 0)
    {
        // Falls count as infinite time and sort last, so the middle ride is clean only if at least
        // three of the five are. Times of 41, 42, 44 and twice infinity give the ride of 44 s.
        var first = Ride(0);
        return isRight(first) ? first : Enumerable.Range(1, 4).Select(Ride).Append(first).OrderBy(static r => r.Time).ElementAt(2);

        CarefulRide Ride(int nudge)
        {
            using var game = TestGame.RiddenLevel(number);
            var hasFallen = false;
            // Once set, this stays true, so a victory later in the same game can't hide the fall.
            game.Run.OnGameFinished += () => hasFallen |= game.Run.GameResult == GameResult.Defeat;
            var checkpoints = Scenes.FindAll<CheckPoint>().Count;
            var rider = Scenes.FindFirst<ScriptedRider>()!;
            // The scripted rider is switched off while the delay passes, since his first key would
            // start the run.
            rider.Enabled = false;
            game.RunFor(late);
            rider.Enabled = true;
            game.RunUntil(() => game.Run.IsGameRunning, seconds: 10);
            game.RunFor(0.3f);
            // Nudge 0 leaves the first ride untouched; nudge 4 adds 0.00004 m/s forwards, once the
            // run is under way.
            game.Bike.Rigidbody.Velocity += new Vector3(0, 0, 0.00001f * nudge);

            var isThere = game.TryRideToGoal(() => hasFallen);

            // Errors in the log fail the test at once, even when the ride itself would be thrown
            // out as a fall.
            Assert.Empty(game.Errors);
            if (!isThere || hasFallen) return new CarefulRide(float.PositiveInfinity, 0, 0, game.Story);
            Assert.Equal(checkpoints, game.Run.checkPointReachedCount);
            Assert.Equal(GameResult.Victory, game.Run.GameResult);
            return new CarefulRide(game.Run.GameTime, game.Run.GetStarsGot(), game.Run.MetaData!.TargetTimeFor3Stars, game.Story);
        }
    }

    /// <summary>Its time is infinite when he fell or gave up.</summary>
    readonly record struct CarefulRide(float Time, int Stars, float TimeFor3Stars, string Story)
    {
        public bool IsClean => float.IsFinite(Time);
    }
}
