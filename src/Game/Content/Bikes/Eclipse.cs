/*
 * Describes a bike priced in gems, though FirstUpgrade still counts coins: its ten upgrades come
 * to 189 * 2100 = 396900. It names no TestDriveFromLevel, so the default of -1 rules out a test
 * drive. Levels 4, 7 and 9 earn the paints 28, 39 and 29.
 */
namespace Brackenride;

static partial class Bikes
{
    /// <summary>
    /// 0xFFC531 stands in Accent, Anodised and Rims, so a paint that replaces it throughout must
    /// name all three, as Blood Moon does. Daybreak names only Accent and keeps the other two.
    /// </summary>
    static BikeLook EclipseLook => new()
    {
        Main = 0x0B0B0D, Light = 0xF6F1E7, Dark = 0x000000, Accent = 0xFFC531, Anodised = 0xFFC531, Frame = 0x0B0B0D, Rims = 0xFFC531, Seat = 0x0B0B0D,
        Build = BikeBuild.Superbike, Pattern = LiveryPattern.Rays, Number = "0", Word = "ECLIPSE", Badge = "TOTAL",
    };

    /// <summary>What everybody saves for.</summary>
    static BikeRecipe Eclipse => new(Bike.Ombra, "Eclipse")
    {
        Base = new(Acceleration: 1.8f, Rotation: 1.8f, TopSpeed: 1.8f, Brakes: 1.8f),
        Best = new(Acceleration: 2, Rotation: 2, TopSpeed: 2, Brakes: 2),
        Price = 950,
        Currency = Currency.Gems,
        Voice = EngineVoice.Twin,
        Pitch = 1.12f,
        FirstUpgrade = 2100,
        Skins =
        [
            new(9, "Corona", EclipseLook),
            new(28, "Blood Moon", EclipseLook with { Accent = 0xE0311E, Anodised = 0xE0311E, Rims = 0xE0311E, Pattern = LiveryPattern.Slash },
                AtLevel: 4, Flames: ExhaustFlames.Rose),
            new(29, "Daybreak",
                EclipseLook with { Main = 0xFFF3DA, Light = 0x22303C, Accent = 0xFF9E3D, Frame = 0x22303C, Pattern = LiveryPattern.Lines }, AtLevel: 9),
            new(39, "Deep Space", EclipseLook with { Main = 0x141B4D, Light = 0xBFD7FF, Accent = 0x7C5CFF, Anodised = 0x7C5CFF,
                Frame = 0x0A0D26, Rims = 0x7C5CFF, Pattern = LiveryPattern.Chequers }, AtLevel: 7, Flames: ExhaustFlames.Violet),
        ],
    };
}
