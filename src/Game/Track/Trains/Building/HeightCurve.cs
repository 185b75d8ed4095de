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
        for (var i = 0; i < points.Length; i++) points[i] = CatmullRom.Through(balls, i / steps, (float)(i % steps) / steps);
        return new TrackLine(points, isFlat: true);
    }
}
