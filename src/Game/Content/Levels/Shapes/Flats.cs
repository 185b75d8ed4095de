namespace Brackenride;

public static class Flats
{
    public static Course Flat(this Course course, float length) => course.Bend(0, Course.GentleRadius).Straight(length);
}
