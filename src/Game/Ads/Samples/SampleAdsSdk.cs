namespace Brackenride;

/// <summary>
/// Stands in for an ad network and draws its ads itself, for those who work on the game.
/// As with a real one, ads take their time to load, and sometimes there is none.
/// </summary>
public sealed class SampleAdsSdk : IAdsSdk
{
    /// <summary>Seconds of real time.</summary>
    const float StartTime = 0.5f, QuickestLoad = 0.6f, SlowestLoad = 2;

    /// <summary>There is nothing for each fifth wish.</summary>
    const int WishesForFailure = 5;

    internal static readonly AdResponse Response = new("Sample ads") { AdapterClassName = nameof(SampleAdsSdk), SourceId = "sample" };
    internal static readonly AdValue LargeValue = new(12_000, "USD"), SmallValue = new(900, "USD");

    int _wishes;

    public IAdConsent Consent { get; } = new SampleConsent();

    /// <summary>They are measured like the game's own pages.</summary>
    public float Density => PageLayers.Scale;

    public void UseTestDevices(params ReadOnlySpan<string> ids) { }

    public void Initialize(Action<IReadOnlyDictionary<string, string>?> answer) =>
        Later(() => answer(new Dictionary<string, string> { ["Sample ads"] = "Ready" }), StartTime);

    public void Load(AdKind kind, string unit, Action<IFullScreenAd?, AdError?> answer) => Load(
        ad => answer(new SampleFullScreenAd(kind, ad), null),
        error => answer(null, error));

    public IAdView CreateView(AdKind kind, string unit, AdPlace place, IAdViewListener listener) => new SampleAdView(this, kind, place, listener);

    internal void Load(Action<SampleProduct> loaded, Action<AdError> failed) => Later(() =>
    {
        if (!Consent.CanRequestAds) failed(new AdError("The player hasn't agreed"));
        else if (++_wishes % WishesForFailure == 0) failed(new AdError("No fill"));
        else loaded(SampleProduct.Next());
    }, Chance.Range(QuickestLoad, SlowestLoad));

    /// <param name="seconds">Of real time; in any case not before the caller has gone on.</param>
    internal static void Later(Action answer, float seconds = 0) => Tweens.Delay(seconds, answer).InRealTime();
}
