namespace Brackenride.Engine;

/// <summary>Loudness as the ear weighs it, in LUFS (0 is full scale), and bringing a recording to a wanted loudness.</summary>
public static class Loudness
{
    /// <summary>The loudest 0.4 s; for loops and music, where all of it counts, the mean without its quiet gaps.</summary>
    public static double Of(Tape tape)
    {
        var block = Tape.Samples(0.1);
        var energy = new double[tape.Length / block + 4];
        foreach (var channel in tape.Channels)
        {
            var head = AudioFilter.Raw(1.53512485958697, -2.69169618940638, 1.19839281085285, -1.69065929318241, 0.73248077421585);
            var rumble = AudioFilter.Raw(1, -2, 1, -1.99004745483398, 0.99007225036621);
            for (var i = 0; i < channel.Length; i++)
            {
                var x = rumble.Run(head.Run(channel[i]));
                energy[i / block] += x * x / block * (tape.IsStereo ? 1 : 2);
            }
        }

        var windows = new List<double>();
        for (var i = 0; i < energy.Length - 3; i++) windows.Add((energy[i] + energy[i + 1] + energy[i + 2] + energy[i + 3]) / 4);
        if (!tape.Loops) return Lufs(windows.Max());

        var gate = windows.Average() * 0.1;
        return Lufs(windows.Where(w => w >= gate).Average());
    }

    /// <summary>Removes the offset, brings the recording to a loudness, rounds off peaks above the ceiling, and lets a one-shot end in silence.</summary>
    public static Tape Finish(Tape tape, double lufs)
    {
        const double knee = 0.72, ceiling = 0.93;

        foreach (var channel in tape.Channels) channel.Through(AudioFilter.HighPass(24), tape.Loops);
        var gain = Math.Pow(10, (lufs - Of(tape)) / 20);
        foreach (var channel in tape.Channels)
        {
            var fade = tape.Loops ? 0 : Math.Min(channel.Length / 4, 960);
            for (var i = 0; i < channel.Length; i++)
            {
                var x = channel[i] * gain;
                var size = Math.Abs(x);
                if (size > knee) x = Math.Sign(x) * (knee + (ceiling - knee) * Math.Tanh((size - knee) / (ceiling - knee)));
                if (channel.Length - i < fade) x *= (channel.Length - i - 1) / (double)fade;
                channel[i] = (float)x;
            }
        }
        return tape;
    }

    static double Lufs(double energy) => -0.691 + 10 * Math.Log10(energy + 1e-12);
}
