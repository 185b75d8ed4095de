namespace Brackenride;

/// <summary>The library of an ad network. It answers later, on the game's own thread, and never throws.</summary>
public interface IAdsSdk
{
    IAdConsent Consent { get; }

    /// <summary>Pixels for each of the units in which ads are measured.</summary>
    float Density { get; }

    /// <summary>These devices get ads that nobody pays for.</summary>
    void UseTestDevices(params ReadOnlySpan<string> ids);

    /// <summary>Says how each network behind it has started, or null when it couldn't.</summary>
    void Initialize(Action<IReadOnlyDictionary<string, string>?> answer);

    /// <summary>Answers with an ad or with an error.</summary>
    void Load(AdKind kind, string unit, Action<IFullScreenAd?, AdError?> answer);

    /// <summary>A place on the screen for banners or rectangles. It is empty until it is told to load.</summary>
    IAdView CreateView(AdKind kind, string unit, AdPlace place, IAdViewListener listener);
}
