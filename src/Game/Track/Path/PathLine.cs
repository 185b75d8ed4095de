/*
 * Answers two questions about one line of points: which share of the way a place has, and which
 * place a share has. The constructor measures the line once, and lookups then only read the
 * arrays. A place needs its nearest index first, from the full search or the walk; a share walks
 * there itself from the caller's index and updates it. Lengths count height, but searches and
 * returned places leave it out.
 */
namespace Brackenride;

/// <summary>A dense line of points over a curved level, with the way's direction and share at each of them.</summary>
sealed class PathLine
{
    readonly Vector3[] _points;
    readonly Vector3[] _directions;
    readonly float[] _shares;

    /// <summary>
    /// Needs at least two points that are not all the same, as the last direction is copied from
    /// the one before and the shares are divided by the length.
    /// </summary>
    public PathLine(Vector3[] points)
    {
        _points = points;
        _directions = new Vector3[points.Length];
        _shares = new float[points.Length];

        var length = 0f;
        for (var i = 0; i + 1 < points.Length; i++)
        {
            var way = points[i + 1] - points[i];
            length += way.Length();
            _shares[i + 1] = length;
            _directions[i] = way.Flat().Normalised();
        }
        Length = length;
        _directions[^1] = _directions[^2];
        // Until here the shares hold metres: 0, 3 and 4 become 0, 0.75 and 1.
        for (var i = 1; i < _shares.Length; i++) _shares[i] /= length;
    }

    public ReadOnlySpan<Vector3> Points => _points;

    public float Length { get; }

    public float ShareAt(int index) => _shares[index];

    /// <summary>The nearest of all points; the first one on a tie.</summary>
    public int FindNearest(Vector3 place)
    {
        var nearest = 0;
        var least = float.PositiveInfinity;
        for (var i = 0; i < _points.Length; i++)
        {
            var distance = SquareTo(i, place);
            if (distance >= least) continue;
            least = distance;
            nearest = i;
        }
        return nearest;
    }

    /// <summary>Walks from a known point downhill to the next one that has no nearer neighbour: cheap enough for every frame.</summary>
    public int FindNearest(Vector3 place, int from)
    {
        // Stops at the first dip in distance, so where the way crosses itself the answer stays on
        // the branch of the starting index.
        var at = from;
        while (at + 1 < _points.Length && SquareTo(at + 1, place) < SquareTo(at, place)) at++;
        while (at > 0 && SquareTo(at - 1, place) < SquareTo(at, place)) at--;
        return at;
    }

    public PathPosition At(Vector3 place, int nearest)
    {
        var from = nearest;
        if (nearest == _points.Length - 1) from = nearest - 1;
        else if (nearest > 0)
        {
            // With points at 0, 1 and 2 m and a place at 0.8, the nearest is 1; 0.8 is less than
            // the metre between 0 and 1, so the earlier segment is taken.
            var before = _points[nearest - 1].Flat();
            if (Vector3.DistanceSquared(place.Flat(), before) < Vector3.DistanceSquared(_points[nearest].Flat(), before)) from = nearest - 1;
        }

        var (start, end) = (_points[from].Flat(), _points[from + 1].Flat());
        var t = start == end ? 0 : Helpers.InverseLerp(start, end, place.Flat());
        return new PathPosition(Vector3.Lerp(start, end, t), AngleBetween(from, t), _shares[from] + (_shares[from + 1] - _shares[from]) * t);
    }

    /// <summary>The place at a share of the way. Shares outside 0 to 1 run straight on.</summary>
    public PathPosition At(float share, ref int nearest)
    {
        var at = nearest;
        while (at < _points.Length - 1 && Off(at) > Off(at + 1)) at++;
        while (at >= 2 && Off(at) > Off(at - 1)) at--;
        nearest = at;

        // Same test in shares: between 0.2 and 0.3, a share of 0.27 is 0.07 from the earlier
        // point, less than 0.1, so that segment is used.
        int from;
        if (at == _points.Length - 1) from = at - 1;
        else if (at == 0) from = 0;
        else from = Off(at - 1) < MathF.Abs(_shares[at - 1] - _shares[at]) ? at - 1 : at;

        var t = Helpers.InverseLerpUnclamped(_shares[from], _shares[from + 1], share);
        var place = Vector3.Lerp(_points[from].Flat(), _points[from + 1].Flat(), t);
        // The place may run on past the segment, but the angle stays between its two directions.
        return new PathPosition(place, AngleBetween(from, Math.Clamp(t, 0, 1)), share);

        float Off(int index) => MathF.Abs(share - _shares[index]);
    }

    float AngleBetween(int from, float t) => Vector3.Lerp(_directions[from], _directions[from + 1], t).SignedYaw();

    float SquareTo(int index, Vector3 place) => Vector3.DistanceSquared(_points[index].Flat(), place.Flat());
}
