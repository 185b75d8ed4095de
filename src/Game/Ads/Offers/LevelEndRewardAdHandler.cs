/*
 * Leads from the offer at the end of a level to the reward. Handle asks the player and on his
 * consent passes the request to AdManager, whose rewarded event comes back to OnRewardAdWatched.
 * That books both currencies and opens a second popup, whose button starts the gems and then the
 * coins. The constructor subscribes and Dispose unsubscribes, so the owner must call Dispose when
 * the page goes.
 */
namespace Brackenride;

/// <summary>Offers some more for a level that was won, for an ad of the first generation. It listens until its page goes.</summary>
public sealed class LevelEndRewardAdHandler : IDisposable
{
    readonly Transform _page, _coinTarget;
    readonly SceneObject _offer;
    readonly Sprite? _illustration;
    readonly int _gems, _coins;

    /// <param name="defaultTargetForRewardParticles">Where the coins fly to.</param>
    public LevelEndRewardAdHandler(Transform transform, SceneObject endGameRewardParent, Sprite? endGameRewardIllustration,
        Transform defaultTargetForRewardParticles, int gemAmount, int coinAmount)
    {
        (_page, _offer, _illustration, _coinTarget, _gems, _coins) =
            (transform, endGameRewardParent, endGameRewardIllustration, defaultTargetForRewardParticles, gemAmount, coinAmount);
        // AdManager is kept across scene loads, so a handler that isn't disposed stays subscribed
        // and would pay out again at the next ad of this kind.
        AdManager.Instance?.OnRewardedAdRewarded += OnRewardAdWatched;
    }

    public static bool IsAvailable => AdManager.Instance?.IsRewardedAdAvailable(AdManager.RewardedAdPlacement.LevelEndReward) == true;

    public void Dispose() => AdManager.Instance?.OnRewardedAdRewarded -= OnRewardAdWatched;

    public void Handle()
    {
        // Asked again at the click, as a caller may not have looked at IsAvailable first.
        if (!IsAvailable)
        {
            ConfirmableTemplateProvider.Tell("No Ad Available", "No ad available");
            return;
        }
        new Confirmable.Builder()
            .SetTitleAndDescr("Extra Rewards", $"Do you want to get {_gems} gems and {_coins} coins?")
            .SetRightButton(new(isAd: true))
            .SetRightCallback(static () => AdManager.Instance?.TryToShowRewardedAd(AdManager.RewardedAdPlacement.LevelEndReward))
            .BuildAndOpen();
    }

    void OnRewardAdWatched(AdManager.RewardedAdPlacement placement)
    {
        // The event is shared by all placements, so an ad for a skipped level, say, must not pay
        // here.
        if (placement != AdManager.RewardedAdPlacement.LevelEndReward) return;
        // The offer goes first, so it can't be taken twice. The currencies are booked before the
        // popup opens and don't depend on its button being pressed.
        _offer.SetActive(false);
        LocalDataManager.Instance.ModifyCurrency(_gems, Currency.Gems);
        LocalDataManager.Instance.ModifyCurrency(_coins, Currency.Coins);
        new Confirmable.Builder()
            .SetTitleAndDescr("Extra rewards", $"You got {_gems} gems and {_coins} coins!").SetImage(_illustration).SetStyle(GenericPopupUI.Style.Reward)
            .SetRightButton(null).SetLeftButton(null).SetMiddleButton(new("Nice!", style: GenericButtonType.Default)).SetMiddleCallback(ShowGems)
            .BuildAndOpen();
    }

    // One after the other: money in two shapes at once is hard to follow.
    void ShowGems() => ObjectPool.Instance?.ShowCurrencyReward(_page, Currency.Gems, _gems, "Extra Reward", ShowCoins);

    /// <summary>
    /// Runs as the callback of ShowGems and ends the chain with null. Only the coins are given the
    /// target from the constructor.
    /// </summary>
    void ShowCoins() => ObjectPool.Instance?.ShowCurrencyReward(_page, Currency.Coins, _coins, "Extra Reward", null, _coinTarget);
}
