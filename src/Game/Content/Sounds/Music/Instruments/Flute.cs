namespace Brackenride;

/// <summary>A wooden flute: a few overtones that grow with the breath, and a hiss at the edge.</summary>
public sealed class Flute(uint seed) : IReed
{
    readonly SoundDice _dice = new(seed);
    AudioFilter _edge = AudioFilter.Band(3400, 0.6);
    double _phase, _drift;

    public double Run(double hz, double level)
    {
        _drift += (_dice.Noise() - _drift) * 0.0004;
        _phase += hz * (1 + _drift * 0.02) / Tape.Rate;
        _phase -= Math.Floor(_phase);
        var x = Math.Tau * _phase;
        var blown = level * level;
        return level * (Math.Sin(x) + 0.42 * blown * Math.Sin(2 * x + 0.5) + 0.24 * blown * Math.Sin(3 * x) + 0.07 * blown * Math.Sin(4 * x)
            + 0.16 * _edge.Run(_dice.Noise()) * (1 + 0.8 * Math.Sin(x)));
    }
}
