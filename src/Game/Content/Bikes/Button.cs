/*
 * Describes a coin bike with five paints, read through Bikes.All. The paints after the first are
 * earned at upgrade levels 2, 4, 7 and 9, as ids 43, 16, 33 and 17. With FirstUpgrade at 500 the
 * tenth upgrade costs 32 * 500 = 16000 coins.
 */
namespace Brackenride;

static partial class Bikes
{
    /// <summary>
    /// The other paints copy this and change only what they name. All of them keep its Light,
    /// Anodised, Rims and Seat, and Tangerine, which names no pattern, keeps the chequers.
    /// </summary>
    static BikeLook ButtonLook => new()
    {
        Main = 0xE63E6D, Light = 0xFFF4F0, Dark = 0x3B1230, Accent = 0x35C6C0, Anodised = 0x35C6C0, Rims = 0xFFF4F0, Seat = 0x3B1230,
        Build = BikeBuild.Minibike, Pattern = LiveryPattern.Chequers, Number = "3", Word = "BUTTON", Badge = "TINY",
    };

    /// <summary>Small, loud and always ready for one more flip.</summary>
    static BikeRecipe Button => new(Bike.Monkey, "Button")
    {
        Base = new(Acceleration: 1.2f, Rotation: 1.75f, TopSpeed: 1.05f, Brakes: 1.3f),
        Best = new(Acceleration: 1.7f, Rotation: 2, TopSpeed: 1.4f, Brakes: 1.8f),
        Price = 6000,
        Pitch = 1.28f,
        FirstUpgrade = 500,
        TestDriveFromLevel = 9,
        Skins =
        [
            new(3, "Cherry", ButtonLook, Flames: ExhaustFlames.Rose),
            new(16, "Peppermint", ButtonLook with { Main = 0x49C5A5, Accent = 0xE63E6D, Pattern = LiveryPattern.Rays, Number = "5" }, AtLevel: 4),
            new(17, "Wasp", ButtonLook with { Main = 0xF6C915, Dark = 0x1B1B1B, Accent = 0x1B1B1B, Pattern = LiveryPattern.Lines, Number = "99" }, AtLevel: 9),
            new(33, "Blueberry", ButtonLook with { Main = 0x4A56C6, Dark = 0x1B1F4B, Accent = 0xFFD6E8, Pattern = LiveryPattern.Slash, Number = "6" },
                AtLevel: 7, Flames: ExhaustFlames.Violet),
            new(43, "Tangerine", ButtonLook with { Main = 0xFF7F1F, Dark = 0x3D1C0C, Accent = 0x2E7D4F, Number = "1" }, AtLevel: 2),
        ],
    };
}
