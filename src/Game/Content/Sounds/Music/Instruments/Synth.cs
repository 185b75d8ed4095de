namespace Brackenride;

/// <summary>Filtered saws, always in small crowds: pads, plucks and basses.</summary>
public static class Synth
{
    /// <summary>One note of a slow chord: five saws that drift against each other.</summary>
    public static float[] Pad(double pitch, double seconds, double brightHz, uint seed, double attack = 0.5, double release = 0.9)
    {
        var dice = new SoundDice(seed);
        var saws = Enumerable.Range(0, 5).Select(_ => new SawWave(dice.Between(0, 1))).ToArray();
        var off = Enumerable.Range(0, 5).Select(i => NotePitch.Hz(pitch + (i - 2) * 0.055 + dice.Between(-0.02, 0.02))).ToArray();
        var sound = new float[Tape.Samples(seconds + release)];
        for (var i = 0; i < sound.Length; i++)
        {
            var sum = 0.0;
            for (var s = 0; s < saws.Length; s++) sum += saws[s].Run(off[s]);
            sound[i] = (float)(sum * 0.2);
        }
        var turn = dice.Between(0, 6);
        return sound.LowPass(t => brightHz * (1 + 0.35 * Math.Sin(t * 0.9 + turn)))
            .Shape(Waveform.Curve((0, 0), (attack, 1), (Math.Max(attack, seconds), 1), (Math.Max(attack, seconds) + release, 0)));
    }

    /// <summary>A short note whose filter snaps shut.</summary>
    public static float[] Pluck(double pitch, double seconds, double force, double openHz, double decay = 0.12, int voices = 2)
    {
        var saws = new SawWave[voices];
        var hz = NotePitch.Hz(pitch);
        var sound = new float[Tape.Samples(seconds + 0.12)];
        for (var i = 0; i < sound.Length; i++)
            for (var s = 0; s < voices; s++)
                sound[i] += (float)(saws[s].Run(hz * (1 + (s - (voices - 1) / 2.0) * 0.006)) / voices);
        return sound.LowPass(t => hz * 1.5 + openHz * force * Math.Exp(-t / decay))
            .Shape(Waveform.Curve((0, 0), (0.004, force), (seconds, force * 0.55), (seconds + 0.1, 0)));
    }

    /// <summary>A bass with a sine beneath it, so that it carries when the saw is filtered away.</summary>
    public static float[] Bass(double pitch, double seconds, double force, double openHz)
    {
        var hz = NotePitch.Hz(pitch);
        return Pluck(pitch, seconds, force, openHz, 0.16).Plus(Waveform.Make(seconds + 0.12, t => Math.Sin(Math.Tau * hz * t))
            .Shape(Waveform.Curve((0, 0), (0.006, force), (seconds, force * 0.8), (seconds + 0.08, 0))), 0.7).Drive(1.4);
    }
}
