/*
 * Layers a first blow, noise and many small random strikes into sounds of breaking, blasting and
 * hitting. Times are drawn from a seeded SoundDice and often bent by a power, so that events crowd
 * near the start and thin out. Planks, Gun and Impact end in Reverb.Outdoors, while Explosion
 * makes its own echo.
 */
namespace Brackenride;

/// <summary>Things that break, burst or are hit.</summary>
public static class BreakageSounds
{
    static readonly ResonantBody Board = new(
        new(210, 0.10, 0.9), new(345, 0.09, 1), new(560, 0.075, 0.9), new(830, 0.06, 0.75), new(1240, 0.045, 0.6),
        new(1750, 0.032, 0.5), new(2600, 0.022, 0.35), new(3900, 0.014, 0.22));

    /// <summary>The blow, the fibres that tear one after the other, and the pieces that fall.</summary>
    public static Tape Planks()
    {
        var dice = new SoundDice(171);
        var tape = new Tape(1.5);
        tape.Lay(0, Board.Strike(0.0002, 0.62, 0.8, dice), 1).Lay(0, Waveform.Noise(0.05, 172).HighPass(700).Fade(0.0005, 0.05), 0.6);

        // The power pulls the tears forward: a draw of 0.5 lands at 0.092 s, not 0.16. Loudness
        // also decays with time, to about 0.49 there and 0.085 at the latest moment, 0.32 s.
        for (var i = 0; i < 70; i++)
        {
            var at = 0.32 * Math.Pow(dice.Between(0, 1), 1.8);
            tape.Lay(at, Board.Strike(0.00003, dice.Between(1.2, 2.8), dice.Between(2, 5), dice), dice.Between(0.1, 0.55) * Math.Exp(-at / 0.13));
            tape.Lay(at, Waveform.Noise(0.006, (uint)(200 + i)).HighPass(1800).Fade(0.0002, 0.006), dice.Between(0.1, 0.4) * Math.Exp(-at / 0.13));
        }

        for (var i = 0; i < 11; i++)
        {
            var (at, pitch, force) = (dice.Between(0.18, 0.95), dice.Between(0.75, 1.7), dice.Between(0.15, 0.5));
            tape.Lay(at, Board.Strike(0.00015, pitch, 1.1, dice), force);
            // Each piece bounces once, 50 to 90 ms later, at nearly the same pitch and 0.45 of the
            // force. The latest bounce falls at 1.04 s, which leaves the tape room to ring out.
            tape.Lay(at + dice.Between(0.05, 0.09), Board.Strike(0.00015, pitch * 1.02, 1.3, dice), force * 0.45);
        }
        return Reverb.Outdoors(tape);
    }

    /// <summary>A short hard front, a ball of fire that rolls away, and debris.</summary>
    public static Tape Explosion()
    {
        var dice = new SoundDice(181);
        var tape = new Tape(3.2);

        tape.Lay(0, Waveform.Noise(0.12, 182).LowPass(Waveform.Curve((0, 14000), (0.1, 1500))).Fade(0.0004, 0.11), 2.4);
        tape.Lay(0.004, Waveform.Glide(1.1, Waveform.Curve((0, 118), (0.10, 62), (0.6, 38), (1.1, 30))).Fade(0.003, 1.1), 1.25);

        var fire = Waveform.Pink(3, 183).LowPass(Waveform.Curve((0, 5200), (0.18, 1500), (0.9, 480), (3, 140))).Peak();
        var flicker = Waveform.Noise(3, 184).LowPass(19).Peak();
        // Slow noise makes the fire surge: with flicker between -1 and 1 the factor runs from 0.1
        // to 1.9. Both arrays are made 3 seconds long because one index walks through both.
        for (var i = 0; i < fire.Length; i++) fire[i] *= 1 + 0.9f * flicker[i];
        tape.Lay(0.006, fire.Fade(0.006, 2.6), 2.1);

        // Debris falls between 0.12 and 1.82 s. The weight (2 - at) / 2 needs times below 2, or it
        // would turn negative and grow again.
        for (var i = 0; i < 60; i++)
        {
            var at = 0.12 + 1.7 * Math.Pow(dice.Between(0, 1), 1.5);
            tape.Lay(at, new ResonantBody(new Resonance(dice.Between(500, 3800), 0.02, 1), new Resonance(dice.Between(300, 2000), 0.03, 0.7)).Strike(0.00006),
                0.16 * dice.Between(0.1, 1) * (2 - at) / 2);
        }

        // Drive changes the samples in place, and it comes after all layers so that they distort
        // together. The echo below is then taken from the driven sound.
        tape.Left.Drive(1.9);
        // The copy keeps the low-pass off the tape itself, which is both source and target here.
        return tape.Lay(0.19, tape.Left.Copy().LowPass(420), 0.22);
    }

    /// <summary>The cannon that shoots balls across the track.</summary>
    public static Tape Gun() => Reverb.Outdoors(new(new Tape(0.9)
        .Lay(0, Waveform.Noise(0.09, 191).LowPass(Waveform.Curve((0, 9000), (0.07, 900))).Fade(0.0005, 0.08), 1)
        .Lay(0, Waveform.Glide(0.35, Waveform.Curve((0, 210), (0.05, 95), (0.3, 62))).Fade(0.001, 0.32), 1.1)
        .Lay(0.002, new ResonantBody(new Resonance(276, 0.16, 1), new Resonance(502, 0.11, 0.9), new Resonance(930, 0.08, 0.6)).Strike(0.0002), 0.8)
        .Lay(0.08, Waveform.Pink(0.7, 192).LowPass(700).Fade(0.02, 0.7), 0.7).Left.Drive(1.5)), 0.3);

    /// <summary>A ball or a body hits something hollow.</summary>
    public static Tape Impact() => Reverb.Outdoors(new Tape(0.3)
        .Lay(0, new ResonantBody(new Resonance(88, 0.15, 0.7), new Resonance(171, 0.12, 0.8), new Resonance(296, 0.10, 0.9),
            new Resonance(520, 0.07, 0.8), new Resonance(1100, 0.04, 0.6), new Resonance(1900, 0.025, 0.4)).Strike(0.00016), 1)
        .Lay(0, Waveform.Noise(0.04, 195).LowPass(4200).Fade(0.0005, 0.06), 0.9));
}
