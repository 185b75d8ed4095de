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

if (args is ["window", var shown, .. var ride])
{
    var numbers = Array.ConvertAll(ride, static text => int.Parse(text, CultureInfo.InvariantCulture));
    WindowBench.Measure(Enum.Parse<PictureQuality>(shown, ignoreCase: true), numbers.ElementAtOrDefault(0), ride.Length > 1 ? numbers[1] : 20, numbers.ElementAtOrDefault(2));
    return;
}

if (args is ["sound", var file, var heard, var length, .. var wishes])
{
    var part = wishes.FirstOrDefault("all");
    Recording.Save(file, int.Parse(heard, CultureInfo.InvariantCulture), float.Parse(length, CultureInfo.InvariantCulture), part, [.. wishes.Skip(1)]);
    return;
}

SaveFileBench.Run();
PhysicsBench.Run();
RideBench.Run();
LevelBench.Run();
