/*
 * Rides a level once to record it, restarts it with that recording as the opponent, and stops time
 * at each wanted second to save a picture. While time stands still, Measure runs twice, with the
 * opponent's renderers on and then off, and the difference is what he costs. GhostGameTime decides
 * when a second is reached.
 */
using System.Diagnostics;
using System.Globalization;
using Brackenride.Engine;

namespace Brackenride.Bench;

/// <summary>Saves pictures of a race against the ride that was recorded just before, and tells what the opponent adds to a frame.</summary>
static class Race
{
    /// <summary>Seconds that he is ahead.</summary>
    const float Lead = 0.25f;

    const int FramesToMeasure = 9;

    /// <param name="isOwnGhost">The player rides against himself, and sees a ghost in place of a bike.</param>
    public static void Save(string folder, int level, PictureQuality quality, bool isOwnGhost, float[] seconds)
    {
        Directory.CreateDirectory(folder);
        using var host = new WindowHost(new WindowOptions("Brackenride") { Quality = quality });
        LevelStart.Play(level, RiderStyle.Safe, () => host.Skip(1));
        var (run, drives) = (LevelController.Instance, TrackDataManager.Instance!);
        // In the test mode nobody records.
        drives.Enabled = true;
        while (run.GameState != GameState.GameOver && run.GhostGameTime < seconds.Max() + 2) host.Skip(1);
        var drive = drives.GetReplayForced();
        // Earlier times put him ahead: what was recorded at 10.00 s now happens at 9.75 s.
        for (var i = 0; i < drive.Data!.Length; i++) drive.Data[i].Time -= Lead;

        SceneController.Instance.RestartGame();
        while (run.PlayerBike is null || run.GameState == GameState.Null) host.Skip(1);
        if (!isOwnGhost) run.GameType = GameType.Ranked;
        drives.SetOpponentData(drive);
        // The race only goes forward, so the seconds should ascend: one smaller than the last is
        // pictured where the race already is.
        foreach (var second in seconds)
        {
            while (run.GhostGameTime < second) host.Skip(1);
            TimeScale.Set(typeof(Race), 0);
            var path = Path.Combine(folder, string.Create(CultureInfo.InvariantCulture,
                $"race{level}-{quality.ToString().ToLowerInvariant()}{(isOwnGhost ? "-own" : "")}-{second:0.0}s.png"));
            var with = Measure(host);
            host.SaveScreenshot(path);
            // Only parts that are on are taken, so that switching them back on doesn't show any
            // that were hidden before.
            var parts = Scenes.FindFirst<GhostBikeController>()!.SceneObject.GetComponentsInChildren<Renderer>().FindAll(static r => r.Enabled);
            foreach (var part in parts) part.Enabled = false;
            var without = Measure(host);
            foreach (var part in parts) part.Enabled = true;
            // Time has to run again, or the wait for the next second wouldn't end.
            TimeScale.Release(typeof(Race));
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
                $"{path}: {with.Calls} draw calls, {with.Triangles} triangles, {with.Milliseconds:0} ms; "
                    + $"without him {without.Calls}, {without.Triangles}, {without.Milliseconds:0} ms"));
        }
    }

    static (int Calls, int Triangles, double Milliseconds) Measure(WindowHost host)
    {
        host.RunFrame(Time.Step);
        var times = new double[FramesToMeasure];
        for (var i = 0; i < times.Length; i++)
        {
            var clock = Stopwatch.StartNew();
            host.RunFrame(Time.Step);
            times[i] = clock.Elapsed.TotalMilliseconds;
        }
        // The fastest of the nine frames counts, as other work on the machine can only make a
        // frame slower.
        Array.Sort(times);
        return (host.LastPicture.DrawCalls, host.LastPicture.Triangles, times[0]);
    }
}
