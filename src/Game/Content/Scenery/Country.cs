namespace Brackenride;

/// <summary>
/// A kind of country that levels lie in: its light and air, how the land lies, what grows there, what people have built, and what they make tracks of.
/// Colours are sRGB.
/// </summary>
sealed record Country(Atmosphere Air)
{
    public LandForm Land { get; init; } = new();

    public Country At(Hour hour) => this with { Air = Air.At(hour) };

    public Soil Soil { get; init; }

    /// <summary>What shows where people walk and drive.</summary>
    public Soil Paths { get; init; } = Soil.Earth;

    /// <summary>Tints of the ground: lush, dry, and in patches.</summary>
    public required int[] Grass { get; init; }

    public required int[] Leaves { get; init; }

    public required int[] Firs { get; init; }

    /// <summary>The trees that bear <see cref="Leaves"/>, and the others, which have the tints of <see cref="Firs"/>.</summary>
    public TreeKind LeafyTrees { get; init; } = TreeKind.Leafy;

    public TreeKind OtherTrees { get; init; } = TreeKind.Fir;

    /// <summary>The ridges on the horizon, from the nearest to the farthest.</summary>
    public required int[] Ridges { get; init; }

    /// <summary>The height above which they are white.</summary>
    public float SnowLine { get; init; } = float.PositiveInfinity;

    /// <summary>How many of the trees bear leaves.</summary>
    public float LeafyShare { get; init; } = 0.55f;

    /// <summary>1 for trees of the usual height.</summary>
    public float TreeSize { get; init; } = 1;

    /// <summary>How many trees stand behind the track, and how many out in the country: 1 for woods, 0 for none.</summary>
    public float Woods { get; init; } = 1;

    public float FarWoods { get; init; } = 1;

    /// <summary>How deep the water is in which trees still stand.</summary>
    public float Wading { get; init; }

    public float Bushes { get; init; } = 1;

    /// <summary>1 for a lush meadow.</summary>
    public float GrassGrowth { get; init; } = 1;

    public float FlowerGrowth { get; init; } = 1;

    public float Boulders { get; init; } = 1;

    /// <summary>What grows on the striped fields out in the country; none where nobody tills it.</summary>
    public int[] Fields { get; init; } = [];

    public bool HasSnowfall { get; init; }

    public int[] Flowers { get; init; } = [0xFFF3E0, 0xFFC83D, 0xE85D75, 0x9B7BE0];

    public int[] Pennants { get; init; } = [0xD8432F, 0xF6F1E6, 0x2E8C9A, 0xF2B632];

    public TrackLook Track { get; init; } = new();

    public FenceKind Fence { get; init; } = FenceKind.Rope;

    /// <summary>What people have left right beside the track.</summary>
    public Thing[] Trackside { get; init; } = [StrawBale.Pile, TyreStack.Pile];

    /// <summary>All else that stands along the track.</summary>
    public Row[] Rows { get; init; } = [];

    /// <summary>What the villages on the lakes are built of.</summary>
    public Thing House { get; init; } = Cottage.Build;
}
