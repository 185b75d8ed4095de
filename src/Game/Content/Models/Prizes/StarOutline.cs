namespace Brackenride;

/// <summary>The star that the game puts on all that is of gold.</summary>
static class StarOutline
{
    public static Vector2[] Of(float radius)
    {
        var points = new Vector2[10];
        for (var i = 0; i < points.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / points.Length);
            points[i] = new Vector2(sin, cos) * (i % 2 == 0 ? radius : radius * 0.48f);
        }
        return points;
    }
}
