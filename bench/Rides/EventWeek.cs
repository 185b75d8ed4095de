/*
 * Plays weeks of an event in a headless game and prints, for each evening, the highest number of
 * wins and the races ridden. Each rider number is ridden in two tempers, each in a game of its
 * own, whose clock moves on from evening to evening. Races follow one another until the time, the
 * lives or the rewards run out, and the seconds that Race returns are charged to the evening.
 */
using Brackenride.Engine;

namespace Brackenride.Bench;

/// <summary>
/// Sends riders through a week of an event, against those who wait there, and tells how far they come: an hour each evening, or until their lives are gone.
/// </summary>
static class EventWeek
{
    const int Evenings = 7;

    /// <summary>Seconds.</summary>
    const float Evening = 3600, LongestRace = 120, BetweenRaces = 15, HumanReaction = 0.2f;

    static readonly DateTime _firstFriday = new(2025, 2, 21, 18, 0, 0);

    /// <param name="turn">0 to 3: which of the events that take turns.</param>
    public static void Ride(int turn, int riders)
    {
        for (var i = 1; i <= riders; i++)
        {
            Ride("ordinary", turn, i, static seed => RiderStyle.Safe.Other(seed) with { Reaction = HumanReaction });
            Ride("good", turn, i, static seed => RiderStyle.Fast.Other(seed));
        }
    }

    static void Ride(string name, int turn, int rider, Func<int, RiderStyle> styleOf)
    {
        using var host = new HeadlessHost();
        PlayerPrefsHelper.IsFirstStart = false;
        var evening = _firstFriday.AddDays(7 * turn);
        // The lambda captures the variable, not its value, so the loop's step to the next day
        // moves the game's clock too. Within an evening that clock stands still.
        Clock.Use(() => evening);
        Chance.Seed(rider);
        GameStart.Play();
        host.RunUntil(static () => MainMenuUI.Instance is { state: MainMenuState.Garage } && !Curtain.IsDown, 60);
        LevelDataManager.Instance.UnlockAllLevels();
        var (manager, races) = (EventDataManager.Instance!, 0);
        var story = new List<string>();
        for (var day = 0; day < Evenings && !IsWon(); day++, evening = evening.AddDays(1))
        {
            var (played, canContinue, before) = (0f, true, races);
            while (played < Evening && !IsWon())
            {
                if (!manager.CanPlayEvent())
                {
                    // Once a day the lives come back.
                    if (!canContinue) break;
                    canContinue = false;
                    manager.RefillLives();
                }
                // The count of races runs on through the week, so a rider's temper changes with
                // each race: race 5 of rider 2 has the seed 205.
                played += BetweenRaces + Race(host, styleOf(100 * rider + ++races));
            }
            story.Add($"{LocalDataManager.Instance.EventProgressData.HighestWins} wins ({races - before} races)");
        }
        Console.WriteLine($"{manager.GetCurrentEvent().EventName}, {name} {rider}: {string.Join(", ", story)}");

        bool IsWon() => LocalDataManager.Instance.EventProgressData.CurrentWins >= manager.GetCurrentEvent().rewards.Count;
    }

    /// <returns>Seconds that it took.</returns>
    static float Race(HeadlessHost host, RiderStyle style)
    {
        var run = LevelController.Instance;
        var hands = new SceneObject("Scripted rider");
        hands.AddComponent<ScriptedRider>(r => r.Style = style);
        // He is made before the race loads and has to outlive that load, so he must be destroyed
        // by hand afterwards, or the next race would have two riders.
        hands.KeepAcrossLoads();
        EventDataManager.Instance!.GetEventReplay(static opponent => SceneController.Instance.Race(GameType.Event, opponent),
            static () => throw new InvalidOperationException("There is nobody to race."));
        host.RunUntil(() => run.IsGameRunning, 20);
        // A race still going after LongestRace is left there, and its time so far counts.
        host.RunUntil(() => run.GameState == GameState.GameOver, LongestRace);
        var time = run.GameTime;
        InGameUIController.Instance!.ForceMenu(toMain: true);
        hands.Destroy();
        host.RunFrames(5);
        return time;
    }
}
