/*
 * Rides one level with a held throttle, with the two basic tempers and with variants of them, and
 * prints a line for each ride. Every ride has its own headless game and gathers deaths, flips and
 * checkpoint times through events until the game is over or LongestRide has passed.
 */
using System.Globalization;
using Brackenride.Engine;

namespace Brackenride.Bench;

/// <summary>Sends riders of different tempers through a level and tells how they fare: a level is only wrong when none of them gets through.</summary>
static class Riders
{
    const float LongestRide = 150;

    /// <summary>Seconds.</summary>
    const float HumanReaction = 0.2f;

    public static void Send(int level, int count)
    {
        Ride(level, "gas", style: null);
        Ride(level, "safe", RiderStyle.Safe);
        Ride(level, "fast", RiderStyle.Fast);
        for (var i = 1; i <= count; i++)
        {
            Ride(level, $"safe {i}", RiderStyle.Safe.Other(i));
            Ride(level, $"fast {i}", RiderStyle.Fast.Other(i));
            // The same seed as the safe rider above, so the two differ only in their reaction.
            Ride(level, $"late {i}", RiderStyle.Safe.Other(i) with { Reaction = HumanReaction });
        }
    }

    /// <summary>Without a style, somebody just holds the throttle.</summary>
    static void Ride(int level, string name, RiderStyle? style)
    {
        var deaths = new List<string>();
        var flips = 0;
        // Declared before the host and so disposed of after it: deaths are heard for as long as
        // the game lives.
        using var watch = new DeathWatch(deaths.Add);
        using var host = new HeadlessHost();
        LevelStart.Play(level, style, host.RunFrame);
        if (style is null) InputSystem.Keyboard!["w"] = 1;
        var run = LevelController.Instance;
        var passed = new List<string>();
        // The time is turned into text at once, because GameTime has moved on when the line is
        // printed.
        run.OnCheckpointReached += () => passed.Add(string.Create(CultureInfo.InvariantCulture, $"{run.GameTime:0.0}"));
        run.OnFlip += (_, _) => flips++;
        host.RunUntil(() => run.GameState == GameState.GameOver, LongestRide);

        // RunUntil also returns when its time is up, so the state has to tell an arrival from a
        // rider who is stuck.
        var end = run.GameState == GameState.GameOver ? $"{run.GetStarsGot()} stars" : $"never arrives, last at {run.PlayerBike?.Position:0.0}";
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"{name,-8} {run.GameTime,6:0.00} s, {end}, {flips} flips; "
                + $"checkpoints at {string.Join(", ", passed)}{string.Concat(deaths.Select(static d => $"\n        {d}"))}"));
    }
}
