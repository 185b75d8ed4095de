namespace Brackenride;

/// <summary>The garage and the menus: an easy groove in D major with a whistled tune. Intro 4, theme 8, variation 8, middle part 8, theme again 8.</summary>
public static class MenuMusic
{
    const string Intro = "Dmaj9 | Gmaj7 | Dmaj9 | A7sus4";
    const string Verse = "Dmaj9 | Bm7 | Gmaj7 | A7sus4 | Dmaj9 | F#m7 | Gmaj7 | A7sus4 A7";
    const string Middle = "Em9 | A7 | F#m7 | Bm7 | Em9 | A7 | Gmaj7 | A7sus4";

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
        var harmony = new Harmony(string.Join(" | ", Intro, Verse, Verse, Middle, Verse));
        var (keys, high) = (harmony.Voices(4, NotePitch.Of("F#3"), NotePitch.Of("D5")), harmony.Voices(3, NotePitch.Of("E4"), NotePitch.Of("D6")));
        var song = new Song(96, harmony.Bars, swing: 0.24)
        {
            RoomDecay = 1.3, RoomSize = 0.8, MakesRoom = false, Air = 7,
            Dynamics = [(0, 1), (4, -0.8), (12, -0.4), (20, 0.5), (28, 0)],
        };

        song.Add("whistle", -23.5, 0.25, t => new Solo { Glide = 0.05, Vibrato = 0.2 }.Play(t, song, new Whistle(5),
            [.. SheetMusic.Melody(Theme, 4, 12), .. SheetMusic.Melody(Variation, 12, 12), .. SheetMusic.Melody(Theme, 28, 12)]).Echo(song, 6, 0.18, 2));
        song.Add("vibraphone", -25, 0.25, t => t
            .Notes(song, SheetMusic.Melody(Talk, 20), Vibes, 0.2, 10)
            .Notes(song, Musicians.Arpeggio(high, "............2.1.", 5, 15), Vibes, 0.45, 11)
            .Notes(song, Musicians.Arpeggio(high, "............2.1.", 29, 7), Vibes, 0.45, 12));
        song.Add("piano", -26, 0.15, t => t
            .Notes(song, Musicians.Chords(keys, "x.....o...x..-..", 0, 20), Keys, -0.25, 20).Notes(song, Musicians.Chords(keys, "x...o.-...xo..-.", 20, 8), Keys, -0.25, 21)
            .Notes(song, Musicians.Chords(keys, "x.....o...x..-..", 28, 8), Keys, -0.25, 22));
        song.Add("guitar", -28, 0.12, t => t
            .Strum(song, harmony, "..x.U..x..x.U.xx", 2, 18, 0.6, 30).Strum(song, harmony, "D..xU.xUx.D.x.U.", 20, 8, 0.6, 31).Strum(song, harmony, "..x.U..x..x.U.xx", 28, 8, 0.6, 32).Wood());
        song.Add("bass", -24, 0, t => t
            .Notes(song, Musicians.BassLine(harmony, "R.....R.-.5.8.n.", 2, 18, 28), BassGuitar.Play, seed: 40)
            .Notes(song, Musicians.BassLine(harmony, "R..R..5.R...8.n.", 20, 8, 28), BassGuitar.Play, seed: 41)
            .Notes(song, Musicians.BassLine(harmony, "R.....R.-.5.8.n.", 28, 8, 28), BassGuitar.Play, seed: 42));
        song.Add("strings", -31, 0.35, t => t.Notes(song, Musicians.Held(high, 20, 16), (n, s, seed) => Synth.Pad(n.Pitch, s, 1500, seed, 0.7, 1), 0, 50));

        song.Add("kick", -25.5, 0.02, t => t.Beat(song, "x.....g.o....... x.....g.o.g...o.", 4, 16, Kick).Beat(song, "x..o....x.o.....", 20, 8, Kick).Beat(song, "x.....g.o....... x.....g.o.g...o.", 28, 8, Kick));
        song.Add("snare", -29.5, 0.15, t => t
            .Beat(song, "....o..g.g..o..g ....o..g..g.o.g.", 4, 16, Snare).Beat(song, "....o..g.g..x..g", 20, 8, Snare).Beat(song, "....o..g.g..o..g", 28, 7, Snare).Beat(song, "....o..g.goo.oxo", 35, 1, Snare));
        song.Add("hat", -38, 0.05, t => t.Beat(song, "x.o.x.ogx.o.x.og", 2, 34, (f, s) => Drums.Hat(f, 0.05, s), 0.3));
        song.Add("shaker", -38, 0.08, t => t.Beat(song, "oggxoggxoggxoggx", 12, 24, Drums.Shaker, -0.45));
        return song;
    }

    static float[] Vibes(Note note, double seconds, uint seed) => Mallets.Vibraphone(note.Pitch, note.Force);
    static float[] Keys(Note note, double seconds, uint seed) => ElectricPiano.Play(note.Pitch, seconds, note.Force * 0.9);
    static float[] Kick(double force, uint seed) => Drums.Kick(force, 50, seed);
    static float[] Snare(double force, uint seed) => Drums.Snare(force, seed, 178, 0.15);
}
