namespace Brackenride;

/// <summary>The air of a level or of the menu: its fog, the light from all sides, and how wide the ride is seen at speed.</summary>
public sealed class FogParameters : Component
{
    public bool isFogEnabled = true;

    /// <summary>It is applied once more whenever the object is switched on.</summary>
    public bool runOnEnable;

    /// <summary>sRGB.</summary>
    public Vector3 fogColor;

    /// <summary>Metres, for linear fog.</summary>
    public float startDistance = 1, endDistance = 200;

    public FogMode fogmode = FogMode.Linear;

    /// <summary>For the two exponential kinds.</summary>
    public float fogdensity = 0.005f;

    public bool useDefinedEnvColors;

    /// <summary>Degrees at rest and at speed, and the speed in km/h.</summary>
    public float maincamera_minFOV = 40, maincamera_maxFOV = 60, maincamera_maxFOV_speed = 100;

    public Vector3 ambientSkyColor, ambientEquatorColor, ambientGroundColor;

    public void setTheParameters()
    {
        var air = Atmosphere.Current;
        air.Fog = fogmode switch
        {
            _ when !isFogEnabled => default,
            FogMode.Linear => new Fog(fogmode, fogColor, startDistance, endDistance, air.Fog.Density),
            FogMode.Exponential or FogMode.ExponentialSquared => new Fog(fogmode, fogColor, air.Fog.Start, air.Fog.End, fogdensity),
            _ => air.Fog with { Color = fogColor },
        };
        if (CameraController.Instance is { } camera)
            (camera.MinFov, camera.MaxFov, camera.SpeedToReachMaxFovKMH) = (maincamera_minFOV, maincamera_maxFOV, maincamera_maxFOV_speed);
        // Places without a sun have lamps, whose light is their own affair.
        if (useDefinedEnvColors && Scenes.FindNamed("Directional Light") is not null)
            (air.AmbientSky, air.AmbientHorizon, air.AmbientGround) = (ambientSkyColor, ambientEquatorColor, ambientGroundColor);
    }

    protected override void OnEnable()
    {
        if (runOnEnable) setTheParameters();
    }

    protected override void OnStart() => setTheParameters();
}
