namespace Brackenride;

/// <summary>Things that stand behind the track one after the other, picked by chance. Metres.</summary>
sealed record Row(params Thing[] Things)
{
    /// <summary>From here on things throw no shadow and lose their small parts.</summary>
    const float Far = 45;

    /// <summary>
    /// How far behind the track the nearest and the farthest of them stand;
    /// less than 0 is in front of it. There, what is tall stands only where it hides nothing.
    /// </summary>
    public required (float Nearest, float Farthest) Behind { get; init; }

    /// <summary>From one to the next, more or less.</summary>
    public required float Every { get; init; }

    /// <summary>Each touches the next one, as in a street or a wall.</summary>
    public bool IsClosed { get; init; }

    /// <summary>How many of the places are taken.</summary>
    public float Share { get; init; } = 1;

    public (float Least, float Most) Size { get; init; } = (1, 1);

    /// <summary>Degrees by which they are turned away from the track, to either side.</summary>
    public float Turn { get; init; } = 8;

    /// <summary>What else has to keep away from the middle of each.</summary>
    public float Room { get; init; } = 1.5f;

    /// <summary>Lies or stands in the water, and only there.</summary>
    public bool IsOnWater { get; init; }

    /// <summary>Only where the boards are so high that one looks at the ground below them.</summary>
    public bool IsBelowTrack { get; init; }

    /// <summary>The light that each gives in the dark, its place as seen from the thing's foot.</summary>
    public Lamp? Light { get; init; }

    /// <summary>Only fills the picture: left out at low quality.</summary>
    public bool IsExtra { get; init; }

    /// <summary>Not worth drawing where the shadow falls away from the track, onto what nobody sees.</summary>
    public bool HasShadow { get; init; } = true;

    public bool NeedsLevelGround { get; init; }

    /// <summary>How many different ones there are of each thing.</summary>
    public int Variants { get; init; } = 3;

    public bool IsFar => Behind.Nearest > Far;

    public bool IsInFront => Behind.Nearest < 0;
}
