namespace Brackenride;

/// <summary>Rewards that are reached one after the other.</summary>
public abstract class RewardLadderData
{
    public abstract IReadOnlyList<RewardStepData> GetRewards();
}
