namespace Brackenride;

/// <summary>What became of the game's wishes for ads, whoever was to bring them.</summary>
public sealed class CommonAdEvents
{
    public Listeners<string> FA_UpdateStatus { get; } = new();

    public Listeners<string> RW_UpdateStatus { get; } = new();

    public Listeners<string> AO_UpdateStatus { get; } = new();

    public Listeners<string> BN_UpdateStatus { get; } = new();

    public Listeners<string> MRec_UpdateStatus { get; } = new();

    /// <summary>An ad is about to cover the game.</summary>
    public Listeners FS_OnOpen { get; } = new();

    /// <summary>The player is back from it.</summary>
    public Listeners FS_OnClose { get; } = new();
}
