namespace Brackenride;

/// <summary>The two largest parts that count: "1d 02h", "05h 30m", "59m 59s".</summary>
public sealed class TimerFormatter_DynamicDaysHoursMinutesSeconds : ITimerFormatter
{
    public string Format(TimeSpan time) => time switch
    {
        { TotalDays: >= 1 } => $"{(int)time.TotalDays:d1}d {time.Hours:d2}h",
        { TotalHours: >= 1 } => $"{time.Hours:d2}h {time.Minutes:d2}m",
        _ => $"{time.Minutes:d2}m {time.Seconds:d2}s",
    };
}
