namespace Brackenride;

/// <summary>What the player is shown after a reward.</summary>
/// <param name="Amount">Money that was paid, if any.</param>
/// <param name="IsReplacement">It was paid because the player has the reward already.</param>
public readonly record struct RewardNotice(RewardData Reward, int Amount, Currency Currency, bool IsReplacement);
