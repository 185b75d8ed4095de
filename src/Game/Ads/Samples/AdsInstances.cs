namespace Brackenride;

/// <summary>What <see cref="SampleAd"/> has loaded from the publisher's own library for the page that comes after it.</summary>
public static class AdsInstances
{
    /// <summary>For overlays.</summary>
    public static AdsBridgeInstance? Ins3 { get; set; }

    public static AdsBridgeInstance? InsBanner { get; set; }
}
