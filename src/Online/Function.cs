namespace Brackenride.Online;

/// <summary>Something that games can ask.</summary>
sealed record Function(Func<Call, string> Run) : RequestKind
{
    /// <summary>All that it changes is stored together, or nothing of it.</summary>
    public bool Writes { get; init; }

    /// <summary>Whether somebody can ask it whom the service doesn't know, or no longer.</summary>
    public bool IsForStrangers { get; init; }

    /// <summary>The field in which the game says who asks. Nobody can say that he is somebody else.</summary>
    public string? SenderField { get; init; } = "ownId";
}
