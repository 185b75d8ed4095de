namespace Brackenride;

/// <summary>Birds that are near: a flock that takes off, and gulls over the water.</summary>
public static class BirdSounds
{
    /// <summary>Five pairs of wings, each with a beat of its own that gets softer as it climbs.</summary>
    public static Tape Wings()
    {
        var dice = new SoundDice(291);
        var tape = new Tape(2);
        for (var bird = 0; bird < 5; bird++)
        {
            var (at, pace, hz) = (dice.Between(0, 0.35), dice.Between(0.068, 0.09), dice.Between(700, 1300));
            for (var beat = 0; at < 1.8; beat++, at += pace * dice.Around(0.06))
                tape.Lay(at, Waveform.Noise(0.05, (uint)(500 + bird * 40 + beat)).Band(hz, 0.8).Shape(Waveform.Curve((0, 0), (0.012, 1), (0.05, 0))),
                    dice.Between(0.6, 1) * Math.Exp(-beat / 9.0));
        }
        return Reverb.Outdoors(tape);
    }

    /// <summary>Long cries that fall, then a row of short ones. They answer each other over a quiet loop.</summary>
    public static Tape Gulls()
    {
        const double seconds = 14;
        var dice = new SoundDice(292);
        var tape = new Tape(seconds, stereo: true, loops: true);
        foreach (var (at, pan, near) in new[] { (0.5, -0.5, 1.0), (5.1, 0.6, 0.55), (9.4, 0.1, 0.75) })
        {
            tape.Lay(at, Cry(dice, 0.62, 1250, 1750, 1050), 0.5 * near, pan);
            for (var i = 0; i < 5; i++) tape.Lay(at + 0.8 + i * 0.29, Cry(dice, 0.2, 1300, 1600, 1150), (0.42 - 0.05 * i) * near, pan);
        }
        return Reverb.Place(tape, 0.3, 1, 1.4, 5000);
    }

    /// <summary>A reed with many overtones behind a narrow throat.</summary>
    static float[] Cry(SoundDice dice, double seconds, double from, double top, double to)
    {
        var tune = dice.Around(0.04);
        var hz = Waveform.Curve((0, from * tune), (seconds * 0.25, top * tune), (seconds, to * tune));
        var phase = 0.0;
        return Waveform.Make(seconds, t =>
        {
            phase += Math.Tau * hz(t) * (1 + 0.02 * Math.Sin(Math.Tau * 34 * t)) / Tape.Rate;
            return Math.Sin(phase) + 0.6 * Math.Sin(2 * phase) + 0.4 * Math.Sin(3 * phase) + 0.2 * Math.Sin(4 * phase);
        }).Band(2100, 0.8).Shape(Waveform.Curve((0, 0), (0.03, 1), (seconds * 0.6, 0.8), (seconds, 0)));
    }
}
