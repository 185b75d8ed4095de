namespace Brackenride;

public static class Archipelagos
{
    /// <summary>Short decks one behind the other, each a little lower than the one before, with nothing between them.</summary>
    public static Course Islands(this Course course, int count, float length, float gap, float drop = 0.4f)
    {
        course.Cut().Flat(length);
        for (var i = 1; i < count; i++) course.Gap(gap, -drop).Flat(length);
        return course;
    }
}
