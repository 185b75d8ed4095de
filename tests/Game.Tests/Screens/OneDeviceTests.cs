/*
 * Drives whole tours through the game with a keyboard, a pad or a mouse at different screen sizes,
 * and checks that one device is enough. Start picks the device and its map of controls and has to
 * come first, since the helpers read both. An empty map stands for the mouse: HoldGas, Pause and
 * Choose then point at elements, while with the other devices they press the mapped controls.
 * Choose walks the selection toward its target through Step.
 */
namespace Brackenride.Tests;

/// <summary>From the first start through a ride, the map, a pause and the garage to the settings, with one device alone.</summary>
public sealed class OneDeviceTests : IDisposable
{
    static readonly Dictionary<string, string> _keys = new()
    {
        ["gas"] = "w", ["pause"] = "escape", ["accept"] = "enter", ["left"] = "leftArrow", ["right"] = "rightArrow", ["up"] = "upArrow", ["down"] = "downArrow",
    };

    static readonly Dictionary<string, string> _buttons = new()
    {
        ["gas"] = "rightTrigger", ["pause"] = "start", ["accept"] = "buttonSouth", ["left"] = "dpad/left",
        ["right"] = "dpad/right", ["up"] = "dpad/up", ["down"] = "dpad/down",
    };

    readonly HeadlessHost _host = new();
    readonly LogRecorder _log = new();
    Dictionary<string, string> _controls = [];
    InputDevice _device = null!;

    static MainMenuUI Menu => MainMenuUI.Instance!;

    static InGameUI_On RidePage => InGameUIController.Instance!.GetUI<InGameUI_On>()!;

    public void Dispose()
    {
        _host.Dispose();
        _log.Dispose();
    }

    [Theory]
    [InlineData("keyboard", 960, 540)]
    [InlineData("pad", 2560, 1080)]
    [InlineData("mouse", 960, 540)]
    [InlineData("mouse", 2560, 1080)]
    public void One_device_leads_everywhere(string device, int width, int height)
    {
        Start(device, width, height);
        WaitForBike();

        HoldGas(true);
        RunUntil(static () => LevelController.Instance.GameState == GameState.GameOver, 60);
        HoldGas(false);
        _host.RunFrames(500);
        Choose(InGameUIController.Instance!.GetUI<InGameUI_Won>()!.MenuButton);
        Assert.Equal(MainMenuState.Garage, Menu.GetCurrentState());

        // Find throws when no element of that name is in reach, so a missing button fails right
        // here.
        Choose(Find("Levels"));
        _host.RunFrames(200);
        Choose(Find("Ride"));
        WaitForBike();
        Pause();
        Choose(Find("Restart"));
        WaitForBike();
        Pause();
        Choose(Find("Menu"));
        Assert.Equal(MainMenuState.Garage, Menu.GetCurrentState());

        Choose(Find("Bikes"));
        Assert.Equal(MainMenuState.CustomizeBike, Menu.GetCurrentState());
        Choose(Find("Home"));
        Choose(Find("gear"));
        Choose(Find("Settings"));
        Assert.True(Menu.SettingsMenu.SceneObject.IsActive);
        Choose(Menu.SettingsMenu.ghost);
        Assert.True(PlayerPrefsHelper.UseGhosts);
        Assert.Empty(_log.Errors);
    }

    [Theory]
    [InlineData("keyboard", 2560, 1080)]
    [InlineData("pad", 960, 540)]
    [InlineData("mouse", 960, 540)]
    public void One_device_leads_into_a_race_for_trophies_and_back(string device, int width, int height)
    {
        // Set before Start, which begins the game: it then opens in the garage and not with a
        // ride, as in the other test.
        PlayerPrefsHelper.IsFirstStart = false;
        Start(device, width, height);
        RunUntil(static () => MainMenuUI.Instance is { state: MainMenuState.Garage } && !Curtain.IsDown, 20);
        LevelDataManager.Instance.UnlockAllLevels();
        Opponents.Leave("_0_1000", 1, 0);

        Choose(Find("Versus"));
        // Whoever has no name yet is asked first.
        Choose(Find("Ok"));
        Choose(Find("Ranked"));
        Assert.Equal(MainMenuState.Ranked, Menu.GetCurrentState());
        Choose(Find("Race"));
        Choose(PVPUI.Instance!.continueButton);
        WaitForBike();
        HoldGas(true);
        RunUntil(static () => LevelController.Instance.PlayerBike!.Position.Z > 20, 15);
        HoldGas(false);
        // The way there is the same as without an opponent.
        LevelController.Instance.SetGoalReached();
        _host.RunFrames(30);

        Choose(InGameUIController.Instance!.GetUI<InGameUI_PVPGameEnd>()!.continueButton);
        // The way back passes the screen from which the race began, where the same button now
        // leads to Ranked.
        Assert.Equal(MainMenuState.PvpScreen, Menu.GetCurrentState());
        Choose(PVPUI.Instance.continueButton);
        Assert.Equal(MainMenuState.Ranked, Menu.GetCurrentState());
        Choose(Find("History"));
        Assert.True(PopupController.HasWindow);
        Assert.Empty(_log.Errors);
    }

    void Start(string device, int width, int height)
    {
        // Size and device are in place before the game starts. A name other than "keyboard" or
        // "pad" means the mouse.
        Screen.Size = new Vector2(width, height);
        (_device, _controls) = device switch
        {
            "keyboard" => (InputSystem.Keyboard!, _keys),
            "pad" => (InputSystem.AddDevice(DeviceKind.XboxGamepad, "pad"), _buttons),
            _ => (InputSystem.Mouse!, []),
        };
        GameStart.Play();
    }

    void WaitForBike()
    {
        // There may be no controller yet, hence IfExists. A bike alone is not enough: the scene
        // must be ready and the curtain up as well.
        RunUntil(static () => LevelController.Instance.IfExists()?.PlayerBike is not null && SceneController.Instance.IsReady && !Curtain.IsDown, 30);
        _host.RunFrames(20);
    }

    /// <summary>
    /// The message is built after the wait, so a failure also shows the log lines written during
    /// it.
    /// </summary>
    void RunUntil(Func<bool> condition, float seconds) =>
        Assert.True(_host.RunUntil(condition, seconds), string.Join('\n', _log.Lines.Select(static l => l.Text)));

    void HoldGas(bool isHeld)
    {
        // The control stays as it is until it is set again, and no frame runs here; the caller's
        // wait does that.
        if (_controls.TryGetValue("gas", out var control)) _device[control] = isHeld ? 1 : 0;
        else
        {
            // The mouse is over the gas button for one frame before its own button goes down.
            // Letting go takes the same path.
            _device.Position = MiddleOf(RidePage.gasButton.Transform);
            _host.RunFrame();
            _device["leftButton"] = isHeld ? 1 : 0;
        }
    }

    void Pause()
    {
        if (_controls.TryGetValue("pause", out var control)) Press(control);
        else Choose(RidePage.pauseButton);
        _host.RunFrames(30);
    }

    void Press(string control)
    {
        _device[control] = 1;
        _host.RunFrame();
        _device[control] = 0;
        _host.RunFrame();
    }

    /// <summary>Clicks it, or goes there step by step, as somebody does who sees where it is.</summary>
    void Choose(Selectable wanted)
    {
        if (_controls.Count == 0)
        {
            _device.Position = MiddleOf(wanted.Transform);
            _host.RunFrames(5);
            Press("leftButton");
        }
        else
        {
            var path = new List<string>();
            var tried = new HashSet<(SceneObject?, string)>();
            // Twelve steps at most, and one step may press two directions. If the target is not
            // reached, the path tells which presses led where.
            for (var steps = 0; steps < 12 && EventSystem.Selected != wanted.SceneObject; steps++) Step(wanted, path, tried);
            Assert.True(EventSystem.Selected == wanted.SceneObject, $"No way to {wanted.SceneObject}: {string.Join(", ", path)}");
            Press(_controls["accept"]);
        }
        _host.RunFrames(30);
    }

    /// <summary>Nobody who has come back to where he was takes the same way again.</summary>
    void Step(Selectable wanted, List<string> path, HashSet<(SceneObject?, string)> tried)
    {
        var from = EventSystem.Selected;
        // Y grows upward. For a way of (300, -40) "right" comes first and "down" second; when both
        // lengths are equal the vertical comes first. With nothing selected, UnitX gives "right",
        // then "down".
        var way = from is null ? Vector2.UnitX : MiddleOf(wanted.Transform) - MiddleOf(from.Transform);
        string across = way.X > 0 ? "right" : "left", along = way.Y > 0 ? "up" : "down";
        foreach (var direction in MathF.Abs(way.X) > MathF.Abs(way.Y) ? (ReadOnlySpan<string>)[across, along] : [along, across])
        {
            // The second direction is only for when the first has left the selection where it was.
            if (EventSystem.Selected != from) return;
            // A direction already tried from here is skipped. Once both are used up the step
            // presses nothing, and Choose fails after its twelve steps.
            if (!tried.Add((from, direction))) continue;
            Press(_controls[direction]);
            path.Add($"{direction} to {EventSystem.Selected?.Name}");
        }
    }

    /// <summary>What the player sees by that name on top.</summary>
    static Selectable Find(string name) =>
        Scenes.FindAll<Selectable>().Last(s => s.Name == name && s.IsActiveAndEnabled && EventSystem.KeysReach(s.SceneObject));

    static Vector2 MiddleOf(Transform element)
    {
        var rect = (RectTransform)element;
        // The middle of the rectangle, not the element's own origin: Min (-50, -20) and Max (150,
        // 20) give (50, 0), which TransformPoint moves into the space that the elements and the
        // mouse share.
        var middle = rect.TransformPoint(new Vector3((rect.Min + rect.Max) / 2, 0));
        return new Vector2(middle.X, middle.Y);
    }
}
