namespace Brackenride.Engine;

/// <summary>A solid thing that rings in its own modes when it is struck or rubbed.</summary>
public sealed class ResonantBody(params Resonance[] modes)
{
    public static ResonantBody Of(double hz, double decay, params (double Ratio, double Gain)[] partials) =>
        new([.. partials.Select(p => new Resonance(hz * p.Ratio, decay / Math.Sqrt(p.Ratio), p.Gain))]);

    /// <summary>Many unequal modes in a band, as in a sheet of metal or a wall of planks.</summary>
    public static ResonantBody Dense(uint seed, int count, double lowHz, double highHz, double decay, double tilt = -0.5)
    {
        var dice = new SoundDice(seed);
        return new([.. Enumerable.Range(0, count).Select(i =>
        {
            var hz = lowHz * Math.Pow(highHz / lowHz, (i + dice.Between(0, 1)) / count);
            return new Resonance(hz, decay * Math.Pow(hz / lowHz, -0.45) * dice.Around(0.4),
                Math.Pow(hz / lowHz, tilt) * dice.Between(0.4, 1) * Math.Sign(dice.Noise()));
        })]);
    }

    /// <summary>A blow. The contact time in seconds tells how soft the hammer is: modes faster than it stay silent.</summary>
    public float[] Strike(double contact = 0.0002, double pitch = 1, double damping = 1, SoundDice? dice = null)
    {
        var longest = modes.Max(m => m.Decay) / damping;
        var sound = new float[Tape.Samples(Math.Min(longest, 6) + 0.005)];
        foreach (var mode in modes)
        {
            var hz = mode.Hz * pitch * (dice?.Around(0.006) ?? 1);
            if (hz > 20000) continue;
            var gain = mode.Gain * Math.Exp(-Math.Pow(hz * contact * 1.6, 2)) * (dice?.Around(0.35) ?? 1);
            if (Math.Abs(gain) < 1e-4) continue;
            var decay = mode.Decay / damping;
            var r = Math.Pow(0.001, 1 / (decay * Tape.Rate));
            var (a1, a2) = (2 * r * Math.Cos(Math.Tau * hz / Tape.Rate), r * r);
            double y1 = 0, y2 = -gain * Math.Sin(Math.Tau * hz / Tape.Rate) / r;
            var end = Math.Min(sound.Length, Tape.Samples(decay * 1.3));
            for (var i = 0; i < end; i++)
            {
                var y = a1 * y1 - a2 * y2;
                y2 = y1;
                y1 = y;
                sound[i] += (float)y;
            }
        }
        return sound;
    }

    /// <summary>Rubs or shakes the thing with another sound and returns how it answers.</summary>
    public float[] Answer(float[] input, bool loop = false)
    {
        var sound = new float[input.Length];
        foreach (var mode in modes)
        {
            var r = Math.Pow(0.001, 1 / (mode.Decay * Tape.Rate));
            var w = Math.Tau * mode.Hz / Tape.Rate;
            var (a1, a2, gain) = (2 * r * Math.Cos(w), r * r, mode.Gain * Math.Sin(w));
            double y1 = 0, y2 = 0;
            for (var turn = loop ? 0 : 1; turn < 2; turn++)
                for (var i = 0; i < input.Length; i++)
                {
                    var y = a1 * y1 - a2 * y2 + gain * input[i];
                    y2 = y1;
                    y1 = y;
                    if (turn == 1) sound[i] += (float)y;
                }
        }
        return sound;
    }
}
