namespace Brackenride;

public static class Spirals
{
    /// <summary>
    /// From here on the level winds to the left and outwards, whatever the track does meanwhile. Its middle lies as far to the left as the first radius.
    /// </summary>
    /// <param name="quarters">Four make one round.</param>
    /// <param name="apart">Metres between one round and the next: the camera needs room there.</param>
    public static Course SpiralLeft(this Course course, int quarters, float radius, float apart = 27)
    {
        course.TurnLeft(90, radius);
        for (var i = 1; i < quarters; i++) course.Route.Turn(course.Route.LastTurnEnd, -90, radius + i * apart / 4);
        return course;
    }
}
