/*
 * Lays level track, bending out any slope before the straight part.
 */
namespace Brackenride;

public static class Flats
{
    public static Course Flat(this Course course, float length) => course.Bend(0, Course.GentleRadius).Straight(length);

    /// <summary>Level until the last turn is over.</summary>
    public static Course RoundTheTurn(this Course course)
    {
        // Levels first, so the bend's own length isn't added to the rest.
        course.Flat(0);
        return course.Flat(course.Route.LastTurnEnd - course.Here.Z);
    }
}
