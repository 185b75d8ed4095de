namespace Brackenride;

/// <summary>One piece of track in one make, as a line of heights along the level.</summary>
public sealed class Deck(Vector3 start, TrackMake make)
{
    readonly List<Keyframe> _keys = [new Keyframe(0, 0)];

    /// <summary>Where its surface begins.</summary>
    public Vector3 Start { get; } = start;

    public TrackMake Make { get; } = make;

    /// <summary>Metres along the level.</summary>
    public float Length => _keys[^1].Time;

    public Vector3 End => Start + new Vector3(0, _keys[^1].Value, Length);

    public bool Covers(float along) => along >= Start.Z && along <= End.Z;

    public float HeightAt(float along) => Start.Y + Profile.Evaluate(along - Start.Z);

    /// <summary>Heights above the start, by metres from it.</summary>
    public AnimationCurve Profile => new([.. _keys]);

    /// <summary>Goes on for a run, up by a rise, from one steepness to another (rise by run). Without a change of curvature in between.</summary>
    public void Continue(float run, float rise, float fromSlope, float toSlope)
    {
        // Said here, the log's line leads to the place in the recipe.
        if (!(run >= 0) || !float.IsFinite(run + rise)) throw new ArgumentException($"A track can't go on for {run} m and up by {rise} m.");

        var last = _keys[^1];
        _keys[^1] = new Keyframe(last.Time, last.Value, last.InTangent, fromSlope);
        _keys.Add(new Keyframe(last.Time + run, last.Value + rise, toSlope, toSlope));
    }
}
