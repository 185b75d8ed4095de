namespace Brackenride.Tests;

/// <summary>The level map with levels of its own, opened and closed by hand.</summary>
sealed class TestMap : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly LogRecorder _log = new();
    readonly SceneObject _page;
    readonly InputDevice _pad = InputSystem.AddDevice(DeviceKind.XboxGamepad, "pad");

    /// <param name="levels">Every fifth has a bonus level, whose id is higher by 1000.</param>
    /// <param name="finished">How many the player has behind him, with two stars each.</param>
    public TestMap(int levels, int finished)
    {
        Scenes.Register("Map", ControllersScene.Build);
        LevelScenes.Register();
        new SceneObject("Scenes").AddComponent<SceneController>();
        Scenes.Load("Map");
        _host.RunFrames(3);
        Levels.List(Enumerable.Range(0, levels).SelectMany(static id => id % 5 == 4 ? new[] { Level(id), Level(id + 1000) } : [Level(id)]));
        for (var id = 0; id < finished; id++) Levels.SetStarsFromLevel(id, 2);
        PlayerPrefsHelper.LastLevelOpened = Math.Min(finished, levels - 1);
        _page = MapPage.Build(PageLayer.Menu.NewCanvas("Menu").Rect);
        Map = _page.GetComponent<LevelSelectionUI>()!;
    }

    public static LevelDataManager Levels => LevelDataManager.Instance;

    public LevelSelectionUI Map { get; }

    public IReadOnlyList<string> Errors => _log.Errors;

    /// <summary>The level's card, if there is one that the player can see.</summary>
    public LevelButton? Seen(int id) => _page.GetComponentsInChildren<LevelButton>().Find(b => b.Index == id && Helpers.IsPartiallyVisible(b.Rect()));

    public GenericPopupUI? Window => PopupController.Instance!.SceneObject.GetComponentsInChildren<GenericPopupUI>().Find(static w => w.root.IsActive);

    public void ClaimChests() =>
        LocalDataManager.Instance.LevelProgressRewardsClaimed = Map.LevelProgressUnlockSO.LevelProgressUnlocks.ToDictionary(static u => u.RewardID,
            static _ => true);

    public void Open()
    {
        InputManager.Instance!.SwitchInputMap(InputManager.InputMapType.UI);
        _page.SetActive(true);
        RunFor(0.1f);
    }

    public void Close() => _page.SetActive(false);

    public void RunFor(float seconds) => _host.RunFrames((int)MathF.Ceiling(seconds / Time.Step));

    /// <summary>A key, or a button of the pad.</summary>
    public void Press(string key)
    {
        var device = key.Contains("pad/") || key.StartsWith("button") ? _pad : InputSystem.Keyboard!;
        device[key] = 1;
        _host.RunFrame();
        device[key] = 0;
        RunFor(0.4f);
    }

    public void PointAt(int id)
    {
        var mouse = InputManager.Instance!.lastInputDevice = InputSystem.Mouse!;
        mouse.Position = new Vector2(Seen(id)!.Transform.Position.X, Seen(id)!.Transform.Position.Y);
    }

    /// <summary>Presses the mouse on a level and lets go, perhaps somewhere else.</summary>
    public void Click(int id, float pull = 0)
    {
        var mouse = InputSystem.Mouse!;
        PointAt(id);
        mouse["leftButton"] = 1;
        _host.RunFrame();
        mouse.Position += new Vector2(pull, 0);
        _host.RunFrame();
        mouse["leftButton"] = 0;
        _host.RunFrame();
    }

    public void Dispose()
    {
        _host.Dispose();
        _log.Dispose();
    }

    static LevelData Level(int id) => new()
    {
        ID = id, LevelName = $"Level {id}", LevelCode = $"{id + 1}", Theme = Theme.Forest, NumberOfSecretCollectibles = 3, IsBonusLevel = id >= 1000,
    };
}
