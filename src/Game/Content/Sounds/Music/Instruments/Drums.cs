/*
 * Makes each drum from a few layers: resonant modes or a gliding tone for the body, and short
 * filtered noise for the stroke. The methods return plain samples and leave placing and panning to
 * the caller. Most add their own offset to the seed, so different drums given the same seed still
 * draw different noise. The two bronze bodies are built once and shared by all strokes.
 */
namespace Brackenride;

/// <summary>Drums and cymbals: stretched skins, wires that buzz, sheets of bronze with hundreds of modes.</summary>
public static class Drums
{
    static readonly ResonantBody Bronze = ResonantBody.Dense(17, 170, 320, 15500, 2.6, 0.05);
    static readonly ResonantBody HatBronze = ResonantBody.Dense(19, 70, 3100, 16500, 0.55, 0.1);

    /// <summary>
    /// The skin starts at 3.65 times its pitch, about 190 Hz for the default 52, and drops back in
    /// two stages: a fast one that gives the knock and a slower one that gives the weight.
    /// </summary>
    public static float[] Kick(double force, double hz = 52, uint seed = 1)
    {
        var click = Waveform.Noise(0.02, seed + 900).Band(2700, 0.5).Fade(0.0003, 0.016);
        return Waveform.Glide(0.42, t => hz * (1 + 2.3 * Math.Exp(-t / 0.012) + 0.35 * Math.Exp(-t / 0.06))).Fade(0.0012, 0.33)
            .Plus(new ResonantBody(new Resonance(hz * 2.1, 0.09, 0.35), new Resonance(hz * 3.4, 0.06, 0.35),
                new Resonance(hz * 5.6, 0.035, 0.25)).Strike(0.0002))
            .Plus(click, 1.3).Drive(1.5).Gain(force);
    }

    /// <summary>
    /// Force counts twice, in the mix and in the final gain. At half force the crack goes in at
    /// 0.40 instead of 0.80 but the wires at 0.24 instead of 0.30, so soft strokes are duller and
    /// not just quieter.
    /// </summary>
    public static float[] Snare(double force, uint seed = 1, double hz = 186, double wires = 0.24)
    {
        var skin = new ResonantBody(new Resonance(hz, 0.16, 1), new Resonance(hz * 1.59, 0.12, 0.7), new Resonance(hz * 2.14, 0.08, 0.45),
            new Resonance(hz * 2.65, 0.06, 0.3), new Resonance(hz * 3.6, 0.04, 0.25));
        var buzz = Waveform.Noise(0.34, seed + 700).HighPass(1500).Bell(4800, 0.8, 4).LowPass(11000).Fade(0.001, wires);
        var crack = Waveform.Noise(0.02, seed + 800).Band(2300, 0.6).Fade(0.0003, 0.018);
        return new Tape(0.36).Lay(0, skin.Strike(0.0002), 0.42).Lay(0.0015, buzz, 0.30 * (0.6 + 0.4 * force))
            .Lay(0, crack, 0.8 * force).Left.Drive(1.4).Gain(force);
    }

    /// <summary>
    /// The third argument of the strike falls as the hat gets longer: 1 at 0.28 s, 4 at 0.07 s. The
    /// length divides, so it must be above zero.
    /// </summary>
    public static float[] Hat(double force, double seconds, uint seed = 1) =>
        HatBronze.Strike(0.000008, 1, 0.28 / seconds, new SoundDice(seed + 600)).Peak(0.7)
            .Plus(Waveform.Noise(seconds * 1.5, seed + 601).HighPass(7500).Fade(0.0005, seconds * 1.4), 0.22).HighPass(5200).Gain(force);

    /// <summary>
    /// The wash fades on its own and again with the whole, at 4.3 per second together, so the
    /// sheet's ring outlasts it.
    /// </summary>
    public static float[] Crash(uint seed)
    {
        var sheet = Bronze.Strike(0.000006, dice: new SoundDice(seed)).Peak();
        var wash = Waveform.Noise(1.6, seed + 1).HighPass(3500).Shape(t => Math.Min(1, t / 0.015) * Math.Exp(-t * 3.4));
        return sheet.Plus(wash, 0.22).HighPass(350).Shape(t => Math.Exp(-t * 0.9));
    }

    /// <summary>A cymbal played backwards: it swells up to the moment at which the next part begins.</summary>
    public static float[] Swell(double seconds, uint seed)
    {
        // Only the beginning of the crash is kept, so that its loud stroke comes last once
        // reversed. A length beyond that of the crash makes the range throw.
        var sound = Crash(seed)[..Tape.Samples(seconds)];
        Array.Reverse(sound);
        return sound;
    }

    /// <summary>
    /// The pitch starts 35 % high and sinks back, as a struck skin does; the overtones stay at
    /// fixed multiples of the resting pitch.
    /// </summary>
    public static float[] Tom(double pitch, double force)
    {
        var hz = NotePitch.Hz(pitch);
        return Waveform.Glide(0.5, t => hz * (1 + 0.35 * Math.Exp(-t / 0.04))).Fade(0.001, 0.42)
            .Plus(new ResonantBody(new Resonance(hz * 1.59, 0.16, 0.4), new Resonance(hz * 2.14, 0.1, 0.25), new Resonance(hz * 2.9, 0.06, 0.2)).Strike(0.0002))
            .Plus(Waveform.Noise(0.015, 77).Band(2000, 0.6).Fade(0.0003, 0.012), 0.4).Gain(force);
    }

    /// <summary>
    /// The modes near 1, 1.5 and 2 times the pitch let the ear hear a note; the one at 0.85 dies
    /// away first and adds only a thud.
    /// </summary>
    public static float[] Timpani(double pitch, double force)
    {
        var hz = NotePitch.Hz(pitch);
        return new ResonantBody(new Resonance(hz, 1.6, 1), new Resonance(hz * 1.5, 1.2, 0.7), new Resonance(hz * 1.98, 0.9, 0.45),
            new Resonance(hz * 2.44, 0.7, 0.3), new Resonance(hz * 0.85, 0.3, 0.5))
            .Strike(0.0006).Plus(Waveform.Noise(0.05, 78).LowPass(900).Fade(0.001, 0.04), 0.3).Gain(force);
    }

    /// <summary>Seeds that hit the wall of the shaker a little after the hand.</summary>
    public static float[] Shaker(double force, uint seed = 1) =>
        Waveform.Noise(0.09, seed + 500).Band(6800, 0.9).Shape(Waveform.Curve((0, 0), (0.018, 1), (0.05, 0.4), (0.09, 0))).Gain(force);

    /// <summary>
    /// Seven pairs of jingles, each with its own two random modes, start within 18 ms and so blur
    /// into one rattle.
    /// </summary>
    public static float[] Tambourine(double force, uint seed = 1)
    {
        var dice = new SoundDice(seed + 400);
        var tape = new Tape(0.22);
        for (var i = 0; i < 7; i++)
            tape.Lay(dice.Between(0, 0.018),
                new ResonantBody(new Resonance(dice.Between(5200, 6800), 0.14, 1), new Resonance(dice.Between(8200, 12500), 0.11, 0.9)).Strike(0.000005), 0.25);
        return tape.Left.Gain(force);
    }

    /// <summary>Several hands that never meet at once.</summary>
    public static float[] Clap(double force, uint seed = 1)
    {
        // Five short claps fall at random before 0.024 s. The sixth comes after them at 0.026 s
        // and fades over 0.17 s instead of 0.022 s, which gives the clap its tail.
        var dice = new SoundDice(seed + 300);
        var tape = new Tape(0.28);
        for (var i = 0; i < 6; i++)
            tape.Lay(i == 5 ? 0.026 : dice.Between(0, 0.024),
                Waveform.Noise(0.2, seed * 31 + (uint)i).Band(dice.Between(1050, 1700), 1.0).Fade(0.0005, i == 5 ? 0.17 : 0.022), 0.8);
        return tape.Left.Gain(force);
    }

    /// <summary>A boot on a wooden floor.</summary>
    public static float[] Stomp(double force) =>
        new ResonantBody(new Resonance(74, 0.22, 1), new Resonance(127, 0.15, 0.7), new Resonance(236, 0.08, 0.4),
            new Resonance(410, 0.05, 0.25), new Resonance(900, 0.02, 0.15)).Strike(0.0004).Gain(force);
}
