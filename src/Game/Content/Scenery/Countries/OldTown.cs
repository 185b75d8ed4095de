/*
 * Sets up the old town as a market between lanterns and houses. Behind the track come lanterns at
 * 9.5, stalls up to 11.5 and then three rows of town houses, with a church at 32 to 33 among them
 * and another far off. In front are a fountain, cafés, benches, pigeons and a dense row of people.
 * Of returns it for Theme.OldTown, and each read builds a new Country that Round sets to the
 * level's hour.
 */
namespace Brackenride;

static partial class Countries
{
    /// <summary>Gables along a cobbled street in the evening sun, under the spire of a church.</summary>
    static Country OldTown => new(new Atmosphere
    {
        SunDirection = new Vector3(0.72f, 0.46f, 0.40f), SunColor = Colors.Rgb(0xFFD6A0), SunStrength = 1.72f,
        AmbientSky = Colors.Rgb(0xA9BCE6), AmbientHorizon = Colors.Rgb(0xF4D0A8), AmbientGround = Colors.Rgb(0xA08868),
        SkyZenith = Colors.Rgb(0x4A82C0), SkyMiddle = Colors.Rgb(0xA4C4DC), SkyHorizon = Colors.Rgb(0xFBE0BA),
        CloudLit = Colors.Rgb(0xFFEACC), CloudDark = Colors.Rgb(0xB8B0C4),
        FogColor = Colors.Rgb(0xDCD4C8), FogDensity = 0.0024f, FogLimit = 0.88f, DirtTint = Colors.Rgb(0xE2CCB0), RockTint = Colors.Rgb(0xF0DCC4),
    })
    {
        // The street at -9.2 to -5.4 has no cars: the fountain and the cafés stand on it, so a row
        // of traffic would run into them. The first houses step by TownHouse.Width and close up to
        // a front, with a Share of 0.88 for gaps; the second row adds 1 to the step and so stands
        // looser. The third, at 46 to 110, comes every 3.4 but is spread over that depth. The
        // lanterns pair BuildLantern with LanternLight, where the city's lamps pair Build with
        // Light, so change builder and light together.
        Land = new() { Edge = 12, Foot = 70, Depth = 2, Unevenness = 1, Rise = 0.4f, Hills = 22, HillsUnevenness = 14,
            HillsReach = (90, 230), HasLakes = false, Wear = 0, Streets = [(-9.2f, -5.4f)], Mountains = 0.6f },
        Soil = Soil.Cobbles, Paths = Soil.Slabs,
        Grass = [0xFFF0DC, 0xF8E8D4, 0xFFECD0],
        Leaves = [0x94A84A, 0xA8AE50, 0x86A048], Firs = [0x94A84A],
        OtherTrees = TreeKind.Leafy,
        Ridges = [0x9AA468, 0x9CA684, 0xA4ACA8, 0xB4B8C0],
        LeafyShare = 1, Woods = 0.06f, FarWoods = 0.6f, Bushes = 0.2f, GrassGrowth = 0, FlowerGrowth = 0, Boulders = 0, Fence = FenceKind.None,
        House = TownHouse.Build,
        Track = new(Wood: 0xF6DCBC, Steel: 0x3E5A52, Boards: 0x9A3E34),
        Trackside = [CargoPile.Build, StreetBench.Build],
        Rows =
        [
            new(Church.Build) { Behind = (32, 33), Every = 150, Turn = 0, Room = 12 },
            new(StreetLamp.BuildLantern) { Behind = (9.5f, 9.5f), Every = 15, Turn = 0, Light = StreetLamp.LanternLight },
            new(MarketStall.Build) { Behind = (9.6f, 11.5f), Every = 9, Share = 0.7f, Turn = 8, Room = 1.9f, Variants = 5 },
            new(Person.Build, Person.BuildWalkers, Person.BuildWalkers)
                { Behind = (5, 13), Every = 4.5f, Share = 0.8f, Turn = 30, Room = 0.5f, Variants = 12, IsExtra = true },
            new(TownHouse.Build) { Behind = (18, 18.6f), Every = TownHouse.Width, IsClosed = true, Turn = 0, Share = 0.88f, Variants = 10, Room = 5 },
            new(TownHouse.Build) { Behind = (31, 34), Every = TownHouse.Width + 1, Turn = 4, Variants = 10, Room = 4.5f, Size = (1, 1.2f) },
            new(TownHouse.Build) { Behind = (46, 110), Every = 3.4f, Turn = 30, Variants = 6, Room = 5, Size = (1, 1.2f) },
            new(Church.Build) { Behind = (110, 150), Every = 170, Turn = 30, Room = 12 },
            // In front of the track the market goes on.
            new(Fountain.Build) { Behind = (-6.8f, -6.4f), Every = 58, Turn = 20, Room = 2.6f, IsExtra = true },
            new(StreetTree.BuildFlowers, Handcart.Build) { Behind = (-4.2f, -3.4f), Every = 7, Share = 0.85f, Turn = 12, Room = 1.2f, Variants = 6 },
            new(CafeTerrace.BuildOpen, CafeTerrace.BuildOpen, StreetBench.Build)
                { Behind = (-7, -5.9f), Every = 7, Share = 0.9f, Turn = 20, Room = 2.1f, Variants = 6, IsExtra = true },
            new(Pigeons.Build) { Behind = (-6.5f, -2.8f), Every = 10, Turn = 180, Room = 1.1f, IsExtra = true },
            new(Person.Build, Person.BuildWalkers, Person.BuildWalkers)
                { Behind = (-10.5f, -3.4f), Every = 2.4f, Share = 0.85f, Turn = 30, Room = 0.5f, Variants = 14, IsExtra = true },
        ],
    };
}
