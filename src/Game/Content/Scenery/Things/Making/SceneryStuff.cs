namespace Brackenride;

/// <summary>What things in the country are made of.</summary>
enum SceneryStuff
{
    /// <summary>Has its colours in its mesh.</summary>
    Plain,

    /// <summary>Trunks with their bark.</summary>
    Wood,

    /// <summary>Sawn timber, its grain along v, eight boards for each unit of u.</summary>
    Boards,

    Stone, Cliff, Straw, Leaves, Needles, Fronds,

    /// <summary>Walls with their windows painted on, a storey by a window for each unit of the texture.</summary>
    TownHouse, TimberedHouse, Hotel, GlassFront, BrickHouse, Office,

    /// <summary>A metre for each unit.</summary>
    Corrugated, RoofTiles,
}
