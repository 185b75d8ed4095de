namespace Brackenride;

/// <summary>Reads melodies and rhythms that are written as text, bar by bar.</summary>
public static class SheetMusic
{
    /// <summary>"F#5:4 -:2 A5:10 | ...": notes and rests with their length in sixteenths; each bar must add up to 16.</summary>
    public static Note[] Melody(string text, int fromBar = 0, int transpose = 0)
    {
        var notes = new List<Note>();
        var bars = text.Split('|', StringSplitOptions.TrimEntries);
        for (var bar = 0; bar < bars.Length; bar++)
        {
            var at = 0;
            foreach (var word in bars[bar].Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries))
            {
                var colon = word.IndexOf(':');
                var length = int.Parse(word[(colon + 1)..]);
                if (word[0] != '-')
                {
                    // A singer leans on strong beats and presses a little as the line climbs.
                    var pitch = NotePitch.Of(word[..colon]);
                    var force = (at % 8 == 0 ? 0.86 : at % 4 == 0 ? 0.78 : 0.70) + (pitch - 76) * 0.009;
                    notes.Add(new((fromBar + bar) * 16 + at, length, pitch + transpose, force));
                }
                at += length;
            }
            if (at != 16) throw new FormatException($"Bar {bar + 1} has {at} sixteenths: {bars[bar]}");
        }
        return [.. notes];
    }

    /// <summary>
    /// "x... o..x": a rhythm in sixteenths, spaces are free; returns every hit with its letter, repeated over the bars.
    /// What follows a ">" takes the place of the last bar.
    /// </summary>
    public static IEnumerable<(double At, char Hit)> Rhythm(string pattern, Passage bars)
    {
        var halves = pattern.Replace(" ", "").Split('>');
        if (halves.Any(h => h.Length == 0 || h.Length % 16 != 0)) throw new FormatException($"'{pattern}' doesn't fill its bars.");
        for (var i = 0; i < bars.Bars * 16; i++)
        {
            var hits = i < bars.Bars * 16 - 16 ? halves[0] : halves[^1];
            if (hits[i % hits.Length] is var hit and not '.') yield return (bars.Start + i, hit);
        }
    }
}
