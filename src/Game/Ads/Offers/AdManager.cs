namespace Brackenride;

/// <summary>
/// The first generation of rewarded ads. As long as no ad network stands behind it, each offer is there and each request ends in its failed event.
/// </summary>
public sealed class AdManager : Singleton<AdManager>
{
    /// <summary>Whoever has just begun to play rides so many levels without an ad.</summary>
    const int LevelsWithoutAds = 4;

    static readonly string[] _placementNames = ["", "skip_level", "testdrive", "item_reward",
        "tournament_ticket", "bike_upgrade_reward", "level_end_reward", "event_continue"];

    /// <summary>Of the interstitials in one run of the game.</summary>
    public int NumberOfInterstitialsPerSession = 10;

    /// <summary>Seconds of game time between two ads.</summary>
    public int InterstitialFrequency = 150;

    readonly Listeners<RewardedAdPlacement> _onRewardedAdRewarded = new();
    readonly Listeners<RewardedAdPlacement> _onRewardedAdFailed = new();

    RewardedAdPlacement _currentPlacement;
    float _lastTimeAdWasShown;
    int _numberOfInterstitialsShown, _numberOfRewardedAdsShown;

    /// <summary>What the player is rewarded with.</summary>
    public enum RewardedAdPlacement { None, SkipLevel, TestDrive, UnlockItem, Ticket, UpgradeBike, LevelEndReward, EventContinue }

    /// <summary>An ad network is there and will report how each ad ended.</summary>
    public bool IsInitialized { get; set; }

    /// <summary>An ad is about to cover the picture.</summary>
    public bool IsTryingToShowInterstitial { get; private set; }

    public event Action<RewardedAdPlacement> OnRewardedAdRewarded { add => _onRewardedAdRewarded.Add(value); remove => _onRewardedAdRewarded.Remove(value); }

    public event Action<RewardedAdPlacement> OnRewardedAdFailed { add => _onRewardedAdFailed.Add(value); remove => _onRewardedAdFailed.Remove(value); }

    public static string GetPlacementName(RewardedAdPlacement placement) => _placementNames[(int)placement];

    public static RewardedAdPlacement GetPlacementFromName(string name) => (RewardedAdPlacement)Math.Max(0, Array.IndexOf(_placementNames, name));

    public bool IsRewardedAdAvailable(RewardedAdPlacement placement) => true;

    public bool IsRewardedAdCapped(RewardedAdPlacement placement) => false;

    public void TryToShowRewardedAd(RewardedAdPlacement placement)
    {
        if (!IsInitialized)
        {
            _onRewardedAdFailed.Raise(placement);
            return;
        }
        _numberOfRewardedAdsShown++;
        _currentPlacement = placement;
    }

    public void TryToShowInterstitial()
    {
        if (!ShouldShowInterstitialAd()) return;
        StartInterstitial();
        _numberOfInterstitialsShown++;
        _lastTimeAdWasShown = Time.Now;
    }

    public void StartInterstitial() => IsTryingToShowInterstitial |= IsInitialized;

    public bool ShouldShowInterstitialAd()
    {
        if (!IsInitialized || _numberOfInterstitialsShown >= NumberOfInterstitialsPerSession) return false;
        if (SceneController.Instance.IfExists() is { IsFirstSession: true } && LevelDataManager.Instance.GetAmountOfLevelsCompleted() < LevelsWithoutAds)
            return false;
        return _numberOfInterstitialsShown + _numberOfRewardedAdsShown == 0 || Time.Now - _lastTimeAdWasShown > InterstitialFrequency;
    }

    /// <summary>The ad that was asked for last has been watched to its end.</summary>
    public void OnVideoRewardedMainThread()
    {
        _lastTimeAdWasShown = Time.Now;
        _numberOfRewardedAdsShown++;
        _onRewardedAdRewarded.Raise(_currentPlacement);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        SceneObject.KeepAcrossLoads();
    }
}
