namespace Brackenride;

/// <summary>One look at an ad that somebody paid for.</summary>
public sealed class NativeAdsInfo
{
    public string adUnit = "";

    /// <summary>In millionths of the currency.</summary>
    public long adValue;

    public string currencyCode = "";
    public int precisionType;

    /// <summary>The network that served the ad.</summary>
    public string mediationAdapterName = "";
}
