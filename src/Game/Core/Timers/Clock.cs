namespace Brackenride;

/// <summary>The player's own date and time, by which days, weeks and seasons change.</summary>
public static class Clock
{
    static Func<DateTime> _source = static () => DateTime.Now;

    public static DateTime Now => _source();

    public static DateTime Today => Now.Date;

    /// <summary>For tests and developers, until the game ends.</summary>
    public static void Use(Func<DateTime> source)
    {
        _source = source;
        Statics.ResetWithHost(static () => _source = static () => DateTime.Now);
    }
}
