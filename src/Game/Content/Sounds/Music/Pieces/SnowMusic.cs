namespace Brackenride;

/// <summary>Snow: bright and airy, in G major. Intro 4, theme 8, variation 8, middle part 8, break 4, theme again 8.</summary>
public static class SnowMusic
{
    const string Intro = "Gadd9 | Cmaj7 | Gadd9 | Cmaj7";
    const string Verse = "Gadd9 | D/F# | Em7 | Cmaj7 | G/B | Am7 | Cmaj7 | Dsus4 D";
    const string Middle = "Em7 | Cmaj7 | G | D | Em7 | A7 | Cmaj7 | Dsus4 D";
    const string Break = "Cmaj7 | G/B | Am7 | Dsus4 D";

    const string Theme = """
        D5:6 G5:2 A5:4 B5:4 | A5:6 F#5:2 D5:8 | G5:6 E5:2 F#5:4 G5:4 | E5:12 -:4 |
        D5:6 G5:2 A5:4 B5:4 | C6:6 B5:2 A5:4 E5:4 | G5:6 E5:2 G5:4 A5:4 | G5:4 A5:4 F#5:6 -:2
        """;

    const string Variation = """
        D5:4 E5:2 G5:2 A5:2 B5:2 D6:4 | A5:6 G5:2 F#5:4 D5:4 | G5:4 F#5:2 E5:2 F#5:2 G5:2 B5:4 | E5:10 -:2 B4:2 D5:2 |
        G5:4 A5:2 B5:2 D6:4 B5:4 | C6:4 B5:2 C6:2 B5:2 A5:2 G5:4 | E5:4 G5:4 B5:4 A5:4 | G5:6 A5:2 F#5:6 -:2
        """;

    const string Higher = """
        B5:8 G5:4 E5:4 | G5:6 A5:2 G5:8 | B5:6 C6:2 D6:4 B5:4 | A5:12 -:4 |
        B5:8 G5:4 E5:4 | C#6:6 B5:2 A5:4 G5:4 | E5:4 G5:4 B5:4 A5:4 | G5:4 A5:4 F#5:6 -:2
        """;

    const string Answer = "E5:4 G5:4 B5:4 G5:4 | D5:4 G5:4 B5:8 | C6:4 B5:4 A5:4 E5:4 | G5:8 F#5:8";

    public static Song Make()
    {
        var harmony = new Harmony(string.Join(" | ", Intro, Verse, Verse, Middle, Break, Verse));
        var (high, wide) = (harmony.Voices(4, NotePitch.Of("G4"), NotePitch.Of("E6")), harmony.Voices(4, NotePitch.Of("B3"), NotePitch.Of("A5")));
        var song = new Song(116, harmony.Bars, swing: 0.14)
        {
            RoomDecay = 2.4, RoomBright = 7000, Air = 6,
            Dynamics = [(0, 0), (4, -1), (12, -0.6), (20, 0.5), (28, 0), (32, 0.3)],
        };

        song.Add("flute", -22.5, 0.28, t => new Solo { Vibrato = 0.2, Attack = 0.04 }.Play(t, song, new Flute(3),
            [.. SheetMusic.Melody(Theme, 4), .. SheetMusic.Melody(Variation, 12), .. SheetMusic.Melody(Higher, 20), .. SheetMusic.Melody(Theme, 32)]).Echo(song, 6, 0.2, 2));
        song.Add("celesta", -28, 0.3, t => t
            .Notes(song, SheetMusic.Melody(Answer, 28), (n, _, _) => Mallets.Celesta(n.Pitch, n.Force), 0.2, 20)
            .Notes(song, SheetMusic.Melody(Theme, 32, 12), (n, _, _) => Mallets.Glockenspiel(n.Pitch, n.Force * 0.6), 0.2, 21)
            .Notes(song, Musicians.Arpeggio(high, "........3...2...", 4, 16), (n, _, _) => Mallets.Celesta(n.Pitch, n.Force), 0.4, 22).Echo(song, 3, 0.3, 3));

        song.Add("harp", -26, 0.2, t => t
            .Notes(song, Musicians.Arpeggio(wide, "0.1.2.3.4.3.2.1.", 0, 4, 8), Harp, -0.35, 30)
            .Notes(song, Musicians.Arpeggio(wide, "0.12.3.40.2.3.1.", 4, 16, 6), Harp, -0.35, 31)
            .Notes(song, Musicians.Arpeggio(wide, "0.1234321.123432", 20, 8, 6), Harp, -0.35, 32)
            .Notes(song, Musicians.Arpeggio(wide, "0.1.2.3.4.3.2.1.", 28, 4, 8), Harp, -0.35, 33)
            .Notes(song, Musicians.Arpeggio(wide, "0.12.3.40.2.3.1.", 32, 8, 6), Harp, -0.35, 34));
        song.Add("kalimba", -29, 0.2, t => t
            .Notes(song, Musicians.Arpeggio(high, "0..1..2.0..1..3.", 12, 16), (n, _, _) => Mallets.Kalimba(n.Pitch, n.Force), 0.55, 40)
            .Notes(song, Musicians.Arpeggio(high, "0..1..2.0..1..3.", 32, 8), (n, _, _) => Mallets.Kalimba(n.Pitch, n.Force), 0.55, 41));
        song.Add("strings left", -30, 0.35, t => t.Notes(song, Musicians.Held(wide, 0, 40).Where((_, i) => i % 2 == 0), Strings, -0.6, 50));
        song.Add("strings right", -30, 0.35, t => t.Notes(song, Musicians.Held(wide, 0, 40).Where((_, i) => i % 2 == 1), Strings, 0.6, 70));

        song.Add("bass", -26, 0, t => t
            .Notes(song, Musicians.BassLine(harmony, "R.....R...5.....", 4, 16, 31), BassGuitar.Play, seed: 90)
            .Notes(song, Musicians.BassLine(harmony, "R..R..R.8...5.n.", 20, 8, 31), BassGuitar.Play, seed: 91)
            .Notes(song, Musicians.BassLine(harmony, "R...............", 28, 4, 31), BassGuitar.Play, seed: 92)
            .Notes(song, Musicians.BassLine(harmony, "R..R..R...5...n.", 32, 8, 31), BassGuitar.Play, seed: 93));

        song.Add("kick", -27.5, 0.02, t => t
            .Beat(song, "o.........o.....", 4, 8, Kick).Beat(song, "x.....o...o..... x.....o...o..o..", 12, 8, Kick)
            .Beat(song, "x...o...x...o...", 20, 8, Kick).Beat(song, "x.....o...o..... x.....o...o..o..", 32, 8, Kick));
        song.Add("snaps", -32.5, 0.25, t => t
            .Beat(song, "....o.......o...", 8, 12, Drums.Clap, 0.1).Beat(song, "....x.......x...", 20, 8, Brush, 0.1).Beat(song, "....x.......x..g", 32, 8, Brush, 0.1));
        song.Add("shaker", -38, 0.1, t => t.Beat(song, "o.gxo.gxo.gxo.gx", 4, 24, Drums.Shaker, -0.4).Beat(song, "o.gxo.gxo.gxo.gx", 32, 8, Drums.Shaker, -0.4));
        song.Add("swell", -36, 0.3, t =>
        {
            foreach (var bar in new[] { 4, 20, 32 }) t.Lay(song.Time(bar * 16) - 1.4, Drums.Swell(1.4, (uint)bar)).Lay(song.Time(bar * 16), Drums.Crash((uint)bar), 0.5, -0.3);
        });
        song.Add("bells", -38, 0.2, t => t.Beat(song, "..o...o...o...o.", 20, 8, Drums.Tambourine, 0.5).Beat(song, "..o...o...o...o.", 36, 4, Drums.Tambourine, 0.5));
        return song;
    }

    static float[] Harp(Note note, double seconds, uint seed) =>
        new PluckedString { Sustain = 2.6, Shine = 0.35, Place = 0.36, Softness = 0.2, Shimmer = 1.3 }.Play(note.Pitch, seconds, note.Force, seed).HighPass(150);

    static float[] Strings(Note note, double seconds, uint seed) => Synth.Pad(note.Pitch, seconds, 1900, seed, 0.6, 0.9);
    static float[] Kick(double force, uint seed) => Drums.Kick(force, 48, seed);
    static float[] Brush(double force, uint seed) => Drums.Snare(force, seed, 170, 0.16).HighPass(300);
}
