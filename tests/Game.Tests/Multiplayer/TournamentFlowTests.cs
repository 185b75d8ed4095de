/*
 * Plays whole tournaments through the menus, from joining to the prize, with opponents left in the
 * pools beforehand. Join clears away what earlier prizes have left on the screen and enters a
 * tournament. Race rides one round by way of Start and TestRaces.Finish and comes back to the
 * bracket. The prize is paid when its window is answered, so tests read the coins just before
 * Answer and compare them after it. Reopen closes the game and opens another on the same folder,
 * which shows what has been saved.
 */
using State = Brackenride.TournamentScreenUI.TournamentState;

namespace Brackenride.Tests;

public sealed class TournamentFlowTests : IDisposable
{
    /// <summary>
    /// The digit after t is the tournament and the one after r the round. The constructor reads the
    /// former as pool[1].
    /// </summary>
    static readonly string[] _pools = ["t0r0", "t0r1", "t0r2", "t1r0", "t1r1", "t1r2"];

    readonly string _folder = Directory.CreateTempSubdirectory("tournament").FullName;
    /// <summary>
    /// Not readonly, because Reopen puts a new game in its place.
    /// </summary>
    TestRaces _game;

    public TournamentFlowTests()
    {
        _game = new("2024-02-14 18:00", _folder);
        // The levels belong to the date set above: on 14 February the first tournament rides level
        // 2 and the second 231, 233 and 237. Level 3 is that of the next day, for the test that
        // crosses midnight. Another date needs other levels here.
        foreach (var pool in _pools) Opponents.Leave(pool, 3, pool[1] == '0' ? [2, 3] : [231, 233, 237]);
        // The numbers of drives are asked for every other second at most.
        _game.RunFrames(110);
        _game.Menu.SetMainMenuToTournamentState();
        _game.RunFrames(10);
    }

    public void Dispose()
    {
        _game.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    static TournamentScreenUI Bracket => TournamentScreenUI.Instance!;

    static int Coins => LocalDataManager.Instance.Coins;

    /// <summary>
    /// The prize grows with the rounds won: 100, 200, 350 and 500. A tournament ends with the first
    /// defeat or the third victory.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 100)]
    [InlineData(0, 1, 200)]
    [InlineData(1, 2, 350)]
    [InlineData(0, 3, 500)]
    [InlineData(1, 3, 500)]
    public void Each_round_that_is_won_makes_the_prize_larger(int tournament, int wins, int prize)
    {
        Join(tournament);
        for (var round = 0; round < wins; round++) Race(wins: true);
        // After three victories there is no further round to lose.
        if (wins < 3) Race(wins: false);
        // Read after the last race, so that the difference is the prize alone.
        var before = Coins;
        _game.Answer();

        Assert.Equal(before + prize, Coins);
        Assert.Equal(State.NotStarted, Bracket.tournamentState);
        Assert.Equal(wins == 3 ? [BoxRarity.Epic] : [], LocalDataManager.Instance.UnopenedBoxes);
        Assert.Empty(_game.Errors);
    }

    [Fact]
    public void A_victory_brings_one_box_a_day_also_across_midnight()
    {
        // The box of the first victory is opened by the Join of the second, so an empty list
        // afterwards means that no new one came.
        Win();
        Assert.Single(LocalDataManager.Instance.UnopenedBoxes);
        Win();
        Assert.Empty(LocalDataManager.Instance.UnopenedBoxes);

        Join(0);
        Race(wins: true);
        // The tournament began on a day whose box is already taken, but it is won on the next, and
        // that day counts.
        _game.SetClock("2024-02-15 00:01");
        Race(wins: true);
        Race(wins: true);
        _game.Answer();
        Assert.Single(LocalDataManager.Instance.UnopenedBoxes);

        void Win()
        {
            Join(0);
            for (var round = 0; round < 3; round++) Race(wins: true);
            _game.Answer();
        }
    }

    [Fact]
    public void Whoever_goes_away_while_the_others_come_finds_them_when_he_is_back()
    {
        // Join would wait until the opponents are there. Here the player has to leave before that.
        Press(Selection.Tournaments[0].joinButton);
        _game.Menu.SetMainMenuState(MainMenuState.Garage);
        _game.RunFrames(200);
        _game.Menu.SetMainMenuToTournamentState();
        _game.RunUntil(static () => Bracket.continueButton.IsInteractable, seconds: 5);

        Race(wins: true);
        // A single frame, so that he is gone before the next round has its riders.
        _game.RunFrames(1);
        _game.Menu.SetMainMenuState(MainMenuState.Garage);
        _game.RunFrames(200);
        _game.Menu.SetMainMenuToTournamentState();
        _game.RunUntil(static () => Bracket.continueButton.IsInteractable, seconds: 5);
    }

    [Fact]
    public void A_prize_waits_for_a_player_who_has_closed_the_game()
    {
        Join(0);
        for (var round = 0; round < 3; round++) Race(wins: true);
        var before = Coins;
        Reopen();
        // Opening the game doesn't pay by itself. The prize comes with the answer to its window.
        Assert.Equal(before, Coins);
        _game.Answer();

        Assert.Equal((before + 500, State.NotStarted), (Coins, Bracket.tournamentState));
        Assert.Single(LocalDataManager.Instance.UnopenedBoxes);
    }

    [Fact]
    public void A_prize_and_a_box_that_wait_for_the_next_start_are_both_there()
    {
        Join(0);
        for (var round = 0; round < 3; round++) Race(wins: true);
        // Puts a box there that has nothing to do with the prize, so that the next start has two
        // things to show.
        LocalDataManager.Instance.UnopenedBoxes = [BoxRarity.Rare];
        var before = Coins;
        _game.Dispose();
        using var game = TestMenu.Open(_folder, MainMenuState.BoxCeremony);

        // As fast as anybody can.
        for (var i = 0; i < 400 && (LocalDataManager.Instance.UnopenedBoxes.Length > 0 || i < 20); i++) game.Press("enter");

        // A lower bound and no exact sum, since the boxes are opened by the same key presses.
        Assert.True(Coins >= before + 500, $"{Coins - before} coins were paid.");
        Assert.Empty(LocalDataManager.Instance.UnopenedBoxes);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void The_others_wait_a_minute_and_then_the_round_begins()
    {
        Join(0);
        Race(wins: true);
        // The menu state becomes Null when the race takes over. The 70 seconds leave some room
        // beyond the minute.
        _game.RunUntil(() => _game.Menu.state == MainMenuState.Null, seconds: 70);

        Assert.True(LevelController.Instance.IsTournament);
    }

    /// <summary>
    /// Leaving counts as a defeat in the round that was begun: 100 without a victory, 200 after
    /// one, whether in the countdown or on the way, by the menu or by closing the game.
    /// </summary>
    [Theory]
    [InlineData(0, false, false, 100)]
    [InlineData(1, false, false, 200)]
    [InlineData(1, true, false, 200)]
    [InlineData(0, true, true, 100)]
    [InlineData(1, false, true, 200)]
    public void Leaving_a_race_ends_the_tournament_and_pays_the_same_by_every_way(int wins, bool inCountdown, bool byClosingTheWindow, int prize)
    {
        Join(1);
        for (var round = 0; round < wins; round++) Race(wins: true);
        Start();
        // Stops either in the countdown or when the race is running, as the case wants it.
        _game.RunUntil(() => inCountdown ? LevelController.Instance.IsCountdownOn : LevelController.Instance.IsGameRunning, seconds: 20);
        if (byClosingTheWindow) Reopen();
        else InGameUIController.Instance!.ForceMenu(toMain: true);
        var before = Coins;
        _game.Answer();

        Assert.Equal((before + prize, State.NotStarted), (Coins, Bracket.tournamentState));
    }

    [Fact]
    public void A_victory_counts_though_the_game_is_closed_before_its_result()
    {
        Join(0);
        Race(wins: true);
        Start();
        _game.RunUntil(static () => LevelController.Instance.IsGameRunning, seconds: 20);
        // Only the goal is reached. Arrive and Finish are not used, because they would go on to
        // the page with the result.
        LevelController.Instance.SetGoalReached();
        Reopen();
        var before = Coins;
        _game.Answer();

        // 350 is the prize for two victories, so the unfinished round was counted as won and the
        // tournament as over.
        Assert.Equal(before + 350, Coins);
    }

    [Fact]
    public void A_defeat_is_settled_wherever_the_player_goes_from_its_result()
    {
        Join(0);
        Start();
        // Race would press the button that leads back to the bracket. Finish stops before it, and
        // the player goes to his friends instead.
        _game.Finish(wins: false);
        _game.Menu.SetMainMenuToFriendsState();
        _game.RunFrames(5);
        _game.Menu.SetMainMenuToTournamentState();
        _game.Answer();

        Assert.Equal(State.NotStarted, Bracket.tournamentState);
        // That he can join again shows that nothing of the lost tournament is left.
        Join(0);
    }

    [Fact]
    public void No_question_lies_over_a_race_that_begins_by_itself()
    {
        Join(0);
        Race(wins: true);
        _game.RunUntil(() => Bracket.quitButton.SceneObject.IsActive, seconds: 5);
        // Opens the question whether to quit and leaves it unanswered while the round starts by
        // itself.
        Press(Bracket.quitButton);
        _game.RunUntil(() => _game.Menu.state == MainMenuState.Null, seconds: 70);
        _game.RunFrames(5);

        Assert.False(PopupController.HasWindow);
    }

    [Fact]
    public void Practice_wins_nothing_and_leads_back_to_the_tournaments()
    {
        var before = Coins;
        Press(Selection.Tournaments[0].practiceButton);
        var run = LevelController.Instance;
        _game.RunUntil(() => run.PlayerBike is not null && !Curtain.IsDown, seconds: 20);
        Assert.Equal((2, false, true), (run.LevelID, run.IsVersusLevel, run.IsTournamentPractise));
        // A restart has to keep the practice flag, or the second ride would count as an ordinary
        // one.
        InGameUIController.Instance!.OnForceRestart();
        _game.RunUntil(() => run.PlayerBike is not null && !Curtain.IsDown, seconds: 20);
        Assert.True(run.IsTournamentPractise);
        _game.Press("w");
        var page = InGameUIController.Instance!.GetUI<InGameUI_Won>()!;
        // Of the last level that was won.
        page.SetRewardParametersAfterLevel(1000, 3);
        // The page was filled with the reward of another level just before. Practice must show no
        // record, no coins and a total of 0 in spite of it.
        run.SetGoalReached();
        _game.RunUntil(() => page.Buttons.IsInteractable, seconds: 5);
        Assert.Equal((false, 0, Helpers.FormatAmount(before), "TOTAL: 0"), (page.Result.newPersonalBestObject.IsActive,
            page.CoinPlace.ChildCount, page.Coins.Value, page.Result.gameWonExpGainedHandler.TotalState.TrickText.Value));
        page.OnToLevelsClicked();
        _game.RunFrames(10);

        Assert.Equal((MainMenuState.TournamentSelection, before), (_game.Menu.state, Coins));
    }

    [Fact]
    public void Without_an_answer_the_player_can_try_again_or_leave()
    {
        var service = RaceLink.Current;
        // Without a link nobody answers the request to join, and a window has to say so.
        RaceLink.Current = null;
        Press(Selection.Tournaments[0].joinButton);
        _game.RunUntil(static () => PopupController.HasWindow, seconds: 2);
        // The link is back before the window is answered, so the second try succeeds.
        RaceLink.Current = service;
        _game.Answer();
        _game.RunUntil(static () => Bracket.continueButton.IsInteractable, seconds: 5);
    }

    [Fact]
    public void Quitting_pays_for_what_was_won_and_before_that_nothing()
    {
        var before = Coins;
        Join(0);
        Press(Bracket.quitButton);
        _game.Answer();
        // The answer selected at first keeps the tournament going. The right arrow leads to the
        // one that quits.
        Assert.Equal(State.OnGoing, Bracket.tournamentState);
        Press(Bracket.quitButton);
        _game.Answer(way: "rightArrow");
        Assert.Equal((before, State.NotStarted), (Coins, Bracket.tournamentState));

        Join(0);
        Race(wins: true);
        _game.RunUntil(static () => Bracket.quitButton.SceneObject.IsActive, seconds: 5);
        Press(Bracket.quitButton);
        _game.Answer(way: "rightArrow");
        // Quitting after a victory opens a second window, with the prize. The coins are read
        // between the two answers.
        before = Coins;
        _game.Answer();
        Assert.Equal(before + 200, Coins);
    }

    static TournamentSelectionUI Selection => MainMenuUI.Instance!.TournamentSelectionScreen!.GetComponent<TournamentSelectionUI>()!;

    void Press(GenericButton button) => _game.Press(button);

    /// <summary>
    /// Expects that no tournament is going on. Reward pages and boxes are cleared first, as they
    /// could lie over the button, and the wait at the end lasts until the first round can be
    /// started.
    /// </summary>
    void Join(int tournament)
    {
        foreach (var page in Scenes.FindAll<CurrencyRewardScreen>()) page.CloseScreen();
        _game.RunFrames(2);
        OpenBoxes();
        _game.Menu.SetMainMenuToTournamentState();
        _game.RunFrames(2);
        Press(Selection.Tournaments[tournament].joinButton);
        _game.RunUntil(static () => Bracket.continueButton.IsInteractable, seconds: 5);
    }

    void OpenBoxes()
    {
        // The condition does the work as well: whenever it is checked during the ceremony it
        // clicks once, until the menu has left that state. Windows that remain are closed
        // afterwards.
        _game.RunUntil(() =>
        {
            if (_game.Menu.state != MainMenuState.BoxCeremony) return true;
            BoxCeremonyManager.Instance!.OnCeremonyClicked();
            return false;
        }, seconds: 10);
        PopupController.Instance!.EnqueueRequest(new CloseAllRequest());
    }

    /// <summary>
    /// The old game is closed before the new one reads its folder. Two hours have passed but the
    /// day is the same, so levels and daily box stay as they were.
    /// </summary>
    void Reopen()
    {
        _game.Dispose();
        _game = new("2024-02-14 20:00", _folder);
        _game.Menu.SetMainMenuToTournamentState();
    }

    /// <summary>
    /// Two buttons lead into a race: one in the bracket, then one on the page that shows both
    /// riders.
    /// </summary>
    void Start()
    {
        _game.RunUntil(static () => Bracket.continueButton.IsInteractable, seconds: 5);
        Press(Bracket.continueButton);
        Press(TestRaces.Versus.continueButton);
    }

    /// <summary>
    /// Works for a defeat too, since the way back is the same. The prize window, if one is due, is
    /// left to the caller.
    /// </summary>
    void Race(bool wins)
    {
        Start();
        _game.Finish(wins);
        _game.RunUntil(() => _game.Menu.state == MainMenuState.PvpScreen, seconds: 5);
        Press(TestRaces.Versus.continueButton);
        Assert.Equal(MainMenuState.Tournament, _game.Menu.state);
    }
}
