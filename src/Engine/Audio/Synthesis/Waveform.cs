namespace Brackenride.Engine;

/// <summary>The raw material of most effects: noise, tones, scattered grains.</summary>
public static class Waveform
{
    public static float[] Make(double seconds, Func<double, double> valueAt)
    {
        var sound = new float[Tape.Samples(seconds)];
        for (var i = 0; i < sound.Length; i++) sound[i] = (float)valueAt(i / (double)Tape.Rate);
        return sound;
    }

    public static float[] Noise(double seconds, uint seed)
    {
        var dice = new SoundDice(seed);
        var sound = new float[Tape.Samples(seconds)];
        for (var i = 0; i < sound.Length; i++) sound[i] = dice.Noise();
        return sound;
    }

    /// <summary>Noise that falls by 3 dB an octave, as most sounds of nature do.</summary>
    public static float[] Pink(double seconds, uint seed, bool loop = false)
    {
        var sound = Noise(seconds, seed);
        double a = 0, b = 0, c = 0;
        for (var turn = loop ? 0 : 1; turn < 2; turn++)
            for (var i = 0; i < sound.Length; i++)
            {
                var white = sound[i];
                a = 0.99765 * a + white * 0.0990460;
                b = 0.96300 * b + white * 0.2965164;
                c = 0.57000 * c + white * 1.0526913;
                if (turn == 1) sound[i] = (float)((a + b + c + white * 0.1848) * 0.25);
            }
        return sound;
    }

    /// <summary>A sine whose pitch follows a curve.</summary>
    public static float[] Glide(double seconds, Func<double, double> hzAt)
    {
        var phase = 0.0;
        return Make(seconds, t => Math.Sin(phase += Math.Tau * hzAt(t) / Tape.Rate));
    }

    /// <summary>A curve through points, eased between them; it keeps its ends.</summary>
    public static Func<double, double> Curve(params (double At, double Value)[] points) => t =>
    {
        if (t <= points[0].At) return points[0].Value;
        for (var i = 1; i < points.Length; i++)
        {
            if (t >= points[i].At) continue;
            var x = (t - points[i - 1].At) / (points[i].At - points[i - 1].At);
            return points[i - 1].Value + (points[i].Value - points[i - 1].Value) * x * x * (3 - 2 * x);
        }
        return points[^1].Value;
    };
}
