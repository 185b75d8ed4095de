namespace Brackenride;

/// <summary>The mountains: a banjo that never rests, and a flute from across the valley, in G. Intro 4, theme 8, variation 8, middle part 8, theme again 8.</summary>
public static class MountainMusic
{
    const string Intro = "G | G | Cadd9 | D";
    const string Verse = "G | G | Cadd9 | G | G | Em7 | Cadd9 D | G";
    const string Middle = "Em7 | Cadd9 | G | D | Em7 | Cadd9 | Am7 | D";

    const string Theme = """
        D5:2 E5:2 G5:4 B5:2 A5:2 G5:4 | D5:2 E5:2 G5:2 A5:2 B5:4 D5:4 | E5:2 G5:2 C6:4 B5:2 A5:2 G5:4 | D5:4 B4:2 D5:2 G5:6 -:2 |
        D5:2 E5:2 G5:4 B5:2 A5:2 G5:4 | E5:2 G5:2 B5:4 D6:2 B5:2 G5:4 | E5:2 G5:2 C6:2 B5:2 A5:2 F#5:2 D5:4 | G5:6 D5:2 G5:6 -:2
        """;

    const string Call = """
        B5:6 A5:2 G5:4 D5:4 | B5:4 D6:4 B5:4 A5:2 G5:2 | C6:6 B5:2 G5:4 E5:4 | B5:8 D5:4 G5:4 |
        B5:6 A5:2 G5:4 B5:4 | G5:6 B5:2 E6:4 D6:4 | C6:4 G5:4 A5:4 F#5:4 | G5:12 -:4
        """;

    const string Pass = """
        E5:4 G5:4 B5:6 A5:2 | G5:4 E5:4 C5:4 E5:4 | D5:4 G5:4 B5:6 A5:2 | A5:4 F#5:4 D5:8 |
        E5:4 G5:4 B5:4 D6:4 | E6:6 C6:2 G5:8 | C6:4 A5:4 E5:4 G5:4 | F#5:4 A5:4 D6:6 -:2
        """;

    public static Song Make()
    {
        var harmony = new Harmony(string.Join(" | ", Intro, Verse, Verse, Middle, Verse));
        var (roll, low) = (harmony.Voices(3, NotePitch.Of("G4"), NotePitch.Of("G5")), harmony.Voices(3, NotePitch.Of("G3"), NotePitch.Of("B4")));
        var song = new Song(126, harmony.Bars, swing: 0.10)
        {
            RoomDecay = 1.7, RoomSize = 1.1, Air = 3,
            Dynamics = [(0, 0), (4, -0.5), (12, -0.8), (20, -0.3), (28, 0.6)],
        };

        song.Add("banjo", -22, 0.12, t => t.Notes(song, SheetMusic.Melody(Theme, 4), Banjo, 0, 10).Notes(song, SheetMusic.Melody(Theme, 28), Banjo, 0, 300));
        song.Add("rolls", -27, 0.12, t => t
            .Notes(song, Musicians.Arpeggio(roll, "0120210201202102", 0, 4), Banjo, -0.4, 600).Notes(song, Musicians.Arpeggio(roll, "..12..02..12..21", 4, 8), Banjo, -0.4, 700)
            .Notes(song, Musicians.Arpeggio(roll, "0120210201202102", 12, 16), Banjo, -0.4, 800).Notes(song, Musicians.Arpeggio(roll, "..12..02..12..21", 28, 8), Banjo, -0.4, 1200));
        song.Add("flute", -23, 0.35, t => new Solo { Glide = 0.035, Attack = 0.05, Vibrato = 0.28 }.Play(t, song, new Flute(11),
            [.. SheetMusic.Melody(Call, 12), .. SheetMusic.Melody(Pass, 20)]).Echo(song, 8, 0.34, 4));
        song.Add("answer", -27, 0.35, t => new Solo { Attack = 0.05, Vibrato = 0.25 }.Play(t, song, new Flute(12), SheetMusic.Melody(Call, 28)).Echo(song, 8, 0.3, 3), pan: 0.4);
        song.Add("kalimba", -30, 0.25, t => t.Notes(song, Musicians.Arpeggio(low, "0...2...1...2...", 20, 8, 4), Tines, 0.5, 50));

        song.Add("guitar", -26.5, 0.1, t => t
            .Strum(song, harmony, "....D.......D.u.", 4, 16, 0.65, 60).Strum(song, harmony, "D.....u.d...u.u.", 20, 8, 0.65, 61).Strum(song, harmony, "..D.u.D...D.u.Du", 28, 8, 0.65, 62).Wood());
        song.Add("bass", -24, 0, t => t
            .Notes(song, Musicians.BassLine(harmony, "R.......5.......", 0, 20, 28), BassGuitar.Play, seed: 70)
            .Notes(song, Musicians.BassLine(harmony, "R...........5.n.", 20, 8, 28), BassGuitar.Play, seed: 71)
            .Notes(song, Musicians.BassLine(harmony, "R...5...R...5.n.", 28, 8, 28), BassGuitar.Play, seed: 72));

        song.Add("boots", -26, 0.05, t => t.Beat(song, "x.......x.......", 4, 16, Boots).Beat(song, "x...............", 20, 8, Boots).Beat(song, "x...o...x...o...", 28, 8, Boots));
        song.Add("washboard", -32, 0.08, t => t
            .Beat(song, "..o.x.go..o.x.og", 4, 16, Board, -0.2).Beat(song, "....x.......x...", 20, 8, Board, -0.2).Beat(song, "g.o.x.gog.o.x.og", 28, 8, Board, -0.2));
        song.Add("shaker", -37, 0.08, t => t.Beat(song, "o.g.x.g.o.g.x.g.", 12, 24, Drums.Shaker, 0.4));
        return song;
    }

    /// <summary>Steel strings on a drum's skin: loud at once, and gone.</summary>
    static float[] Banjo(Note note, double seconds, uint seed) =>
        new PluckedString { Sustain = 1.1, Shine = 0.3, Place = 0.09, Softness = 0.04 }.Play(note.Pitch, Math.Min(seconds + 0.12, 0.9), note.Force, seed).HighPass(240).Bell(640, 1.1, 5).Bell(2900, 1, 3);

    static float[] Tines(Note note, double seconds, uint seed) => Mallets.Kalimba(note.Pitch, note.Force);
    static float[] Boots(double force, uint seed) => Drums.Stomp(force);
    static float[] Board(double force, uint seed) => Drums.Snare(force, seed, 320, 0.06).HighPass(900);
}
