namespace Brackenride;

/// <summary>A place on a railway's middle line, at the rails' foot, with the ways along it and to its right.</summary>
readonly record struct TrackSample(Vector3 Place, Vector3 Forward, Vector3 Right);
