namespace Brackenride;

/// <summary>Sea and beach: steel pans over a lazy guitar, in A with a flat seventh. Intro 4, theme 8, variation 8, middle part 8 with a twanging guitar, theme again 8.</summary>
public static class SeaMusic
{
    const string Intro = "A | G | D | A";
    const string Verse = "A | A | G | D | A | F#m7 | G D | A";
    const string Middle = "D | A | Bm7 | F#m7 | G | D | Em7 | A7sus4 A7";

    const string Theme = """
        E5:3 E5:3 C#5:2 E5:2 A5:4 -:2 | G5:3 E5:3 C#5:2 E5:6 -:2 | D5:3 D5:3 B4:2 D5:2 G5:4 -:2 | F#5:3 E5:3 D5:2 A4:6 -:2 |
        E5:3 E5:3 C#5:2 E5:2 A5:4 B5:2 | A5:3 F#5:3 E5:2 C#5:6 -:2 | B4:3 D5:3 G5:2 F#5:4 D5:4 | E5:6 C#5:2 A4:6 -:2
        """;

    const string Variation = """
        A4:2 C#5:2 E5:2 A5:2 G5:3 E5:3 C#5:2 | E5:3 G5:3 E5:2 C#5:6 -:2 | B4:2 D5:2 G5:2 B5:2 A5:3 G5:3 D5:2 | F#5:3 A5:3 F#5:2 D5:6 -:2 |
        A4:2 C#5:2 E5:2 A5:2 B5:3 A5:3 E5:2 | C#6:3 A5:3 F#5:2 E5:6 -:2 | D5:3 G5:3 B5:2 A5:3 F#5:3 D5:2 | E5:3 C#5:3 E5:2 A5:6 -:2
        """;

    const string Surf = """
        F#5:6 A5:2 F#5:4 D5:4 | E5:10 -:2 C#5:2 E5:2 | F#5:6 D5:2 B4:4 D5:4 | E5:6 C#5:2 A4:6 -:2 |
        G5:6 B5:2 A5:4 G5:4 | F#5:6 A5:2 D5:6 -:2 | B4:4 E5:4 G5:4 F#5:4 | E5:6 D5:2 C#5:6 -:2
        """;

    public static Song Make()
    {
        var harmony = new Harmony(string.Join(" | ", Intro, Verse, Verse, Middle, Verse));
        var (wide, high) = (harmony.Voices(4, NotePitch.Of("A3"), NotePitch.Of("F#5")), harmony.Voices(3, NotePitch.Of("E4"), NotePitch.Of("C#6")));
        var song = new Song(118, harmony.Bars, swing: 0.12)
        {
            RoomDecay = 1.5, RoomSize = 0.9, RoomBright = 6500, Air = 4,
            Dynamics = [(0, 0), (4, -1), (12, -0.5), (20, 0), (28, 0.5)],
        };

        song.Add("pans", -22, 0.22, t => t
            .Notes(song, SheetMusic.Melody(Theme, 4), Pan, 0, 10).Notes(song, SheetMusic.Melody(Variation, 12), Pan, 0, 11).Notes(song, SheetMusic.Melody(Theme, 28), Pan, 0, 12)
            .Echo(song, 6, 0.2, 2));
        song.Add("second pans", -29, 0.25, t => t
            .Notes(song, Musicians.Arpeggio(high, "..0..1..2..1..0.", 0, 4), Pan, -0.45, 13).Notes(song, Musicians.Arpeggio(high, "..2.....1..2..0.", 12, 8), Pan, -0.45, 14)
            .Notes(song, SheetMusic.Melody(Theme, 28, -12), Pan, -0.45, 15));
        song.Add("surf guitar", -23, 0.3, t => t.Notes(song, SheetMusic.Melody(Surf, 20), Twang, 0, 20).Amplify(1.3).Echo(song, 3, 0.34, 3));
        song.Add("marimba", -29, 0.15, t => t
            .Notes(song, Musicians.Arpeggio(wide, "0..1..2.3..2..1.", 4, 16), Wood, 0.4, 30).Notes(song, Musicians.Arpeggio(wide, "0.2.1.3.0.2.1.3.", 20, 16), Wood, 0.4, 31));

        song.Add("guitar left", -26, 0.1, t => t
            .Strum(song, harmony, "D..U..D.....U.u.", 0, 4, -0.7, 40).Strum(song, harmony, "D..U.xU.x..U.xU.", 4, 32, -0.7, 41).Wood());
        song.Add("guitar right", -28, 0.1, t => t.Strum(song, harmony, "..d...d...d...du", 12, 24, 0.7, 42).Wood());
        song.Add("bass", -24.5, 0, t => t
            .Notes(song, Musicians.BassLine(harmony, "R..5..8.-.8.5.n.", 2, 18, 28), BassGuitar.Play, seed: 50)
            .Notes(song, Musicians.BassLine(harmony, "R.....R.R...5.n.", 20, 8, 28), BassGuitar.Play, seed: 51)
            .Notes(song, Musicians.BassLine(harmony, "R..5..8.-.8.5.n.", 28, 8, 28), BassGuitar.Play, seed: 52));

        song.Add("kick", -24, 0.02, t => t.Beat(song, "x...o...x...o...", 4, 16, Kick).Beat(song, "x.....x.x.......", 20, 8, Kick).Beat(song, "x...o...x...o..o", 28, 8, Kick));
        song.Add("snare", -28, 0.15, t => t
            .Beat(song, "...o..x....o..x.", 4, 15, Snare).Beat(song, "...o..x.o.oxo.xx", 19, 1, Snare).Beat(song, "....x..g.g..x...", 20, 7, Snare).Beat(song, "....x..g.oo.oxox", 27, 1, Snare)
            .Beat(song, "...o..x....o..xg", 28, 8, Snare));
        song.Add("shaker", -36, 0.08, t => t.Beat(song, "o.xgo.xgo.xgo.xg", 0, 36, Drums.Shaker, -0.4));
        song.Add("cymbals", -36, 0.05, t => t.Beat(song, "..x...x...x...x.", 12, 24, (f, s) => Drums.Hat(f, 0.09, s), 0.3));
        song.Add("crash", -34, 0.1, t =>
        {
            foreach (var bar in new[] { 4, 20, 28 }) t.Lay(song.Time(bar * 16), Drums.Crash((uint)(60 + bar)), 1, -0.3);
        });
        return song;
    }

    static float[] Pan(Note note, double seconds, uint seed) => Mallets.SteelPan(note.Pitch, note.Force);
    static float[] Wood(Note note, double seconds, uint seed) => Mallets.Marimba(note.Pitch, note.Force);
    static float[] Kick(double force, uint seed) => Drums.Kick(force, 52, seed);
    static float[] Snare(double force, uint seed) => Drums.Snare(force, seed, 205, 0.14);

    /// <summary>The arm on the bridge lets long notes dip and sing.</summary>
    static float[] Twang(Note note, double seconds, uint seed) =>
        new PluckedString { Sustain = 5, Shine = 1.3, Place = 0.1, Softness = 0.08, Shimmer = 2 }.Play(note.Pitch, seconds - 0.03, note.Force, seed,
            t => 0.25 * Math.Clamp((t - 0.2) / 0.3, 0, 1) * Math.Sin(Math.Tau * 4.8 * t) - 0.4 * Math.Exp(-t / 0.03));
}
