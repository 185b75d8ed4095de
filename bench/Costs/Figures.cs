using System.Diagnostics;
using System.Globalization;

namespace Brackenride.Bench;

/// <summary>How all benchmarks sum up and print what they measured.</summary>
static class Figures
{
    public static double Median(IReadOnlyCollection<double> values) => values.Order().ElementAt(values.Count / 2);

    /// <summary>
    /// Milliseconds for which the game's own thread was at work, whatever else the machine did meanwhile. The clock where the system doesn't tell.
    /// </summary>
    public static double Work() => OperatingSystem.IsLinux()
        ? double.Parse(File.ReadAllText("/proc/thread-self/schedstat").Split(' ')[0], CultureInfo.InvariantCulture) / 1e6
        : Stopwatch.GetTimestamp() * 1e3 / Stopwatch.Frequency;
}
