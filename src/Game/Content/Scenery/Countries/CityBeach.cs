/*
 * Lays out the beach in bands going away from the track: nets, parasols, towels and a lifeguard up
 * to 15.5, the promenade at 20, the big wheel at 30 to 32 and the hotels at 38 to 44. Towels and
 * bathers also fill the strip in front, where Behind is negative. Of picks this Country for
 * Theme.CityBeach, and it is built anew at each read.
 */
namespace Brackenride;

static partial class Countries
{
    /// <summary>Parasols and bathers on the sand, palms along the promenade, and tall hotels behind it.</summary>
    static Country CityBeach => new(new Atmosphere
    {
        SunDirection = new Vector3(0.68f, 0.42f, 0.50f), SunColor = Colors.Rgb(0xFFD8A0), SunStrength = 1.9f,
        AmbientSky = Colors.Rgb(0x9CCCF6), AmbientHorizon = Colors.Rgb(0xFBDCC0), AmbientGround = Colors.Rgb(0xC4A884),
        SkyZenith = Colors.Rgb(0x2E8AD8), SkyMiddle = Colors.Rgb(0x80CCF0), SkyHorizon = Colors.Rgb(0xFFE6CC),
        FogColor = Colors.Rgb(0xDCE8EC), FogDensity = 0.0014f, FogLimit = 0.86f,
        WaterColor = Colors.Rgb(0x1C9CC8), DirtTint = Colors.Rgb(0xFFEED8), Saturation = 1.12f,
    })
    {
        // Edge at 52 leaves room for the hotels, whose row ends at 44. No row here goes past it or
        // is marked IsOnWater, so one set farther out needs a look at both. The promenade steps by
        // its own Length, so that piece follows piece. Five of the seven builders in the parasol
        // row are Parasol.Build, which tilts the mix towards them.
        Land = new() { Edge = 52, Foot = 78, Rise = 0.5f, Hills = 0, HasLakes = false,
            Wear = 0, Sea = 1.2f, IsCoast = true, Mountains = 0.5f, MountainsSunk = 10 },
        Soil = Soil.Sand,
        Grass = [0xFFF4E0, 0xFFF0D8, 0xFFECD0],
        Leaves = [0x6EAE48, 0x7CBC4E], Firs = [0x6EAE48],
        LeafyTrees = TreeKind.Palm, OtherTrees = TreeKind.Palm,
        Ridges = [0x9AB088, 0x9CB4A4, 0xA4BCC4, 0xB4CCDA],
        Woods = 0, FarWoods = 0, Bushes = 0, GrassGrowth = 0, Boulders = 0,
        Track = new(Wood: 0xFFECD2, Steel: 0xF0507A, Boards: 0x2FA6C4) { Deck = RampData.RampMaterial.Duckboard },
        Pennants = [0xFFC23A, 0xFBF7EE, 0xF0503C, 0x2FA6C4],
        Trackside = [Parasol.Build, Surfboards.Build],
        Rows =
        [
            new(FerrisWheel.Build) { Behind = (30, 32), Every = 230, Turn = 12, Room = 16 },
            new(LifeguardTower.Build) { Behind = (13.5f, 14), Every = 80, Turn = 6, Room = 3 },
            new(BeachNet.Build) { Behind = (11, 12), Every = 64, Turn = 14, Room = 4 },
            new(Parasol.Build, Parasol.Build, Parasol.Build, Parasol.Build, Parasol.Build, Surfboards.Build, Towel.Build)
                { Behind = (8.5f, 15.5f), Every = 2.7f, Turn = 20, Variants = 8, Room = 1.7f },
            new(Person.BuildBather) { Behind = (4, 15), Every = 4, Turn = 0, Variants = 14, Room = 0.5f, IsExtra = true },
            new(Towel.Build, Towel.Build, Sandcastle.Build) { Behind = (-7, -2.6f), Every = 4, Share = 0.75f, Turn = 60, Variants = 7, Room = 1.3f },
            new(Promenade.Build) { Behind = (20, 20), Every = Promenade.Length, IsClosed = true, Turn = 0 },
            new(Hotel.Build) { Behind = (38, 44), Every = 26, Turn = 5, Room = 11, Variants = 12, HasShadow = false },
            new(Person.BuildBather) { Behind = (-8, -2.4f), Every = 4, Turn = 0, Variants = 14, Room = 0.5f, IsExtra = true },
        ],
    };
}
