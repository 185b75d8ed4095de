namespace Brackenride.Engine;

/// <summary>
/// How many lines high a picture of low quality is before it is stretched to the window: more where the machine has time to spare,
/// as in the garage, and fewer where a ride would stutter.
/// </summary>
sealed class PictureLines
{
    /// <summary>Frames that count, and that pass before the next change.</summary>
    const int Patience = 45;

    /// <summary>Seconds. One hitch is no reason for a coarser picture.</summary>
    const float LongestThatCounts = 0.12f;

    /// <summary>More lines are tried where frames come faster than this.</summary>
    const float SecondsToSpare = 1 / 55f;

    /// <summary>Each with the seconds of a frame that are too many for it.</summary>
    static readonly (int Lines, float MostSeconds)[] _steps = [(432, float.PositiveInfinity), (540, 1 / 18f), (720, 1 / 35f), (1080, 1 / 35f)];

    int _step = 1, _highest = _steps.Length - 1, _frames;
    float _seconds;

    public int Count => _steps[_step].Lines;

    /// <summary>Begins anew: another place costs another time.</summary>
    public void Forget() => (_step, _highest, _frames, _seconds) = (1, _steps.Length - 1, 0, 0);

    public void Follow(float frameSeconds)
    {
        _seconds += MathF.Min(frameSeconds, LongestThatCounts);
        if (++_frames < Patience) return;
        var mean = _seconds / _frames;
        (_frames, _seconds) = (0, 0);
        if (mean > _steps[_step].MostSeconds) _highest = --_step;
        else if (mean < SecondsToSpare && _step < _highest) _step++;
    }
}
