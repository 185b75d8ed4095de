namespace Brackenride;

/// <summary>What the country round a level looks like: the light and air, and what grows there. Colours are sRGB.</summary>
sealed record Country(Atmosphere Air)
{
    /// <summary>Tints of the grass: lush, dry, and in patches.</summary>
    public required int[] Grass { get; init; }

    public required int[] Leaves { get; init; }

    public required int[] Firs { get; init; }

    /// <summary>The ridges on the horizon, from the nearest to the farthest.</summary>
    public required int[] Ridges { get; init; }

    /// <summary>How many of the trees bear leaves; the others are firs.</summary>
    public float LeafyShare { get; init; } = 0.55f;

    /// <summary>1 for a lush meadow.</summary>
    public float GrassGrowth { get; init; } = 1;

    public float FlowerGrowth { get; init; } = 1;

    public bool HasSnowfall { get; init; }

    public int[] Flowers { get; init; } = [0xFFF3E0, 0xFFC83D, 0xE85D75, 0x9B7BE0];

    public int[] Pennants { get; init; } = [0xD8432F, 0xF6F1E6, 0x2E8C9A, 0xF2B632];
}
