namespace Brackenride;

/// <summary>The drives of the house's riders. `bench drives` makes them anew when a level has changed.</summary>
static class HouseDrives
{
    /// <summary>Below the content folder: a list of drives as they are sent.</summary>
    public static string FileOf(int level) => $"Rivals/Drives/{level}.json";

    /// <summary>Each with its rider and time, from the quickest on; none for a new level. They are read and unpacked at each call.</summary>
    public static IEnumerable<TrackData> Of(int level) =>
        ContentFiles.Has(FileOf(level)) ? (Json.Read<string[]>(ContentFiles.ReadText(FileOf(level))) ?? []).Select(DriveText.Read).OfType<TrackData>() : [];
}
