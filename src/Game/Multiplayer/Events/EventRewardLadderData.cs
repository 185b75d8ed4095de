namespace Brackenride;

/// <summary>One of the events that take turns: its lives, its levels and the prizes from the first win to the last.</summary>
public sealed class EventRewardLadderData : RewardLadderData
{
    public required string EventName;

    /// <summary>Empty where the prize's own name will do.</summary>
    public string GrandPrizeName = "";

    /// <summary>Players' files hold it: no two events share one.</summary>
    public required int ID;

    /// <summary>Races that can be lost before the player falls back to his last checkpoint.</summary>
    public required int lives;

    /// <summary>The player has no lives to see, and only his last checkpoint.</summary>
    public bool ShowOnlyCurrentCheckpoint;

    /// <summary>The last one is the grand prize.</summary>
    public required List<EventRewardStepData> rewards;

    /// <summary>Where its races are run, as far as there are opponents; empty for anywhere.</summary>
    public int[] Levels = [];

    public override IReadOnlyList<RewardStepData> GetRewards() => [.. rewards];

    public List<EventRewardStepData> GetRewardsWithoutConvert() => rewards;

    public string GetEventNameWithoutSpace() => EventName.Replace(' ', '_');
}
