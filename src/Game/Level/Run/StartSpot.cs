namespace Brackenride;

/// <summary>Where the bike of a new run appears. Its first child is a marker for whoever builds the level.</summary>
public sealed class StartSpot : Component
{
}
