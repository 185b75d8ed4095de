namespace Brackenride;

/// <summary>What the catalogue says of one level. Its keys in the document are these names.</summary>
public sealed class LevelData
{
    /// <summary>The level's number. A second round has the same track and another id.</summary>
    public int ID;
    public int LevelPackNumber;

    /// <summary>The place on the level map, counted from 0. A bonus level has that of the normal level before it.</summary>
    public int OrderNumber;

    /// <summary>The short name, such as "12".</summary>
    public string LevelCode = "";
    public bool IsBonusLevel;
    public string LevelName = "";
    public Theme Theme;
    public Difficulty Difficulty;

    /// <summary>Seconds; so is the next.</summary>
    public float TargetTimeFor2Stars;
    public float TargetTimeFor3Stars;

    public int NumberOfSecretCollectibles;
    public int GemReward;
    public int LevelVersion;

    /// <summary>Only second rounds have any.</summary>
    public SecondRoundLevelMissions? Missions;
    public string AnalyticsLevelCode = "";
}
