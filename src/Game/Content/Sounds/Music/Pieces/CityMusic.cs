namespace Brackenride;

/// <summary>The city at night: synthesisers in B minor. Intro 4, theme 8, variation 8, chorus 8, break 4, theme again 8.</summary>
public static class CityMusic
{
    const string Intro = "Bm7 | Gmaj7 | Bm7 | Gmaj7";
    const string Verse = "Bm7 | Gmaj7 | Em9 | F#m7 | Bm7 | Gmaj7 | A | F#m7";
    const string Chorus = "Gmaj7 | A | Bm7 | D/F# | Gmaj7 | A | F#m7 | Bm7";
    const string Break = "Em9 | Gmaj7 | Bm7 | A";

    const string Theme = """
        F#5:3 E5:3 D5:2 B4:6 D5:2 | D5:3 E5:3 F#5:2 D5:8 | G5:3 F#5:3 E5:2 D5:4 E5:4 | C#5:3 E5:3 C#5:2 A4:4 -:4 |
        F#5:3 E5:3 D5:2 B4:4 D5:4 | A5:3 G5:3 F#5:2 D5:8 | E5:3 F#5:3 A5:2 B5:4 A5:4 | F#5:10 -:6
        """;

    const string Variation = """
        F#5:3 E5:3 D5:2 B4:3 D5:3 E5:2 | F#5:3 A5:3 F#5:2 D5:8 | G5:3 F#5:3 E5:2 B5:4 G5:4 | A5:3 F#5:3 E5:2 C#5:4 -:4 |
        F#5:3 E5:3 D5:2 B4:3 D5:3 F#5:2 | B5:3 A5:3 F#5:2 D5:8 | E5:3 F#5:3 A5:2 C#6:4 B5:4 | A5:3 F#5:7 -:6
        """;

    const string High = """
        B5:6 A5:2 F#5:4 D5:4 | E5:3 F#5:3 A5:2 E5:8 | D6:6 C#6:2 A5:4 F#5:4 | A5:12 -:4 |
        B5:6 A5:2 F#5:4 D5:4 | E5:3 F#5:3 A5:2 C#6:8 | A5:3 F#5:3 E5:2 F#5:4 C#5:4 | B4:12 -:4
        """;

    public static Song Make()
    {
        var harmony = new Harmony(string.Join(" | ", Intro, Verse, Verse, Chorus, Break, Verse));
        var (middle, high) = (harmony.Voices(4, NotePitch.Of("A3"), NotePitch.Of("E5")), harmony.Voices(3, NotePitch.Of("A4"), NotePitch.Of("F#6")));
        var song = new Song(108, harmony.Bars, swing: 0.12)
        {
            RoomDecay = 1.9, RoomBright = 6000, Air = 3,
            Dynamics = [(0, 1), (4, -1.2), (12, -0.8), (20, 0.6), (28, -0.5), (32, 0)],
        };

        song.Add("lead", -22, 0.2, t => new Solo { Glide = 0.06, Vibrato = 0.18, Attack = 0.02 }.Play(t, song, new SawLead(),
            [.. SheetMusic.Melody(Theme, 4), .. SheetMusic.Melody(Variation, 12), .. SheetMusic.Melody(High, 20), .. SheetMusic.Melody(Theme, 32)]).Echo(song, 3, 0.36, 4));
        song.Add("second lead", -28, 0.25, t => new Solo { Glide = 0.08, Vibrato = 0.15 }.Play(t, song, new SawLead(0.006, 0.7),
            [.. SheetMusic.Melody(High, 20, -12), .. SheetMusic.Melody(Theme, 32, -12)]), pan: 0.4);

        song.Add("pad left", -29, 0.3, t => t.Notes(song, Musicians.Held(middle, 0, 40).Where((_, i) => i % 2 == 0), Pad, -0.65, 10).Pump(song, 0.45));
        song.Add("pad right", -29, 0.3, t => t.Notes(song, Musicians.Held(middle, 0, 40).Where((_, i) => i % 2 == 1), Pad, 0.65, 30).Pump(song, 0.45));
        song.Add("arpeggio", -28, 0.15, t => t
            .Notes(song, Musicians.Arpeggio(high, "0.1.2.1.3.2.1.2.", 0, 4, 1.5), Pluck, 0.3, 50)
            .Notes(song, Musicians.Arpeggio(high, "0.12.13.2.10.2.1", 12, 16, 1.5), Pluck, 0.3, 51)
            .Notes(song, Musicians.Arpeggio(high, "0121321201213212", 28, 4, 1.5), Pluck, 0.3, 52)
            .Notes(song, Musicians.Arpeggio(high, "0.12.13.2.10.2.1", 32, 8, 1.5), Pluck, 0.3, 53).Pump(song, 0.3).Echo(song, 3, 0.4, 3));
        song.Add("piano", -29, 0.2, t => t
            .Notes(song, Musicians.Chords(middle, "x..o..-.......o.", 4, 16), Keys, -0.2, 60).Notes(song, Musicians.Chords(middle, "x...............", 28, 4), Keys, -0.2, 61));

        song.Add("bass", -24, 0, t => t
            .Notes(song, Musicians.BassLine(harmony, "R..R..R.-.R.8.5.", 4, 16, 28), Bass, seed: 70)
            .Notes(song, Musicians.BassLine(harmony, "R.R8R.R8R.R8R.5n", 20, 8, 28), Bass, seed: 71)
            .Notes(song, Musicians.BassLine(harmony, "R...............", 28, 4, 28), Bass, seed: 72)
            .Notes(song, Musicians.BassLine(harmony, "R..R..R.-.R.8.5.", 32, 8, 28), Bass, seed: 73).Pump(song, 0.35));

        song.Add("kick", -22, 0, t => t
            .Beat(song, "x...x...x...x...", 2, 2, Kick).Beat(song, "x...x...x...x..o", 4, 24, Kick).Beat(song, "x...x...x...x..o", 32, 8, Kick));
        song.Add("clap", -28.5, 0.25, t => t
            .Beat(song, "....x.......x...", 4, 24, Backbeat).Beat(song, "............x.xx", 31, 1, Backbeat).Beat(song, "....x.......x..g", 32, 8, Backbeat));
        song.Add("hats", -36, 0.05, t => t
            .Beat(song, "..x...x...x...x.", 4, 8, Hat, 0.25).Beat(song, "g.xog.xog.xog.xo", 12, 16, Hat, 0.25).Beat(song, "..x...x...x...x.", 28, 4, Hat, 0.25).Beat(song, "g.xog.xog.xog.xo", 32, 8, Hat, 0.25));
        song.Add("swell", -34, 0.2, t =>
        {
            foreach (var bar in new[] { 4, 20, 32 }) t.Lay(song.Time(bar * 16) - 1.1, Drums.Swell(1.1, (uint)bar)).Lay(song.Time(bar * 16), Drums.Crash((uint)bar), 0.8, 0.3);
        });
        song.Add("toms", -29, 0.2, t =>
        {
            foreach (var bar in new[] { 11, 19, 27, 31, 39 })
                foreach (var (step, note, pan) in new[] { (10, "D3", -0.5), (12, "B2", -0.1), (13, "B2", 0.0), (14, "F#2", 0.5) })
                    t.Lay(song.Time(bar * 16 + step), Drums.Tom(NotePitch.Of(note), 0.8), 1, pan);
        });
        return song;
    }

    static float[] Pad(Note note, double seconds, uint seed) => Synth.Pad(note.Pitch, seconds, 1500, seed, 0.35, 0.7);
    static float[] Pluck(Note note, double seconds, uint seed) => Synth.Pluck(note.Pitch, seconds, note.Force, 3800);
    static float[] Keys(Note note, double seconds, uint seed) => ElectricPiano.Play(note.Pitch, seconds, note.Force);
    static float[] Bass(Note note, double seconds, uint seed) => Synth.Bass(note.Pitch, seconds * 0.85, note.Force, 900);
    static float[] Kick(double force, uint seed) => Drums.Kick(force, 47, seed);
    static float[] Backbeat(double force, uint seed) => Drums.Clap(force, seed).Plus(Drums.Snare(force, seed, 200, 0.2), 0.6);
    static float[] Hat(double force, uint seed) => Drums.Hat(force, force > 0.9 ? 0.16 : 0.05, seed);
}
