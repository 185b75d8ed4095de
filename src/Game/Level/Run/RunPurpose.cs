namespace Brackenride;

/// <summary>What a level is loaded for.</summary>
/// <param name="Drive">Whom the player races, or watches.</param>
/// <param name="SecondDrive">Watched beside the first one.</param>
public sealed record RunPurpose(GameType Mode, TrackData? Drive = null, TrackData? SecondDrive = null)
{
    /// <summary>The player rides alone, for stars.</summary>
    public static RunPurpose Stars { get; } = new(GameType.SinglePlayer);

    /// <summary>The player rides alone, for nothing.</summary>
    public static RunPurpose Practice { get; } = new(GameType.SinglePlayer) { IsPractice = true };

    public bool IsPractice { get; private init; }
}
