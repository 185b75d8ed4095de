/*
 * Composes the cues of a run from mallets, drums, brass and a horn that is summed from sines. Each
 * public cue lays its voices on a stereo tape by start time and sends the tape through
 * Reverb.Place last, so that all voices share one room. Whoosh is the exception: it returns bare
 * samples, which Checkpoint mixes under its notes.
 */
namespace Brackenride;

/// <summary>The signals of a run. All their notes come from D E F# A B, which fit every piece of music in the game.</summary>
public static class SignalSounds
{
    public static Tape Checkpoint()
    {
        var tape = new Tape(1.3, stereo: true);
        var at = 0.0;
        foreach (var note in new[] { "D5", "F#5", "A5", "D6" })
        {
            tape.Lay(at, Mallets.Marimba(NotePitch.Of(note), 0.8), 0.6, -0.2);
            tape.Lay(at, Mallets.Vibraphone(NotePitch.Of(note), 0.7), 0.4, 0.2);
            // Twelve semitones up: the glockenspiel doubles each note an octave above the other
            // two mallets.
            tape.Lay(at, Mallets.Glockenspiel(NotePitch.Of(note) + 12, 0.7), 0.3, 0.3);
            at += 0.068;
        }
        // The loop has already stepped past the last note, to 0.272 s; taking one step back puts
        // A6 together with D6 at 0.204 s.
        tape.Lay(at - 0.068, Mallets.Glockenspiel(NotePitch.Of("A6"), 0.8), 0.35, -0.3);
        tape.Lay(0, Whoosh(0.5, 900, 4200, 131), 0.16);
        return Reverb.Place(tape, 0.16, 0.6, 0.9);
    }

    public static Tape Countdown() => Beep("D5", 0.17);

    /// <summary>The last beep: the same horn, an octave up, held, with its fifth.</summary>
    public static Tape CountdownGo() => Beep("D6", 0.62, "A5");

    /// <summary>
    /// The tape is 0.1 s longer than the beep and so holds the horn's whole release, which ends
    /// 0.05 s after it.
    /// </summary>
    static Tape Beep(string note, double seconds, string? with = null)
    {
        var tape = new Tape(seconds + 0.1, stereo: true).Lay(0, Horn(note, seconds));
        if (with is not null) tape.Lay(0, Horn(with, seconds), 0.6);
        return Reverb.Place(tape, 0.14, 0.5, 0.5);
    }

    /// <summary>A trackside horn: a reed with soft overtones.</summary>
    static float[] Horn(string note, double seconds)
    {
        var hz = NotePitch.Hz(note);
        return Waveform.Make(seconds + 0.06, t =>
            {
                var x = Math.Tau * hz * t;
                return Math.Sin(x) + 0.42 * Math.Sin(2 * x + 0.4) + 0.24 * Math.Sin(3 * x) + 0.10 * Math.Sin(4 * x + 1) + 0.05 * Math.Sin(5 * x);
            })
            .Shape(Waveform.Curve((0, 0), (0.006, 1), (0.05, 0.82), (seconds, 0.72), (seconds + 0.05, 0)));
    }

    /// <summary>Goal: brass in three steps up to a held chord, with drum and bells.</summary>
    public static Tape Fanfare()
    {
        var tape = new Tape(3.1, stereo: true);
        Chord(tape, 0.00, 0.13, 0.80, "D4", "A4", "D5");
        Chord(tape, 0.17, 0.13, 0.75, "D4", "A4", "D5");
        Chord(tape, 0.34, 0.28, 0.90, "B3", "F#4", "B4", "E5");
        Chord(tape, 0.68, 0.16, 0.85, "A3", "E4", "A4", "D5");
        Chord(tape, 0.88, 1.60, 1.00, "D3", "A3", "F#4", "A4", "D5", "F#5");

        // The middle stroke drops three semitones from D2 to B1, the root of the chord that begins
        // at 0.34. The exact comparison holds because both sides are the same literal.
        foreach (var (at, force) in new[] { (0.0, 0.7), (0.34, 0.6), (0.88, 1.0) })
            tape.Lay(at, Drums.Timpani(NotePitch.Of("D2") + (at == 0.34 ? -3 : 0), force), 0.5);
        tape.Lay(0.88, Drums.Crash(141), 0.28, 0.2);

        var bell = 0.94;
        // The time is raised before it is used, so the first bell sounds at 1.015 s and the fifth
        // at 1.315 s.
        foreach (var note in new[] { "D6", "F#6", "A6", "B6", "D7" }) tape.Lay(bell += 0.075, Mallets.Glockenspiel(NotePitch.Of(note), 0.6), 0.22, 0.4);
        return Reverb.Place(tape, 0.22, 0.9, 1.6);
    }

    /// <summary>
    /// Spreads the notes evenly from -0.5 to 0.5, so three notes sit at -0.5, 0 and 0.5. A single
    /// note goes to the middle, which also avoids dividing zero by zero. Start time and index both
    /// enter the seed, so repeated chords are not copies of each other.
    /// </summary>
    static void Chord(Tape tape, double at, double seconds, double force, params string[] notes)
    {
        for (var i = 0; i < notes.Length; i++)
            tape.Lay(at, Brass.Play(NotePitch.Of(notes[i]), seconds, force, (uint)(150 + i + at * 100)),
                0.34, notes.Length == 1 ? 0 : -0.5 + i / (notes.Length - 1.0));
    }

    /// <summary>Air that is cut by something fast.</summary>
    public static float[] Whoosh(double seconds, double lowHz, double highHz, uint seed)
    {
        // The cutoff peaks a little before the middle and ends below its start: for Checkpoint 900
        // Hz, 4200 Hz at 0.225 s, 720 Hz at 0.5 s.
        var hz = Waveform.Curve((0, lowHz), (seconds * 0.45, highHz), (seconds, lowHz * 0.8));
        return Waveform.Pink(seconds, seed).HighPass(lowHz * 0.35).LowPass(hz).LowPass(hz)
            .Shape(t => Math.Pow(Math.Sin(Math.PI * Math.Min(1, t / seconds)), 2) * (0.4 + 0.6 * Math.Sin(Math.PI * Math.Min(1, t / seconds)))).Peak();
    }
}
