namespace Brackenride;

/// <summary>A string that is pulled aside, let go, and loses its treble first. Guitars and basses differ only in these numbers.</summary>
public sealed record PluckedString
{
    /// <summary>Seconds in which the note dies away by 60 dB.</summary>
    public double Sustain { get; init; } = 3;

    /// <summary>The same for what lies at 5 kHz: steel rings, nylon and a palm on the string don't.</summary>
    public double Shine { get; init; } = 0.7;

    /// <summary>Where the string is plucked, as a share of its length: near the bridge it is thin and bright.</summary>
    public double Place { get; init; } = 0.17;

    /// <summary>How many milliseconds the pick or finger rounds off the corner.</summary>
    public double Softness { get; init; } = 0.10;

    /// <summary>A string swings up and down and to and fro, not quite equally fast: cents between the two, or 0 for one alone.</summary>
    public double Shimmer { get; init; }

    /// <summary>Plays one note; bend changes its pitch over time, in half tones.</summary>
    public float[] Play(double pitch, double seconds, double force, uint seed, Func<double, double>? bend = null)
    {
        var sound = Swing(pitch, seconds, force, seed, bend);
        if (Shimmer == 0) return sound;
        return sound.Plus((this with { Sustain = Sustain * 0.4 }).Swing(pitch + Shimmer / 100, seconds, force, seed + 1, bend), 0.7);
    }

    float[] Swing(double pitch, double seconds, double force, uint seed, Func<double, double>? bend)
    {
        var hz = NotePitch.Hz(pitch);
        var period = Tape.Rate / hz;
        var loss = Math.Pow(0.001, 1 / (hz * Sustain));
        var dull = Dullness(hz, loss);

        var line = new float[4096];
        var length = (int)Math.Ceiling(period);
        PullAside(line, length, period, force, new SoundDice(seed));

        var sound = new float[Tape.Samples(seconds + 0.05)];

        // Steel is stiff: its overtones run ahead, which takes the organ out of the tone.
        var stiff = -Math.Min(0.55, period / 1100);
        var turn = Math.Tau * hz / Tape.Rate;
        var behind = dull + 3 * (1 - 2 * Math.Atan(stiff * Math.Sin(turn) / (1 + stiff * Math.Cos(turn))) / turn);

        var (last, lag) = (0.0, period - behind);
        double in1 = 0, in2 = 0, in3 = 0, out3 = 0;
        for (var i = 0; i < sound.Length; i++)
        {
            if (bend is not null && i % 8 == 0) lag = period * Math.Pow(2, -bend(i / (double)Tape.Rate) / 12) - behind;
            var at = i + length - lag;
            var whole = (int)at;
            var wave = Between(line, whole, at - whole);
            var next = loss * ((1 - dull) * wave + dull * last);
            last = wave;

            var first = stiff * (next - in2) + in1;
            in1 = next;
            var second = stiff * (first - in3) + in2;
            in2 = first;
            next = stiff * (second - out3) + in3;
            in3 = second;
            out3 = next;

            line[(i + length) & 4095] = (float)next;
            sound[i] = (float)wave;
        }

        var fade = Math.Min(sound.Length, 2400);
        for (var i = 1; i <= fade; i++) sound[^i] *= (i - 1f) / fade;
        return sound;
    }

    /// <summary>How much the string's ends smooth the wave in each turn, so that 5 kHz dies in the wanted time.</summary>
    double Dullness(double hz, double loss)
    {
        var wanted = Math.Pow(0.001, 1 / (hz * Shine)) / loss;
        // Treble that would outlive the note itself makes the string howl.
        var x = Math.Clamp((1 - wanted * wanted) / (2 * (1 - Math.Cos(Math.Tau * 5000 / Tape.Rate))), 0, 0.25);
        return 0.5 - Math.Sqrt(Math.Max(0, 0.25 - x));
    }

    /// <summary>
    /// The slope of a string pulled into a corner is a step; the finger rounds it, and a hard pick leaves it sharp.
    /// The long, low part comes first: it starts with the smaller jump.
    /// </summary>
    void PullAside(float[] line, int length, double period, double force, SoundDice dice)
    {
        var place = Place * dice.Around(0.12);
        var round = Math.Max(1, (int)(Softness * (1.6 - force) * Tape.Rate / 1000));
        var step = new double[length];
        for (var i = 0; i < length; i++) step[i] = (i < (1 - place) * period ? -place : 1 - place) * force + dice.Noise() * 0.04 * force;

        for (var pass = 0; pass < 2; pass++)
        {
            var smooth = new double[length];
            for (var i = 0; i < length; i++)
            {
                var sum = 0.0;
                for (var k = 0; k < round; k++) sum += step[(i + k) % length];
                smooth[i] = sum / round;
            }
            step = smooth;
        }
        for (var i = 0; i < length; i++) line[i] = (float)step[i];
    }

    static double Between(float[] line, int at, double x)
    {
        double a = line[(at - 1) & 4095], b = line[at & 4095], c = line[(at + 1) & 4095], d = line[(at + 2) & 4095];
        return b + 0.5 * x * (c - a + x * (2 * a - 5 * b + 4 * c - d + x * (3 * (b - c) + d - a)));
    }
}
