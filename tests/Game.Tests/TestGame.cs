using System.Runtime.CompilerServices;
using InputType = Brackenride.InputManager.InputType;

namespace Brackenride.Tests;

/// <summary>One level in the test mode: the whole game but for pictures and sound, ridden with keys.</summary>
sealed class TestGame : IDisposable
{
    const float LongestRide = 120;

    readonly HeadlessHost _host;
    readonly LogRecorder _log = new();

    TestGame(int level, RiderStyle? rider, string? folder = null)
    {
        _host = folder is null ? new HeadlessHost() : new HeadlessHost(folder);
        GameStart.PlayLevel(level, rider);
        RunUntil(() => Run?.PlayerBike is not null, seconds: 5);
    }

    /// <summary>Starts a level and waits until the bike stands at its start.</summary>
    /// <param name="folder">Where the player's data lies; a fresh one when it isn't said.</param>
    public static TestGame Level(int number, string? folder = null) => new(number, rider: null, folder);

    /// <summary>The same with the scripted rider in the saddle.</summary>
    public static TestGame RiddenLevel(int number, RiderStyle? rider = null) => new(number, rider ?? RiderStyle.Safe);

    public LevelController Run => LevelController.Instance;

    public BikeController Bike => Run.PlayerBike!;

    public LevelPath Path => LevelPath.Instance!;

    /// <summary>What the game has logged as wrong.</summary>
    public IReadOnlyList<string> Errors => _log.Errors;

    /// <summary>All that the game has logged, deaths and their causes included: tells why a test failed.</summary>
    public string Story => string.Join('\n', _log.Lines.Select(static l => l.Text));

    public void Hold(InputType input) => InputSystem.Keyboard![KeyOf(input)] = 1;

    public void Release(InputType input) => InputSystem.Keyboard![KeyOf(input)] = 0;

    public void Press(InputType input)
    {
        Hold(input);
        _host.RunFrame();
        Release(input);
        _host.RunFrame();
    }

    public void RunFor(float seconds) => _host.RunFrames((int)MathF.Round(seconds / Time.Step));

    /// <summary>Fails when the condition doesn't hold within that many seconds of game time.</summary>
    public void RunUntil(Func<bool> condition, float seconds, [CallerArgumentExpression(nameof(condition))] string wanted = "")
    {
        if (_host.RunUntil(condition, seconds)) return;
        var bike = Run?.PlayerBike;
        Assert.Fail($"Not within {seconds} s: {wanted}. The run is {Run?.GameState} at {Run?.GameTime:0.0} s, the bike at {bike?.Position:0.0}.\n{Story}");
    }

    /// <summary>For a level with the scripted rider. He stops in front of what he thinks nobody can ride.</summary>
    public void RideToGoal() => RunUntil(() => Run.GameState == GameState.GameOver, seconds: LongestRide);

    /// <summary>The same for a rider who may fail, or for one who needn't go on when he has done something.</summary>
    public bool TryRideToGoal(Func<bool>? isEnough = null) =>
        _host.RunUntil(() => Run.GameState == GameState.GameOver || isEnough?.Invoke() == true, LongestRide);

    public void Dispose()
    {
        _host.Dispose();
        _log.Dispose();
    }

    static string KeyOf(InputType input) => input switch
    {
        InputType.moveGas => "w",
        InputType.moveBrake => "s",
        InputType.rotateLeft => "a",
        InputType.rotateRight => "d",
        InputType.jump => "space",
        InputType.restart => "r",
        InputType.checkpoint => "c",
        InputType.pause => "escape",
        InputType.accept => "enter",
        _ => throw new ArgumentOutOfRangeException(nameof(input)),
    };
}
