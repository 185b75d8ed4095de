namespace Brackenride;

/// <summary>
/// A place on the map as seen from the track: metres to its right, along it, and to the nearest piece of it, which beyond its ends is more than aside.
/// </summary>
public readonly record struct BesideTrack(float Aside, float Along, float Away);
