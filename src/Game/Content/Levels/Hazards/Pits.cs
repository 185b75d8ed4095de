namespace Brackenride;

/// <summary>Where there is nothing to ride on, and no place to sit: who falls in is lost.</summary>
public static class Pits
{
    const float BelowEdge = 1, Depth = 40, Width = 40;

    /// <summary>The far side stands higher or lower by the rise and slopes down where a landing angle is given.</summary>
    public static Course Gap(this Course course, float length, float rise = 0, float landingAngle = 0)
    {
        var middle = course.Here + new Vector3(0, Math.Min(rise, 0) - BelowEdge, length / 2);
        return course.Leap(length, rise, landingAngle).Put("Pit", middle, pit => Build(pit, length));
    }

    /// <summary>Reaches down from the object's place.</summary>
    internal static void Build(SceneObject pit, float length)
    {
        pit.Tag = "killzone";
        pit.AddTrigger(new Vector3(Width, Depth, length), -Depth / 2);
    }
}
