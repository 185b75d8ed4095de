namespace Brackenride;

/// <summary>What boxes of one rarity can hold, each by its weight.</summary>
public sealed record ChestRarityData(params (int Weight, RewardData Reward)[] Rewards)
{
    public RewardData GetReward()
    {
        var total = 0;
        foreach (var (weight, _) in Rewards) total += weight;

        // The total itself can be drawn too: the first entry gets one chance more than its weight.
        var roll = Chance.Range(0, total + 1);
        var sum = 0;
        foreach (var (weight, reward) in Rewards)
        {
            sum += weight;
            if (sum >= roll) return reward;
        }
        Log.Error("Error! Could not find the roll??, random number: " + roll);
        return Rewards[^1].Reward;
    }

    /// <summary>Opens a box without a ceremony.</summary>
    public void GetChestReward() => GetReward().GetReward(equip: false, showRewardEffect: true, giveReplacementReward: true);
}
