namespace Brackenride;

/// <summary>
/// The shares of the screen's height between which a part is drawn. What is too fine to be seen from afar ends at the least;
/// what stands in for something finer begins at the most. Without any it is always drawn.
/// </summary>
readonly record struct SeenSizes(float Least, float Most = float.PositiveInfinity);
