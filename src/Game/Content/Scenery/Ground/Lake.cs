namespace Brackenride;

/// <summary>Still water in a hollow of the valley.</summary>
sealed record Lake(Vector3 Center, Vector2 Reach, int Seed)
{
    const float Depth = 3;

    /// <summary>How far the sheet of water reaches under the ground of the shore, as a share of the lake.</summary>
    public const float Spread = 1.45f;

    /// <summary>The ground's height with the hollow dug into it.</summary>
    public float Hollow(float ground, float x, float z)
    {
        var out01 = OutFromMiddle(x, z);
        if (out01 > 1.6f) return ground;
        var bed = Center.Y - Depth * (1 - out01 * out01);
        return ground + (bed - ground) * Noise.SmoothStep(1.6f, 1, out01);
    }

    /// <summary>How bare the strand is: most so at the water, not at all from a little above it on.</summary>
    public float ShoreAt(float x, float z, float height) =>
        OutFromMiddle(x, z) > 1.6f ? 0 : 0.62f - 0.62f * Noise.SmoothStep(Center.Y + 0.15f, Center.Y + 0.6f, height);

    /// <summary>Places all round it, just outside.</summary>
    public IEnumerable<Vector2> Shore()
    {
        for (var i = 0; i < 48; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 48);
            yield return new Vector2(Center.X, Center.Z) + new Vector2(cos, sin) * Reach * Spread;
        }
    }

    /// <summary>Where people have settled, across the water.</summary>
    public Vector2 Village => new(Center.X - Reach.X * 1.42f, Center.Z + Reach.Y * 0.3f);

    public bool IsWet(float x, float z) => OutFromMiddle(x, z) < 1.08f;

    /// <summary>0 in the middle, 1 at the waterline, which has bays and spits.</summary>
    float OutFromMiddle(float x, float z)
    {
        float dx = (x - Center.X) / Reach.X, dz = (z - Center.Z) / Reach.Y;
        if (MathF.Abs(dx) > 2 || MathF.Abs(dz) > 2) return 2;
        return MathF.Sqrt(dx * dx + dz * dz) * (1 + 0.28f * Noise.Fractal(x * 0.03f, z * 0.03f, 3, seed: Seed + 21));
    }
}
