namespace Brackenride.Online;

/// <summary>Numbers the news of a player: the seconds of this game's years, or one more than the last.</summary>
static class NewsMark
{
    static readonly long _first = new DateTimeOffset(2026, 1, 1, 0, 0, 0, TimeSpan.Zero).ToUnixTimeSeconds();

    public static long At(long moment) => Math.Max(1, moment - _first);
}
