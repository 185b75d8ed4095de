namespace Brackenride;

/// <summary>
/// How a level runs over the map: straight ahead but for its turns. Recipes and scenery think in places beside the track: metres aside of it
/// (right is positive), up, and along it. Here these become places in the world, and the other way round. Without turns both are the same.
/// </summary>
public sealed class Route
{
    /// <summary>The camera rides beside the bike, and the ground folds where a turn is tighter than the strip that follows the track.</summary>
    const float LeastRadius = 12;

    /// <summary>The level's path tells the direction of a turn by the straight before it, be it ever so short.</summary>
    const float LeastStraight = 0.1f;

    readonly List<Stretch> _stretches = [new Stretch(0, Vector3.Zero, 0, 0)];

    public bool IsCurved => _stretches.Count > 1;

    /// <summary>From here on it doesn't bend any more.</summary>
    public float LastTurnEnd => _stretches[^1].From;

    /// <summary>In riding order: where each turn begins and ends, and its radius, which is negative for those to the left.</summary>
    public IEnumerable<(float From, float To, float Radius)> Turns
    {
        get
        {
            for (var i = 1; i < _stretches.Count; i += 2) yield return (_stretches[i].From, _stretches[i + 1].From, 1 / _stretches[i].Curvature);
        }
    }

    /// <summary>The one that is farthest to the left, and the one farthest to the right, in degrees.</summary>
    public (float Least, float Most) Headings =>
        (_stretches.Min(static s => s.Heading) * Vectors.DegreesPerRadian, _stretches.Max(static s => s.Heading) * Vectors.DegreesPerRadian);

    /// <param name="angle">Degrees; positive to the right.</param>
    public void Turn(float from, float angle, float radius)
    {
        if (angle == 0 || !(radius >= LeastRadius))
            throw new ArgumentException($"A level can't turn by {angle}° with a radius of {radius} m. {LeastRadius} m is the least.");
        var last = _stretches[^1];
        if (from < last.From) throw new ArgumentException($"The turn before this one goes on for another {last.From - from:0.0} m.");

        from = Math.Max(from, last.From + LeastStraight);
        var turn = new Stretch(from, last.PlaceAt(from), last.Heading, MathF.CopySign(1 / radius, angle));
        var to = from + radius * MathF.Abs(angle) / Vectors.DegreesPerRadian;
        _stretches.Add(turn);
        _stretches.Add(new Stretch(to, turn.PlaceAt(to), turn.HeadingAt(to), 0));
    }

    /// <summary>The place in the world.</summary>
    public Vector3 ToWorld(Vector3 beside)
    {
        if (!IsCurved) return beside;
        return StretchAt(beside.Z).PlaceAt(beside.Z) + RightAt(beside.Z) * beside.X + Vector3.UnitY * beside.Y;
    }

    /// <summary>Degrees about the upright axis.</summary>
    public float HeadingAt(float along) => StretchAt(along).HeadingAt(along) * Vectors.DegreesPerRadian;

    public Vector3 RightAt(float along)
    {
        var (sin, cos) = MathF.SinCos(StretchAt(along).HeadingAt(along));
        return new Vector3(cos, 0, -sin);
    }

    /// <summary>Takes what was made beside a straight track to where the track has its place, without bending it.</summary>
    public Matrix4x4 FrameAt(float along) =>
        Matrix4x4.CreateTranslation(0, 0, -along) * Matrix4x4.CreateRotationY(StretchAt(along).HeadingAt(along))
            * Matrix4x4.CreateTranslation(ToWorld(new Vector3(0, 0, along)));

    public bool IsStraight(float from, float to)
    {
        foreach (var turn in Turns)
            if (turn.From < to && turn.To > from) return false;
        return true;
    }

    /// <summary>Cuts a stretch so that a straight box on each piece keeps to the turns: into one piece where there are none.</summary>
    public IEnumerable<(float Middle, float Length)> Cut(float from, float to)
    {
        const float longestInTurn = 10;
        var count = IsStraight(from, to) ? 1 : (int)MathF.Ceiling((to - from) / longestInTurn);
        var length = (to - from) / count;
        for (var i = 0; i < count; i++) yield return ((from + to + (2 * i + 1 - count) * length) / 2, length);
    }

    /// <summary>The part of the map that a stretch runs through.</summary>
    public Bounds BoundsOf(float from, float to)
    {
        const float spacing = 5;
        var bounds = new Bounds(ToWorld(new Vector3(0, 0, to)), ToWorld(new Vector3(0, 0, to)));
        for (var along = from; along < to; along += spacing) bounds = bounds.Including(ToWorld(new Vector3(0, 0, along)));
        return bounds;
    }

    /// <summary>Looks for the nearest piece of the way between two places along it.</summary>
    public BesideTrack Find(float x, float z, float from = float.NegativeInfinity, float to = float.PositiveInfinity)
    {
        if (!IsCurved) return new BesideTrack(x, z, MathF.Abs(x));
        var nearest = new BesideTrack(0, 0, float.PositiveInfinity);
        for (var i = 0; i < _stretches.Count; i++)
            if (FindOn(i, x, z, from, to) is { } found && found.Away < nearest.Away) nearest = found;
        return nearest;
    }

    /// <summary>Whether any piece of the way between two places along it has this one close on its right.</summary>
    public bool IsRightOf(float x, float z, float from, float to, float within)
    {
        for (var i = 0; i < _stretches.Count; i++)
            if (FindOn(i, x, z, from, to) is { Aside: > 0 } found && found.Away < within) return true;
        return false;
    }

    /// <summary>Nothing where the stretch lies outside of what is asked for.</summary>
    BesideTrack? FindOn(int stretch, float x, float z, float from, float to)
    {
        var first = stretch == 0 ? from : Math.Max(from, _stretches[stretch].From);
        var last = stretch == _stretches.Count - 1 ? to : Math.Min(to, _stretches[stretch + 1].From);
        return first > last ? null : _stretches[stretch].Find(x, z, first, last);
    }

    Stretch StretchAt(float along)
    {
        var at = _stretches.Count - 1;
        while (at > 0 && _stretches[at].From > along) at--;
        return _stretches[at];
    }

    /// <summary>
    /// A straight or an arc that lies level. The heading at its start is in radians; the curvature is one by the radius, positive to the right.
    /// </summary>
    readonly record struct Stretch(float From, Vector3 Start, float Heading, float Curvature)
    {
        public float HeadingAt(float along) => Heading + (along - From) * Curvature;

        public Vector3 PlaceAt(float along)
        {
            var (ahead, right) = (along - From, 0f);
            if (Curvature != 0) (ahead, right) = (MathF.Sin(ahead * Curvature) / Curvature, (1 - MathF.Cos(ahead * Curvature)) / Curvature);
            var (sin, cos) = MathF.SinCos(Heading);
            return Start + new Vector3(sin * ahead + cos * right, 0, cos * ahead - sin * right);
        }

        public BesideTrack Find(float x, float z, float first, float last)
        {
            var (sin, cos) = MathF.SinCos(Heading);
            var (dx, dz) = (x - Start.X, z - Start.Z);
            var (ahead, right) = (sin * dx + cos * dz, cos * dx - sin * dz);
            var along = From + ahead;
            if (Curvature != 0)
            {
                var turned = MathF.Atan2(ahead * Curvature, 1 - right * Curvature);
                // What lies behind the start has turned by less than nothing, or almost all the way round, whichever is nearer to the arc.
                var half = (first + last) / 2 - From;
                turned = half * Curvature + MathF.IEEERemainder(turned - half * Curvature, MathF.Tau);
                along = From + turned / Curvature;
            }
            along = Math.Clamp(along, first, last);
            var place = PlaceAt(along);
            (sin, cos) = MathF.SinCos(HeadingAt(along));
            (dx, dz) = (x - place.X, z - place.Z);
            return new BesideTrack(cos * dx - sin * dz, along, MathF.Sqrt(dx * dx + dz * dz));
        }
    }
}
