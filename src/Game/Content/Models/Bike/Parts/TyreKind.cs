namespace Brackenride;

/// <summary>What a tyre has on its tread.</summary>
enum TyreKind
{
    /// <summary>Tall blocks for soft ground.</summary>
    Knobbly,

    /// <summary>Low blocks, close together, that grip on stone.</summary>
    Trials,

    /// <summary>Shallow grooves for tarmac.</summary>
    Road,

    /// <summary>Nothing at all.</summary>
    Slick,
}
