namespace Brackenride;

public static class Kickers
{
    /// <summary>Bends up to a lip. What comes next is the flight: over a gap, or down from a ledge.</summary>
    public static Course Kicker(this Course course, float lipAngle, float radius = Course.GentleRadius) => course.Bend(lipAngle, radius);

    /// <summary>The ground drops away and goes on below.</summary>
    public static Course Ledge(this Course course, float drop, float landingAngle = 0) => course.Leap(0, -drop, landingAngle);
}
