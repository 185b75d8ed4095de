using System.Globalization;
using Brackenride.Engine;

namespace Brackenride.Bench;

/// <summary>Saves pictures of a scripted ride. Only the wanted frames are drawn.</summary>
static class Pictures
{
    public static void Save(string folder, int level, PictureQuality quality, IEnumerable<float> seconds)
    {
        Directory.CreateDirectory(folder);
        using var host = new WindowHost(new WindowOptions("Brackenride") { Quality = quality });
        LevelStart.Play(level, RiderStyle.Safe, () => host.Skip(1));
        var frames = 0;
        foreach (var second in seconds)
        {
            var wanted = (int)(second / Time.Step);
            // The first picture after a leap costs more than those of a ride do.
            host.Skip(wanted - frames - 1);
            host.RunFrame(Time.Step);
            frames = wanted;
            var path = Path.Combine(folder,
                string.Create(CultureInfo.InvariantCulture, $"level{level}-{quality.ToString().ToLowerInvariant()}-{second:0.0}s.png"));
            host.SaveScreenshot(path);
            Console.WriteLine($"{path}: {host.LastPicture.DrawCalls} draw calls, {host.LastPicture.Triangles} triangles");
        }
    }
}
