namespace Brackenride;

/// <summary>The light of other hours over a country's air. What makes the country itself stays: its dust, its snow, and a part of its colours.</summary>
static class Hours
{
    /// <summary>How much of its own colours a country keeps.</summary>
    const float Own = 0.22f;

    public static Atmosphere At(this Atmosphere air, Hour hour) => hour switch
    {
        Hour.Morning => Morning(air),
        Hour.Dusk => Dusk(air),
        Hour.Night => Night(air),
        _ => air,
    };

    /// <summary>A pale golden sun that has just come over the trees, and long shadows.</summary>
    static Atmosphere Morning(Atmosphere air) => air with
    {
        SunDirection = new Vector3(0.62f, 0.30f, 0.62f), SunColor = Colors.Rgb(0xFFD49A), SunStrength = 1.75f,
        AmbientSky = Mixed(air.AmbientSky, 0x9DB8EA), AmbientHorizon = Mixed(air.AmbientHorizon, 0xFFD2B4), AmbientGround = air.AmbientGround * 0.9f,
        SkyZenith = Mixed(air.SkyZenith, 0x5C9AD6), SkyMiddle = Mixed(air.SkyMiddle, 0xB4D0E6),
        SkyHorizon = Mixed(air.SkyHorizon, 0xFFE0B8), SkyGlow = Colors.Rgb(0xFFC080),
        CloudLit = Colors.Rgb(0xFFE6CC), CloudDark = Colors.Rgb(0xBDB4D0),
        FogColor = Mixed(air.FogColor, 0xF4DCC0),
    };

    /// <summary>The sun lies along the track; the sky opposite is violet, and the first windows are lit.</summary>
    static Atmosphere Dusk(Atmosphere air) => air with
    {
        SunDirection = new Vector3(0.50f, 0.25f, 0.82f), SunColor = Colors.Rgb(0xFF9A5C), SunStrength = 1.2f,
        AmbientSky = Mixed(air.AmbientSky, 0x7A92D2), AmbientHorizon = Mixed(air.AmbientHorizon, 0xD09C88),
        AmbientGround = air.AmbientGround * 0.72f, AmbientStrength = 0.5f,
        SkyZenith = Mixed(air.SkyZenith, 0x34427E), SkyMiddle = Mixed(air.SkyMiddle, 0x9A6E9E),
        SkyHorizon = Mixed(air.SkyHorizon, 0xFFA66A), SkyGlow = Colors.Rgb(0xFF8A48),
        CloudLit = Colors.Rgb(0xFFAC80), CloudDark = Colors.Rgb(0x6E5C8C),
        FogColor = Mixed(air.FogColor, 0xB08496), WaterColor = air.WaterColor * 0.7f, Darkness = 0.6f,
    };

    /// <summary>A moon behind the country, so that all stands out against its light; what is near is lit by lamps.</summary>
    static Atmosphere Night(Atmosphere air) => air with
    {
        SunDirection = new Vector3(-0.55f, 0.50f, 0.62f), SunColor = Colors.Rgb(0x9CBCFF), SunStrength = 0.42f,
        AmbientSky = Mixed(air.AmbientSky, 0x5070C8, 0.1f), AmbientHorizon = Colors.Rgb(0x4A5688),
        AmbientGround = Colors.Rgb(0x2C3048), AmbientStrength = 0.34f,
        SkyZenith = Colors.Rgb(0x0A1434), SkyMiddle = Colors.Rgb(0x1C2E62), SkyHorizon = Mixed(air.SkyHorizon, 0x54588E, 0.1f), SkyGlow = Colors.Rgb(0x3A5090),
        CloudLit = Colors.Rgb(0x46568A), CloudDark = Colors.Rgb(0x1C2648), CloudAmount = 0.75f,
        FogColor = Colors.Rgb(0x2C3864), FogDensity = air.FogDensity * 0.8f, WaterColor = air.WaterColor * 0.3f,
        Exposure = 1.1f, Contrast = 0.12f, Darkness = 1,
    };

    static Vector3 Mixed(Vector3 own, int hour, float share = Own) => Vector3.Lerp(Colors.Rgb(hour), own, share);
}
