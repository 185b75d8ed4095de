using System.Text;

namespace Brackenride;

public static partial class ExtensionMehtods
{
    /// <summary>What is left of a wait, such as "2d 3h" or "4m 5s": the more parts, the finer.</summary>
    public static string GetTimeRemaingString(this TimeSpan span, int numberOfSignificantParts)
    {
        if (span <= TimeSpan.Zero) return "0m 0s";

        var hasDays = span.Days > 0;
        var hasHours = hasDays || span.Hours > 0;
        var showMinutes = numberOfSignificantParts > 2 || !hasDays;
        var showSeconds = !hasHours || showMinutes && (numberOfSignificantParts > 3 || numberOfSignificantParts == 3 && !hasDays);

        var text = new StringBuilder();
        if (hasDays) text.Append(span.Days).Append("d ");
        if (hasHours) text.Append(span.Hours).Append("h ");
        if (showMinutes) text.Append(span.Minutes).Append("m ");
        if (showSeconds) text.Append(span.Seconds).Append("s ");
        return text.ToString(0, text.Length - 1);
    }

    /// <summary>The shortest form. It never counts beyond one day, so labels use the form with parts.</summary>
    public static string GetTimeRemaingString(this TimeSpan span) => span switch
    {
        { Days: >= 1 } => $"1d {span.Hours}h",
        { Hours: 0, Minutes: 0 } => $"{span.Seconds}s",
        { Hours: 0 } => $"{span.Minutes}m {span.Seconds}s",
        _ => $"{span.Hours}h {span.Minutes}m",
    };
}
