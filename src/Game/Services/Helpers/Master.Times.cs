namespace Brackenride;

public static partial class Master
{
    /// <summary>As a clock shows it: 07, 02:05, 01:02:05, 1d 01:01:01.</summary>
    public static string ConvertSecond(int second)
    {
        var time = TimeSpan.FromSeconds(second);
        return second switch
        {
            < 60 => $"{time:ss}",
            < 3600 => $@"{time:mm\:ss}",
            < 86400 => $@"{time:hh\:mm\:ss}",
            _ => $@"{time.Days}d {time:hh\:mm\:ss}",
        };
    }

    /// <summary>Minutes and seconds; hours are left out.</summary>
    public static string ConvertSecond2(int second) => $@"{TimeSpan.FromSeconds(second):mm\:ss}";

    /// <summary>45s, 02m 05s, 01h 02m 05s. From one day on nobody counts.</summary>
    public static string ConvertSecondWithPara(int second)
    {
        var time = TimeSpan.FromSeconds(second);
        return second switch
        {
            < 60 => $"{second}s",
            < 3600 => $"{time.Minutes:D2}m {time.Seconds:D2}s",
            < 86400 => $"{time.Hours:D2}h {time.Minutes:D2}m {time.Seconds:D2}s",
            _ => "> 2 days",
        };
    }

    /// <summary>45m, 1h 1m, 2h, 1d 1h, 1d 1m.</summary>
    public static string ConvertMinute(int minute)
    {
        var time = TimeSpan.FromMinutes(minute);
        if (minute < 60) return $"{minute}m";
        var text = time.Days > 0 ? $"{time.Days}d" : "";
        if (time.Hours > 0) text += $" {time.Hours}h";
        if (time.Minutes > 0) text += $" {time.Minutes}m";
        return text.TrimStart();
    }
}
