/*
 * Builds a 36-bar Song in Make from chord and melody strings, with small functions that turn notes
 * and hits into samples. The arrangement grows by part name: piano first, then guitar, bass and
 * hat at intro, whistle, vibraphone and drums at theme, shaker at variation and strings at middle.
 * The whistle has the tune except in middle, where the vibraphone takes over.
 */
namespace Brackenride;

/// <summary>The garage and the menus: an easy groove in D major with a whistled tune. Intro 4, theme 8, variation 8, middle part 8, theme again 8.</summary>
public static class MenuMusic
{
    /// <summary>
    /// The two differ only in their second bar. Intro ends on A7sus4, as Middle does, and both lead
    /// into a verse that opens on Dmaj9.
    /// </summary>
    const string Alone = "Dmaj9 | Gmaj7", Intro = "Dmaj9 | A7sus4";
    const string Verse = "Dmaj9 | Bm7 | Gmaj7 | A7sus4 | Dmaj9 | F#m7 | Gmaj7 | A7sus4 A7";
    const string Middle = "Em9 | A7 | F#m7 | Bm7 | Em9 | A7 | Gmaj7 | A7sus4";

    /// <summary>
    /// Each bar adds up to 16 steps. Make raises this and Variation by 12, an octave, so the first
    /// A4 is whistled as A5.
    /// </summary>
    const string Theme = """
        -:2 A4:2 D5:2 E5:2 F#5:6 E5:2 | D5:4 B4:2 D5:6 -:4 | -:2 B4:2 D5:2 E5:2 F#5:4 G5:2 F#5:2 | E5:10 -:6 |
        -:2 A4:2 D5:2 E5:2 F#5:6 A5:2 | A5:4 F#5:2 E5:6 C#5:4 | D5:4 E5:2 F#5:4 D5:2 B4:4 | D5:4 E5:4 C#5:4 -:4
        """;

    const string Variation = """
        -:2 A4:2 D5:2 E5:2 F#5:4 G5:2 F#5:2 | D5:4 B4:2 D5:4 F#5:2 D5:4 | -:2 B4:2 D5:2 E5:2 F#5:2 A5:2 G5:2 F#5:2 | E5:6 D5:2 E5:4 -:4 |
        -:2 D5:2 E5:2 F#5:2 A5:6 B5:2 | A5:4 F#5:2 E5:6 C#5:4 | B4:2 D5:2 E5:2 F#5:4 E5:2 D5:4 | E5:4 D5:4 C#5:4 -:4
        """;

    const string Talk = """
        G5:6 F#5:2 E5:4 G5:4 | F#5:2 E5:6 -:4 A4:4 | A5:6 F#5:2 E5:4 C#5:4 | D5:12 -:4 |
        G5:6 F#5:2 E5:4 G5:4 | B5:6 A5:2 E5:8 | F#5:4 D5:2 B4:6 D5:4 | E5:12 -:4
        """;

    public static Song Make()
    {
        // Selectors such as intro..return depend on this order. A part inserted between the two
        // ends is taken in as well.
        var song = new Song(96, swing: 0.24, new("alone", Alone, 1), new("intro", Intro, 1), new("theme", Verse, -0.8),
            new("variation", Verse, -0.4), new("middle", Middle, 0.5), new("return", Verse))
        {
            RoomDecay = 1.3, RoomSize = 0.8, MakesRoom = false, Air = 7,
        };
        // Both voicings come from the song's chords, so the Song must exist first. The vibraphone
        // and the strings share high.
        var (keys, high) = (song.Harmony.Voices(4, NotePitch.Of("F#3"), NotePitch.Of("D5")), song.Harmony.Voices(3, NotePitch.Of("E4"), NotePitch.Of("D6")));

        // Two Melody calls, each with its own 12, are joined into one list so that a single Solo
        // and Whistle play both tunes.
        song.Add("whistle", -23.5, 0.25, t => new Solo { Glide = 0.05, Vibrato = 0.2 }.Play(t, song, new Whistle(5),
            [.. song.Melody("theme return", Theme, 12), .. song.Melody("variation", Variation, 12)]).Echo(song, 6, 0.18, 2), stereo: true);
        // The two layers use different parts, so Talk never meets the arpeggio. The arpeggio
        // sounds only on steps 12 and 14, which fall in the whistle's rests in bars 2, 4 and 8 of
        // Theme.
        song.Add("vibraphone", -25, 0.25, t => t
            .Notes(song, song.Melody("middle", Talk), Vibes, 0.2, 10)
            .Notes(song, song.Arpeggio("theme variation return", high, "............2.1."), Vibes, 0.45, 11), stereo: true);
        song.Add("piano", -26, 0.15, t => t
            .Notes(song, song.Chords("alone..variation return", keys, "x.....o...x..-.."), Keys, seed: 20)
            .Notes(song, song.Chords("middle", keys, "x...o.-...xo..-."), Keys, seed: 21), pan: -0.25);
        song.Add("guitar", -28, 0.12, t => t
            .Strum(song, "intro..variation return", "..x.U..x..x.U.xx", 30).Strum(song, "middle", "D..xU.xUx.D.x.U.", 31).Wood(), pan: 0.6);
        song.Add("bass", -24, 0, t => t
            .Notes(song, song.BassLine("intro..variation return", "R.....R.-.5.8.n.", 28), BassGuitar.Play, seed: 40)
            .Notes(song, song.BassLine("middle", "R..R..5.R...8.n.", 28), BassGuitar.Play, seed: 41));
        // Pad gets pitch, length and seed but not the note's force, so a louder chord would not
        // change it.
        song.Add("strings", -31, 0.35,
            t => t.Notes(song, song.Held("middle return", high), (n, s, seed) => Synth.Pad(n.Pitch, s, 1500, seed, 0.7, 1), seed: 50));

        song.Add("kick", -25.5, 0.02,
            t => t.Beat(song, "theme variation return", "x.....g.o....... x.....g.o.g...o.", Kick).Beat(song, "middle", "x..o....x.o.....", Kick));
        song.Add("snare", -29.5, 0.15, t => t
            .Beat(song, "theme variation", "....o..g.g..o..g ....o..g..g.o.g.", Snare).Beat(song, "middle", "....o..g.g..x..g", Snare)
            .Beat(song, "return", "....o..g.g..o..g > ....o..g.goo.oxo", Snare));
        song.Add("hat", -38, 0.05, t => t.Beat(song, "intro..return", "x.o.x.ogx.o.x.og", (f, s) => Drums.Hat(f, 0.05, s)), pan: 0.3);
        song.Add("shaker", -38, 0.08, t => t.Beat(song, "variation..return", "oggxoggxoggxoggx", Drums.Shaker), pan: -0.45);
        return song;
    }

    static float[] Vibes(Note note, double seconds, uint seed) => Mallets.Vibraphone(note.Pitch, note.Force);
    /// <summary>
    /// Force is cut by a tenth: 0.8 is played as 0.72.
    /// </summary>
    static float[] Keys(Note note, double seconds, uint seed) => ElectricPiano.Play(note.Pitch, seconds, note.Force * 0.9);
    static float[] Kick(double force, uint seed) => Drums.Kick(force, 50, seed);
    static float[] Snare(double force, uint seed) => Drums.Snare(force, seed, 178, 0.15);
}
