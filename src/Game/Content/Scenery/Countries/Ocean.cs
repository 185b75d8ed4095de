/*
 * Surrounds the track with water and things that float or stand in it. Rowing boats lie at 7.5 to
 * 9, on the near side of the jetty at 12, with huts at 17.5 to 18.5 behind it and sails from 32.
 * No row has a negative Behind and Trackside is empty, so the view in front stays open. Of returns
 * it for Theme.Ocean.
 */
namespace Brackenride;

static partial class Countries
{
    /// <summary>The track is a pier: open sea below it and all round, huts on piles, sails, and a lighthouse.</summary>
    static Country Ocean => new(new Atmosphere
    {
        SunColor = Colors.Rgb(0xFFF2D8), SunStrength = 1.74f, AmbientSky = Colors.Rgb(0x9CCBF6), AmbientGround = Colors.Rgb(0x6FA6B0),
        SkyZenith = Colors.Rgb(0x1F6CC6), SkyMiddle = Colors.Rgb(0x66B2EA), SkyHorizon = Colors.Rgb(0xDCF0F4),
        FogColor = Colors.Rgb(0xC4E2EE), FogDensity = 0.0013f, FogLimit = 0.92f, WaterColor = Colors.Rgb(0x1878B4), RockTint = Colors.Rgb(0xD8D4CC),
    })
    {
        // Sea is negative and IsCoast is not set, while Island, CityBeach and Mediterranean pair a
        // positive Sea with IsCoast, so their numbers cannot simply be copied here. Each row is
        // marked IsOnWater, and a new one needs that too if it is to belong to the sea.
        Land = new() { Rise = -2, Depth = 3, Unevenness = 1, Hills = 0, HillsUnevenness = 0,
            HasLakes = false, Sea = -1.1f, Mountains = 0.5f, MountainsSunk = 12 },
        Grass = [0xE8E0B8, 0xF2E2B0, 0xF6DCA8],
        Leaves = [0x8FA25A], Firs = [0x3F6B40],
        Ridges = [0x7A9A78, 0x86A8A0, 0x8CB0C0, 0xA6C6D8],
        Woods = 0, FarWoods = 0.3f, Bushes = 0, GrassGrowth = 0, Boulders = 0, Fence = FenceKind.None,
        Pennants = [0x2F6FB0, 0xF8F4EA, 0xE8503A, 0xF8F4EA],
        Track = new(Wood: 0xF0E4D4, Steel: 0xF4F1E8, Boards: 0x2F6FB0) { Deck = RampData.RampMaterial.Duckboard },
        Trackside = [],
        Rows =
        [
            new(Lighthouse.Build) { Behind = (30, 38), Every = 190, Room = 12, IsOnWater = true },
            new(PierHut.Build) { Behind = (17.5f, 18.5f), Every = 11, Share = 0.62f, Turn = 3, Room = 3, IsOnWater = true, Variants = 6 },
            new(Jetty.Build) { Behind = (12, 12), Every = Jetty.Length, IsClosed = true, Turn = 0, IsOnWater = true },
            new(RowingBoat.Build) { Behind = (7.5f, 9), Every = 17, Turn = 20, IsOnWater = true },
            new(SailBoat.Build, FishingBoat.Build) { Behind = (32, 44), Every = 34, Turn = 40, Room = 5, IsOnWater = true, Variants = 6 },
            new(SailBoat.Build, SailBoat.Build, FishingBoat.Build)
                { Behind = (70, 230), Every = 22, Turn = 60, Size = (1.2f, 2), Room = 6, IsOnWater = true, Variants = 8 },
        ],
    };
}
