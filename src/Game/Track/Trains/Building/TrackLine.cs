namespace Brackenride;

/// <summary>A line of points that trains move along, measured by its length.</summary>
sealed class TrackLine
{
    readonly Vector3[] _points;
    readonly float[] _lengths;

    /// <param name="isFlat">Measures it on the map, as if it had no slopes.</param>
    public TrackLine(Vector3[] points, bool isFlat = false)
    {
        _points = points;
        _lengths = new float[points.Length];
        for (var i = 1; i < points.Length; i++)
        {
            var step = points[i] - points[i - 1];
            _lengths[i] = _lengths[i - 1] + (isFlat ? step.Flat() : step).Length();
        }
    }

    public ReadOnlySpan<Vector3> Points => _points;

    public float Length => _lengths[^1];

    /// <summary>The place at a share of the length. Beyond the end the line goes straight on.</summary>
    public Vector3 Extended(float share) =>
        share > 1 ? _points[^1] + (_points[^1] - _points[^2]).Normalised() * ((share - 1) * Length) : At(share);

    /// <summary>The place at a share of the length; its ends for shares outside 0 to 1.</summary>
    public Vector3 At(float share)
    {
        var along = share * Length;
        // Points lie about evenly: the search begins close to the place.
        var from = (int)MathF.Round(share.Clamp01() * (_points.Length - 1));
        while (from > 0 && along <= _lengths[from]) from--;
        while (from < _points.Length - 2 && _lengths[from + 1] < along) from++;
        from = Math.Min(from, _points.Length - 2);
        return Vector3.Lerp(_points[from], _points[from + 1], Helpers.InverseLerpUnclamped(_lengths[from], _lengths[from + 1], along).Clamp01());
    }
}
