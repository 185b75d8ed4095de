/*
 * Opens RaceLink over a HeadlessHost on a folder, and lets tests ask questions and wait for the
 * answer. RaceLink's state is static, so one instance must be disposed before the next is made.
 */
using System.Diagnostics;

namespace Brackenride.Tests;

/// <summary>As much of a game as it takes to talk to the race service.</summary>
sealed class LinkedGame : IDisposable
{
    readonly HeadlessHost _host;

    public LinkedGame(string folder, Uri? server = null)
    {
        _host = new HeadlessHost(folder);
        new SceneObject("data").AddComponent<LocalDataManager>();
        // Has to be set before Open; null means that the game answers itself.
        RaceLink.Server = server;
        RaceLink.Open();
    }

    public static OrderedDictionary<string, object?> Fields(params ReadOnlySpan<(string Name, object? Value)> fields)
    {
        var all = RaceLink.BaseFields;
        foreach (var (name, value) in fields) all[name] = value;
        return all;
    }

    public void RunFrames(int count) => _host.RunFrames(count);

    /// <returns>Null when the service says no, or nothing.</returns>
    public string? Ask(string function, params ReadOnlySpan<(string Name, object? Value)> fields)
    {
        var (answers, errors) = (new List<string>(), new List<RaceError>());
        RaceLink.Ask(function, Fields(fields), answers.Add, errors.Add);
        RunFrames(5);
        // Exactly one of the two callbacks must have come within the five frames, so silence and a
        // double answer both fail.
        Assert.Equal(1, answers.Count + errors.Count);
        return answers.FirstOrDefault();
    }

    /// <summary>For what happens beside the game.</summary>
    public void WaitUntil(Func<bool> condition)
    {
        // Waits in real time and runs no frames, unless the condition does.
        for (var clock = Stopwatch.StartNew(); !condition(); Thread.Sleep(20)) Assert.True(clock.Elapsed.TotalSeconds < 10);
    }

    public void Dispose()
    {
        _host.Dispose();
        RaceLink.Server = null;
    }
}
