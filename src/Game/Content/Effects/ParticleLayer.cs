namespace Brackenride;

/// <summary>One kind of particles within an effect. Pairs are ranges.</summary>
sealed record ParticleLayer
{
    public required int Count { get; init; }

    public required (float From, float To) Size { get; init; }

    public required (float From, float To) Seconds { get; init; }

    public (float From, float To) Speed { get; init; }

    public required Vector4 Color { get; init; }

    /// <summary>Particles have any colour between the two.</summary>
    public Vector4? Until { get; init; }

    /// <summary>How many times their first size they have at their end.</summary>
    public float Growth { get; init; } = 1;

    /// <summary>The ball or mouth that they come from.</summary>
    public float Radius { get; init; }

    /// <summary>Degrees about straight up; 0 lets them fly in all directions.</summary>
    public float UpwardSpread { get; init; }

    public float Gravity { get; init; }

    public float Drag { get; init; }

    /// <summary>Degrees a second, either way.</summary>
    public float Spin { get; init; }

    /// <summary>Solid pieces have one.</summary>
    public Mesh? Shape { get; init; }
}
