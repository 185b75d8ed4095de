/*
 * Keeps the running count and sum of paid events for one ad source and writes them, with the
 * latest status and event, into five texts. SetDefault clears all of it; the totals live in memory
 * alone.
 */
using System.Globalization;

namespace Brackenride;

/// <summary>Shows what happens to the ads of one kind from one source, and what they have earned.</summary>
public sealed class AdUnitView : Component
{
    const string Nothing = "----";

    public Text statusText = null!, eventNameText = null!, eventInfoText = null!, impressionText = null!, revenueText = null!;

    int _totalImpression;
    double _totalRevenue;

    public void SetDefault()
    {
        (_totalImpression, _totalRevenue) = (0, 0);
        statusText.Value = eventNameText.Value = eventInfoText.Value = Nothing;
        ShowTotals();
    }

    public void UpdateStatusText(AdStatus status) => statusText.Value = status.ToString();

    public void UpdateEventText(AdmobEventType what, string detail = "") => (eventNameText.Value, eventInfoText.Value) = (what.ToString(), detail);

    /// <param name="revenue">In whole units of the currency.</param>
    public void RecordRevAndImpression(float revenue, string currency)
    {
        // Replaces the event shown before, for example with "Revenue: 0.0025USD"; the invariant
        // culture keeps the decimal point on any device.
        UpdateEventText(AdmobEventType.AdPaid, string.Create(CultureInfo.InvariantCulture, $"  Revenue: {revenue}{currency}"));
        _totalImpression++;
        // Summed as double, so that many tiny float amounts lose less to rounding.
        _totalRevenue += revenue;
        ShowTotals();
    }

    void ShowTotals()
    {
        impressionText.Value = string.Create(CultureInfo.InvariantCulture, $"Paid rev count: {_totalImpression}");
        // Up to six decimals, enough for a millionth: 0.0025 is shown as 0.0025$, without trailing
        // zeros.
        revenueText.Value = string.Create(CultureInfo.InvariantCulture, $"Total revenue: {_totalRevenue:0.######}$");
    }
}
