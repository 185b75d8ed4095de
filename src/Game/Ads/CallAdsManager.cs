namespace Brackenride;

/// <summary>The one place where pages and levels ask for ads.</summary>
public static class CallAdsManager
{
    static readonly Listeners _rewardNotReady = new();

    public static IAdsPlatform adsPlatform { get; set; } = new NoAdsPlatform();

    /// <summary>The page whose medium ad is wanted just now.</summary>
    public static string sceneName { get; private set; } = "";

    public static bool BannerNAReady => adsPlatform.BannerNAReady;

    /// <summary>The player wants to earn something, and there is no ad to watch.</summary>
    public static event Action rewardNotReadyAction { add => _rewardNotReady.Add(value); remove => _rewardNotReady.Remove(value); }

    public static void LoadInterByGroup(string group) => adsPlatform.InitInter(group);

    public static void StopReloadFS(string group) => adsPlatform.StopReloadFS(group);

    public static void ShowInter(ConstAds position, Action? complete = null) => ShowInter(position.ToString(), complete);

    /// <summary>Whatever comes next doesn't wait for the ad, nor for there to be one.</summary>
    public static void ShowInter(string position, Action? complete = null)
    {
        adsPlatform.ShowInter(position);
        complete?.Invoke();
    }

    /// <summary>Gives the reward once the ad was watched; false when there is none.</summary>
    public static bool ShowRewardVideo(string position, Action actionDone)
    {
        if (adsPlatform.ShowRewardVideo(position, actionDone)) return true;
        _rewardNotReady.Raise();
        return false;
    }

    public static void LoadBanner() => adsPlatform.InitBanner();

    public static void ShowBanner() => adsPlatform.ShowBanner();

    public static void HideBanner() => adsPlatform.HideBanner();

    public static void InitBannerNA() => adsPlatform.InitBannerNA();

    public static void ShowBannerNA() => adsPlatform.ShowBannerNA();

    public static void HideBannerNA() => adsPlatform.HideBannerNA();

    public static void ClearBannerNA() => adsPlatform.DestroyBannerNA();

    public static void ShowMREC(SceneObject target, string position)
    {
        sceneName = position;
        adsPlatform.ShowMREC(target);
    }

    public static void HideMREC()
    {
        sceneName = "";
        adsPlatform.HideMREC();
    }
}
