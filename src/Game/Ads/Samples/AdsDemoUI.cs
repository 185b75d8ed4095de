namespace Brackenride;

/// <summary>A page on which each kind of ad is loaded, asked for and shown by hand.</summary>
public sealed class AdsDemoUI : Component
{
    public TextField interstitialPosInput = null!, rewardPosInput = null!;

    /// <summary>The rectangle lies over its middle.</summary>
    public SceneObject mrecTargetObject = null!;

    internal (string Caption, Action Click)[] Buttons =>
    [
        ("Load interstitial", () => With(interstitialPosInput, "Interstitial", AdsManager.InitInterstitialManually)),
        ("Is it ready?", () => With(interstitialPosInput, "Interstitial",
            static pos => Log.Info($"[Demo] Interstitial ready: {AdsManager.IsInterstitialReady(pos)}"))),
        ("Show interstitial",
            () => With(interstitialPosInput, "Interstitial",
                static pos => AdsManager.ShowInterstitial(pos, static () => Log.Info("[Demo] Interstitial ad finished.")))),
        ("Show rewarded ad",
            () => With(rewardPosInput, "Rewarded", static pos => AdsManager.ShowRewardVideo(pos, static () => Log.Info("[Demo] Reward granted.")))),
        ("Show banner", () => Call(AdsManager.ShowBanner)),
        ("Hide banner", () => Call(AdsManager.HideBanner)),
        ("Destroy banner", () => Call(AdsManager.DestroyBanner)),
        ("Show rectangle", () => Call(() => AdsManager.ShowMrec(mrecTargetObject), nameof(AdsManager.ShowMrec))),
        ("Hide rectangle", () => Call(AdsManager.HideMrec)),
        ("Destroy rectangle", () => Call(AdsManager.DestroyMrec)),
        ("Ads on start and return?",
            static () => Log.Info($"[Demo] IsLaunchReady: {AdsManager.IsLaunchAppOpenReady}, IsResumeReady: {AdsManager.IsResumeAppOpenReady}")),
    ];

    static void With(TextField input, string kind, Action<string> act)
    {
        if (input.Value == "") Log.Warning($"[Demo] {kind} pos is empty.");
        else act(input.Value);
    }

    static void Call(Action act, string? name = null)
    {
        act();
        Log.Info($"[Demo] {name ?? act.Method.Name} called");
    }
}
