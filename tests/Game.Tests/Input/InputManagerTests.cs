/*
 * Checks the input manager as the game uses it: riding axes, button events, touch, input maps, the
 * current device and key hints. The constructor adds the component and runs one frame, so that it
 * is ready before a test touches a device. Most tests then set device values, run a frame and read
 * the result; the pointer is the exception, as its state can be read without a frame. Keyboard and
 * mouse come from the host, so the field order matters: the host must exist before they are looked
 * up.
 */
using InputMapType = Brackenride.InputManager.InputMapType;
using InputType = Brackenride.InputManager.InputType;

namespace Brackenride.Tests;

public sealed class InputManagerTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly InputManager _input;
    readonly InputDevice _keyboard = InputSystem.Keyboard!;
    readonly InputDevice _mouse = InputSystem.Mouse!;

    public InputManagerTests()
    {
        _input = new SceneObject("input").AddComponent<InputManager>();
        _host.RunFrame();
    }

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// Opposite keys cancel out, so w and s together give 0, while the two axes don't affect each
    /// other: w and a give (1, -1).
    /// </summary>
    [Theory]
    [InlineData("w", 1, 0)]
    [InlineData("upArrow", 1, 0)]
    [InlineData("s", -1, 0)]
    [InlineData("w s", 0, 0)]
    [InlineData("d", 0, 1)]
    [InlineData("leftArrow", 0, -1)]
    [InlineData("w a", 1, -1)]
    public void Keys_move_the_riding_axes(string keys, float move, float rotate)
    {
        foreach (var key in keys.Split(' ')) _keyboard[key] = 1;
        _host.RunFrame();

        Assert.Equal((move, rotate), (_input.MoveInput, _input.RotateInput));
    }

    [Fact]
    public void A_key_counts_in_the_physics_steps_of_the_frame_in_which_it_goes_down()
    {
        var first = new SceneObject("bike").AddComponent<Rider>();
        // Lets the rider settle in before the key goes down, so that just one frame lies between
        // the press and the check. If input were read after the physics steps of that frame, Gas
        // would still be 0.
        _host.RunFrame();
        _keyboard["w"] = 1;
        _host.RunFrame();

        Assert.Equal(1, first.Gas);
    }

    sealed class Rider : Component
    {
        public float Gas;

        protected override void OnPhysicsStep() => Gas = InputManager.Instance!.MoveInput;
    }

    [Fact]
    public void Triggers_work_in_between_and_the_strongest_control_wins()
    {
        var pad = InputSystem.AddDevice(DeviceKind.XboxGamepad, "pad");
        pad["rightTrigger"] = 0.5f;
        _host.RunFrame();
        Assert.Equal(0.5f, _input.MoveInput);

        // The key's -1 beats the trigger's 0.5 because it is further from zero. Adding them up
        // would give -0.5.
        _keyboard["s"] = 1;
        _host.RunFrame();
        Assert.Equal(-1, _input.MoveInput);
    }

    [Fact]
    public void A_pad_that_is_pulled_out_lets_go_of_the_gas_and_works_again_when_it_is_back()
    {
        // The second round adds a pad of the same name again, to show that removal leaves nothing
        // behind that would block it.
        for (var i = 0; i < 2; i++)
        {
            var pad = InputSystem.AddDevice(DeviceKind.XboxGamepad, "pad");
            pad["rightTrigger"] = 1;
            _host.RunFrame();
            Assert.Equal(1, _input.MoveInput);

            InputSystem.RemoveDevice(pad);
            _host.RunFrame();
            Assert.Equal(0, _input.MoveInput);
        }
    }

    [Fact]
    public void One_key_can_mean_two_things_and_a_held_key_is_pressed_once()
    {
        var heard = new List<string>();
        _input.Pause += () => heard.Add("pause");
        _input.Decline += () => heard.Add("decline");

        _keyboard["escape"] = 1;
        _host.RunFrames(3);

        // Escape is bound to both events, and three frames of holding raise them once each.
        // Sorting keeps the test free of the order in which the two are raised.
        Assert.Equal(["decline", "pause"], heard.Order());
    }

    [Fact]
    public void A_trigger_that_trembles_halfway_turns_one_page()
    {
        var pages = 0;
        _input.PageRightSecondary += () => pages++;
        var pad = InputSystem.AddDevice(DeviceKind.XboxGamepad, "pad");

        // The pull reaches 0.5 three times. A plain comparison with 0.5 would turn three pages, so
        // a press has to survive small dips such as 0.48 before it counts as let go.
        foreach (var pull in (float[])[0.4f, 0.5f, 0.48f, 0.51f, 0.49f, 0.5f])
        {
            pad["rightTrigger"] = pull;
            _host.RunFrame();
        }

        Assert.Equal(1, pages);
    }

    [Fact]
    public void The_mouse_counts_as_a_finger_while_its_left_button_is_held()
    {
        using var log = new LogRecorder();
        _mouse.Position = new Vector2(300, 200);
        // Asking for a position without a touch gives zero and logs an error. The tuple is
        // evaluated from left to right, so the count already includes that error.
        Assert.Equal((Vector3.Zero, 1), (_input.GetTouchPosition(), log.Errors.Count));

        _mouse["leftButton"] = 1;
        // No frame has run since the button went down: the state is read from the device directly.
        // TouchDown lasts until the next frame, while IsTouching stays on until the release.
        Assert.Equal((true, true, false), (_input.TouchDown, _input.IsTouching, _input.TouchUp));
        Assert.Equal(new Vector3(300, 200, 0), _input.GetTouchPosition());
        _host.RunFrame();
        Assert.Equal((false, true, false), (_input.TouchDown, _input.IsTouching, _input.TouchUp));
        _mouse["leftButton"] = 0;
        Assert.Equal((false, false, true), (_input.TouchDown, _input.IsTouching, _input.TouchUp));
    }

    [Fact]
    public void The_gas_stays_as_it_was_while_a_menu_is_open()
    {
        _keyboard["w"] = 1;
        _host.RunFrame();
        // The riding axes aren't updated while the UI map is in force, so the release of w goes
        // unnoticed. It takes the switch back and one more frame to bring the axis to 0.
        _input.SwitchInputMap(InputMapType.UI);
        _keyboard["w"] = 0;
        _host.RunFrame();
        Assert.Equal(1, _input.MoveInput);

        _input.SwitchInputMap(InputMapType.Core);
        _host.RunFrame();
        Assert.Equal(0, _input.MoveInput);
    }

    [Fact]
    public void The_current_device_follows_presses_but_not_a_moving_mouse_or_a_noisy_pad()
    {
        var changes = 0;
        _input.OnInputDeviceChangedUpdate += () => changes++;
        var pad = InputSystem.AddDevice(DeviceKind.PlayStationGamepad, "pad");

        // A stick that is far off its centre doesn't make the pad the current device; only the
        // button below does, and its release adds no second change.
        pad["leftStick/left"] = 0.9f;
        _host.RunFrame();
        Assert.Equal(0, changes);

        pad["buttonSouth"] = 1;
        _host.RunFrame();
        pad["buttonSouth"] = 0;
        _host.RunFrame();
        Assert.Equal(1, changes);
        Assert.Equal("Left Trigger", _input.GetHotKeyForAction(InputType.moveGas));

        // Scrolling makes the mouse the last device but raises no change event. The click further
        // down does, which takes the count from 1 to 2.
        _mouse["scroll"] = 1;
        _host.RunFrame();
        Assert.Equal((1, _mouse), (changes, _input.lastInputDevice));

        _mouse["leftButton"] = 1;
        _host.RunFrame();
        Assert.Equal(2, changes);
        Assert.Equal("S", _input.GetHotKeyForAction(InputType.moveGas));
    }

    [Fact]
    public void The_last_button_that_binds_an_input_is_its_only_listener()
    {
        var heard = new List<string>();
        _input.Accept += () => heard.Add("tracker");
        // Subscribing by input type replaces the handlers that are already there, so the tracker
        // added above no longer hears anything.
        _input.SubscribeToActionFromInputType(InputType.accept, () => heard.Add("button"));

        _keyboard["enter"] = 1;
        _host.RunFrame();

        Assert.Equal(["button"], heard);
    }

    [Fact]
    public void Inputs_without_a_key_hint_say_so_and_are_logged()
    {
        using var log = new LogRecorder();

        // An input without an action gives the text None instead of null or an exception, and
        // leaves a warning that names the input.
        Assert.Equal("None", _input.GetHotKeyForAction(InputType.none));
        Assert.Contains(log.Lines, e => e is { Level: LogLevel.Warning, Text: "No InputAction found for InputType 'none'!" });
    }

    [Fact]
    public void A_key_hint_names_the_button_of_the_device_in_the_players_hands()
    {
        _input.InputKeySO = KeyHints.Create();
        var canvas = UiObjects.NewCanvas("hints").Rect();
        // Made inactive, so that its text, image and input type are set before the component wakes
        // and reads them.
        var hint = canvas.NewChild("hint", active: false).SceneObject.AddComponent<HotKeyUI>(h =>
        {
            (h.HotkeyText, h.BgImage, h.inputType) = (canvas.NewChild<Text>("key"), canvas.NewChild<Image>("shape"), InputType.moveGas);
            h.AspectRatioFitter = h.BgImage.SceneObject.AddComponent<AspectRatioFitter>();
        });
        hint.SceneObject.SetActive(true);
        Assert.Equal("W", hint.HotkeyText.Value);

        InputSystem.AddDevice(DeviceKind.PlayStationGamepad, "pad")["buttonSouth"] = 1;
        _host.RunFrame();
        Assert.Equal("R2", hint.HotkeyText.Value);

        // Takes effect at once, with no frame in between. The background changes along with the
        // text, to a sprite other than the default one.
        hint.SetInputTypeByButtonType(GenericButtonType.Negative);
        Assert.Equal("○", hint.HotkeyText.Value);
        Assert.NotSame(_input.InputKeySO.DefaultBackgroundSprite, hint.BgImage.Sprite);
    }
}
