/*
 * Formats a time as days, hours and minutes, dropping left-over seconds.
 */
namespace Brackenride;

/// <summary>"2d 03h 04m"</summary>
public sealed class TimerFormatter_DaysHoursMinutes : ITimerFormatter
{
    public string Format(TimeSpan time) => $"{(int)time.TotalDays:d1}d {time.Hours:d2}h {time.Minutes:d2}m";
}
