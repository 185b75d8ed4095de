/*
 * Opens a whole game with one recorded opponent in the trophy range from 0 to 1000 and takes it
 * through a ranked race. The constructor prepares the pool, StartRace goes from search to start,
 * and Finish decides the result. Dispose must follow, because the switch for house riders is
 * static and outlives the game.
 */
namespace Brackenride.Tests;

/// <summary>The whole game for somebody who may race for trophies. One opponent waits for him, on the first level.</summary>
sealed class RankedGame : IDisposable
{
    public const string Opponent = "Wrenna";
    public const int OpponentTrophies = 500;

    /// <summary>
    /// Recording plays through a level, so it is done once and shared.
    /// </summary>
    static readonly Lazy<TrackData> _ride = new(static () => new RecordedRide(0).Drive);

    readonly TestMenu _game;

    public RankedGame(string folder)
    {
        // It is ridden before there is another game.
        var drive = Drive;
        HomeRaceServer.HasHouseRiders = false;
        _game = TestMenu.Open(folder);
        LevelDataManager.Instance.UnlockAllLevels();
        OpponentPool.Leave("_0_1000", 0, drive, static () => RankedManager.Instance.CheckTrophyRangesOnFirebase());
        _game.RunFrames(10);
    }

    public static TrackData Drive
    {
        get
        {
            // Packing and unpacking gives every caller a drive of his own, so changing its name or
            // trophies leaves the shared ride alone.
            var drive = _ride.Value.GetCompressed()!.GetDecompressed();
            (drive.Profile!.Name, drive.Profile.Flag, drive.Trophies) = (Opponent, "se", OpponentTrophies);
            return drive;
        }
    }

    public TestMenu Game => _game;

    public MainMenuUI Menu => _game.Menu;

    public LevelController Run => LevelController.Instance;

    public int Trophies => LocalDataManager.Instance.Trophies;

    /// <summary>From the page of ranked races to moving wheels.</summary>
    public void StartRace()
    {
        Menu.SetMainMenuToRankedState();
        _game.RunFrames(20);
        // The first enter starts the search, the second the race against whoever was found.
        _game.Press("enter");
        _game.RunUntil(static () => PVPUI.Instance!.GetData() is not null, seconds: 3);
        _game.RunFrames(20);
        _game.Press("enter");
        WaitForStart();
    }

    public void WaitForStart() => _game.RunUntil(() => Run.IsGameRunning && Run.Opponent is not null, seconds: 15);

    public void Finish(bool isWon)
    {
        // The opponent has to be in before the player for a defeat.
        if (!isWon) Run.Opponent!.SetFinished();
        Run.SetGoalReached();
        _game.RunFrames(20);
    }

    public void Dispose()
    {
        _game.Dispose();
        HomeRaceServer.HasHouseRiders = true;
    }
}
