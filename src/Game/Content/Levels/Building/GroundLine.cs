namespace Brackenride;

/// <summary>
/// Where the country lies below a course: it follows the track's valleys and leaves its hills standing on tall legs.
/// Landscape, supports and pits agree on it.
/// </summary>
public sealed class GroundLine
{
    /// <summary>Room for trestles and girders below the lowest track nearby.</summary>
    const float Clearance = 1.8f;

    const float Spacing = 1;

    /// <summary>How far a valley of the track reaches. Smoothing over no more than this keeps the ground below the track everywhere.</summary>
    const int ValleyReach = 14;

    readonly float[] _heights;

    /// <param name="isLevel">The country is as low as its lowest place everywhere, as where water stands.</param>
    public GroundLine(Course course, bool isLevel = false)
    {
        var track = new float[(int)MathF.Ceiling(course.End / Spacing) + 1];
        Array.Fill(track, float.PositiveInfinity);
        foreach (var deck in course.Decks) Note(deck, track);
        // Over a gap the country goes on as before it.
        for (var i = 1; i < track.Length; i++)
            if (float.IsInfinity(track[i])) track[i] = track[i - 1];
        foreach (var low in course.Note<List<LowGround>>())
            for (var i = (int)(low.From / Spacing); i <= low.To / Spacing && i < track.Length; i++) track[i] = Math.Min(track[i], low.Height + Clearance);
        var lowest = LowestAround(track);
        if (course.Route.IsCurved) LowerUnderNeighbours(lowest, track, course.Route);
        _heights = Average(lowest);
        if (isLevel) Array.Fill(_heights, _heights.Min());
    }

    /// <summary>The height at a place along the level; beyond the ends it goes on level.</summary>
    public float At(float place)
    {
        var at = Math.Clamp(place / Spacing, 0, _heights.Length - 1);
        var i = Math.Min((int)at, _heights.Length - 2);
        return _heights[i] + (_heights[i + 1] - _heights[i]) * (at - i);
    }

    public float Lowest(float from, float to)
    {
        var lowest = At(to);
        for (var place = from; place < to; place += Spacing) lowest = Math.Min(lowest, At(place));
        return lowest;
    }

    void Note(Deck deck, float[] track)
    {
        var profile = deck.Profile;
        for (var along = 0f; along <= deck.Length; along += Spacing / 2)
        {
            var i = (int)((deck.Start.Z + along) / Spacing);
            track[i] = Math.Min(track[i], deck.Start.Y + profile.Evaluate(along));
        }
    }

    static float[] LowestAround(float[] track)
    {
        var lowest = new float[track.Length];
        for (var i = 0; i < track.Length; i++)
        {
            lowest[i] = float.PositiveInfinity;
            for (var k = Math.Max(0, i - ValleyReach); k <= Math.Min(track.Length - 1, i + ValleyReach); k++) lowest[i] = Math.Min(lowest[i], track[k]);
        }
        return lowest;
    }

    /// <summary>Where a level comes by itself again, the ground lies below all of its tracks.</summary>
    static void LowerUnderNeighbours(float[] lowest, float[] track, Route route)
    {
        // Far enough that the average below is still right beside the other track.
        const float reach = 2 * ValleyReach;
        var places = new Vector3[track.Length];
        for (var i = 0; i < places.Length; i++) places[i] = route.ToWorld(new Vector3(0, 0, i * Spacing));
        for (var i = 0; i < track.Length; i++)
            for (var k = 0; k < track.Length; k++)
                if (Math.Abs(i - k) * Spacing > 2 * reach && Vector3.DistanceSquared(places[i], places[k]) < reach * reach)
                    lowest[i] = Math.Min(lowest[i], track[k]);
    }

    static float[] Average(float[] lowest)
    {
        var smooth = new float[lowest.Length];
        for (var i = 0; i < lowest.Length; i++)
        {
            var sum = 0f;
            for (var k = -ValleyReach; k <= ValleyReach; k++) sum += lowest[Math.Clamp(i + k, 0, lowest.Length - 1)];
            smooth[i] = sum / (2 * ValleyReach + 1) - Clearance;
        }
        return smooth;
    }
}
