/*
 * Builds a shout one sample at a time: Speak makes pulses from the folds' phase, mixes in noise as
 * breath, and sends both through five resonators in a row. Every 48 samples MouthAt blends the
 * mouth for that moment and Tune turns it into new filter coefficients. The filters' memory lives
 * in Speak's locals, so each call starts from silence.
 */
namespace Brackenride;

/// <summary>A human voice: vocal folds that open and snap shut, breath between them, and a throat that colours both.</summary>
public sealed class HumanVoice
{
    /// <summary>1 for a man, about 1.17 for a woman, whose throat is shorter.</summary>
    public double Throat { get; init; } = 1;

    public required Func<double, double> Hz { get; init; }
    public required Func<double, double> Level { get; init; }

    /// <summary>How much air runs between the folds, from 0 to 1, over time.</summary>
    public Func<double, double> Breath { get; init; } = _ => 0.12;

    /// <summary>How unevenly the folds beat; a strained throat is rough.</summary>
    public double Rough { get; init; } = 0.015;

    /// <summary>
    /// Needs at least one entry, in rising order of time; before the first and after the last, that
    /// vowel holds.
    /// </summary>
    public required (double At, Vowel Vowel)[] Mouth { get; init; }

    public float[] Speak(double seconds, uint seed)
    {
        // Three points of the pulse are averaged per sample, which softens the hard edge where the
        // folds snap shut.
        const int steps = 3;
        var dice = new SoundDice(seed);
        var sound = new float[Tape.Samples(seconds)];
        double phase = 0, uneven = 1, lower = 1, last = 0, tilt = 0;
        var furtherResonances = AudioFilter.HighShelf(2300, 16);
        Span<double> y1 = stackalloc double[5], y2 = stackalloc double[5], a1 = stackalloc double[5], a2 = stackalloc double[5], gain = stackalloc double[5];

        for (var i = 0; i < sound.Length; i++)
        {
            var t = i / (double)Tape.Rate;
            if (i % 48 == 0) Tune(MouthAt(t), a1, a2, gain);

            var hz = Hz(t);
            var folds = 0.0;
            for (var step = 0; step < steps; step++)
            {
                phase += hz * uneven / Tape.Rate / steps;
                if (phase >= 1)
                {
                    // Keeps the overshoot, so the pitch doesn't drift; unevenness is drawn once
                    // per beat, not within it.
                    phase -= 1;
                    uneven = 1 + dice.Noise() * Rough;
                    lower = 1 + dice.Noise() * Rough * 4;
                }

                // With lower at 1 the pulse climbs to 0.5 at a third of the open time, falls to
                // -1.5 at its end, then jumps back to zero. Its area is nil, so it adds no
                // constant offset.
                const double open = 0.56;
                var x = phase / open;
                folds += x < 1 ? lower * (2 * x - 3 * x * x) * 1.5 : 0;
            }

            folds /= steps;
            tilt += (folds - tilt) * 0.8;
            // The 0.56 is the open share used above; the two must change together.
            var air = dice.Noise() * Breath(t) * (phase < 0.56 ? 1 : 0.35);
            var wave = (tilt * (1 - 0.6 * Breath(t)) + air) * Level(t);

            for (var f = 0; f < 5; f++)
            {
                var y = gain[f] * wave + a1[f] * y1[f] - a2[f] * y2[f];
                y2[f] = y1[f];
                y1[f] = y;
                wave = y;
            }

            sound[i] = (float)furtherResonances.Run(wave - last * 0.92);
            last = wave;
        }
        return sound;
    }

    Vowel MouthAt(double t)
    {
        if (t <= Mouth[0].At) return Mouth[0].Vowel;
        for (var i = 1; i < Mouth.Length; i++)
            if (t < Mouth[i].At)
            {
                var x = (t - Mouth[i - 1].At) / (Mouth[i].At - Mouth[i - 1].At);
                return Vowel.Between(Mouth[i - 1].Vowel, Mouth[i].Vowel, x * x * (3 - 2 * x));
            }
        return Mouth[^1].Vowel;
    }

    void Tune(Vowel mouth, Span<double> a1, Span<double> a2, Span<double> gain)
    {
        ReadOnlySpan<double> hz = [mouth.F1, mouth.F2, mouth.F3, mouth.F4, 4600];
        ReadOnlySpan<double> width = [95, 110, 170, 260, 400];
        for (var f = 0; f < 5; f++)
        {
            var r = Math.Exp(-Math.PI * width[f] * Throat / Tape.Rate);
            a1[f] = 2 * r * Math.Cos(Math.Tau * hz[f] * Throat / Tape.Rate);
            a2[f] = r * r;
            // Makes each resonator pass 0 Hz at exactly 1, so a change of vowel doesn't shift the
            // lowest tones.
            gain[f] = 1 - a1[f] + a2[f];
        }
    }
}
