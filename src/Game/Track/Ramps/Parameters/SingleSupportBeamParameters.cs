namespace Brackenride;

/// <summary>One stand of the kind <see cref="SupportBeamType.Single"/>.</summary>
public sealed class SingleSupportBeamParameters
{
    public float Length = 20;

    /// <summary>Degrees from straight down, along the level.</summary>
    public float Angle;

    /// <summary>Puts the cross beam on top of the deck.</summary>
    public bool CreateSupportAbove;
}
