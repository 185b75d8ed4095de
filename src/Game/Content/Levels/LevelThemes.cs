/*
 * Builds the table that gives each listed theme its name, frame colour, background colour and
 * platform type, and joins it with the platforms from LevelPlatforms.
 */
using Platform = Brackenride.LevelThemeSO.LevelPlatformType;

namespace Brackenride;

/// <summary>The colours that stand for the kinds of country.</summary>
static class LevelThemes
{
    /// <summary>
    /// Each call makes a new object, so whoever needs one shared table has to keep the result.
    /// </summary>
    public static LevelThemeSO Create() => new(
    [
        Info("", Theme.Null, 0x6B7690, 0x33456F),
        Info("Mountain", Theme.Mountain, 0x9FB6DC, 0x5C7FB4),
        Info("Ocean", Theme.Ocean, 0x4FC3D9, 0x1E7FA8),
        Info("Junkyard", Theme.Junkyard, 0xD9A05B, 0x8A5A34, Platform.Metal),
        Info("City", Theme.City, 0xC0A9C8, 0x6B5A80, Platform.Metal),
        Info("Forest", Theme.Forest, 0x8FBF5A, 0x3F7A3C),
        Info("Island", Theme.Island, 0x5FD0B8, 0x1F8C86),
        Info("City Beach", Theme.CityBeach, 0xF2C46A, 0x2C8FB0, Platform.Metal),
        Info("Country", Theme.Country, 0xD8D060, 0x6C9A3C),
        Info("Winter", Theme.Winter, 0xCFE2FA, 0x6A8FC4),
        Info("Swamp", Theme.Swamp, 0x9CB080, 0x4E6B4A),
        Info("Mediterranean", Theme.Mediterranean, 0xF0B88A, 0x3A8FB8),
        Info("Old Town", Theme.OldTown, 0xE0B080, 0x9A6448),
    ], LevelPlatforms.Create());

    /// <summary>
    /// Frame comes before background; both are plain ints, so swapped colours still compile.
    /// Entries that name no platform, such as Forest, get Wood.
    /// </summary>
    static LevelThemeSO.ThemeInfo Info(string name, Theme theme, int frame, int background, Platform platform = Platform.Wood) =>
        new(name, theme, Colors.Rgba(frame), Colors.Rgba(background), platform);
}
