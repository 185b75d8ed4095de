/*
 * Checks countdown timers and the texts made from their time. A timer moves only when the host
 * runs frames, and Listen writes its events into one shared log, so a test can compare their whole
 * order. The formatter tests are plain calls with fixed time spans.
 */
namespace Brackenride.Tests;

public sealed class TimerTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly List<string> _log = [];

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_countdown_shows_its_time_and_ends_once()
    {
        var timer = Listen(new CountdownTimer(TimeSpan.FromSeconds(2.1), TimeSpan.FromSeconds(1)));

        timer.Start();
        _host.RunFrames(200);

        // At 50 frames a second the 200 frames last 4 s, well past the 2.1 s set. Fractions are
        // cut off, so 2.1 s reads 00m 02s, and the end is told before the stop. The time left over
        // must add nothing to the log.
        Assert.Equal(["start", "00m 02s", "00m 01s", "00m 00s", "end", "stop"], _log);
        Assert.True(timer is { IsFinished: true, IsRunning: false });
    }

    [Fact]
    public void A_paused_countdown_stands_still_and_goes_on_at_the_same_speed()
    {
        var timer = Listen(new CountdownTimer(TimeSpan.FromSeconds(10)));
        timer.Start();
        _host.RunFrames(50);
        timer.Pause();
        _host.RunFrames(50);
        // The first 50 frames take 1 s from the 10, and the 50 after the pause take nothing.
        Assert.Equal(9, timer.Time.TotalSeconds, 3);

        timer.Start();
        _host.RunFrames(50);

        Assert.Equal(9, timer.Time.TotalSeconds, 3);
    }

    // Days, hours, minutes, seconds.
    [Theory]
    [InlineData(1, 2, 30, 0, "1d 02h")]
    [InlineData(1, 0, 30, 0, "1d 00h")]
    [InlineData(0, 5, 30, 0, "05h 30m")]
    [InlineData(0, 1, 0, 30, "01h 00m")]
    [InlineData(0, 0, 59, 59, "59m 59s")]
    [InlineData(0, 0, 0, 0, "00m 00s")]
    public void A_label_shows_the_two_largest_parts(int d, int h, int m, int s, string text) =>
        Assert.Equal(text, new TimerFormatter_DynamicDaysHoursMinutesSeconds().Format(new TimeSpan(d, h, m, s)));

    [Fact]
    public void Long_times_keep_counting_in_their_largest_part()
    {
        Assert.Equal("2d 03h 04m", new TimerFormatter_DaysHoursMinutes().Format(new TimeSpan(2, 3, 4, 0)));
        Assert.Equal("26h 05m 07s", new TimerFormatter_HoursMinutesSeconds().Format(new TimeSpan(26, 5, 7)));
    }

    /// <summary>
    /// Has to wrap the timer before Start is called, or the first entries would be missing from the
    /// log.
    /// </summary>
    CountdownTimer Listen(CountdownTimer timer)
    {
        timer.TimerStart += () => _log.Add("start");
        timer.TimerStop += () => _log.Add("stop");
        timer.TimerEnd += () => _log.Add("end");
        timer.TimerUpdateString += _log.Add;
        return timer;
    }
}
