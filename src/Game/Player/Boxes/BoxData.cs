namespace Brackenride;

/// <summary>The box that is being opened.</summary>
public sealed class BoxData
{
    public BoxRarity Rarity { get; set; }

    /// <summary>Taps that may still make the box a better one.</summary>
    public int ChancesLeft { get; set; }

    public int ChancesTotal { get; init; }

    /// <summary>What the screen shows: it learns of an upgrade only when the box does.</summary>
    public int ChancesLeftUI { get; set; }

    /// <summary>Drawn when the box opens.</summary>
    public RewardData? rewardGot { get; set; }

    public void UpgradeRarity()
    {
        Rarity++;
        // There is nothing better.
        if (Rarity == BoxRarity.Legendary) ChancesLeft = 0;
    }
}
