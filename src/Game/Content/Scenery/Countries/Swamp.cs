/*
 * Describes a flooded country as plain data: an Atmosphere for light, air and water, then land,
 * plants, buildings and the rows of things along the track. The property has a body and no stored
 * value, so each read builds a new Country. Whatever isn't set here keeps the default from
 * Country, such as Bushes at 1 and Cottage.Build as House. Being private, it can only be reached
 * from within Countries.
 */
namespace Brackenride;

static partial class Countries
{
    /// <summary>Standing water, dead trunks and reeds in the morning mist.</summary>
    static Country Swamp => new(new Atmosphere
    {
        SunDirection = new Vector3(-0.36f, 0.42f, 0.84f), SunColor = Colors.Rgb(0xFFCE86), SunStrength = 2.1f,
        AmbientSky = Colors.Rgb(0xA4BCD0), AmbientHorizon = Colors.Rgb(0xE8D2B0), AmbientGround = Colors.Rgb(0x7C7450), AmbientStrength = 0.80f,
        SkyZenith = Colors.Rgb(0x5C9CBC), SkyMiddle = Colors.Rgb(0xA8CCD0), SkyHorizon = Colors.Rgb(0xFFE2B4),
        SkyGlow = Colors.Rgb(0xFFB860), CloudAmount = 0.7f,
        CloudLit = Colors.Rgb(0xFFEACC), CloudDark = Colors.Rgb(0xB8B4B8),
        FogColor = Colors.Rgb(0xD2D2BE), FogDensity = 0.0056f, FogLimit = 0.86f, FogFalloff = 0.10f, FogHeight = 0,
        WaterColor = Colors.Rgb(0x4A5028), WaterClarity = 0.35f, DirtTint = Colors.Rgb(0xA89878),
    })
    {
        // Wading has to be raised from its default of 0, or no tree would stand in water. Firs
        // must be filled though no firs grow here: it tints OtherTrees, here the dead trunks,
        // which with LeafyShare at 0.35 make up about 65 of 100 trees. Setting Trackside replaces
        // the default straw and tyres. Each of the Rows carries IsOnWater, so a new one that
        // belongs in the water needs it too. Reeds at negative Behind have sizes of 0.25 to 0.34,
        // against 0.8 to 1.3 for those at 4 to 13.
        Land = new() { Depth = 0.5f, Unevenness = 1.6f, Rise = 0.45f, Hills = 8, HillsUnevenness = 10,
            HillsReach = (130, 230), HasLakes = false, Sea = -0.45f, Openness = 0.6f, Mountains = 0.5f },
        Grass = [0xB8CC90, 0xC8CC88, 0xD0C480],
        Leaves = [0x6E8A3C, 0x7C9444, 0x5C7C3C, 0x98984A],
        Firs = [0x8A8470],
        OtherTrees = TreeKind.Dead,
        Ridges = [0x64825C, 0x7C9880, 0x98ACA0, 0xB0C0B8],
        LeafyShare = 0.35f, Wading = 20, Woods = 0.62f, TreeSize = 1.4f, FarWoods = 0.9f,
        GrassGrowth = 1.2f, FlowerGrowth = 0.4f, Boulders = 0.4f, Fence = FenceKind.None,
        Track = new(Wood: 0xE6D6C0, Steel: 0x9A7A44, Boards: 0x5F7D4E) { Timber = RampData.PlankMaterial.WoodMossy },
        Trackside = [LogPile.Build],
        Rows =
        [
            new(StiltCabin.Build) { Behind = (14, 18), Every = 85, Room = 6, IsOnWater = true },
            new(Alligator.Build) { Behind = (-4.6f, -2.4f), Every = 14, Turn = 60, Size = (0.9f, 1.3f), Room = 1, IsOnWater = true },
            new(Heron.Build, Heron.Build, Alligator.Build)
                { Behind = (3, 8), Every = 8, Turn = 180, Size = (0.9f, 1.15f), Room = 0.9f, IsOnWater = true, Variants = 5 },
            new(Reeds.Build) { Behind = (4, 13), Every = 2.2f, Turn = 40, Size = (0.8f, 1.3f), Variants = 5, Room = 0.5f, IsOnWater = true },
            new(Reeds.Build) { Behind = (-7, -3), Every = 5, Turn = 40, Size = (0.25f, 0.34f), Room = 0.5f, IsOnWater = true },
            new(LilyPads.Build) { Behind = (2.5f, 12), Every = 3.5f, Turn = 180, Size = (0.8f, 1.5f), Room = 0.8f, IsOnWater = true },
            new(LilyPads.Build) { Behind = (-8, -2), Every = 5, Turn = 180, Size = (0.7f, 1.3f), Room = 0.8f, IsOnWater = true },
            new(RowingBoat.Build) { Behind = (7, 12), Every = 60, Turn = 60, IsOnWater = true },
        ],
    };
}
