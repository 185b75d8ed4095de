/*
 * Writes a large save file into a temporary folder, then loads and saves it in each round with a
 * new host. Adding the LocalDataManager counts as the load, and the frame after a change to its
 * data as the save. The first round is printed by itself, since it also pays for compiling.
 */
using System.Diagnostics;
using System.Globalization;
using Brackenride.Engine;
using static Brackenride.Bench.Figures;

namespace Brackenride.Bench;

/// <summary>How long a player waits for a save file of 10,000 entries.</summary>
static class SaveFileBench
{
    const int Entries = 10_000;
    const int Rounds = 15;

    public static void Run()
    {
        var folder = Directory.CreateTempSubdirectory("bench").FullName;
        try
        {
            var keys = Enumerable.Range(0, Entries).Select(i => "entry" + i.ToString(CultureInfo.InvariantCulture)).ToArray();
            var values = keys.Select(k => $"{{\"name\":\"{k}\",\"items\":[1,2,3,4,5,6]}}").ToArray();
            // Joined as plain text, so FileName has to bring its own separator for the file to
            // land in the folder.
            File.WriteAllBytes(folder + LocalDataManager.FileName, TextTableFile.Encode("LocalDataManager+SerializableData", "bench", keys, values));

            var loads = new List<double>();
            var saves = new List<double>();
            for (var round = 0; round < Rounds; round++)
            {
                using var host = new HeadlessHost(folder);
                var holder = new SceneObject("data");
                var start = Stopwatch.GetTimestamp();
                var data = holder.AddComponent<LocalDataManager>();
                loads.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);

                // Another number each round, so that there's a change to save.
                data.Trophies = round;
                start = Stopwatch.GetTimestamp();
                host.RunFrame();
                saves.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            }
            // The medians take in the first round too; of 15 values it's the eighth smallest,
            // which one slow round hardly moves.
            Console.WriteLine($"save file, {Entries} entries: load {loads[0]:0.0} ms the first time, "
                + $"{Median(loads):0.0} ms after; save {saves[0]:0.0} ms, {Median(saves):0.0} ms after");
        }
        finally
        {
            // Runs after a failure as well; by then the round's host is already disposed.
            Directory.Delete(folder, recursive: true);
        }
    }
}
