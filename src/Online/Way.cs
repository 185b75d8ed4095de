using System.Globalization;

namespace Brackenride.Online;

/// <summary>
/// Where a rider was when, and what he pressed, as it stands in a drive:
/// lists of whole numbers with "_" between them, the first in full, the others as differences.
/// A zero may be left out.
/// </summary>
/// <param name="T">Milliseconds.</param>
/// <param name="Y">Centimetres.</param>
/// <param name="Z">Ten-thousandths of the level.</param>
/// <param name="A">Tenths of a degree.</param>
/// <param name="I">A letter each.</param>
sealed record Way(string? T, string? Y, string? Z, string? A, string? I)
{
    const int SamplesPerCorrection = 100;
    const string Inputs = "abcdefghijklmnopqrstuvwxyzABCDEF";

    /// <summary>Milliseconds, millimetres above or below zero, and hundred-thousandths of the level, that no rider gets to.</summary>
    const long Latest = 6_000_000, Highest = 10_000_000, Farthest = 200_000;

    /// <summary>Why nobody can ride there; null when he can.</summary>
    /// <param name="falls">When the rider fell, was back, fell again, and so on.</param>
    /// <param name="corrections">The full place of each hundredth sample.</param>
    public string? FindFault(string? falls, string? corrections)
    {
        var (times, heights, ways, turns, inputs) = (Numbers(T), Numbers(Y), Numbers(Z), Numbers(A), (I ?? "").Split('_'));
        if (times.Length < 2) return "it has no way";
        if (Math.Min(Math.Min(heights.Length, ways.Length), Math.Min(turns.Length, inputs.Length)) < times.Length) return "a part of the way is missing";
        if (!Array.TrueForAll(inputs, static i => i.Length > 0 && Inputs.Contains(i[0]))) return "there is no such key";
        if (falls is { Length: > 0 } && !IsRising(Numbers(Packing.UnpackText(falls)))) return "its rider falls before he rides";

        var (exactHeights, exactWays) = ((int[])[], (int[])[]);
        if (corrections is { Length: > 0 })
        {
            var exact = Packing.Unpack<Corrections>(corrections);
            (exactHeights, exactWays) = (Numbers(exact.Y), Numbers(exact.Z));
            if (exactWays.Length < times.Length / SamplesPerCorrection || exactHeights.Length < exactWays.Length) return "corrections are missing";
        }

        var (time, height, way) = (0L, 0L, 0L);
        for (var i = 0; i < times.Length; i++)
        {
            (time, height, way) = (time + times[i], height + 10L * heights[i], way + 10L * ways[i]);
            var (correction, rest) = Math.DivRem(i, SamplesPerCorrection);
            if (exactWays.Length > 0 && rest == SamplesPerCorrection - 1) (height, way) = (exactHeights[correction], exactWays[correction]);
            if (times[i] < 0) return "its time runs backwards";
            if (time > Latest || Math.Abs(height) >= Highest || Math.Abs(way) >= Farthest) return "it leaves the world";
        }
        return time == times[0] ? "its time stands still" : null;
    }

    static bool IsRising(int[] numbers)
    {
        for (var i = 0; i < numbers.Length; i++)
            if (numbers[i] < (i == 0 ? 0 : numbers[i - 1])) return false;
        return true;
    }

    static int[] Numbers(string? list) => [.. (list ?? throw new FormatException()).Split('_').Select(Number)];

    static int Number(string text) =>
        text.Length == 0
            ? 0
            : int.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number) ? number : throw new FormatException();

    sealed record Corrections(string? Z, string? Y);
}
