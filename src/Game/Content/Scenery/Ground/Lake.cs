namespace Brackenride;

/// <summary>Still water in a hollow of the valley.</summary>
sealed record Lake(Vector3 Center, Vector2 Reach, int Seed)
{
    const float Depth = 3;

    /// <summary>The ground's height with the hollow dug into it.</summary>
    public float Hollow(float ground, float x, float z)
    {
        var out01 = OutFromMiddle(x, z);
        if (out01 > 1.6f) return ground;
        var bed = Center.Y - Depth * (1 - out01 * out01);
        return ground + (bed - ground) * Noise.SmoothStep(1.6f, 1, out01);
    }

    /// <summary>1 on the strand and below, 0 from a little above the water on.</summary>
    public float ShoreAt(float x, float z, float height) =>
        OutFromMiddle(x, z) > 1.6f ? 0 : 1 - Noise.SmoothStep(Center.Y + 0.3f, Center.Y + 1.1f, height);

    public bool IsWet(float x, float z) => OutFromMiddle(x, z) < 1.08f;

    /// <summary>0 in the middle, 1 at the waterline, which has bays and spits.</summary>
    float OutFromMiddle(float x, float z)
    {
        float dx = (x - Center.X) / Reach.X, dz = (z - Center.Z) / Reach.Y;
        if (MathF.Abs(dx) > 2 || MathF.Abs(dz) > 2) return 2;
        return MathF.Sqrt(dx * dx + dz * dz) * (1 + 0.28f * Noise.Fractal(x * 0.03f, z * 0.03f, 3, seed: Seed + 21));
    }
}
