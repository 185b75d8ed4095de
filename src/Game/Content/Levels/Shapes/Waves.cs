namespace Brackenride;

public static class Waves
{
    /// <summary>Even waves, one behind the other. Half a metre high and ten long is fun; from one metre on they throw the rider.</summary>
    public static Course Rollers(this Course course, int count, float height, float waveLength)
    {
        course.Bend(0, Course.GentleRadius);
        for (var i = 0; i < count; i++) course.Sweep(waveLength / 2, height).Sweep(waveLength / 2, -height);
        return course;
    }
}
