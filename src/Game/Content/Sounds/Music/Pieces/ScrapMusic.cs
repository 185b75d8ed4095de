/*
 * Builds the junkyard piece as a Song from text: chord strings give the harmony of the named
 * parts, and melody strings give the tunes laid over them. Make lists the parts in playing order,
 * takes chord voicings from the finished harmony, then adds the tracks, which choose their parts
 * by name. The short functions at the end turn one note or one drum hit into samples and are
 * handed to those tracks. The class holds nothing but constants, so each call of Make starts a
 * fresh Song.
 */
namespace Brackenride;

/// <summary>
/// The junkyard: ska in D, with brass, a wooden xylophone and barrels for drums.
/// The press stamps in the minor, the workshop answers the horns, and a parade leads back.
/// </summary>
public static class ScrapMusic
{
    const string Alone = "D | G", Intro = "D | A";
    /// <summary>
    /// The | sign divides bars, and two chords written in one bar share it. In bar seven the theme
    /// relies on this: G5 A5 B5 fill the first eight steps over G, and A5 G5 E5 the last eight over
    /// A.
    /// </summary>
    const string Verse = "D | D | G | A | D | Bm7 | G A | D";
    const string Middle = "Bm7 | G | D | A | Bm7 | Em7 | G | A7";
    const string Press = "Bm7 | Bm7 | G | A | Bm7 | Bm7 | Em7 | F#m7";
    const string Heap = "Bm7 | G | Em7 | A";
    const string Parade = "G | D | A | D | G | D | Em7 A | D";
    const string Workshop = "D | D | G | G | A | A | D | A7";
    const string Crane = "Bm7 | F#m7 | G | D | Bm7 | F#m7 | G | A7";
    const string Home = "G A | D | G A | D";

    /// <summary>
    /// A note is pitch:length in sixteenths and - is a rest, so a bar must add up to 16, here
    /// 2+2+2+2+4+4. The | at the end of a row is needed too, or the bars on both sides of the line
    /// break would merge. Eight bars match the eight of Verse.
    /// </summary>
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

    const string Stamp = """
        B4:3 B4:3 D5:2 F#5:6 -:2 | F#5:3 E5:3 D5:2 B4:6 -:2 | B4:3 B4:3 D5:2 G5:6 -:2 | E5:3 C#5:3 A4:2 E5:6 -:2 |
        B4:3 B4:3 D5:2 F#5:4 A5:4 | B5:3 A5:3 F#5:2 D5:6 -:2 | G5:3 E5:3 B4:2 E5:4 G5:4 | F#5:3 E5:3 C#5:2 F#5:6 -:2
        """;

    const string Flags = """
        B5:4 A5:2 B5:2 D6:6 -:2 | A5:4 G5:2 F#5:2 D5:6 -:2 | C#5:2 D5:2 E5:4 A5:2 B5:2 C#6:4 | D6:4 A5:4 F#5:6 -:2 |
        B5:4 A5:2 B5:2 D6:4 B5:4 | A5:4 G5:2 F#5:2 A5:6 -:2 | G5:2 F#5:2 E5:4 C#5:2 E5:2 A5:4 | F#5:4 E5:4 D5:6 -:2
        """;

    /// <summary>
    /// Plays in bars 1, 3, 5 and 7 and rests in the bars where Answer plays. Workshop holds D, G
    /// and A for two bars each, so a call and its reply share a chord until the last pair, which
    /// moves from D to A7.
    /// </summary>
    const string Call = """
        D5:2 F#5:2 A5:2 D6:2 A5:4 -:4 | -:16 | G5:2 B5:2 D6:2 B5:2 G5:4 -:4 | -:16 |
        A5:2 C#6:2 E6:2 C#6:2 A5:4 -:4 | -:16 | D6:2 A5:2 F#5:2 A5:2 D5:4 -:4 | -:16
        """;

    const string Answer = """
        -:16 | -:4 A5:2 -:2 A5:2 B5:2 A5:4 | -:16 | -:4 B5:2 -:2 B5:2 D6:2 B5:4 |
        -:16 | -:4 C#6:2 -:2 C#6:2 B5:2 A5:4 | -:16 | -:4 G5:2 -:2 G5:2 E5:2 A5:4
        """;

    const string Swing = """
        -:2 F#5:2 E5:2 F#5:2 B5:6 -:2 | -:2 E5:2 D5:2 E5:2 A5:6 -:2 | -:2 D5:2 E5:2 F#5:2 G5:4 B5:4 | A5:4 F#5:4 D5:6 -:2 |
        -:2 F#5:2 E5:2 F#5:2 B5:4 D6:4 | C#6:4 A5:4 F#5:6 -:2 | -:2 G5:2 A5:2 B5:2 D6:4 B5:4 | A5:4 G5:4 E5:6 -:2
        """;

    /// <summary>
    /// Fits the rests of Theme, which the brass plays at the same time in the last part. In bar
    /// eight Theme rests at steps 6, 10 and 14, and exactly there these notes fall. A change to
    /// Theme's rests needs the same change here.
    /// </summary>
    const string Gaps = """
        -:12 A5:2 D6:2 | -:12 D6:2 A5:2 | -:16 | -:12 C#6:2 E6:2 |
        -:12 A5:2 D6:2 | -:16 | -:16 | -:6 A5:2 -:2 A5:2 -:2 D6:2
        """;

    /// <summary>
    /// Home is the last two bars of Verse played twice, so this opens with bar seven of Theme
    /// unchanged. The first close climbs through F#5 and A5; the repeated D5 of the theme's own
    /// ending is saved for the final bar.
    /// </summary>
    const string Farewell = "G5:3 A5:1 B5:4 A5:3 G5:1 E5:4 | D5:6 -:2 F#5:2 -:2 A5:2 -:2 | B5:3 A5:1 G5:4 A5:3 B5:1 C#6:4 | D6:6 -:2 D5:2 -:2 D5:2 -:2";

    public static Song Make()
    {
        // Parts sound in this order, and a span such as alone..return follows it, so a part
        // inserted inside a span joins the tracks that use the span. Alone and intro have two bars
        // each and the others four or eight, which keeps later parts starting on a multiple of
        // four. The barrel fills depend on that.
        var song = new Song(152, swing: 0.16,
            new("alone", Alone), new("intro", Intro), new("theme", Verse, -0.5), new("variation", Verse, -1.2),
            new("march", Middle), new("return", Verse, 0.6), new("press", Press, 0.3), new("heap", Heap),
            new("parade", Parade), new("workshop", Workshop, -0.5), new("crane", Crane, -0.5), new("flags", Parade, 0.5),
            new("refrain", Middle, 0.3), new("last", Verse, 0.8), new("home", Home, 0.3))
        {
            RoomDecay = 1.1, RoomSize = 0.8, Air = 2,
        };
        // The same chords voiced twice in three notes: lower for second xylophone and organ,
        // higher for the trombone stabs. The harmony comes from the song's parts, so the song has
        // to exist first.
        var (hand, horns) = (song.Harmony.Voices(3, NotePitch.Of("A3"), NotePitch.Of("F#5")), song.Harmony.Voices(3, NotePitch.Of("F#4"), NotePitch.Of("D6")));

        song.Add("trumpets", -21.5, 0.18, t => t
            .Notes(song, song.Melody(("theme return last", Theme), ("march refrain", March), ("flags", Flags), ("workshop", Answer), ("home", Farewell)),
                Horn, seed: 10), pan: 0.1);
        // Three layers share the track: stabs on steps 0 and 12, stabs on steps 12 and 14, and the
        // trumpets' tune twelve semitones down in return, last and flags.
        song.Add("trombones", -28, 0.18, t => t
            .Notes(song, song.Chords("alone intro heap", horns, "x.-.........x.-."), Horn, seed: 20)
            .Notes(song, song.Chords("variation parade crane", horns, "............x.x-"), Horn, seed: 21)
            .Notes(song, [.. song.Melody("return last", Theme, -12), .. song.Melody("flags", Flags, -12)], Horn, seed: 600), pan: -0.35);
        song.Add("low brass", -22.5, 0.2, t => t.Notes(song, song.Melody("press", Stamp, -12), Horn, seed: 900), pan: -0.1);
        song.Add("xylophone", -22.5, 0.2,
            t => t.Notes(song, song.Melody(("variation", Variation), ("parade", Flags), ("workshop", Call), ("last", Gaps)), Bars, seed: 30), pan: 0.15);
        song.Add("second xylophone", -30, 0.2,
            t => t.Notes(song, song.Arpeggio("march return press crane refrain last", hand, "..0...1...2...1."), Bars, seed: 31), pan: 0.4);
        song.Add("accordion", -22.5, 0.2,
            t => new Solo { Glide = 0.012, Attack = 0.02, Release = 0.05, Vibrato = 0.1 }.Play(t, song, new Accordion(), song.Melody("crane", Swing)),
            pan: -0.1);

        song.Add("guitar", -28, 0.08,
            t => t.Strum(song, "alone..return heap parade crane..home", "..U...U...U...U.", 40).Strum(song, "press", "D.....D.D.......", 41).Amplify(0.7),
            pan: -0.6);
        // Uses the accordion's sound. Its chords start on steps 2, 6, 10 and 14, together with the
        // guitar's strokes and between the beats.
        song.Add("organ", -30, 0.1,
            t => t.Notes(song, song.Chords("theme..return parade crane..home", hand, "..x-..x-..x-..x-"), Accordion.Play, seed: 50), pan: 0.55);
        // The four lists together name each of the fifteen parts once. A part named twice would
        // get two bass lines, and one left out would have none.
        song.Add("bass", -23.5, 0, t => t
            .Notes(song, song.BassLine("alone..variation parade workshop", "R...3...5...3...", 28), BassGuitar.Play, seed: 60)
            .Notes(song, song.BassLine("march refrain flags", "R.R.5.5.8.8.5.n.", 28), BassGuitar.Play, seed: 61)
            .Notes(song, song.BassLine("return crane last home", "R...3...5...n...", 28), BassGuitar.Play, seed: 62)
            .Notes(song, song.BassLine("press heap", "R..R..R.R...5.n.", 28), BassGuitar.Play, seed: 63));

        song.Add("kick", -23, 0.02, t => t
            .Beat(song, "intro..variation parade workshop crane", "x.......x.......", Kick).Beat(song, "march return flags..home", "x...x...x...x...", Kick)
            .Beat(song, "press heap", "x.....x.........", Kick));
        song.Add("snare", -26, 0.12, t => t
            .Beat(song, "theme variation parade crane", "....x.......x... > ....x...o.o.xoxx", Snare)
            .Beat(song, "march refrain", "....x..g....x..g > x.x.x.x.xoxoxoxx", Snare)
            .Beat(song, "return flags last home", "....x..g....x.o.", Snare).Beat(song, "press", "........x.....g.", Snare)
            .Beat(song, "workshop", "....x.......x...", Snare));
        // Five hits fill the second half of a bar, falling from B3 to B2 while they move from left
        // to right. Steps 8 and 12 divide by four and get force 0.95, the others 0.7. The track is
        // stereo because each hit carries its own pan.
        song.Add("barrels", -28, 0.15, t =>
        {
            // With bars counted from zero, this picks the last bar of each group of four: 3, 7, 11
            // and so on.
            var fills = song["alone..home"].SelectMany(part => Enumerable.Range(part.From, part.Bars)).Where(bar => bar % 4 == 3);
            // Heap gets a fill in each of its bars. It covers bars 44 to 47, and 47 % 4 is 3, so
            // that bar is already among the fills; Bars - 1 adds just 44 to 46 and keeps bar 47
            // from sounding twice.
            foreach (var bar in fills.Concat(song["heap"].SelectMany(part => Enumerable.Range(part.From, part.Bars - 1))))
                foreach (var (step, note, pan) in new[] { (8, "B3", -0.6), (10, "B3", -0.6), (11, "F#3", -0.2), (12, "D3", 0.2), (14, "B2", 0.6) })
                    t.Lay(song.Time(bar * 16 + step), Drums.Tom(NotePitch.Of(note), step % 4 == 0 ? 0.95 : 0.7), 1, pan);
        }, stereo: true);
        song.Add("cymbals", -35, 0.05, t => t
            .Beat(song, "theme variation parade crane", "x.o.x.o.x.o.x.o.", Hat).Beat(song, "march return workshop flags..home", "..x...x...x...x.", Hat)
            .Beat(song, "press heap", "x...x...x...x...", Hat), pan: 0.3);
        return song;
    }

    /// <summary>
    /// Sounding for 85 percent of the written length leaves a gap, so repeated notes such as the B4
    /// B4 of Stamp are heard as two.
    /// </summary>
    static float[] Horn(Note note, double seconds, uint seed) => Brass.Play(note.Pitch, seconds * 0.85, note.Force, seed, players: 2);
    static float[] Bars(Note note, double seconds, uint seed) => Mallets.Marimba(note.Pitch, note.Force);
    static float[] Kick(double force, uint seed) => Drums.Kick(force, 56, seed);
    static float[] Snare(double force, uint seed) => Drums.Snare(force, seed, 215, 0.16);
    static float[] Hat(double force, uint seed) => Drums.Hat(force, 0.08, seed);
}
