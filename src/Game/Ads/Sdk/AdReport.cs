/*
 * Turns each event of one ad unit into a log line, a raised event and, for loads, payments and
 * clicks, an entry in the analytics. The owner calls Requested when it asks for an ad and then
 * passes on what the ad reports. Two values are kept between calls: the start of the last request,
 * for the load time, and the source of the last loaded ad, which payments and clicks name.
 */
using System.Globalization;

namespace Brackenride;

/// <summary>Tells the log, the analytics and whoever listens what happens to one ad unit: the same for all kinds of ads.</summary>
sealed class AdReport(AdKind kind, string unit)
{
    const string Platform = "admob_sdk";

    string _source = "";
    float _loadStarted;

    /// <summary>
    /// Whole milliseconds since the last Requested, the rest cut off: from 10.0 to 11.5 seconds
    /// gives 1500.
    /// </summary>
    int LoadTime => (int)((Time.RealNow - _loadStarted) * 1000);

    public void Requested()
    {
        _loadStarted = Time.RealNow;
        kind.Events.OnAdRequest.Raise(unit);
    }

    public void Loaded(AdResponse response)
    {
        _source = response.SourceName;
        Write(kind.Loaded + response);
        kind.Events.OnAdLoaded.Raise(unit, response);
        FirebaseEvent.LogEventAdRequest(kind.Format, Platform, _source, unit, true, LoadTime);
    }

    public void LoadFailed(AdError error)
    {
        Log.Error($"{kind.Tag} {kind.LoadFailed}{error}");
        kind.Events.OnAdLoadFailed.Raise(unit, error);
        // No source has filled this request, so it is left empty rather than taken from the ad
        // loaded before.
        FirebaseEvent.LogEventAdRequest(kind.Format, Platform, "", unit, false, LoadTime);
    }

    public void Paid(AdValue value)
    {
        FirebaseEvent.LogEventAdImpression(kind.Format, Platform, _source, unit, kind.Placement(), true, value.Amount, value.Currency);
        // The invariant culture keeps the decimal point the same whatever language the device has.
        Write(kind.Paid + value.Amount.ToString(CultureInfo.InvariantCulture));
        kind.Events.OnAdPaid.Raise(unit, value);
    }

    public void Impression()
    {
        Write(kind.Impression);
        kind.Events.OnAdImpressionRecorded.Raise(unit);
    }

    public void Clicked()
    {
        Write(kind.Clicked);
        FirebaseEvent.LogEventAdClick(kind.Format, Platform, _source, unit, kind.Placement());
        kind.Events.OnAdClicked.Raise(unit);
    }

    public void Opened()
    {
        Write(kind.Opened);
        kind.Events.OnAdFullScreenContentOpened.Raise(unit);
    }

    public void Closed()
    {
        Write(kind.Closed);
        kind.Events.OnAdFullScreenContentClosed.Raise(unit);
    }

    public void FailedToOpen(AdError error)
    {
        Write(kind.FailedToOpen + (kind == AdKind.Rewarded ? error.Message : ""));
        kind.Events.OnAdFullScreenContentFailed.Raise(unit, error);
    }

    void Write(string what) => Log.Info($"{kind.Tag} {what}");
}
