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
        var (from, way) = Find(share);
        return Vector3.Lerp(_points[from], _points[from + 1], way);
    }

    /// <summary>The number of the point that lies before the line's nearest place; behind the decimal point, the way from there to the next.</summary>
    public float IndexNear(Vector3 place)
    {
        var (nearest, least) = (0f, float.MaxValue);
        for (var i = 0; i + 1 < _points.Length; i++)
        {
            // The joint of two pieces is there twice.
            if (_points[i] == _points[i + 1]) continue;
            var way = Helpers.InverseLerp(_points[i], _points[i + 1], place);
            var distance = Vector3.DistanceSquared(Vector3.Lerp(_points[i], _points[i + 1], way), place);
            if (distance < least) (nearest, least) = (i + way, distance);
        }
        return nearest;
    }

    public Vector3 AtIndex(float index)
    {
        var from = ((int)index).Clamp(0, _points.Length - 2);
        return Vector3.Lerp(_points[from], _points[from + 1], (index - from).Clamp01());
    }

    /// <summary>Where one arrives after so many metres from a place; backwards when they are less than 0.</summary>
    public float IndexAfter(float index, float metres)
    {
        var start = ((int)index).Clamp(0, _points.Length - 2);
        var along = float.Lerp(_lengths[start], _lengths[start + 1], (index - start).Clamp01()) + metres;
        if (along < 0) return 0;
        if (along > Length) return _points.Length;
        var (from, way) = Find(along / Length);
        return from + way;
    }

    (int From, float Way) Find(float share)
    {
        var along = share * Length;
        // Points lie about evenly: the search begins close to the place.
        var from = (int)MathF.Round(share.Clamp01() * (_points.Length - 1));
        while (from > 0 && along <= _lengths[from]) from--;
        while (from < _points.Length - 2 && _lengths[from + 1] < along) from++;
        from = Math.Min(from, _points.Length - 2);
        return (from, Helpers.InverseLerpUnclamped(_lengths[from], _lengths[from + 1], along).Clamp01());
    }
}
