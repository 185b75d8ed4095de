namespace Brackenride;

/// <summary>What holds for the whole game: the platform that it is made for, and the season.</summary>
public static class GlobalSettings
{
    public enum Platform { Mobile = 0, PC = 1 }

    public enum SeasonalEvent { None = 0, Christmas = 1, Easter = 2, Halloween = 3, LNY = 4, ValentinesDay = 5 }

    /// <summary>Buttons show keys and pad symbols accordingly.</summary>
    public static Platform UsedPlatform => Platform.PC;

    public static SeasonalEvent CurrentSeasonalEvent() => GameData.Instance is { ForcedSeasonalEvent: not SeasonalEvent.None and var forced }
        ? forced
        : SeasonAt(Clock.Now);

    /// <summary>Each season ends with the first instant of its last day.</summary>
    internal static SeasonalEvent SeasonAt(DateTime now)
    {
        if (now >= Day(12, 1) || now == Day(1, 1)) return SeasonalEvent.Christmas;
        if (now >= Day(1, 16) && now <= Day(2, 2)) return SeasonalEvent.LNY;
        if (now >= Day(2, 14) && now <= Day(2, 22)) return SeasonalEvent.ValentinesDay;
        return SeasonalEvent.None;

        DateTime Day(int month, int day) => new(now.Year, month, day);
    }
}
