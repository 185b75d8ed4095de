namespace Brackenride.Online;

/// <summary>What a game has to know of a request before it sends it.</summary>
public record RequestKind
{
    public WhenAway WhenAway { get; init; }

    /// <summary>Others can see the player by it.</summary>
    public bool ShowsPlayer { get; init; }

    /// <summary>Whoever has hidden from others is among them again.</summary>
    public bool EndsHiding { get; init; }
}
