/*
 * Describes a snowy evening country as data: a low, warm sun against blue shade in the Atmosphere,
 * then tints, plants, chalets and the rows of things along the track. Each read builds a new
 * Country. Land, Woods, Fence and Trackside aren't set, so they keep the defaults from Country,
 * among them a rope fence and piles of straw bales and tyres.
 */
namespace Brackenride;

static partial class Countries
{
    /// <summary>Deep snow in the evening.</summary>
    static Country Winter => new(new Atmosphere
    {
        SunDirection = new Vector3(0.62f, 0.40f, 0.52f), SunColor = Colors.Rgb(0xFFD2A0), SunStrength = 1.38f,
        AmbientSky = Colors.Rgb(0x7FA8F0), AmbientHorizon = Colors.Rgb(0xD8C4C8), AmbientGround = Colors.Rgb(0xC2CEEC), AmbientStrength = 0.68f,
        SkyZenith = Colors.Rgb(0x2F62B0), SkyMiddle = Colors.Rgb(0x86AEE0), SkyHorizon = Colors.Rgb(0xFFD2A8), SkyGlow = Colors.Rgb(0xFFB068),
        CloudLit = Colors.Rgb(0xFFDCC2), CloudDark = Colors.Rgb(0x9AA2CC),
        FogColor = Colors.Rgb(0xBCCBEA), FogDensity = 0.0030f, FogLimit = 0.88f,
        Cover = Colors.Rgba(0xE4EAF6), Exposure = 1.12f, Saturation = 1.10f,
        DarkTint = new Vector3(0.96f, 1, 1.05f), LightTint = new Vector3(1.05f, 1.01f, 0.94f),
        DirtTint = Colors.Rgb(0xE6D6CC), RockTint = Colors.Rgb(0xD8D6E2), WaterColor = Colors.Rgb(0x5C9CD0),
    })
    {
        // Grass and Leaves are required even with GrassGrowth and LeafyShare at 0. Leaves must not
        // be empty either: the bushes of a gorge draw their tint from it through Dice.Pick, which
        // fails on an empty array. Since LeafyShare is 0, the trees are all OtherTrees, by default
        // firs. The last of the Rows reaches from -3.6 to 2.5, across the middle of the track, and
        // so carries IsBelowTrack and smaller sizes.
        Grass = [0xFFCC98, 0xFFC890, 0xF8C48C],
        Leaves = [0x4F8274, 0x5A8A70],
        Firs = [0x2F6A58, 0x3C7A5C, 0x2C5E5C],
        Ridges = [0xA9B8DA, 0x9FB2DC, 0xA6B6E0, 0xC3C6E8],
        Pennants = [0xD8432F, 0xF6F3EE, 0x2C6FB4, 0xF2C032],
        LeafyShare = 0, GrassGrowth = 0, FlowerGrowth = 0, Boulders = 0.45f, FarWoods = 0.85f, HasSnowfall = true,
        House = Chalet.Build,
        Track = new(Wood: 0xF0D8C4, Steel: 0x2F86B8, Boards: 0x2C6FB4) { Timber = RampData.PlankMaterial.WoodSnowy },
        Rows =
        [
            new(LogPile.Build) { Behind = (8, 9), Every = 50, NeedsLevelGround = true },
            new(Chalet.Build) { Behind = (15, 18), Every = 130, Room = 9 },
            new(Herds.BuildDeer) { Behind = (9, 13), Every = 60, Turn = 180, Room = 2.2f },
            new(Campfire.Build) { Behind = (-6, -4.6f), Every = 48, Turn = 30, Room = 1.8f, IsExtra = true },
            new(Snowman.Build, Sledge.Build, FirTree.BuildYoung, FirTree.BuildYoung)
                { Behind = (-5.2f, -2.3f), Every = 2.6f, Share = 0.85f, Turn = 40, Room = 0.7f, Variants = 6 },
            new(FirTree.BuildYoung, FirTree.BuildYoung, Sledge.Build)
                { Behind = (-3.6f, 2.5f), Every = 3, Turn = 60, Room = 0.6f, Size = (0.7f, 1.1f), Variants = 6, IsBelowTrack = true, IsExtra = true },
        ],
    };
}
