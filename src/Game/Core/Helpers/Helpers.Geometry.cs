namespace Brackenride;

/// <summary>Sums, names and look-ups that the whole game shares.</summary>
public static partial class Helpers
{
    /// <summary>Where a value lies between two others: 0 at the first, 1 at the second, beyond them outside. 0 when the two are the same.</summary>
    public static float InverseLerpUnclamped(float a, float b, float value)
    {
        var tolerance = Math.Max(0.000001f * Math.Max(Math.Abs(a), Math.Abs(b)), 8 * float.Epsilon);
        return Math.Abs(b - a) < tolerance ? 0 : (value - a) / (b - a);
    }

    /// <summary>How far along the way from one place to another a third lies, 0 to 1.</summary>
    public static float InverseLerp(Vector3 a, Vector3 b, Vector3 value)
    {
        var way = b - a;
        return (Vector3.Dot(value - a, way) / Vector3.Dot(way, way)).Clamp01();
    }

    /// <summary>Degrees between two headings.</summary>
    public static float AngleDifference(float angleA, float angleB) => Math.Abs((angleB - angleA + 540) % 360 - 180);

    public static bool IsACloserToTargetThanB(Vector3 target, Vector3 a, Vector3 b) => (target - a).Length() <= (target - b).Length();

    public static Vector3 GetClosestPointOnLineSegment(Vector3 point, Vector3 line_start, Vector3 line_end)
    {
        var direction = (line_end - line_start).Normalised();
        var along = Vector3.Dot(point - line_start, direction);
        return line_start + direction * along.Clamp(0, (line_end - line_start).Length());
    }

    public static bool IsProjectedPointInsideLineSegment(Vector3 point, Vector3 line_start, Vector3 line_end)
    {
        var along = Vector3.Dot(point - line_start, (line_end - line_start).Normalised());
        return along >= 0 && along <= (line_end - line_start).Length();
    }

    /// <summary>Seen in the x-y plane; a point on the line is on neither side.</summary>
    public static bool IsPointOnRightSideOfLineSegment(Vector3 point, Vector3 lineStart, Vector3 lineEnd) =>
        (lineEnd.X - lineStart.X) * (point.Y - lineStart.Y) - (lineEnd.Y - lineStart.Y) * (point.X - lineStart.X) > 0;

    /// <summary>Where a point comes to when it turns about the vertical line through a centre.</summary>
    public static Vector3 GetCirclePathPosition(Vector3 startPos, Vector3 origo, float angle) =>
        origo + (startPos - origo).Turned(angle, Vector3.UnitY);

    public static Vector3 GetClosestPointOnCircleArc(Vector3 position, Vector3 startPosition, Vector3 endPosition, Vector3 origo, float arcAngle) =>
        GetClosestPointOnCircleArc(position, startPosition, endPosition, origo, arcAngle, out _);

    /// <summary>The end only says in which plane the circle lies: the answer may lie beyond the arc, and its fraction above 1.</summary>
    public static Vector3 GetClosestPointOnCircleArc(Vector3 position, Vector3 startPosition,
        Vector3 endPosition, Vector3 origo, float arcAngle, out float circleArcPosition01)
    {
        var start = startPosition - origo;
        var normal = Vector3.Cross(endPosition - startPosition, -start).Normalised();
        var inPlane = position - normal * Vector3.Dot(normal, position - startPosition) - origo;
        circleArcPosition01 = Vectors.Angle(start, inPlane) / Math.Abs(arcAngle);
        return origo + inPlane.Normalised() * start.Length();
    }

    public static Vector2 Abs(Vector2 self) => Vector2.Abs(self);
}
