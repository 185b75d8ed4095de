namespace Brackenride;

/// <summary>Sits at the root of a level's content and says what level it is. Builders, checkpoints and ghosts hang below it.</summary>
public sealed class LevelMetaData : Component
{
    public int UniqueLevelID_DONT_TOUCH = -1;
    public bool IsBonusLevel;
    public int GemReward = 1;

    /// <summary>What the player reads; the component's object keeps a name of its own.</summary>
    public new string Name = "";

    public Theme Theme;
    public Hour Hour;

    /// <summary>Seconds.</summary>
    public float TargetTimeFor2Stars;
    public float TargetTimeFor3Stars;

    public Difficulty Difficulty;

    /// <summary>Riding alone starts with the countdown here too.</summary>
    public bool ShouldUseCoundown;
    public bool ShouldHoldAbsolutelyStillDuringCountdown;

    public int LevelVersion;
    public SecondRoundLevelMissions Missions = new();

    /// <summary>Says of the level what the catalogue says of it.</summary>
    public void Take(LevelData data)
    {
        UniqueLevelID_DONT_TOUCH = data.ID;
        IsBonusLevel = data.IsBonusLevel;
        GemReward = data.GemReward;
        Name = data.LevelName;
        Theme = data.Theme;
        TargetTimeFor2Stars = data.TargetTimeFor2Stars;
        TargetTimeFor3Stars = data.TargetTimeFor3Stars;
        Difficulty = data.Difficulty;
        LevelVersion = data.LevelVersion;
        var secondRound = data.ID + LevelDataManager.SecondRoundLevelIndexOffset;
        if (LevelDataManager.Instance.DoesLevelExist(secondRound)) Missions = LevelDataManager.Instance.GetMissions(secondRound) ?? new();
    }

    /// <summary>Derives the second round's times from the first round's best.</summary>
    public void InitializeSecondRoundTargetTimes()
    {
        Missions.ThreeStarTime = TargetTimeFor3Stars;
        Missions.TwoStarTime = Missions.ThreeStarTime + 5;
        Missions.OneStarTime = Missions.ThreeStarTime + 10;
    }
}
