namespace Brackenride;

public static class Hills
{
    /// <summary>
    /// Up, along a level top, and down again. What follows has to bear the flight of those who come fast: a slope of 20° throws them 15 m far at 50 km/h.
    /// </summary>
    public static Course Hill(this Course course, float angle, float rise, float top = 8) =>
        course.Climb(angle, rise, footRadius: Course.GentleRadius, crestRadius: Course.GentleRadius).Flat(top).Descent(angle, rise);

    /// <summary>Down, along the bottom, and up again.</summary>
    public static Course Dip(this Course course, float angle, float depth, float bottom = 4) =>
        course.Descent(angle, depth).Flat(bottom).Climb(angle, depth, footRadius: Course.GentleRadius, crestRadius: Course.GentleRadius);
}
