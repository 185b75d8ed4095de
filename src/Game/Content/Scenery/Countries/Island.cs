/*
 * Builds the island from the shore outwards: huts at 12 to 15, rowing boats from 24, sails from 60
 * and the volcano at 430 to 470. Rows marked IsOnWater belong to the sea, the others to the land.
 * Of returns it for Theme.Island, new at each read.
 */
namespace Brackenride;

static partial class Countries
{
    /// <summary>White sand, palms, a lagoon, and a volcano across the water.</summary>
    static Country Island => new(new Atmosphere
    {
        SunColor = Colors.Rgb(0xFFF0D0), SunStrength = 1.84f, AmbientSky = Colors.Rgb(0x9CD2F6), AmbientGround = Colors.Rgb(0xC8B088),
        SkyZenith = Colors.Rgb(0x1C74D4), SkyMiddle = Colors.Rgb(0x5CBCF0), SkyHorizon = Colors.Rgb(0xD8F4F4),
        FogColor = Colors.Rgb(0xC0E8F0), FogDensity = 0.0012f, FogLimit = 0.88f, WaterColor = Colors.Rgb(0x10B4C0),
        WaterClarity = 3, DirtTint = Colors.Rgb(0xFFF6E4), RockTint = Colors.Rgb(0xE8DCCC),
        Saturation = 1.12f,
    })
    {
        // The water rows start at 24, beyond Edge at 13, and the sails lie well past Foot at 36;
        // if the shore moves out, they have to follow. LeafyTrees and OtherTrees are both set to
        // Palm, since with one of them left out another kind of tree could mix in. The volcano
        // comes only every 700, so that one is not seen beside the next.
        Land = new() { Edge = 13, Foot = 36, Rise = 0.5f, Hills = 0, HasLakes = false,
            Wear = 0.3f, Sea = 0.9f, IsCoast = true, Mountains = 0.7f, MountainsSunk = 16 },
        Soil = Soil.Sand,
        Grass = [0xFFFAF0, 0xFFF6E6, 0xFFF2DC],
        Leaves = [0x7CC04A, 0x8CCC50, 0x6EB048, 0xA0CC54], Firs = [0x5CA84A, 0x6CB850],
        LeafyTrees = TreeKind.Palm, OtherTrees = TreeKind.Palm,
        Ridges = [0x6AA858, 0x6CA880, 0x80B4B0, 0x98C4D0],
        Woods = 1, TreeSize = 1.3f, Bushes = 0.45f, GrassGrowth = 0.10f, FlowerGrowth = 2, Flowers = [0xF0407A, 0xFFF6EA, 0xFF8A3A], Boulders = 0.3f,
        Track = new(Wood: 0xFFF4DC, Steel: 0x2FB0BC, Boards: 0xF07A4A) { Deck = RampData.RampMaterial.Bamboo },
        Pennants = [0xF0507A, 0xFFD23D, 0x2FB6C4, 0xFFF6EA],
        Trackside = [Parasol.Build, CargoPile.Build, Parasol.Build],
        Rows =
        [
            new(BeachHut.Build) { Behind = (12, 15), Every = 52, Room = 4 },
            new(RowingBoat.Build) { Behind = (24, 40), Every = 30, Turn = 70, IsOnWater = true },
            new(SailBoat.Build) { Behind = (60, 200), Every = 60, Turn = 60, Size = (1.2f, 1.8f), IsOnWater = true },
            new(Volcano.Build) { Size = (0.72f, 0.8f), Behind = (430, 470), Every = 700, IsOnWater = true },
            new(Towel.Build, Sandcastle.Build, Agave.Build, Agave.Build)
                { Behind = (-7.5f, -2.5f), Every = 4.5f, Share = 0.85f, Turn = 60, Room = 1.2f, Variants = 7 },
        ],
    };
}
