namespace Brackenride;

/// <summary>
/// The first generation of rewarded ads. As long as no ad network stands behind it, offers stay visible and each request ends in its failed event.
/// </summary>
public sealed class AdManager : Singleton<AdManager>
{
    readonly Listeners<RewardedAdPlacement> _onRewardedAdRewarded = new();
    readonly Listeners<RewardedAdPlacement> _onRewardedAdFailed = new();

    RewardedAdPlacement _currentPlacement;

    /// <summary>What the player is rewarded with.</summary>
    public enum RewardedAdPlacement { None, SkipLevel, TestDrive, UnlockItem, Ticket, UpgradeBike, LevelEndReward, EventContinue }

    /// <summary>An ad network is there and will report how each ad ended.</summary>
    public bool IsInitialized { get; set; }

    /// <summary>An ad is about to cover the picture.</summary>
    public bool IsTryingToShowInterstitial { get; private set; }

    public event Action<RewardedAdPlacement> OnRewardedAdRewarded { add => _onRewardedAdRewarded.Add(value); remove => _onRewardedAdRewarded.Remove(value); }

    public event Action<RewardedAdPlacement> OnRewardedAdFailed { add => _onRewardedAdFailed.Add(value); remove => _onRewardedAdFailed.Remove(value); }

    public bool IsRewardedAdAvailable(RewardedAdPlacement placement) => true;

    public void TryToShowRewardedAd(RewardedAdPlacement placement)
    {
        if (IsInitialized) _currentPlacement = placement;
        else _onRewardedAdFailed.Raise(placement);
    }

    /// <summary>The ad that was asked for last has been watched to its end.</summary>
    public void OnVideoRewardedMainThread() => _onRewardedAdRewarded.Raise(_currentPlacement);

    protected override void OnCreate()
    {
        base.OnCreate();
        SceneObject.KeepAcrossLoads();
    }
}
