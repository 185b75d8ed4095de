namespace Brackenride;

/// <summary>
/// A place on a path: where it is, which way the path runs there (degrees about the vertical,
/// 0 forward, +90 right), and how far along it lies (0 start, 1 end).
/// </summary>
public record struct PathPosition(Vector3 Position, float Angle, float Percentage01);
