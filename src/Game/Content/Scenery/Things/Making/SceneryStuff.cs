namespace Brackenride;

/// <summary>What things in the country are made of.</summary>
enum SceneryStuff
{
    /// <summary>Has its colours in its mesh.</summary>
    Plain,

    Wood, Stone, Straw, Leaves, Needles, Fronds,

    /// <summary>Walls with their windows painted on, a storey by a window for each unit of the texture.</summary>
    TownHouse, Hotel, GlassFront,

    /// <summary>A metre for each unit.</summary>
    Corrugated, RoofTiles,
}
