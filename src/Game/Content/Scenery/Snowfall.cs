namespace Brackenride;

/// <summary>Flakes that drift down wherever the camera looks.</summary>
static class Snowfall
{
    /// <summary>Metres ahead of the camera round which flakes appear.</summary>
    const float Ahead = 8;

    /// <summary>The director of the ride's camera has it snow where the level asks for it, and not under a roof.</summary>
    public static void Build(CameraController camera)
    {
        var snow = new SceneObject("Snowfall", camera.Transform, active: false);
        snow.Transform.LocalPosition = new Vector3(0, 0, Ahead);
        // Its forward direction, in which flakes fly, looks down.
        snow.Transform.LocalRotation = Rotations.Euler(90, 0, 0);
        snow.AddComponent<ParticleSystem>(p =>
        {
            p.Material = new Material("Snowflakes") { Kind = SurfaceKind.Dust, Blend = BlendMode.Alpha, MainTexture = SceneryTextures.Snowflake };
            p.CastsShadow = false;
            p.Shape = ParticleShape.Box;
            p.ShapeSize = new Vector3(22, 13, 9);
            (p.EmissionRate, p.MaxParticles) = (280, 900);
            (p.Lifetime, p.StartSpeed, p.StartSize) = ((2, 3.5f), (0.7f, 1.3f), (0.045f, 0.11f));
            (p.Spread, p.FadeIn, p.EndAlpha) = (25, 0.2f, 0.4f);
        });
        camera.SnowEffect = snow;
    }
}
