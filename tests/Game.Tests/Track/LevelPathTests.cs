/*
 * Checks how LevelPath turns a start, a goal and curves into a path, and how places and shares
 * from 0 to 1 are converted into each other. TestLevel.Create builds the path from start, goal and
 * curves given as radius, angle and points. Many queries take an index by reference, which carries
 * the search on from the last place, so a caller keeps one for each thing it follows.
 */
namespace Brackenride.Tests;

public sealed class LevelPathTests : IDisposable
{
    readonly HeadlessHost _host = new();

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// Runs straight for the gap, turns left in a quarter circle of radius 50 and goes 50 more to
    /// the goal. With a gap of 20 that is 20 + 78.5 + 50, about 148.5.
    /// </summary>
    static LevelPath LeftBend(float gap = 20) => TestLevel.Create(Vector3.Zero, new Vector3(-100, 0, 50 + gap), (50, 90, [new Vector3(0, 0, gap)]));

    [Fact]
    public void On_a_straight_level_a_place_moves_sideways_onto_the_track_and_keeps_its_height()
    {
        var path = TestLevel.Create(new Vector3(0, 2, 0), new Vector3(0, 12, 200));
        var index = 0;

        var place = path.GetPathPosition(new Vector3(5, 30, 50), ref index);

        Assert.True(place.Position.IsNearly(new Vector3(0, 30, 50)));
        Assert.Equal(0, place.Angle);
        Assert.Equal(0.25f, place.Percentage01, 4);
        // Distances are measured flat: with the climb of 10 the length would be 200.25.
        Assert.Equal(200, path.LevelDistance, 3);
        Assert.Equal(150, path.GetDistanceToGoal(new Vector3(0, 4.5f, 50)), 1);
    }

    [Fact]
    public void Before_the_start_and_beyond_the_goal_the_share_runs_on_while_the_path_ends()
    {
        var path = TestLevel.Create(Vector3.Zero, new Vector3(0, 0, 100));
        var index = 0;

        Assert.Equal(-0.1f, path.GetPercentageOnPath(new Vector3(0, 0, -10), ref index), 4);
        Assert.Equal(1.2f, path.GetPercentageOnPath(new Vector3(0, 0, 120), ref index), 4);
        // Asked with a place, the path stops at its end with a share of 1, but a share of 1.5
        // leads 50 metres past the goal.
        Assert.Equal(1, path.GetPathPosition(new Vector3(0, 0, 120)).Percentage01);
        Assert.Equal(150, path.GetPathPosition(1.5f, ref index).Position.Z, 3);
    }

    [Theory]
    [InlineData(1.4f, 0)]
    [InlineData(100, 99)]
    [InlineData(250, 125)]
    public void Gaps_before_a_curve_are_filled_with_about_a_hundred_points_at_most(float gap, int fillers)
    {
        var path = LeftBend(gap);

        var curve = path.Curves[0];
        // Index 0 is the start, followed by the fillers. A gap of 100 is filled metre by metre;
        // one of 250 gets a filler about every two metres.
        Assert.Equal(1 + fillers, path.GetIndex(curve.StartPosition));
        Assert.True(path.GetPathStartingFromPosition(Vector3.Zero, 5)[^1].Z >= Math.Min(gap, 5));
    }

    [Fact]
    public void A_curve_with_a_positive_angle_turns_left_and_the_path_follows_it_smoothly_to_the_goal()
    {
        var path = LeftBend();
        var index = 0;
        var last = path.GetPathPosition(0, ref index);

        for (var share = 0.005f; share <= 1; share += 0.005f)
        {
            var next = path.GetPathPosition(share, ref index);
            // A step of 0.005 is about 0.74 metres here, so the range catches both jumps and
            // places where the path stands still.
            Assert.InRange(Vector3.Distance(last.Position, next.Position), 0.2f, 1.2f);
            // In the curve a step turns by about 0.85 degrees, and the angle falls because the
            // bend goes left.
            Assert.InRange(next.Angle, last.Angle - 2, last.Angle + 1);
            last = next;
        }

        Assert.Equal(-90, last.Angle, 0);
        Assert.Equal(50, path.GetCurrentCurveRadius(0.5f));
        Assert.Equal(0, path.GetCurrentCurveRadius(0.05f));
    }

    [Fact]
    public void Following_a_bike_step_by_step_agrees_with_searching_the_whole_path()
    {
        var path = LeftBend();
        var index = 0;
        for (var share = 0f; share < 1; share += 0.01f)
        {
            // The helper query gets an index of its own, so that the one under test moves only by
            // following the bike.
            var dummy = 0;
            var beside = path.GetPathPosition(share, ref dummy).Position + new Vector3(0.7f, 3, 0.4f);
            Assert.Equal(path.GetPathPosition(beside), path.GetPathPosition(beside, ref index));
        }
    }

    [Fact]
    public void A_checkpoint_on_a_curved_level_snaps_to_the_path_and_is_remembered()
    {
        var path = LeftBend();

        var place = path.SetCheckpoint(new Vector3(1.5f, 4, 10.25f));

        // Unlike GetPathPosition, the checkpoint takes the height of the path as well and does not
        // keep the 4 it was given.
        Assert.True(place.IsNearly(new Vector3(0, 0, 10.25f), 1e-3f));
        Assert.Equal(10, path.CheckpointIndex);
        Assert.InRange(path.CheckpointPercentage, 0.05f, 0.08f);
    }

    [Fact]
    public void A_curve_that_begins_where_the_last_one_ends_goes_on_in_its_direction()
    {
        var first = new Vector3(0, 0, 20);
        var end = new Vector3(-50, 0, 70);
        var path = TestLevel.Create(Vector3.Zero, new Vector3(-50, 0, 200), (50, 90, [first, end]), (50, -90, [end]));

        var turn = path.Curves[1];

        // The ends of a quarter circle of radius 50 are 70.7 apart, so the second curve is a full
        // one although only its start was given.
        Assert.True(Vector3.Distance(turn.PathPoints[0], turn.EndPosition) > 60);
        Assert.True(Vector3.Dot(turn.StartDirection, -Vector3.UnitX) > 0.99f);
    }

    [Fact]
    public void Without_a_goal_there_is_no_path_until_one_appears()
    {
        new SceneObject("start").AddComponent<StartSpot>();
        var path = new SceneObject("path").AddComponent<LevelPath>();
        path.InitializePath();
        Assert.Null(path.Goal);

        new SceneObject("goal") { Transform = { LocalPosition = new Vector3(0, 0, 10) } }.AddComponent<Goal>();

        // The path looks for the goal again when it is asked, without another InitializePath.
        Assert.Equal(0.5f, path.GetPathPosition(new Vector3(0, 0, 5)).Percentage01);
    }
}
