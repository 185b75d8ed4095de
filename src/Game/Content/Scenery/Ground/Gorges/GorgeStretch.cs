namespace Brackenride;

/// <summary>Metres along the track that lie between walls of rock.</summary>
sealed record GorgeStretch(float From, float To)
{
    /// <summary>Metres over which the walls rise out of the ground at each end.</summary>
    const float Rise = 26;

    /// <summary>0 outside, 1 where the walls have their full height.</summary>
    public float At(float along) => Noise.SmoothStep(0, Rise, MathF.Min(along - From, To - along));
}
