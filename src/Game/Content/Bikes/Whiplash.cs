/*
 * Describes a bike by a shared look and a recipe whose four paints are variations of it. The
 * paints aren't listed in the order in which they are earned: their levels run 0, 4, 9, 7.
 */
namespace Brackenride;

static partial class Bikes
{
    /// <summary>
    /// Light, Frame and Rims are left at the defaults of BikeLook, and only White Heat sets Light.
    /// Anodised is replaced by Deep End alone, so a change of it here shows on the other three.
    /// </summary>
    static BikeLook WhiplashLook => new()
    {
        Main = 0xE2231A, Dark = 0x1D1D21, Accent = 0xFFD23F, Anodised = 0xFFB703, Seat = 0x1D1D21,
        Build = BikeBuild.Factory, Pattern = LiveryPattern.Slash, Number = "71", Word = "WHIP", Badge = "RACE",
    };

    /// <summary>A racer that does everything well and asks for a firm hand.</summary>
    static BikeRecipe Whiplash => new(Bike.Motocross, "Whiplash")
    {
        Base = new(Acceleration: 1.45f, Rotation: 1.4f, TopSpeed: 1.4f, Brakes: 1.4f),
        Best = new(Acceleration: 1.85f, Rotation: 1.85f, TopSpeed: 1.8f, Brakes: 1.85f),
        Price = 10000,
        Pitch = 1.08f,
        FirstUpgrade = 600,
        TestDriveFromLevel = 12,
        Skins =
        [
            new(4, "Red Flag", WhiplashLook),
            new(18, "Lime Twist", WhiplashLook with { Main = 0x9BD11F, Accent = 0xF4F5F2, Pattern = LiveryPattern.Rays, Number = "60" },
                AtLevel: 4, Flames: ExhaustFlames.Green),
            new(19, "White Heat",
                WhiplashLook with { Main = 0xF4F5F2, Light = 0x2C2F36, Accent = 0xFF4B1F, Pattern = LiveryPattern.Lines, Number = "2" }, AtLevel: 9),
            new(34, "Deep End", WhiplashLook with { Main = 0x0B4FA8, Accent = 0x5FE1E6, Anodised = 0x5FE1E6, Pattern = LiveryPattern.Chequers, Number = "88" },
                AtLevel: 7, Flames: ExhaustFlames.Blue),
        ],
    };
}
