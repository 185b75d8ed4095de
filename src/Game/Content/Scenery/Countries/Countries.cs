namespace Brackenride;

/// <summary>All kinds of country, each in a file of its own.</summary>
static partial class Countries
{
    /// <summary>The one that a piece of a level stands in, at the level's hour.</summary>
    public static Country Round(SceneObject piece) =>
        piece.GetComponentInParent<LevelMetaData>(includeInactive: true) is { } level ? Of(level.Theme).At(level.Hour) : Forest;

    public static Country Of(Theme theme) => theme switch
    {
        Theme.Mountain => Mountains,
        Theme.Ocean => Ocean,
        Theme.Junkyard => Junkyard,
        Theme.City => City,
        Theme.Island => Island,
        Theme.CityBeach => CityBeach,
        Theme.Country => Farmland,
        Theme.Winter => Winter,
        Theme.Swamp => Swamp,
        Theme.Mediterranean => Mediterranean,
        Theme.OldTown => OldTown,
        _ => Forest,
    };
}
