namespace Brackenride;

public static class Steps
{
    /// <summary>An upright edge. Up to 0.3 m it is ridden over with the throttle alone, to 0.5 m with the nose pulled up, to 0.8 m with a jump.</summary>
    public static Course Step(this Course course, float height) => course.Flat(0).Leap(0, height);

    /// <summary>Level treads of one length, each a little higher than the one before.</summary>
    public static Course Stairs(this Course course, int count, float height, float tread = 3)
    {
        for (var i = 0; i < count; i++) course.Step(height).Flat(tread);
        return course;
    }
}
