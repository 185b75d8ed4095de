/*
 * Drives the menus by key presses and clicks while the race service refuses, delays or withholds
 * its answers, then compares page, window, trophies and history. The constructor opens a game and
 * puts a ScriptedLink over the current RaceLink. A test names the function to disturb, lets Search
 * go from the ranked page into the search, and releases a held answer with AnswerNow. xUnit makes
 * a new instance for every test, so none inherits another's game or folder.
 */
namespace Brackenride.Tests;

/// <summary>Searching, found, failed and cancelled: the player always knows where he is.</summary>
public sealed class OpponentSearchTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("search-").FullName;
    readonly TestRaces _race;
    readonly ScriptedLink _link;

    public OpponentSearchTests()
    {
        _race = TestRaces.AgainstRival(_folder);
        // Open wraps the link that is current at this moment, so the game has to be set up before
        // it.
        _link = ScriptedLink.Open();
    }

    MainMenuUI Menu => _race.Menu;

    public void Dispose()
    {
        _race.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void Without_the_service_the_player_stays_with_the_modes_until_it_answers()
    {
        PlayerPrefsHelper.SetBool("hasChosenName", true);
        // With the news of ranked races marked as shown, a window seen below comes from the
        // refused request.
        PlayerPrefsHelper.IsRankedModeUnlockedShown = true;
        var modes = Menu.GameModeSelectionScreen!.GetComponent<GameModeSelectionUI>()!;
        _link.Refused = "getDriveCounts";
        Menu.SetMainMenuToGameModeSelectionScreen();
        Wait();

        modes.rankedButton.Click();
        Wait();
        Assert.Equal((MainMenuState.GameModeSelection, true), (Menu.GetCurrentState(), PopupController.HasWindow));

        _link.Refused = null;
        _race.Press("enter");
        Wait();
        Assert.Equal((MainMenuState.Ranked, false), (Menu.GetCurrentState(), PopupController.HasWindow));
    }

    [Fact]
    public void A_search_that_fails_can_be_repeated_or_given_up_and_costs_nothing()
    {
        _link.Refused = "getOpponent";
        Search();
        Assert.True(PopupController.HasWindow);

        // The refusal still stands, so the repeated search fails too and the window is back.
        _race.Press("enter");
        Wait();
        Assert.Equal((MainMenuState.PvpScreen, true), (Menu.GetCurrentState(), PopupController.HasWindow));

        _race.Press("escape");
        Wait();
        Assert.Equal(
            (MainMenuState.Ranked, false, 500, 0),
            (Menu.GetCurrentState(), PopupController.HasWindow, _race.Trophies, LocalDataManager.Instance.NegativeTrophiesInCaseOfRageQuit));
    }

    [Fact]
    public void Whoever_turns_back_is_not_called_again()
    {
        _link.Delayed = "getOpponent";
        Search();
        Assert.True(PVPUI.Instance!.OpponentLoading.IsActive);
        _race.Press("escape");
        Wait();
        Assert.Equal(MainMenuState.Ranked, Menu.GetCurrentState());

        // He is on a third page when the answer comes, so a late callback that switched pages or
        // kept its drive would show.
        Menu.SetMainMenuState(MainMenuState.Garage);
        _link.AnswerNow();
        Wait();

        Assert.Equal((MainMenuState.Garage, false), (Menu.GetCurrentState(), PopupController.HasWindow));
        Assert.Null(PVPUI.Instance.GetData());
    }

    [Fact]
    public void The_history_names_who_was_raced_and_not_whom_an_earlier_search_finds_late()
    {
        _link.Delayed = "getOpponent";
        Search();
        _race.Press("escape");
        Wait();
        var second = TestRaces.Drive;
        second.Profile!.Name = "Juno";
        // The free places are filled first.
        for (second.Trophies = 501; second.Trophies <= 503; second.Trophies++) OpponentPool.Leave("_0_1000", 0, second, static () => { });
        // Only a delayed function writes to the held answer. The second search is therefore
        // answered directly, and AnswerNow still releases the first one, which was asked before
        // Juno's drives were left.
        _link.Delayed = null;
        Search();
        _link.AnswerNow();
        _race.Press("enter");
        _race.WaitForStart();
        _race.Arrive(wins: true);

        Assert.Equal("Juno", Assert.Single(RankedManager.Instance.MatchHistoryData).name);
    }

    [Theory]
    [InlineData("updateLeaderboard")]
    [InlineData("getLeaderboard")]
    [InlineData("saveOpponent")]
    public void A_service_that_fails_after_the_race_takes_nothing_from_it(string function)
    {
        _race.StartRanked();
        // Refused only once the race is running, so that the search before it succeeds. A victory
        // at 500 against 500 brings 60, hence 560.
        _link.Refused = function;
        _race.Arrive(wins: true);
        _race.Press("enter");
        Wait();
        _race.Press("enter");
        Wait();

        Assert.Equal((MainMenuState.Ranked, 560), (Menu.GetCurrentState(), _race.Trophies));
        Assert.Equal(60, Assert.Single(RankedManager.Instance.MatchHistoryData).deltaTrophies);
    }

    [Fact]
    public void Whoever_asks_for_tournaments_as_soon_as_the_page_has_can_ask_again_without_waiting_a_minute()
    {
        _race.RunFrames(110);
        var link = new SilentLink();
        RaceLink.Current = link;
        Menu.SetMainMenuState(MainMenuState.TournamentSelection);
        // Takes the question that the page asked on opening, so an open one below could only come
        // from the click.
        link.Take("getDriveCounts");
        var page = Menu.TournamentSelectionScreen!.GetComponent<TournamentSelectionUI>()!;
        Ask();
        Assert.DoesNotContain(link.Open, static q => q.Function == "getDriveCounts");

        _race.RunFrames(260);
        // This click is granted, so the early one started no long wait. The granted one does:
        // another 260 frames later a click still sends nothing.
        Ask();
        link.Take("getDriveCounts");
        _race.RunFrames(260);
        Ask();
        Assert.DoesNotContain(link.Open, static q => q.Function == "getDriveCounts");

        void Ask() => page.refreshButton.Click();
    }

    void Search()
    {
        Menu.SetMainMenuToRankedState();
        Wait();
        _race.Press("enter");
        Wait();
    }

    /// <summary>
    /// A fixed number of frames rather than a condition, because some tests check that nothing
    /// happens.
    /// </summary>
    void Wait() => _race.RunFrames(40);
}
