/*
 * Lets recorded drives be ridden by a GhostBikeController in a running level and compares the
 * ghost with the recording. Race hands a TrackData to TrackDataManager, starts the run with the
 * brake so that the player stays put, and returns the ghost. RecordedRide supplies the drive and,
 * through At and GapAt, what held at a given time. In the two tests that ride a whole recording, a
 * Watch component gathers counts and maxima while RunUntil steps the game, and the test reads them
 * afterwards. The recording has to exist before the TestGame is opened.
 */
using InputType = Brackenride.InputManager.InputType;

namespace Brackenride.Tests;

/// <summary>A ghost on the track must not be told from a ridden bike.</summary>
public sealed class GhostTests
{
    /// <summary>
    /// xUnit builds a new instance of the class for each test case, so the static Lazy is what lets
    /// level 0 be ridden once and shared. Its Drive must stay unchanged; a test that needs falls
    /// takes a new TrackData from With.
    /// </summary>
    static readonly Lazy<RecordedRide> _firstLevel = new(static () => new RecordedRide(0));

    /// <summary>It is ridden before there is another game.</summary>
    public GhostTests() => _ = _firstLevel.Value;

    /// <summary>A straight level and a curved one.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(3)]
    public void A_ghost_rides_where_the_recorded_bike_was_with_its_wheels_on_the_ground(int level)
    {
        var ride = level == 0 ? _firstLevel.Value : new RecordedRide(level);
        // The drive goes through its text and back, so the ghost rides what the text keeps, not
        // the objects in memory.
        var text = DriveText.Write(ride.Drive);
        using var game = TestGame.Level(level);
        var ghost = Race(game, DriveText.Read(text)!);
        var watch = new SceneObject("Watch").AddComponent<Watch>(w => (w.Ride, w.Ghost) = (ride, ghost));

        game.RunUntil(() => ghost.IsFinished, seconds: 60);

        Assert.Empty(game.Errors);
        Assert.InRange(text.Length / ride.Drive.Time * 60, 1000, 8 * 1024); // bytes a minute
        // Guards the limits below: had Watch compared nothing, its maxima would still be 0 and
        // pass.
        Assert.InRange(watch.Seen, 300, int.MaxValue);
        Assert.InRange(watch.LargestHeight, 0, 0.01f);
        Assert.InRange(watch.LargestAngle, 0, 0.5f);
        Assert.InRange(watch.Late, 0, 4); // steps: as he comes down, a wheel may need one more
        Assert.Equal(0, watch.Hanging);
        // Whoever rides as he did must not lose by a wheel.
        Assert.Equal(ride.Drive.Time, ghost.FinishTime, 0.041f);
    }

    /// <summary>Lifts, a loop, and a train that leaves with its rider: those of the player, who stands at the start, never move.</summary>
    [Theory]
    [InlineData(25)]
    [InlineData(8)]
    [InlineData(154)]
    public void Decks_that_wait_for_the_player_carry_his_opponent_too(int level)
    {
        var ride = new RecordedRide(level);
        using var game = TestGame.Level(level);
        var ghost = Race(game, DriveText.Read(DriveText.Write(ride.Drive))!);
        var watch = new SceneObject("Watch").AddComponent<Watch>(w => (w.Ride, w.Ghost) = (ride, ghost));

        game.RunUntil(() => ghost.IsFinished, seconds: 90);

        // Only wheels that plainly hang count here; height, angle and slightly late wheels are not
        // checked on these levels.
        Assert.InRange(watch.Hanging, 0, 8); // steps of some thousand: as he comes down, a wheel may need one more
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void A_ghost_falls_where_the_recorded_rider_fell_and_is_back_where_he_was()
    {
        var ride = _firstLevel.Value;
        using var game = TestGame.Level(0);
        var ghost = Race(game, With(ride.Drive, deaths: [3, 4.5f]));
        var deaths = 0;
        ghost.OnGhostDied += () => deaths++;

        game.RunUntil(() => !ghost.IsAlive, seconds: 4);
        Assert.Equal(3, game.Run.GhostGameTime, 0.021f);
        // The target is fetched while he lies fallen and its position read twice, a second apart,
        // so a body that stays where it fell fails.
        var rider = ghost.RagdollTarget;
        var fallen = rider.Position;
        game.RunFor(1);
        Assert.True(Vector3.Distance(fallen, rider.Position) > 1);

        game.RunUntil(() => ghost.IsAlive, seconds: 1);
        game.RunFor(0.1f);
        Assert.Equal(1, deaths);
        // One set of animations and two ghost wheels: anything left over from the fall would raise
        // these counts.
        Assert.Single(ghost.SceneObject.GetComponentsInChildren<DriverAnimations>());
        Assert.Equal(2, Scenes.FindAll<Wheel>().Count(w => w.IsGhost));
        // The recording is read one step ahead of the clock. At 10 m/s a step of 0.02 s would be
        // 0.2 m, four times the tolerance, so leaving the step out could fail a ghost that rides
        // correctly.
        Assert.Equal(0, ghost.Position.Z - ride.At(game.Run.GhostGameTime + Time.Step)!.Value.Position.Z, 0.05f);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void A_clock_that_is_turned_back_brings_the_fallen_rider_and_the_finished_one_back()
    {
        using var game = TestGame.Level(0);
        // He falls at 1, is up at 2.5 and falls again at 2.8, so past 3 he is down.
        var ghost = Race(game, With(_firstLevel.Value.Drive, deaths: [1, 2.5f, 2.8f]));
        game.RunUntil(() => game.Run.GhostGameTime > 3, seconds: 4);
        Assert.False(ghost.IsAlive);

        // 2 lies between the fall at 1 and the rising at 2.5, so he stays down; 0.5 lies before
        // any fall, so he must ride, here without Resummon.
        TurnTo(2);
        Assert.False(ghost.IsAlive);
        TurnTo(0.5f);
        Assert.True(ghost.IsAlive);

        TurnTo(ghost.DataFinishTime + 2);
        game.RunFor(0.5f);
        Assert.True(ghost.IsFinished);
        TurnTo(6);
        ghost.Resummon();
        game.RunFor(0.1f);
        Assert.Equal((false, true), (ghost.IsFinished, ghost.IsAlive));
        Assert.Equal(0, ghost.Position.Z - _firstLevel.Value.At(game.Run.GhostGameTime + Time.Step)!.Value.Position.Z, 0.05f);

        // Back into a fall he is spared it, and doesn't fall when he would have got up.
        TurnTo(2.3f);
        // The clock stands near 2.36 after TurnTo. Another 0.4 s brings it to about 2.76, past the
        // rising at 2.5 but before the fall at 2.8; 0.2 s more passes that fall.
        ghost.Resummon();
        game.RunFor(0.4f);
        Assert.True(ghost.IsAlive);
        game.RunFor(0.2f);
        Assert.False(ghost.IsAlive);

        // Runs a few steps after setting the clock so that the ghost can react; the clock is then
        // slightly past the time asked for.
        void TurnTo(float seconds)
        {
            game.Run.OverrideGameTime(seconds);
            game.RunFor(0.06f);
        }
    }

    [Fact]
    public void Behind_the_goal_a_ghost_brakes_in_its_lane_and_stands()
    {
        using var game = TestGame.Level(0);
        var ghost = Race(game, _firstLevel.Value.Drive);
        // Skips to the last second of the drive, so the goal is reached within the 2 s allowed.
        game.Run.OverrideGameTime(_firstLevel.Value.Drive.Time - 1);
        game.RunUntil(() => ghost.IsFinished, seconds: 2);
        var lane = ghost.Position.X;

        game.RunFor(4);

        Assert.InRange(ghost.Velocity.Length(), 0, 0.01f);
        Assert.Equal(lane, ghost.Position.X, 0.01f);
        // The Y of the up vector is the cosine of the lean: 0.9 allows about 26 degrees.
        Assert.InRange(ghost.Rigidbody.Transform.Up.Y, 0.9f, 1);

        // Something runs into him there: he falls off, and the frame comes down without its wheels.
        var height = ghost.Position.Y;
        ghost.SetDeathAfterFinished();
        game.RunFor(1);
        Assert.False(ghost.IsAlive);
        // The frame must sink, as its wheels are gone, but by no more than 0.6, or it would be
        // dropping through the ground.
        Assert.InRange(height - ghost.Position.Y, 0.1f, 0.6f);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void An_opponent_waits_beside_the_player_under_his_name_and_rides_off_with_him()
    {
        // Race is not used, because it presses the brake and so starts the run, while the wait
        // before the start is checked here.
        using var game = TestGame.Level(0);
        game.Run.GameType = GameType.Ranked;
        TrackDataManager.Instance!.SetOpponentData(_firstLevel.Value.Drive);
        game.RunFor(0.5f);

        var ghost = Assert.IsType<GhostBikeController>(game.Run.Ghost);
        Assert.InRange(game.Bike.Position.X - ghost.Position.X, 0.9f, 1.1f);
        Assert.Equal(game.Bike.Position.Z, ghost.Position.Z, 0.3f);

        game.Press(InputType.moveGas);
        game.RunFor(2);
        Assert.InRange(ghost.Velocity.Z, 3, 30);
    }

    [Fact]
    public void Whoever_follows_a_ghost_knows_where_the_way_goes_and_hears_each_twist_of_the_throttle_once()
    {
        using var game = TestGame.Level(3);
        var drive = HouseDrives.Of(3).First();
        var ghost = Race(game, drive);
        // told is null until the ghost is asked, then holds the foretold angle, and becomes NaN
        // once that has been compared.
        var twists = 0;
        float? told = null;
        var from = 0f;
        while (!ghost.IsFinished)
        {
            // One step at a time, since a twist is reported for a single frame and a longer run
            // would skip some.
            game.RunFor(Time.Step);
            if (ghost.WasGasDownedThisFrame) twists++;
            if (ghost.PercentageOnPath > 0.3f && told is null) (told, from) = (ghost.GetFutureYRotation(20), ghost.PercentageOnPath);
            // On a path of 500 m, 20 m is 0.04 of the way: asked at 0.3, the angle is compared at
            // 0.34. NaN also matches the pattern, so setting from to 1 is what prevents a second
            // comparison.
            if (told is not { } angle || ghost.PercentageOnPath < from + 20 / LevelPath.Instance!.PathLength) continue;
            Assert.Equal(angle, ghost.YRotation, 2f);
            told = float.NaN;
            from = 1;
        }

        // Equality of floats in xUnit takes NaN as equal to NaN, so this proves that the
        // comparison took place.
        Assert.Equal(float.NaN, told);
        // Counts the samples at which the gas goes from off to on: off, on, on, off, on gives 2.
        // Gas in the first sample counts as a twist.
        var recorded = drive.Data!.Where((sample, i) => sample.Gas && (i == 0 || !drive.Data![i - 1].Gas)).Count();
        Assert.InRange(twists, recorded - 1, recorded);
        Assert.Empty(game.Errors);
    }

    /// <summary>Lets the drive be ridden while the player stands at the start.</summary>
    static GhostBikeController Race(TestGame game, TrackData drive)
    {
        // Type and opponent are set before the game runs on, and the short run lets the ghost
        // appear before the brake starts the race.
        game.Run.GameType = GameType.Ranked;
        TrackDataManager.Instance!.SetOpponentData(drive);
        game.RunFor(0.1f);
        game.Press(InputType.moveBrake);
        return Scenes.FindFirst<GhostBikeController>()!;
    }

    /// <summary>
    /// Deaths are times in pairs, a fall and then the rising; a last one without a partner leaves
    /// him down. The samples are shared with the given drive, not copied.
    /// </summary>
    static TrackData With(TrackData drive, float[] deaths) => new()
    {
        Profile = drive.Profile,
        Time = drive.Time,
        Bike = drive.Bike,
        LevelId = drive.LevelId,
        Data = drive.Data,
        DeathData = deaths,
    };

    /// <summary>Compares what is seen now with what was seen then.</summary>
    [RunOrder(BikeOrder.Drives - 1)]
    sealed class Watch : Component
    {
        /// <summary>Metres up to which a wheel touches the ground.</summary>
        const float Touching = 0.03f;

        /// <summary>Metres from which one sees that it doesn't if one looks for it, and from which everybody sees it.</summary>
        const float Loose = 0.035f, Apart = 0.1f;

        public RecordedRide Ride = null!;
        public GhostBikeController Ghost = null!;

        /// <summary>
        /// Seen counts compared steps, the other two count wheels. A gap of 0.05 raises Late alone,
        /// one of 0.12 raises both.
        /// </summary>
        public int Seen, Late, Hanging;
        public float LargestHeight, LargestAngle;

        /// <summary>
        /// Falls and the time after the finish are left out, as the recording has nothing to
        /// compare them with.
        /// </summary>
        bool IsRiding => LevelController.Instance is { IsGameRunning: true } run
            && run.GhostGameTime < Ride.Drive.Time && Ghost is { IsFinished: false, IsAlive: true };

        protected override void OnPhysicsStep()
        {
            var now = LevelController.Instance.GhostGameTime;
            // Compares only within a millisecond of a recorded sample, and skips times for which
            // the recording has no position.
            if (!IsRiding || !Array.Exists(Ride.Drive.Data!, s => MathF.Abs(s.Time - now) < 0.001f) || Ride.At(now) is not { } was) return;
            Seen++;
            LargestHeight = MathF.Max(LargestHeight, MathF.Abs(was.Position.Y - Ghost.Position.Y));
            LargestAngle = MathF.Max(LargestAngle, Rotations.Angle(was.Rotation, Ghost.Rigidbody.Transform.Rotation));
        }

        protected override void OnLateUpdate()
        {
            if (!IsRiding) return;
            var wheels = Ghost.SceneObject.GetComponentsInChildren<Wheel>();
            for (var i = 0; i < wheels.Count; i++)
            {
                // A wheel that was itself in the air back then proves nothing and is skipped. The
                // index pairs ghost wheels with recorded ones, so both must come in the same
                // order.
                if (MathF.Abs(Ride.GapAt(LevelController.Instance.GhostGameTime, i)) >= Touching) continue;
                var gap = MathF.Abs(RecordedRide.GapBelow(wheels[i]));
                if (gap > Loose) Late++;
                if (gap > Apart) Hanging++;
            }
        }
    }
}
