namespace Brackenride;

/// <summary>The parts that shake on a motorbike: chain, fork, levers.</summary>
public static class ChassisSounds
{
    /// <summary>Seconds into <see cref="Leap"/> at which the wheels leave the ground.</summary>
    public const float LeapAt = 0.5f;

    static readonly ResonantBody Link = ResonantBody.Of(2350, 0.05, (1, 1), (1.47, 0.8), (2.09, 0.7), (2.56, 0.5), (3.4, 0.35), (4.3, 0.2));
    static readonly ResonantBody Swingarm = ResonantBody.Of(410, 0.09, (1, 1), (1.83, 0.7), (2.71, 0.5), (4.2, 0.35), (6.3, 0.2));

    static readonly ResonantBody Panels = new(new(118, 0.12, 0.8), new(187, 0.10, 1),
        new(329, 0.07, 0.9), new(540, 0.05, 0.7), new(910, 0.035, 0.5), new(1580, 0.02, 0.3));

    /// <summary>The chain whips against its guard, ever more weakly.</summary>
    public static float[] ChainSlap(uint seed, int slaps)
    {
        var dice = new SoundDice(seed);
        var tape = new Tape(0.5);
        var at = 0.0;
        for (var i = 0; i < slaps; i++)
        {
            var force = Math.Pow(0.72, i);
            tape.Lay(at, Swingarm.Strike(0.0004, dice: dice), 0.5 * force);
            for (var link = 0; link < 5; link++)
                tape.Lay(at + dice.Between(0, 0.012), Link.Strike(0.00004, dice.Around(0.12), dice: dice), 0.35 * force * dice.Between(0.2, 1));
            at += 0.055 * Math.Pow(0.9, i) * dice.Around(0.2);
        }
        return tape.Left;
    }

    /// <summary>Oil pressed through the fork's valve.</summary>
    public static float[] Damper(double seconds, uint seed) =>
        Waveform.Noise(seconds, seed).Band(2400, 0.8).Shape(Waveform.Curve((0, 0), (0.02, 1), (seconds * 0.5, 0.5), (seconds, 0)));

    public static float[] Clunk(uint seed) => Swingarm.Strike(0.0003, 0.8, 0.8, new SoundDice(seed));

    /// <summary>The bike goes down: it strikes the ground, tumbles and slides, and what hangs loose rattles out.</summary>
    public static Tape Crash(uint seed)
    {
        var dice = new SoundDice(seed);
        var tape = new Tape(1.1);
        var (at, force) = (0.0, 1.0);
        for (var blow = 0; blow < 4; blow++)
        {
            tape.Lay(at, Panels.Strike(0.0003, dice.Around(0.15), 1, dice), force);
            tape.Lay(at + 0.006, Swingarm.Strike(0.0002, dice.Around(0.3), 0.7, dice), 0.4 * force);
            tape.Lay(at, Waveform.Noise(0.08, seed + (uint)blow).LowPass(2500).Fade(0.001, 0.07), 0.5 * force);
            at += dice.Between(0.09, 0.2);
            force *= dice.Between(0.6, 0.85);
        }
        var slide = Waveform.Pink(0.7, seed + 10).Band(dice.Between(1200, 1900), 0.6).Shape(Waveform.Curve((0, 0), (0.08, 1), (0.3, 0.5), (0.7, 0))).Peak();
        return Reverb.Outdoors(tape.Lay(0.03, slide, 0.5).Lay(0.16, ChainSlap(seed + 11, 6), 0.6));
    }

    /// <summary>The rider presses the fork down, and it pushes the bike off the ground.</summary>
    public static Tape Leap()
    {
        var squeeze = Waveform.Noise(LeapAt, 92).Band(800, 0.8).Shape(Waveform.Curve((0, 0), (0.06, 0.6), (LeapAt - 0.08, 1), (LeapAt, 0)));
        var push = Waveform.Noise(0.25, 94).Band(1700, 0.7).Shape(Waveform.Curve((0, 0), (0.03, 1), (0.25, 0)));
        return Reverb.Outdoors(new Tape(LeapAt + 0.35)
            .Lay(0, Panels.Strike(0.002), 0.3).Lay(0, squeeze, 0.25)
            .Lay(LeapAt, push, 0.8).Lay(LeapAt, Waveform.Glide(0.2, Waveform.Curve((0, 95), (0.2, 210))).Fade(0.01, 0.2), 0.8)
            .Lay(LeapAt + 0.01, Clunk(93), 0.15).Lay(LeapAt + 0.08, ChainSlap(91, 2), 0.12), 0.1);
    }
}
