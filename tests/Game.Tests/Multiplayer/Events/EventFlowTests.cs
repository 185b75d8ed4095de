/*
 * Plays the event page as a player would, by pressing buttons, running frames and reading the
 * texts shown. A test sets the clock to a date whose event it knows, opens the page and then wins,
 * loses, claims or leaves. Some races are really loaded, while others are only reported to the
 * event manager as won. As the page is updated over several frames, the tests let frames pass
 * before they read it.
 */
namespace Brackenride.Tests;

public sealed class EventFlowTests
{
    [Fact]
    public void The_ladder_scrolls_without_garbage()
    {
        using var game = new TestRaces("2025-02-21 18:00");
        game.Menu.SetMainMenuState(MainMenuState.Events);
        game.RunFrames(100);
        // The scroll rectangle is fetched beforehand, so that looking it up isn't counted as
        // garbage.
        var ladder = game.Menu.EventScreen!.GetComponent<EventScreenUI>()!.rewardLadderOSVController.osvLayout.ScrollRect;

        // Once a second the time that is left is written anew.
        Assert.Contains(0, Enumerable.Range(0, 20).Select(AllocatedWhileScrolling));

        // Scrolls for ten frames and answers how many bytes this thread allocated meanwhile. One
        // clean turn out of twenty is enough, since the time text is renewed in some of them.
        long AllocatedWhileScrolling(int turn)
        {
            var place = ladder.Content.AnchoredPosition;
            // The direction changes with each turn, so the ladder doesn't come to rest at one end.
            ladder.Velocity = new Vector2(turn % 2 == 0 ? -400 : 400, 0);
            var before = GC.GetAllocatedBytesForCurrentThread();
            game.RunFrames(10);
            // Taken before the assertion, so that nothing the assertion allocates is counted.
            var allocated = GC.GetAllocatedBytesForCurrentThread() - before;
            // A ladder that stood still would allocate nothing and prove nothing.
            Assert.NotEqual(place, ladder.Content.AnchoredPosition);
            return allocated;
        }
    }

    [Theory]
    [InlineData("23:00")]
    [InlineData("23:59:59")]
    public void A_holiday_takes_over_at_midnight_before_the_player_s_eyes_and_ends_with_a_box(string eve)
    {
        using var game = new TestRaces($"2026-12-24 {eve}");
        // Three wins leave three prizes unclaimed, and the change of event has to pay them: coins
        // of 2000 and 2500, and one prize that isn't coins.
        for (var i = 0; i < 3; i++) EventDataManager.Instance!.OnEventRaceWon();
        game.Menu.SetMainMenuState(MainMenuState.Events);
        game.RunFrames(100);
        var page = game.Menu.EventScreen!.GetComponent<EventScreenUI>()!;
        Assert.Equal(("The White Mile", "3/10"), (page.eventNameText.Value, page.winsCountText.Value));

        // The page stays open while the clock jumps, so it has to notice the new event by itself.
        // The count starts again at zero, now out of eight.
        game.SetClock("2026-12-25 00:00");
        game.RunFrames(120);
        Assert.Equal(("Twelve Bells", "0/8", 2000 + 2500), (page.eventNameText.Value, page.winsCountText.Value, LocalDataManager.Instance.Coins));
        Assert.Equal("You got your prizes from the last event!", Scenes.FindFirst<NotificationTextUI>()!.notificationText.Value);

        for (var i = 0; i < 8; i++) EventDataManager.Instance!.OnEventRaceWon();
        game.RunFrames(100);
        game.Press(page.claimGrandPrize);
        Assert.Equal((MainMenuState.BoxCeremony, BoxRarity.Legendary), (game.Menu.state, Assert.Single(LocalDataManager.Instance.UnopenedBoxes)));
        // The condition itself clicks, so the ceremony is pushed on at each check until the event
        // page is back.
        game.RunUntil(() =>
        {
            BoxCeremonyManager.Instance!.OnCeremonyClicked();
            return game.Menu.state == MainMenuState.Events;
        }, seconds: 10);
        Assert.False(page.claimGrandPrize.SceneObject.IsActive);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void Whoever_has_opened_the_developer_menu_wins_loses_and_begins_anew_without_a_race()
    {
        using var game = new TestRaces("2025-02-21 18:00");
        var page = game.Menu.EventScreen!.GetComponent<EventScreenUI>()!;
        game.Menu.SetMainMenuState(MainMenuState.Events);
        game.RunFrames(5);
        // The buttons for winning and losing stay hidden until the developer menu has been opened.
        Assert.False(page.winButton.IsActiveAndEnabled);
        // The page is left and entered again around the visit to the settings, so that it is shown
        // afresh with the buttons.
        game.Menu.SetMainMenuState(MainMenuState.Garage);
        game.Menu.ToggleSettingsScreen(active: true, closeCallback: null);
        game.Menu.SettingsMenu.SceneObject.GetComponentInChildren<SettingsWindowUI>()!.OpenCheatMenu();
        game.Menu.ToggleSettingsScreen(active: false, closeCallback: null);
        game.Menu.SetMainMenuState(MainMenuState.Events);
        game.RunFrames(100);

        game.Press(page.winButton);
        game.Press(page.loseButton);
        // One loss takes one of three lives and leaves the win alone. Only the last life costs
        // wins.
        Assert.Equal(("1/10", "LIVES: 2"), (page.winsCountText.Value, page.livesText.Value));
        game.Press(page.resetButton);
        Assert.Equal(("0/10", "LIVES: 3"), (page.winsCountText.Value, page.livesText.Value));
        game.Press(page.hideRenderTextureButton);
        game.RunFrames(5);
        Assert.Equal(0, page.renderTextureParent.ChildCount);
    }

    [Fact]
    public void A_race_that_comes_late_doesn_t_begin_under_the_settings()
    {
        using var game = new TestRaces("2025-02-21 18:00");
        var (link, page) = (ScriptedLink.Open(), game.Menu.EventScreen!.GetComponent<EventScreenUI>()!);
        // The answer to the search is held back until the test releases it, which lets the
        // settings open in between.
        link.Delayed = "getOpponent";
        game.Menu.SetMainMenuState(MainMenuState.Events);
        game.RunFrames(10);
        game.Press(page.playButton);
        game.Menu.ToggleSettingsScreen(active: true, closeCallback: null);
        game.RunFrames(10);
        link.AnswerNow();
        game.RunFrames(10);
        // The late answer arrived under the settings and must not start a race.
        Assert.Equal(MainMenuState.Events, game.Menu.state);

        game.Menu.ToggleSettingsScreen(active: false, closeCallback: null);
        game.RunFrames(10);
        // A second press makes a new search. Its answer starts the race at once, without a further
        // frame, because nothing lies over the page any more.
        game.Press(page.playButton);
        link.AnswerNow();
        Assert.Equal(MainMenuState.Null, game.Menu.state);
    }

    [Fact]
    public void One_key_takes_prize_after_prize_and_then_leads_to_the_next_race()
    {
        using var game = new TestRaces("2025-02-21 18:00");
        game.Menu.SetMainMenuState(MainMenuState.Events);
        for (var i = 0; i < 2; i++) EventDataManager.Instance!.OnEventRaceWon();
        game.RunFrames(100);
        var page = game.Menu.EventScreen!.GetComponent<EventScreenUI>()!;
        // Only the first prize is selected by hand. From here on the game itself has to move the
        // selection.
        page.rewardLadderOSVController.FirstWaiting!.Select();

        for (var i = 1; i <= 2; i++)
        {
            EventSystem.Selected!.GetComponent<Button>()!.Click();
            Assert.Equal(i, LocalDataManager.Instance.EventProgressData.PrizesClaimed!.Sum());
            // The prize is shown before the keys are free again.
            game.RunFrames(30);
            if (i == 2) game.Answer();
            // The selection may be empty for a while, which the null check allows for. The wait
            // ends when something on the event page is selected again.
            game.RunUntil(() => EventSystem.Selected?.GetComponentInParent<EventScreenUI>() is not null, seconds: 5);
            game.RunFrames(2);
        }
        Assert.Same(page.playButton.SceneObject, EventSystem.Selected);
    }

    [Theory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(false, true)]
    [InlineData(true, true)]
    public void Leaving_a_race_costs_a_life(bool byClosingTheWindow, bool inCountdown)
    {
        var folder = Directory.CreateTempSubdirectory("event-").FullName;
        try
        {
            // The inner block ends the game before the folder is opened a second time. When the
            // race wasn't left through the menu, this disposal is the closing of the window.
            using (var game = new TestRaces("2025-02-21 18:00", folder))
            {
                Opponents.Leave("event", 3, 0, 1, 3);
                game.Menu.SetMainMenuState(MainMenuState.Events);
                game.RunFrames(10);
                game.Press(game.Menu.EventScreen!.GetComponent<EventScreenUI>()!.playButton);
                // Both moments count as leaving: the countdown, before the bikes may go, and the
                // race itself.
                game.RunUntil(() => inCountdown ? LevelController.Instance.IsCountdownOn : LevelController.Instance.IsGameRunning, seconds: 20);
                if (!byClosingTheWindow)
                {
                    InGameUIController.Instance!.ForceMenu(toMain: true);
                    game.RunFrames(5);
                    Assert.Equal(MainMenuState.Events, game.Menu.state);
                }
            }
            // By now it is another week.
            using (TestMenu.Open(folder)) Assert.Equal(1, Assert.Single(LocalDataManager.Instance.OtherEventWeeks).CurrentLosses);
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    [Fact]
    public void A_week_leads_from_the_first_win_over_losses_to_the_grand_prize()
    {
        using var game = new TestRaces("2025-02-21 18:00");
        // Opponents are left on several levels, since the races take turns on them.
        Opponents.Leave("event", 3, 0, 1, 3, 6, 10, 25);
        game.Menu.SetMainMenuState(MainMenuState.Events);
        var page = game.Menu.EventScreen!.GetComponent<EventScreenUI>()!;
        game.RunFrames(10);

        // Three losses on the way cost the way since the flag, and the lives of the day.
        bool[] races = [true, true, true, false, true, false, false];
        // Three wins, a loss, a fourth win and two losses: the third loss drops the count from
        // four to the flag at two.
        foreach (var wins in races) Race(wins);
        Assert.Equal("2/10", page.winsCountText.Value);
        var line = page.rewardLadderOSVController.GetComponentInChildren<ProgressBar>()!;
        // Two wins draw the line to the middle of the second step, one and a half steps from the
        // beginning.
        Assert.Equal(1.5f * (LadderSteps.Width + LadderSteps.Gap), line.Share * line.Rect().Size.X, 0.5f);
        // No lives are left, so this press leads to a question instead of a race. Once it is
        // answered the event can be played again, and eight more wins make ten.
        game.Press(page.playButton);
        game.Answer();
        Assert.True(EventDataManager.Instance!.CanPlayEvent());
        for (var i = 0; i < 8; i++) Race(wins: true);

        Assert.Equal("10/10", page.winsCountText.Value);
        Assert.False(page.playButton.SceneObject.IsActive);
        game.Press(page.claimGrandPrize);
        Assert.True(ItemDataManager.Instance.DoesPlayerOwnTheItem(Prizes.Piece("Harbour Pilot", ItemEquipmentSlot.Head).id, ItemEquipmentSlot.Head));
        Assert.False(page.claimGrandPrize.SceneObject.IsActive);
        Assert.Empty(game.Errors);

        // One race from the button back to the page. The menu state is Null while the race is on,
        // and the hundred frames at the end let the page catch up before the next press.
        void Race(bool wins)
        {
            game.Press(page.playButton);
            game.RunUntil(() => game.Menu.state == MainMenuState.Null, seconds: 2);
            game.Finish(wins);
            game.RunUntil(() => game.Menu.state == MainMenuState.Events, seconds: 5);
            game.RunFrames(100);
        }
    }
}
