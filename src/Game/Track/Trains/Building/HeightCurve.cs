namespace Brackenride;

/// <summary>A smooth line through a railway's height points.</summary>
static class HeightCurve
{
    /// <param name="balls">At least two objects along the way.</param>
    /// <param name="ballFrequency">Balls a metre: the more there are, the fewer points are needed between them.</param>
    public static TrackLine Through(Transform balls, float ballFrequency)
    {
        var steps = Math.Max(2, (int)MathF.Ceiling(10 / ballFrequency));
        var points = new Vector3[(balls.ChildCount - 1) * steps];
        for (var i = 0; i < points.Length; i++)
        {
            var ball = i / steps;
            points[i] = Curve((float)(i % steps) / steps, At(ball - 1), At(ball), At(ball + 1), At(ball + 2));
        }
        return new TrackLine(points, isFlat: true);

        Vector3 At(int ball) => balls.GetChild(ball.Clamp(0, balls.ChildCount - 1)).Position;
    }

    /// <summary>From the second place to the third; the others say where it comes from and goes to.</summary>
    static Vector3 Curve(float t, Vector3 a, Vector3 b, Vector3 c, Vector3 d) =>
        0.5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * (t * t) + (3 * b - a - 3 * c + d) * (t * t * t));
}
