/*
 * Mixes two detuned saws through a resonant low-pass filter that opens as a slowed copy of the
 * level rises. Phases and filter memory carry over, so each voice needs its own instance, run once
 * per sample in order.
 */
namespace Brackenride;

/// <summary>Two saws a hair apart behind a filter that opens with the level.</summary>
public sealed class SawLead(double detune = 0.0035, double brightness = 1) : IReed
{
    SawWave _a, _b;
    double _low, _band, _opening;

    public double Run(double hz, double level)
    {
        _opening += (level - _opening) * 0.0009;
        var wave = _a.Run(hz * (1 + detune)) + _b.Run(hz * (1 - detune));
        var g = Math.Tan(Math.PI * Math.Min(9000, (500 + 3600 * _opening * _opening + hz * 1.2) * brightness) / Tape.Rate);
        var high = (wave - _low - (1.1 + g) * _band) / (1 + g * (g + 1.1));
        var band = _band + g * high;
        _band = band + g * high;
        var low = _low + g * band;
        _low = low + g * band;
        return Math.Tanh(low * 0.9) * level;
    }
}
