namespace Brackenride.Tests;

/// <summary>However a ranked race ends, it is paid for once.</summary>
public sealed class RankedRaceTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("ranked-").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Theory]
    [InlineData("victory", 560, "1", "0")]
    [InlineData("defeat", 490, "0", "1")]
    [InlineData("crash, then victory", 560, "1", "0")]
    [InlineData("left by the pause page", 490, "0", "1")]
    [InlineData("left by closing the window", 490, "0", "1")]
    [InlineData("begun anew, then victory", 560, "1", "0")]
    public void A_race_is_settled_once_however_it_ends(string ending, int trophies, string wins, string losses)
    {
        using (var race = new RankedGame(_folder))
        {
            race.StartRace();
            End(race, ending);
            if (ending != "left by closing the window")
            {
                Assert.Equal(MainMenuState.Ranked, race.Menu.GetCurrentState());
                AssertSettled();
            }
            Assert.Empty(race.Game.Errors);
        }
        using (TestMenu.Open(_folder)) AssertSettled();
        using (TestMenu.Open(_folder)) AssertSettled();

        void AssertSettled()
        {
            Assert.Equal((trophies, 0, wins, losses), (LocalDataManager.Instance.Trophies, LocalDataManager.Instance.NegativeTrophiesInCaseOfRageQuit, RankedManager.GetRankedWins(), RankedManager.GetRankedLosses()));
            var match = Assert.Single(RankedManager.Instance.MatchHistoryData);
            Assert.Equal((RankedGame.Opponent, "se", 0, trophies > 500, trophies - 500), (match.name, match.flag, match.ID, match.won, match.deltaTrophies));
        }
    }

    [Fact]
    public void News_of_ranked_races_come_once_and_lead_there()
    {
        using var race = new RankedGame(_folder);
        race.Menu.OpenMainMenu(toMain: true);
        race.Game.RunFrames(30);
        Assert.False(PopupController.HasWindow);
        PlayerPrefsHelper.SetBool("hasChosenName", true);
        race.Menu.SetMainMenuToGameModeSelectionScreen();
        race.Game.RunFrames(30);
        Assert.True(PopupController.HasWindow);

        race.Game.Press("enter");
        race.Game.RunFrames(30);
        Assert.Equal((MainMenuState.Ranked, false), (race.Menu.GetCurrentState(), PopupController.HasWindow));

        race.Menu.OpenMainMenu(toMain: true);
        race.Game.RunFrames(30);
        Assert.False(PopupController.HasWindow);
    }

    [Fact]
    public void The_opponents_clock_runs_until_he_is_in()
    {
        using var race = new RankedGame(_folder);
        race.StartRace();
        race.Finish(isWon: true);
        var page = InGameUIController.Instance!.GetUI<InGameUI_PVPGameEnd>()!;
        Assert.NotEqual(page.playerNameHolder.Time.Value, page.opponentNameHolder.Time.Value);

        race.Game.RunUntil(() => race.Run.Opponent!.IsFinished, seconds: RankedGame.Drive.Time + 1);
        race.Game.RunFrames(2);
        var time = page.opponentNameHolder.Time.Value;
        race.Game.RunFrames(50);

        Assert.Equal(time, page.opponentNameHolder.Time.Value);
        Assert.Equal(RankedGame.Drive.Time, float.Parse(time[..^1], System.Globalization.CultureInfo.InvariantCulture), 0.2f);
    }

    [Fact]
    public void Whoever_rises_by_a_race_is_told_so()
    {
        using var race = new RankedGame(_folder);
        var experience = LevelExperienceManager.Instance!;
        experience.AddExperience(experience.GetExperienceRequiredForNextLevel() - 1);
        race.StartRace();
        race.Finish(isWon: false);
        var page = InGameUIController.Instance!.GetUI<InGameUI_PVPGameEnd>()!;
        Assert.Equal("Level 2 reached!", page.LevelUp.Value);
    }

    [Fact]
    public void A_race_goes_on_behind_the_pause_page_and_offers_no_new_start()
    {
        using var race = new RankedGame(_folder);
        race.StartRace();
        race.Game.Press("escape");
        var (page, time) = (InGameUIController.Instance!.GetUI<InGameUI_Pause>()!, race.Run.GameTime);
        race.Game.RunFrames(10);

        Assert.Equal((true, true, false), (race.Run.GameTime > time, page.CheckpointButton.IsActive, page.RestartButton.IsActive));
    }

    [Fact]
    public void Whoever_is_in_stops_on_the_track_without_touching_a_key()
    {
        using var race = new RankedGame(_folder);
        var hands = new SceneObject("Scripted rider");
        hands.AddComponent<ScriptedRider>(static r => r.Style = RiderStyle.Fast);
        hands.KeepAcrossLoads();
        race.StartRace();
        race.Game.RunUntil(() => race.Run.GameState == GameState.GameOver, seconds: 60);

        var bike = race.Run.PlayerBike!;
        race.Game.RunUntil(() => !bike.IsAlive || bike.Velocity.Length() < 0.5f, seconds: 15);

        Assert.True(bike.IsAlive);
    }

    [Theory]
    [InlineData(GameType.Tournament, MainMenuState.Tournament)]
    [InlineData(GameType.Event, MainMenuState.Events)]
    public void Other_races_that_are_left_lead_back_to_where_they_began_and_cost_no_trophies(GameType mode, MainMenuState place)
    {
        using var race = new RankedGame(_folder);
        SceneController.Instance.Race(mode, RankedGame.Drive);
        race.WaitForStart();
        End(race, "left by the pause page");
        Assert.Equal((place, GameType.SinglePlayer, 500, 0), (race.Menu.GetCurrentState(), race.Run.GameType, race.Trophies, RankedManager.Instance.MatchHistoryData.Count));

        SceneController.Instance.Ride(0);
        race.Game.RunUntil(() => race.Run.PlayerBike is not null && !Curtain.IsDown, seconds: 10);
        Assert.Null(race.Run.Opponent);
        End(race, "left by the pause page");
        Assert.Equal(MainMenuState.Garage, race.Menu.GetCurrentState());
        Assert.Empty(race.Game.Errors);
    }

    static void End(RankedGame race, string ending)
    {
        switch (ending)
        {
            case "left by closing the window":
                race.Game.RunFrames(5);
                return;
            case "left by the pause page":
                race.Game.Press("escape");
                race.Game.RunFrames(20);
                PauseButtonsUI.Instance!.menuButton.Click();
                race.Game.RunFrames(20);
                return;
            case "crash, then victory":
                race.Run.SetPlayerDead();
                race.Game.RunFrames(150);
                break;
            case "begun anew, then victory":
                race.Game.Press("r");
                race.Game.RunFrames(20);
                Assert.True(race.Run.IsRanked);
                break;
        }
        race.Finish(isWon: ending != "defeat");
        race.Game.Press("enter");
        race.Game.RunUntil(() => race.Menu.GetCurrentState() == MainMenuState.PvpScreen, seconds: 3);
        Assert.Equal(ending == "defeat" ? PVPUI.PVPUIState.Lost : PVPUI.PVPUIState.Won, PVPUI.Instance!.CurrentState);
        race.Game.RunFrames(20);
        race.Game.Press("enter");
        race.Game.RunFrames(20);
    }
}
