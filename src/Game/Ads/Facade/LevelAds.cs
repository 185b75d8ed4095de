namespace Brackenride;

/// <summary>Ads around the levels. Whoever has finished only a few of them isn't bothered yet.</summary>
static class LevelAds
{
    public static bool AreShown => Completed > RemoteConfigControl.customConfig.ads_level;

    /// <summary>The next finish leads to the first one.</summary>
    public static bool AreNext => Completed == RemoteConfigControl.customConfig.ads_level;

    static int Completed => LevelDataManager.Instance.IfExists()?.GetAmountOfLevelsCompleted() ?? 0;

    public static void Offer(ConstAds position)
    {
        if (AreShown) CallAdsManager.ShowInter(position);
    }

    /// <summary>The rider has to try again.</summary>
    public static void OfferAfterLoss(ConstAds position)
    {
        if (Completed >= RemoteConfigControl.customConfig.adsLevelLose) Offer(position);
    }
}
