using System.Globalization;

namespace Brackenride.Tests;

/// <summary>The whole game with somebody to race. Rides are cut short: the player is at the goal when the test says so, before or after his opponent.</summary>
sealed class TestRaces : IDisposable
{
    readonly TestMenu _game;
    DateTime _now;

    /// <param name="folder">Where the player's data lies; a fresh one when it isn't said.</param>
    public TestRaces(string now, string? folder = null)
    {
        _game = folder is null ? new TestMenu() : TestMenu.Open(folder);
        SetClock(now);
        Clock.Use(() => _now);
        LevelDataManager.Instance.UnlockAllLevels();
    }

    public MainMenuUI Menu => _game.Menu;

    public IReadOnlyList<string> Errors => _game.Errors;

    public static PVPUI Versus => PVPUI.Instance!;

    public void SetClock(string time) => _now = DateTime.Parse(time, CultureInfo.InvariantCulture);

    public void RunFrames(int count) => _game.RunFrames(count);

    public void RunUntil(Func<bool> condition, float seconds, [System.Runtime.CompilerServices.CallerArgumentExpression(nameof(condition))] string wanted = "") => _game.RunUntil(condition, seconds, wanted);

    public void Press(GenericButton button)
    {
        Assert.True(button.IsActiveAndEnabled && button.IsInteractable, $"Nobody can press {button.SceneObject.Name}.");
        button.Click();
        RunFrames(2);
    }

    /// <summary>Says yes to the window that opens, or takes what is in it.</summary>
    /// <param name="way">The key that leads there first, where another answer is selected.</param>
    public void Answer(string? way = null)
    {
        RunUntil(static () => PopupController.HasWindow, seconds: 2);
        RunFrames(30);
        if (way is not null) _game.Press(way);
        _game.Press("enter");
        RunFrames(30);
    }

    /// <summary>From the start of the race to the page after it.</summary>
    public void Finish(bool wins)
    {
        var run = LevelController.Instance;
        RunUntil(() => run.IsGameRunning && run.Ghost is not null, seconds: 20);
        if (wins) RunFrames(20);
        // He may be one of those who come with the game.
        else RunUntil(() => run.Ghost!.IsFinished, seconds: 90);
        run.SetGoalReached();
        Assert.Equal(wins ? GameResult.Victory : GameResult.Defeat, run.GameResult);
        RunFrames(5);
        InGameUIController.Instance!.GetUI<InGameUI_PVPGameEnd>()!.continueButton.Click();
        RunFrames(5);
    }

    public void Dispose() => _game.Dispose();
}
