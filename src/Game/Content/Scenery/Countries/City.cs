namespace Brackenride;

static partial class Countries
{
    /// <summary>Fronts of glass on clean squares, and cranes that build more of them.</summary>
    static Country City => new(new Atmosphere
    {
        SunDirection = new Vector3(0.66f, 0.56f, 0.44f), SunColor = Colors.Rgb(0xFFEAD0), SunStrength = 1.66f, AmbientSky = Colors.Rgb(0xA4C4EE), AmbientHorizon = Colors.Rgb(0xE4DCD8), AmbientGround = Colors.Rgb(0x9A9690),
        SkyZenith = Colors.Rgb(0x3A7CC8), SkyMiddle = Colors.Rgb(0x94C2E8), SkyHorizon = Colors.Rgb(0xEEE8E2),
        FogColor = Colors.Rgb(0xC8D6E4), FogDensity = 0.0030f, FogLimit = 0.90f, DirtTint = Colors.Rgb(0xB0B4BC), RockTint = Colors.Rgb(0xE2DED8),
    })
    {
        Land = new() { Depth = 0.6f, Unevenness = 0.3f, Rise = 0.4f, Hills = 0, HillsUnevenness = 4, HasLakes = false, Wear = 0, Street = (10.2f, 20), Mountains = 0.3f },
        Soil = Soil.Slabs, Paths = Soil.Asphalt,
        Grass = [0xF6F2EC, 0xEEEAE4, 0xF8F2E8],
        Leaves = [0x86B04C, 0x92BC54, 0x7CA648], Firs = [0x86B04C],
        OtherTrees = TreeKind.Leafy,
        Ridges = [0x9CA8A4, 0xA0B0B4, 0xA8B8C4, 0xB4C4D4],
        LeafyShare = 1, Woods = 0.2f, FarWoods = 0.1f, Bushes = 0, GrassGrowth = 0, FlowerGrowth = 0, Boulders = 0, Fence = FenceKind.Railing,
        Track = new(Wood: 0xF4E6D4, Steel: 0xF2A92C, Boards: 0x3A4C66) { Deck = RampData.RampMaterial.Plywood },
        Pennants = [0xF2A92C, 0x2B3242, 0xF2A92C, 0xF6F1E6],
        Trackside = [Barrier.Build],
        Rows =
        [
            new(BuildingSite.Build) { Behind = (27, 30), Every = 90, Turn = 3, Room = 11 },
            new(TowerCrane.Build) { Behind = (39, 42), Every = 84, Turn = 0, Room = 3, Size = (0.5f, 0.6f) },
            new(Car.Build) { Behind = (11.8f, 12), Every = 9, Share = 0.6f, Turn = 2, Variants = 8, Room = 2.4f },
            new(StreetLamp.Build) { Behind = (8.6f, 8.6f), Every = 22, Turn = 0 },
            new(Car.Build) { Behind = (17.2f, 17.6f), Every = 11, Share = 0.6f, Turn = 2, Variants = 8, Room = 2.4f },
            new(LaneMark.Build) { Behind = (14.8f, 14.8f), Every = 5, IsClosed = true, Turn = 0, Room = 0.3f },
            new(GlassTower.BuildLow) { Behind = (26, 30), Every = 26, Share = 0.75f, Turn = 2, Room = 11, Variants = 7 },
            new(GlassTower.BuildHigh) { Behind = (64, 110), Every = 30, Turn = 6, Room = 13, Variants = 7 },
            new(TowerCrane.Build) { Behind = (120, 150), Every = 110, Turn = 0, Size = (1.6f, 2) },
            new(GlassTower.BuildHigh) { Behind = (130, 230), Every = 20, Turn = 6, Room = 13, Variants = 7, Size = (1, 1.4f) },
        ],
    };
}
