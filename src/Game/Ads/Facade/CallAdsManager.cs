namespace Brackenride;

/// <summary>The one place where pages and levels ask for ads.</summary>
public sealed partial class CallAdsManager : Component
{
    static readonly Listeners _rewardNotReady = new();

    /// <summary>The player wants to earn something, and there is no ad to watch.</summary>
    public static event Action rewardNotReadyAction { add => _rewardNotReady.Add(value); remove => _rewardNotReady.Remove(value); }

    public static CallAdsManager? instance { get => field.IfExists(); private set; }

    public static IAdsPlatform adsPlatform { get; set; } = new AndroidAdsPlatform();

    /// <summary>Ads pay for something. Where there are none, their rewards are given for nothing, and no button should offer that.</summary>
    public static bool HasRewards => !AdsManager.ignoreReward;

    /// <summary>The page that wants a rectangle just now: null before the first one does, empty when none does.</summary>
    public static string? sceneName => adsPlatform.sceneName;

    public static bool BannerNAReady => adsPlatform.BannerNAReady();

    public static bool BannerReady => adsPlatform.BannerReady();

    public static bool RewardedIsReady => adsPlatform.RewardedIsReady();

    public static void LoadInterByGroup(string group) => Trace("Load inter " + group).InitInter(group);

    public static void StopReloadFS(string group) => Trace("Stop  reload inter " + group).StopReloadFS(group);

    public static void ShowInter(ConstAds position, Action? complete = null) => ShowInter(position.ToString(), complete);

    /// <summary>Whatever comes next doesn't wait for the ad, nor for there to be one.</summary>
    public static void ShowInter(string pos, Action? complete = null) => Trace("show inter " + pos).ShowInter(pos, complete);

    public static void LoadReward() => Trace("InitReward").InitReward();

    /// <summary>Gives the reward once the ad was watched. False when there is none; the player is told so.</summary>
    public static bool ShowRewardVideo(string pos, Action? actionDone) => Trace("ShowRewardVideo").ShowRewardVideo(pos, actionDone);

    public static bool CheckInternet() => InternetManager.IsInternetAvailable;

    static IAdsPlatform Trace(string wish)
    {
        LogHelper.CheckPoint(wish);
        return adsPlatform;
    }
}
