using System.Diagnostics;
using Brackenride.Engine;

namespace Brackenride.Bench;

/// <summary>Where every ride in a level begins.</summary>
static class LevelStart
{
    const double MostSeconds = 60;

    /// <summary>Starts a level and runs frames until a bike stands at its start. Without a style of riding, nobody rides it.</summary>
    public static void Play(int level, RiderStyle? rider, Action runFrame)
    {
        if (Levels.Find(level) is null) throw new ArgumentException($"There is no level {level}.");
        GameStart.PlayLevel(level, rider);
        for (var clock = Stopwatch.StartNew(); clock.Elapsed.TotalSeconds < MostSeconds; runFrame())
            if (LevelController.Instance.IfExists()?.PlayerBike is not null) return;
        throw new InvalidOperationException($"No bike has come to the start of level {level}.");
    }
}
