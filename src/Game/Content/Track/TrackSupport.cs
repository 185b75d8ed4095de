namespace Brackenride;

/// <summary>What a piece of track stands on, and with it how it looks from the side.</summary>
public enum TrackSupport
{
    /// <summary>Wooden trestles; none where the track lies on the ground.</summary>
    Trestles,

    /// <summary>A painted steel truss on steel legs.</summary>
    Girders,

    /// <summary>Scaffolding down to the ground.</summary>
    Scaffolding,

    /// <summary>Closed with painted boards down to the ground, or with a skirt of them on trestles where it stands high.</summary>
    Panels,

    Nothing,
}
