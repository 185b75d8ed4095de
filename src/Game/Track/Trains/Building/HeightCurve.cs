namespace Brackenride;

/// <summary>A smooth line through a railway's height points.</summary>
static class HeightCurve
{
    /// <param name="balls">At least two objects along the way.</param>
    /// <param name="ballFrequency">Balls a metre: the more there are, the fewer points are needed between them.</param>
    public static TrackLine Through(Transform balls, float ballFrequency) =>
        new(CatmullRom.Line(balls, Math.Max(2, (int)MathF.Ceiling(10 / ballFrequency))), isFlat: true);
}
