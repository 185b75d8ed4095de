/*
 * Holds two fixed descriptions of a country, each an atmosphere with lists of colours and a few
 * amounts for what grows there, and picks one by a level's theme. Both are made once, when the
 * class is first used, and handed out again for each request.
 */
namespace Brackenride;

/// <summary>The kinds of country that levels lie in.</summary>
static class SceneryThemes
{
    /// <summary>A forest in autumn, late in the morning.</summary>
    static readonly SceneryTheme _forest = new(new Atmosphere
    {
        SkyHorizon = Colors.Rgb(0xDCEBF0), SkyMiddle = Colors.Rgb(0x8FC6EA), FogColor = Colors.Rgb(0xB5D3E4), FogDensity = 0.0024f, FogLimit = 0.88f,
    })
    {
        // Among the leaves below, 0x9CB33F and 0x7FA53F stand twice, so an even pick from the
        // eight entries gives each of them a quarter instead of an eighth.
        Grass = [0xD8DDB0, 0xF2E2A6, 0xF6D89C],
        Leaves = [0x9CB33F, 0x7FA53F, 0xC9B53A, 0x8FAE45, 0xE09A35, 0x7FA53F, 0xD8743A, 0x9CB33F],
        Firs = [0x4E8A4A, 0x5E9648, 0x43795A],
        Ridges = [0x5E8A4C, 0x5C8A6C, 0x6E93A6, 0x8CA6C6],
    };

    /// <summary>Deep snow in the evening.</summary>
    static readonly SceneryTheme _snow = new(new Atmosphere
    {
        SunDirection = new Vector3(0.62f, 0.40f, 0.52f), SunColor = Colors.Rgb(0xFFD2A0), SunStrength = 1.38f,
        AmbientSky = Colors.Rgb(0x7FA8F0), AmbientHorizon = Colors.Rgb(0xD8C4C8), AmbientGround = Colors.Rgb(0xC2CEEC), AmbientStrength = 0.56f,
        SkyZenith = Colors.Rgb(0x2F62B0), SkyMiddle = Colors.Rgb(0x86AEE0), SkyHorizon = Colors.Rgb(0xFFD2A8), SkyGlow = Colors.Rgb(0xFFB068),
        CloudLit = Colors.Rgb(0xFFDCC2), CloudDark = Colors.Rgb(0x9AA2CC),
        FogColor = Colors.Rgb(0xBCCBEA), FogDensity = 0.0030f, FogLimit = 0.88f,
        Cover = Colors.Rgba(0xE4EAF6), Exposure = 1.12f, Saturation = 1.10f,
        DarkTint = new Vector3(0.96f, 1, 1.05f), LightTint = new Vector3(1.05f, 1.01f, 0.94f),
        DirtTint = Colors.Rgb(0xE6D6CC), RockTint = Colors.Rgb(0xD8D6E2), WaterColor = Colors.Rgb(0x5C9CD0),
    })
    {
        // Unlike the forest, this theme also sets pennants and growth: no share of leafy trees, no
        // flowers and hardly any grass.
        Grass = [0xD8CFA0, 0xE6D9AA, 0xD9C49A],
        Leaves = [0x4F8274, 0x5A8A70],
        Firs = [0x2F6A58, 0x3C7A5C, 0x2C5E5C],
        Ridges = [0xA9B8DA, 0x9FB2DC, 0xA6B6E0, 0xC3C6E8],
        Pennants = [0xD8432F, 0xF6F3EE, 0x2C6FB4, 0xF2C032],
        LeafyShare = 0, GrassGrowth = 0.08f, FlowerGrowth = 0,
    };

    /// <summary>
    /// Any theme not named here gets the forest, so a new one works without an arm but looks like
    /// autumn.
    /// </summary>
    public static SceneryTheme Of(Theme theme) => theme switch
    {
        Theme.Winter or Theme.Mountain => _snow,
        _ => _forest,
    };
}
