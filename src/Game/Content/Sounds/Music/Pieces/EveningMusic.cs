/*
 * Builds one Song from text: the constants hold chords and tunes, Make lays them out as named
 * parts, and the small functions at the end turn single notes or hits into samples. Make creates
 * the Song with its part list first, then derives chord voicings from song.Harmony, then adds one
 * track per instrument. Tracks find their bars by part name, so a name in a selector must match
 * one given to the Song constructor. From theme to home the tune passes between vibraphone,
 * guitar, flute, piano and horns, with one lead at a time.
 */
namespace Brackenride;

/// <summary>
/// An evening with time to spare: a lazy groove for vibraphone and electric piano, in E with a bright sixth.
/// Then a walk with the bass, lanterns for the horns, and the theme again, late and low.
/// </summary>
public static class EveningMusic
{
    /// <summary>
    /// Alone and Intro share a progression but remain two parts, so instruments can enter in
    /// stages: piano, bass and cymbals begin at alone, while the kick waits for intro.
    /// </summary>
    const string Alone = "Em9 | A7", Intro = Alone;
    const string Verse = "Em9 | A7 | Em9 | A7 | Gmaj7 | F#m7 | Em9 | A7sus4 A7";
    const string Middle = "Gmaj7 | A | F#m7 | Bm7 | Gmaj7 | A | Em9 | Bm7";
    const string Walk = "Em9 | A7 | Gmaj7 | F#m7 | Em9 | A7 | Bm7 | Bm7";
    const string Lanterns = "Dmaj9 | Gmaj7 | Em9 | A7sus4 A7 | Dmaj9 | Gmaj7 | Em9 | A7";
    /// <summary>
    /// Repeats the last four bars of Verse, just as Farewell repeats the last four bars of Theme.
    /// Change one pair and the other should follow, or tune and chords drift apart.
    /// </summary>
    const string Home = "Gmaj7 | F#m7 | Em9 | A7sus4 A7";

    /// <summary>
    /// A note is pitch:length, a dash is a rest, and each bar adds up to 16 steps: the first is
    /// 2+2+2+2+6+2. The eight bars match the eight of Verse, over which the tune is laid.
    /// </summary>
    const string Theme = """
        -:2 E5:2 G5:2 A5:2 B5:6 A5:2 | G5:2 E5:2 C#5:2 E5:6 -:4 | -:2 E5:2 G5:2 A5:2 B5:4 D6:4 | C#6:2 A5:2 G5:2 E5:6 -:4 |
        D6:3 B5:3 G5:2 F#5:4 D5:4 | C#6:3 A5:3 F#5:2 E5:4 C#5:4 | B4:2 D5:2 E5:2 G5:2 F#5:4 E5:4 | D5:4 E5:4 C#5:6 -:2
        """;

    const string Variation = """
        B5:3 B5:3 A5:2 G5:4 E5:4 | A5:3 G5:3 E5:2 C#5:6 -:2 | B5:3 B5:3 D6:2 B5:4 G5:4 | A5:3 C#6:3 A5:2 G5:6 -:2 |
        B5:6 A5:2 G5:2 F#5:2 D5:4 | A5:6 E5:2 F#5:2 E5:2 C#5:4 | G5:3 F#5:3 E5:2 B4:4 D5:4 | D5:4 E5:4 A5:6 -:2
        """;

    const string Long = """
        D6:6 B5:2 F#5:8 | E6:6 C#6:2 A5:8 | C#6:6 A5:2 F#5:4 E5:4 | D5:4 F#5:4 B5:8 |
        D6:6 B5:2 G5:4 F#5:4 | E5:4 A5:4 C#6:8 | B5:6 G5:2 F#5:4 E5:4 | D5:4 F#5:4 A5:4 F#5:4
        """;

    const string Stroll = """
        -:4 B4:2 D5:2 E5:3 G5:3 F#5:2 | E5:6 C#5:2 A4:4 -:4 | -:4 D5:2 F#5:2 G5:3 B5:3 A5:2 | A5:6 E5:2 C#5:4 -:4 |
        -:2 G5:2 F#5:2 E5:2 D5:3 E5:3 B4:2 | C#5:3 E5:3 G5:2 A5:6 -:2 | B5:3 A5:3 F#5:2 D5:4 E5:4 | F#5:10 -:6
        """;

    /// <summary>
    /// Written an octave above where it sounds: Make passes -12 along with it, so the opening F#5
    /// comes out as F#4.
    /// </summary>
    const string Glow = """
        F#5:4 E5:2 A5:6 F#5:4 | D5:4 B4:2 D5:6 -:4 | G5:4 F#5:2 B5:6 G5:4 | E5:4 D5:2 E5:2 C#5:4 -:4 |
        F#5:4 E5:2 A5:6 C#6:4 | B5:4 A5:2 F#5:6 D5:4 | E5:4 G5:4 F#5:4 D5:4 | C#5:4 E5:4 A5:6 -:2
        """;

    const string Low = """
        E4:6 G4:2 F#4:8 | E4:4 C#4:2 E4:10 | G4:6 B4:2 A4:4 G4:4 | A4:4 G4:4 E4:4 -:4 |
        B4:6 A4:2 F#4:4 D4:4 | A4:6 F#4:2 E4:4 C#4:4 | D4:4 E4:4 G4:4 F#4:4 | E4:8 C#4:6 -:2
        """;

    /// <summary>
    /// Keeps the outline of Theme but fills its long notes: B5:6 A5:2 in the first bar becomes B5:3
    /// D6:3 B5:2, still 8 steps.
    /// </summary>
    const string Company = """
        -:2 E5:2 G5:2 A5:2 B5:3 D6:3 B5:2 | A5:2 G5:2 E5:2 C#5:2 E5:4 -:4 | -:2 E5:2 G5:2 A5:2 B5:2 D6:2 E6:4 | C#6:2 E6:2 C#6:2 A5:2 G5:4 E5:4 |
        D6:3 B5:3 G5:2 A5:2 F#5:2 D5:4 | C#6:3 A5:3 F#5:2 A5:2 E5:2 C#5:4 | B4:2 D5:2 E5:2 G5:2 B5:4 F#5:4 | G5:4 E5:4 A5:6 -:2
        """;

    const string Farewell = "D6:3 B5:3 G5:2 F#5:4 D5:4 | C#6:3 A5:3 F#5:2 E5:4 C#5:4 | B4:2 D5:2 E5:2 G5:2 F#5:4 E5:4 | D5:4 E5:4 C#5:6 -:2";

    public static Song Make()
    {
        // The order here also decides what a selector such as theme..long takes in, so moving or
        // inserting a part changes which instruments play in it. The list adds up to 72 bars:
        // eight parts of 8, one of 4 and two of 2.
        var song = new Song(96, swing: 0.22,
            new("alone", Alone), new("intro", Intro), new("theme", Verse, -0.6), new("variation", Verse, -0.3),
            new("long", Middle, 0.2), new("return", Verse, 0.4),
            new("walk", Walk, -0.3), new("lanterns", Lanterns), new("late", Verse, -0.3), new("last", Verse, 0.6), new("home", Home))
        {
            RoomDecay = 1.6, RoomSize = 0.9, RoomBright = 6000, Air = 4,
        };
        // Comes after the Song because the voicings are made from its chords. The second
        // vibraphone and the horn section share one voicing, so a new range for horns moves both.
        var (hand, horns) = (song.Harmony.Voices(4, NotePitch.Of("G3"), NotePitch.Of("E5")), song.Harmony.Voices(3, NotePitch.Of("E4"), NotePitch.Of("C#6")));

        song.Add("vibraphone", -22, 0.28, t => t
            .Notes(song, song.Melody(("theme return", Theme), ("last", Company), ("home", Farewell)), Vibes, 0.05, 10).Echo(song, 6, 0.22, 3), stereo: true);
        // Jazz asks for 0.03 s less than the note's length, so 0.50 s becomes 0.47 s and a small
        // gap is left before the next note.
        song.Add("guitar", -22.5, 0.2,
            t => t.Notes(song, song.Melody(("variation", Variation), ("late", Low)), Jazz, -0.1, 20).Echo(song, 6, 0.2, 2), stereo: true);
        song.Add("flute", -23, 0.32,
            t => new Solo { Glide = 0.05, Vibrato = 0.3 }.Play(t, song, new Flute(21), song.Melody("long", Long)).Echo(song, 6, 0.26, 3), stereo: true);
        song.Add("solo piano", -22.5, 0.25, t => t.Notes(song, song.Melody("walk", Stroll), Keys, 0, 33).Echo(song, 6, 0.2, 2), stereo: true);
        song.Add("solo horns", -23, 0.3, t => t.Notes(song, song.Melody("lanterns", Glow, -12), Horn, seed: 42), pan: 0.1);
        song.Add("second vibraphone", -29, 0.3, t => t.Notes(song, song.Arpeggio("lanterns late", horns, "......2.....1..."), Vibes, seed: 12), pan: 0.4);
        // The three patterns cover the whole song except walk, where the solo piano has the tune.
        song.Add("piano", -26, 0.2, t => t
            .Notes(song, song.Chords("alone..variation return last home", hand, "x..o..-...x.-.o-"), Keys, seed: 30)
            .Notes(song, song.Chords("long lanterns", hand, "x.....o...x....."), Keys, seed: 31)
            .Notes(song, song.Chords("late", hand, "x............... > x.......o......."), Keys, seed: 32), pan: -0.35);
        song.Add("horns", -30, 0.25, t => t.Notes(song, song.Chords("variation return walk last", horns, "..........x.-.x-"), Horn, seed: 40), pan: 0.45);

        song.Add("scratch", -30, 0.08,
            t => t.Strum(song, "theme..walk last home", "..x.U.x...x.U.xx", 50).Strum(song, "lanterns", "..x...x...x...x.", 51).Wood(), pan: 0.65);
        // The four patterns share out the parts so that each has exactly one bass line; a part
        // named twice would get two. In walk the notes fall on steps 0, 4, 8 and 12, one to a
        // beat.
        song.Add("bass", -23, 0, t => t
            .Notes(song, song.BassLine("alone..variation return last home", "R..R..-.8.5.-.n.", 28), BassGuitar.Play, seed: 60)
            .Notes(song, song.BassLine("long lanterns", "R.....R.5...8.n.", 28), BassGuitar.Play, seed: 61)
            .Notes(song, song.BassLine("walk", "R...3...5...n...", 28), BassGuitar.Play, seed: 62)
            .Notes(song, song.BassLine("late", "R.........5.....", 28), BassGuitar.Play, seed: 63));

        // Silent in alone and late. Late also goes without cymbals, scratch and horns, and last
        // brings them all back.
        song.Add("kick", -22.5, 0.02,
            t => t.Beat(song, "intro..variation return last", "x..o......x..o..", Kick).Beat(song, "long walk lanterns home", "x.........x.....", Kick));
        song.Add("snare", -26, 0.14,
            t => t.Beat(song, "theme..long lanterns", "....x..g.g..x..g", Snare).Beat(song, "return last home", "....x..g.g..x.go", Snare)
                .Beat(song, "walk late", "....o.......o...", Drums.Clap));
        song.Add("cymbals", -35, 0.05,
            t => t.Beat(song, "alone..return lanterns last home", "x.o.x.oox.o.x.o.", Hat).Beat(song, "walk", "x...x.o.x...x.o.", Hat), pan: 0.3);
        song.Add("shaker", -37, 0.08, t => t.Beat(song, "variation..return lanterns..home", "gogxgogxgogxgogx", Drums.Shaker), pan: -0.45);
        return song;
    }

    /// <summary>
    /// Takes seconds and seed only to fit the shape Notes calls. A written length spaces the melody
    /// but never reaches the instrument.
    /// </summary>
    static float[] Vibes(Note note, double seconds, uint seed) => Mallets.Vibraphone(note.Pitch, note.Force);
    static float[] Keys(Note note, double seconds, uint seed) => ElectricPiano.Play(note.Pitch, seconds, note.Force);
    /// <summary>
    /// Plays shorter and softer than written: 1.0 s at force 0.5 becomes 0.8 s at 0.4.
    /// </summary>
    static float[] Horn(Note note, double seconds, uint seed) => Brass.Play(note.Pitch, seconds * 0.8, note.Force * 0.8, seed, players: 2);
    static float[] Kick(double force, uint seed) => Drums.Kick(force, 50, seed);
    static float[] Snare(double force, uint seed) => Drums.Snare(force, seed, 180, 0.18);
    static float[] Hat(double force, uint seed) => Drums.Hat(force, 0.06, seed);

    /// <summary>Thick strings under the thumb, with the treble turned down.</summary>
    static float[] Jazz(Note note, double seconds, uint seed) =>
        new PluckedString { Sustain = 3, Shine = 0.3, Place = 0.3, Softness = 0.3 }.Play(note.Pitch, seconds - 0.03, note.Force, seed).LowPass(3200);
}
