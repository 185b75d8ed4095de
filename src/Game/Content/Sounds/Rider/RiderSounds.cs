/*
 * Makes the cheers and cries of pain, each from curves over seconds that a HumanVoice speaks with
 * a fixed seed. Every voice goes through Helmet; the cries go on to Fall, which lays them over a
 * crash, 0.07 s after its start. Man and woman share the curves and differ in throat, pitch and
 * seed.
 */
namespace Brackenride;

/// <summary>What the rider shouts, from inside a helmet; in pain, with the bike that goes down under him.</summary>
public static class RiderSounds
{
    public static Tape CheerMan() => Cheer(1, 1, 101);
    /// <summary>
    /// The arguments are throat, pitch and seed: at 1.62 the cheer's highest point, 345 Hz, becomes
    /// about 559 Hz, while 1.17 moves only the resonances.
    /// </summary>
    public static Tape CheerWoman() => Cheer(1.17, 1.62, 102);
    public static Tape PainMan() => Grunt(1, 1, 111);
    public static Tape PainWoman() => Grunt(1.17, 1.75, 112);
    public static Tape OuchMan() => Ouch(1, 1, 113);
    public static Tape OuchWoman() => Ouch(1.17, 1.7, 114);

    /// <summary>"Yeah!"</summary>
    static Tape Cheer(double throat, double pitch, uint seed) => Helmet(new HumanVoice
    {
        Throat = throat,
        Hz = Scaled(pitch, Waveform.Curve((0, 205), (0.12, 250), (0.28, 345), (0.50, 325), (0.72, 255), (0.95, 170)), 5.2, 0.010),
        Level = Waveform.Curve((0, 0), (0.05, 0.5), (0.16, 0.8), (0.26, 1), (0.55, 0.85), (0.75, 0.5), (0.95, 0)),
        Breath = Waveform.Curve((0, 0.15), (0.2, 0.08), (0.6, 0.12), (0.95, 0.5)),
        Rough = 0.022,
        Mouth = [(0, Vowel.I), (0.07, Vowel.I), (0.20, Vowel.E), (0.36, Vowel.A), (0.62, Vowel.A), (0.9, Vowel.Uh)],
    }.Speak(1, seed));

    /// <summary>"Ugh!": the blow drives the air out.</summary>
    static Tape Grunt(double throat, double pitch, uint seed) => Fall(seed, new HumanVoice
    {
        Throat = throat,
        Hz = Scaled(pitch, Waveform.Curve((0, 150), (0.05, 205), (0.16, 160), (0.38, 92)), 0, 0),
        Level = Waveform.Curve((0, 0), (0.015, 1), (0.12, 0.8), (0.24, 0.3), (0.40, 0)),
        Breath = Waveform.Curve((0, 0.5), (0.04, 0.18), (0.2, 0.3), (0.38, 0.8)),
        Rough = 0.06,
        Mouth = [(0, Vowel.Uh), (0.16, Vowel.Uh), (0.34, Vowel.Closed)],
    }.Speak(0.45, seed));

    /// <summary>"Ow!"</summary>
    static Tape Ouch(double throat, double pitch, uint seed) => Fall(seed, new HumanVoice
    {
        Throat = throat,
        Hz = Scaled(pitch, Waveform.Curve((0, 190), (0.07, 285), (0.22, 240), (0.5, 130)), 0, 0),
        Level = Waveform.Curve((0, 0), (0.02, 1), (0.2, 0.9), (0.34, 0.45), (0.52, 0)),
        Breath = Waveform.Curve((0, 0.3), (0.04, 0.12), (0.3, 0.2), (0.5, 0.7)),
        Rough = 0.04,
        Mouth = [(0, Vowel.A), (0.14, Vowel.A), (0.34, Vowel.U), (0.5, Vowel.W)],
    }.Speak(0.55, seed));

    /// <summary>The ground comes first, the voice a moment later.</summary>
    static Tape Fall(uint seed, float[] voice) => ChassisSounds.Crash(seed * 20).Peak().Lay(0.07, Helmet(voice).Peak(), 0.5);

    /// <summary>
    /// Pitch stretches the height of the curve, not its timing. The shake is a share of the pitch:
    /// 0.010 sways 345 Hz by about 3.5 Hz either way, and 0 leaves the curve steady.
    /// </summary>
    static Func<double, double> Scaled(double pitch, Func<double, double> curve, double shakeHz, double shake) =>
        t => pitch * curve(t) * (1 + shake * Math.Sin(Math.Tau * shakeHz * t));

    /// <summary>A helmet keeps the treble in, hums a little at 500 Hz, and the ground throws back an echo.</summary>
    static Tape Helmet(float[] voice)
    {
        // Changes the array itself, which is why the result isn't kept. The echoes filter copies,
        // so the second isn't dulled by the first one's low pass. The tape is 0.1 s longer than
        // the voice, room for the echo that starts 0.047 s late.
        voice.Peak().Drive(1.6).HighPass(170).Bell(520, 1.2, 3).Through(AudioFilter.HighShelf(3400, -6));
        return new Tape(voice.Length / (double)Tape.Rate + 0.1).Lay(0, voice).Lay(0.011, voice.Copy().LowPass(1800), 0.25)
            .Lay(0.047, voice.Copy().LowPass(1200), 0.10);
    }
}
