using System.Collections.Concurrent;
using System.Diagnostics;
using System.Globalization;
using Brackenride.Engine;

namespace Brackenride.Bench;

/// <summary>
/// Makes the drives of the house's riders: scripted riders of many tempers ride a level, and those are kept whose times lie where opponents are needed,
/// from the fastest possible to far behind the time for three stars.
/// </summary>
static class DriveMaker
{
    const int LevelsAtOnce = 5;
    const int MostRides = 180, FewestRides = 80;

    /// <summary>Nobody wants to race somebody who falls all the time, or stands about.</summary>
    const int MostFalls = 3;
    const float LongestRest = 7, Resting = 1;

    /// <summary>Of 1, at the goal.</summary>
    const float LeastUpright = 0.7f;

    /// <summary>Seconds over the time for three stars at which somebody should be. A ride that takes twice that time is no drive.</summary>
    static readonly float[] _wanted = [-3, -1, 0.7f, 2, 3.5f, 5, 6.5f, 8.5f, 11, 14, 18, 25, 38];

    /// <summary>Of these, those who take so long because they fall are welcome, if they are at most so many seconds farther off than others.</summary>
    static readonly float[] _withFall = [6.5f, 14, 25];
    const float PriceOfNoFall = 1.5f;

    /// <summary>How near a ride must come: a share of the seconds over, but at least so many.</summary>
    const float Near = 0.15f, LeastNear = 0.7f;

    /// <summary>Metres per second that slower riders like.</summary>
    static readonly float[] _likedSpeeds = [13, 11, 10, 9, 8, 7, 6, 5, 18, 16, 14.5f, 12];

    /// <summary>Upgrades from 1, a bike as it is bought, to 2.</summary>
    static readonly float[] _upgrades = [1, 2, 1.4f, 1.7f];

    static string ContentFolder
    {
        get
        {
            var folder = new DirectoryInfo(AppContext.BaseDirectory);
            while (folder is not null && !File.Exists(Path.Combine(folder.FullName, "Brackenride.slnx"))) folder = folder.Parent;
            return Path.Combine(folder?.FullName ?? throw new DirectoryNotFoundException("Drives can only be made beside the game's sources."),
                "src", "Game", "Content");
        }
    }

    /// <summary>Each level gets a process of its own: there is one game at a time in one.</summary>
    public static void Make(int[] levels)
    {
        if (levels is [var level]) MakeFor(level);
        else
        {
            if (levels.Length == 0) levels = [.. Levels.All.Select(static l => l.Number)];
            Parallel.ForEach(Partitioner.Create(levels, loadBalance: true), new ParallelOptions { MaxDegreeOfParallelism = LevelsAtOnce }, static one =>
            {
                using var process = Process.Start(Environment.ProcessPath!, ["drives", one.ToString(CultureInfo.InvariantCulture)]);
                process.WaitForExit();
            });
        }
    }

    static void MakeFor(int level)
    {
        var rides = new List<TrackData>();
        var target = 0f;
        for (var ride = 0; ride < MostRides && (ride < FewestRides || !IsEverybodyThere(rides, target)); ride++)
            if (Ride(level, StyleOf(ride), _upgrades[ride / 3 % _upgrades.Length], out target) is { } drive) rides.Add(drive);

        var chosen = Choose(rides, target);
        for (var i = 0; i < chosen.Count; i++) Introduce(chosen[i], RiderFor(level, i, chosen.Count));
        File.WriteAllText(Path.Combine(ContentFolder, HouseDrives.FileOf(level)),
            $"[\n{string.Join(",\n", chosen.Select(static d => $"\"{DriveText.Write(d)}\""))}\n]\n");
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"{level}: {chosen.Count} of {rides.Count} drives, "
                + $"{string.Join(", ", chosen.Select(d => $"{d.Time - target:+0.0;-0.0}{(d.DeathData is { Length: > 0 } ? "*" : "")}"))} "
                + $"s from {target:0.0} s (* with a fall)"));
    }

    /// <summary>In turns somebody in a hurry, somebody careful, and somebody who likes it slow. Those who are missing after many rides are slow ones.</summary>
    static RiderStyle StyleOf(int ride) => (ride % 3) switch
    {
        _ when ride > FewestRides => RiderStyle.Safe.Other(ride) with { LikedSpeed = _likedSpeeds[ride % _likedSpeeds.Length] },
        0 => RiderStyle.Fast.Other(ride),
        1 => RiderStyle.Safe.Other(ride) with { Reaction = ride % 2 * 0.2f },
        _ => RiderStyle.Safe.Other(ride) with { LikedSpeed = _likedSpeeds[ride / 3 % _likedSpeeds.Length] },
    };

    /// <summary>
    /// Null when he doesn't arrive in time, or not in a way that one would like to race against. Who comes in upside down falls behind the goal.
    /// </summary>
    static TrackData? Ride(int level, RiderStyle style, float upgrade, out float target)
    {
        using var host = new HeadlessHost();
        LevelStart.Play(level, style, host.RunFrame);
        var (run, recorder) = (LevelController.Instance, TrackDataManager.Instance!);
        var seconds = target = run.TargetTimes.Three;
        // The test mode records nobody by itself.
        recorder.Enabled = true;
        run.OnPlayerBikeSet += Upgrade;
        Upgrade();
        var (falls, rest, farthest) = (0, 0f, 0f);
        run.OnGameFinished += () => falls += run.GameResult == GameResult.Defeat ? 1 : 0;
        run.OnCheckpointActivated += () => farthest = 0;
        host.RunUntil(() =>
        {
            var way = run.PlayerBike is { } bike ? bike.LevelProgress01 * LevelPath.Instance!.LevelDistance : 0;
            (farthest, rest) = way > farthest + Resting ? (way, 0) : (farthest, run.IsGameRunning ? rest + Time.Step : 0);
            return recorder.TrackData is not null || falls > MostFalls || rest > LongestRest || run.GameTime > 2 * seconds;
        }, 3 * seconds);
        return run.PlayerBike?.Up.Y > LeastUpright ? recorder.TrackData : null;

        void Upgrade() => run.PlayerBike?.Tune(upgrade, upgrade, upgrade, upgrade);
    }

    /// <summary>Nobody knows how quick the quickest can be.</summary>
    static bool IsEverybodyThere(List<TrackData> rides, float target) =>
        Array.TrueForAll(_wanted[1..], over => over > target || rides.Exists(r => IsNear(r.Time - target, over)));

    static bool IsNear(float over, float wanted) => MathF.Abs(over - wanted) <= Math.Max(LeastNear, Near * wanted);

    /// <summary>For each wanted time the nearest ride, from the quickest on.</summary>
    static List<TrackData> Choose(List<TrackData> rides, float target)
    {
        const float farthest = 4;
        var chosen = new List<TrackData>();
        foreach (var over in _wanted)
        {
            if (rides.Except(chosen).MinBy(Miss) is { } nearest && MathF.Abs(nearest.Time - target - over) < farthest) chosen.Add(nearest);

            float Miss(TrackData ride) => MathF.Abs(ride.Time - target - over) + (_withFall.Contains(over) && ride.DeathData is [] ? PriceOfNoFall : 0);
        }
        return [.. chosen.OrderBy(static d => d.Time)];
    }

    /// <summary>The better rides go to riders with more trophies, on each level to others of about the same strength, and to nobody twice.</summary>
    static Rival RiderFor(int level, int place, int count)
    {
        var (from, to) = (place * Rivals.House.Length / count, (place + 1) * Rivals.House.Length / count);
        return Rivals.House[^(1 + from + new Random(level * 31 + place).Next(to - from))];
    }

    static void Introduce(TrackData drive, Rival rider)
    {
        (drive.Profile, drive.Trophies, drive.Bike, drive.BikeSkin) = (rider.Profile, rider.Trophies, rider.Bike, Bikes.Of(rider.Bike).Skins[rider.Paint].Id);
    }
}
