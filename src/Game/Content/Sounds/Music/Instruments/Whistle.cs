/*
 * Adds two faint overtones and band-passed noise to a sine, the noise swelling with the wave;
 * phase and filter persist, so Run must be called once per sample.
 */
namespace Brackenride;

/// <summary>Pursed lips: almost a pure tone, with air around it.</summary>
public sealed class Whistle(uint seed) : IReed
{
    readonly SoundDice _dice = new(seed);
    AudioFilter _air = AudioFilter.Band(2600, 0.8);
    double _phase;

    public double Run(double hz, double level)
    {
        _phase += hz / Tape.Rate;
        _phase -= Math.Floor(_phase);
        var x = Math.Tau * _phase;
        return level * (Math.Sin(x) + 0.05 * Math.Sin(2 * x) + 0.02 * Math.Sin(3 * x) + 0.10 * _air.Run(_dice.Noise()) * (1 + 0.5 * Math.Sin(x)));
    }
}
