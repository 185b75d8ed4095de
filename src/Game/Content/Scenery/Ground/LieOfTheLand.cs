namespace Brackenride;

/// <summary>
/// How high the country lies some way off a track that turns: between the heights of all its parts, those that are near counting most,
/// and nearer to the low ones, so that no hill of one part stands before another.
/// </summary>
sealed class LieOfTheLand
{
    const float Spacing = 6;

    /// <summary>Metres over which one part's height passes into another's.</summary>
    const float Softness = 12;

    readonly (float X, float Z, float Weight)[] _parts;
    readonly float _lowest;

    public LieOfTheLand(GroundLine line, Route route, float end)
    {
        _lowest = line.Lowest(0, end);
        _parts = new (float, float, float)[(int)(end / Spacing) + 1];
        for (var i = 0; i < _parts.Length; i++)
        {
            var place = route.ToWorld(new Vector3(0, 0, i * Spacing));
            _parts[i] = (place.X, place.Z, MathF.Exp(_lowest - line.At(i * Spacing)));
        }
    }

    public float At(float x, float z)
    {
        var (sum, total) = (0f, 0f);
        foreach (var part in _parts)
        {
            float dx = x - part.X, dz = z - part.Z;
            var near = 1 / (dx * dx + dz * dz + Softness * Softness);
            near *= near;
            sum += near * part.Weight;
            total += near;
        }
        return _lowest - MathF.Log(sum / total);
    }
}
