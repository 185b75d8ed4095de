/*
 * Sets walls and houses on the slope between the track and the sea. Stone walls run at 14 and 25,
 * white houses fill 17 to 44, bell towers rise at 26 to 32, and sails pass from 75 on. Goats,
 * lavender and agaves take the ground in front. Of returns it for Theme.Mediterranean, and each
 * read builds it anew.
 */
namespace Brackenride;

static partial class Countries
{
    /// <summary>White houses and cypresses on terraces above a dark blue sea.</summary>
    static Country Mediterranean => new(new Atmosphere
    {
        SunColor = Colors.Rgb(0xFFECC8), SunStrength = 1.80f, AmbientSky = Colors.Rgb(0x9CC6F6), AmbientGround = Colors.Rgb(0xB89A70),
        SkyZenith = Colors.Rgb(0x2270CE), SkyMiddle = Colors.Rgb(0x70B8EC), SkyHorizon = Colors.Rgb(0xF0ECD8),
        FogColor = Colors.Rgb(0xCCDFEA), FogDensity = 0.0014f, FogLimit = 0.88f, WaterColor = Colors.Rgb(0x1464B4),
        WaterClarity = 1.6f, DirtTint = Colors.Rgb(0xFFE4C4), RockTint = Colors.Rgb(0xFFEED8),
    })
    {
        // The slope lies between Edge at 10 and Foot at 58. The rows on land end at 44 and the
        // boats start at 75, so both hang on these two numbers and must be checked when the coast
        // moves. Each wall steps by StoneWall.Length, and its Share of 0.8 leaves some pieces out,
        // so the lines look broken in places.
        Land = new() { Edge = 10, Foot = 58, Hills = 0, HasLakes = false, Steps = 4, Sea = 7, IsCoast = true, Mountains = 0.6f, MountainsSunk = 16 },
        Soil = Soil.DryGrass,
        Grass = [0xD4E8B8, 0xFFF4DC, 0xFFE4C4],
        Leaves = [0x9CAA70, 0xA8B47C, 0x8C9E62], Firs = [0x2F5E3C, 0x386844, 0x2C5638],
        OtherTrees = TreeKind.Cypress,
        Ridges = [0xB09E6C, 0xA8A484, 0x9AB0B4, 0xAAC4D4],
        LeafyShare = 0.35f, Woods = 0.7f, FarWoods = 0.8f, Bushes = 0.8f, GrassGrowth = 0.2f,
        FlowerGrowth = 2.5f, Flowers = [0x8A5AD0, 0xA070E0, 0xF0507A, 0xFFF6EA],
        House = WhiteHouse.Build,
        Track = new(Wood: 0xFFECD0, Steel: 0xF8F4EA, Boards: 0x2F6FB0),
        Pennants = [0x2F6FB0, 0xFBF6EC, 0x2F6FB0, 0xF2B632],
        Trackside = [CargoPile.Build, CargoPile.Build, RowingBoat.Build],
        Rows =
        [
            new(BellTower.Build) { Behind = (26, 32), Every = 170, Room = 8 },
            new(StoneWall.Build) { Behind = (14, 14), Every = StoneWall.Length, IsClosed = true, Turn = 1, Share = 0.8f, Room = 0.8f },
            new(StoneWall.Build) { Behind = (25, 25), Every = StoneWall.Length, IsClosed = true, Turn = 1, Share = 0.8f, Room = 0.8f },
            new(WhiteHouse.Build) { Behind = (17, 44), Every = 9, Turn = 15, Room = 6, Variants = 7 },
            new(SailBoat.Build) { Behind = (75, 230), Every = 34, Turn = 60, Size = (1.3f, 2), IsOnWater = true },
            new(Herds.BuildGoats) { Behind = (-6.5f, -3.4f), Every = 17, Share = 0.85f, Turn = 180, Room = 1.4f, Variants = 6 },
            new(Lavender.Build) { Behind = (-5.6f, -2.6f), Every = 4.5f, Share = 0.85f, Turn = 12, Room = 1.3f, Size = (0.8f, 1.1f), Variants = 5 },
            new(Agave.Build) { Behind = (-7.5f, -3.2f), Every = 3.5f, Share = 0.8f, Turn = 180, Room = 0.9f, Size = (0.7f, 1.25f), Variants = 5 },
        ],
    };
}
