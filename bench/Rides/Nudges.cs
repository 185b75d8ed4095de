using System.Globalization;
using Brackenride.Engine;

namespace Brackenride.Bench;

/// <summary>
/// Sends the careful rider through a level again and again, each time with a nudge at the start that nobody would notice.
/// Processors round differently, which comes to the same:
/// where some of these rides end in a fall, a test passes here and fails elsewhere.
/// </summary>
static class Nudges
{
    const float LongestRide = 150;

    /// <summary>Metres per second: a hundredth of a millimetre.</summary>
    const float Nudge = 0.00001f;

    public static void Ride(int level, int rides)
    {
        var times = new List<float>();
        var falls = new List<string>();
        for (var i = 0; i < rides; i++)
        {
            using var deaths = new DeathWatch(falls.Add);
            using var host = new HeadlessHost();
            LevelStart.Play(level, RiderStyle.Safe, host.RunFrame);
            var run = LevelController.Instance;
            host.RunUntil(() => run.IsGameRunning, seconds: 10);
            host.RunFrames(15);
            run.PlayerBike!.Rigidbody.Velocity += run.PlayerBike.LevelForward * (Nudge * i);
            var before = falls.Count;
            var isThere = host.RunUntil(() => run.GameState == GameState.GameOver || falls.Count > before, LongestRide);
            if (!isThere) falls.Add($"never arrives, last at {run.PlayerBike?.Position:0.0}");
            else if (falls.Count == before) times.Add(run.GameTime);
        }
        times.Sort();
        var clean = times.Count == 0
            ? ""
            : string.Create(CultureInfo.InvariantCulture, $", others take {times[0]:0.0} to {times[^1]:0.0} s, the middle one {times[times.Count / 2]:0.0} s");
        Console.WriteLine($"level {level}: {falls.Count} of {rides} fall{clean}{string.Concat(falls.Select(static f => $"\n        {f}"))}");
    }
}
