namespace Brackenride;

/// <summary>Where there is nothing to ride on, and no place to sit: who falls in is lost.</summary>
public static class Pits
{
    const float BelowEdge = 1, Depth = 40;

    /// <summary>No wider than it must be: in a bend, another part of the track may run beside it.</summary>
    const float Width = 6;

    /// <summary>The far side stands higher or lower by the rise and slopes down where a landing angle is given.</summary>
    /// <param name="depth">How far down one can come and still be saved.</param>
    public static Course Gap(this Course course, float length, float rise = 0, float landingAngle = 0, float depth = BelowEdge)
    {
        var from = course.Here;
        foreach (var (middle, part) in course.Route.Cut(from.Z, from.Z + length))
            course.Put("Pit", new Vector3(0, from.Y + Math.Min(rise, 0) - depth, middle), pit => Build(pit, Width, part));
        return course.Leap(length, rise, landingAngle);
    }

    /// <summary>Reaches down from the object's place.</summary>
    internal static void Build(SceneObject pit, float width, float length)
    {
        pit.Tag = "killzone";
        pit.AddTrigger(new Vector3(width, Depth, length), -Depth / 2);
    }
}
