namespace Brackenride;

/// <summary>A piece of track as a level's designer thinks of it. Metres; its start is a place beside the track.</summary>
public sealed record TrackPiece(Vector3 Start, float Length, AnimationCurve Profile)
{
    public string Name { get; init; } = "Track";

    public TrackMake Make { get; init; } = TrackSupport.Trestles;

    public Theme Theme { get; init; } = Theme.Forest;

    public Route Route { get; init; } = new();

    /// <summary>On curved levels: the piece bends with the level's path, and the length is measured along it.</summary>
    public bool FollowsLevelPath => !Route.IsStraight(Start.Z, Start.Z + Length);

    /// <summary>Where the legs end, if the ground is level there.</summary>
    public float GroundHeight { get; init; } = -3;

    /// <summary>The ground's height by the place along the level, where it isn't.</summary>
    public Func<float, float>? GroundAt { get; init; }

    public float GroundBelow(float z) => GroundAt?.Invoke(z) ?? GroundHeight;

    /// <summary>The middle of the deck so far from the piece's start.</summary>
    public Vector3 SurfaceAt(float along)
    {
        // Profiles are in metres, but for flat ones, which may be as short as they like.
        var from = Profile[0].Time;
        var height = Profile.Evaluate(from + (Profile[^1].Time - from) * along / Length) - Profile.Evaluate(from);
        return Start + new Vector3(0, height, along);
    }
}
