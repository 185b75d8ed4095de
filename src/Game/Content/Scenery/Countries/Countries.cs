namespace Brackenride;

/// <summary>The kinds of country that levels lie in.</summary>
static class Countries
{
    /// <summary>A forest in autumn, late in the morning.</summary>
    static readonly Country _forest = new(new Atmosphere
    {
        SkyHorizon = Colors.Rgb(0xDCEBF0), SkyMiddle = Colors.Rgb(0x8FC6EA), FogColor = Colors.Rgb(0xB5D3E4), FogDensity = 0.0032f, FogLimit = 0.90f,
        DirtTint = Colors.Rgb(0xE2D8CA), RockTint = Colors.Rgb(0xF4DFC2),
    })
    {
        Grass = [0xD8DDB0, 0xF2E2A6, 0xF6D89C],
        Leaves = [0x9CB33F, 0x7FA53F, 0xC9B53A, 0x8FAE45, 0xE09A35, 0x7FA53F, 0xB4563C, 0x9CB33F],
        Firs = [0x4E8A4A, 0x5E9648, 0x43795A],
        Ridges = [0x5E8A4C, 0x5C8A6C, 0x6E93A6, 0x8CA6C6],
    };

    /// <summary>Deep snow in the evening.</summary>
    static readonly Country _snow = new(new Atmosphere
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
        Grass = [0xFFCC98, 0xFFC890, 0xF8C48C],
        Leaves = [0x4F8274, 0x5A8A70],
        Firs = [0x2F6A58, 0x3C7A5C, 0x2C5E5C],
        Ridges = [0xA9B8DA, 0x9FB2DC, 0xA6B6E0, 0xC3C6E8],
        Pennants = [0xD8432F, 0xF6F3EE, 0x2C6FB4, 0xF2C032],
        LeafyShare = 0, GrassGrowth = 0.04f, FlowerGrowth = 0, HasSnowfall = true,
    };

    /// <summary>Farmland at midsummer.</summary>
    static readonly Country _summer = new(_forest.Air with
    {
        SunColor = Colors.Rgb(0xFFEBC8), SunStrength = 1.70f, SkyZenith = Colors.Rgb(0x2F7CD0), SkyMiddle = Colors.Rgb(0x7CBCEC),
        FogColor = Colors.Rgb(0xBFDDF0), FogDensity = 0.0018f,
    })
    {
        Grass = [0xE6EEB8, 0xF4EFA8, 0xFFE08A],
        Leaves = [0x94BC4A, 0xA2C656, 0x86B048, 0xB4CC60, 0x78A446],
        Firs = [0x4C7F46, 0x5C8C48],
        Ridges = [0x78A04C, 0x6C9A68, 0x7AA0A8, 0x98B4D0],
        LeafyShare = 0.85f, FlowerGrowth = 2,
    };

    /// <summary>A warm coast: dry grass, dark slender trees, bright water.</summary>
    static readonly Country _coast = new(_forest.Air with
    {
        SunColor = Colors.Rgb(0xFFF0D0), SunStrength = 1.78f, AmbientSky = Colors.Rgb(0x9CCBF6), AmbientGround = Colors.Rgb(0xB09A6C),
        SkyZenith = Colors.Rgb(0x2478D0), SkyMiddle = Colors.Rgb(0x6CBDEC), SkyHorizon = Colors.Rgb(0xD6F0F4),
        FogColor = Colors.Rgb(0xBFE2F0), FogDensity = 0.0017f, WaterColor = Colors.Rgb(0x18B0C4), DirtTint = Colors.Rgb(0xFFEEDA), RockTint = Colors.Rgb(0xFFF2E0),
    })
    {
        Grass = [0xFFE9A8, 0xFFE0A0, 0xFFD48C],
        Leaves = [0x8FA25A, 0x9BAA66, 0x7C9448, 0xA8B070],
        Firs = [0x3F6B40, 0x4A7546],
        Ridges = [0xA09A5C, 0x94A078, 0x88AAB4, 0xA0BED4],
        LeafyShare = 0.6f, GrassGrowth = 0.7f, Flowers = [0xE0559A, 0xFFF6EA, 0xF0507A, 0xFFC83D],
    };

    /// <summary>A dusty evening where nobody mows.</summary>
    static readonly Country _dust = new(_forest.Air with
    {
        SunDirection = new Vector3(0.66f, 0.44f, 0.50f), SunColor = Colors.Rgb(0xFFCB8C), SunStrength = 1.62f,
        AmbientSky = Colors.Rgb(0xA9B4D6), AmbientHorizon = Colors.Rgb(0xF0C8A0), AmbientGround = Colors.Rgb(0x9A7C58),
        SkyZenith = Colors.Rgb(0x5A86B8), SkyMiddle = Colors.Rgb(0xB4C4CE), SkyHorizon = Colors.Rgb(0xF6D6A8), CloudLit = Colors.Rgb(0xFFE2BC), CloudDark = Colors.Rgb(0xB2A6B4),
        FogColor = Colors.Rgb(0xDCC8A8), FogDensity = 0.0032f, WaterColor = Colors.Rgb(0x5C8C84),
    })
    {
        Grass = [0xF0D498, 0xF6CC88, 0xF2BC7C],
        Leaves = [0x9A9440, 0xB89A40, 0x86883C, 0xC08438],
        Firs = [0x5E7440, 0x6A7A44],
        Ridges = [0x9A8A54, 0x9C9070, 0xA89C90, 0xBCB0AC],
        LeafyShare = 0.75f, GrassGrowth = 0.6f, FlowerGrowth = 0.2f,
    };

    /// <summary>Wet woods in the morning mist.</summary>
    static readonly Country _mist = new(_forest.Air with
    {
        SunColor = Colors.Rgb(0xFFF0C4), SunStrength = 1.25f, AmbientSky = Colors.Rgb(0xA6C4C0), AmbientHorizon = Colors.Rgb(0xD8DCB8), AmbientGround = Colors.Rgb(0x6E7A4E), AmbientStrength = 0.74f,
        SkyZenith = Colors.Rgb(0x7CA6B0), SkyMiddle = Colors.Rgb(0xB0CCC8), SkyHorizon = Colors.Rgb(0xE2EAD4), CloudAmount = 0.5f,
        FogColor = Colors.Rgb(0xC2D4C4), FogDensity = 0.0062f, FogLimit = 0.94f, WaterColor = Colors.Rgb(0x4C7A5C), DirtTint = Colors.Rgb(0xC8B898),
    })
    {
        Grass = [0xB8CC90, 0xC8CC88, 0xD0C480],
        Leaves = [0x6E8A3C, 0x7C9444, 0x5C7C3C, 0x98984A],
        Firs = [0x3C6448, 0x486E4A],
        Ridges = [0x64825C, 0x7C9880, 0x98ACA0, 0xB0C0B8],
        LeafyShare = 0.7f, GrassGrowth = 1.2f, FlowerGrowth = 0.4f,
    };

    public static Country Of(Theme theme) => theme switch
    {
        Theme.Winter or Theme.Mountain => _snow,
        Theme.Country => _summer,
        Theme.Ocean or Theme.Island or Theme.CityBeach or Theme.Mediterranean => _coast,
        Theme.Junkyard or Theme.City or Theme.OldTown => _dust,
        Theme.Swamp => _mist,
        _ => _forest,
    };
}
