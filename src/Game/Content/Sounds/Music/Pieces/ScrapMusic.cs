namespace Brackenride;

/// <summary>The junkyard: ska in D, with brass, a wooden xylophone and barrels for drums. Intro 4, theme 8, variation 8, middle part 8, theme again 8.</summary>
public static class ScrapMusic
{
    const string Intro = "D | G | D | A";
    const string Verse = "D | D | G | A | D | Bm7 | G A | D";
    const string Middle = "Bm7 | G | D | A | Bm7 | Em7 | G | A7";

    const string Theme = """
        F#5:2 -:2 A5:2 F#5:2 D5:4 -:4 | F#5:2 -:2 A5:2 B5:2 A5:4 -:4 | B5:2 -:2 G5:2 B5:2 D6:4 B5:4 | A5:6 G5:2 E5:4 -:4 |
        F#5:2 -:2 A5:2 F#5:2 D5:4 -:4 | D5:2 F#5:2 B5:4 A5:2 F#5:2 D5:4 | G5:3 A5:1 B5:4 A5:3 G5:1 E5:4 | D5:6 -:2 D5:2 -:2 D5:2 -:2
        """;

    const string Variation = """
        D5:2 F#5:2 A5:2 F#5:2 B5:2 A5:2 F#5:4 | D5:2 F#5:2 A5:2 B5:2 D6:4 A5:4 | B5:2 G5:2 D5:2 G5:2 B5:2 D6:2 B5:4 | A5:2 E5:2 C#5:2 E5:2 A5:6 -:2 |
        F#5:2 A5:2 D6:2 A5:2 B5:2 A5:2 F#5:4 | B5:2 F#5:2 D5:2 F#5:2 B5:2 A5:2 F#5:4 | G5:2 B5:2 D6:2 B5:2 A5:2 C#6:2 E6:2 C#6:2 | D6:6 A5:2 D6:2 -:6
        """;

    const string March = """
        F#5:6 E5:2 D5:4 B4:4 | D5:6 E5:2 G5:8 | A5:6 F#5:2 D5:4 F#5:4 | E5:12 -:4 |
        B5:6 A5:2 F#5:4 D5:4 | G5:6 F#5:2 E5:8 | D6:4 B5:4 G5:4 B5:4 | A5:8 G5:4 E5:4
        """;

    public static Song Make()
    {
        var harmony = new Harmony(string.Join(" | ", Intro, Verse, Verse, Middle, Verse));
        var (hand, horns) = (harmony.Voices(3, NotePitch.Of("A3"), NotePitch.Of("F#5")), harmony.Voices(3, NotePitch.Of("F#4"), NotePitch.Of("D6")));
        var song = new Song(152, harmony.Bars, swing: 0.16)
        {
            RoomDecay = 1.1, RoomSize = 0.8, Air = 2,
            Dynamics = [(0, 0), (4, -0.5), (12, -1.2), (20, 0), (28, 0.6)],
        };

        song.Add("trumpets", -21.5, 0.18, t => t
            .Notes(song, SheetMusic.Melody(Theme, 4), Horn, 0.1, 10).Notes(song, SheetMusic.Melody(March, 20), Horn, 0.1, 200).Notes(song, SheetMusic.Melody(Theme, 28), Horn, 0.1, 400));
        song.Add("trombones", -28, 0.18, t => t
            .Notes(song, Musicians.Chords(horns, "x.-.........x.-.", 0, 4), Horn, -0.35, 20).Notes(song, Musicians.Chords(horns, "............x.x-", 12, 8), Horn, -0.35, 21)
            .Notes(song, SheetMusic.Melody(Theme, 28, -12), Horn, -0.35, 600));
        song.Add("xylophone", -22.5, 0.2, t => t.Notes(song, SheetMusic.Melody(Variation, 12), Bars, 0.15, 30));
        song.Add("second xylophone", -30, 0.2, t => t.Notes(song, Musicians.Arpeggio(hand, "..0...1...2...1.", 20, 16), Bars, 0.4, 31));

        song.Add("guitar", -28, 0.08, t => t.Strum(song, harmony, "..U...U...U...U.", 0, 36, -0.6, 40).Amplify(0.7));
        song.Add("organ", -30, 0.1, t => t.Notes(song, Musicians.Chords(hand, "..x-..x-..x-..x-", 4, 32), Accordion.Play, 0.55, 50));
        song.Add("bass", -23.5, 0, t => t
            .Notes(song, Musicians.BassLine(harmony, "R...3...5...3...", 0, 20, 28), BassGuitar.Play, seed: 60)
            .Notes(song, Musicians.BassLine(harmony, "R.R.5.5.8.8.5.n.", 20, 8, 28), BassGuitar.Play, seed: 61)
            .Notes(song, Musicians.BassLine(harmony, "R...3...5...n...", 28, 8, 28), BassGuitar.Play, seed: 62));

        song.Add("kick", -23, 0.02, t => t.Beat(song, "x.......x.......", 2, 18, Kick).Beat(song, "x...x...x...x...", 20, 16, Kick));
        song.Add("snare", -26, 0.12, t => t
            .Beat(song, "....x.......x...", 4, 15, Snare).Beat(song, "....x...o.o.xoxx", 19, 1, Snare).Beat(song, "....x..g....x..g", 20, 7, Snare).Beat(song, "x.x.x.x.xoxoxoxx", 27, 1, Snare)
            .Beat(song, "....x..g....x.o.", 28, 8, Snare));
        song.Add("barrels", -28, 0.15, t =>
        {
            for (var bar = 3; bar < song.Bars; bar += 4)
                foreach (var (step, note, pan) in new[] { (8, "B3", -0.6), (10, "B3", -0.6), (11, "F#3", -0.2), (12, "D3", 0.2), (14, "B2", 0.6) })
                    t.Lay(song.Time(bar * 16 + step), Drums.Tom(NotePitch.Of(note), step % 4 == 0 ? 0.95 : 0.7), 1, pan);
        });
        song.Add("cymbals", -35, 0.05, t => t.Beat(song, "x.o.x.o.x.o.x.o.", 4, 16, Hat, 0.3).Beat(song, "..x...x...x...x.", 20, 16, Hat, 0.3));
        return song;
    }

    static float[] Horn(Note note, double seconds, uint seed) => Brass.Play(note.Pitch, seconds * 0.85, note.Force, seed, players: 2);
    static float[] Bars(Note note, double seconds, uint seed) => Mallets.Marimba(note.Pitch, note.Force);
    static float[] Kick(double force, uint seed) => Drums.Kick(force, 56, seed);
    static float[] Snare(double force, uint seed) => Drums.Snare(force, seed, 215, 0.16);
    static float[] Hat(double force, uint seed) => Drums.Hat(force, 0.08, seed);
}
