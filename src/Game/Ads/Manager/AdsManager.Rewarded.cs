namespace Brackenride;

// Ads that the player chooses to watch for something.
public sealed partial class AdsManager
{
    const string RewardCountKey = "Reward count";

    Action? _rwAction;

    /// <summary>Gives every reward without an ad: where there is no advertising, or when a developer tries something out.</summary>
    public static bool ignoreReward { get; set; }

    public static string LastRewardedPos { get; private set; } = "";

    public static int GetRewardCount => Preferences.GetInt(RewardCountKey, 0);

    public static bool IsRewardedReady => ignoreReward || CoreOr(TF_Event.Common.RW_UpdateStatus)?.IsRWReady() == true;

    /// <summary>True when there is an ad to watch. The action comes once enough of it was watched, and never for somebody who closes it early.</summary>
    public static bool ShowRewardVideo(string pos, Action? onRewardSuccess)
    {
        if (ignoreReward)
        {
            TF_Event.Common.RW_UpdateStatus.Raise($"Request {pos} => Ignore by script editor");
            onRewardSuccess?.Invoke();
            return true;
        }
        if (CoreOr(TF_Event.Common.RW_UpdateStatus) is not { } core) return false;
        if (!core.IsRWReady())
        {
            TF_Event.Common.RW_UpdateStatus.Raise("Rewarded is not ready");
            return false;
        }
        (Ins!._rwAction, LastRewardedPos) = (onRewardSuccess, pos);
        core.ShowRewarded();
        return true;
    }

    public static void InitRewardManually() =>
        CoreToLoad(NetConfigsSO.Ins.IsInitRWManually, Config.rewarded, "RW", TF_Event.Common.RW_UpdateStatus)?.InitializeRWAds();

    public static void SetRewardCount() => Count(RewardCountKey, "reward_count");

    // What the player gets may lead him to the next ad at once, whose reward has to stay.
    void PayReward()
    {
        var action = _rwAction;
        (_rwAction, isGetReward) = (null, false);
        action?.Invoke();
    }
}
