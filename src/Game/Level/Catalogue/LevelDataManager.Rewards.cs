using System.Globalization;

namespace Brackenride;

// What a finished level pays.
public sealed partial class LevelDataManager
{
    const int CoinsForFirstFinish = 500;
    const float BonusLevelFactor = 1.5f;

    /// <summary>By stars.</summary>
    static readonly int[] _coinsForStars = [0, 100, 250, 500];

    // By level, the letters of the bikes that have taken its gems. Bonus levels have some for two stars and for one as well.
    Dictionary<string, string>? _levelRewards, _levelRewardsTwoStar, _levelRewardsOneStar;

    /// <summary>Pays every finish; only the first one of a level brings the extra.</summary>
    public void GiveLevelRewardToPlayer_Steam(bool isBonus, int starsBefore, int starsNow)
    {
        var coins = GetCoinsForFinish(isBonus, starsBefore, starsNow);
        ShowOnWonPage(coins, starsNow);
        LocalDataManager.Instance.ModifyCurrency(coins, Currency.Coins);
    }

    internal static int GetCoinsForFinish(bool isBonus, int starsBefore, int starsNow)
    {
        var coins = _coinsForStars[starsNow] + (starsBefore == 0 ? CoinsForFirstFinish : 0);
        return isBonus ? (int)(coins * BonusLevelFactor) : coins;
    }

    /// <summary>The gems that the current bike has yet to fetch from a level.</summary>
    public int GetGemRewardLeftInLevelWithCurrentBike(int id)
    {
        if (GetIsBonusLevel(id))
        {
            if (!HasClaimed(_levelRewardsOneStar, id)) return 3;
            if (!HasClaimed(_levelRewardsTwoStar, id)) return 2;
        }
        return HasClaimed(_levelRewards, id) ? 0 : 1;
    }

    /// <summary>Gives each bike a gem for a level, and on bonus levels one for every star.</summary>
    public void GiveLevelRewardToPlayer(int id, bool isBonus, int stars)
    {
        GetLevelRewardFromLocalData();
        Dictionary<string, string>[] tiers = (isBonus, stars) switch
        {
            (true, 1) => [_levelRewardsOneStar!],
            (true, 2) => [_levelRewardsTwoStar!, _levelRewardsOneStar!],
            (true, _) => [_levelRewards!, _levelRewardsTwoStar!, _levelRewardsOneStar!],
            _ => [_levelRewards!],
        };
        var gems = HasClaimed(tiers[0], id) ? 0 : tiers.Count(tier => HandleGemRewardDict(tier, id));
        ShowOnWonPage(gems, stars);
        if (gems == 0) return;
        LocalDataManager.Instance.ModifyCurrency(gems, Currency.Gems);
        SaveLevelRewards();
    }

    public void SaveLevelRewards()
    {
        var data = LocalDataManager.Instance;
        data.LevelGemRewards = _levelRewards;
        data.LevelGemRewardsTwoStar = _levelRewardsTwoStar;
        data.LevelGemRewardsOneStar = _levelRewardsOneStar;
    }

    static void ShowOnWonPage(int amount, int stars) => InGameUIController.Instance?.GetUI<InGameUI_Won>()?.SetRewardParametersAfterLevel(amount, stars);

    void GetLevelRewardFromLocalData()
    {
        var data = LocalDataManager.Instance;
        _levelRewards ??= data.LevelGemRewards ??= [];
        _levelRewardsTwoStar ??= data.LevelGemRewardsTwoStar ??= [];
        _levelRewardsOneStar ??= data.LevelGemRewardsOneStar ??= [];
    }

    static bool HasClaimed(Dictionary<string, string>? tier, int id) =>
        tier?.GetValueOrDefault(KeyOf(id))?.Contains(BikeDataManager.Instance.GetCurrenBikeGemRewardIdentifier(), StringComparison.Ordinal) == true;

    /// <summary>False when the current bike had it already.</summary>
    static bool HandleGemRewardDict(Dictionary<string, string> tier, int id)
    {
        if (HasClaimed(tier, id)) return false;
        tier[KeyOf(id)] = tier.GetValueOrDefault(KeyOf(id)) + BikeDataManager.Instance.GetCurrenBikeGemRewardIdentifier();
        return true;
    }

    static string KeyOf(int id) => id.ToString(CultureInfo.InvariantCulture) + (IsSecondRoundLevel(id) ? "v2" : "");
}
