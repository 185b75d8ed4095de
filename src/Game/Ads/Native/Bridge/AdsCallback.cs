/*
 * Takes the calls that the Android library makes on its listener interface and turns them into C#
 * events. Call picks the event by the method's name, and Read copies paid impressions into
 * NativeAdsInfo objects first. AdsBridgeInstance makes one for each instance and registers it
 * right after creating that instance. Handlers run inside Call, so a slow one holds up the
 * library's thread.
 */
using System.Globalization;

namespace Brackenride;

/// <summary>
/// What the publisher's library tells about one of its instances. It does so on a thread of its own:
/// whoever listens and wants to touch the game goes through <see cref="MainThreadDispatcher"/>.
/// </summary>
public sealed class AdsCallback : IAndroidListener
{
    public event Action<string>? OnAdLoaded, OnAdOpened, OnAdClosed, OnAdsClicked, OnAdsDisplayed;

    /// <summary>An ad unit, and why it has nothing.</summary>
    public event Action<string, string>? OnAdFailed;

    public event Action<NativeAdsInfo>? OnPaidAdImpressionEvent;

    public event Action<NativeAdsInfo[]>? OnAllPaidAdImpressionEvent;

    /// <summary>
    /// These carry no data: a listener knows which instance is meant only by the object on which it
    /// subscribed.
    /// </summary>
    public event Action? OnAdDisplayable, OnAllAdsFailed, OnAllAdsSuccess, OnAdFullScreenDisplayed,
        OnAdFullScreenClosed, OnAdOverlayDisplayed, OnAdOverlayClosed, OnBannerCollapsed;

    /// <summary>
    /// The Java interface that this object stands for. This name and the case labels in Call have
    /// to match the library letter for letter.
    /// </summary>
    public string InterfaceName => "com.tallowfen.aar.ads.callback.AdCallbackListener";

    public void Call(string method, params object?[] arguments)
    {
        // A method name that isn't listed is passed over without a log line. Where an event has no
        // listener, ?.Invoke doesn't even read the arguments.
        switch (method)
        {
            case "onAdLoaded": OnAdLoaded?.Invoke(Text(0)); break;
            case "onAdFailedToLoad": OnAdFailed?.Invoke(Text(0), Text(1)); break;
            case "onAdOpened": OnAdOpened?.Invoke(Text(0)); break;
            case "onAdClosed": OnAdClosed?.Invoke(Text(0)); break;
            case "onAdClicked": OnAdsClicked?.Invoke(Text(0)); break;
            case "onAdDisplayed": OnAdsDisplayed?.Invoke(Text(0)); break;
            case "onAdDisplayable": OnAdDisplayable?.Invoke(); break;
            // A wrong type becomes null through "as", and TellPaid and TellAllPaid end there
            // without raising their event.
            case "onPaidAdImpressionEvent": TellPaid(arguments[0] as IAndroidObject); break;
            case "onAllPaidAdImpressionEvent": TellAllPaid(arguments[0] as IAndroidObject[]); break;
            case "onAllAdsFailed": OnAllAdsFailed?.Invoke(); break;
            case "onAllAdsSuccess": OnAllAdsSuccess?.Invoke(); break;
            case "onAdFullScreenDisplayed": OnAdFullScreenDisplayed?.Invoke(); break;
            case "onAdFullScreenClosed": OnAdFullScreenClosed?.Invoke(); break;
            case "onAdOverlayDisplayed": OnAdOverlayDisplayed?.Invoke(); break;
            case "onAdOverlayClosed": OnAdOverlayClosed?.Invoke(); break;
            case "onBannerCollapsed": OnBannerCollapsed?.Invoke(); break;
        }

        // Null, or something that isn't a string, becomes "", so handlers needn't check for null.
        // The argument itself must be there: onAdFailedToLoad has to bring two.
        string Text(int argument) => arguments[argument] as string ?? "";
    }

    void TellPaid(IAndroidObject? info)
    {
        if (info is not null) OnPaidAdImpressionEvent?.Invoke(Read(info));
    }

    void TellAllPaid(IAndroidObject[]? infos)
    {
        if (infos is null)
        {
            Log.Info("🔥 onAllPaidAdImpressionEvent called with null infos");
            return;
        }
        // All values are read during the library's call, so a handler that moves to the main
        // thread takes plain C# data along and no Java objects.
        var ads = Array.ConvertAll(infos, Read);
        for (var i = 0; i < ads.Length; i++)
            Log.Info(string.Create(CultureInfo.InvariantCulture,
                $"[OnAllPaid] Ad[{i}] adUnit={ads[i].adUnit}, adValue={ads[i].adValue}, "
                    + $"currency={ads[i].currencyCode}, precision={ads[i].precisionType}, adapter={ads[i].mediationAdapterName}"));
        // An empty array writes no line per ad, but count=0 is still logged and the event still
        // raised.
        Log.Info(string.Create(CultureInfo.InvariantCulture, $"✅ onAllPaidAdImpressionEvent invoked, count={ads.Length}"));
        OnAllPaidAdImpressionEvent?.Invoke(ads);
    }

    /// <summary>
    /// nameof ties each C# field to the Java field of the same name: renaming one in NativeAdsInfo
    /// also changes what is looked for on the Java side. The types asked for, such as long for
    /// adValue, have to fit as well.
    /// </summary>
    static NativeAdsInfo Read(IAndroidObject info) => new()
    {
        adUnit = info.Get<string>(nameof(NativeAdsInfo.adUnit)),
        adValue = info.Get<long>(nameof(NativeAdsInfo.adValue)),
        currencyCode = info.Get<string>(nameof(NativeAdsInfo.currencyCode)),
        precisionType = info.Get<int>(nameof(NativeAdsInfo.precisionType)),
        mediationAdapterName = info.Get<string>(nameof(NativeAdsInfo.mediationAdapterName)),
    };
}
