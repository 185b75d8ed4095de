namespace Brackenride;

/// <summary>How a piece of track is made: what carries it, how wide it is, and what one rides on.</summary>
public sealed record TrackMake(TrackSupport Support)
{
    public float Width { get; init; } = 2;

    /// <summary>Wood when nothing else is said: snowy, mossy or dry, as the theme has it.</summary>
    public RampData.RampMaterial Deck { get; init; }

    /// <summary>Single boards with gaps between them in place of a closed deck. They leave no room for kerbs.</summary>
    public bool IsOfBoards { get; init; }

    /// <summary>The red and white blocks along both edges.</summary>
    public bool HasKerbs { get; init; } = true;

    /// <summary>Steel across both ends, for decks that wheels land on or knock against.</summary>
    public bool HasEndStrips { get; init; }

    public static implicit operator TrackMake(TrackSupport support) => new(support);
}
