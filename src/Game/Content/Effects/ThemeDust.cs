/*
 * Builds the table of dust colours by track theme that GameData keeps and asks through
 * GetDustParameters. GameData calls Create from a field initialiser, so it runs before GameData's
 * OnCreate.
 */
namespace Brackenride;

/// <summary>What lies on the track in each kind of country.</summary>
static class ThemeDust
{
    public static DustEffectSO Create() => new(
    [
        Dust(Theme.Mountain, 0xD9D2C8, 0xB4AAA0),
        Dust(Theme.Ocean, 0xF2F6F4, 0xD3DFE0, alpha: 0.5f),
        Dust(Theme.Junkyard, 0xCDA684, 0x9A7660),
        Dust(Theme.City, 0xD4D0CA, 0xA9A6A4),
        Dust(Theme.Forest, 0xEDDAC2, 0xCCB092),
        Dust(Theme.Island, 0xFBEBC4, 0xE6CC98),
        Dust(Theme.CityBeach, 0xF6E4C2, 0xDCC7A2),
        Dust(Theme.Country, 0xF3D49E, 0xD2A76C),
        Dust(Theme.Winter, 0xFFFFFF, 0xE4EDFA),
        Dust(Theme.Swamp, 0xB5A98A, 0x857C60, alpha: 0.6f),
        Dust(Theme.Mediterranean, 0xF2CDA6, 0xD9A37C),
        Dust(Theme.OldTown, 0xE6D8C2, 0xC4B299),
    ]);

    /// <summary>
    /// One alpha goes to both tints: Ocean's are at 0.5, Forest's at the usual 0.62. The template
    /// is read from BikeEffectTemplates.Current when the table is built, not when dust is shown.
    /// </summary>
    static DustEffectParameters Dust(Theme theme, int light, int dark, float alpha = 0.62f) =>
        new(theme, true, Colors.Rgba(light, alpha), Colors.Rgba(dark, alpha), BikeEffectTemplates.Current.Dust);
}
