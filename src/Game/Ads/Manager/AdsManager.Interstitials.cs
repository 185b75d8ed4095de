using System.Globalization;

namespace Brackenride;

// Ads between two things that the player does. None may come too soon after the last.
public sealed partial class AdsManager
{
    /// <summary>The place of ads that come by the clock; it asks nobody for permission.</summary>
    public const string BreakAdsPos = "tf_break_ads";

    const string CountKey = "Interstitial count";

    Action? _faAction;

    /// <summary>Does as if each ad had been shown: where there is no advertising, or when a developer wants his peace.</summary>
    public static bool ignoreInterstitial { get; set; }

    public static string LastInterstitialPos { get; private set; } = "";

    public static int GetInterstitialCount => Preferences.GetInt(CountKey, 0);

    /// <summary>The action comes after the ad, or at once when there is none; true when there is one.</summary>
    public static bool ShowInterstitial(string pos, Action? actionDone = null)
    {
        if (FindRefusal(pos) is { } refusal) return Refuse(refusal);
        if (Ins?.AdsCoreIns is not { } core) return Refuse($"Show {pos} failed => AdCore null");
        var isReady = core.IsFAReady(pos);
        TF_Event.Common.FA_UpdateStatus.Raise($"Call {pos} => Success request || Ready: {isReady}");
        if (!isReady)
        {
            actionDone?.Invoke();
            return false;
        }
        (Ins._faAction, LastInterstitialPos) = (actionDone, pos);
        core.ShowFA(pos);
        return true;

        bool Refuse(string status)
        {
            TF_Event.Common.FA_UpdateStatus.Raise(status);
            actionDone?.Invoke();
            return false;
        }
    }

    /// <summary>Whether one would be allowed now. That doesn't mean that there is one.</summary>
    public static bool IsInterstitialReady(string pos) => pos != BreakAdsPos && FindRefusal(pos) is null;

    public static void InitInterstitialManually(string groupName) =>
        CoreToLoad(NetConfigsSO.Ins.IsInitFAManually, Config.interstitial, "FA", TF_Event.Common.FA_UpdateStatus)?.InitializeFAAds(groupName);

    public static void SetInterstitialCount() => Count(CountKey, "inter_count");

    static string? FindRefusal(string pos)
    {
        if (ignoreInterstitial) return $"Show {pos} failed => Ignore by script editor";
        var allowed = Config.interstitial;
        if (!allowed.isEnable) return $"Show {pos} failed => Interstitials are not enabled";
        if (pos == BreakAdsPos) return null;
        if (Array.Find(allowed.posInfos ?? [], p => p.pos == pos) is not { isShow: true } place) return $"Show {pos} failed=> Struct ads disable";

        var elapsed = Time.RealNow - (Ins?.LastTimeFSAd ?? 0);
        var interval = Math.Max(allowed.minTimeInterstitialShow, place.timeShow - allowed.decreaseInterTPI * GetInterstitialCount);
        return elapsed < interval ? string.Create(CultureInfo.InvariantCulture, $"Show {pos} failed => Delta time: {elapsed} < Interval: {interval}") : null;
    }

    static void Count(string key, string property)
    {
        var count = Preferences.GetInt(key, 0) + 1;
        Preferences.SetInt(key, count);
        FirebaseEvent.SetUserProperty(property, count.ToString(CultureInfo.InvariantCulture));
    }

    // What comes next may ask for another ad, whose action has to stay.
    void EndInterstitial()
    {
        var action = _faAction;
        (_faAction, isFAHidden) = (null, false);
        action?.Invoke();
    }
}
