namespace Brackenride;

/// <summary>Knows when it is the week before Easter.</summary>
public static class EasterWeekProvider
{
    const int FirstYear = 2025;
    const int LastYear = 2099;

    /// <summary>Whether today lies between Palm Sunday and Easter Sunday of that year, both included.</summary>
    public static bool IsEasterWeek(int year) => IsEasterWeek(year, Clock.Today);

    internal static bool IsEasterWeek(int year, DateTime today)
    {
        if (year is < FirstYear or > LastYear) return false;
        var sunday = EasterSunday(year);
        return today.Date >= sunday.AddDays(-7) && today.Date <= sunday;
    }

    /// <summary>The Sunday after the first full moon of spring, by the church's moon; valid from 1900 to 2099.</summary>
    internal static DateTime EasterSunday(int year)
    {
        var moon = (19 * (year % 19) + 24) % 30;
        var weekday = (2 * (year % 4) + 4 * (year % 7) + 6 * moon + 5) % 7;
        var daysAfterMarch22 = moon + weekday;
        // The two cases in which the plain rule comes out a week late.
        if (moon == 29 && weekday == 6 || moon == 28 && weekday == 6 && year % 19 > 10) daysAfterMarch22 -= 7;
        return new DateTime(year, 3, 22).AddDays(daysAfterMarch22);
    }
}
