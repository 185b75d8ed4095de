namespace Brackenride;

/// <summary>One step of an event: what the next win brings.</summary>
public sealed class EventRewardStepData : RewardStepData
{
    /// <summary>Whoever runs out of lives falls back to the last one that he has reached.</summary>
    public bool IsCheckpoint;

    static EventDataManager Manager => EventDataManager.Instance!;

    static EventProgressData Progress => LocalDataManager.Instance.EventProgress;

    /// <summary>By the highest wins: a prize stays won when the player falls back.</summary>
    public override ElementStatus GetRewardStatus(int index)
    {
        var progress = Progress;
        var claim = index < progress.PrizesClaimed?.Length ? progress.PrizesClaimed[index] : 0;
        if (claim == 1) return ElementStatus.Claimed;
        return claim != 0 || progress.HighestWins < index + 1 ? ElementStatus.Locked : ElementStatus.Unclaimed;
    }

    public override FrameStatus GetFrameStatus(int index)
    {
        var wins = Progress.CurrentWins;
        return index == wins ? FrameStatus.Half : index < wins ? FrameStatus.Filled : FrameStatus.Empty;
    }

    /// <summary>Several things at once would cover the page with notices.</summary>
    public override void OnRewardClaimed(int index) => Claim(index, Rewards is [_] || Rewards[0].storeItemType != RewardData.Type.Character);

    /// <summary>Pays the step, once: what the page shows may be older than the last click.</summary>
    /// <returns>Whether there was something to pay.</returns>
    public bool Claim(int index, bool showsEffect)
    {
        if (GetRewardStatus(index) != ElementStatus.Unclaimed) return false;
        foreach (var reward in Rewards) reward.GetReward(equip: false, showsEffect, giveReplacementReward: true);
        Manager.OnRewardClaimed(index);
        return true;
    }

    public override bool IsSelected(int index) => index == Progress.CurrentWins;

    public override bool EnableCheckpointMarker(int index)
    {
        var current = Manager.GetCurrentEvent();
        return current.ShowOnlyCurrentCheckpoint ? Progress.CurrentWins == index + 1 : current.rewards[index].IsCheckpoint;
    }

    public override bool GetIsCheckpointActive(int index) => Progress.CurrentWins >= index + 1;

    public override bool UseCgForCheckpoint() => Manager.GetCurrentEvent().ShowOnlyCurrentCheckpoint;
}
