/*
 * Checks the geometry helpers on numbers small enough to work out by hand: headings, places
 * between two values, closest points on lines and arcs, and steps towards a target. The two Near
 * methods allow a little tolerance, since rounding would spoil an exact comparison.
 */
namespace Brackenride.Tests;

public sealed class GeometryHelpersTests
{
    /// <summary>
    /// From 350 to 10 it is 340 degrees one way and 20 the other; swapping the two changes nothing.
    /// </summary>
    [Theory]
    [InlineData(350, 10, 20)]
    [InlineData(0, 180, 180)]
    [InlineData(10, 350, 20)]
    [InlineData(0, -600, 240)]
    public void Headings_differ_by_the_shorter_way_round(float a, float b, float difference) =>
        Assert.Equal(difference, Helpers.AngleDifference(a, b), 3);

    /// <summary>
    /// The place is (value - a) / (b - a), so 15 between 0 and 10 gives 1.5, and ends in falling
    /// order work as well. Equal ends, which would divide by zero, give 0.
    /// </summary>
    [Theory]
    [InlineData(0, 10, 15, 1.5f)]
    [InlineData(0, 10, -5, -0.5f)]
    [InlineData(10, 0, 5, 0.5f)]
    [InlineData(3, 3, 7, 0)]
    public void A_value_has_its_place_between_two_others(float a, float b, float value, float place) =>
        Assert.Equal(place, Helpers.InverseLerpUnclamped(a, b, value), 5);

    [Fact]
    public void The_closest_point_of_a_line_stays_between_its_ends()
    {
        var end = new Vector3(0, 0, 10);

        Assert.Equal(new Vector3(0, 0, 4), Helpers.GetClosestPointOnLineSegment(new Vector3(3, 5, 4), Vector3.Zero, end));
        Assert.Equal(end, Helpers.GetClosestPointOnLineSegment(new Vector3(3, 5, 40), Vector3.Zero, end));
        Assert.Equal(Vector3.Zero, Helpers.GetClosestPointOnLineSegment(new Vector3(3, 5, -4), Vector3.Zero, end));
        // Only z, the direction of the line, decides here, and the end itself still counts as
        // inside.
        Assert.True(Helpers.IsProjectedPointInsideLineSegment(new Vector3(3, 5, 10), Vector3.Zero, end));
        Assert.False(Helpers.IsProjectedPointInsideLineSegment(new Vector3(3, 5, 10.1f), Vector3.Zero, end));
        // A line without length is the point where it starts.
        Assert.Equal(end, Helpers.GetClosestPointOnLineSegment(Vector3.One, end, end));
    }

    [Fact]
    public void The_closest_point_of_an_arc_lies_on_its_circle()
    {
        var start = Vector3.UnitX;
        var end = Vector3.UnitZ;

        Near(Vector3.UnitZ, Helpers.GetClosestPointOnCircleArc(new Vector3(0, 5, 1), start, end, Vector3.Zero, 90, out var part));
        Assert.Equal(1, part, 4);
        // This point lies opposite the end, outside the arc: the result stays there on the circle,
        // while the part is held at 1.
        Near(-Vector3.UnitZ, Helpers.GetClosestPointOnCircleArc(new Vector3(0, 0, -1), start, end, Vector3.Zero, 90, out part));
        Assert.Equal(1, part, 4);
        // The offset (0, 0, 1) from the centre turns by 90 degrees into (1, 0, 0), and the height
        // of 2 is kept.
        Near(new Vector3(11, 2, 10), Helpers.GetCirclePathPosition(new Vector3(10, 2, 11), new Vector3(10, 0, 10), 90));
    }

    [Fact]
    public void Moving_towards_a_target_never_overshoots()
    {
        Assert.Equal(5, 3f.MoveTowards(5, 4));
        Assert.Equal(4, 3f.MoveTowards(5, 1));
        // A negative step leads away from the target.
        Assert.Equal(2, 3f.MoveTowards(5, -1));
        Near(new Vector3(0, 3, 0), Vector3.Zero.MoveTowards(new Vector3(0, 10, 0), 3));
        Near(Rotations.Euler(0, 30, 0), Quaternion.Identity.MoveTowards(Rotations.Euler(0, 90, 0), 30));
        Near(Rotations.Euler(0, 90, 0), Quaternion.Identity.MoveTowards(Rotations.Euler(0, 90, 0), 300));
    }

    [Fact]
    public void A_part_of_a_bike_leads_to_its_bike()
    {
        using var host = new HeadlessHost();
        var bike = new SceneObject("bike");
        var wheel = new SceneObject("wheel", bike.Transform);
        // With no controller on the wheel or its parent the answer is null, not an exception.
        Assert.Null(Helpers.GetBike(wheel));

        var controller = bike.AddComponent<BikeController>();

        Assert.Same(controller, Helpers.GetBike(wheel));
    }

    static void Near(Vector3 expected, Vector3 actual) => Assert.True(expected.IsNearly(actual, 1e-4f), $"{expected} is not {actual}");

    static void Near(Quaternion expected, Quaternion actual) => Assert.True(Rotations.Angle(expected, actual) < 0.1f, $"{expected} is not {actual}");
}
