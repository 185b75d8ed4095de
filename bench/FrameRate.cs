/*
 * Plays one level in a window and prints its figures in two parts. The first tells how much wall
 * time and processor time went by from the start of the process until the bike was there. The
 * second runs frames for the given seconds and sums up their times, work, garbage and memory; a
 * few frames in between keep the costs of the start out of it.
 */
using System.Diagnostics;
using Brackenride.Engine;

namespace Brackenride.Bench;

/// <summary>How long the game takes until one can ride, and how many pictures it shows in a second from then on: <c>frames LEVEL QUALITY SECONDS</c></summary>
static class FrameRate
{
    public static void Measure(int level, PictureQuality quality, float seconds)
    {
        using var host = new WindowHost(new WindowOptions("Brackenride") { Width = 960, Height = 540, Quality = quality });
        GameStart.PlayLevel(level, RiderStyle.Safe);
        while (LevelController.Instance?.PlayerBike is null) host.RunFrame();
        host.RunFrame();
        var process = Process.GetCurrentProcess();
        Console.WriteLine($"the bike is seen after {(DateTime.Now - process.StartTime).TotalSeconds:0.0} s and {process.TotalProcessorTime.TotalSeconds:0.0} s of work from all cores together");

        // Scenery is merged, and textures reach the card, in the first frames.
        for (var i = 0; i < 10; i++) host.RunFrame();
        var times = new List<double>();
        // Process keeps figures it has read, such as the memory held, until Refresh drops them.
        process.Refresh();
        var worked = process.TotalProcessorTime;
        var allocated = GC.GetAllocatedBytesForCurrentThread();
        var clock = Stopwatch.StartNew();
        while (clock.Elapsed.TotalSeconds < seconds)
        {
            var start = clock.Elapsed;
            host.RunFrame();
            times.Add((clock.Elapsed - start).TotalMilliseconds);
        }
        allocated = GC.GetAllocatedBytesForCurrentThread() - allocated;
        process.Refresh();
        worked = process.TotalProcessorTime - worked;
        times.Sort();
        // With 200 sorted times the indexes are 100 and 190, which leaves nine frames above the
        // second.
        Console.WriteLine($"{quality}: {times.Count / clock.Elapsed.TotalSeconds:0.0} frames a second; half of them within {times[times.Count / 2]:0} ms, all but one in twenty within {times[times.Count * 19 / 20]:0} ms");
        Console.WriteLine($"  a frame takes {worked.TotalMilliseconds / times.Count:0} ms of work from all cores together and leaves {allocated / times.Count} bytes of garbage; the game holds {process.WorkingSet64 / 1000000} MB");
    }
}
