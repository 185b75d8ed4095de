namespace Brackenride;

/// <summary>What the open ground of a country is covered with. Its tints multiply the colours that this has.</summary>
enum Soil { Grass, DryGrass, Sand, Earth, Cobbles, Slabs, Asphalt }
