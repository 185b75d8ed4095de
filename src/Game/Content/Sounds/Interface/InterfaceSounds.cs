/*
 * Builds the menu and reward sounds by laying struck notes, knocks and sweeps on a Tape at times
 * given in seconds. Notes and Star hold the patterns that several sounds share; the others write
 * out their own layers. Click, CountTick, BoxThump and Whoosh stay dry, and the rest finish in
 * Reverb.Place. Denied alone leaves the scale, with an F beside its E.
 */
namespace Brackenride;

/// <summary>The voice of buttons, popups and rewards: short blows on wood and glass, tuned to D E F# A B.</summary>
public static class InterfaceSounds
{
    /// <summary>
    /// Also used away from buttons, at other pitches: 1.5 in CountTick and 0.6 in BoxThump.
    /// Retuning it changes those as well.
    /// </summary>
    static readonly ResonantBody Button = new(new(620, 0.035, 0.8), new(1180, 0.028, 1), new(2050, 0.018, 0.6), new(3900, 0.010, 0.35));
    static readonly ResonantBody Crate = new(new(68, 0.20, 0.7), new(121, 0.17, 0.8), new(204, 0.13, 0.9),
        new(337, 0.10, 0.9), new(560, 0.07, 0.8), new(980, 0.04, 0.55), new(1700, 0.02, 0.3));

    /// <summary>
    /// The second, higher and weaker strike comes 17 ms after the first, close enough to be heard
    /// as one click with two parts.
    /// </summary>
    public static Tape Click() => new Tape(0.09).Lay(0, Button.Strike(0.00006), 1).Lay(0.017, Button.Strike(0.00005, 1.35), 0.35);

    /// <summary>
    /// Confirm rises by a fifth and Back falls by one, so the direction tells them apart.
    /// </summary>
    public static Tape Confirm() => Notes(0.5, Mallets.Marimba, 0.07, 0.12, "D5", "A5");
    public static Tape Back() => Notes(0.45, Mallets.Marimba, 0.07, 0.12, "A4", "D4");

    /// <summary>
    /// The instrument is passed as a function of pitch and force, and the force is fixed at 0.8.
    /// Note i starts at i * apart, so two notes at 0.07 start at 0 and 70 ms.
    /// </summary>
    static Tape Notes(double seconds, Func<double, double, float[]> instrument, double apart, double wet, params string[] notes)
    {
        var tape = new Tape(seconds, stereo: true);
        for (var i = 0; i < notes.Length; i++) tape.Lay(i * apart, instrument(NotePitch.Of(notes[i]), 0.8));
        return Reverb.Place(tape, wet, 0.4, 0.4);
    }

    /// <summary>Two dull knocks on the same low note: nothing moves.</summary>
    public static Tape Denied() => Reverb.Place(new Tape(0.5, stereo: true)
        .Lay(0, Mallets.Marimba(NotePitch.Of("E4"), 0.8)).Lay(0, Mallets.Marimba(NotePitch.Of("F4"), 0.5), 0.5)
        .Lay(0.11, Mallets.Marimba(NotePitch.Of("E4"), 0.9)).Lay(0.11, Mallets.Marimba(NotePitch.Of("F4"), 0.5), 0.5)
        .Lay(0, Crate.Strike(0.0005, 1.6, 2), 0.3).Lay(0.11, Crate.Strike(0.0005, 1.6, 2), 0.3), 0.06, 0.4, 0.3);

    public static Tape PopupOpen() => Reverb.Place(new Tape(0.45, stereo: true)
        .Lay(0, SignalSounds.Whoosh(0.26, 500, 2600, 311), 0.35)
        .Lay(0.11, Mallets.Kalimba(NotePitch.Of("D5"), 0.7), 0.5, -0.2).Lay(0.16, Mallets.Kalimba(NotePitch.Of("F#5"), 0.7), 0.5, 0.2), 0.1, 0.4, 0.4);

    /// <summary>
    /// Turns PopupOpen round: the notes come before the sweep instead of after it, and they fall
    /// from F#5 to B4 where the other rises from D5 to F#5.
    /// </summary>
    public static Tape PopupClose() => Reverb.Place(new Tape(0.4, stereo: true)
        .Lay(0, Mallets.Kalimba(NotePitch.Of("F#5"), 0.6), 0.5, 0.2).Lay(0.05, Mallets.Kalimba(NotePitch.Of("B4"), 0.6), 0.5, -0.2)
        .Lay(0.04, SignalSounds.Whoosh(0.22, 350, 1700, 312), 0.3), 0.08, 0.4, 0.4);

    /// <summary>
    /// The number of notes does more than fill the chord: it also picks the seed and the amount of
    /// glitter in Star.
    /// </summary>
    public static Tape Star1() => Star(0.9, "D5", "A5");
    public static Tape Star2() => Star(1.0, "F#5", "B5", "D6");
    public static Tape Star3() => Star(1.3, "A5", "D6", "F#6", "A6");

    /// <summary>A star lands: a thump, its chord, and more glitter with each one.</summary>
    static Tape Star(double seconds, params string[] notes)
    {
        var dice = new SoundDice((uint)(320 + notes.Length));
        var tape = new Tape(seconds, stereo: true).Lay(0, Crate.Strike(0.0006, 1.5, 1.6), 0.5);
        for (var i = 0; i < notes.Length; i++)
        {
            // i % 2 - 0.5 puts even notes left and odd ones right. The glockenspiel an octave
            // above takes the opposite side, so each note spans both.
            tape.Lay(i * 0.028, Mallets.Vibraphone(NotePitch.Of(notes[i]), 0.8), 0.55, i % 2 - 0.5);
            tape.Lay(i * 0.028, Mallets.Glockenspiel(NotePitch.Of(notes[i]) + 12, 0.7), 0.22, 0.5 - i % 2);
        }
        // Two notes give 2 sparks, three give 6 and four give 10. They cycle through the chord two
        // octaves up, and fewer than two notes would give none.
        for (var i = 0; i < notes.Length * 4 - 6; i++)
            tape.Lay(0.08 + dice.Between(0, 0.45), Mallets.Glass(NotePitch.Of(notes[i % notes.Length]) + 24, 0.4), 0.06, dice.Between(-0.9, 0.9));
        return Reverb.Place(tape, 0.18, 0.6, 1);
    }

    /// <summary>Short enough to be played twenty times a second; the game raises its pitch as the sum grows.</summary>
    public static Tape CountTick() =>
        new Tape(0.06).Lay(0, Mallets.Kalimba(NotePitch.Of("A5"), 0.6).Fade(0.0005, 0.07), 0.8).Lay(0, Button.Strike(0.00005, 1.5), 0.3);

    public static Tape LevelUp()
    {
        var tape = new Tape(2, stereo: true).Lay(0, SignalSounds.Whoosh(0.5, 400, 5000, 331), 0.2);
        var at = 0.0;
        // Six notes 60 ms apart leave the time at 0.36 s, which is where the brass chord, the top
        // note and the crash all start. Adding a note here moves that landing too.
        foreach (var note in new[] { "D4", "F#4", "A4", "D5", "F#5", "A5" })
        {
            tape.Lay(at, Mallets.Marimba(NotePitch.Of(note), 0.9), 0.6, -0.3);
            tape.Lay(at, Mallets.Celesta(NotePitch.Of(note) + 12, 0.6), 0.3, 0.3);
            at += 0.06;
        }
        foreach (var (note, pan) in new[] { ("D4", 0.0), ("A4", -0.4), ("D5", 0.4), ("F#5", 0.0) })
            tape.Lay(at, Brass.Play(NotePitch.Of(note), 0.75, 0.8, 332), 0.3, pan);
        tape.Lay(at, Mallets.Glockenspiel(NotePitch.Of("D7"), 0.8), 0.2).Lay(at, Drums.Crash(333), 0.12);
        return Reverb.Place(tape, 0.2, 0.8, 1.3);
    }

    public static Tape BoxThump() => new Tape(0.5).Lay(0, Crate.Strike(0.0002, dice: new SoundDice(341)), 1)
        .Lay(0, Waveform.Noise(0.05, 342).LowPass(2600).Fade(0.001, 0.05), 0.5).Lay(0.05, Button.Strike(0.0001, 0.6), 0.12);

    public static Tape Whoosh() => new(SignalSounds.Whoosh(0.55, 350, 4200, 351));

    public static Tape Reward()
    {
        var tape = new Tape(1.6, stereo: true);
        var at = 0.0;
        foreach (var note in new[] { "A4", "D5", "E5", "F#5", "A5", "D6" })
        {
            // The time doubles as pan: over the six notes the kalimba moves from -0.3 to -0.04 and
            // the glockenspiel from 0.3 to 0.04, so the two close in on the centre before the
            // chord at 0.312 s.
            tape.Lay(at, Mallets.Kalimba(NotePitch.Of(note), 0.9), 0.6, -0.3 + at);
            tape.Lay(at, Mallets.Glockenspiel(NotePitch.Of(note) + 12, 0.6), 0.2, 0.3 - at);
            at += 0.052;
        }
        foreach (var note in new[] { "D5", "F#5", "A5", "D6" }) tape.Lay(at, Mallets.Vibraphone(NotePitch.Of(note), 0.8), 0.35);
        return Reverb.Place(tape, 0.2, 0.6, 1.2, 7000);
    }

    /// <summary>A better part for the bike: a ratchet, three turns, and the click with which it sits.</summary>
    public static Tape Upgrade()
    {
        var steel = ResonantBody.Of(1450, 0.09, (1, 0.8), (1.71, 1), (2.63, 0.7), (4.1, 0.5), (5.9, 0.3));
        var dice = new SoundDice(361);
        var tape = new Tape(1.5, stereo: true);
        // Two runs of seven clicks, at 0 to 0.144 s and 0.27 to 0.414 s, the second slightly
        // higher. Both end before the closing blow at 0.56 s.
        for (var turn = 0; turn < 2; turn++)
            for (var i = 0; i < 7; i++) tape.Lay(turn * 0.27 + i * 0.024, steel.Strike(0.00004, 1.2 + turn * 0.1, 3, dice), 0.3, 0.3);
        // The same steel struck at 0.7 of its pitch, with the crate under it, so the part sits
        // down lower than the ratchet ran.
        tape.Lay(0.56, steel.Strike(0.00008, 0.7, 0.7, dice), 0.7).Lay(0.56, Crate.Strike(0.0005, 1.3, 1.3), 0.6);
        foreach (var (late, note) in new[] { (0.0, "D5"), (0.05, "A5"), (0.1, "D6") }) tape.Lay(0.60 + late, Mallets.Vibraphone(NotePitch.Of(note), 0.8), 0.5);
        return Reverb.Place(tape, 0.15, 0.5, 0.8);
    }
}
