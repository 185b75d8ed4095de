namespace Brackenride;

/// <summary>What joins a rim to its hub.</summary>
enum RimKind
{
    /// <summary>Crossed wire spokes.</summary>
    Wire,

    /// <summary>Five cast spokes that fork towards the rim.</summary>
    Cast,

    /// <summary>A closed disc with a ring of holes.</summary>
    Disc,
}
