/*
 * Builds a 100-bar Song in Make from the chord and melody strings above it. Make names the parts
 * in playing order, then adds tracks that pick parts by name and render them through the small
 * functions at the end. Most rhythm tracks repeat 16-step patterns, while crash and toms loop over
 * the parts and place single hits by step. Lead guitar and flute share the tunes, trade bars at
 * the campfire, and join a second guitar and a high flute in the finale.
 */
namespace Brackenride;

/// <summary>Forest: driving acoustic rock in E minor. Theme and chorus, then out into a clearing in the major, a solo, a campfire, and home.</summary>
public static class ForestMusic
{
    /// <summary>
    /// Serves theme, variation, solo and return, so a change here must suit the melodies Theme,
    /// Variation, Solo and Above. Two chords between bar lines, as in Dsus4 D, share one bar.
    /// </summary>
    const string Verse = "Em7 | Cadd9 | G | Dsus4 D | Em7 | Cadd9 | G | D";
    const string Chorus = "Cadd9 | D | Em7 | G/B | Cadd9 | D | Em7 | Dsus4 D";
    /// <summary>
    /// Six bars and two, together the usual eight. Rise is a part of its own so that guitar, bass
    /// and drums can switch to busier patterns for just those two bars.
    /// </summary>
    const string Quiet = "Am7 | Em7 | Cadd9 | G | Am7 | Em7", Rise = "Cadd9 | Dsus4 D";
    const string Clearing = "G | D/F# | Em7 | Cadd9 | G/B | Am7 | Cadd9 | Dsus4 D";
    const string Campfire = "Em7 | G | Cadd9 | D | Em7 | G | Cadd9 | Dsus4 D";
    /// <summary>
    /// The first four bars of Verse, used for intro, breath and home.
    /// </summary>
    const string WayHome = "Em7 | Cadd9 | G | Dsus4 D";

    const string Theme = """
        B4:4 E5:2 F#5:2 G5:6 F#5:2 | E5:4 D5:2 E5:8 -:2 | B4:4 D5:2 E5:2 D5:6 B4:2 | A4:6 B4:2 A4:6 -:2 |
        B4:4 E5:2 F#5:2 G5:6 A5:2 | B5:4 A5:2 G5:6 E5:4 | D5:4 G5:2 A5:2 G5:4 D5:4 | F#5:4 E5:2 D5:6 -:4
        """;

    const string Variation = """
        B4:4 E5:2 F#5:2 G5:2 A5:2 G5:2 F#5:2 | E5:4 D5:2 E5:6 G5:4 | B5:4 A5:2 B5:2 G5:6 D5:2 | E5:2 D5:2 A4:8 -:4 |
        B4:4 E5:2 F#5:2 G5:2 A5:4 B5:2 | D6:4 B5:2 G5:6 E5:4 | D5:2 E5:2 G5:4 B5:4 A5:4 | F#5:6 G5:2 A5:8
        """;

    /// <summary>
    /// Shares its name with the Song class. In an expression inside this class, Song means this
    /// melody; as a return type or after new it means the class.
    /// </summary>
    const string Song = """
        G5:6 A5:2 G5:4 E5:4 | F#5:6 G5:2 A5:8 | B5:6 A5:2 G5:4 E5:4 | D5:12 -:2 D5:2 |
        E5:4 G5:4 C6:6 B5:2 | A5:6 F#5:2 D5:4 F#5:4 | G5:6 F#5:2 E5:8 | D5:4 G5:4 F#5:6 -:2
        """;

    /// <summary>
    /// A second voice for Song with the same rhythm in every bar, each note three to five semitones
    /// lower: G5:6 A5:2 above becomes E5:6 E5:2 here. Edit the two together, or they stop moving as
    /// a pair.
    /// </summary>
    const string Below = """
        E5:6 E5:2 E5:4 C5:4 | D5:6 D5:2 F#5:8 | G5:6 F#5:2 E5:4 B4:4 | B4:12 -:2 B4:2 |
        C5:4 E5:4 G5:6 G5:2 | F#5:6 D5:2 A4:4 D5:4 | E5:6 D5:2 B4:8 | A4:4 D5:4 D5:6 -:2
        """;

    const string Still = """
        E5:8 C5:4 D5:4 | B4:12 -:4 | G4:4 C5:4 E5:6 D5:2 | D5:12 -:4 |
        E5:8 C5:4 D5:4 | G5:8 F#5:4 E5:4 | E5:8 G5:8 | G5:8 A5:8
        """;

    const string Walk = """
        D5:4 G5:4 A5:2 B5:6 | A5:6 G5:2 F#5:4 D5:4 | E5:4 G5:4 A5:2 B5:6 | G5:6 E5:2 D5:8 |
        D5:4 G5:4 A5:2 B5:2 D6:4 | C6:6 B5:2 A5:4 E5:4 | G5:4 A5:2 G5:2 E5:4 G5:4 | G5:4 A5:4 F#5:6 -:2
        """;

    const string Stream = """
        B5:3 A5:3 G5:2 D5:4 G5:4 | A5:3 G5:3 F#5:2 D5:6 -:2 | G5:3 F#5:3 E5:2 B4:4 E5:4 | D5:2 E5:2 G5:8 -:4 |
        B5:3 A5:3 G5:2 D5:4 B5:4 | C6:3 B5:3 A5:2 E5:6 -:2 | E5:4 G5:2 A5:2 C6:4 D6:4 | A5:4 G5:4 F#5:4 A5:4
        """;

    /// <summary>
    /// Like Song, this name is also a class: the bare word passes the melody, while new Solo
    /// creates the flute's player. B5:1 A5:1 in the fifth bar are the shortest notes in the piece.
    /// </summary>
    const string Solo = """
        E5:2 G5:2 A5:2 B5:2 D6:4 B5:4 | C6:2 B5:2 G5:2 E5:2 G5:6 -:2 | B4:2 D5:2 G5:2 B5:2 A5:3 G5:3 D5:2 | G5:2 A5:2 G5:2 D5:2 F#5:6 -:2 |
        B5:1 A5:1 G5:2 E5:2 G5:2 B5:2 D6:2 E6:4 | D6:2 C6:2 G5:2 C6:2 E6:4 D6:4 | D6:2 B5:2 G5:2 B5:2 A5:2 G5:2 D5:4 | F#5:2 G5:2 A5:2 D6:2 A5:6 -:2
        """;

    /// <summary>
    /// Fills bars 1, 3, 5 and 7 and rests in the others, while Answer does the reverse. Both are
    /// laid over campfire, so the -:16 rests are what keep flute and guitar from talking over each
    /// other.
    /// </summary>
    const string Call = """
        B4:4 E5:2 F#5:2 G5:8 | -:16 | G5:4 E5:2 D5:2 E5:8 | -:16 |
        B4:4 E5:2 F#5:2 G5:4 B5:4 | -:16 | C6:4 B5:2 A5:2 G5:8 | -:16
        """;

    const string Answer = """
        -:16 | B5:2 A5:2 G5:2 D5:2 G5:6 -:2 | -:16 | F#5:2 G5:2 A5:2 F#5:2 D5:6 -:2 |
        -:16 | D6:2 B5:2 A5:2 G5:2 B5:6 -:2 | -:16 | G5:2 A5:2 D5:2 G5:2 F#5:6 -:2
        """;

    /// <summary>
    /// Long, high notes for the flute in return, where the lead guitar plays Theme underneath.
    /// </summary>
    const string Above = """
        B5:12 -:4 | G5:8 C6:8 | B5:12 -:4 | A5:14 -:2 |
        B5:8 D6:8 | E6:8 C6:8 | B5:12 -:4 | A5:8 D6:6 -:2
        """;

    const string Highest = """
        E6:8 C6:8 | D6:14 -:2 | E6:8 B5:8 | D6:8 B5:4 G5:4 |
        E6:12 D6:4 | D6:8 A5:8 | B5:8 E6:8 | D6:14 -:2
        """;

    const string Farewell = "B5:6 A5:2 G5:8 | E5:4 G5:4 D5:8 | B4:4 D5:4 G5:8 | G5:8 F#5:6 -:2";

    public static Song Make()
    {
        // Part order sets the reach of selectors such as theme..chorus and return..home. It also
        // sets where each part starts and stops, which the crash and tom loops read.
        var song = new Song(148, swing: 0.10,
            new("intro", WayHome), new("theme", Verse, -1.5), new("variation", Verse, -1), new("chorus", Chorus, 0.5),
            new("quiet", Quiet, -0.5), new("rise", Rise, -0.5), new("refrain", Chorus, 0.8),
            new("breath", WayHome, -0.5), new("clearing", Clearing, -0.5), new("stream", Clearing), new("solo", Verse, 0.3), new("campfire", Campfire),
            new("return", Verse), new("finale", Chorus, 0.8), new("home", WayHome, -0.5))
        {
            RoomDecay = 1.1, RoomSize = 0.7, Air = 2,
        };

        const string drive = "D...D.U...U.D.U.", full = "D.u.D.U.u.U.D.U.", light = "d...d.u...u.d.u.";
        // The left guitar plays in every part, with one pattern for each; the right guitar joins
        // in only eight of the fifteen. Wood comes last, so it works on all the strums laid before
        // it.
        song.Add("guitar left", -24, 0.10, t => t
            .Strum(song, "intro breath", "D...x.U.x.U.D.U.", 1).Strum(song, "theme..chorus refrain solo return..home", drive, 2)
            .Strum(song, "quiet", "D.....u...u.d...", 3).Strum(song, "rise", "D.D.D.D.D.D.DUDU", 4)
            .Strum(song, "clearing stream", "D...u.d.u...u.d.", 5).Strum(song, "campfire", "x...x.u.x...x.u. > D.D.D.D.D.D.DUDU", 6).Wood(), pan: -0.75);
        // Uses other patterns and seeds than the left guitar, so the two sides do not simply
        // double each other.
        song.Add("guitar right", -25, 0.10, t => t
            .Strum(song, "variation stream return home", light, 7).Strum(song, "chorus refrain finale", full, 8)
            .Strum(song, "solo", "..U...U...U...UU", 9).Wood(), pan: 0.75);

        // Leaves out intro and breath, so the bass makes an entrance at theme and again at
        // clearing.
        song.Add("bass", -24.5, 0, t => t
            .Notes(song, song.BassLine("theme variation stream return home", "R.....R.R...5.n.", 28), Bass, seed: 20)
            .Notes(song, song.BassLine("chorus solo finale", "R.R.R.R.R.R.5.n.", 28), Bass, seed: 21)
            .Notes(song, song.BassLine("quiet campfire", "R...............", 28), Bass, seed: 22)
            .Notes(song, song.BassLine("rise refrain", "R.R.R.R.R.R.R.R.", 28), Bass, seed: 23)
            .Notes(song, song.BassLine("clearing", "R.......5.......", 28), Bass, seed: 24));

        song.Add("kick", -22, 0.02, t => t
            .Beat(song, "intro breath campfire", "x.......x.......", Boots)
            .Beat(song, "theme variation stream return home", "x.....o.x.x..... x.....o.x..x..o.", Kick)
            .Beat(song, "chorus refrain finale", "x.....x.x.x...o. x..x..x.x.x.....", Kick).Beat(song, "quiet clearing", "x...............", Kick)
            .Beat(song, "rise solo", "x...x...x...x...", Kick));
        // Clearing is missing here, which leaves it with only the kick and shaker for rhythm.
        song.Add("snare", -23.5, 0.12, t => t
            .Beat(song, "intro breath campfire", "....x.......x...", Drums.Clap)
            .Beat(song, "theme variation return", "....x..g.g..x... ....x..g..g.x..g", Snare)
            .Beat(song, "chorus refrain finale solo", "....x..g.g..x..g", Snare).Beat(song, "quiet", "................ > ....o.......o...", Snare)
            .Beat(song, "rise", "....o.......o... > o.o.o.o.o.o.xoxx", Snare)
            .Beat(song, "stream", "....o..g.g..o..g", Snare).Beat(song, "home", "....x..g.g..x... > ....x..g.gooxoxo", Snare));
        song.Add("cymbals", -34.5, 0.05, t => t
            .Beat(song, "theme variation rise stream home", "x.o.x.o.x.o.x.o.", Hat).Beat(song, "chorus refrain solo finale", "x.o.x.o.x.o.x.og", Open)
            .Beat(song, "return", "x.ogx.ogx.ogx.og", Hat), pan: 0.3);
        song.Add("crash", -33, 0.1, t =>
        {
            // One crash at the start of each listed part. From picks both sound and side: 12 gives
            // seed 62 and, as 12 % 8 is 4, pan -0.4; 16 gives seed 66 and pan 0.4.
            foreach (var part in song["theme variation chorus refrain stream solo return finale home"])
                t.Lay(song.Time(part.Start), Drums.Crash((uint)(50 + part.From)), 1, part.From % 8 == 4 ? -0.4 : 0.4);
        }, stereo: true);
        song.Add("toms", -29, 0.12, t =>
        {
            // A fill in the last 16 steps of each part, leading into the next. With Stop at 192
            // the hits run from step 184 to 191, falling from A3 to B2 while moving from left to
            // right. Steps 8 and 12 are on the beat and get force 0.95, the rest 0.7. Home is left
            // out because nothing follows it.
            foreach (var part in song["theme variation chorus refrain stream solo return finale"])
                foreach (var (step, note, pan) in new[] { (8, "A3", -0.5), (10, "A3", -0.5),
                    (11, "E3", -0.1), (12, "E3", 0.0), (14, "B2", 0.5), (15, "B2", 0.5) })
                    t.Lay(song.Time(part.Stop - 16 + step), Drums.Tom(NotePitch.Of(note), step % 4 == 0 ? 0.95 : 0.7), 1, pan);
        }, stereo: true);
        song.Add("tambourine", -36, 0.1, t => t.Beat(song, "chorus refrain finale", "..o.x.o...o.x.o.", Drums.Tambourine), pan: -0.5);
        song.Add("shaker", -37, 0.1, t => t.Beat(song, "clearing stream campfire", "o.g.x.g.o.g.x.gg", Drums.Shaker), pan: 0.45);

        // Amplify must come before Echo, so that the repeats are copies of the amplified sound and
        // do not pile up inside the amplifier. Lead shapes each note over time: its wobble is zero
        // until 0.25 s and full at 0.55 s, so short notes stay straight. When the seed divides by
        // three, the note also starts 0.5 low and recovers within a few hundredths of a second.
        song.Add("lead", -23, 0.16, t => t
            .Notes(song, song.Melody(("theme return", Theme), ("variation", Variation), ("chorus refrain finale", Song)), Lead, seed: 100)
            .Notes(song, song.Melody(("stream", Stream), ("solo", Solo), ("campfire", Answer)), Lead, seed: 600)
            .Amplify(2.6).Echo(song, 6, 0.26, 3), stereo: true);
        // Has its own track, and so its own Amplify: mixed into the lead track, the two voices
        // would meet in one amplifier.
        song.Add("second lead", -27, 0.16, t => t.Notes(song, song.Melody("refrain finale", Below), Lead, seed: 500).Amplify(2.2), pan: 0.45);
        song.Add("flute", -24, 0.3, t => new Solo { Vibrato = 0.25 }.Play(t, song, new Flute(7),
            song.Melody(("quiet", Still), ("clearing", Walk), ("campfire", Call), ("return", Above), ("home", Farewell))).Echo(song, 8, 0.3, 3), stereo: true);
        song.Add("high flute", -28, 0.35, t => new Solo { Vibrato = 0.25 }.Play(t, song, new Flute(8), song.Melody("finale", Highest)), pan: -0.4);
        return song;
    }

    /// <summary>
    /// Passes everything on unchanged, which gives the five bass patterns one place to alter their
    /// sound.
    /// </summary>
    static float[] Bass(Note note, double seconds, uint seed) => BassGuitar.Play(note, seconds, seed);
    /// <summary>
    /// The seed is there only to fit the shape Beat calls; Stomp gets the force alone.
    /// </summary>
    static float[] Boots(double force, uint seed) => Drums.Stomp(force);
    static float[] Kick(double force, uint seed) => Drums.Kick(force, 54, seed);
    static float[] Snare(double force, uint seed) => Drums.Snare(force, seed);
    static float[] Hat(double force, uint seed) => Drums.Hat(force, 0.07, seed);
    /// <summary>
    /// Lets one pattern hold both long and short strokes: force 0.95 lasts 0.24, force 0.7 lasts
    /// 0.09, and exactly 0.9 still counts as short.
    /// </summary>
    static float[] Open(double force, uint seed) => Drums.Hat(force, force > 0.9 ? 0.24 : 0.09, seed);

    /// <summary>Each note ends just before the next: two at once would growl in the amplifier.</summary>
    static float[] Lead(Note note, double seconds, uint seed) =>
        new PluckedString { Sustain = 7, Shine = 0.9, Place = 0.22, Softness = 0.12, Shimmer = 2 }.Play(note.Pitch, seconds - 0.04, note.Force, seed,
            t => 0.18 * Math.Clamp((t - 0.25) / 0.3, 0, 1) * Math.Sin(Math.Tau * 5.4 * t) - 0.5 * Math.Exp(-t / 0.02) * (seed % 3 == 0 ? 1 : 0));
}
