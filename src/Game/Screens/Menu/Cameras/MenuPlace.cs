namespace Brackenride;

/// <summary>A place in which the menu plays, with its own light.</summary>
sealed record MenuPlace(Transform Stage, Atmosphere Air);
