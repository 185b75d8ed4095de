/*
 * Asks the game itself for ranked opponents in each range of trophies, then rides their levels
 * with a scripted rider and compares the times. Draw is done with its host before Run begins the
 * rides, and each new ride opens a headless host of its own.
 */
using System.Globalization;
using Brackenride.Engine;

namespace Brackenride.Bench;

/// <summary>Tells how often a rider of middle temper wins his ranked races, at every range of trophies: every second time is fair.</summary>
static class RankedOdds
{
    const float LongestRide = 150;

    /// <summary>Seconds.</summary>
    const float HumanReaction = 0.2f;

    /// <summary>Nobody rides the same way each time.</summary>
    const int Tempers = 3;

    /// <summary>
    /// A level that comes up again with the same temper takes its time from here and isn't ridden
    /// twice.
    /// </summary>
    static readonly Dictionary<(int Level, int Temper), float> _rides = [];

    public static void Run(int races)
    {
        foreach (var opponents in Draw(races).GroupBy(static o => o.Range))
        {
            var (wins, count, lead) = (0, 0, new List<float>());
            foreach (var (_, drive) in opponents)
            {
                var time = Ride(drive.LevelId, count++ % Tempers + 1);
                // An equal time is no win, and a rider who never arrives has an infinite time: he
                // loses, and his lead sorts first.
                if (time < drive.Time) wins++;
                lead.Add(drive.Time - time);
            }
            lead.Sort();
            // With 50 drives these are indexes 25, 12 and 37: the median and the quarters.
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{opponents.Key}: wins {wins} of {count}; ahead by {lead[count / 2]:0.0} s in the middle, {lead[count / 4]:0.0} to {lead[count * 3 / 4]:0.0} s in half of all races; {opponents.Select(static o => o.Drive.LevelId).Distinct().Count()} levels"));
        }
    }

    /// <summary>As the game would choose them.</summary>
    static List<(RankedManager.TrophyRange Range, TrackData Drive)> Draw(int races)
    {
        var drawn = new List<(RankedManager.TrophyRange, TrackData)>();
        using var host = new HeadlessHost();
        PlayerPrefsHelper.IsFirstStart = false;
        GameStart.Play();
        host.RunUntil(static () => MainMenuUI.Instance is { state: MainMenuState.Garage } && RankedManager.Instance.IsInitialized, 30);
        foreach (var range in Enum.GetValues<RankedManager.TrophyRange>())
        {
            // The middle of a thousand: a range of value 2 is drawn with 2500 trophies.
            LocalDataManager.Instance.Trophies = (int)range * 1000 + 500;
            for (var race = 0; race < races; race++)
            {
                // Drives come by callback, and the other callback adds nothing, so a range can end
                // up with fewer than were asked for.
                RankedManager.Instance.GetRankedDrive(drive => drawn.Add((range, drive)), static () => { });
                host.RunFrames(3);
            }
        }
        return drawn;
    }

    /// <returns>Seconds; without end for somebody who never arrives.</returns>
    static float Ride(int level, int temper)
    {
        if (_rides.TryGetValue((level, temper), out var time)) return time;
        using var host = new HeadlessHost();
        LevelStart.Play(level, RiderStyle.Safe.Other(temper) with { Reaction = HumanReaction }, host.RunFrame);
        var run = LevelController.Instance;
        // False from RunUntil means that the ride wasn't over within LongestRide; that result is
        // kept as well.
        return _rides[(level, temper)] = host.RunUntil(() => run.GameState == GameState.GameOver, LongestRide) ? run.GameTime : float.PositiveInfinity;
    }
}
