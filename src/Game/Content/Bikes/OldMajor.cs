/*
 * Describes a bike by a shared look and a recipe with its price, its riding figures and five
 * paints made from that look. The recipe names neither a currency nor a voice, so both keep the
 * defaults of BikeRecipe.
 */
namespace Brackenride;

static partial class Bikes
{
    /// <summary>
    /// Rims isn't set here or by a paint, so the default of BikeLook holds for all five. Number "1"
    /// is seen on Claret alone, since the other four bring their own.
    /// </summary>
    static BikeLook OldMajorLook => new()
    {
        Main = 0x7A1F2B, Light = 0xEFE3C8, Dark = 0x2A1715, Accent = 0xC9A24B, Anodised = 0xC9A24B, Frame = 0x1E1B1A, Seat = 0x5A3A22,
        Build = BikeBuild.Classic, Pattern = LiveryPattern.Lines, Number = "1", Word = "MAJOR", Badge = "CLASSIC",
    };

    /// <summary>An honest old machine that pulls evenly and never frightens anybody.</summary>
    static BikeRecipe OldMajor => new(Bike.RoyalEnfield, "Old Major")
    {
        Base = new(Acceleration: 1.35f, Rotation: 1.05f, TopSpeed: 1.45f, Brakes: 1.15f),
        Best = new(Acceleration: 1.8f, Rotation: 1.45f, TopSpeed: 1.85f, Brakes: 1.6f),
        Price = 5000,
        Pitch = 0.84f,
        FirstUpgrade = 400,
        TestDriveFromLevel = 6,
        Skins =
        [
            new(2, "Claret", OldMajorLook),
            new(14, "Postman", OldMajorLook with { Main = 0x274B8F, Accent = 0xE8C547, Number = "7" }, AtLevel: 4),
            new(15, "Sand and Soot",
                OldMajorLook with { Main = 0xC7A876, Dark = 0x26221E, Accent = 0x8C2F1B, Pattern = LiveryPattern.Slash, Number = "52" }, AtLevel: 9),
            new(32, "Village Green", OldMajorLook with { Main = 0x1F5A3A, Accent = 0xE3C878, Pattern = LiveryPattern.Rays, Number = "11" },
                AtLevel: 7, Flames: ExhaustFlames.Green),
            new(42, "Black Tie", OldMajorLook with { Main = 0x17181B, Accent = 0xEFE3C8, Seat = 0x17181B, Number = "9" }, AtLevel: 2),
        ],
    };
}
