namespace Brackenride;

/// <summary>All levels of the game.</summary>
static partial class Levels
{
    public static readonly LevelRecipe[] All = [FirstRide];
}
