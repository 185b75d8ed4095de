/*
 * Pairs captions with actions that call AdsManager, for AdsDemoPage to make a button of each pair.
 * Calls that need a place take it from a text field through With, and those without an argument go
 * through Call, which logs them.
 */
namespace Brackenride;

/// <summary>A page on which each kind of ad is loaded, asked for and shown by hand.</summary>
public sealed class AdsDemoUI : Component
{
    public TextField? interstitialPosInput, rewardPosInput;

    /// <summary>The rectangle lies over its middle. Without it there is none.</summary>
    public SceneObject? mrecTargetObject;

    /// <summary>
    /// Each read builds a new array, but the actions look at the text fields only when clicked, so
    /// they use what is typed at that moment.
    /// </summary>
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
        ("Show rectangle", ShowMrec),
        ("Hide rectangle", () => Call(AdsManager.HideMrec)),
        ("Destroy rectangle", () => Call(AdsManager.DestroyMrec)),
        ("Ads on start and return?",
            static () => Log.Info($"[Demo] IsLaunchReady: {AdsManager.IsLaunchAppOpenReady}, IsResumeReady: {AdsManager.IsResumeAppOpenReady}")),
    ];

    static void With(TextField? input, string kind, Action<string> act)
    {
        // Without a field the click does nothing, and an empty one only brings a warning. The text
        // is passed on untrimmed, so a single space counts as a place.
        if (input is null) return;
        if (input.Value == "") Log.Warning($"[Demo] {kind} pos is empty.");
        else act(input.Value);
    }

    static void Call(Action act)
    {
        act();
        // The name comes from the method group that was passed, as in "ShowBanner called". A
        // lambda would log a name that tells the reader little.
        Log.Info($"[Demo] {act.Method.Name} called");
    }

    void ShowMrec()
    {
        if (mrecTargetObject is null) return;
        AdsManager.ShowMrec(mrecTargetObject);
        Log.Info("[Demo] ShowMrec called");
    }
}
