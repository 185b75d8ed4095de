namespace Brackenride;

/// <summary>The chords of a piece, one or two a bar, and how their voices move.</summary>
public sealed class Harmony
{
    readonly Chord[] _halves;

    /// <summary>"D | Bm7 | G A": bars are parted by lines.</summary>
    public Harmony(string text) => _halves =
    [
        .. text.Split('|', StringSplitOptions.TrimEntries).SelectMany(bar =>
        {
            var names = bar.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            return new[] { Chord.Of(names[0]), Chord.Of(names[^1]) };
        }),
    ];

    public int Bars => _halves.Length / 2;

    public Chord At(double step) => _halves[(int)(step / 8) % _halves.Length];

    /// <summary>Every chord with its start and length in sixteenths.</summary>
    public IEnumerable<(double At, double Length, Chord Chord)> Changes()
    {
        for (var bar = 0; bar < Bars; bar++)
        {
            var (first, second) = (_halves[bar * 2], _halves[bar * 2 + 1]);
            yield return (bar * 16, first.Name == second.Name ? 16 : 8, first);
            if (first.Name != second.Name) yield return (bar * 16 + 8, 8, second);
        }
    }

    /// <summary>
    /// Sets each half bar's chord for a number of voices between two pitches, so that every voice goes to the nearest free tone.
    /// The second turn makes the last chord lead back to the first.
    /// </summary>
    public int[][] Voices(int count, int low, int high)
    {
        var result = new int[_halves.Length][];
        int[]? before = null;
        for (var turn = 0; turn < 2; turn++)
            foreach (var (at, length, chord) in Changes())
            {
                before = Settings(chord, count, low, high).MinBy(s => Cost(s, before, chord, (low + high) / 2.0))!;
                for (var half = 0; half < length / 8; half++) result[(int)at / 8 + half] = before;
            }
        return result;
    }

    static IEnumerable<int[]> Settings(Chord chord, int count, int low, int high, int[]? begun = null)
    {
        begun ??= [];
        if (begun.Length == count) return [begun];
        var from = begun.Length == 0 ? low : begun[^1] + 2;
        return Enumerable.Range(from, Math.Max(0, high - from + 1)).Where(p => chord.Tones.Contains(p % 12))
            .SelectMany(p => Settings(chord, count, low, high, [.. begun, p]));
    }

    static double Cost(int[] setting, int[]? before, Chord chord, double middle)
    {
        var missing = chord.Tones.Count(t => setting.All(p => p % 12 != t)) * (setting.Length >= chord.Tones.Length ? 8 : 3);
        var cost = missing + Math.Abs(setting.Average() - middle) * 0.3;
        for (var i = 1; i < setting.Length; i++) cost += Math.Max(0, setting[i] - setting[i - 1] - 7) * 1.5;
        if (before is null) return cost;

        for (var i = 0; i < setting.Length; i++)
        {
            cost += Math.Abs(setting[i] - before[i]);
            for (var j = i + 1; j < setting.Length; j++)
            {
                var (apart, apartBefore) = (setting[j] - setting[i], before[j] - before[i]);
                if (apart == apartBefore && apart % 12 is 0 or 7 && setting[i] != before[i]) cost += 2.5;
            }
        }
        return cost;
    }
}
