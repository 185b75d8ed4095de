namespace Brackenride;

/// <summary>
/// The first generation of rewarded ads. No ad network stands behind it any more: offers stay visible, and each request ends in its failed event.
/// </summary>
public sealed class AdManager : Component
{
    readonly Listeners<RewardedAdPlacement> _onRewardedAdRewarded = new();
    readonly Listeners<RewardedAdPlacement> _onRewardedAdFailed = new();

    /// <summary>What the player is rewarded with.</summary>
    public enum RewardedAdPlacement { None, SkipLevel, TestDrive, UnlockItem, Ticket, UpgradeBike, LevelEndReward, EventContinue }

    public static AdManager? Instance { get => field.Alive(); private set; }

    public event Action<RewardedAdPlacement> OnRewardedAdRewarded { add => _onRewardedAdRewarded.Add(value); remove => _onRewardedAdRewarded.Remove(value); }

    public event Action<RewardedAdPlacement> OnRewardedAdFailed { add => _onRewardedAdFailed.Add(value); remove => _onRewardedAdFailed.Remove(value); }

    public bool IsRewardedAdAvailable(RewardedAdPlacement placement) => true;

    public void TryToShowRewardedAd(RewardedAdPlacement placement) => _onRewardedAdFailed.Raise(placement);

    /// <summary>For whoever has shown an ad to its end.</summary>
    public void OnVideoRewardedMainThread(RewardedAdPlacement placement) => _onRewardedAdRewarded.Raise(placement);

    protected override void OnCreate()
    {
        if (Instance is not null)
        {
            SceneObject.Destroy();
            return;
        }
        Instance = this;
        Statics.ResetWithHost(static () => Instance = null);
        SceneObject.KeepAcrossLoads();
    }
}
