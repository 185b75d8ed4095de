/*
 * Builds the whole piece as a Song: the constants hold chords and melodies as text, and Make lists
 * the parts, then adds one track per instrument. Each track's callback gets a tape, fills it
 * through Solo, Musicians or direct Lay calls, and hands it back. The small methods at the end
 * adapt the synths and drums to the signatures that Notes and Beat expect. Tracks share the song's
 * clock and harmony, so a change to the parts or chords moves them all.
 */
namespace Brackenride;

/// <summary>
/// The city at night: synthesisers in B minor. Theme and chorus, then down into the subway, up onto the roofs, and a climb that leads to the chorus again.
/// </summary>
public static class CityMusic
{
    /// <summary>
    /// Each stretch between bars is one bar long, as Passage.Row counts them, so this part lasts
    /// two bars.
    /// </summary>
    const string Alone = "Bm7 | Gmaj7";
    const string Verse = "Bm7 | Gmaj7 | Em9 | F#m7 | Bm7 | Gmaj7 | A | F#m7";
    const string Chorus = "Gmaj7 | A | Bm7 | D/F# | Gmaj7 | A | F#m7 | Bm7";
    const string Break = "Em9 | Gmaj7 | Bm7 | A";
    const string Subway = "Bm7 | Bm7 | Em9 | Em9 | Gmaj7 | F#m7 | Em9 | F#m7";
    const string Roofs = "Gmaj7 | D/F# | Em9 | D | Gmaj7 | D/F# | Em9 | A7sus4 A";
    const string Climb = "Em9 | F#m7 | Gmaj7 | A | Em9 | F#m7 | Gmaj7 | A";

    /// <summary>
    /// Every note is a pitch and a length in sixteenths, and a dash is a rest. Each bar must add up
    /// to 16, as in 3 + 3 + 2 + 6 + 2, or all that follows slips against the chords. The eight bars
    /// match those of Verse.
    /// </summary>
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

    const string Riff = """
        -:2 B4:2 D5:2 F#5:2 E5:3 D5:3 -:2 | -:2 B4:2 D5:2 F#5:2 A5:6 -:2 | -:2 E5:2 G5:2 B5:2 A5:3 G5:3 -:2 | F#5:3 E5:3 D5:2 B4:6 -:2 |
        -:2 B4:2 D5:2 F#5:2 G5:3 F#5:3 -:2 | E5:3 C#5:3 A4:2 C#5:6 -:2 | -:2 E5:2 G5:2 B5:2 D6:4 B5:4 | A5:3 F#5:3 E5:2 C#5:6 -:2
        """;

    const string Lights = """
        D6:6 B5:2 A5:8 | A5:6 F#5:2 D5:8 | G5:6 F#5:2 D5:4 E5:4 | F#5:12 -:4 |
        D6:6 B5:2 A5:4 B5:4 | D6:4 C#6:4 A5:8 | B5:6 G5:2 F#5:4 D5:4 | E5:8 C#5:4 E5:4
        """;

    const string Stairs = """
        E5:3 G5:3 B5:2 G5:8 | F#5:3 A5:3 C#6:2 A5:8 | G5:3 B5:3 D6:2 B5:8 | A5:3 C#6:3 E6:2 C#6:8 |
        B5:3 G5:3 E5:2 G5:4 B5:4 | C#6:3 A5:3 F#5:2 A5:4 C#6:4 | D6:3 B5:3 G5:2 B5:4 D6:4 | E6:8 C#6:4 A5:4
        """;

    const string Farewell = "F#5:3 E5:3 D5:2 B4:8 | -:16 | F#5:3 E5:3 D5:2 F#5:8 | -:16";

    public static Song Make()
    {
        // The names are what the tracks below ask for, and the order decides where each part
        // starts: alone and intro take two bars each, so theme begins at bar 4, sixteenth 64.
        var song = new Song(108, swing: 0.12,
            new("alone", Alone, 1), new("intro", Alone, 1), new("theme", Verse, -1.2), new("variation", Verse, -0.8),
            new("chorus", Chorus, 0.6), new("break", Break, -0.5), new("return", Verse),
            new("subway", Subway, -0.5), new("roofs", Roofs), new("climb", Climb), new("refrain", Chorus, 0.8), new("home", Break, -1))
        {
            RoomDecay = 1.9, RoomBright = 6000, Air = 3,
        };
        // Both hold one chord per half bar and are indexed by sixteenth / 8: sixteenth 72 reads
        // entry 9, the second half of bar 4.
        var (middle, high) = (song.Harmony.Voices(4, NotePitch.Of("A3"), NotePitch.Of("E5")), song.Harmony.Voices(3, NotePitch.Of("A4"), NotePitch.Of("F#6")));

        // The lines are grouped by text and not by time; Solo sorts them before it plays.
        song.Add("lead", -22, 0.2, t => new Solo { Glide = 0.06, Vibrato = 0.18, Attack = 0.02 }.Play(t, song, new SawLead(),
            song.Melody(("theme return", Theme), ("variation", Variation), ("chorus refrain", High), ("climb", Stairs), ("home", Farewell)))
            .Echo(song, 3, 0.36, 4), stereo: true);
        // The same tunes twelve half tones lower. It needs a SawLead of its own, because the
        // oscillators and filter keep state.
        song.Add("second lead", -28, 0.25, t => new Solo { Glide = 0.08, Vibrato = 0.15 }.Play(t, song, new SawLead(0.006, 0.7),
            [.. song.Melody("chorus refrain", High, -12), .. song.Melody("return", Theme, -12)]), pan: 0.4);
        song.Add("solo piano", -22.5, 0.25, t => t.Notes(song, song.Melody("subway", Riff), Keys, -0.1, 62).Echo(song, 3, 0.28, 3), stereo: true);
        // Length and seed are dropped: struck glass rings for a time set by its pitch alone.
        song.Add("glass", -24, 0.35,
            t => t.Notes(song, song.Melody("roofs", Lights), (n, _, _) => Mallets.Glass(n.Pitch, n.Force), 0.1, 64).Echo(song, 3, 0.4, 4), stereo: true);

        // Even notes go left and odd ones right, counted in the order Held yields them and not by
        // voice. Both tracks must therefore ask for the same parts and voices, or notes would be
        // lost or doubled.
        song.Add("pad left", -29, 0.3,
            t => t.Notes(song, song.Held("alone..return roofs..home", middle).Where((_, i) => i % 2 == 0), Pad, seed: 10).Pump(song, 0.45), pan: -0.65);
        song.Add("pad right", -29, 0.3,
            t => t.Notes(song, song.Held("alone..return roofs..home", middle).Where((_, i) => i % 2 == 1), Pad, seed: 30).Pump(song, 0.45), pan: 0.65);
        // With three voices per chord, digit 3 is the lowest voice an octave up: 3 % 3 is 0 and 3
        // / 3 adds 12. Echo comes last so that it repeats all three layers, already pumped.
        song.Add("arpeggio", -28, 0.15, t => t
            .Notes(song, song.Arpeggio("alone intro roofs", high, "0.1.2.1.3.2.1.2.", 1.5), Pluck, 0.3, 50)
            .Notes(song, song.Arpeggio("variation chorus return refrain", high, "0.12.13.2.10.2.1", 1.5), Pluck, 0.3, 51)
            .Notes(song, song.Arpeggio("break climb home", high, "0121321201213212", 1.5), Pluck, 0.3, 52).Pump(song, 0.3).Echo(song, 3, 0.4, 3), stereo: true);
        // In the first pattern the firm chord lasts from 0 to 3 and the light one from 3 to 6;
        // then the dash keeps silence until 14.
        song.Add("piano", -29, 0.2, t => t
            .Notes(song, song.Chords("theme variation", middle, "x..o..-.......o."), Keys, seed: 60)
            .Notes(song, song.Chords("break roofs home", middle, "x............... > x.......o......."), Keys, seed: 61), pan: -0.2);

        // Roots are placed from 28 to 39, so B becomes 35 and G 31. The n on the last sixteenth
        // looks up the next bar's chord: going from B at 35 down to F# at 30 it plays 31.
        song.Add("bass", -24, 0, t => t
            .Notes(song, song.BassLine("theme variation return", "R..R..R.-.R.8.5.", 28), Bass, seed: 70)
            .Notes(song, song.BassLine("chorus refrain", "R.R8R.R8R.R8R.5n", 28), Bass, seed: 71)
            .Notes(song, song.BassLine("break roofs home", "R...............", 28), Bass, seed: 72)
            .Notes(song, song.BassLine("subway", "R.-R-.8.-.R.5.8.", 28), Bass, seed: 73)
            .Notes(song, song.BassLine("climb", "R.R.R.R.R.R.R.R.", 28), Bass, seed: 74).Pump(song, 0.35));

        // There is no kick in alone, break and home, yet pads and bass still dip there, because
        // Pump follows the beat and not this track.
        song.Add("kick", -22, 0, t => t
            .Beat(song, "intro", "x...x...x...x...", Kick).Beat(song, "theme..chorus return subway refrain", "x...x...x...x..o", Kick)
            .Beat(song, "roofs", "x.........x.....", Kick)
            .Beat(song, "climb", "x...x...x...x... > x.x.x.x.x.x.x...", Kick));
        song.Add("clap", -28.5, 0.25, t => t
            .Beat(song, "theme..chorus", "....x.......x...", Backbeat).Beat(song, "break", "................ > ............x.xx", Backbeat)
            .Beat(song, "return refrain", "....x.......x..g", Backbeat)
            .Beat(song, "subway", "....x..g.g..x...", Backbeat).Beat(song, "roofs", "........x.......", Backbeat)
            .Beat(song, "climb", "....x.......x... > x.x.x.x.xxxxxxxx", Backbeat));
        song.Add("hats", -36, 0.05, t => t
            .Beat(song, "theme break climb home", "..x...x...x...x.", Hat).Beat(song, "variation chorus return refrain", "g.xog.xog.xog.xo", Hat)
            .Beat(song, "subway", "x.ogx.o.x.ogxoo.", Hat), pan: 0.25);
        song.Add("swell", -34, 0.2, t =>
        {
            // The swell is laid 1.1 seconds ahead to lead into the crash on the downbeat; change
            // both 1.1s together. The starting bar serves as seed, so each entry gets its own.
            foreach (var part in song["theme chorus return roofs refrain"])
                t.Lay(song.Time(part.Start) - 1.1, Drums.Swell(1.1, (uint)part.From)).Lay(song.Time(part.Start), Drums.Crash((uint)part.From), 0.8, 0.3);
        }, stereo: true);
        song.Add("toms", -29, 0.2, t =>
        {
            // The fill lies in the last bar of each passage: one that stops at sixteenth 192 gets
            // its first tom at 192 - 16 + 10 = 186.
            foreach (var part in song["theme..return subway refrain"])
                foreach (var (step, note, pan) in new[] { (10, "D3", -0.5), (12, "B2", -0.1), (13, "B2", 0.0), (14, "F#2", 0.5) })
                    t.Lay(song.Time(part.Stop - 16 + step), Drums.Tom(NotePitch.Of(note), 0.8), 1, pan);
        }, stereo: true);
        return song;
    }

    /// <summary>
    /// The release runs 0.7 seconds past the written length, so each chord fades beneath the next.
    /// </summary>
    static float[] Pad(Note note, double seconds, uint seed) => Synth.Pad(note.Pitch, seconds, 1500, seed, 0.35, 0.7);
    /// <summary>
    /// The seed goes unused here and in Keys and Bass, so repeated takes differ only by the force
    /// that Notes varies.
    /// </summary>
    static float[] Pluck(Note note, double seconds, uint seed) => Synth.Pluck(note.Pitch, seconds, note.Force, 3800);
    static float[] Keys(Note note, double seconds, uint seed) => ElectricPiano.Play(note.Pitch, seconds, note.Force);
    /// <summary>
    /// Shortened to 85% so that repeated roots stay apart although Synth.Bass adds a short fade.
    /// </summary>
    static float[] Bass(Note note, double seconds, uint seed) => Synth.Bass(note.Pitch, seconds * 0.85, note.Force, 900);
    static float[] Kick(double force, uint seed) => Drums.Kick(force, 47, seed);
    static float[] Backbeat(double force, uint seed) => Drums.Clap(force, seed).Plus(Drums.Snare(force, seed, 200, 0.2), 0.6);
    /// <summary>
    /// Only a full stroke, with force 1, gets the longer 0.16; soft strokes at 0.62 and ghosts at
    /// 0.30 get 0.05.
    /// </summary>
    static float[] Hat(double force, uint seed) => Drums.Hat(force, force > 0.9 ? 0.16 : 0.05, seed);
}
