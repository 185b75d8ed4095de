namespace Brackenride;

/// <summary>A piece of track as a level's designer thinks of it. Metres.</summary>
public sealed record TrackPiece(Vector3 Start, float Length, AnimationCurve Profile)
{
    public string Name { get; init; } = "Track";

    public float Width { get; init; } = 2;

    public Theme Theme { get; init; } = Theme.Forest;

    public TrackSupport Support { get; init; }

    /// <summary>Wood when nothing else is said: snowy, mossy or dry, as the theme has it.</summary>
    public RampData.RampMaterial Deck { get; init; }

    /// <summary>The red and white blocks along both edges.</summary>
    public bool HasKerbs { get; init; } = true;

    /// <summary>Where the legs end.</summary>
    public float GroundHeight { get; init; } = -3;
}
