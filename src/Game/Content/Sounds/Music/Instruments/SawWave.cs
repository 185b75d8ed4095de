namespace Brackenride;

/// <summary>A saw wave whose jump is rounded, so that nothing folds back from above the highest frequency.</summary>
public struct SawWave(double phase)
{
    double _phase = phase;

    public double Run(double hz)
    {
        var step = hz / Tape.Rate;
        _phase += step;
        if (_phase >= 1) _phase -= 1;
        var wave = 2 * _phase - 1;
        if (_phase < step)
        {
            var x = _phase / step - 1;
            wave += x * x;
        }
        else if (_phase > 1 - step)
        {
            var x = (_phase - 1) / step + 1;
            wave -= x * x;
        }
        return wave;
    }
}
