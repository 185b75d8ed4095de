namespace Brackenride;

/// <summary>Forest: driving acoustic rock in E minor. Intro 4, theme 8, variation 8, chorus 8, break 8, chorus again 8, way home 4.</summary>
public static class ForestMusic
{
    const string Verse = "Em7 | Cadd9 | G | Dsus4 D | Em7 | Cadd9 | G | D";
    const string Chorus = "Cadd9 | D | Em7 | G/B | Cadd9 | D | Em7 | Dsus4 D";
    const string Break = "Am7 | Em7 | Cadd9 | G | Am7 | Em7 | Cadd9 | Dsus4 D";
    const string WayHome = "Em7 | Cadd9 | G | Dsus4 D";

    const string Theme = """
        B4:4 E5:2 F#5:2 G5:6 F#5:2 | E5:4 D5:2 E5:8 -:2 | B4:4 D5:2 E5:2 D5:6 B4:2 | A4:6 B4:2 A4:6 -:2 |
        B4:4 E5:2 F#5:2 G5:6 A5:2 | B5:4 A5:2 G5:6 E5:4 | D5:4 G5:2 A5:2 G5:4 D5:4 | F#5:4 E5:2 D5:6 -:4
        """;

    const string Variation = """
        B4:4 E5:2 F#5:2 G5:2 A5:2 G5:2 F#5:2 | E5:4 D5:2 E5:6 G5:4 | B5:4 A5:2 B5:2 G5:6 D5:2 | E5:2 D5:2 A4:8 -:4 |
        B4:4 E5:2 F#5:2 G5:2 A5:4 B5:2 | D6:4 B5:2 G5:6 E5:4 | D5:2 E5:2 G5:4 B5:4 A5:4 | F#5:6 G5:2 A5:8
        """;

    const string Song = """
        G5:6 A5:2 G5:4 E5:4 | F#5:6 G5:2 A5:8 | B5:6 A5:2 G5:4 E5:4 | D5:12 -:2 D5:2 |
        E5:4 G5:4 C6:6 B5:2 | A5:6 F#5:2 D5:4 F#5:4 | G5:6 F#5:2 E5:8 | D5:4 G5:4 F#5:6 -:2
        """;

    const string Below = """
        E5:6 E5:2 E5:4 C5:4 | D5:6 D5:2 F#5:8 | G5:6 F#5:2 E5:4 B4:4 | B4:12 -:2 B4:2 |
        C5:4 E5:4 G5:6 G5:2 | F#5:6 D5:2 A4:4 D5:4 | E5:6 D5:2 B4:8 | A4:4 D5:4 D5:6 -:2
        """;

    const string Quiet = """
        E5:8 C5:4 D5:4 | B4:12 -:4 | G4:4 C5:4 E5:6 D5:2 | D5:12 -:4 |
        E5:8 C5:4 D5:4 | G5:8 F#5:4 E5:4 | E5:8 G5:8 | G5:8 A5:8
        """;

    public static Song Make()
    {
        var harmony = new Harmony(string.Join(" | ", WayHome, Verse, Verse, Chorus, Break, Chorus, WayHome));
        var song = new Song(148, harmony.Bars, swing: 0.10)
        {
            RoomDecay = 1.1, RoomSize = 0.7, Air = 2,
            Dynamics = [(0, 0), (4, -1.5), (12, -1), (20, 0.5), (28, -0.5), (36, 0.8), (44, -0.5)],
        };

        const string drive = "D...D.U...U.D.U.", light = "d...d.u...u.d.u.", picked = "D.....u...u.d...";
        song.Add("guitar left", -24, 0.10, t => t
            .Strum(song, harmony, "D...x.U.x.U.D.U.", 0, 4, -0.75, 1).Strum(song, harmony, drive, 4, 24, -0.75, 2)
            .Strum(song, harmony, picked, 28, 6, -0.75, 3).Strum(song, harmony, "D.D.D.D.D.D.DUDU", 34, 2, -0.75, 4)
            .Strum(song, harmony, drive, 36, 12, -0.75, 5).Wood());
        song.Add("guitar right", -25, 0.10, t => t
            .Strum(song, harmony, light, 12, 8, 0.75, 6).Strum(song, harmony, "D.u.D.U.u.U.D.U.", 20, 8, 0.75, 7)
            .Strum(song, harmony, "D.u.D.U.u.U.D.U.", 36, 8, 0.75, 8).Strum(song, harmony, light, 44, 4, 0.75, 9).Wood());

        song.Add("bass", -24.5, 0, t => t
            .Notes(song, Musicians.BassLine(harmony, "R.....R.R...5.n.", 4, 16, 28), Bass, seed: 20)
            .Notes(song, Musicians.BassLine(harmony, "R.R.R.R.R.R.5.n.", 20, 8, 28), Bass, seed: 21)
            .Notes(song, Musicians.BassLine(harmony, "R...............", 28, 6, 28), Bass, seed: 22)
            .Notes(song, Musicians.BassLine(harmony, "R.R.R.R.R.R.R.R.", 34, 10, 28), Bass, seed: 23)
            .Notes(song, Musicians.BassLine(harmony, "R.....R.R...5.n.", 44, 4, 28), Bass, seed: 24));

        song.Add("kick", -22, 0.02, t => t
            .Beat(song, "x.......x.......", 0, 4, (f, s) => Drums.Stomp(f)).Beat(song, "x.....o.x.x..... x.....o.x..x..o.", 4, 16, Kick)
            .Beat(song, "x.....x.x.x...o. x..x..x.x.x.....", 20, 8, Kick).Beat(song, "x...............", 28, 4, Kick).Beat(song, "x...x...x...x...", 32, 4, Kick)
            .Beat(song, "x.....x.x.x...o. x..x..x.x.x.....", 36, 8, Kick).Beat(song, "x.....o.x.x.....", 44, 4, Kick));
        song.Add("snare", -23.5, 0.12, t => t
            .Beat(song, "....x.......x...", 0, 4, Drums.Clap, 0.2)
            .Beat(song, "....x..g.g..x... ....x..g..g.x..g", 4, 16, Snare).Beat(song, "....x..g.g..x..g", 20, 8, Snare)
            .Beat(song, "........o.......", 30, 2, Snare).Beat(song, "....o.......o...", 32, 2, Snare).Beat(song, "o.o.o.o.o.o.xoxx", 35, 1, Snare)
            .Beat(song, "....x..g.g..x..g", 36, 8, Snare).Beat(song, "....x..g.g..x...", 44, 3, Snare).Beat(song, "....x..g.gooxoxo", 47, 1, Snare));
        song.Add("cymbals", -34.5, 0.05, t => t
            .Beat(song, "x.o.x.o.x.o.x.o.", 4, 16, Hat, 0.3).Beat(song, "x.o.x.o.x.o.x.og", 20, 8, Open, 0.3)
            .Beat(song, "x...o...x...o...", 30, 6, Hat, 0.3).Beat(song, "x.o.x.o.x.o.x.og", 36, 8, Open, 0.3).Beat(song, "x.o.x.o.x.o.x.o.", 44, 4, Hat, 0.3));
        song.Add("crash", -33, 0.1, t =>
        {
            foreach (var bar in new[] { 4, 12, 20, 36, 44 }) t.Lay(song.Time(bar * 16), Drums.Crash((uint)(50 + bar)), 1, bar % 8 == 4 ? -0.4 : 0.4);
        });
        song.Add("toms", -29, 0.12, t =>
        {
            foreach (var bar in new[] { 11, 19, 27, 43 })
                foreach (var (step, note, pan) in new[] { (8, "A3", -0.5), (10, "A3", -0.5), (11, "E3", -0.1), (12, "E3", 0.0), (14, "B2", 0.5), (15, "B2", 0.5) })
                    t.Lay(song.Time(bar * 16 + step), Drums.Tom(NotePitch.Of(note), step % 4 == 0 ? 0.95 : 0.7), 1, pan);
        });
        song.Add("tambourine", -36, 0.1, t => t.Beat(song, "..o.x.o...o.x.o.", 20, 8, Drums.Tambourine, -0.5).Beat(song, "..o.x.o...o.x.o.", 36, 8, Drums.Tambourine, -0.5));

        song.Add("lead", -23, 0.16, t => t
            .Notes(song, SheetMusic.Melody(Theme, 4), Lead, seed: 100).Notes(song, SheetMusic.Melody(Variation, 12), Lead, seed: 200)
            .Notes(song, SheetMusic.Melody(Song, 20), Lead, seed: 300).Notes(song, SheetMusic.Melody(Song, 36), Lead, seed: 400).Amplify(2.6).Echo(song, 6, 0.26, 3));
        song.Add("second lead", -27, 0.16, t => t.Notes(song, SheetMusic.Melody(Below, 36), Lead, seed: 500).Amplify(2.2), pan: 0.45);
        song.Add("whistle", -24, 0.3, t => new Solo { Vibrato = 0.25 }.Play(t, song, new Flute(7), SheetMusic.Melody(Quiet, 28)).Echo(song, 8, 0.3, 3));
        return song;
    }

    static float[] Bass(Note note, double seconds, uint seed) => BassGuitar.Play(note, seconds, seed);
    static float[] Kick(double force, uint seed) => Drums.Kick(force, 54, seed);
    static float[] Snare(double force, uint seed) => Drums.Snare(force, seed);
    static float[] Hat(double force, uint seed) => Drums.Hat(force, 0.07, seed);
    static float[] Open(double force, uint seed) => Drums.Hat(force, force > 0.9 ? 0.24 : 0.09, seed);

    /// <summary>Each note ends just before the next: two at once would growl in the amplifier.</summary>
    static float[] Lead(Note note, double seconds, uint seed) =>
        new PluckedString { Sustain = 7, Shine = 0.9, Place = 0.22, Softness = 0.12, Shimmer = 2 }.Play(note.Pitch, seconds - 0.04, note.Force, seed,
            t => 0.18 * Math.Clamp((t - 0.25) / 0.3, 0, 1) * Math.Sin(Math.Tau * 5.4 * t) - 0.5 * Math.Exp(-t / 0.02) * (seed % 3 == 0 ? 1 : 0));
}
