/*
 * Starts a level in a window, reports how long that took, and then measures a ride of the given
 * length. Measure lets the first frames pass before it calls Ride, which gathers times, draw calls
 * and garbage frame by frame and prints them. With restarts asked for, it begins the level again
 * and again and prints Memory now and then, which shows whether memory grows.
 */
using System.Diagnostics;
using System.Globalization;
using Brackenride.Engine;

namespace Brackenride.Bench;

/// <summary>What a ride costs in the real window: how soon it can begin, memory, draw calls, triangles, and the time that frames take.</summary>
static class WindowBench
{
    // Scenery is merged, and textures reach the card, in the first frames.
    const int FramesToSettle = 10;
    const double LongFrame = 50;

    public static void Measure(PictureQuality quality, int level = 0, float seconds = 20, int restarts = 0)
    {
        using var host = new WindowHost(new WindowOptions("Brackenride") { Width = 960, Height = 540, Quality = quality });
        LevelStart.Play(level, RiderStyle.Safe, host.RunFrame);
        var process = Process.GetCurrentProcess();
        // Counted from the start of the process, so whatever ran in it before this call is
        // included.
        Console.WriteLine($"{quality}, level {level}: first picture of the ride after {(DateTime.Now - process.StartTime).TotalSeconds:0.0} s (at most 10, "
            + $"and 4 when textures are kept), {process.TotalProcessorTime.TotalSeconds:0.0} s of work from all cores together");
        for (var i = 0; i < FramesToSettle; i++) host.RunFrame();

        Ride(host, seconds);
        Console.WriteLine(
            $"  memory: {Memory()} (at most 600 MB{(Gpu.IsSoftware ? ", but here it holds the textures and meshes of the missing graphics card too" : "")})");
        if (restarts == 0) return;

        for (var i = 1; i <= restarts; i++)
        {
            SceneController.Instance.RestartGame();
            // At least one frame runs before the curtain is asked about.
            do host.RunFrame(); while (Curtain.IsDown);
            // About five reports: 20 restarts give one after every fourth, and fewer than five
            // give one after each, as the step can't fall below 1.
            if (i % Math.Max(1, restarts / 5) == 0) Console.WriteLine($"  after {i} restarts: {Memory()}");
        }
    }

    /// <summary>
    /// Needs a time above zero, since the figures at the end are taken from at least one frame.
    /// </summary>
    static void Ride(WindowHost host, float seconds)
    {
        var times = new List<double>();
        int mostCalls = 0, mostTriangles = 0, collections = GC.CollectionCount(0);
        var process = Process.GetCurrentProcess();
        var worked = process.TotalProcessorTime;
        // Counts this thread only, whereas the processor time above covers all of them.
        var allocated = GC.GetAllocatedBytesForCurrentThread();
        var clock = Stopwatch.StartNew();
        while (clock.Elapsed.TotalSeconds < seconds)
        {
            var start = clock.Elapsed;
            host.RunFrame();
            times.Add((clock.Elapsed - start).TotalMilliseconds);
            mostCalls = Math.Max(mostCalls, host.LastPicture.DrawCalls);
            mostTriangles = Math.Max(mostTriangles, host.LastPicture.Triangles);
        }
        allocated = GC.GetAllocatedBytesForCurrentThread() - allocated;
        // A Process keeps the values it has read; without this the second reading could repeat the
        // first.
        process.Refresh();
        worked = process.TotalProcessorTime - worked;
        var rate = times.Count / clock.Elapsed.TotalSeconds;
        // The places below rely on this order: of 400 frames, index 200 is the middle and index
        // 380 has 19 of 20 before it.
        times.Sort();
        Console.WriteLine($"  {rate:0.0} frames a second (at least 15 at low quality); half within {times[times.Count / 2]:0} ms, "
            + $"19 of 20 within {times[times.Count * 19 / 20]:0} ms, the longest {times[^1]:0} ms, "
            + $"{times.Count(t => t > LongFrame)} of {times.Count} over {LongFrame:0} ms");
        // Work is summed over the cores, so it can exceed the time a frame took. Collections of
        // older generations are in the count too, as each includes the youngest.
        Console.WriteLine($"  {worked.TotalMilliseconds / times.Count:0} ms of work a frame from all cores together, "
            + $"{allocated / times.Count} bytes of garbage a frame; {GC.CollectionCount(0) - collections} garbage collections");
        Console.WriteLine($"  at most {mostCalls} draw calls and {mostTriangles} triangles a frame (at most 500 and 600000)");
    }

    static string Memory()
    {
        // Tells the state at the last collection, while the other two figures are of this moment.
        // No collection is forced, so objects in use include dead ones not yet cleared.
        var heap = GC.GetGCMemoryInfo();
        return string.Create(CultureInfo.InvariantCulture,
            $"{Environment.WorkingSet / 1e6:0} MB in all, {heap.TotalCommittedBytes / 1e6:0} MB of it for managed objects, "
                + $"{GC.GetTotalMemory(forceFullCollection: false) / 1e6:0} MB in use");
    }
}
