/*
 * Rides a level to its goal and checks the won page: what the celebration shows, what is saved,
 * and what happens if it is cut short or told again elsewhere. `SetGoalReached` starts the
 * celebration, which then plays out over simulated seconds, so the length of each `RunFor` decides
 * which stage a test sees. The constructor leaves every test a ride just under way with the
 * throttle held, and `RideAnew` brings that state back between rides.
 */
using InputType = Brackenride.InputManager.InputType;

namespace Brackenride.Tests;

public sealed class WonPageTests : IDisposable
{
    readonly TestGame _game = TestGame.Level(0);

    public WonPageTests()
    {
        // What players meet: the ride is worth something.
        _game.Run.DEBUG_TESTAUSTILA = false;
        // The level was loaded with the flag as it was, so a new ride is begun that has it off
        // from the start.
        RideAnew();
    }

    static InGameUI_Won Page => InGameUIController.Instance!.GetUI<InGameUI_Won>()!;

    static InGameUI_On Hud => InGameUIController.Instance!.GetUI<InGameUI_On>()!;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_celebration_ends_with_all_that_was_won_and_nothing_twice()
    {
        // The last entry of each array is the sum of the others, 40 + 12 = 52 and 2 + 12 = 14, so
        // it must not get a line of its own. The flip still open below turns 2 flips for 40 into 3
        // for 60.
        Hud.AddToTrickPointsThisGame([40, 12, 52], [2, 12, 14]);
        // Still in the air at the goal.
        Hud.trickNotificationUI[0].OnTrickAdded(1, TrickTypes.BACKFLIP);
        _game.Run.SetGoalReached();
        // The buttons are locked at first and free again only at the end of the celebration, as
        // checked below.
        Assert.False(Page.Buttons.IsInteractable);

        _game.RunFor(14);

        var lines = Page.Result.gameWonExpGainedHandler;
        Assert.Equal(["FLIPS (3) : 60 XP", "WHEELIE (12m) : 12 XP", "TIME: 5.0X"],
            [.. lines.AllStates.Select(static l => l.TrickText.Value), lines.ModifierState.TrickText.Value]);
        var won = LevelExperienceManager.Instance!.TotalExpGainedDuringLevel;
        // The tricks give 60 + 12 = 72, times the 5.0X of the time line is 360, and with 750 on
        // top the total is 1110.
        Assert.Equal(3 * 250 + 5 * 72, won);
        Assert.Equal($"TOTAL: {won} XP", lines.TotalState.TrickText.Value);
        // Bar and saved experience both equal this one win, so it was added once and not again by
        // the animation.
        Assert.Equal((won, won), ((int)Page.levelSliderUI.levelSlider.Value, LocalDataManager.Instance.PlayerExperience));
        Assert.Equal((1000, Helpers.FormatAmount(1000)), (LocalDataManager.Instance.Coins, Page.Coins.Value));
        Assert.Equal("Time: " + Helpers.FormatRaceTime(_game.Run.GameTime) + "<size=75%>s</size>", Page.Result.timeText.Value);
        Assert.All(Page.Result.starAnimators, static s => Assert.Equal(1, s.GetComponent<CanvasGroup>()!.Alpha));
        Assert.Equal((true, Vector2.Zero), (Page.Buttons.IsInteractable, Page.Result.shakeRect.AnchoredPosition));
        Assert.Empty(_game.Errors);
    }

    [Theory]
    [InlineData(0.1f)]
    [InlineData(2)]
    [InlineData(4)]
    [InlineData(9)]
    public void Whoever_rides_on_in_the_middle_of_it_takes_nothing_of_it_along(float seconds)
    {
        _game.Run.SetGoalReached();
        _game.RunFor(seconds);
        RideAnew();
        // Enough time for any step left over from the first celebration to fire, if leaving the
        // page hadn't stopped it.
        _game.RunFor(12);
        Assert.Equal((false, true), (Page.SceneObject.IsActive, Hud.SceneObject.IsActive));

        _game.Run.SetGoalReached();
        _game.RunFor(0.5f);

        // Half a second in, no star has landed yet, so one left visible by the first celebration
        // would show up here.
        Assert.All(Page.Result.starAnimators, static s => Assert.Equal(0, s.GetComponent<CanvasGroup>()!.Alpha));
        Assert.Equal(0, Page.CoinPlace.ChildCount);
        // The first finish pays 1000 and the second 500, even though the first celebration was
        // broken off: the coins don't depend on it being watched.
        Assert.Equal(1000 + 500, LocalDataManager.Instance.Coins);
        Assert.Empty(_game.Errors);
    }

    [Fact]
    public void Only_a_faster_ride_is_a_new_best()
    {
        // Nobody is faster than a second.
        _game.RunFor(1);
        _game.Run.SetGoalReached();
        // Kept now, because the next ride starts the clock from 0.
        var best = _game.Run.GameTime;
        Assert.True(Page.Result.newPersonalBestObject.IsActive);

        RideAnew();
        // A second more than the first ride got after its start, so this one is surely slower.
        _game.RunFor(2);
        _game.Run.SetGoalReached();

        Assert.Equal((false, true), (Page.Result.newPersonalBestObject.IsActive, Page.Result.personalBestText.SceneObject.IsActive));
        Assert.Contains(Helpers.FormatRaceTime(best), Page.Result.personalBestText.Value);
    }

    [Fact]
    public void The_panel_tells_all_of_it_anew_whenever_it_opens_but_adds_nothing()
    {
        // Shorter rides leave no time to beat.
        _game.RunFor(1);
        Hud.AddToTrickPointsThisGame([40, 12, 52], [2, 12, 14]);
        _game.Run.SetGoalReached();
        InGameUIController.Instance!.HideAll();
        // Read after the ride has paid out, so anything the panel adds on its own would show as a
        // difference.
        var coins = LocalDataManager.Instance.Coins;
        var panel = GameWonUI.Build(UiObjects.NewCanvas("Elsewhere").Rect);
        _game.RunFor(4);
        // Closed in the middle of its show and opened again, the panel has to begin from the
        // start, with the stars hidden once more.
        panel.SceneObject.SetActive(false);
        panel.SceneObject.SetActive(true);
        _game.RunFor(0.5f);
        Assert.All(panel.Result.starAnimators, static s => Assert.Equal(0, s.GetComponent<CanvasGroup>()!.Alpha));
        Assert.Equal((true, false), (panel.Result.newPersonalBestObject.IsActive, panel.Result.personalBestText.SceneObject.IsActive));

        _game.RunFor(12);

        // No flip is open here, so the tricks give 52, and 5 times that is 260. The 750 of the won
        // page isn't part of this total.
        Assert.Equal(("Time: " + Helpers.FormatRaceTime(_game.Run.GameTime), "TOTAL: 260 XP"),
            (panel.Result.timeText.Value, panel.Result.gameWonExpGainedHandler.TotalState.TrickText.Value));
        Assert.All(panel.Result.starAnimators, static s => Assert.Equal(1, s.GetComponent<CanvasGroup>()!.Alpha));
        Assert.Equal((coins, Vector2.Zero), (LocalDataManager.Instance.Coins, panel.Result.shakeRect.AnchoredPosition));
        Assert.Empty(_game.Errors);
    }

    [Fact]
    public void Whoever_still_holds_the_throttle_at_the_goal_comes_to_a_stand_behind_it()
    {
        // The throttle has been held since `RideAnew` and is never let go, so the bike must be
        // slowed down against it.
        _game.RunUntil(() => _game.Bike.Rigidbody.Velocity.Length() > 8, seconds: 5);
        _game.Run.SetGoalReached();

        _game.RunFor(8);

        Assert.True(_game.Bike.IsAlive && _game.Bike.Rigidbody.Velocity.Length() < 1, _game.Story);
    }

    [Fact]
    public void After_the_last_level_the_way_on_leads_back_to_its_start()
    {
        // The last normal level has no successor, so loading the next one must fall back on a
        // level that exists.
        _game.Run.SetLevelIndex(LevelDataManager.Instance.NormalLevels[^1].ID);
        _game.Run.SetGoalReached();
        _game.RunFor(0.1f);

        Page.LoadLevelWithCurrentIndex();
        _game.RunUntil(() => _game.Run.PlayerBike is not null, seconds: 2);

        Assert.Equal(0, _game.Run.GameTime);
        Assert.Empty(_game.Errors);
    }

    void RideAnew()
    {
        // Gas goes up before the restart so that the new hold is a fresh press. After a restart
        // there may be no bike for some frames, hence the first wait; the second makes sure that
        // the clock is running.
        _game.Release(InputType.moveGas);
        _game.Press(InputType.restart);
        _game.RunUntil(() => _game.Run.PlayerBike is not null, seconds: 2);
        _game.Hold(InputType.moveGas);
        _game.RunUntil(() => _game.Run.GameTime > 0.5f, seconds: 2);
    }
}
