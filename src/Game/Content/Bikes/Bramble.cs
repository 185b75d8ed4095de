/*
 * Describes the starter bike and its five paints, which Bikes.All picks up. Price and Currency are
 * left out, so it costs 0 coins. Its ten upgrades come to 189 times FirstUpgrade, 18900 coins in
 * all.
 */
namespace Brackenride;

static partial class Bikes
{
    /// <summary>
    /// Takes the defaults of BikeLook unchanged, so a change to those repaints Bluebell and shows
    /// in the other paints wherever they don't set a value themselves.
    /// </summary>
    static BikeLook BrambleLook => new();

    /// <summary>The first bike of every rider: forgiving, and a little lazy until it is tuned.</summary>
    static BikeRecipe Bramble => new(Bike.DirtBike, "Bramble")
    {
        Base = new(Acceleration: 1, Rotation: 1, TopSpeed: 1, Brakes: 1),
        Best = new(Acceleration: 1.5f, Rotation: 1.5f, TopSpeed: 1.4f, Brakes: 1.5f),
        FirstUpgrade = 100,
        Skins =
        [
            new(0, "Bluebell", BrambleLook),
            new(10, "Gorse", BrambleLook with { Main = 0xF2B705, Dark = 0x2B2B2B, Accent = 0xD6402B, Pattern = LiveryPattern.Lines, Number = "8" }, AtLevel: 4),
            new(11, "Fox Run", BrambleLook with { Main = 0xD9541E, Dark = 0x3A1D14, Accent = 0xFFE3B0, Pattern = LiveryPattern.Rays, Number = "31" },
                AtLevel: 9, Flames: ExhaustFlames.Rose),
            new(30, "Wild Mint", BrambleLook with { Main = 0x2FB89A, Dark = 0x123B33, Accent = 0xFFD166, Pattern = LiveryPattern.Chequers, Number = "16" },
                AtLevel: 7, Flames: ExhaustFlames.Green),
            new(40, "Hand-Me-Down", BrambleLook with { Main = 0x9AA3AB, Light = 0xE4E0D6, Dark = 0x4A4038, Accent = 0xB5643C, Number = "2" }, AtLevel: 2),
        ],
    };
}
