namespace Brackenride;

/// <summary>Metres along the track where the wall of its gorge has to be so high above the ground at least, because something comes out of it.</summary>
sealed record HighRock(float From, float To, float Above)
{
    const float Rise = 22;

    public float At(float along) => Above * Noise.SmoothStep(-Rise, 0, MathF.Min(along - From, To - along));
}
