/*
 * Describes a coin bike with five paints, read through Bikes.All. Upgrade levels 2, 4, 7 and 9
 * earn the paints 41, 12, 31 and 13. FirstUpgrade sets the scale of all ten prices: 150 for the
 * first, 32 * 150 = 4800 for the last.
 */
namespace Brackenride;

static partial class Bikes
{
    /// <summary>
    /// Light, Frame and Rims aren't set here or in any of the paints, so they come from BikeLook's
    /// defaults. Quarry names no pattern and keeps the lines.
    /// </summary>
    static BikeLook CragfootLook => new()
    {
        Main = 0x3FA34D, Dark = 0x17301F, Accent = 0xF4D35E, Anodised = 0xB8BDC4, Seat = 0x20231F,
        Build = BikeBuild.Trials, Pattern = LiveryPattern.Lines, Number = "4", Word = "CRAG", Badge = "LIGHT",
    };

    /// <summary>Built for rocks: turns on the spot and stops at once, but runs out of breath on the flat.</summary>
    static BikeRecipe Cragfoot => new(Bike.Trial, "Cragfoot")
    {
        Base = new(Acceleration: 1.1f, Rotation: 1.45f, TopSpeed: 1, Brakes: 1.6f),
        Best = new(Acceleration: 1.5f, Rotation: 1.9f, TopSpeed: 1.3f, Brakes: 2),
        Price = 2000,
        Pitch = 0.93f,
        FirstUpgrade = 150,
        TestDriveFromLevel = 3,
        Skins =
        [
            new(1, "Moss", CragfootLook, Flames: ExhaustFlames.Green),
            new(12, "Slate", CragfootLook with { Main = 0x5D6B78, Accent = 0x8FD3FF, Pattern = LiveryPattern.Slash, Number = "44" }, AtLevel: 4),
            new(13, "Heather", CragfootLook with { Main = 0x8E4585, Dark = 0x2A1430, Accent = 0xF7C1E3, Pattern = LiveryPattern.Chequers, Number = "12" },
                AtLevel: 9, Flames: ExhaustFlames.Violet),
            new(31, "Goat Track",
                CragfootLook with { Main = 0xD9C7A0, Dark = 0x4B3621, Accent = 0xC7502E, Pattern = LiveryPattern.Rays, Number = "19" }, AtLevel: 7),
            new(41, "Quarry", CragfootLook with { Main = 0xF08A24, Dark = 0x2A2622, Accent = 0x2A2622, Number = "70" }, AtLevel: 2),
        ],
    };
}
