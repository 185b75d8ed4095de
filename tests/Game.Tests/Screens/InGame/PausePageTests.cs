/*
 * Runs a real level through `TestGame` and checks what pausing does to it, from the keys of the
 * ride and from raw keyboards and pads. Most tests press or call something, let simulated time
 * pass with `RunFor`, then compare clock, state and bike with what they were. Page and sheet are
 * reached through static instances, so a game must be set up before `IsPaused` or `Sheet` is read.
 * Each test owns its game and disposes it at the end.
 */
using InputType = Brackenride.InputManager.InputType;

namespace Brackenride.Tests;

public sealed class PausePageTests
{
    /// <summary>
    /// Goes by the page being open, not by time standing still: in a ranked race the page is open
    /// while the clock runs on.
    /// </summary>
    static bool IsPaused => InGameUIController.Instance!.GetUI<InGameUI_Pause>()!.SceneObject.IsActive;

    static PauseButtonsUI Sheet => PauseButtonsUI.Instance!;

    /// <summary>
    /// The order counts, since the test compares with `&gt;= OnTheWay`: a crash must come after it
    /// so that the gas is held there too.
    /// </summary>
    public enum Moment { AtTheStart, InTheCountdown, OnTheWay, AfterACrash }

    [Theory]
    [InlineData(Moment.AtTheStart)]
    [InlineData(Moment.InTheCountdown)]
    [InlineData(Moment.OnTheWay)]
    [InlineData(Moment.AfterACrash)]
    public void A_paused_ride_stands_still_and_goes_on_as_if_nothing_had_been(Moment moment)
    {
        using var game = TestGame.Level(0);
        if (moment == Moment.InTheCountdown) game.Run.StartCountdown();
        if (moment >= Moment.OnTheWay) game.Hold(InputType.moveGas);
        game.RunFor(1);
        // The bike explodes only after the second has run, so the pause falls between the crash
        // and the new bike.
        if (moment == Moment.AfterACrash) game.Bike.SetBikeExploded();

        game.Press(InputType.pause);
        Assert.True(IsPaused);
        // These four are compared without tolerance after five seconds, so even one step of the
        // clock or a tiny roll of the bike under the pause fails the test.
        var before = (game.Run.GameTime, game.Run.GameState, game.Run.CountdownLeftTime, game.Bike.Position);
        game.RunFor(5);
        Assert.Equal(before, (game.Run.GameTime, game.Run.GameState, game.Run.CountdownLeftTime, game.Bike.Position));

        game.Press(InputType.pause);
        Assert.False(IsPaused || Sheet.Sheet.IsActive);
        // At the start and in the countdown no gas has been held yet, so from here on all four
        // cases ride under the same input.
        game.Hold(InputType.moveGas);
        // Compared by reference three seconds later: only after a crash may another bike stand in
        // its place, as otherwise the pause would have cost the player his ride.
        var crashed = game.Bike;
        game.RunFor(3);
        Assert.True(game.Run.GameTime > before.GameTime);
        Assert.Equal(moment == Moment.AfterACrash, crashed != game.Bike);
        Assert.Empty(game.Errors);
    }

    [Theory]
    [InlineData(DeviceKind.Keyboard, "escape", "escape")]
    [InlineData(DeviceKind.Keyboard, "escape", "enter")]
    [InlineData(DeviceKind.XboxGamepad, "start", "start")]
    [InlineData(DeviceKind.XboxGamepad, "start", "buttonSouth")]
    [InlineData(DeviceKind.PlayStationGamepad, "start", "buttonEast")]
    public void Any_device_stops_the_ride_and_lets_it_go_on(DeviceKind kind, string stop, string resume)
    {
        using var game = TestGame.Level(0);
        // The keyboard is there from the beginning, while a pad has to be plugged in first.
        var device = kind == DeviceKind.Keyboard ? InputSystem.Keyboard! : InputSystem.AddDevice(kind, "pad");
        // The third round stops the ride again, which shows that the key that resumed it left
        // nothing behind that blocks the next pause. Each key also goes up for 0.1 s, so that the
        // next round is a new press.
        foreach (var (key, isPaused) in (ReadOnlySpan<(string, bool)>)[(stop, true), (resume, false), (stop, true)])
        {
            device[key] = 1;
            game.RunFor(0.1f);
            device[key] = 0;
            game.RunFor(0.1f);
            Assert.Equal(isPaused, IsPaused);
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_is_selected_can_be_pressed_from_outside_and_else_the_ride_goes_on(bool isSelected)
    {
        using var game = TestGame.Level(0);
        game.Press(InputType.pause);
        var clicks = 0;
        // Without its own listeners the quit button only counts, so the page stays open after the
        // click and the pair (1, true) can be told from (0, false), where nothing is selected and
        // the ride resumes.
        Sheet.quitButton.RemoveAllListeners();
        Sheet.quitButton.AddListener(() => clicks++);
        EventSystem.Select(isSelected ? Sheet.quitButton.SceneObject : null);

        Sheet.ClickSelected();

        Assert.Equal((isSelected ? 1 : 0, isSelected), (clicks, IsPaused));
    }

    [Fact]
    public void Whoever_leaves_the_window_finds_his_ride_paused()
    {
        using var game = TestGame.Level(0);
        game.Hold(InputType.moveGas);
        game.RunFor(1);

        Host.Current!.SetForeground(false);
        game.RunFor(0.1f);
        Host.Current.SetForeground(true);
        game.RunFor(0.1f);

        // Checked after the window is in front again, so coming back must not resume the ride by
        // itself.
        Assert.True(IsPaused);
    }

    [Fact]
    public void The_keys_of_a_ride_wait_while_a_window_tells_something()
    {
        using var game = TestGame.Level(0);
        game.Hold(InputType.moveGas);
        game.RunFor(1);
        game.Release(InputType.moveGas);
        ConfirmableTemplateProvider.SingleButton("News", "", "Ok", GenericButtonType.Default, null);
        game.RunFor(0.5f);
        // Taken with the window already open. A later time then proves that the ride went on
        // beneath it, and that `restart` did not set the clock back.
        var time = game.Run.GameTime;

        foreach (var key in (InputType[])[InputType.restart, InputType.checkpoint, InputType.pause]) game.Press(key);
        game.RunFor(0.5f);
        Assert.True(!IsPaused && game.Run.GameTime > time);

        // The same key that was ignored above now works, and the clock stays at exactly 0 because
        // the gas was released long before.
        game.Press(InputType.restart);
        game.RunFor(0.5f);
        Assert.Equal(0, game.Run.GameTime);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_restart_that_costs_a_checkpoint_asks_first(bool isMeant)
    {
        using var game = TestGame.Level(0);
        game.Hold(InputType.moveGas);
        game.RunFor(1);
        // A precondition: without a checkpoint the restart would have nothing to lose and so
        // nothing to ask.
        Assert.True(game.Run.IsCheckpointReached);
        game.Press(InputType.pause);

        InGameUIController.Instance!.GetUI<InGameUI_Pause>()!.OnRestartButtonClicked();
        game.RunFor(0.5f);
        Assert.True(game.Run.GameTime > 0 && PopupController.Instance!.IsPopupOpen);
        // With the gas still down the new ride could set off during the two seconds below, and its
        // time would no longer be 0.
        game.Release(InputType.moveGas);
        game.Press(isMeant ? InputType.accept : InputType.pause);
        game.RunFor(2);

        // Refused, the page is still open with time at 0; accepted, it is closed and time runs at
        // 1. The pause key serves as the "no" here and must not close the page along with the
        // question.
        Assert.Equal((!isMeant, isMeant ? 1 : 0), (IsPaused, (int)TimeScale.Current));
        Assert.Equal(isMeant, game.Run.GameTime == 0);
    }

    [Fact]
    public void A_race_against_others_runs_on_and_its_end_closes_the_sheet()
    {
        using var game = TestGame.Level(0);
        game.Run.GameType = GameType.Ranked;
        game.Hold(InputType.moveGas);
        game.RunFor(1);
        game.Press(InputType.pause);
        var time = game.Run.GameTime;
        game.RunFor(0.5f);
        Assert.True(IsPaused && game.Run.GameTime > time);

        // The crash comes while the sheet is open, and here it ends the race instead of bringing a
        // new bike to wait for.
        game.Bike.SetBikeExploded();
        game.RunFor(2);

        Assert.False(IsPaused || Sheet.Sheet.IsActive);
    }

    [Fact]
    public void The_sheet_has_only_the_buttons_that_its_page_knows_what_to_do_with()
    {
        using var game = TestGame.Level(0);
        var resumed = 0;
        // A null action hides its button: the second one is given, so settings shows, and the
        // third is missing, so menu doesn't.
        Sheet.SetPauseMenu(() => resumed++, static () => { }, null);
        Assert.Equal((true, false), (Sheet.settingsButton.SceneObject.IsActive, Sheet.menuButton.SceneObject.IsActive));

        game.RunFor(0.1f);
        // Nothing is selected by the test, so accept has to land on resume by default, run its
        // action once and close the sheet.
        game.Press(InputType.accept);

        Assert.Equal((1, false), (resumed, Sheet.Sheet.IsActive));
    }
}
