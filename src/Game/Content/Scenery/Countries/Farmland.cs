/*
 * Sets out farmland in depth: cows at 9.6 to 10.4, a hedge at 12.5, bales from 15, and barns and
 * windmills each in a near row and a far one. Sheep, carts, hens and sunflowers stand in front of
 * the track. The sun's direction is not set, so it is the one that Atmosphere starts with. Of
 * leads here from Theme.Country.
 */
namespace Brackenride;

static partial class Countries
{
    /// <summary>Striped fields and hedges at midsummer, red barns, and windmills on the hills.</summary>
    static Country Farmland => new(new Atmosphere
    {
        SunColor = Colors.Rgb(0xFFEBC8), SunStrength = 1.70f, SkyZenith = Colors.Rgb(0x2F7CD0),
        SkyMiddle = Colors.Rgb(0x7CBCEC), SkyHorizon = Colors.Rgb(0xE2F0F0),
        FogColor = Colors.Rgb(0xBFDDF0), FogDensity = 0.0018f, FogLimit = 0.88f, DirtTint = Colors.Rgb(0xF2E0C4), RockTint = Colors.Rgb(0xF4DFC2),
    })
    {
        // HillsReach of 90 to 260 takes in the far windmills at 110 to 190, so the two have to
        // move together to keep those mills on the hills. The hedge steps by its own Length, and
        // its Share of 0.72 leaves gaps in the line. The cows must stay short of 12.5, or they
        // would stand in the hedge.
        Land = new() { Depth = 6, Unevenness = 3, Hills = 12, HillsUnevenness = 16, HillsReach = (90, 260), Mountains = 0.34f, IsTilled = true },
        Grass = [0xE6EEB8, 0xF4EFA8, 0xFFE08A],
        Leaves = [0x94BC4A, 0xA2C656, 0x86B048, 0xB4CC60, 0x78A446],
        Firs = [0x86A84A, 0x94B452],
        OtherTrees = TreeKind.Leafy,
        Ridges = [0x9CB85C, 0x8CAE70, 0x88B0A0, 0x9CBCD0],
        Woods = 0.22f, FarWoods = 0.35f, Bushes = 0.35f, FlowerGrowth = 2, Boulders = 0.25f,
        Fields = [0xF2C94A, 0x8FBF4A, 0xD8A84E, 0xB8D060, 0xE8DC8A, 0x6FA84A],
        House = Barn.Build,
        Track = new(Wood: 0xFFEBCB, Steel: 0x4E9A4A, Boards: 0xB8432F),
        Trackside = [StrawBale.Pile, RoundBale.Build, RoundBale.Build],
        Rows =
        [
            new(Windmill.Build) { Behind = (24, 34), Every = 150, Room = 8 },
            new(Barn.Build) { Behind = (22, 32), Every = 110, Turn = 30, Room = 9 },
            new(Hedge.Build) { Behind = (12.5f, 12.5f), Every = Hedge.Length, IsClosed = true, Turn = 1, Share = 0.72f },
            new(RoundBale.Build) { Behind = (15, 40), Every = 7, Turn = 90, Size = (1, 1.3f) },
            new(Windmill.Build) { Behind = (110, 190), Every = 120, Room = 8, Size = (1.1f, 1.5f) },
            new(Barn.Build, Cottage.Build) { Behind = (70, 170), Every = 40, Turn = 60, Room = 9 },
            new(Herds.BuildCows) { Behind = (9.6f, 10.4f), Every = 30, Turn = 180, Room = 2.2f, Variants = 4 },
            new(Herds.BuildSheep, Handcart.Build, Herds.BuildSheep) { Behind = (-6.4f, -3.6f), Every = 9, Share = 0.9f, Turn = 180, Room = 1.7f, Variants = 6 },
            new(Hens.Build, Sunflowers.Build, Sunflowers.Build) { Behind = (-4.6f, -2.3f), Every = 4.5f, Share = 0.85f, Turn = 30, Room = 0.7f, Variants = 6 },
        ],
    };
}
