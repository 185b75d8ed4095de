/*
 * Checks what Analytics and FirebaseEvent pass on, in two ways that share a fresh headless host.
 * One test turns on a preference and reads back the file that Analytics then writes. The other
 * puts a Purse in as the attribution service and a LogRecorder beside it, to tell what reaches
 * each.
 */
namespace Brackenride.Tests;

public sealed class AnalyticsTests : IDisposable
{
    readonly HeadlessHost _host = new();

    static string FilePath => Path.Combine(DataFolder.Path, AnalyticsFile.FileName);

    public void Dispose() => _host.Dispose();

    [Fact]
    public void What_would_be_told_is_kept_in_a_file_for_those_who_ask_for_it()
    {
        // Sent before the setting is on, this event makes no file, and it isn't kept for later
        // either: the file holds just the two lines sent afterwards.
        Analytics.Send("level_start", ("level", "1"));
        Assert.False(File.Exists(FilePath));

        Preferences.SetInt(AnalyticsFile.Setting, 1);
        Analytics.Send("ad_impression", ("value", 0.5), ("currency", "EUR"));
        Analytics.SetUserProperty("balance_coin", "12");

        var lines = File.ReadAllLines(FilePath);
        Assert.Equal(2, lines.Length);
        Assert.Contains("""{"value":0.5,"currency":"EUR"}""", lines[0]);
        Assert.Contains("balance_coin", lines[1]);
    }

    [Fact]
    public void What_an_ad_has_earned_is_told_even_when_the_analytics_hear_nothing_of_ads()
    {
        var purse = new Purse();
        AdjustManager.Service = purse;
        using var log = new LogRecorder();
        // With this on, an ordinary event is written to the log. The ad events below still leave
        // it empty, while the impression's revenue reaches the purse.
        NetConfigsSO.Ins.firebaseDebuggable = true;

        FirebaseEvent.LogEventAdClick("interstitial", "sdk", "net", "unit", "pause");
        FirebaseEvent.LogEventAdImpression("interstitial", "sdk", "net", "unit", "pause", true, 0.02, "USD");
        Assert.Empty(log.Lines);
        FirebaseEvent.LogEvent("three", ("a", "x"), ("b", 2L), ("c", 0.5));

        Assert.Equal([new AdRevenue("sdk", 0.02, "USD", "net", "unit", "pause")], purse.Revenues);
        Assert.EndsWith($"three: {Environment.NewLine}1. a = x{Environment.NewLine}2. b = 2{Environment.NewLine}3. c = 0.5", log.Lines.Single().Text);
    }

    sealed class Purse : IAttribution
    {
        public List<AdRevenue> Revenues { get; } = [];

        public void IsEnabled(Action<bool> answer) => answer(true);

        public void GetAttribution(Action<AdjustAttribution> answer) { }

        public void TrackAdRevenue(AdRevenue revenue) => Revenues.Add(revenue);
    }
}
