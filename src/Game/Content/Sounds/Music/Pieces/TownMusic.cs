/*
 * Assembles the old town's dance as a Song: constants hold chords and tunes as text, and Make
 * places them in thirteen named parts. Voicings are derived once the parts exist, and then the
 * tracks are added, each naming the parts in which it plays. Accordion and mandolin share the
 * lead, with flute in the courtyard and glockenspiel at the tower. The functions at the end render
 * one hit or one note, the mandolin by layering many short plucks on a tape of its own.
 */
namespace Brackenride;

/// <summary>
/// The old town: a street dance with accordion and mandolin, in E with a bright sixth.
/// It leaves the square for a quiet courtyard, passes the clock tower, and comes back for everybody.
/// </summary>
public static class TownMusic
{
    const string Alone = "Em7 | A", Intro = "Em7 | D";
    const string Verse = "Em7 | A | Em7 | D | G | D | Em7 A | Em7";
    const string Middle = "Bm7 | Em7 | Bm7 | Em7 | G | A | Bm7 | D";
    const string Courtyard = "Bm7 | F#m7 | G | D | Em7 | Bm7 | G | A";
    const string Lanes = "G | D | Em7 | A | G | D | A7 | D";
    const string Tower = "Em7 | G | D | A";

    /// <summary>The verse a fifth lower.</summary>
    const string Lower = "Am7 | D | Am7 | G | Cadd9 | G | Am7 D | Am7";
    const string Home = "Em7 A | Em7 | Em7 A | Em7";

    /// <summary>
    /// Bar seven crosses from Em7 to A at step 8, and the tune marks it with C#5, the third of A.
    /// The accordion also plays this text seven semitones lower, so its notes have to suit both
    /// Verse and Lower.
    /// </summary>
    const string Theme = """
        E5:2 F#5:2 G5:2 E5:2 B5:4 G5:2 F#5:2 | E5:2 C#5:2 E5:2 A5:2 G5:4 F#5:4 | E5:2 F#5:2 G5:2 A5:2 B5:4 E5:4 | D5:2 F#5:2 A5:2 F#5:2 D5:6 -:2 |
        B5:3 A5:1 G5:2 A5:2 B5:4 D6:4 | A5:3 G5:1 F#5:2 G5:2 A5:4 F#5:4 | G5:2 F#5:2 E5:2 G5:2 C#5:2 E5:2 A5:2 G5:2 | E5:4 B4:2 D5:2 E5:6 -:2
        """;

    /// <summary>
    /// Keeps the outline of Theme but breaks it up: the opening E5:2 F#5:2 becomes E5 E5 F#5 F#5 in
    /// single sixteenths. Those still add up to four steps, so the bar stays at 16.
    /// </summary>
    const string Variation = """
        E5:1 E5:1 F#5:1 F#5:1 G5:2 E5:2 B5:3 A5:1 G5:2 F#5:2 | E5:2 A5:2 C#6:2 A5:2 G5:3 F#5:1 E5:4 |
        G5:1 G5:1 A5:1 A5:1 B5:2 G5:2 E5:3 F#5:1 G5:2 B5:2 | A5:2 F#5:2 D5:2 F#5:2 A5:6 -:2 |
        D6:3 C#6:1 B5:2 A5:2 G5:4 B5:4 | A5:3 B5:1 A5:2 G5:2 F#5:4 D5:4 | E5:2 G5:2 B5:2 G5:2 A5:2 E5:2 C#5:2 E5:2 | E5:6 D5:2 E5:6 -:2
        """;

    const string Square = """
        F#5:6 D5:2 B4:4 D5:4 | E5:6 G5:2 B5:8 | A5:6 F#5:2 D5:4 F#5:4 | G5:6 F#5:2 E5:8 |
        B5:6 A5:2 G5:4 D5:4 | C#6:6 B5:2 A5:4 E5:4 | D6:4 B5:4 F#5:4 A5:4 | A5:4 F#5:4 D5:6 -:2
        """;

    /// <summary>
    /// Bars 1, 3 and 5 begin with four steps of rest, so the chord is heard before the flute enters
    /// and its echo has room to die down.
    /// </summary>
    const string Sigh = """
        -:4 B4:4 D5:4 F#5:4 | E5:10 C#5:2 E5:4 | -:4 B4:4 D5:4 G5:4 | F#5:10 D5:2 F#5:4 |
        -:4 E5:4 G5:4 B5:4 | A5:6 F#5:2 D5:8 | B4:4 D5:4 G5:4 F#5:4 | E5:12 -:4
        """;

    const string Chase = """
        B5:2 G5:2 D5:2 G5:2 B5:2 A5:2 G5:4 | A5:2 F#5:2 D5:2 F#5:2 A5:4 F#5:4 | G5:2 F#5:2 E5:2 G5:2 B5:2 A5:2 G5:4 | E5:2 C#5:2 E5:2 A5:2 C#6:4 A5:4 |
        B5:2 G5:2 D5:2 G5:2 B5:2 D6:2 B5:4 | A5:2 F#5:2 A5:2 D6:2 A5:4 F#5:4 | G5:2 E5:2 C#5:2 E5:2 G5:2 B5:2 A5:4 | F#5:4 E5:2 F#5:2 D5:6 -:2
        """;

    const string Chimes = "E5:4 G5:4 B5:8 | D6:4 B5:4 G5:8 | A5:4 F#5:4 D5:8 | C#5:4 E5:4 A5:8";

    /// <summary>
    /// A slow second line for the dance, under the mandolin's Variation. Its notes last from 4 to
    /// 14 steps, so it doesn't compete with the sixteenths above it.
    /// </summary>
    const string Below = """
        B4:12 D5:4 | C#5:12 E5:4 | D5:8 B4:8 | A4:12 D5:4 |
        B4:8 D5:8 | F#5:8 D5:8 | E5:8 C#5:8 | B4:14 -:2
        """;

    /// <summary>
    /// Bars one, two and four are the last two bars of Theme again, matching Home, which doubles
    /// the end of Verse. Bar three is new, and its C#5 still falls on step 8 with the A chord.
    /// </summary>
    const string Farewell =
        "G5:2 F#5:2 E5:2 G5:2 C#5:2 E5:2 A5:2 G5:2 | E5:4 B4:2 D5:2 E5:6 -:2 | B5:2 A5:2 G5:2 B5:2 A5:2 E5:2 C#5:2 D5:2 | E5:4 B4:2 D5:2 E5:6 -:2";

    public static Song Make()
    {
        // Alone and intro make four bars together, so the theme starts on bar 4. The order matters
        // to spans such as dance..home, which take in last as well.
        var song = new Song(116, swing: 0.08,
            new("alone", Alone), new("intro", Intro), new("theme", Verse, -0.8), new("variation", Verse, -0.5),
            new("square", Middle, -0.5), new("return", Verse, 0.8),
            new("courtyard", Courtyard, -0.5), new("lanes", Lanes), new("tower", Tower), new("lower", Lower, -0.3),
            new("dance", Verse, 0.3), new("last", Verse, 1), new("home", Home))
        {
            RoomDecay = 1.4, RoomSize = 0.85, Air = 3,
        };
        // Hand is the lower voicing, for the accordion chords; high spans a single octave, B4 to
        // B5, and keeps the second mandolin's arpeggios close together.
        var (hand, high) = (song.Harmony.Voices(3, NotePitch.Of("G3"), NotePitch.Of("E5")), song.Harmony.Voices(3, NotePitch.Of("B4"), NotePitch.Of("B5")));

        // Lower needs the tune moved as far as its chords: -7 takes the first E5 to A4, the root
        // of Am7. The two melody lists are joined so that one Solo plays them all on one
        // instrument.
        song.Add("accordion", -22, 0.2, t => new Solo { Glide = 0.012, Attack = 0.02, Release = 0.05, Vibrato = 0.08 }.Play(t, song, new Accordion(),
            [.. song.Melody(("theme return last", Theme), ("square", Square), ("home", Farewell)), .. song.Melody("lower", Theme, -7)]));
        song.Add("second accordion", -27, 0.2,
            t => new Solo { Glide = 0.012, Attack = 0.03, Release = 0.05, Vibrato = 0.08 }.Play(t, song, new Accordion(), song.Melody("dance", Below)),
            pan: -0.3);
        song.Add("mandolin", -22, 0.2, t => t.Notes(song, song.Melody(("variation dance", Variation), ("lanes", Chase)), Mandolin, seed: 10), pan: 0.15);
        // Doubles the accordion's theme an octave up in its two later returns, so these sound
        // fuller than the first statement.
        song.Add("high mandolin", -27, 0.2, t => t.Notes(song, song.Melody("return last", Theme, 12), Mandolin, seed: 11), pan: 0.35);
        song.Add("flute", -23, 0.35,
            t => new Solo { Glide = 0.04, Attack = 0.05, Vibrato = 0.28 }.Play(t, song, new Flute(15), song.Melody("courtyard", Sigh)).Echo(song, 8, 0.26, 3),
            stereo: true);
        song.Add("clock", -25, 0.4,
            t => t.Notes(song, song.Melody("tower", Chimes), (n, _, _) => Mallets.Glockenspiel(n.Pitch, n.Force), -0.1, 16).Echo(song, 8, 0.25, 2),
            stereo: true);
        // Short chords off the beat keep the dance going, while square and tower get held chords
        // instead. Courtyard is in neither list, and there the second mandolin spells out the
        // harmony.
        song.Add("left hand", -30, 0.15, t => t
            .Notes(song, song.Chords("alone..variation return lanes lower..home", hand, "..x.-.x.-.x.-.x."), Accordion.Play, seed: 20)
            .Notes(song, song.Held("square tower", hand), Accordion.Play, seed: 21), pan: -0.3);
        song.Add("second mandolin", -29, 0.2, t => t
            .Notes(song, song.Arpeggio("square lower", high, "0.1.2.1.0.1.2.1."), Mandolin, seed: 12)
            .Notes(song, song.Arpeggio("courtyard", high, "0...1...2...1..."), Mandolin, seed: 13), pan: 0.5);

        song.Add("guitar", -26, 0.1, t => t
            .Strum(song, "theme variation lower", "..D...D...D...D.", 30).Strum(song, "square courtyard", "D.....u.D...u.u.", 31)
            .Strum(song, "return lanes dance..home", "x.D.x.D.x.D.x.DU", 32).Wood(), pan: -0.65);
        // Each of the thirteen parts belongs to one of the three lists, so the bass neither drops
        // out nor doubles itself. Pattern and part move together: the sparse one serves the slower
        // parts.
        song.Add("bass", -24, 0, t => t
            .Notes(song, song.BassLine("alone..variation lower", "R...5...R...5...", 28), BassGuitar.Play, seed: 40)
            .Notes(song, song.BassLine("square courtyard tower", "R.......5.....n.", 28), BassGuitar.Play, seed: 41)
            .Notes(song, song.BassLine("return lanes dance..home", "R...5...R...5.n.", 28), BassGuitar.Play, seed: 42));

        // Alone and courtyard have no boots; the stronger parts get four hits to the bar instead
        // of two.
        song.Add("boots", -25, 0.05, t => t
            .Beat(song, "intro..variation tower lower", "x.......x.......", Boots).Beat(song, "square", "x...............", Boots)
            .Beat(song, "return lanes dance..home", "x...o...x...o...", Boots));
        song.Add("hands", -28.5, 0.2,
            t => t.Beat(song, "variation lower", "....x.......x...", Drums.Clap).Beat(song, "return tower last", "....x.......x.x.", Drums.Clap), pan: 0.15);
        song.Add("brushes", -32, 0.1,
            t => t.Beat(song, "theme..return lanes lower..home", "g.o.g.o.g.o.g.og", Brush).Beat(song, "courtyard", "....g.......g...", Brush), pan: -0.15);
        song.Add("tambourine", -35, 0.1,
            t => t.Beat(song, "theme variation return lanes dance..home", "o.x.o.x.o.x.o.xo", Drums.Tambourine)
                .Beat(song, "square lower", "..x...x...x...x.", Drums.Tambourine), pan: 0.45);
        return song;
    }

    /// <summary>
    /// The seed goes unused because the stomp takes a force and nothing more; the parameter is
    /// there to fit what Beat passes.
    /// </summary>
    static float[] Boots(double force, uint seed) => Drums.Stomp(force);
    static float[] Brush(double force, uint seed) => Drums.Snare(force, seed, 190, 0.1).HighPass(350);

    /// <summary>Long notes are plucked again and again.</summary>
    static float[] Mandolin(Note note, double seconds, uint seed)
    {
        // Seconds between two plucks, about 13 a second.
        const double again = 0.075;
        var steel = new PluckedString { Sustain = 2.4, Shine = 0.7, Place = 0.15, Softness = 0.07, Shimmer = 5 };
        var tape = new Tape(seconds + 0.1);
        // Under 0.3 seconds a note is plucked once and rings for its full length. Longer ones get
        // as many whole gaps as fit: 0.5 / 0.075 is 6.67, so 6 plucks, the last at 0.375 seconds.
        var times = seconds < 0.3 ? 1 : (int)(seconds / again);
        // Each repeated pluck lasts 0.03 seconds longer than the gap, so it overlaps the next and
        // no hole is heard. Force runs 1, 0.58, 0.72, 0.58 and so on, like strokes of a pick going
        // back and forth, and the seed moves by 31 to give each pluck its own. The last one ends
        // at most 0.03 seconds after the note, within the 0.1 of spare tape.
        for (var i = 0; i < times; i++)
            tape.Lay(i * again, steel.Play(note.Pitch, times == 1 ? seconds : again + 0.03,
                note.Force * (i == 0 ? 1 : i % 2 == 0 ? 0.72 : 0.58), seed + (uint)i * 31), 1);
        // One channel is enough: the plucks are laid without a pan, and the track's own pan places
        // the mandolin later.
        return tape.Left;
    }
}
