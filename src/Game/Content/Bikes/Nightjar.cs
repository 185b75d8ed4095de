/*
 * Describes a bike that is bought with gems: the recipe sets Currency beside its Price, so 220
 * isn't an amount of coins. Its five paints grow from NightjarLook by with blocks, which leave the
 * unnamed parts as they are there. Love Letter changes even the number and the word, and as it
 * sets no AtLevel it stays at 0.
 */
namespace Brackenride;

static partial class Bikes
{
    /// <summary>
    /// Build and Badge are the same on all five paints, as none replaces them, while Frame and Rims
    /// differ only on Harvest Moon and Love Letter.
    /// </summary>
    static BikeLook NightjarLook => new()
    {
        Main = 0x27235C, Light = 0xD8D5F2, Dark = 0x0F0D26, Accent = 0x6FE3FF, Anodised = 0x6FE3FF, Frame = 0x15132E, Rims = 0x3A3680, Seat = 0x0F0D26,
        Build = BikeBuild.Rally, Pattern = LiveryPattern.Rays, Number = "13", Word = "NIGHT", Badge = "SILENT",
    };

    /// <summary>Comes out at dusk: quick in the air and calm on the landing.</summary>
    static BikeRecipe Nightjar => new(Bike.Phantom, "Nightjar")
    {
        Base = new(Acceleration: 1.45f, Rotation: 1.65f, TopSpeed: 1.55f, Brakes: 1.5f),
        Best = new(Acceleration: 1.9f, Rotation: 1.95f, TopSpeed: 1.9f, Brakes: 1.9f),
        Price = 220,
        Currency = Currency.Gems,
        Voice = EngineVoice.Twin,
        Pitch = 0.8f,
        FirstUpgrade = 900,
        TestDriveFromLevel = 18,
        Skins =
        [
            new(6, "Dusk", NightjarLook, Flames: ExhaustFlames.Blue),
            new(22, "Marsh Light", NightjarLook with { Main = 0x0E5A52, Accent = 0xB6FF5C, Pattern = LiveryPattern.Lines },
                AtLevel: 4, Flames: ExhaustFlames.Green),
            new(23, "First Frost", NightjarLook with { Main = 0xB9D9EA, Light = 0x27235C, Accent = 0xFFFFFF, Pattern = LiveryPattern.Slash },
                AtLevel: 9, Flames: ExhaustFlames.Blue),
            new(36, "Harvest Moon",
                NightjarLook with { Main = 0x4B2A1A, Light = 0xF7E3B5, Accent = 0xFFA83D, Anodised = 0xFFA83D,
                    Frame = 0x24140C, Rims = 0x7A4A26, Pattern = LiveryPattern.Lines }, AtLevel: 7),
            new(44, "Love Letter", NightjarLook with { Main = 0xD81E4A, Light = 0xFFF0F3, Dark = 0x4A0A1C, Accent = 0xFF9DB5, Anodised = 0xFF9DB5,
                Frame = 0x4A0A1C, Rims = 0xFFF0F3, Pattern = LiveryPattern.Chequers, Number = "14", Word = "LOVE" }, Flames: ExhaustFlames.Rose),
        ],
    };
}
