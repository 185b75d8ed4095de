using System.Globalization;
using Brackenride.Engine;

namespace Brackenride.Bench;

/// <summary>
/// Tells how often a rider of middle temper wins his ranked races, at every range of trophies: every second time is fair. Then lets him race alone for weeks,
/// once as the game does it, which leaves each of his drives for others, and once without that: his trophies should grow alike.
/// </summary>
static class RankedOdds
{
    const float LongestRide = 150;

    /// <summary>Seconds.</summary>
    const float HumanReaction = 0.2f;

    /// <summary>Nobody rides the same way each time.</summary>
    const int Tempers = 3;

    const int Careers = 3, RacesInCareer = 300, RacesBetweenFigures = 50;

    /// <summary>By this paint he is known when he meets himself.</summary>
    const int OwnPaint = 77;

    /// <summary>Null for somebody who never arrives, or long after all others.</summary>
    static readonly Dictionary<(int Level, int Temper), TrackData?> _rides = [];

    public static void Run(int races)
    {
        // There is one game at a time.
        foreach (var level in Levels.All)
            for (var temper = 1; temper <= Tempers; temper++) _rides[(level.Number, temper)] = Ride(level.Number, temper);

        foreach (var range in Enum.GetValues<RankedManager.TrophyRange>()) TellOdds(range, races);
        for (var seed = 1; seed <= Careers; seed++)
            foreach (var leavesDrives in (bool[])[true, false]) TellCareer(seed, leavesDrives);
    }

    static void TellOdds(RankedManager.TrophyRange range, int races)
    {
        using var host = OpenGame(seed: 1);
        LocalDataManager.Instance.Trophies = (int)range * 1000 + 500;
        var (wins, lead, levels) = (0, new List<float>(), new HashSet<int>());
        for (var race = 0; race < races; race++)
        {
            var opponent = FindOpponent(host);
            var time = _rides[(opponent.LevelId, race % Tempers + 1)]?.Time ?? float.PositiveInfinity;
            if (time < opponent.Time) wins++;
            lead.Add(opponent.Time - time);
            levels.Add(opponent.LevelId);
        }
        lead.Sort();
        var (low, middle, high) = (lead[races / 4], lead[races / 2], lead[races * 3 / 4]);
        Console.WriteLine(
            $"{range}: wins {wins} of {races}; ahead by {middle:0.0} s in the middle, {low:0.0} to {high:0.0} s in half of all races; {levels.Count} levels");
    }

    static void TellCareer(int seed, bool leavesDrives)
    {
        using var host = OpenGame(seed);
        var (ranked, met, trophies) = (RankedManager.Instance, 0, new List<int> { LocalDataManager.Instance.Trophies });
        for (var race = 1; race <= RacesInCareer; race++)
        {
            var opponent = FindOpponent(host);
            if (opponent.BikeSkin == OwnPaint) met++;
            var ride = _rides[(opponent.LevelId, race % Tempers + 1)];
            LevelController.Instance.SetLevelIndex(opponent.LevelId);
            ranked.StartRankedRace(opponent.Trophies);
            ranked.SetRankedRaceFinished(ride?.Time < opponent.Time);
            if (leavesDrives && ride is not null)
            {
                (ride.LevelId, ride.BikeSkin) = (opponent.LevelId, OwnPaint);
                (ride.Trophies, ride.Profile) = (LocalDataManager.Instance.Trophies, LocalProfileProvider.GetSimple());
                ranked.SaveRankedDriveIfNeeded(ride);
            }
            host.RunFrames(3);
            if (race % RacesBetweenFigures == 0) trophies.Add(LocalDataManager.Instance.Trophies);
        }
        var name = leavesDrives ? "leaves his drives" : "leaves no drives";
        Console.WriteLine(
            $"alone, seed {seed}, {name}: {string.Join(", ", trophies)} trophies after each {RacesBetweenFigures} races; met himself {met} times");
    }

    static HeadlessHost OpenGame(int seed)
    {
        var host = new HeadlessHost();
        PlayerPrefsHelper.IsFirstStart = false;
        Chance.Seed(seed);
        GameStart.Play();
        host.RunUntil(static () => MainMenuUI.Instance is { state: MainMenuState.Garage } && RankedManager.Instance.IsInitialized, 30);
        return host;
    }

    /// <summary>As the game would choose him.</summary>
    static TrackData FindOpponent(HeadlessHost host)
    {
        TrackData? opponent = null;
        RankedManager.Instance.GetRankedDrive(drive => opponent = drive, static () => { });
        host.RunFrames(3);
        return opponent ?? throw new InvalidOperationException("There is nobody to race.");
    }

    static TrackData? Ride(int level, int temper)
    {
        using var host = new HeadlessHost();
        LevelStart.Play(level, RiderStyle.Safe.Other(temper) with { Reaction = HumanReaction }, host.RunFrame);
        var recorder = TrackDataManager.Instance!;
        // The test mode records nobody by itself.
        recorder.Enabled = true;
        host.RunUntil(() => recorder.TrackData is not null, LongestRide);
        return recorder.TrackData;
    }
}
