namespace Brackenride;

/// <summary>All levels of the game.</summary>
static partial class Levels
{
    public static readonly LevelRecipe[] All = [FirstRide];

    public static LevelRecipe? Find(int number) => Array.Find(All, level => level.Number == number);
}
