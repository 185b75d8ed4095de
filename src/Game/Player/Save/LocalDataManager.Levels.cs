/*
 * Keeps the player's progress by level: stars, best times and rewards taken. The properties hold
 * nothing themselves: each getter asks GetData under a fixed key, and only the setter calls
 * SaveData. With nothing saved, arrays come back empty and dictionaries null, so readers must
 * check the length or for null first.
 */
namespace Brackenride;

public sealed partial class LocalDataManager
{
    /// <summary>By level index, as are the best times in seconds.</summary>
    public int[] LevelStars { get => GetData<int[]>("LevelStars", []); set => SaveData(value, "LevelStars"); }

    /// <summary>
    /// Has its own key, so stars of the second round don't overwrite those of the first.
    /// </summary>
    public int[] LevelStarsSecondRound { get => GetData<int[]>("LevelStarsSR", []); set => SaveData(value, "LevelStarsSR"); }

    public float[] LevelTimes { get => GetData<float[]>("LevelTimes", []); set => SaveData(value, "LevelTimes"); }

    public float[] LevelTimesSecondRound { get => GetData<float[]>("LevelTimesSR", []); set => SaveData(value, "LevelTimesSR"); }

    /// <summary>By level, the letters of the bikes that have taken its reward for three stars.</summary>
    public Dictionary<string, string>? LevelGemRewards
    {
        get => GetData<Dictionary<string, string>?>("LevelGemRewards", null);
        set => SaveData(value, "LevelGemRewards");
    }

    /// <summary>
    /// Recorded apart from the three-star reward, so that taking one leaves the other open.
    /// </summary>
    public Dictionary<string, string>? LevelGemRewardsTwoStar
    {
        get => GetData<Dictionary<string, string>?>("LevelGemRewardsTwoStar", null);
        set => SaveData(value, "LevelGemRewardsTwoStar");
    }

    public Dictionary<string, string>? LevelGemRewardsOneStar
    {
        get => GetData<Dictionary<string, string>?>("LevelGemRewardsOneStar", null);
        set => SaveData(value, "LevelGemRewardsOneStar");
    }

    /// <summary>
    /// Saved as "LevelRewardsClaimed", without the "Progress" of the property's name.
    /// </summary>
    public Dictionary<int, bool>? LevelProgressRewardsClaimed
    {
        get => GetData<Dictionary<int, bool>?>("LevelRewardsClaimed", null);
        set => SaveData(value, "LevelRewardsClaimed");
    }

    public Dictionary<int, string>? LevelSecretCollectibles
    {
        get => GetData<Dictionary<int, string>?>("LevelSecretCollectibles", null);
        set => SaveData(value, "LevelSecretCollectibles");
    }
}
