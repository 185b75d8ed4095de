namespace Brackenride;

/// <summary>What a player can have once a day. Each day is remembered, not just the last: a clock that is set back pays nothing twice.</summary>
static class OncePerDay
{
    const int DaysToRemember = 400;

    static int Today => DateOnly.FromDateTime(Clock.Now).DayNumber;

    public static bool IsOpen(string what) => !LocalDataManager.Instance.DaysOfPrizes.GetValueOrDefault(what, []).Contains(Today);

    /// <summary>A routine for pages that show what there is today: midnight brings something else.</summary>
    public static IEnumerator<Wait?> OnNewDays(Action refresh)
    {
        while (true)
        {
            var day = Today;
            while (day == Today) yield return Wait.RealSeconds(1);
            refresh();
        }
    }

    public static void Close(string what)
    {
        var days = LocalDataManager.Instance.DaysOfPrizes;
        days[what] = [.. days.GetValueOrDefault(what, []).Append(Today).TakeLast(DaysToRemember)];
        LocalDataManager.Instance.DaysOfPrizes = days;
    }
}
