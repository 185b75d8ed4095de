namespace Brackenride;

/// <summary>The old town: a street dance with accordion and mandolin, in E with a bright sixth. Intro 4, theme 8, variation 8, middle part 8, theme again 8 for everybody.</summary>
public static class TownMusic
{
    const string Intro = "Em7 | A | Em7 | D";
    const string Verse = "Em7 | A | Em7 | D | G | D | Em7 A | Em7";
    const string Middle = "Bm7 | Em7 | Bm7 | Em7 | G | A | Bm7 | D";

    const string Theme = """
        E5:2 F#5:2 G5:2 E5:2 B5:4 G5:2 F#5:2 | E5:2 C#5:2 E5:2 A5:2 G5:4 F#5:4 | E5:2 F#5:2 G5:2 A5:2 B5:4 E5:4 | D5:2 F#5:2 A5:2 F#5:2 D5:6 -:2 |
        B5:3 A5:1 G5:2 A5:2 B5:4 D6:4 | A5:3 G5:1 F#5:2 G5:2 A5:4 F#5:4 | G5:2 F#5:2 E5:2 G5:2 C#5:2 E5:2 A5:2 G5:2 | E5:4 B4:2 D5:2 E5:6 -:2
        """;

    const string Variation = """
        E5:1 E5:1 F#5:1 F#5:1 G5:2 E5:2 B5:3 A5:1 G5:2 F#5:2 | E5:2 A5:2 C#6:2 A5:2 G5:3 F#5:1 E5:4 | G5:1 G5:1 A5:1 A5:1 B5:2 G5:2 E5:3 F#5:1 G5:2 B5:2 | A5:2 F#5:2 D5:2 F#5:2 A5:6 -:2 |
        D6:3 C#6:1 B5:2 A5:2 G5:4 B5:4 | A5:3 B5:1 A5:2 G5:2 F#5:4 D5:4 | E5:2 G5:2 B5:2 G5:2 A5:2 E5:2 C#5:2 E5:2 | E5:6 D5:2 E5:6 -:2
        """;

    const string Square = """
        F#5:6 D5:2 B4:4 D5:4 | E5:6 G5:2 B5:8 | A5:6 F#5:2 D5:4 F#5:4 | G5:6 F#5:2 E5:8 |
        B5:6 A5:2 G5:4 D5:4 | C#6:6 B5:2 A5:4 E5:4 | D6:4 B5:4 F#5:4 A5:4 | A5:4 F#5:4 D5:6 -:2
        """;

    public static Song Make()
    {
        var harmony = new Harmony(string.Join(" | ", Intro, Verse, Verse, Middle, Verse));
        var (hand, high) = (harmony.Voices(3, NotePitch.Of("G3"), NotePitch.Of("E5")), harmony.Voices(3, NotePitch.Of("B4"), NotePitch.Of("B5")));
        var song = new Song(116, harmony.Bars, swing: 0.08)
        {
            RoomDecay = 1.4, RoomSize = 0.85, Air = 3,
            Dynamics = [(0, 0), (4, -0.8), (12, -0.5), (20, -0.5), (28, 0.8)],
        };

        song.Add("accordion", -22, 0.2, t => new Solo { Glide = 0.012, Attack = 0.02, Release = 0.05, Vibrato = 0.08 }.Play(t, song, new Accordion(),
            [.. SheetMusic.Melody(Theme, 4), .. SheetMusic.Melody(Square, 20), .. SheetMusic.Melody(Theme, 28)]));
        song.Add("mandolin", -22, 0.2, t => t.Notes(song, SheetMusic.Melody(Variation, 12), Mandolin, 0.15, 10));
        song.Add("high mandolin", -27, 0.2, t => t.Notes(song, SheetMusic.Melody(Theme, 28, 12), Mandolin, 0.35, 11));
        song.Add("left hand", -30, 0.15, t => t
            .Notes(song, Musicians.Chords(hand, "..x.-.x.-.x.-.x.", 0, 20), Accordion.Play, -0.3, 20).Notes(song, Musicians.Held(hand, 20, 8), Accordion.Play, -0.3, 21)
            .Notes(song, Musicians.Chords(hand, "..x.-.x.-.x.-.x.", 28, 8), Accordion.Play, -0.3, 22));
        song.Add("second mandolin", -29, 0.2, t => t.Notes(song, Musicians.Arpeggio(high, "0.1.2.1.0.1.2.1.", 20, 8), Mandolin, 0.5, 12));

        song.Add("guitar", -26, 0.1, t => t
            .Strum(song, harmony, "..D...D...D...D.", 4, 16, -0.65, 30).Strum(song, harmony, "D.....u.D...u.u.", 20, 8, -0.65, 31).Strum(song, harmony, "x.D.x.D.x.D.x.DU", 28, 8, -0.65, 32).Wood());
        song.Add("bass", -24, 0, t => t
            .Notes(song, Musicians.BassLine(harmony, "R...5...R...5...", 0, 20, 28), BassGuitar.Play, seed: 40)
            .Notes(song, Musicians.BassLine(harmony, "R.......5.....n.", 20, 8, 28), BassGuitar.Play, seed: 41)
            .Notes(song, Musicians.BassLine(harmony, "R...5...R...5.n.", 28, 8, 28), BassGuitar.Play, seed: 42));

        song.Add("boots", -25, 0.05, t => t.Beat(song, "x.......x.......", 2, 18, Boots).Beat(song, "x...............", 20, 8, Boots).Beat(song, "x...o...x...o...", 28, 8, Boots));
        song.Add("hands", -28.5, 0.2, t => t.Beat(song, "....x.......x...", 12, 8, Drums.Clap, 0.15).Beat(song, "....x.......x.x.", 28, 8, Drums.Clap, 0.15));
        song.Add("brushes", -32, 0.1, t => t.Beat(song, "g.o.g.o.g.o.g.og", 4, 32, Brush, -0.15));
        song.Add("tambourine", -35, 0.1, t => t.Beat(song, "o.x.o.x.o.x.o.xo", 4, 16, Drums.Tambourine, 0.45).Beat(song, "..x...x...x...x.", 20, 8, Drums.Tambourine, 0.45).Beat(song, "o.x.o.x.o.x.o.xo", 28, 8, Drums.Tambourine, 0.45));
        return song;
    }

    static float[] Boots(double force, uint seed) => Drums.Stomp(force);
    static float[] Brush(double force, uint seed) => Drums.Snare(force, seed, 190, 0.1).HighPass(350);

    /// <summary>Long notes are plucked again and again.</summary>
    static float[] Mandolin(Note note, double seconds, uint seed)
    {
        const double again = 0.075;
        var steel = new PluckedString { Sustain = 2.4, Shine = 0.7, Place = 0.15, Softness = 0.07, Shimmer = 5 };
        var tape = new Tape(seconds + 0.1);
        var times = seconds < 0.3 ? 1 : (int)(seconds / again);
        for (var i = 0; i < times; i++)
            tape.Lay(i * again, steel.Play(note.Pitch, times == 1 ? seconds : again + 0.03, note.Force * (i == 0 ? 1 : i % 2 == 0 ? 0.72 : 0.58), seed + (uint)i * 31), 1);
        return tape.Left;
    }
}
