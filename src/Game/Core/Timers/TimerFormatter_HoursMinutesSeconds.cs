/*
 * Formats total hours, so a day and two hours give 26h.
 */
namespace Brackenride;

/// <summary>"26h 05m 07s"</summary>
public sealed class TimerFormatter_HoursMinutesSeconds : ITimerFormatter
{
    public string Format(TimeSpan time) => $"{(int)time.TotalHours:d2}h {time.Minutes:d2}m {time.Seconds:d2}s";
}
