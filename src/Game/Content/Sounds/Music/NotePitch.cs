namespace Brackenride;

/// <summary>Names of notes ("F#5", "Bb3") as numbers in half tones (A4 is 69) and as frequencies.</summary>
public static class NotePitch
{
    public static int Of(string name)
    {
        var (letter, octave) = Split(name);
        return letter + 12 * (octave + 1);
    }

    public static double Hz(double halfTones) => 440 * Math.Pow(2, (halfTones - 69) / 12);

    public static double Hz(string name) => Hz(Of(name));

    /// <summary>The place of a note within the octave, C being 0.</summary>
    public static int Class(string letter) => Split(letter + "0").Letter;

    static (int Letter, int Octave) Split(string name)
    {
        var tone = "C D EF G A B".IndexOf(name[0]);
        if (tone < 0) throw new FormatException($"'{name}' is no note.");
        var rest = name[1..];
        if (rest.StartsWith('#')) (tone, rest) = (tone + 1, rest[1..]);
        else if (rest.StartsWith('b')) (tone, rest) = (tone - 1, rest[1..]);
        return (tone, int.Parse(rest));
    }
}
