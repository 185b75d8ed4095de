namespace Brackenride;

/// <summary>Still water in a hollow of the valley. Its long side lies along the track there, whose heading is in degrees.</summary>
sealed record Lake(Vector3 Center, Vector2 Reach, float Heading, int Seed)
{
    const float Depth = 3;
    const float Bank = 0.8f, BankSlope = 0.35f;

    /// <summary>How far the sheet of water reaches under the ground of the shore, as a share of the lake.</summary>
    public const float Spread = 1.45f;

    readonly (float Sin, float Cos) _turn = MathF.SinCos(Heading / Vectors.DegreesPerRadian);

    /// <summary>Stands higher than the valley on its far side, which rises to hold it.</summary>
    public bool IsBay { get; init; }

    /// <summary>The ground's height with the hollow dug into it.</summary>
    public float Hollow(float ground, float x, float z)
    {
        var out01 = OutFromMiddle(x, z);
        if (IsBay) ground = MathF.Max(ground, Center.Y + Bank - MathF.Max(0, out01 - Spread) * Reach.X * BankSlope);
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
            yield return At(new Vector2(cos, sin) * Spread);
        }
    }

    /// <summary>Where people have settled, across the water.</summary>
    public Vector2 Village => At(new Vector2(-1.42f, 0.3f));

    /// <summary>-1 at the far shore, 1 at the one below the track.</summary>
    public float TowardsTrack(Vector3 place) => FromMiddle(place.X, place.Z).X;

    public bool IsWet(float x, float z) => OutFromMiddle(x, z) < 1.08f;

    /// <summary>0 in the middle, 1 at the waterline, which has bays and spits.</summary>
    float OutFromMiddle(float x, float z)
    {
        var out01 = FromMiddle(x, z);
        if (MathF.Abs(out01.X) > 3 || MathF.Abs(out01.Y) > 3) return 3;
        return out01.Length() * (1 + 0.28f * Noise.Fractal(x * 0.03f, z * 0.03f, 3, seed: Seed + 21));
    }

    /// <summary>Towards the track and along it, as shares of the lake's reach.</summary>
    Vector2 FromMiddle(float x, float z)
    {
        var (dx, dz) = (x - Center.X, z - Center.Z);
        return new Vector2(_turn.Cos * dx - _turn.Sin * dz, _turn.Sin * dx + _turn.Cos * dz) / Reach;
    }

    Vector2 At(Vector2 fromMiddle)
    {
        var (aside, along) = (fromMiddle.X * Reach.X, fromMiddle.Y * Reach.Y);
        return new Vector2(Center.X + _turn.Cos * aside + _turn.Sin * along, Center.Z + _turn.Cos * along - _turn.Sin * aside);
    }
}
