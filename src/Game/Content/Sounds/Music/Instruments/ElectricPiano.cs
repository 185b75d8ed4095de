namespace Brackenride;

/// <summary>An electric piano: a steel tine swings before a magnet, which hears loud swings as growl.</summary>
public static class ElectricPiano
{
    /// <summary>What the magnet hears when the tine stands still.</summary>
    const double Rest = 0.42 / (1 + 0.42 * 0.42 * 1.6);

    public static float[] Play(double pitch, double seconds, double force)
    {
        var hz = NotePitch.Hz(pitch);
        var ring = 2.6 * Math.Pow(261 / hz, 0.4);
        return Waveform.Make(seconds + 0.25, t =>
            {
                var tine = Math.Sin(Math.Tau * hz * t) * Math.Exp(-t * 2.8 / ring) * force;
                var x = tine * 1.5 + 0.42;
                var bell = Math.Sin(Math.Tau * hz * 6.3 * t) * Math.Exp(-t / 0.07) * 0.12 * force * force;
                return x / (1 + x * x * 1.6) - Rest + bell;
            })
            .Shape(Waveform.Curve((0, 0), (0.002, 1), (seconds, 1), (seconds + 0.22, 0)))
            .HighPass(90);
    }
}
