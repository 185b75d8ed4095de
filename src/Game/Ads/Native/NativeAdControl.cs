/*
 * Runs the cycle of loading, retrying and reporting that the kinds of native ad share.
 * InitializeAd checks Obstacle and calls LoadAd, which replaces Instance, hooks its events and
 * requests the ads. The handlers hooked here are queued through OnMainThread, since the library
 * calls from another thread and they touch _retries and raise events for the game. A failure plans
 * a Reload of that one unit, while a success forgets its delay. Subclasses supply Obstacle, Listen
 * and OnOpened, and can send failures and clicks elsewhere through Faults.
 */
using System.Globalization;

namespace Brackenride;

/// <summary>
/// Keeps one instance of the publisher's library at hand, and asks again for what couldn't be loaded. What the library says comes from another thread.
/// </summary>
public abstract class NativeAdControl(string kind, string name, string[] ids, AndroidMediationEvent.Events events)
{
    readonly AndroidNAConfig _config = new(ids);
    /// <summary>
    /// Holds one entry for each unit that has failed since its last success, so one bad unit
    /// doesn't lengthen the wait of the others.
    /// </summary>
    readonly Dictionary<string, RetryDelay> _retries = [];

    /// <summary>Off for good once nobody wants more ads from here.</summary>
    public bool reloadOnFail { get; set; } = true;

    public bool IsReady => IsInit && Instance is { IsReady: true };

    protected AdsBridgeInstance? Instance { get; private set; }

    protected bool IsInit { get; private set; }

    protected string Tag { get; } = $"[{kind} Android]";

    protected string Name => name;

    /// <summary>Who hears of failures and clicks.</summary>
    protected virtual AndroidMediationEvent.Events Faults => events;

    /// <summary>Says in the log why it can't load, if it can't.</summary>
    protected abstract string? Obstacle { get; }

    protected virtual string Format => "NATIVE_ANDROID_" + kind;

    protected virtual string InitializedText => "Initialize Group: " + name;

    protected virtual string RequestTag => Tag;

    protected virtual string FailureTag => Tag;

    /// <summary>Begins anew each time.</summary>
    public void InitializeAd()
    {
        // Cleared before the check, so that a refused start leaves IsReady false even if an
        // earlier instance still holds an ad.
        IsInit = false;
        if (Obstacle is { } obstacle)
        {
            Log.Info($"{Tag} Initialize Failed{obstacle}");
            return;
        }
        Log.Info($"{Tag} {InitializedText}");
        _retries.Clear();
        IsInit = true;
        LoadAd();
    }

    /// <summary>
    /// IsInit isn't looked at here: called before InitializeAd this requests ads, but IsReady stays
    /// false.
    /// </summary>
    public void LoadAd()
    {
        Instance?.Clear();
        Instance = new AdsBridgeInstance(_config);
        // Hook everything, Listen included, before RequestAd, or an early answer could find nobody
        // listening.
        var heard = Instance.Events;
        heard.OnAdLoaded += unit => OnMainThread(() => OnLoaded(unit));
        heard.OnAdFailed += (unit, error) => OnMainThread(() => OnFailed(unit, error));
        heard.OnPaidAdImpressionEvent += ad => OnMainThread(() => OnPaid(ad));
        heard.OnAdsClicked += unit => OnMainThread(() => OnClicked(unit));
        heard.OnAdsDisplayed += unit => OnMainThread(() => Log.Info($"{Tag} Displayed Ad: {unit}"));
        heard.OnAdOpened += unit => OnMainThread(() =>
        {
            OnOpened(unit);
            Log.Info($"{Tag} Ad Opened: {unit}");
        });
        Listen(heard);
        Instance.RequestAd();
        events.OnAdRequest.Raise(name);
        Log.Info($"{RequestTag} Requesting Ad: {name}");
    }

    protected static void OnMainThread(Action work) => MainThreadDispatcher.EnqueueCallback(work);

    /// <summary>What only this kind of ad has to say.</summary>
    protected abstract void Listen(AdsCallback events);

    protected abstract void OnOpened(string unit);

    protected virtual string Describe(string unit) => $"{name}\n{unit}";

    void OnLoaded(string unit)
    {
        _retries.Remove(unit);
        events.OnAdLoaded.Raise(name, unit);
        Log.Info($"{Tag} Loaded Ad: {Describe(unit)}");
    }

    void OnFailed(string unit, string error)
    {
        // A unit without an entry starts from the default value. RetryDelay is a value type, so
        // the copy that Next has worked on must be stored back, or each failure would begin with
        // the first delay again.
        var retry = _retries.GetValueOrDefault(unit);
        var delay = retry.Next();
        _retries[unit] = retry;
        // The flag is read when the failure arrives. With it off the failure is still counted,
        // raised and logged, only no reload is planned.
        if (reloadOnFail) AdsManager.Ins?.StartRoutine(DelayCallMaster.WaitAndDoIE(delay, () => Reload(unit)));
        Faults.OnAdLoadFailed.Raise(unit, error);
        Log.Info($"{FailureTag} Failed to load: {name}\nRetryDelay: {delay.ToString(CultureInfo.InvariantCulture)}\nMessage: {error}");
    }

    void Reload(string unit)
    {
        Log.Info($"{Tag} Reload: {unit}\nGroup: {name}");
        // Uses the instance that is current when the wait ends, which may be a newer one than the
        // one that failed.
        Instance?.RequestAd(unit);
    }

    void OnPaid(NativeAdsInfo ad)
    {
        // The value comes in millionths: 2,500 becomes 0.0025. The division is done in float, so
        // the fraction isn't cut off.
        var value = ad.adValue / 1_000_000f;
        FirebaseEvent.LogEventAdImpression(Format, "admob_sdk", ad.mediationAdapterName,
            ad.adUnit, AdsManager.LastInterstitialPos, true, value, ad.currencyCode);
        events.OnAdPaid.Raise(ad.adUnit, ad);
        Log.Info($"{Tag} {name} Revenue Paid: {value.ToString(CultureInfo.InvariantCulture)}");
    }

    void OnClicked(string unit)
    {
        Faults.OnAdClicked.Raise(unit);
        Log.Info($"{Tag} Ad Clicked: {unit}");
    }
}
