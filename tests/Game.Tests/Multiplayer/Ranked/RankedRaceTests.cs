/*
 * Plays ranked races to their various ends and checks that trophies, wins, losses and history are
 * settled a single time, also after the game is opened again. Most tests open a game through
 * TestRaces, start a race and let it run by frames or until a condition holds. End plays the
 * chosen ending and, unless the race was left, goes on through the result page to the ranked page.
 * Other tests look at the pause and end pages, at the news window and at races of other modes. The
 * game has to be closed before Dispose deletes its folder.
 */
namespace Brackenride.Tests;

/// <summary>However a ranked race ends, it is paid for once.</summary>
public sealed class RankedRaceTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("ranked-").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    /// <summary>
    /// Both riders have 500 trophies, so a victory gives 560 and a defeat 490. Leaving costs as
    /// much as a defeat and counts as one.
    /// </summary>
    [Theory]
    [InlineData("victory", 560, "1", "0")]
    [InlineData("defeat", 490, "0", "1")]
    [InlineData("crash, then victory", 560, "1", "0")]
    [InlineData("left by the pause page", 490, "0", "1")]
    [InlineData("left by closing the window", 490, "0", "1")]
    [InlineData("begun anew, then victory", 560, "1", "0")]
    public void A_race_is_settled_once_however_it_ends(string ending, int trophies, string wins, string losses)
    {
        using (var race = TestRaces.AgainstRival(_folder))
        {
            race.StartRanked();
            End(race, ending);
            // A race cut off by closing the game isn't settled yet; that is checked once the game
            // is opened again.
            if (ending != "left by closing the window")
            {
                Assert.Equal(MainMenuState.Ranked, race.Menu.GetCurrentState());
                AssertSettled();
            }
            Assert.Empty(race.Errors);
        }
        // The first opening shows that the result was saved, or settles the race that was cut off.
        // The second shows that nothing is booked again.
        using (TestMenu.Open(_folder)) AssertSettled();
        using (TestMenu.Open(_folder)) AssertSettled();

        void AssertSettled()
        {
            Assert.Equal(
                (trophies, 0, wins, losses),
                (LocalDataManager.Instance.Trophies, LocalDataManager.Instance.NegativeTrophiesInCaseOfRageQuit,
                    RankedManager.GetRankedWins(), RankedManager.GetRankedLosses()));
            var match = Assert.Single(RankedManager.Instance.MatchHistoryData);
            // The sign of the change follows from the total: 490 means lost with -10, 560 means
            // won with 60.
            Assert.Equal((TestRaces.Rival, "se", 0, trophies > 500, trophies - 500), (match.name, match.flag, match.ID, match.won, match.deltaTrophies));
        }
    }

    [Fact]
    public void News_of_ranked_races_come_once_and_lead_there()
    {
        using var race = TestRaces.AgainstRival(_folder);
        race.Menu.OpenMainMenu(toMain: true);
        race.RunFrames(30);
        Assert.False(PopupController.HasWindow);
        // The window is held back until the player has chosen a name, so the same game shows none
        // before this and one after it.
        PlayerPrefsHelper.SetBool("hasChosenName", true);
        race.Menu.SetMainMenuToGameModeSelectionScreen();
        race.RunFrames(30);
        Assert.True(PopupController.HasWindow);

        race.Press("enter");
        race.RunFrames(30);
        Assert.Equal((MainMenuState.Ranked, false), (race.Menu.GetCurrentState(), PopupController.HasWindow));

        race.Menu.OpenMainMenu(toMain: true);
        race.RunFrames(30);
        Assert.False(PopupController.HasWindow);
    }

    [Fact]
    public void The_opponents_clock_runs_until_he_is_in()
    {
        using var race = TestRaces.AgainstRival(_folder);
        race.StartRanked();
        race.Arrive(wins: true);
        var page = InGameUIController.Instance!.GetUI<InGameUI_PVPGameEnd>()!;
        Assert.NotEqual(page.playerNameHolder.Time.Value, page.opponentNameHolder.Time.Value);

        // The player came in first, so the opponent still rides. His own drive time plus a second
        // is enough for him to finish.
        race.RunUntil(() => race.Run.Opponent!.IsFinished, seconds: TestRaces.Drive.Time + 1);
        // Gives the page a moment to show the final time before it is read.
        race.RunFrames(2);
        var time = page.opponentNameHolder.Time.Value;
        race.RunFrames(50);

        Assert.Equal(time, page.opponentNameHolder.Time.Value);
        // The last character is the unit and has to go before parsing. The invariant culture keeps
        // the decimal point independent of the machine.
        Assert.Equal(TestRaces.Drive.Time, float.Parse(time[..^1], System.Globalization.CultureInfo.InvariantCulture), 0.2f);
    }

    [Fact]
    public void Whoever_rises_by_a_race_is_told_so()
    {
        using var race = TestRaces.AgainstRival(_folder);
        var experience = LevelExperienceManager.Instance!;
        // Leaves the player one point short of level 2, so that even the experience for a defeat
        // lifts him.
        experience.AddExperience(experience.GetExperienceRequiredForNextLevel() - 1);
        race.StartRanked();
        race.Arrive(wins: false);
        var page = InGameUIController.Instance!.GetUI<InGameUI_PVPGameEnd>()!;
        Assert.Equal("Level 2 reached!", page.LevelUp.Value);
    }

    [Fact]
    public void A_race_goes_on_behind_the_pause_page_and_offers_no_new_start()
    {
        using var race = TestRaces.AgainstRival(_folder);
        race.StartRanked();
        race.Press("escape");
        // The clock is read with the page already open; had the race stopped, ten frames later it
        // would show the same time.
        var (page, time) = (InGameUIController.Instance!.GetUI<InGameUI_Pause>()!, race.Run.GameTime);
        race.RunFrames(10);

        Assert.Equal((true, true, false), (race.Run.GameTime > time, page.CheckpointButton.IsActive, page.RestartButton.IsActive));
        Assert.False(page.requirementParent.IsActive, "Stars and money boxes aren't won in races.");
    }

    [Fact]
    public void Whoever_is_in_stops_on_the_track_without_touching_a_key()
    {
        using var race = TestRaces.AgainstRival(_folder);
        var hands = new SceneObject("Scripted rider");
        hands.AddComponent<ScriptedRider>(static r => r.Style = RiderStyle.Fast);
        // The rider is made before the race, so it has to outlive the loading of the track.
        hands.KeepAcrossLoads();
        race.StartRanked();
        race.RunUntil(() => race.Run.GameState == GameState.GameOver, seconds: 60);

        var bike = race.Run.PlayerBike!;
        // Waiting ends with a crash as well as with a standstill, which is why the bike must still
        // be alive afterwards.
        race.RunUntil(() => !bike.IsAlive || bike.Velocity.Length() < 0.5f, seconds: 15);

        Assert.True(bike.IsAlive);
    }

    [Theory]
    [InlineData(GameType.Tournament, MainMenuState.Tournament)]
    [InlineData(GameType.Event, MainMenuState.Events)]
    public void Other_races_that_are_left_lead_back_to_where_they_began_and_cost_no_trophies(GameType mode, MainMenuState place)
    {
        using var race = TestRaces.AgainstRival(_folder);
        // Starts the race directly with a given drive, without a search, so no opponent has to be
        // in the pool of that mode.
        SceneController.Instance.Race(mode, TestRaces.Drive);
        race.WaitForStart();
        End(race, "left by the pause page");
        Assert.Equal(
            (place, GameType.SinglePlayer, 500, 0),
            (race.Menu.GetCurrentState(), race.Run.GameType, race.Trophies, RankedManager.Instance.MatchHistoryData.Count));

        // An ordinary ride afterwards shows that neither the opponent nor the way back to the
        // other mode's page is left over.
        SceneController.Instance.Ride(0);
        race.RunUntil(() => race.Run.PlayerBike is not null && !Curtain.IsDown, seconds: 10);
        Assert.Null(race.Run.Opponent);
        End(race, "left by the pause page");
        Assert.Equal(MainMenuState.Garage, race.Menu.GetCurrentState());
        Assert.Empty(race.Errors);
    }

    static void End(TestRaces race, string ending)
    {
        switch (ending)
        {
            case "left by closing the window":
                // The race is left running; the caller's using block then closes the game in the
                // middle of it.
                race.RunFrames(5);
                return;
            case "left by the pause page":
                race.Press("escape");
                race.RunFrames(20);
                PauseButtonsUI.Instance!.menuButton.Click();
                race.RunFrames(20);
                // Whoever leaves sees no result page, so the steps below the switch don't apply.
                return;
            case "crash, then victory":
                race.Run.SetPlayerDead();
                // Time to be set back on the track after the crash before he arrives.
                race.RunFrames(150);
                break;
            case "begun anew, then victory":
                race.Press("r");
                race.RunFrames(20);
                // The new start must still be a ranked race, or the result would not count.
                Assert.True(race.Run.IsRanked);
                break;
        }
        // Plain victory and defeat match no case and come straight here.
        race.Arrive(wins: ending != "defeat");
        // Enter leaves the end page for the result; the second enter, after the check, leads back
        // to the ranked page.
        race.Press("enter");
        race.RunUntil(() => race.Menu.GetCurrentState() == MainMenuState.PvpScreen, seconds: 3);
        Assert.Equal(ending == "defeat" ? PVPUI.PVPUIState.Lost : PVPUI.PVPUIState.Won, PVPUI.Instance!.CurrentState);
        race.RunFrames(20);
        race.Press("enter");
        race.RunFrames(20);
    }
}
