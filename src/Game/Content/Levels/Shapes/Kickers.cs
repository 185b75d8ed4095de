namespace Brackenride;

public static class Kickers
{
    /// <summary>Bends up to a lip. What comes next is the flight: over a gap, or down from a ledge.</summary>
    public static Course Kicker(this Course course, float lipAngle, float radius = Course.GentleRadius) => course.Bend(lipAngle, radius);

    /// <summary>A kicker with ground behind it at the height from which it rose: whoever comes slowly rolls over its edge, and nobody falls.</summary>
    public static Course Table(this Course course, float lipAngle, float radius = 14, float landing = 14)
    {
        var from = course.Flat(0).Here.Y;
        course.Kicker(lipAngle, radius);
        return course.Ledge(course.Here.Y - from).Flat(landing);
    }

    /// <summary>
    /// A steep ramp onto a level top, and a slope down behind it: air enough for a somersault from 50 km/h on, and solid ground below all of it.
    /// </summary>
    public static Course Tabletop(this Course course, float lipAngle, float top = 12)
    {
        const float radius = 9, belowLip = 0.4f;
        var from = course.Flat(0).Here.Y;
        course.Kicker(lipAngle, radius).Ledge(belowLip).Flat(top);
        return course.Descent(angle: 20, course.Here.Y - from, footRadius: 16);
    }

    /// <summary>The ground drops away and goes on below.</summary>
    /// <param name="under">How far the lower track reaches back under the upper one: room for something that only those find who turn round.</param>
    public static Course Ledge(this Course course, float drop, float landingAngle = 0, float under = 0)
    {
        if (under == 0) return course.Leap(0, -drop, landingAngle);

        // It rises at its back, so that nobody rolls off there.
        const float stop = 0.9f, run = 1.6f;
        return course.Leap(-under, stop - drop, landingAngle: 48).Sweep(run, -stop).Straight(under - run).Bend(-landingAngle, Course.GentleRadius);
    }
}
