/*
 * Gives the garage's air a fog and a horizon colour to suit the season: In picks the numbers, Mist
 * puts them into a copy, and a season without an entry gets its air back unchanged.
 */
using Season = Brackenride.GlobalSettings.SeasonalEvent;

namespace Brackenride;

/// <summary>What the season does to the country that one sees from the garage.</summary>
static class SeasonalAir
{
    public static Atmosphere In(this Atmosphere air, Season season) => season switch
    {
        Season.Christmas => air.Mist(0xDCE6F6, 0.007f, sky: 0xF0E6EC),
        Season.Easter => air.Mist(0xE2F0C8, 0.004f, sky: 0xFFF0C8),
        Season.Halloween => air.Mist(0x8A6A9C, 0.013f, sky: 0xFF9A50),
        Season.LNY => air.Mist(0xF2C0A0, 0.005f, sky: 0xFFB08A),
        Season.ValentinesDay => air.Mist(0xF4C4D2, 0.006f, sky: 0xFFCAD2),
        _ => air,
    };

    /// <summary>
    /// What isn't named here, the with expression carries over from the given air.
    /// </summary>
    static Atmosphere Mist(this Atmosphere air, int color, float density, int sky) =>
        air with { FogColor = Colors.Rgb(color), FogDensity = density, FogLimit = 0.85f, SkyHorizon = Colors.Rgb(sky) };
}
