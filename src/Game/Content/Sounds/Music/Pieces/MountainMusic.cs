/*
 * Builds an 84-bar Song in Make from chord and melody strings, rendered by the small functions at
 * the end. Make sets the part order, derives two chord voicings from it, and adds tracks that
 * choose their bars by part name. Banjo, flute and whistle take turns with the tune, while a
 * second flute adds a line above the banjo or replies to the first flute. Intro and climb have no
 * tune and rest on the banjo rolls.
 */
namespace Brackenride;

/// <summary>
/// The mountains: a banjo that never rests for long, and a flute from across the valley, in G.
/// Somebody whistles at the ford, an echo answers from the rocks, and a reel leads up to the last theme.
/// </summary>
public static class MountainMusic
{
    /// <summary>
    /// Used for both intro and home; Farewell is four bars long to match.
    /// </summary>
    const string Intro = "G | G | Cadd9 | D";
    const string Verse = "G | G | Cadd9 | G | G | Em7 | Cadd9 D | G";
    const string Middle = "Em7 | Cadd9 | G | D | Em7 | Cadd9 | Am7 | D";
    const string Ford = "Cadd9 | G | D | Em7 | Cadd9 | G | Am7 D | G";
    const string Reel = "G | D | Em7 | D | G | D | Cadd9 D | G";
    const string Rocks = "G | G | Em7 | Em7 | Cadd9 | Cadd9 | Am7 | D";
    const string Climb = "Em7 | Cadd9 | Am7 | D";

    const string Theme = """
        D5:2 E5:2 G5:4 B5:2 A5:2 G5:4 | D5:2 E5:2 G5:2 A5:2 B5:4 D5:4 | E5:2 G5:2 C6:4 B5:2 A5:2 G5:4 | D5:4 B4:2 D5:2 G5:6 -:2 |
        D5:2 E5:2 G5:4 B5:2 A5:2 G5:4 | E5:2 G5:2 B5:4 D6:2 B5:2 G5:4 | E5:2 G5:2 C6:2 B5:2 A5:2 F#5:2 D5:4 | G5:6 D5:2 G5:6 -:2
        """;

    /// <summary>
    /// Heard twice over the Verse chords: alone on the flute in call, then from the second flute in
    /// return, against the banjo's Theme. A change has to work with Theme as well.
    /// </summary>
    const string Call = """
        B5:6 A5:2 G5:4 D5:4 | B5:4 D6:4 B5:4 A5:2 G5:2 | C6:6 B5:2 G5:4 E5:4 | B5:8 D5:4 G5:4 |
        B5:6 A5:2 G5:4 B5:4 | G5:6 B5:2 E6:4 D6:4 | C6:4 G5:4 A5:4 F#5:4 | G5:12 -:4
        """;

    const string Pass = """
        E5:4 G5:4 B5:6 A5:2 | G5:4 E5:4 C5:4 E5:4 | D5:4 G5:4 B5:6 A5:2 | A5:4 F#5:4 D5:8 |
        E5:4 G5:4 B5:4 D6:4 | E6:6 C6:2 G5:8 | C6:4 A5:4 E5:4 G5:4 | F#5:4 A5:4 D6:6 -:2
        """;

    const string Whistled = """
        E5:3 G5:3 A5:2 G5:6 -:2 | D5:3 G5:3 A5:2 B5:6 -:2 | A5:3 F#5:3 D5:2 F#5:4 A5:4 | G5:4 F#5:2 E5:2 B4:6 -:2 |
        E5:3 G5:3 C6:2 D6:4 C6:4 | B5:3 A5:3 G5:2 D5:6 -:2 | C6:3 B5:3 A5:2 F#5:4 A5:4 | G5:10 -:6
        """;

    /// <summary>
    /// Runs almost without a break in two-step notes, eight to a full bar, which is why the rolls
    /// track stays out of reel and summit.
    /// </summary>
    const string Steps = """
        G5:2 B5:2 D6:2 B5:2 G5:2 A5:2 B5:2 G5:2 | A5:2 F#5:2 D5:2 F#5:2 A5:2 B5:2 A5:2 F#5:2 |
        G5:2 E5:2 B4:2 E5:2 G5:2 A5:2 B5:2 G5:2 | A5:2 B5:2 A5:2 F#5:2 D5:4 -:4 |
        G5:2 B5:2 D6:2 B5:2 G5:2 A5:2 B5:2 D6:2 | D6:2 A5:2 F#5:2 A5:2 D6:4 A5:4 | E5:2 G5:2 C6:2 G5:2 F#5:2 A5:2 D6:2 A5:2 | B5:2 A5:2 G5:4 G5:6 -:2
        """;

    const string Above = """
        D6:12 B5:4 | G5:4 B5:4 D6:8 | E6:8 D6:4 C6:4 | B5:8 D6:8 |
        D6:12 B5:4 | E6:8 B5:8 | E6:8 A5:8 | G5:4 B5:4 D6:6 -:2
        """;

    /// <summary>
    /// Plays in bars 1, 3, 5, 7 and 8, and Echo only in 2, 4 and 6, so the flutes never overlap in
    /// rocks and the first has the last two bars to itself. The -:16 rests hold the two lines in
    /// step.
    /// </summary>
    const string Shout = "D5:4 G5:4 B5:8 | -:16 | E5:4 G5:4 B5:4 D6:4 | -:16 | C6:4 G5:4 E5:8 | -:16 | E5:4 A5:4 C6:8 | A5:4 F#5:4 D5:8";

    const string Echo = "-:16 | D5:4 G5:4 B5:6 -:2 | -:16 | E5:4 G5:4 B5:6 -:2 | -:16 | G5:4 E5:4 D5:6 -:2 | -:16 | -:16";

    const string Farewell = "B5:6 A5:2 G5:8 | D5:4 G5:4 B5:8 | C6:6 B5:2 G5:8 | A5:4 F#5:4 D5:8";

    public static Song Make()
    {
        // The order matters to climb..last, call..last and intro..call, which take in whatever
        // lies between their ends.
        var song = new Song(126, swing: 0.10,
            new("intro", Intro), new("theme", Verse, -0.5), new("call", Verse, -0.8), new("pass", Middle, -0.3),
            new("return", Verse, 0.6), new("ford", Ford, -0.5), new("reel", Reel),
            new("rocks", Rocks, -0.3), new("climb", Climb), new("summit", Reel, 0.7), new("last", Verse, 0.7), new("home", Intro, -1.5))
        {
            RoomDecay = 1.7, RoomSize = 1.1, Air = 3,
        };
        // Three voices each, so the arpeggio patterns use the digits 0 to 2. Roll serves the banjo
        // and the lower range serves the kalimba.
        var (roll, low) = (song.Harmony.Voices(3, NotePitch.Of("G4"), NotePitch.Of("G5")), song.Harmony.Voices(3, NotePitch.Of("G3"), NotePitch.Of("B4")));

        // Banjo lets a note ring 0.12 s past its length but never beyond 0.9 s: 0.20 s becomes
        // 0.32 s, and anything from 0.78 s up is held at 0.9 s.
        song.Add("banjo", -22, 0.12, t => t.Notes(song, song.Melody(("theme return last", Theme), ("reel summit", Steps)), Banjo, seed: 10));
        // Sixteen notes to the bar where the banjo has no tune. Under Theme the first two steps of
        // each beat are left empty, so the tune can be heard.
        song.Add("rolls", -27, 0.12, t => t
            .Notes(song, song.Arpeggio("intro call pass climb home", roll, "0120210201202102"), Banjo, seed: 600)
            .Notes(song, song.Arpeggio("theme return last", roll, "..12..02..12..21"), Banjo, seed: 700), pan: -0.4);
        song.Add("flute", -23, 0.35, t => new Solo { Glide = 0.035, Attack = 0.05, Vibrato = 0.28 }.Play(t, song, new Flute(11),
            song.Melody(("call", Call), ("pass", Pass), ("rocks", Shout), ("home", Farewell))).Echo(song, 8, 0.34, 4), stereo: true);
        // Has its own Flute and track, so it can sit to one side and overlap the first flute's
        // echoes.
        song.Add("answer", -27, 0.35,
            t => new Solo { Attack = 0.05, Vibrato = 0.25 }.Play(t, song, new Flute(12), song.Melody(("return", Call), ("last", Above), ("rocks", Echo)))
                .Echo(song, 8, 0.3, 3), pan: 0.4);
        song.Add("whistle", -24, 0.3,
            t => new Solo { Glide = 0.05, Vibrato = 0.2 }.Play(t, song, new Whistle(13), song.Melody("ford", Whistled)).Echo(song, 6, 0.2, 2), stereo: true);
        song.Add("kalimba", -30, 0.25,
            t => t.Notes(song, song.Arpeggio("pass rocks", low, "0...2...1...2...", 4), Tines, seed: 50)
                .Notes(song, song.Arpeggio("ford", low, "0.1.2.1.0.1.2.1.", 4), Tines, seed: 51), pan: 0.5);

        // Rests in intro and rocks. Boots, washboard and banjo are silent in rocks too, leaving
        // the flutes with kalimba, bass and shaker until climb builds up again.
        song.Add("guitar", -26.5, 0.1, t => t
            .Strum(song, "theme call", "....D.......D.u.", 60).Strum(song, "pass ford", "D.....u.d...u.u.", 61)
            .Strum(song, "return reel summit last", "..D.u.D...D.u.Du", 62)
            .Strum(song, "climb home", "D...D...D...D.D. > D.D.D.D.D.D.DUDU", 63).Wood(), pan: 0.65);
        // Gives every part exactly one bass line. Climb is the busiest, with a note on every
        // second step.
        song.Add("bass", -24, 0, t => t
            .Notes(song, song.BassLine("intro..call home", "R.......5.......", 28), BassGuitar.Play, seed: 70)
            .Notes(song, song.BassLine("pass ford rocks", "R...........5.n.", 28), BassGuitar.Play, seed: 71)
            .Notes(song, song.BassLine("return reel summit last", "R...5...R...5.n.", 28), BassGuitar.Play, seed: 72)
            .Notes(song, song.BassLine("climb", "R.R.R.R.R.R.R.R.", 28), BassGuitar.Play, seed: 73));

        // The stomps follow the energy of the part: two to a bar in theme, one in pass and ford,
        // four from climb to last.
        song.Add("boots", -26, 0.05, t => t
            .Beat(song, "theme call reel", "x.......x.......", Boots).Beat(song, "pass ford", "x...............", Boots)
            .Beat(song, "return climb..last", "x...o...x...o...", Boots));
        song.Add("washboard", -32, 0.08, t => t
            .Beat(song, "theme call", "..o.x.go..o.x.og", Board).Beat(song, "pass", "....x.......x...", Board)
            .Beat(song, "return reel summit last", "g.o.x.gog.o.x.og", Board)
            .Beat(song, "climb", "o.o.o.o.o.o.o.o. > x.o.x.o.xoxoxoxo", Board), pan: -0.2);
        song.Add("hands", -30, 0.2, t => t.Beat(song, "reel summit", "....x.......x...", Drums.Clap), pan: 0.2);
        song.Add("shaker", -37, 0.08, t => t.Beat(song, "call..last", "o.g.x.g.o.g.x.g.", Drums.Shaker), pan: 0.4);
        return song;
    }

    /// <summary>Steel strings on a drum's skin: loud at once, and gone.</summary>
    static float[] Banjo(Note note, double seconds, uint seed) =>
        new PluckedString { Sustain = 1.1, Shine = 0.3, Place = 0.09, Softness = 0.04 }.Play(note.Pitch, Math.Min(seconds + 0.12, 0.9), note.Force, seed)
            .HighPass(240).Bell(640, 1.1, 5).Bell(2900, 1, 3);

    /// <summary>
    /// Neither seconds nor seed is used, so the written length does not shape the sound.
    /// </summary>
    static float[] Tines(Note note, double seconds, uint seed) => Mallets.Kalimba(note.Pitch, note.Force);
    static float[] Boots(double force, uint seed) => Drums.Stomp(force);
    /// <summary>
    /// Makes a washboard out of the snare: other settings than a plain drum would have, then
    /// HighPass(900) to take away the low body and leave the scrape.
    /// </summary>
    static float[] Board(double force, uint seed) => Drums.Snare(force, seed, 320, 0.06).HighPass(900);
}
