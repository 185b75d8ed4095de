/*
 * Describes the city as data: an Atmosphere for light, sky and fog, and an initializer for the
 * ground, the colours and the rows of scenery. Nothing is kept here; each read of the property
 * makes a new Country, which Of returns for Theme.City and Round then sets to the level's hour
 * with At. In the rows, Behind is a range of distances from the track, and a negative one lies in
 * front of it. What is not set here keeps the value that Atmosphere, Country or the row type
 * starts with, so a change to such a default shows here too.
 */
namespace Brackenride;

static partial class Countries
{
    /// <summary>A shopping street in the late sun: people, stalls and traffic beside the track, houses behind them, and towers over the roofs.</summary>
    static Country City => new(new Atmosphere
    {
        SunDirection = new Vector3(0.70f, 0.42f, 0.52f), SunColor = Colors.Rgb(0xFFCC8E), SunStrength = 1.86f,
        AmbientSky = Colors.Rgb(0x9CB8EA), AmbientHorizon = Colors.Rgb(0xF2D0B4), AmbientGround = Colors.Rgb(0xA08C78),
        SkyZenith = Colors.Rgb(0x3E7EC4), SkyMiddle = Colors.Rgb(0xA4C8E2), SkyHorizon = Colors.Rgb(0xFFE0BC),
        CloudLit = Colors.Rgb(0xFFECD2), CloudDark = Colors.Rgb(0xB8B4CC),
        FogColor = Colors.Rgb(0xDCD2CE), FogDensity = 0.0034f, FogLimit = 0.90f, DirtTint = Colors.Rgb(0xB4B2B8), RockTint = Colors.Rgb(0xE2DED8),
    })
    {
        // The rows have to agree with Streets. Cars at 12 to 12.3, where the buses run too, and
        // oncoming ones at 17.4 to 17.8 lie within (10.2, 20), with lane marks at 14.9, about
        // midway. In front, cars near -6 and -8.4 lie within (-9.6, -4.6), parted by marks at
        // -7.1. Whoever moves a street must move its lanes and marks as well, and keep the bus
        // stop, lamps and trees, at 8.2 to 9.4, short of its edge at 10.2. The closed row of shops
        // steps by ShopHouse.Width, so it follows when the houses change.
        Land = new() { Depth = 0.6f, Unevenness = 0.3f, Rise = 0.4f, Hills = 0, HillsUnevenness = 4,
            HasLakes = false, Wear = 0, Streets = [(10.2f, 20), (-9.6f, -4.6f)], Mountains = 0.3f },
        Soil = Soil.Slabs, Paths = Soil.Asphalt,
        Grass = [0xF6ECDC, 0xEEE2D2, 0xF8E8D4],
        Leaves = [0x86B04C, 0x92BC54, 0x7CA648], Firs = [0x86B04C],
        OtherTrees = TreeKind.Leafy,
        Ridges = [0x9CA8A4, 0xA0B0B4, 0xA8B8C4, 0xB4C4D4],
        LeafyShare = 1, Woods = 0, FarWoods = 0, Bushes = 0, GrassGrowth = 0, FlowerGrowth = 0, Boulders = 0, Fence = FenceKind.None,
        Track = new(Wood: 0xF4E6D4, Steel: 0xF2A92C, Boards: 0x3A4C66) { Deck = RampData.RampMaterial.Plywood },
        Pennants = [0xF2A92C, 0x2B3242, 0xF2A92C, 0xF6F1E6],
        Trackside = [Barrier.Build, StreetTree.BuildFlowers, StreetBench.Build],
        Rows =
        [
            new(BusStop.Build) { Behind = (8.2f, 8.3f), Every = 74, Turn = 0, Room = 2.4f },
            new(CityBus.Build) { Behind = (12, 12), Every = 70, Turn = 1, Room = 5.6f, Variants = 3 },
            new(MarketStall.Build, Kiosk.Build, MarketStall.Build) { Behind = (7.4f, 8), Every = 13, Share = 0.8f, Turn = 5, Room = 2, Variants = 5 },
            new(StreetLamp.Build) { Behind = (9.4f, 9.4f), Every = 22, Turn = 0, Room = 0.4f, Light = StreetLamp.Light },
            new(StreetTree.Build, StreetTree.Build, AdColumn.Build) { Behind = (8.6f, 9), Every = 9, Share = 0.8f, Turn = 0, Room = 0.9f, Variants = 6 },
            new(Person.Build, Person.BuildWalkers) { Behind = (4.4f, 9.4f), Every = 8, Turn = 10, Room = 0.5f, Variants = 14 },
            new(Person.Build, Person.BuildWalkers) { Behind = (4.4f, 9.4f), Every = 6, Share = 0.8f, Turn = 10, Room = 0.5f, Variants = 14, IsExtra = true },
            new(Car.Build) { Behind = (12, 12.3f), Every = 9.5f, Share = 0.7f, Turn = 1, Variants = 12, Room = 2.4f },
            new(Car.BuildOncoming) { Behind = (17.4f, 17.8f), Every = 9, Share = 0.75f, Turn = 1, Variants = 12, Room = 2.4f },
            new(LaneMark.Build) { Behind = (14.9f, 14.9f), Every = 5, IsClosed = true, Turn = 0, Room = 0.3f, HasShadow = false },
            new(LaneMark.Build) { Behind = (-7.1f, -7.1f), Every = 5, IsClosed = true, Turn = 0, Room = 0.3f, HasShadow = false },
            new(StreetTree.BuildFlowers, Bicycles.Build, StreetBench.Build)
                { Behind = (-3.9f, -2.9f), Every = 5.5f, Share = 0.9f, Turn = 4, Room = 1, Variants = 5 },
            new(Pigeons.Build) { Behind = (-4, -2.3f), Every = 7, Turn = 180, Room = 0.9f, IsExtra = true },
            new(Car.Build) { Behind = (-6, -5.9f), Every = 13, Share = 0.8f, Turn = 1, Room = 0.9f, Variants = 12 },
            new(Car.BuildOncoming) { Behind = (-8.4f, -8.3f), Every = 17, Share = 0.8f, Turn = 1, Room = 0.9f, Variants = 12 },
            new(Person.Build, Person.BuildWalkers, Person.BuildWalkers)
                { Behind = (-4.4f, -2.4f), Every = 3.4f, Share = 0.85f, Turn = 20, Room = 0.5f, Variants = 14, IsExtra = true },
            new(CafeTerrace.Build, StreetTree.Build, Person.BuildWalkers)
                { Behind = (21.8f, 22.4f), Every = 6, Share = 0.85f, Turn = 3, Room = 1.6f, Variants = 6 },
            new(BuildingSite.Build) { Behind = (31, 32), Every = 160, Turn = 0, Room = 9 },
            new(ShopHouse.Build)
                { Behind = (30, 30.4f), Every = ShopHouse.Width, IsClosed = true, Turn = 0, Share = 0.95f, Variants = 16, Room = 6, HasShadow = false },
            // Where a railway takes their place, the street is a square with houses at its far side.
            new(ShopHouse.Build) { Behind = (39.5f, 40), Every = ShopHouse.Width * 1.15f, Turn = 0, Variants = 16, Room = 5, HasShadow = false },
            new(StreetTree.Build, CafeTerrace.Build, Person.BuildWalkers, StreetTree.Build)
                { Behind = (29, 33), Every = 5, Turn = 20, Variants = 6, Room = 1.2f, IsExtra = true },
            new(TowerCrane.Build) { Behind = (46, 48), Every = 150, Turn = 0, Room = 3, Size = (0.8f, 0.9f) },
            new(GlassTower.Build) { Behind = (58, 100), Every = 21, Turn = 6, Room = 12, Variants = 12, Size = (0.8f, 1) },
            new(GlassTower.Build) { Behind = (120, 220), Every = 18, Turn = 6, Room = 13, Variants = 12, Size = (1, 1.4f) },
        ],
    };
}
