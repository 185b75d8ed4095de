namespace Brackenride;

/// <summary>All kinds of country, each in a file of its own.</summary>
static partial class Countries
{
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
