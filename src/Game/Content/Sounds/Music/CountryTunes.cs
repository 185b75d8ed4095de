namespace Brackenride;

/// <summary>Which tune accompanies a level, by the kind of country it lies in.</summary>
public static class CountryTunes
{
    /// <summary>Null where none belongs more than another.</summary>
    public static string? Of(Theme theme) => theme switch
    {
        Theme.Forest or Theme.Country or Theme.Swamp => "music-forest",
        Theme.Winter or Theme.Mountain => "music-snow",
        Theme.City or Theme.Junkyard => "music-city",
        Theme.Ocean or Theme.Island or Theme.CityBeach or Theme.Mediterranean => "music-sea",
        Theme.OldTown => "music-town",
        _ => null,
    };
}
