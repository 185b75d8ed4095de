/*
 * Composes the beach piece from thirteen named parts with their chords, and tracks that fill those
 * parts with tunes, arpeggios, strums or beats. Make creates the Song first, because the voicings
 * are worked out from its harmony and the tracks look up their parts by name. The lead passes
 * between pans, surf guitar, whistle and solo marimba, while alone, intro and harbour have
 * accompaniment without a tune. The functions below Make supply the sound of a single note or hit,
 * and no state outlives the returned Song.
 */
namespace Brackenride;

/// <summary>
/// Sea and beach: steel pans over a lazy guitar, in A with a flat seventh.
/// Between the themes a twanging guitar rides the surf, somebody whistles at the lagoon, and pans and marimba dance.
/// </summary>
public static class SeaMusic
{
    const string Alone = "A | G", Intro = "D | A";
    const string Verse = "A | A | G | D | A | F#m7 | G D | A";
    const string Middle = "D | A | Bm7 | F#m7 | G | D | Em7 | A7sus4 A7";
    const string Harbour = "A | G | A | G";
    const string Lagoon = "F#m7 | Bm7 | D | A | F#m7 | Bm7 | G | A7sus4 A7";
    const string Regatta = "A | D | A | G | A | D | G D | A";
    const string Dance = "D | A | G | D | D | A | G | A7";
    const string Home = "G D | A | G D | A";

    /// <summary>
    /// The opening bar counts 3+3+2+2+4+2 sixteenths, so its second note starts on step 3, just
    /// ahead of the beat. Bars must still add up to 16, or the tune would slide against the chords.
    /// </summary>
    const string Theme = """
        E5:3 E5:3 C#5:2 E5:2 A5:4 -:2 | G5:3 E5:3 C#5:2 E5:6 -:2 | D5:3 D5:3 B4:2 D5:2 G5:4 -:2 | F#5:3 E5:3 D5:2 A4:6 -:2 |
        E5:3 E5:3 C#5:2 E5:2 A5:4 B5:2 | A5:3 F#5:3 E5:2 C#5:6 -:2 | B4:3 D5:3 G5:2 F#5:4 D5:4 | E5:6 C#5:2 A4:6 -:2
        """;

    const string Variation = """
        A4:2 C#5:2 E5:2 A5:2 G5:3 E5:3 C#5:2 | E5:3 G5:3 E5:2 C#5:6 -:2 | B4:2 D5:2 G5:2 B5:2 A5:3 G5:3 D5:2 | F#5:3 A5:3 F#5:2 D5:6 -:2 |
        A4:2 C#5:2 E5:2 A5:2 B5:3 A5:3 E5:2 | C#6:3 A5:3 F#5:2 E5:6 -:2 | D5:3 G5:3 B5:2 A5:3 F#5:3 D5:2 | E5:3 C#5:3 E5:2 A5:6 -:2
        """;

    /// <summary>
    /// The last bar follows A7sus4 A7: D5, the suspended fourth, sounds within the first eight
    /// steps, and C#5 arrives on step 8 with the plain A7. Swapping the two chords or shifting the
    /// notes would lose that resolution.
    /// </summary>
    const string Surf = """
        F#5:6 A5:2 F#5:4 D5:4 | E5:10 -:2 C#5:2 E5:2 | F#5:6 D5:2 B4:4 D5:4 | E5:6 C#5:2 A4:6 -:2 |
        G5:6 B5:2 A5:4 G5:4 | F#5:6 A5:2 D5:6 -:2 | B4:4 E5:4 G5:4 F#5:4 | E5:6 D5:2 C#5:6 -:2
        """;

    /// <summary>
    /// Written an octave below where it sounds, since the whistle track adds 12 semitones: the
    /// first C#5 is heard as C#6.
    /// </summary>
    const string Whistled = """
        C#5:4 E5:2 F#5:2 A5:4 F#5:4 | D5:4 E5:2 F#5:2 E5:4 D5:4 | F#5:4 G5:2 F#5:2 E5:4 D5:4 | E5:4 D5:2 C#5:2 A4:6 -:2 |
        C#5:4 E5:2 F#5:2 A5:4 B5:4 | C#6:4 B5:2 A5:2 F#5:8 | G5:4 F#5:2 E5:2 D5:4 B4:4 | D5:4 E5:4 C#5:6 -:2
        """;

    const string Sails = """
        A4:2 B4:2 C#5:4 E5:2 F#5:2 E5:4 | F#5:2 G5:2 A5:4 F#5:6 -:2 | A4:2 B4:2 C#5:4 E5:2 F#5:2 E5:4 | D5:2 E5:2 D5:4 B4:6 -:2 |
        A5:2 G5:2 E5:4 F#5:2 G5:2 A5:4 | B5:2 A5:2 F#5:4 A5:6 -:2 | B5:2 A5:2 G5:4 A5:2 F#5:2 D5:4 | E5:6 C#5:2 A4:6 -:2
        """;

    const string Nap = """
        -:4 E5:2 F#5:2 E5:4 C#5:4 | -:4 E5:2 F#5:2 G5:4 E5:4 | -:4 D5:2 E5:2 D5:4 B4:4 | A4:2 B4:2 D5:4 F#5:4 -:4 |
        -:4 E5:2 F#5:2 A5:4 B5:4 | C#6:4 B5:2 A5:2 F#5:4 -:4 | B5:2 A5:2 G5:4 F#5:2 E5:2 D5:4 | C#5:2 D5:2 E5:4 A4:4 -:4
        """;

    /// <summary>
    /// Fills the odd bars of Dance and leaves the even ones to Answer. The chords change with each
    /// bar here, so the call spells D, G, D and G, while the reply spells A, D, A and A7.
    /// </summary>
    const string Call = """
        F#5:3 F#5:3 D5:2 F#5:2 A5:6 | -:16 | G5:3 G5:3 D5:2 G5:2 B5:6 | -:16 |
        A5:3 A5:3 F#5:2 A5:2 D6:6 | -:16 | B5:3 B5:3 G5:2 D5:2 G5:6 | -:16
        """;

    const string Answer = """
        -:16 | E5:2 C#5:2 A4:2 C#5:2 E5:4 -:4 | -:16 | F#5:2 D5:2 A4:2 D5:2 F#5:4 -:4 |
        -:16 | C#6:2 A5:2 E5:2 A5:2 C#6:4 -:4 | -:16 | C#5:2 E5:2 G5:2 B5:2 A5:4 -:4
        """;

    /// <summary>
    /// Made to sound over Theme, which the second pans play an octave lower in the same part. Bar
    /// five keeps the theme's rhythm of 3+3+2+2+4+2 but moves higher, from E5 up to C#6, so the two
    /// lines strike together.
    /// </summary>
    const string Everybody = """
        E5:3 E5:3 C#5:2 E5:2 A5:2 B5:2 C#6:2 | A5:3 G5:3 E5:2 G5:4 E5:4 | D5:3 D5:3 B4:2 D5:2 G5:2 A5:2 B5:2 | A5:3 F#5:3 D5:2 F#5:4 A5:4 |
        C#6:3 C#6:3 A5:2 C#6:2 E6:4 C#6:2 | A5:3 F#5:3 E5:2 F#5:2 A5:4 -:2 | B5:3 G5:3 D5:2 A5:3 F#5:3 D5:2 | E5:3 C#5:3 E5:2 A5:6 -:2
        """;

    /// <summary>
    /// Takes the last two bars of Theme, as Home takes the last two of Verse, and plays them twice.
    /// The second time the melody ends on A5 instead of A4.
    /// </summary>
    const string Farewell = "B4:3 D5:3 G5:2 F#5:4 D5:4 | E5:6 C#5:2 A4:6 -:2 | B4:3 D5:3 G5:2 A5:4 F#5:4 | E5:6 C#5:2 A5:6 -:2";

    public static Song Make()
    {
        // Verse carries five parts: theme, variation, return, siesta and last. A changed chord
        // there has to suit Theme, Variation, Nap and Everybody alike.
        var song = new Song(118, swing: 0.12,
            new("alone", Alone), new("intro", Intro), new("theme", Verse, -1), new("variation", Verse, -0.5), new("surf", Middle), new("return", Verse, 0.5),
            new("harbour", Harbour, -0.5), new("lagoon", Lagoon, -0.5), new("regatta", Regatta, 0.3),
            new("siesta", Verse), new("dance", Dance), new("last", Verse, 0.7), new("home", Home))
        {
            RoomDecay = 1.5, RoomSize = 0.9, RoomBright = 6500, Air = 4,
        };
        // The arpeggio patterns match these sizes: digits 0 to 3 for the four voices of wide, on
        // marimba, and 0 to 2 for the three of high, on second pans.
        var (wide, high) = (song.Harmony.Voices(4, NotePitch.Of("A3"), NotePitch.Of("F#5")), song.Harmony.Voices(3, NotePitch.Of("E4"), NotePitch.Of("C#6")));

        song.Add("pans", -22, 0.22, t => t
            .Notes(song, song.Melody(("theme return", Theme), ("variation", Variation), ("dance", Call), ("last", Everybody), ("home", Farewell)), Pan, 0, 10)
            .Echo(song, 6, 0.2, 2), stereo: true);
        // The two arpeggios and the low theme use separate parts, so this track plays one of them
        // at a time. In return it doubles the first pans an octave down; in last it holds the
        // plain theme under Everybody.
        song.Add("second pans", -29, 0.25, t => t
            .Notes(song, song.Arpeggio("alone intro harbour", high, "..0..1..2..1..0."), Pan, seed: 13)
            .Notes(song, song.Arpeggio("variation lagoon", high, "..2.....1..2..0."), Pan, seed: 14)
            .Notes(song, song.Melody("return last", Theme, -12), Pan, seed: 15), pan: -0.45);
        // Twang adds an offset that changes over the note. It starts 0.4 below and has faded to
        // about 0.15 after 0.03 seconds. A wobble of 4.8 turns a second sets in at 0.2 seconds,
        // reaches half depth at 0.35 and full depth at 0.5, so a shorter note ends before it
        // wobbles.
        song.Add("surf guitar", -23, 0.3,
            t => t.Notes(song, song.Melody(("surf", Surf), ("regatta", Sails)), Twang, 0, 20).Amplify(1.3).Echo(song, 3, 0.34, 3), stereo: true);
        // A single line played by one Solo, unlike the pans, whose notes are rendered through a
        // function for each note.
        song.Add("whistle", -24, 0.3,
            t => new Solo { Glide = 0.05, Vibrato = 0.22 }.Play(t, song, new Whistle(9), song.Melody("lagoon", Whistled, 12)).Echo(song, 6, 0.24, 3),
            stereo: true);
        // The same sound as the marimba track below, on a track of its own so that the lead can
        // have its own level and place. That accompaniment rests in siesta and dance, where this
        // one plays.
        song.Add("solo marimba", -23, 0.2, t => t.Notes(song, song.Melody(("siesta", Nap), ("dance", Answer)), Wood, seed: 32), pan: 0.25);
        song.Add("marimba", -29, 0.15, t => t
            .Notes(song, song.Arpeggio("theme variation last", wide, "0..1..2.3..2..1."), Wood, seed: 30)
            .Notes(song, song.Arpeggio("surf return regatta", wide, "0.2.1.3.0.2.1.3."), Wood, seed: 31)
            .Notes(song, song.Arpeggio("harbour home", wide, "0..0..1.0..0..2."), Wood, seed: 33), pan: 0.4);

        // Harbour is missing from these lists, so there the right guitar strums alone; in lagoon
        // and siesta it is the left one that does.
        song.Add("guitar left", -26, 0.1, t => t
            .Strum(song, "alone intro siesta", "D..U..D.....U.u.", 40).Strum(song, "theme..return regatta dance..home", "D..U.xU.x..U.xU.", 41)
            .Strum(song, "lagoon", "D.....u.d...u.u.", 43).Wood(), pan: -0.7);
        song.Add("guitar right", -28, 0.1, t => t.Strum(song, "variation..harbour regatta dance last", "..d...d...d...du", 42).Wood(), pan: 0.7);
        // Bass enters with intro; from there on each part is named in one list, so no two lines
        // overlap.
        song.Add("bass", -24.5, 0, t => t
            .Notes(song, song.BassLine("intro..variation return harbour dance last home", "R..5..8.-.8.5.n.", 28), BassGuitar.Play, seed: 50)
            .Notes(song, song.BassLine("surf regatta", "R.....R.R...5.n.", 28), BassGuitar.Play, seed: 51)
            .Notes(song, song.BassLine("lagoon siesta", "R.......5.....n.", 28), BassGuitar.Play, seed: 52));

        // Alone, intro, siesta and home are left without a kick, which sets the start, the rest
        // before the dance and the ending apart.
        song.Add("kick", -24, 0.02, t => t
            .Beat(song, "theme variation dance", "x...o...x...o...", Kick).Beat(song, "surf regatta", "x.....x.x.......", Kick)
            .Beat(song, "return last", "x...o...x...o..o", Kick).Beat(song, "harbour lagoon", "x.......o.......", Kick));
        // Claps stand in for the snare during dance. They share the track, so level and room stay
        // the same for both.
        song.Add("snare", -28, 0.15, t => t
            .Beat(song, "theme variation", "...o..x....o..x. > ...o..x.o.oxo.xx", Snare)
            .Beat(song, "surf regatta", "....x..g.g..x... > ....x..g.oo.oxox", Snare)
            .Beat(song, "return last", "...o..x....o..xg", Snare).Beat(song, "harbour", "...o..o....o..og > ...o..x.o.oxo.xx", Snare)
            .Beat(song, "dance", "....x.......x... ....x.....o.x.oo", Drums.Clap));
        // The two spans leave out lagoon alone, which keeps the whistle's part thin.
        song.Add("shaker", -36, 0.08, t => t.Beat(song, "alone..harbour regatta..home", "o.xgo.xgo.xgo.xg", Drums.Shaker), pan: -0.4);
        song.Add("cymbals", -36, 0.05,
            t => t.Beat(song, "variation..return regatta dance..home", "..x...x...x...x.", (f, s) => Drums.Hat(f, 0.09, s)), pan: 0.3);
        // One crash on the first step of each listed part. Adding the part's first bar to 60 gives
        // each a different seed: theme starts at bar 4 and uses 64, surf at bar 20 uses 80.
        song.Add("crash", -34, 0.1, t =>
        {
            foreach (var part in song["theme surf return regatta dance last"]) t.Lay(song.Time(part.Start), Drums.Crash((uint)(60 + part.From)), 1, -0.3);
        }, stereo: true);
        return song;
    }

    /// <summary>
    /// Length and seed are accepted because Notes passes them to its voices, but a struck pan rings
    /// out by itself, so pitch and force are enough.
    /// </summary>
    static float[] Pan(Note note, double seconds, uint seed) => Mallets.SteelPan(note.Pitch, note.Force);
    static float[] Wood(Note note, double seconds, uint seed) => Mallets.Marimba(note.Pitch, note.Force);
    static float[] Kick(double force, uint seed) => Drums.Kick(force, 52, seed);
    static float[] Snare(double force, uint seed) => Drums.Snare(force, seed, 205, 0.14);

    /// <summary>The arm on the bridge lets long notes dip and sing.</summary>
    static float[] Twang(Note note, double seconds, uint seed) =>
        new PluckedString { Sustain = 5, Shine = 1.3, Place = 0.1, Softness = 0.08, Shimmer = 2 }.Play(note.Pitch, seconds - 0.03, note.Force, seed,
            t => 0.25 * Math.Clamp((t - 0.2) / 0.3, 0, 1) * Math.Sin(Math.Tau * 4.8 * t) - 0.4 * Math.Exp(-t / 0.03));
}
