/*
 * Places the few things that stand among the rocks: cows and chalets close behind the track, crags
 * from 20 on, and goats and camps in front. Of returns it for Theme.Mountain, and Round sets it to
 * the level's hour. The sun's direction is left to what Atmosphere starts with.
 */
namespace Brackenride;

static partial class Countries
{
    /// <summary>Bare rock above a gorge, needles of stone, and white peaks in thin air.</summary>
    static Country Mountains => new(new Atmosphere
    {
        SunColor = Colors.Rgb(0xFFF2DC), SunStrength = 1.80f, AmbientSky = Colors.Rgb(0x8FB8F6),
        AmbientHorizon = Colors.Rgb(0xDCE0E4), AmbientGround = Colors.Rgb(0x9A9086),
        SkyZenith = Colors.Rgb(0x1E5AB0), SkyMiddle = Colors.Rgb(0x5C9EDC), SkyHorizon = Colors.Rgb(0xCFE4F4), CloudAmount = 0.8f,
        FogColor = Colors.Rgb(0xB4CCE6), FogDensity = 0.0016f, FogLimit = 0.80f, DirtTint = Colors.Rgb(0xD6CCC2),
        RockTint = Colors.Rgb(0xE8E0D8), WaterColor = Colors.Rgb(0x2FA6B0),
    })
    {
        // The chalets at 13 to 14.5 and the near crags at 20 to 30 lie between Edge at 11 and Foot
        // at 40, so they stand on the slope. The far crags at 60 to 150 fall within HillsReach, 56
        // to 190; they go up to 2.6 in Size, and Room rises from 9 to 14 with them.
        Land = new() { Edge = 11, Foot = 40, Depth = 24, Unevenness = 9, Hills = 30, HillsUnevenness = 64,
            HillsReach = (56, 190), Steps = 4, Rock = 0.52f, Mountains = 1.65f },
        Grass = [0xD4D6A8, 0xDCD0A0, 0xE0CC9C],
        Leaves = [0x5E8248, 0x6E9050],
        Firs = [0x3E6E44, 0x4A7A48, 0x567E4A],
        LeafyTrees = TreeKind.Pine,
        Ridges = [0x8A8E88, 0x8A939C, 0x8A9AB0, 0x9AACC8],
        SnowLine = 58,
        LeafyShare = 0.6f, Woods = 0.22f, FarWoods = 0.18f, Bushes = 0.3f, GrassGrowth = 0.45f,
        FlowerGrowth = 1.2f, Flowers = [0x5A7AE0, 0xFFF3F8, 0xFFD84A], Boulders = 2.2f,
        House = Chalet.Build,
        Track = new(Wood: 0xF2DCC4, Steel: 0xD8432F, Boards: 0x2C6FB4),
        Trackside = [Cairn.Build, LogPile.Build, Cairn.Build],
        Rows =
        [
            new(Crag.Build) { Behind = (20, 30), Every = 62, Turn = 180, Room = 9, Variants = 5, Size = (0.7f, 1.15f) },
            new(Chalet.Build) { Behind = (13, 14.5f), Every = 150, Room = 6 },
            new(Crag.Build) { Behind = (60, 150), Every = 34, Turn = 180, Room = 14, Variants = 5, Size = (1.3f, 2.6f) },
            new(Herds.BuildMountainCows) { Behind = (10, 13), Every = 44, Turn = 180, Room = 2.4f, Variants = 4 },
            new(Camp.Build) { Behind = (-7, -6.2f), Every = 60, Turn = 20, Room = 2.4f, IsExtra = true },
            new(Herds.BuildGoats) { Behind = (-6, -3.2f), Every = 12, Share = 0.85f, Turn = 180, Room = 1.4f, Variants = 6 },
        ],
    };
}
