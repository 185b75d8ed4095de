namespace Brackenride.Engine;

/// <summary>What can be done to a stretch of sound. Every step changes it in place and returns it, so that a recipe reads as one chain.</summary>
public static class WaveformEffects
{
    /// <summary>Runs a filter over the sound. For a loop it hears the last second first, and so starts in the state in which it ends.</summary>
    public static float[] Through(this float[] sound, AudioFilter filter, bool loop = false)
    {
        if (loop) for (var i = Math.Max(0, sound.Length - Tape.Rate); i < sound.Length; i++) filter.Run(sound[i]);
        for (var i = 0; i < sound.Length; i++) sound[i] = (float)filter.Run(sound[i]);
        return sound;
    }

    public static float[] LowPass(this float[] sound, double hz, double q = 0.707, bool loop = false) => sound.Through(AudioFilter.LowPass(hz, q), loop);
    public static float[] HighPass(this float[] sound, double hz, double q = 0.707, bool loop = false) => sound.Through(AudioFilter.HighPass(hz, q), loop);
    public static float[] Band(this float[] sound, double hz, double q, bool loop = false) => sound.Through(AudioFilter.Band(hz, q), loop);
    public static float[] Bell(this float[] sound, double hz, double q, double decibels, bool loop = false) =>
        sound.Through(AudioFilter.Bell(hz, q, decibels), loop);

    /// <summary>A low-pass whose corner moves with time (given in seconds).</summary>
    public static float[] LowPass(this float[] sound, Func<double, double> hzAt)
    {
        double low = 0, band = 0;
        var g = 0.0;
        for (var i = 0; i < sound.Length; i++)
        {
            if (i % 16 == 0) g = Math.Tan(Math.PI * Math.Clamp(hzAt(i / (double)Tape.Rate), 20, 20000) / Tape.Rate);
            var high = (sound[i] - low - (1.41 + g) * band) / (1 + g * (g + 1.41));
            var newBand = band + g * high;
            band = newBand + g * high;
            var newLow = low + g * newBand;
            low = newLow + g * newBand;
            sound[i] = (float)newLow;
        }
        return sound;
    }

    public static float[] Gain(this float[] sound, double gain)
    {
        for (var i = 0; i < sound.Length; i++) sound[i] *= (float)gain;
        return sound;
    }

    /// <summary>Multiplies by a curve over time in seconds.</summary>
    public static float[] Shape(this float[] sound, Func<double, double> levelAt)
    {
        for (var i = 0; i < sound.Length; i++) sound[i] *= (float)levelAt(i / (double)Tape.Rate);
        return sound;
    }

    /// <summary>Rises within the attack, then dies away by 60 dB within the decay (both in seconds).</summary>
    public static float[] Fade(this float[] sound, double attack, double decay)
    {
        var fall = Math.Pow(0.001, 1 / (decay * Tape.Rate));
        var level = 1.0;
        var rise = Math.Max(1, attack * Tape.Rate);
        for (var i = 0; i < sound.Length; i++)
        {
            if (i < rise) sound[i] *= (float)(0.5 - 0.5 * Math.Cos(Math.PI * i / rise));
            else sound[i] *= (float)(level *= fall);
        }
        return sound;
    }

    /// <summary>Soft saturation: quiet parts stay, loud ones round off and gain overtones.</summary>
    public static float[] Drive(this float[] sound, double amount)
    {
        for (var i = 0; i < sound.Length; i++) sound[i] = (float)(Math.Tanh(sound[i] * amount) / amount);
        return sound;
    }

    public static float[] Plus(this float[] sound, float[] other, double gain = 1)
    {
        for (var i = 0; i < Math.Min(sound.Length, other.Length); i++) sound[i] += other[i] * (float)gain;
        return sound;
    }

    /// <summary>Scales so that the highest sample has this size.</summary>
    public static float[] Peak(this float[] sound, double size = 1)
    {
        var peak = 1e-9f;
        foreach (var x in sound) peak = Math.Max(peak, Math.Abs(x));
        return sound.Gain(size / peak);
    }

    public static float[] Copy(this float[] sound) => (float[])sound.Clone();
}
