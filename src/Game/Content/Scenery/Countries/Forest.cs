/*
 * Gives the woods that also serve as the fallback. Of returns them for a theme without a case of
 * its own, and Round for a piece with no LevelMetaData above it, then without a call to At. No
 * Land is set, so the ground is what Country starts with.
 */
namespace Brackenride;

static partial class Countries
{
    /// <summary>Woods in autumn over a valley with lakes, late in the morning.</summary>
    static Country Forest => new(new Atmosphere
    {
        SkyHorizon = Colors.Rgb(0xDCEBF0), SkyMiddle = Colors.Rgb(0x8FC6EA), FogColor = Colors.Rgb(0xB5D3E4), FogDensity = 0.0032f, FogLimit = 0.90f,
        DirtTint = Colors.Rgb(0xE2D8CA), RockTint = Colors.Rgb(0xF4DFC2),
    })
    {
        // A colour listed twice in Leaves, such as 0x9CB33F, fills two of its eight places. Ferns
        // grow in two bands: -7 to -2.1 in front, and 8 to 14 behind, where they are larger.
        Grass = [0xD8DDB0, 0xF2E2A6, 0xF6D89C],
        Leaves = [0x9CB33F, 0x7FA53F, 0xC9B53A, 0x8FAE45, 0xE09A35, 0x7FA53F, 0xB4563C, 0x9CB33F],
        Firs = [0x4E8A4A, 0x5E9648, 0x43795A],
        Ridges = [0x5E8A4C, 0x5C8A6C, 0x6E93A6, 0x8CA6C6],
        Rows =
        [
            new(LogPile.Build) { Behind = (8, 9), Every = 70, NeedsLevelGround = true },
            new(Herds.BuildDeer) { Behind = (10, 14), Every = 70, Turn = 180, Room = 2.2f },
            new(Camp.Build) { Behind = (-7, -6.2f), Every = 75, Turn = 20, Room = 2.4f, IsExtra = true },
            new(Stump.Build, Mushrooms.Build) { Behind = (-4.6f, -2.3f), Every = 8, Share = 0.9f, Turn = 180, Room = 0.8f, Variants = 6 },
            new(Fern.Build) { Behind = (-7, -2.1f), Every = 1.5f, Share = 0.9f, Turn = 180, Room = 0.6f, Size = (0.6f, 1.15f), Variants = 6 },
            new(Fern.Build) { Behind = (8, 14), Every = 2, Turn = 180, Room = 0.5f, Size = (0.8f, 1.4f), Variants = 6, IsExtra = true },
        ],
    };
}
