namespace Brackenride;

/// <summary>What comes out of the ground or down a slope.</summary>
public static class EarthSounds
{
    /// <summary>Boulders that roll, jump and knock against each other, in a deep rumble.</summary>
    public static Tape Rockfall()
    {
        var dice = new SoundDice(301);
        var tape = new Tape(3.4);
        tape.Lay(0, Waveform.Pink(3.3, 302).LowPass(190).Shape(Waveform.Curve((0, 0), (0.5, 1), (1.6, 0.8), (3.3, 0))).Peak(), 0.9);
        for (var i = 0; i < 46; i++)
        {
            var (at, size) = (0.15 + 2.7 * Math.Pow(dice.Between(0, 1), 1.2), dice.Between(0.6, 1.9));
            var stone = new ResonantBody(new Resonance(150 * size, 0.06, 1), new Resonance(330 * size, 0.045, 0.8),
                new Resonance(720 * size, 0.025, 0.5), new Resonance(1500 * size, 0.012, 0.3));
            tape.Lay(at, stone.Strike(0.0003, dice: dice), dice.Between(0.2, 1) / size * (1 - at / 4));
        }
        return Reverb.Outdoors(tape);
    }

    /// <summary>Steam that breaks out and spends itself.</summary>
    public static Tape Geyser() => Reverb.Outdoors(new Tape(2.8)
        .Lay(0, Waveform.Noise(2.6, 303).Band(2400, 0.35).Shape(Waveform.Curve((0, 0), (0.05, 1), (0.7, 0.7), (2.6, 0))).Peak(), 0.8)
        .Lay(0, Waveform.Pink(2.4, 304).LowPass(320).Shape(Waveform.Curve((0, 0), (0.04, 1), (0.5, 0.6), (2.4, 0))).Peak(), 0.9));
}
