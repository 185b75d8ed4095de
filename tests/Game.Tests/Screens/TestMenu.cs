using System.Runtime.CompilerServices;

namespace Brackenride.Tests;

/// <summary>The whole game but for pictures and sound, for a player who has been here before: he comes into the garage.</summary>
public sealed class TestMenu : IDisposable
{
    readonly HeadlessHost _host;
    readonly LogRecorder _log = new();

    public TestMenu() : this(folder: null, MainMenuState.Garage) { }

    TestMenu(string? folder, MainMenuState first)
    {
        _host = folder is null ? new HeadlessHost() : new HeadlessHost(folder);
        PlayerPrefsHelper.IsFirstStart = false;
        GameStart.Play();
        RunUntil(() => MainMenuUI.Instance?.GetCurrentState() == first && !Curtain.IsDown, seconds: 20);
    }

    /// <param name="folder">Where the player's data lies.</param>
    /// <param name="first">Where the player finds himself.</param>
    public static TestMenu Open(string folder, MainMenuState first = MainMenuState.Garage) => new(folder, first);

    public MainMenuUI Menu => MainMenuUI.Instance!;

    public IReadOnlyList<string> Errors => _log.Errors;

    public void RunFrames(int count) => _host.RunFrames(count);

    /// <summary>Fails when the condition doesn't hold within that many seconds of game time.</summary>
    public void RunUntil(Func<bool> condition, float seconds, [CallerArgumentExpression(nameof(condition))] string wanted = "") =>
        Assert.True(_host.RunUntil(condition, seconds), $"Not within {seconds} s: {wanted}.\n{string.Join('\n', _log.Lines.Select(static l => l.Text))}");

    /// <summary>Presses and lets go.</summary>
    public void Press(string key)
    {
        InputSystem.Keyboard![key] = 1;
        RunFrames(1);
        InputSystem.Keyboard[key] = 0;
        RunFrames(1);
    }

    public void Dispose()
    {
        _host.Dispose();
        _log.Dispose();
    }
}
