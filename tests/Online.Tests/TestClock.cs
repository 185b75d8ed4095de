namespace Brackenride.Online.Tests;

/// <summary>It stands still until a test moves it.</summary>
sealed class TestClock : TimeProvider
{
    DateTimeOffset _now = new(2026, 6, 1, 12, 0, 0, TimeSpan.Zero);

    public void Advance(TimeSpan time) => _now += time;

    public override DateTimeOffset GetUtcNow() => _now;
}
