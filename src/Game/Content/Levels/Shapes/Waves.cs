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

    /// <summary>Waves whose crests have broken off: from the lip of each hollow one flies to the far side of the next. Only one speed lands there.</summary>
    /// <param name="gap">From lip to lip.</param>
    public static Course BrokenWaves(this Course course, int count, float gap, float angle = 22, float hollow = 1)
    {
        const float radius = 6, slope = 1;
        for (var i = 0; i < count; i++)
            course.Kicker(angle, radius).Straight(slope).Gap(gap, rise: 0, landingAngle: angle).Straight(slope).Bend(0, radius).Flat(hollow);
        return course;
    }
}
