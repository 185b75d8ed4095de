namespace Brackenride;

/// <summary>Tells what an ad has earned without any of the types of the service.</summary>
public static class AdjustWrapper
{
    public static void TrackAdRevenue(string platform, double revenue, string currencyCode, string adSource, string adUnitName, string placement) =>
        AdjustManager.Service.TrackAdRevenue(new AdRevenue(platform, revenue, currencyCode, adSource, adUnitName, placement));
}
