namespace Brackenride;

/// <summary>Gives coins for an ad. <see cref="FreeCoinsPage"/> lays it out.</summary>
public sealed class MyShopController : Component, ICancelHandler
{
    public const int Coins = 2500;

    /// <summary>Seconds until the next offer: the player should see what he got.</summary>
    const float Pause = 1.5f;

    /// <summary>Coins on their way to the player's account.</summary>
    public RewardClaimUI eff = null!;

    internal GenericButton Free = null!;

    float _nextOffer;

    public void OnFreeClick()
    {
        if (Time.Now >= _nextOffer) CallAdsManager.ShowRewardVideo("coin", OnAdsDone);
    }

    public bool OnCancel()
    {
        Close();
        return true;
    }

    internal void Close() => SceneObject.SetActive(false);

    protected override void OnCreate() => Free.AddListener(OnFreeClick);

    void OnAdsDone()
    {
        LocalDataManager.Instance.ModifyCurrency(Coins, Currency.Coins);
        _nextOffer = Time.Now + Pause;
        // The player may have closed the offer while the ad ran.
        if (SceneObject.IsActive) eff.StartReward();
    }
}
