/*
 * Adds up several slightly different players, each computed sample by sample from a breath curve.
 * The breath sets loudness and overtones together, so a note also darkens as it fades. The same
 * arguments draw the same players again.
 */
namespace Brackenride;

/// <summary>A brass section: the louder a lip drives the horn, the more overtones it has.</summary>
public static class Brass
{
    public static float[] Play(double pitch, double seconds, double force, uint seed, int players = 3)
    {
        var sound = new float[Tape.Samples(seconds + 0.15)];
        for (var player = 0; player < players; player++)
        {
            // Seven seeds are set aside for each note, so up to seven players share no dice with
            // the note of the next seed.
            var dice = new SoundDice(seed * 7 + (uint)player);
            var hz = NotePitch.Hz(pitch + dice.Between(-0.07, 0.07));
            var (late, phase, sway, shake) = (dice.Between(0, 0.012), 0.0, dice.Between(0, 6), dice.Between(4.8, 5.6));
            var breath = Waveform.Curve((late, 0), (late + 0.035, 1), (late + 0.14, 0.78), (seconds * 0.7, 0.9), (seconds, 0.7), (seconds + 0.12, 0));
            for (var i = 0; i < sound.Length; i++)
            {
                var t = i / (double)Tape.Rate;
                var level = breath(t);
                if (level <= 0) continue;
                // In semitones: the note starts about a third flat and settles within some
                // hundredths of a second, while the vibrato takes half a second to grow.
                var bend = -0.35 * Math.Exp(-t / 0.018) + 0.10 * Math.Min(1, t / 0.5) * Math.Sin(Math.Tau * shake * t + sway);
                phase += hz * Math.Pow(2, bend / 12) / Tape.Rate;
                phase -= Math.Floor(phase);

                // The sum of cos(k x) r^k, for all k at once.
                var r = Math.Min(0.90, (0.42 + 0.46 * level * force) * Math.Min(1, 1.25 - hz / 3500));
                var cos = Math.Cos(Math.Tau * phase);
                // With r capped at 0.90 the divisor stays at 0.01 or more, and the peak of 9
                // becomes 0.9 through 1 - r in the next step.
                var wave = (r * cos - r * r) / (1 - 2 * r * cos + r * r);
                sound[i] += (float)(wave * (1 - r) * level * force);
            }
        }
        return sound.HighPass(160).Bell(1250, 0.8, 5).LowPass(7500).Gain(2.2 / players);
    }
}
