namespace Brackenride;

/// <summary>How a run, or the latest attempt in it, ended.</summary>
public enum GameResult
{
    Null = 0,
    Victory = 1,

    /// <summary>A death, a lost race, or missions that were not met.</summary>
    Defeat = 2,
    Tie = 3,
}
