namespace Brackenride;

/// <summary>An evening with time to spare: a lazy groove for vibraphone and electric piano, in E with a bright sixth. Intro 4, theme 8, variation 8, middle part 8, theme again 8.</summary>
public static class EveningMusic
{
    const string Intro = "Em9 | A7 | Em9 | A7";
    const string Verse = "Em9 | A7 | Em9 | A7 | Gmaj7 | F#m7 | Em9 | A7sus4 A7";
    const string Middle = "Gmaj7 | A | F#m7 | Bm7 | Gmaj7 | A | Em9 | Bm7";

    const string Theme = """
        -:2 E5:2 G5:2 A5:2 B5:6 A5:2 | G5:2 E5:2 C#5:2 E5:6 -:4 | -:2 E5:2 G5:2 A5:2 B5:4 D6:4 | C#6:2 A5:2 G5:2 E5:6 -:4 |
        D6:3 B5:3 G5:2 F#5:4 D5:4 | C#6:3 A5:3 F#5:2 E5:4 C#5:4 | B4:2 D5:2 E5:2 G5:2 F#5:4 E5:4 | D5:4 E5:4 C#5:6 -:2
        """;

    const string Variation = """
        B5:3 B5:3 A5:2 G5:4 E5:4 | A5:3 G5:3 E5:2 C#5:6 -:2 | B5:3 B5:3 D6:2 B5:4 G5:4 | A5:3 C#6:3 A5:2 G5:6 -:2 |
        B5:6 A5:2 G5:2 F#5:2 D5:4 | A5:6 E5:2 F#5:2 E5:2 C#5:4 | G5:3 F#5:3 E5:2 B4:4 D5:4 | D5:4 E5:4 A5:6 -:2
        """;

    const string Long = """
        D6:6 B5:2 F#5:8 | E6:6 C#6:2 A5:8 | C#6:6 A5:2 F#5:4 E5:4 | D5:4 F#5:4 B5:8 |
        D6:6 B5:2 G5:4 F#5:4 | E5:4 A5:4 C#6:8 | B5:6 G5:2 F#5:4 E5:4 | D5:4 F#5:4 A5:4 F#5:4
        """;

    public static Song Make()
    {
        var harmony = new Harmony(string.Join(" | ", Intro, Verse, Verse, Middle, Verse));
        var (hand, horns) = (harmony.Voices(4, NotePitch.Of("G3"), NotePitch.Of("E5")), harmony.Voices(3, NotePitch.Of("E4"), NotePitch.Of("C#6")));
        var song = new Song(96, harmony.Bars, swing: 0.22)
        {
            RoomDecay = 1.6, RoomSize = 0.9, RoomBright = 6000, Air = 4,
            Dynamics = [(0, 0), (4, -0.6), (12, -0.3), (20, 0.2), (28, 0.4)],
        };

        song.Add("vibraphone", -22, 0.28, t => t.Notes(song, SheetMusic.Melody(Theme, 4), Vibes, 0.05, 10).Notes(song, SheetMusic.Melody(Theme, 28), Vibes, 0.05, 11).Echo(song, 6, 0.22, 3));
        song.Add("guitar", -22.5, 0.2, t => t.Notes(song, SheetMusic.Melody(Variation, 12), Jazz, -0.1, 20).Echo(song, 6, 0.2, 2));
        song.Add("flute", -23, 0.32, t => new Solo { Glide = 0.05, Vibrato = 0.3 }.Play(t, song, new Flute(21), SheetMusic.Melody(Long, 20)).Echo(song, 6, 0.26, 3));
        song.Add("piano", -26, 0.2, t => t
            .Notes(song, Musicians.Chords(hand, "x..o..-...x.-.o-", 0, 20), Keys, -0.35, 30).Notes(song, Musicians.Chords(hand, "x.....o...x.....", 20, 8), Keys, -0.35, 31)
            .Notes(song, Musicians.Chords(hand, "x..o..-...x.-.o-", 28, 8), Keys, -0.35, 32));
        song.Add("horns", -30, 0.25, t => t.Notes(song, Musicians.Chords(horns, "..........x.-.x-", 12, 8), Horn, 0.45, 40).Notes(song, Musicians.Chords(horns, "..........x.-.x-", 28, 8), Horn, 0.45, 41));

        song.Add("scratch", -30, 0.08, t => t.Strum(song, harmony, "..x.U.x...x.U.xx", 4, 32, 0.65, 50).Wood());
        song.Add("bass", -23, 0, t => t
            .Notes(song, Musicians.BassLine(harmony, "R..R..-.8.5.-.n.", 0, 20, 28), BassGuitar.Play, seed: 60)
            .Notes(song, Musicians.BassLine(harmony, "R.....R.5...8.n.", 20, 8, 28), BassGuitar.Play, seed: 61)
            .Notes(song, Musicians.BassLine(harmony, "R..R..-.8.5.-.n.", 28, 8, 28), BassGuitar.Play, seed: 62));

        song.Add("kick", -22.5, 0.02, t => t.Beat(song, "x..o......x..o..", 2, 18, Kick).Beat(song, "x.........x.....", 20, 8, Kick).Beat(song, "x..o......x..o..", 28, 8, Kick));
        song.Add("snare", -26, 0.14, t => t.Beat(song, "....x..g.g..x..g", 4, 24, Snare).Beat(song, "....x..g.g..x.go", 28, 8, Snare));
        song.Add("cymbals", -35, 0.05, t => t.Beat(song, "x.o.x.oox.o.x.o.", 0, 36, Hat, 0.3));
        song.Add("shaker", -37, 0.08, t => t.Beat(song, "gogxgogxgogxgogx", 12, 24, Drums.Shaker, -0.45));
        return song;
    }

    static float[] Vibes(Note note, double seconds, uint seed) => Mallets.Vibraphone(note.Pitch, note.Force);
    static float[] Keys(Note note, double seconds, uint seed) => ElectricPiano.Play(note.Pitch, seconds, note.Force);
    static float[] Horn(Note note, double seconds, uint seed) => Brass.Play(note.Pitch, seconds * 0.8, note.Force * 0.8, seed, players: 2);
    static float[] Kick(double force, uint seed) => Drums.Kick(force, 50, seed);
    static float[] Snare(double force, uint seed) => Drums.Snare(force, seed, 180, 0.18);
    static float[] Hat(double force, uint seed) => Drums.Hat(force, 0.06, seed);

    /// <summary>Thick strings under the thumb, with the treble turned down.</summary>
    static float[] Jazz(Note note, double seconds, uint seed) =>
        new PluckedString { Sustain = 3, Shine = 0.3, Place = 0.3, Softness = 0.3 }.Play(note.Pitch, seconds - 0.03, note.Force, seed).LowPass(3200);
}
