using System.Globalization;
using System.Runtime.CompilerServices;

namespace Brackenride.Tests;

/// <summary>The whole game with somebody to race. Rides are cut short: the player is at the goal when the test says so, before or after his opponent.</summary>
sealed class TestRaces : IDisposable
{
    /// <summary>Who waits alone, if the others are sent away.</summary>
    public const string Rival = "Wrenna";
    public const int RivalTrophies = 500;

    static readonly Lazy<TrackData> _ride = new(static () => new RecordedRide(0).Drive);

    readonly TestMenu _game;
    DateTime _now;

    /// <param name="folder">Where the player's data lies; a fresh one when it isn't said.</param>
    public TestRaces(string now, string? folder = null)
    {
        // Before the game starts: it would begin in the real week, and leave that for the test's.
        SetClock(now);
        Clock.Use(() => _now);
        _game = Open(folder);
    }

    TestRaces(string? folder) => _game = Open(folder);

    /// <summary>What the rival has ridden, on the first level.</summary>
    public static TrackData Drive
    {
        get
        {
            var drive = _ride.Value.GetCompressed()!.GetDecompressed();
            (drive.Profile!.Name, drive.Profile.Flag, drive.Trophies) = (Rival, "se", RivalTrophies);
            return drive;
        }
    }

    public MainMenuUI Menu => _game.Menu;

    public LevelController Run => LevelController.Instance;

    public int Trophies => LocalDataManager.Instance.Trophies;

    public IReadOnlyList<string> Errors => _game.Errors;

    public static PVPUI Versus => PVPUI.Instance!;

    /// <summary>Ranked races are open, and one rider waits there.</summary>
    public static TestRaces AgainstRival(string folder)
    {
        // It is ridden before there is another game.
        var drive = Drive;
        HomeRaceServer.HasHouseRiders = false;
        var races = new TestRaces(folder);
        OpponentPool.Leave("_0_1000", 0, drive, static () => RankedManager.Instance.CheckTrophyRangesOnFirebase());
        races.RunFrames(10);
        return races;
    }

    public void SetClock(string time) => _now = DateTime.Parse(time, CultureInfo.InvariantCulture);

    public void RunFrames(int count) => _game.RunFrames(count);

    public void RunUntil(Func<bool> condition, float seconds, [CallerArgumentExpression(nameof(condition))] string wanted = "") =>
        _game.RunUntil(condition, seconds, wanted);

    public void Press(string key) => _game.Press(key);

    public void Press(GenericButton button)
    {
        Assert.True(button.IsActiveAndEnabled && button.IsInteractable, $"Nobody can press {button.SceneObject.Name}.");
        button.Click();
        RunFrames(2);
    }

    /// <summary>Says yes to the window that opens, or takes what is in it.</summary>
    /// <param name="way">The key that leads there first, where another answer is selected.</param>
    public void Answer(string? way = null)
    {
        RunUntil(static () => PopupController.HasWindow, seconds: 2);
        RunFrames(30);
        if (way is not null) _game.Press(way);
        _game.Press("enter");
        RunFrames(30);
    }

    /// <summary>From the page of ranked races to moving wheels.</summary>
    public void StartRanked()
    {
        Menu.SetMainMenuToRankedState();
        RunFrames(20);
        Press("enter");
        RunUntil(static () => Versus.GetData() is not null, seconds: 3);
        RunFrames(20);
        Press("enter");
        WaitForStart();
    }

    public void WaitForStart() => RunUntil(() => Run.IsGameRunning && Run.Opponent is not null, seconds: 20);

    /// <summary>The player is at the goal, before or after his opponent, and sees who has won.</summary>
    public void Arrive(bool wins)
    {
        if (!wins) Run.Opponent!.SetFinished();
        Run.SetGoalReached();
        Assert.Equal(wins ? GameResult.Victory : GameResult.Defeat, Run.GameResult);
        RunFrames(20);
    }

    /// <summary>From the start of the race to the page after it.</summary>
    public void Finish(bool wins)
    {
        WaitForStart();
        RunFrames(20);
        Arrive(wins);
        InGameUIController.Instance!.GetUI<InGameUI_PVPGameEnd>()!.continueButton.Click();
        RunFrames(5);
    }

    public void Dispose()
    {
        _game.Dispose();
        HomeRaceServer.HasHouseRiders = true;
    }

    static TestMenu Open(string? folder)
    {
        var game = folder is null ? new TestMenu() : TestMenu.Open(folder);
        LevelDataManager.Instance.UnlockAllLevels();
        return game;
    }
}
