namespace Brackenride;

/// <summary>
/// Where a recorded bike was at any moment.
/// Its samples are rounded, by some centimetres along a long level, and a bike that was just where they say would tremble.
/// </summary>
sealed class GhostLine
{
    /// <summary>Neighbours on each side that help to find a sample's true place, and their weights.</summary>
    const int Reach = 3;
    static readonly float[] _parabola = [-2 / 21f, 3 / 21f, 6 / 21f, 7 / 21f, 6 / 21f, 3 / 21f, -2 / 21f];

    readonly float[] _times, _ways, _heights, _pitches;
    int _at;

    public GhostLine(TrackDataPoint[] samples)
    {
        _times = Array.ConvertAll(samples, static s => s.Time);
        _ways = Smooth(Array.ConvertAll(samples, static s => s.Z), 0.3f / TrackData.WaySteps);
        _heights = Smooth(Array.ConvertAll(samples, static s => s.Y), 0.3f / TrackData.HeightSteps);
        _pitches = Smooth(Unwound(samples), 0.3f / TrackData.AngleSteps);
    }

    /// <summary>When the recording ends.</summary>
    public float End => _times[^1];

    /// <summary>
    /// The share of the level, metres above zero, and degrees with the nose up. Before the first sample and after the last one, the bike stands there.
    /// </summary>
    public (float Way, float Height, float Pitch) At(float time)
    {
        while (_at > 0 && _times[_at] > time) _at--;
        while (_at + 2 < _times.Length && _times[_at + 1] < time) _at++;
        var length = _times[_at + 1] - _times[_at];
        var share = length > 0 ? ((time - _times[_at]) / length).Clamp01() : 0;
        return (Between(_ways), Between(_heights), Between(_pitches));

        float Between(float[] values) => float.Lerp(values[_at], values[_at + 1], share);
    }

    /// <summary>Pitches that run on through a somersault, instead of starting again at the other end of the circle.</summary>
    static float[] Unwound(TrackDataPoint[] samples)
    {
        var pitches = Array.ConvertAll(samples, static s => s.AngleX);
        for (var i = 1; i < pitches.Length; i++) pitches[i] = pitches[i - 1] + MathF.IEEERemainder(pitches[i] - pitches[i - 1], 360);
        return pitches;
    }

    /// <summary>Puts each value on the parabola that runs best through it and its neighbours, as far as its rounding leaves it room.</summary>
    static float[] Smooth(float[] rounded, float room)
    {
        var line = (float[])rounded.Clone();
        for (var i = Reach; i + Reach < line.Length; i++)
        {
            var sum = 0f;
            for (var k = -Reach; k <= Reach; k++) sum += _parabola[k + Reach] * rounded[i + k];
            line[i] = Math.Clamp(sum, rounded[i] - room, rounded[i] + room);
        }
        return line;
    }
}
