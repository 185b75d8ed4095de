namespace Brackenride;

public static class Slopes
{
    /// <summary>Up a slope and onto level ground. A small foot radius makes a wall of it.</summary>
    public static Course Climb(this Course course, float angle, float rise, float footRadius = 8, float crestRadius = 5) =>
        course.Slope(angle, rise, footRadius, crestRadius);

    /// <summary>Down a slope and onto level ground.</summary>
    public static Course Descent(this Course course, float angle, float fall,
        float crestRadius = Course.GentleRadius, float footRadius = Course.GentleRadius) =>
        course.Slope(-angle, -fall, crestRadius, footRadius);

    static Course Slope(this Course course, float angle, float rise, float radiusIn, float radiusOut)
    {
        course.Bend(0, Course.GentleRadius);
        var slope = Course.Steepness(angle);
        var bent = (radiusIn + radiusOut) * slope * slope / 2;
        // Short slopes have no straight part; their bends tighten until they fit.
        var fit = Math.Min(1, MathF.Abs(rise) / bent);
        course.Bend(angle, radiusIn * fit);
        course.Straight((MathF.Abs(rise) - bent * fit) / MathF.Abs(slope));
        return course.Bend(0, radiusOut * fit);
    }
}
