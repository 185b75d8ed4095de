/*
 * Checks built track from outside, by rays cast down on the deck, by the bounds of the finished
 * meshes and by samples of the preset curves. A test that builds hands a piece and the level's
 * transform to TrackBuilder, runs four frames and only then looks. The pieces share one start
 * point and one hill profile, whose heights count from that start.
 */
namespace Brackenride.Tests;

public sealed class TrackBuilderTests : IDisposable
{
    /// <summary>
    /// Stands before _level because field initialisers run in the order written: the host is there
    /// when the first scene object is made.
    /// </summary>
    readonly HeadlessHost _host = new();
    readonly Transform _level = new SceneObject("level").Transform;

    public void Dispose() => _host.Dispose();

    static readonly Vector3 _start = new(0, 4, 20);

    /// <summary>A run-up, a kicker-like rise, a crest and a way down, in metres.</summary>
    static readonly AnimationCurve _hill = new(
        new Keyframe(0, 0), new Keyframe(10, 0), new Keyframe(20, 2.5f, 0.5f, 0.5f), new Keyframe(30, 4), new Keyframe(45, -1.5f));

    [Theory]
    [InlineData(TrackSupport.Trestles)]
    [InlineData(TrackSupport.Girders)]
    [InlineData(TrackSupport.Scaffolding)]
    [InlineData(TrackSupport.Panels)]
    [InlineData(TrackSupport.Nothing)]
    public void Wheels_find_the_deck_where_its_profile_says_without_a_gap_or_a_step(TrackSupport support)
    {
        TrackBuilder.Build(new TrackPiece(_start, 45, _hill) { Make = support }, _level);
        _host.RunFrames(4);

        foreach (var x in (float[])[0, -0.9f, 0.9f])
            for (var z = 0.02f; z < 44.98f; z += 0.05f)
            {
                // At z = 20 the profile gives 2.5, so the ray has to hit at 4 + 2.5 = 6.5, give or
                // take 2 cm.
                var expected = _start.Y + _hill.Evaluate(z);
                Assert.True(PhysicsWorld.Raycast(new Vector3(x, 20, _start.Z + z), -Vector3.UnitY, 40, out var hit), $"No deck at {z}.");
                Assert.InRange(hit.Point.Y, expected - 0.02f, expected + 0.02f);
            }
    }

    [Fact]
    public void Pieces_that_follow_each_other_meet_without_a_joint_that_a_wheel_could_feel()
    {
        TrackBuilder.Build(new TrackPiece(_start, 45, _hill), _level);
        // The hill ends at -1.5 after 45 m, so this flat piece starts exactly there, at a height
        // of 4 - 1.5 = 2.5.
        TrackBuilder.Build(new TrackPiece(_start + new Vector3(0, -1.5f, 45), 10, AnimationCurve.Constant(0)), _level);
        _host.RunFrames(4);

        // Steps of 2 mm, 10 cm to either side of the joint, find a gap or an edge that the coarser
        // 5 cm steps could miss.
        for (var z = 44.9f; z < 45.1f; z += 0.002f)
        {
            Assert.True(PhysicsWorld.Raycast(new Vector3(0, 10, _start.Z + z), -Vector3.UnitY, 40, out var hit), $"No deck at {z}.");
            Assert.InRange(hit.Point.Y, 2.49f, 2.51f);
        }
    }

    [Fact]
    public void Legs_reach_the_ground_under_the_highest_part_and_kerbs_don_t_narrow_the_deck()
    {
        var ramp = TrackBuilder.Build(new TrackPiece(_start, 45, _hill) { GroundHeight = 1 }, _level);
        _host.RunFrames(4);

        var legs = ramp.Transform.Find("SupportStands")!.GetComponent<MeshRenderer>()!.WorldBounds;
        Assert.True(legs.Min.Y < 1);
        // The crest lies at 4 + 4 = 8, and the legs have to end below it.
        Assert.True(legs.Max.Y < 8);
        var kerb = ramp.Transform.Find("Borders")!.GetComponent<MeshRenderer>()!.WorldBounds;
        // The kerb's inner edge is at x = -1, outside the lane at -0.9 where the wheels are
        // tested.
        Assert.Equal(-1, kerb.Max.X, 3);
    }

    [Fact]
    public void Presets_keep_their_promises()
    {
        var kicker = RampCurves.Kicker(lipAngle: 20);
        var lip = kicker[^1].Time;
        Assert.Equal(0, Climb(kicker, 0, 0.001f), 0);
        Assert.Equal(20, Climb(kicker, lip - 0.001f, lip), 0);

        var waves = RampCurves.Rollers(4);
        var heights = Enumerable.Range(0, 801).Select(i => waves.Evaluate(i / 100f)).ToArray();
        // A sample is a crest if it is higher than the one before and not lower than the one
        // after, so a flat top of two equal samples counts once.
        Assert.Equal(4, Enumerable.Range(1, 799).Count(i => heights[i] > heights[i - 1] && heights[i] >= heights[i + 1]));

        Assert.Equal([0f, 1, 2, 3], Enumerable.Range(0, 4).Select(static i => RampCurves.Steps(3).Evaluate(i + 0.5f)));

        // The slope between two points in degrees: a rise of 0.364 mm over 1 mm gives 20.
        static float Climb(AnimationCurve curve, float from, float to) =>
            MathF.Atan2(curve.Evaluate(to) - curve.Evaluate(from), to - from) * Vectors.DegreesPerRadian;
    }
}
