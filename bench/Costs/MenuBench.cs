/*
 * Brings the game to its garage screen, then in each round rides the first level, returns to the
 * menu and tries the changes between its screens. Measure prepares each starting point and hands
 * the change to Show, which times it together with one frame. Settle runs the frames in between:
 * it keeps leftover work out of the next measurement and supplies the figures for the frames after
 * a change.
 */
using System.Diagnostics;
using Brackenride.Engine;
using static Brackenride.Bench.Figures;

namespace Brackenride.Bench;

/// <summary>How soon the menu is there after a level, and what its longest frames cost when the player goes from place to place.</summary>
static class MenuBench
{
    const int FramesToSettle = 12, Rounds = 2;

    public static void Measure(PictureQuality quality)
    {
        using var folder = DataFolder.UseTemporary();
        using var host = new WindowHost(new WindowOptions("Brackenride") { Width = 960, Height = 540, Quality = quality });
        PlayerPrefsHelper.IsFirstStart = PlayerPrefsHelper.UseFullscreen = false;
        GameStart.Play();
        do host.RunFrame(); while (MainMenuUI.Instance is not { state: MainMenuState.Garage } || Curtain.IsDown);
        var menu = MainMenuUI.Instance;
        Settle(host);

        // Both directions of a change count, so four screens would give 4 × 3 = 12 changes a
        // round.
        MainMenuState[] places = [.. Enum.GetValues<MainMenuState>().Where(menu.HasScreen)];
        for (var round = 1; round <= Rounds; round++)
        {
            Console.WriteLine($"{quality}, round {round}:");
            SceneController.Instance.Ride(Levels.All[0].Number);
            do host.RunFrame(); while (LevelController.Instance.PlayerBike is null || Curtain.IsDown);
            Settle(host);
            Show("back from a level", host, () => InGameUIController.Instance!.ForceMenu(toMain: true));
            foreach (var from in places)
                foreach (var to in places)
                {
                    if (from == to) continue;
                    menu.SetMainMenuState(from);
                    // The work of reaching the first screen has to be over before the clock starts
                    // for the second.
                    Settle(host);
                    Show($"{from} to {to}", host, () => menu.SetMainMenuState(to));
                }
        }
    }

    /// <summary>The change counts for the frame that follows it.</summary>
    static void Show(string what, WindowHost host, Action change)
    {
        var (clock, work) = (Stopwatch.StartNew(), Work());
        change();
        host.RunFrame();
        // Read before Settle, whose frames would otherwise count too. On Linux waiting shows only
        // in the second figure.
        var (first, seen) = (Work() - work, clock.Elapsed.TotalMilliseconds);
        var (longest, usual) = Settle(host);
        Console.WriteLine($"  {what}: seen after {seen:0} ms; {first:0} ms of work, then at most {longest:0} ms a frame, and {usual:0} ms as a rule");
    }

    static (double Longest, double Usual) Settle(WindowHost host)
    {
        var times = new double[FramesToSettle];
        for (var i = 0; i < times.Length; i++)
        {
            var start = Work();
            host.RunFrame();
            times[i] = Work() - start;
        }
        // Once sorted, the last is the longest, and index 12 / 2 = 6 the usual one.
        Array.Sort(times);
        return (times[^1], times[times.Length / 2]);
    }
}
