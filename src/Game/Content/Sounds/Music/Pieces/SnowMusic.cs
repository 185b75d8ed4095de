/*
 * Writes the snow piece as chord progressions, tunes and step patterns, and turns them into a
 * Song. Make fixes the order of twelve parts first, then derives two voicings from the harmony and
 * adds the tracks, whose part names must match that list. The flute leads in the theme, the middle
 * parts and the ride; celesta and bells take over where it is silent, and in the last part flute
 * and bells play two tunes at once. The functions after Make adapt the instruments to what the
 * tracks pass in, a note or a force.
 */
namespace Brackenride;

/// <summary>Snow: bright and airy, in G major. The theme comes three times; between lie a valley where only bells are heard, and a ride on a sledge.</summary>
public static class SnowMusic
{
    const string Intro = "Gadd9 | Cmaj7 | Gadd9 | Cmaj7";
    /// <summary>
    /// The slash names the lowest note of a chord, so D/F# and G/B let the bottom line walk G, F#,
    /// E, then C, B, A. Plain D and G would turn those steps into leaps.
    /// </summary>
    const string Verse = "Gadd9 | D/F# | Em7 | Cmaj7 | G/B | Am7 | Cmaj7 | Dsus4 D";
    const string Middle = "Em7 | Cmaj7 | G | D | Em7 | A7 | Cmaj7 | Dsus4 D";
    const string Break = "Cmaj7 | G/B | Am7 | Dsus4 D";
    const string Valley = "Cmaj7 | Bm7 | Am7 | G/B | Cmaj7 | Bm7 | Am7 | Dsus4 D";
    const string Sledge = "G | Em7 | Am7 | D | G | Em7 | Am7 D | G";

    /// <summary>
    /// The last bar is tied to Dsus4 D: G5 is the suspended fourth, A5 belongs to both chords, and
    /// F#5 comes on step 8 together with the plain D.
    /// </summary>
    const string Theme = """
        D5:6 G5:2 A5:4 B5:4 | A5:6 F#5:2 D5:8 | G5:6 E5:2 F#5:4 G5:4 | E5:12 -:4 |
        D5:6 G5:2 A5:4 B5:4 | C6:6 B5:2 A5:4 E5:4 | G5:6 E5:2 G5:4 A5:4 | G5:4 A5:4 F#5:6 -:2
        """;

    const string Variation = """
        D5:4 E5:2 G5:2 A5:2 B5:2 D6:4 | A5:6 G5:2 F#5:4 D5:4 | G5:4 F#5:2 E5:2 F#5:2 G5:2 B5:4 | E5:10 -:2 B4:2 D5:2 |
        G5:4 A5:2 B5:2 D6:4 B5:4 | C6:4 B5:2 C6:2 B5:2 A5:2 G5:4 | E5:4 G5:4 B5:4 A5:4 | G5:6 A5:2 F#5:6 -:2
        """;

    /// <summary>
    /// C#6 in bar six belongs to A7, the chord that steps outside G major. A C natural there would
    /// rub against it.
    /// </summary>
    const string Higher = """
        B5:8 G5:4 E5:4 | G5:6 A5:2 G5:8 | B5:6 C6:2 D6:4 B5:4 | A5:12 -:4 |
        B5:8 G5:4 E5:4 | C#6:6 B5:2 A5:4 G5:4 | E5:4 G5:4 B5:4 A5:4 | G5:4 A5:4 F#5:6 -:2
        """;

    const string Answer = "E5:4 G5:4 B5:4 G5:4 | D5:4 G5:4 B5:8 | C6:4 B5:4 A5:4 E5:4 | G5:8 F#5:8";

    /// <summary>
    /// Runs against Theme in the last part: in bar one the theme climbs D G A B while this falls B
    /// A G D. The bells play the theme an octave up, so despite the name this line stays at or
    /// below them, and both meet on D6 in the second half of bar two.
    /// </summary>
    const string Above = """
        B5:6 A5:2 G5:4 D5:4 | F#5:4 A5:4 D6:8 | B5:4 G5:4 A5:4 B5:4 | C6:4 B5:4 G5:4 E5:4 |
        G5:4 B5:4 D6:8 | E6:6 D6:2 C6:4 A5:4 | B5:6 A5:2 G5:4 C6:4 | D6:8 A5:6 -:2
        """;

    /// <summary>
    /// Shares its chords with Drift, which follows at once on the flute, so a change to Valley
    /// affects both tunes.
    /// </summary>
    const string Bells = """
        G5:4 E5:4 B5:8 | F#5:4 D5:4 A5:8 | E5:4 C5:4 G5:8 | D5:4 G5:4 B5:8 |
        G5:4 E5:4 B5:4 D6:4 | A5:4 F#5:4 D6:8 | C6:4 A5:4 G5:4 E5:4 | G5:8 F#5:6 -:2
        """;

    const string Drift = """
        E5:12 G5:4 | F#5:12 D5:4 | E5:4 G5:4 A5:8 | G5:4 A5:4 B5:8 |
        E6:6 D6:2 B5:4 G5:4 | D6:6 A5:2 F#5:4 A5:4 | C6:6 B5:2 A5:4 G5:4 | G5:4 A5:4 F#5:6 -:2
        """;

    /// <summary>
    /// Bar seven splits between Am7 and D: the run from C6 down to G5 takes the first eight steps,
    /// and F#5 A5 D5 spell the D chord in the rest.
    /// </summary>
    const string Ride = """
        D5:2 G5:2 A5:2 B5:2 A5:2 G5:2 D5:4 | E5:2 G5:2 A5:2 B5:2 D6:4 B5:4 | C6:2 B5:2 A5:2 G5:2 E5:4 G5:4 | F#5:2 G5:2 A5:2 F#5:2 D5:6 -:2 |
        D5:2 G5:2 A5:2 B5:2 A5:2 B5:2 D6:4 | B5:2 A5:2 G5:2 E5:2 G5:4 B5:4 | C6:2 B5:2 A5:2 G5:2 F#5:2 A5:2 D5:4 | G5:10 -:6
        """;

    public static Song Make()
    {
        // Break is used for break and home, Middle for middle and ridge, and Valley for valley and
        // drift. Tunes written for one of a pair therefore fit the other, which is how Answer and
        // Higher can serve two parts each.
        var song = new Song(116, swing: 0.14,
            new("intro", Intro), new("theme", Verse, -1), new("variation", Verse, -0.6),
            new("middle", Middle, 0.5), new("break", Break), new("return", Verse, 0.3),
            new("valley", Valley, 0.5), new("drift", Valley), new("sledge", Sledge, -0.3),
            new("ridge", Middle, 0.5), new("last", Verse, -0.5), new("home", Break, -0.5))
        {
            RoomDecay = 2.4, RoomBright = 7000, Air = 6,
        };
        var (high, wide) = (song.Harmony.Voices(4, NotePitch.Of("G4"), NotePitch.Of("E6")), song.Harmony.Voices(4, NotePitch.Of("B3"), NotePitch.Of("A5")));

        // The tunes are listed by melody and not by time; the part names decide where they sound.
        // Intro, break, valley and home are absent, and there celesta, bells or harp are heard
        // instead.
        song.Add("flute", -22.5, 0.28, t => new Solo { Vibrato = 0.2, Attack = 0.04 }.Play(t, song, new Flute(3),
            song.Melody(("theme return", Theme), ("last", Above), ("variation", Variation), ("middle ridge", Higher), ("drift", Drift), ("sledge", Ride)))
            .Echo(song, 6, 0.2, 2), stereo: true);
        // In return the glockenspiel doubles the flute's theme an octave up, at 0.6 of the force
        // so that it colours the tune without leading it. The arpeggio waits for steps 8 and 12
        // and leaves the first half of the bar to the flute.
        song.Add("celesta", -28, 0.3, t => t
            .Notes(song, song.Melody("break home", Answer), Celesta, 0.2, 20)
            .Notes(song, song.Melody("return", Theme, 12), (n, _, _) => Mallets.Glockenspiel(n.Pitch, n.Force * 0.6), 0.2, 21)
            .Notes(song, song.Arpeggio("theme variation drift", high, "........3...2..."), Celesta, 0.4, 22).Echo(song, 3, 0.3, 3), stereo: true);
        // Two melodies joined into one list for one track: Bells in valley, and Theme raised by 12
        // semitones in last, where the flute is busy with Above.
        song.Add("bells", -23.5, 0.35,
            t => t.Notes(song, [.. song.Melody("valley", Bells), .. song.Melody("last", Theme, 12)], Celesta, 0, 25).Echo(song, 6, 0.3, 3), stereo: true);

        // The five lists cover the parts except valley, where strings and a single bass note per
        // bar are left under the bells.
        song.Add("harp", -26, 0.2, t => t
            .Notes(song, song.Arpeggio("intro break home", wide, "0.1.2.3.4.3.2.1.", 8), Harp, seed: 30)
            .Notes(song, song.Arpeggio("theme variation return last", wide, "0.12.3.40.2.3.1.", 6), Harp, seed: 31)
            .Notes(song, song.Arpeggio("middle ridge", wide, "0.1234321.123432", 6), Harp, seed: 32)
            .Notes(song, song.Arpeggio("drift", wide, "0...2.3.4...3.2.", 8), Harp, seed: 33)
            .Notes(song, song.Arpeggio("sledge", wide, "0.2.1.3.0.2.1.3.", 3), Harp, seed: 34), pan: -0.35);
        song.Add("kalimba", -29, 0.2, t => t
            .Notes(song, song.Arpeggio("variation return last", high, "0..1..2.0..1..3."), Kalimba, seed: 40)
            .Notes(song, song.Arpeggio("sledge", high, "..0...1...2...1."), Kalimba, seed: 41), pan: 0.55);
        // Held notes are dealt out by their place in the list: 0, 2, 4 go here and 1, 3, 5 to the
        // right, so each note sounds on one side. Parts and voicing must be the same in both
        // tracks, or notes would be lost or doubled.
        song.Add("strings left", -30, 0.35,
            t => t.Notes(song, song.Held("intro..drift ridge..home", wide).Where((_, i) => i % 2 == 0), Strings, seed: 50), pan: -0.6);
        song.Add("strings right", -30, 0.35,
            t => t.Notes(song, song.Held("intro..drift ridge..home", wide).Where((_, i) => i % 2 == 1), Strings, seed: 70), pan: 0.6);

        // Intro has no bass; each later part stands in one list, so the low line enters with the
        // theme.
        song.Add("bass", -26, 0, t => t
            .Notes(song, song.BassLine("theme variation drift", "R.....R...5.....", 31), BassGuitar.Play, seed: 90)
            .Notes(song, song.BassLine("middle ridge", "R..R..R.8...5.n.", 31), BassGuitar.Play, seed: 91)
            .Notes(song, song.BassLine("break valley home", "R...............", 31), BassGuitar.Play, seed: 92)
            .Notes(song, song.BassLine("return last", "R..R..R...5...n.", 31), BassGuitar.Play, seed: 93)
            .Notes(song, song.BassLine("sledge", "R.-.5.-.R.-.5.n.", 31), BassGuitar.Play, seed: 94));

        // Two bars are written in the pattern for variation, return and last, and the second has
        // an extra hit on step 13.
        song.Add("kick", -27.5, 0.02, t => t
            .Beat(song, "theme drift", "o.........o.....", Kick).Beat(song, "variation return last", "x.....o...o..... x.....o...o..o..", Kick)
            .Beat(song, "middle sledge ridge", "x...o...x...o...", Kick));
        song.Add("snaps", -32.5, 0.25, t => t
            .Beat(song, "variation drift", "....o.......o...", Drums.Clap).Beat(song, "middle ridge", "....x.......x... > ....x.....o.x.oo", Brush)
            .Beat(song, "return last", "....x.......x..g", Brush).Beat(song, "sledge", "..o...o...o...o. > ..o...o.x.o.xoxx", Brush), pan: 0.1);
        song.Add("shaker", -38, 0.1, t => t.Beat(song, "theme..middle return drift ridge last", "o.gxo.gxo.gxo.gx", Drums.Shaker), pan: -0.4);
        // The swell lasts 1.4 seconds and starts 1.4 seconds before the part, so it ends just as
        // the crash lands on the first step. A listed part therefore needs at least that much
        // music in front of it; intro, which starts the song, would give a negative time.
        song.Add("swell", -36, 0.3, t =>
        {
            foreach (var part in song["theme middle return ridge last"])
                t.Lay(song.Time(part.Start) - 1.4, Drums.Swell(1.4, (uint)part.From)).Lay(song.Time(part.Start), Drums.Crash((uint)part.From), 0.5, -0.3);
        }, stereo: true);
        song.Add("sleigh bells", -38, 0.2,
            t => t.Beat(song, "middle ridge last", "..o...o...o...o.", Drums.Tambourine).Beat(song, "sledge", "x.o.x.o.x.o.x.oo", Drums.Tambourine), pan: 0.5);
        return song;
    }

    static float[] Celesta(Note note, double seconds, uint seed) => Mallets.Celesta(note.Pitch, note.Force);
    static float[] Kalimba(Note note, double seconds, uint seed) => Mallets.Kalimba(note.Pitch, note.Force);

    /// <summary>
    /// The lowest harp voice is B3, near 247 Hz, so cutting below 150 removes low rumble and spares
    /// the notes.
    /// </summary>
    static float[] Harp(Note note, double seconds, uint seed) =>
        new PluckedString { Sustain = 2.6, Shine = 0.35, Place = 0.36, Softness = 0.2, Shimmer = 1.3 }
            .Play(note.Pitch, seconds, note.Force, seed).HighPass(150);

    static float[] Strings(Note note, double seconds, uint seed) => Synth.Pad(note.Pitch, seconds, 1900, seed, 0.6, 0.9);
    static float[] Kick(double force, uint seed) => Drums.Kick(force, 48, seed);
    /// <summary>
    /// A snare with its low end cut away, so the kick and bass keep that range to themselves.
    /// </summary>
    static float[] Brush(double force, uint seed) => Drums.Snare(force, seed, 170, 0.16).HighPass(300);
}
