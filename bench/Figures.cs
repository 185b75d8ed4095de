using System.Globalization;

namespace Brackenride.Bench;

/// <summary>How all benchmarks sum up and print what they measured.</summary>
static class Figures
{
    public static double Median(IReadOnlyCollection<double> values) => values.Order().ElementAt(values.Count / 2);

    /// <summary>With a point before the decimals on every machine, so that runs can be compared.</summary>
    public static void Print(FormattableString line) => Console.WriteLine(line.ToString(CultureInfo.InvariantCulture));
}
