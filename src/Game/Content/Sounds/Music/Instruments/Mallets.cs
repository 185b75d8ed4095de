namespace Brackenride;

/// <summary>Struck bars, tines and glass. Each takes a pitch in half tones and a force from 0 to 1.</summary>
public static class Mallets
{
    public static float[] Marimba(double pitch, double force) =>
        Bar(pitch, force, 0.9, 0.00016, (1, 1, 1), (3.98, 0.22, 0.35), (9.4, 0.07, 0.12)).Plus(Knock(900, 0.012), 0.10 * force);

    public static float[] Vibraphone(double pitch, double force) =>
        Bar(pitch, force, 3.2, 0.00009, (1, 1, 1), (4.0, 0.20, 0.45), (9.9, 0.05, 0.2))
            .Shape(t => 1 - 0.16 * (0.5 - 0.5 * Math.Cos(Math.Tau * 4.6 * t)));

    public static float[] Glockenspiel(double pitch, double force) =>
        Bar(pitch, force, 2.4, 0.000022, (1, 1, 1), (2.756, 0.42, 0.6), (5.404, 0.24, 0.35), (8.93, 0.1, 0.2));

    public static float[] Celesta(double pitch, double force) =>
        Bar(pitch, force, 1.8, 0.00005, (1, 1, 1), (2.0, 0.10, 0.6), (2.76, 0.14, 0.4), (5.4, 0.09, 0.2)).Plus(Knock(1500, 0.008), 0.05 * force);

    /// <summary>A thumb piano: the tine's overtones lie far up and die at once.</summary>
    public static float[] Kalimba(double pitch, double force) =>
        Bar(pitch, force, 1.3, 0.00007, (1, 1, 1), (2.0, 0.05, 0.5), (5.9, 0.20, 0.16), (13.6, 0.05, 0.08)).Plus(Knock(420, 0.02), 0.22 * force);

    /// <summary>A dent in a steel drum: its neighbours an octave and a twelfth higher ring along.</summary>
    public static float[] SteelPan(double pitch, double force) =>
        Bar(pitch, force, 1.1, 0.00007, (1, 1, 1), (2.002, 0.55, 0.75), (3.01, 0.26, 0.5), (4.03, 0.12, 0.35), (6.1, 0.06, 0.2))
            .Plus(Knock(650, 0.012), 0.08 * force);

    public static float[] Glass(double pitch, double force) =>
        Bar(pitch, force, 1.6, 0.00002, (1, 1, 1), (2.32, 0.55, 0.7), (4.25, 0.38, 0.5), (6.63, 0.22, 0.35), (9.38, 0.12, 0.25));

    static float[] Bar(double pitch, double force, double decay, double contact, params (double Ratio, double Gain, double Decay)[] modes)
    {
        // High bars ring for a shorter time, and a harder blow is a brighter one.
        var hz = NotePitch.Hz(pitch);
        var time = decay * Math.Pow(440 / hz, 0.45);
        var body = new ResonantBody([.. modes.Select(m => new Resonance(hz * m.Ratio, time * m.Decay, m.Gain))]);
        return body.Strike(contact * (1.5 - force) * Math.Sqrt(440 / hz)).Gain(force);
    }

    static float[] Knock(double hz, double seconds) =>
        new ResonantBody(new Resonance(hz, seconds, 1), new Resonance(hz * 2.7, seconds * 0.6, 0.5)).Strike(0.0001);
}
