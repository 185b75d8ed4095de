namespace Brackenride;

/// <summary>One length of exhaust in which pressure waves run both ways.</summary>
public sealed class ExhaustPipe(double metres, double area, double dullHz, double loss, int rate)
{
    const double SpeedOfHotSound = 480;

    readonly float[] _forth = new float[Math.Max(2, (int)(metres / SpeedOfHotSound * rate))];
    readonly float[] _back = new float[Math.Max(2, (int)(metres / SpeedOfHotSound * rate))];
    readonly double _smooth = Math.Exp(-Math.Tau * dullHz / rate);
    int _at;
    double _forthDull, _backDull;

    public double Area => area;

    /// <summary>What arrives at the far end and at the near end in this step.</summary>
    public (double Far, double Near) Read()
    {
        _forthDull += (_forth[_at] - _forthDull) * (1 - _smooth);
        _backDull += (_back[_at] - _backDull) * (1 - _smooth);
        return (_forthDull * loss, _backDull * loss);
    }

    /// <summary>What sets out from the near end and from the far end in this step.</summary>
    public void Write(double fromNear, double fromFar)
    {
        _forth[_at] = (float)fromNear;
        _back[_at] = (float)fromFar;
        if (++_at == _forth.Length) _at = 0;
    }
}
