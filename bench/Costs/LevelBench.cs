using System.Diagnostics;
using Brackenride.Engine;
using static Brackenride.Bench.Figures;

namespace Brackenride.Bench;

/// <summary>How long each level takes to load, how fast the scripted rider gets through it without a picture, and what memory the game then holds.</summary>
static class LevelBench
{
    const float LongestRide = 180;

    public static void Run()
    {
        foreach (var recipe in Levels.All)
        {
            using var host = new HeadlessHost();
            var clock = Stopwatch.StartNew();
            LevelStart.Play(recipe.Number, RiderStyle.Safe, host.RunFrame);
            var loading = clock.Elapsed.TotalSeconds;

            var (from, work) = (Time.PreciseNow, Work());
            var isFinished = host.RunUntil(static () => LevelController.Instance.GameState == GameState.GameOver, LongestRide);
            var ridden = Time.PreciseNow - from;
            var ending = isFinished ? "finished" : "did not finish";
            Console.WriteLine($"level {recipe.Number,2}  loads in {loading:0.00} s (at most 2); rider {ending} after {ridden:0.0} s, "
                + $"{ridden * 1000 / (Work() - work):0} times real time (at least 50); {Environment.WorkingSet / 1e6:0} MB (at most 600)");
        }
    }
}
