namespace Brackenride;

/// <summary>What comes out of one kind of exhaust.</summary>
/// <param name="Core">The flame where it is hottest.</param>
sealed record ExhaustStyle(string Name, int Core, int Flame, int Smoke);
