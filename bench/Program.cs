using System.Globalization;
using Brackenride.Bench;
using Brackenride.Engine;

Log.Written += static entry => { if (entry.Level != LogLevel.Info) Console.WriteLine($"[{entry.Level}] {entry.Text}"); };

if (args is ["pictures", var folder, var level, var quality, .. var seconds])
{
    Pictures.Save(folder, int.Parse(level, CultureInfo.InvariantCulture), Enum.Parse<PictureQuality>(quality, ignoreCase: true),
        seconds.Select(s => float.Parse(s, CultureInfo.InvariantCulture)));
    return;
}

if (args is ["frames", var ridden, var shown, var length])
{
    FrameRate.Measure(int.Parse(ridden, CultureInfo.InvariantCulture), Enum.Parse<PictureQuality>(shown, ignoreCase: true), float.Parse(length, CultureInfo.InvariantCulture));
    return;
}

SaveFileBench.Run();
PhysicsBench.Run();
RideBench.Run();
LevelBench.Run();
