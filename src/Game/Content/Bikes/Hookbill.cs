/*
 * Describes a bike bought for 320 gems and upgraded with coins, from 1200 for the first step to 32
 * * 1200 = 38400 for the tenth. Bikes.All picks it up with its four paints, of which 24, 37 and 25
 * are earned at upgrade levels 4, 7 and 9.
 */
namespace Brackenride;

static partial class Bikes
{
    /// <summary>
    /// Frame repeats the value of Dark but doesn't follow it, so each of the other paints sets
    /// both. Anodised, Seat and Number are named by none of them and stay as they are here.
    /// </summary>
    static BikeLook HookbillLook => new()
    {
        Main = 0xF4F5F2, Light = 0x1F2430, Dark = 0xC1121F, Accent = 0xC1121F, Anodised = 0xC1121F, Frame = 0xC1121F, Seat = 0x1F2430,
        Build = BikeBuild.Beak, Pattern = LiveryPattern.Slash, Number = "66", Word = "HOOK", Badge = "SHARP",
    };

    /// <summary>As sharp as it looks. Nothing flips faster and lands safer.</summary>
    static BikeRecipe Hookbill => new(Bike.Scythe, "Hookbill")
    {
        Base = new(Acceleration: 1.6f, Rotation: 1.85f, TopSpeed: 1.45f, Brakes: 1.75f),
        Best = new(Acceleration: 1.95f, Rotation: 2, TopSpeed: 1.85f, Brakes: 2),
        Price = 320,
        Currency = Currency.Gems,
        Pitch = 1.14f,
        FirstUpgrade = 1200,
        TestDriveFromLevel = 21,
        Skins =
        [
            new(7, "Bone and Blood", HookbillLook),
            new(24, "Kingfisher",
                HookbillLook with { Main = 0x0093B8, Light = 0xFFF1DC, Dark = 0x0B3954, Accent = 0xFF8C42, Frame = 0x0B3954, Pattern = LiveryPattern.Rays },
                AtLevel: 4, Flames: ExhaustFlames.Blue),
            new(25, "Raven", HookbillLook with { Main = 0x202124, Light = 0xE8E8E8, Dark = 0x0A0A0B, Accent = 0x8A6CFF,
                Frame = 0x0A0A0B, Pattern = LiveryPattern.Chequers }, AtLevel: 9, Flames: ExhaustFlames.Violet),
            new(37, "Flamingo",
                HookbillLook with { Main = 0xFF7DA0, Light = 0x2A1B2E, Dark = 0xC2255C, Accent = 0xFFF1F4, Frame = 0x2A1B2E, Pattern = LiveryPattern.Lines },
                AtLevel: 7, Flames: ExhaustFlames.Rose),
        ],
    };
}
