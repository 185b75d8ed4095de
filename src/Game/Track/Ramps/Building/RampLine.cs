/*
 * Turns a share of a ramp's way, from 0 to 1, into a point in space. Loops and circles are pure
 * geometry; the other ramps take their height from a curve and run either straight along +z or
 * over a path. The constructor prepares what the lookups need: distances along the path, the
 * bounds of the height curve and the length of the line. After that nothing changes, and GetPoint
 * picks the formula by ramp type.
 */
namespace Brackenride;

/// <summary>The line that the middle of a ramp's deck follows, from 0 at its start to 1 at its end.</summary>
sealed class RampLine
{
    const int ProfileSamples = 10000;
    const int LengthSamples = 2000;

    readonly RampParameters _ramp;
    readonly Vector3 _origin;
    readonly AnimationCurve _profile;
    readonly Vector3[]? _path;
    readonly float[] _pathDistances = [];
    /// <summary>
    /// Bounds of the height curve, widened by MeasureProfile. They stay at these extremes for loops
    /// and circles, so GetValue01 has a meaning only for ramps shaped by the curve.
    /// </summary>
    float _minX = float.MaxValue, _maxX = float.MinValue, _minY = float.MaxValue, _maxY = float.MinValue;

    /// <param name="path">The way over ground that a ramp on a curved level follows; others run along +z.</param>
    public RampLine(RampParameters ramp, Vector3 origin, Vector3[]? path)
    {
        _ramp = ramp;
        _origin = origin;
        _profile = ramp.CustomCurve ?? new AnimationCurve();
        if (path is not null)
        {
            _path = [.. path.Select(static p => p.Flat())];
            _pathDistances = new float[path.Length];
            // Running distance at each point: stretches of 3 and 4 give 0, 3, 7. The search in
            // GetPathPosition relies on these never falling.
            for (var i = 0; i + 1 < path.Length; i++) _pathDistances[i + 1] = _pathDistances[i] + Vector3.Distance(_path[i], _path[i + 1]);
        }

        switch (ramp.RampType)
        {
            case RampType.Loop:
                // One full turn and two leads, without the drift sideways: radius 5 and shift 3
                // give 31.4 + 6 = 37.4.
                CurvedLength = MathF.Tau * ramp.LoopData.Radius + 2 * ramp.LoopData.ShiftLength;
                break;
            case RampType.Circle:
                CurvedLength = MathF.Tau * ramp.CircleData.Radius * ramp.CircleData.InscribedAngle / 360;
                break;
            default:
                // Must come before the length, which is measured through GetPoint and so needs the
                // bounds of the curve.
                MeasureProfile();
                CurvedLength = MeasureLength();
                break;
        }
    }

    public float CurvedLength { get; }

    public Vector3 CircleCenter => _origin + CircleUp * _ramp.CircleData.Radius;

    Vector3 CircleUp => Vector3.UnitZ.Turned(-90 - _ramp.CircleData.StartAngle, Vector3.UnitX);

    public Vector3 GetPoint(float x01) => _ramp.RampType switch
    {
        RampType.Circle => OnCircle(x01),
        RampType.Loop => OnLoop(x01),
        _ when _path is not null => GetPathPosition(x01) + Vector3.UnitY * (GetValue01(x01) * _ramp.Height + _origin.Y),
        _ => _origin + new Vector3(0, GetValue01(x01) * _ramp.Height, _ramp.Length * x01),
    };

    /// <summary>
    /// Scales the curve by its own lowest and highest value: between 2 and 6, a 3 gives 0.25. The
    /// clamp catches a peak that fell between two samples.
    /// </summary>
    public float GetValue01(float x01) => Helpers.InverseLerpUnclamped(_minY, _maxY, Profile(x01)).Clamp01();

    /// <summary>The place on the level's path, at height 0. Past the path's end it stays there.</summary>
    public Vector3 GetPathPosition(float x01)
    {
        if (_path is null) return Vector3.Zero;

        var distance = _ramp.Length * x01;
        var (low, high) = (0, _path.Length - 1);
        while (high - low > 1)
        {
            var middle = (low + high) / 2;
            if (MathF.Abs(_pathDistances[middle] - distance) < 0.001f) return _path[middle];
            if (distance < _pathDistances[middle]) high = middle;
            else low = middle;
        }

        // Blending over two stretches of the path rounds its corners off.
        var (from, to) = distance >= _pathDistances[low] ? (low, high + 1) : (low - 1, high);
        // On the last stretch the span moves back a point. With points at 0, 10, 20 and 30, both
        // 12 and 25 blend from 10 to 30, at 0.1 and 0.75.
        if (to == _path.Length) (from, to) = (from - 1, to - 1);
        // Reached by a negative distance, or by a path of only two points.
        if (from < 0) (from, to) = (0, 1);
        var stretch = _pathDistances[to] - _pathDistances[from];
        return Vector3.Lerp(_path[from], _path[to], stretch == 0 ? 0 : Math.Clamp((distance - _pathDistances[from]) / stretch, 0, 1));
    }

    Vector3 OnCircle(float x01)
    {
        // The spoke from start to centre, swung about the centre. With StartAngle 0, 90 degrees at
        // radius 10 end 10 ahead and 10 higher.
        var up = CircleUp * _ramp.CircleData.Radius;
        return _origin + up - up.Turned(-x01 * _ramp.CircleData.InscribedAngle, Vector3.UnitX);
    }

    /// <summary>In along the left edge, round and over by a deck's width, out along the right edge.</summary>
    Vector3 OnLoop(float x01)
    {
        var shift = _ramp.LoopData.ShiftLength;
        // The origin is the foot of the loop, so the line begins one shift before it. Without a
        // shift this is 0, and shares from 0 to 1 skip both divisions by it.
        var lead = shift / CurvedLength;
        var halfWidth = _ramp.Width / 2;
        if (x01 < lead)
        {
            var a = x01 / lead;
            return _origin + new Vector3(-halfWidth * a, 0, -(1 - a) * shift);
        }
        if (x01 > 1 - lead)
        {
            var a = 1 - (1 - x01) / lead;
            return _origin + new Vector3(halfWidth * (1 - a), 0, a * shift);
        }

        // With no radius the leads fill the whole line, and the turn would divide by zero.
        var round = 1 - lead == lead ? 0 : Math.Clamp((x01 - lead) / (1 - lead - lead), 0, 1);
        var up = Vector3.UnitY * _ramp.LoopData.Radius;
        return _origin + up - up.Turned(-round * 360, Vector3.UnitX) + Vector3.UnitX * (halfWidth * (2 * round - 1));
    }

    float Profile(float x01) => _profile.Evaluate(_minX + Math.Clamp(x01, 0, 1) * (_maxX - _minX));

    void MeasureProfile()
    {
        foreach (var key in _profile.Keys)
        {
            (_minX, _maxX) = (Math.Min(_minX, key.Time), Math.Max(_maxX, key.Time));
            Include(key.Value);
        }
        // Needs the final time range from the keys. The samples stop short of 1, so the last key's
        // value counts only through the loop above.
        for (var i = 0; i < ProfileSamples; i++) Include(Profile(i / (float)ProfileSamples));

        void Include(float value) => (_minY, _maxY) = (Math.Min(_minY, value), Math.Max(_maxY, value));
    }

    float MeasureLength()
    {
        var length = 0f;
        var last = GetPoint(0);
        for (var i = 1; i < LengthSamples; i++)
        {
            // Divided by one less than the count, so that the last point is exactly the end.
            var next = GetPoint(i / (LengthSamples - 1f));
            length += Vector3.Distance(last, next);
            last = next;
        }
        return length;
    }
}
