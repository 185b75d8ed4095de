namespace Brackenride;

/// <summary>What carries a piece of track, and with it how it looks from the side.</summary>
public enum TrackSupport
{
    /// <summary>Wooden trestles; none where the track lies on the ground.</summary>
    Trestles,

    /// <summary>A painted steel truss on steel legs.</summary>
    Girders,

    /// <summary>Scaffolding down to the ground.</summary>
    Scaffolding,

    /// <summary>Closed with painted boards: down to the ground, or where it stands high, to a level edge that trestles carry.</summary>
    Panels,

    /// <summary>Upright posts, as under a pier.</summary>
    Posts,

    /// <summary>It hangs by chains from gallows behind it.</summary>
    Chains,

    /// <summary>Beams that stick out from masts behind it.</summary>
    Brackets,

    Nothing,
}
