/*
 * Builds just the pages of a level on a `HeadlessHost` and feeds them raw touches, keys and
 * triggers, or calls the page's button handlers directly. What comes out is read from
 * `BikeInputWrapper` and from the page itself. Input is taken in when a frame runs, so most tests
 * set a device, run one or more frames and then look. The constructor sets up data, input and
 * level before the pages, and each test gets its own host.
 */
namespace Brackenride.Tests;

public sealed class RidePageTests : IDisposable
{
    /// <summary>
    /// Set up before the constructor's body runs, so the scene objects made there already have a
    /// host.
    /// </summary>
    readonly HeadlessHost _host = new();
    readonly InGameUI_On _page;

    public RidePageTests()
    {
        PlayerData.Create();
        new SceneObject("assets").AddComponent<GameData>();
        new SceneObject("input").AddComponent<InputManager>();
        new SceneObject("run").AddComponent<LevelController>(c => c.DEBUG_TESTAUSTILA = true);
        InLevelPages.Build();
        // One frame passes before the page is fetched, so that the tests start from pages that
        // have been through a first update.
        _host.RunFrame();
        _page = InGameUIController.Instance!.GetUI<InGameUI_On>()!;
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_finger_on_the_screen_steers_the_bike_for_as_long_as_it_stays()
    {
        var place = _page.gasButton.Transform.Position;
        // Twenty units off the middle in both directions still has to hit the button. The touch
        // stays in the list, and so on the screen, until it is cleared.
        InputSystem.Touches.Add(new Touch(0, new Vector2(place.X - 20, place.Y + 20)));
        _host.RunFrame();
        Assert.True(BikeInputWrapper.IsPressingGas);
        Assert.Equal(1, BikeInputWrapper.GetGasInput);

        InputSystem.Touches.Clear();
        _host.RunFrame();
        Assert.False(BikeInputWrapper.IsPressingGas);
    }

    [Fact]
    public void Buttons_for_fingers_come_with_a_finger_and_go_with_a_key()
    {
        InputSystem.Mouse!["leftButton"] = 1;
        // The groups fade, so a hundred frames go by before their alpha is taken as final.
        _host.RunFrames(100);
        Assert.Equal((0, 1), (_page.buttonGroup.Alpha, _page.keyGroup.Alpha));

        // Some windows take a finger for the mouse.
        InputSystem.IsMouseFinger = true;
        // The mouse button has been down since the start; the flag alone turns the same press into
        // a finger and brings the buttons back.
        _host.RunFrames(100);
        Assert.Equal(1, _page.buttonGroup.Alpha, 0.01f);

        // The mouse goes up before the key goes down, so that the key is the only input left to
        // decide.
        InputSystem.Mouse["leftButton"] = 0;
        InputSystem.Keyboard!["w"] = 1;
        _host.RunFrames(100);
        Assert.Equal(0, _page.buttonGroup.Alpha, 0.01f);
        InputSystem.Keyboard["w"] = 0;

        InputSystem.AddDevice(DeviceKind.Touchscreen, "touchscreen")["press"] = 1;
        _host.RunFrames(100);
        Assert.Equal(1, _page.buttonGroup.Alpha, 0.01f);

        InputSystem.Touchscreen!["press"] = 0;
        InputSystem.Keyboard["w"] = 1;
        _host.RunFrames(100);
        // Rounded to two digits because a fade may end a hair away from 0 or 1.
        Assert.Equal((0, 1), (MathF.Round(_page.buttonGroup.Alpha, 2), MathF.Round(_page.keyGroup.Alpha, 2)));
    }

    [Fact]
    public void Held_buttons_outvote_the_keys_and_gas_the_brake()
    {
        InputSystem.Keyboard!["s"] = 1;
        _page.OnGasDown();
        _page.OnFlipForwardDown();
        _page.OnFlipBackwardDown();
        _host.RunFrame();

        // Both count as pressed, gas by the button and brake by the key, yet the gas value is a
        // full 1. The two lean buttons together give -1 and don't cancel out to 0.
        Assert.True(BikeInputWrapper.IsPressingGas && BikeInputWrapper.IsPressingBrake);
        Assert.Equal((1, -1), (BikeInputWrapper.GetGasInput, BikeInputWrapper.GetFlipInput));
    }

    [Fact]
    public void Coins_can_fly_from_anywhere_and_their_number_goes_when_it_is_sent_away()
    {
        var number = _page.secretCollectibleEffect.CoinRewadText;
        _page.secretCollectibleEffect.FadeMoneyTextOut();
        // With no number showing, one frame is enough to be at 0, unlike the fade from full
        // further down.
        _host.RunFrame();
        Assert.Equal(0, Alpha());

        _page.RunReward(new Vector2(300, 300));
        // The number counts up while coins arrive, so the test waits for its final text instead of
        // a fixed time.
        Assert.True(_host.RunUntil(() => number.Value == "+300 <sprite name=Coin>", seconds: 5));
        Assert.True(Alpha() >= 1);

        _page.secretCollectibleEffect.FadeMoneyTextOut();
        _host.RunFrames(10);
        // Ten frames in, the number is partly gone, and after thirty it is at exactly 0: it fades
        // and isn't cut off.
        Assert.InRange(Alpha(), 0.1f, 0.9f);
        _host.RunFrames(20);
        Assert.Equal(0, Alpha());

        float Alpha() => number.GetComponent<CanvasGroup>()!.Alpha;
    }

    [Fact]
    public void A_press_is_new_only_in_its_own_frame_however_long_it_is_held()
    {
        _page.OnGasDown();
        _page.OnFlipBackwardDown();
        Assert.Equal((true, false, true), (_page.WasGasDownedThisFrame, _page.WasBrakeDownedThisFrame, _page.WasFlipDownedThisFrame));

        _host.RunFrame();
        // A second down without an up in between is still the same press, so it isn't new.
        _page.OnGasDown();
        Assert.False(_page.WasGasDownedThisFrame || _page.WasFlipDownedThisFrame);

        _page.OnGasUp();
        // Once let go, a press is new again, even within the same frame.
        _page.OnGasDown();
        Assert.True(_page.WasGasDownedThisFrame);
    }

    [Theory]
    [InlineData(0.3f, false)]
    [InlineData(0.5f, false)]
    [InlineData(0.6f, true)]
    public void A_half_pulled_trigger_gives_half_the_gas_but_isnt_pressed(float pull, bool isPressed)
    {
        InputSystem.AddDevice(DeviceKind.XboxGamepad, "pad")["rightTrigger"] = pull;
        _host.RunFrame();

        Assert.Equal((pull, isPressed), (BikeInputWrapper.GetGasInput, BikeInputWrapper.IsPressingGas));
    }

    [Theory]
    [InlineData(GameType.SinglePlayer, true)]
    [InlineData(GameType.Ranked, false)]
    public void Whoever_races_others_has_no_hold_on_the_bike_after_the_goal(GameType mode, bool hasHold)
    {
        var run = LevelController.Instance;
        run.StartCountdown();
        // The goal should be reached by a ride that is under way, so the countdown has to run out
        // first.
        _host.RunUntil(() => run.IsGameRunning, seconds: 4);
        run.SetLevelIndex(0);
        run.GameType = mode;
        (InputSystem.Keyboard!["w"], InputSystem.Keyboard["d"]) = (1, 1);
        _host.RunFrame();

        run.SetGoalReached();

        // No frame runs after the goal and both keys are still down, so in a ranked race the
        // wrapper itself must cut them off at once: (0, 0) instead of (1, 1).
        Assert.Equal((hasHold, hasHold), (BikeInputWrapper.IsAnyInputDown, BikeInputWrapper.GetIsPressingFlip));
        Assert.Equal(hasHold ? (1, 1) : (0, 0), (BikeInputWrapper.GetGasInput, BikeInputWrapper.GetFlipInput));
    }

    [Fact]
    public void Each_press_of_jump_counts_once_and_a_second_one_must_wait()
    {
        Press();
        Assert.True(_page.IsJumpDown);
        // Reading the jump uses it up, so the second read of the same press is false.
        Assert.False(_page.IsJumpDown);

        // This press comes only two frames after the first and is lost; after fifty more frames a
        // new one counts.
        Press();
        Assert.False(_page.IsJumpDown);

        _host.RunFrames(50);
        Press();
        Assert.True(_page.IsJumpDown);

        // The key is down for one frame and up for one, which makes each call a separate press.
        void Press()
        {
            InputSystem.Keyboard!["space"] = 1;
            _host.RunFrame();
            InputSystem.Keyboard["space"] = 0;
            _host.RunFrame();
        }
    }
}
