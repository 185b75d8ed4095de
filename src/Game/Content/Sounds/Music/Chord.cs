namespace Brackenride;

/// <summary>A chord by its name: its tones as places in the octave, and the tone in the bass.</summary>
public sealed record Chord(string Name, int[] Tones, int Bass)
{
    static readonly Dictionary<string, int[]> Kinds = new()
    {
        [""] = [0, 4, 7], ["m"] = [0, 3, 7], ["7"] = [0, 4, 7, 10], ["m7"] = [0, 3, 7, 10], ["maj7"] = [0, 4, 7, 11], ["6"] = [0, 4, 7, 9],
        ["sus4"] = [0, 5, 7], ["sus2"] = [0, 2, 7], ["7sus4"] = [0, 5, 7, 10], ["add9"] = [0, 2, 4, 7],
        ["m9"] = [0, 2, 3, 10], ["maj9"] = [2, 4, 7, 11], ["madd9"] = [0, 2, 3, 7],
    };

    public static Chord Of(string name)
    {
        var parts = name.Split('/');
        var letters = parts[0].Length > 1 && parts[0][1] is '#' or 'b' ? 2 : 1;
        var root = NotePitch.Class(parts[0][..letters]);
        var tones = Kinds[parts[0][letters..]].Select(t => (root + t) % 12).ToArray();
        return new(name, tones, parts.Length > 1 ? NotePitch.Class(parts[1]) : root);
    }
}
