/*
 * Makes a stage that holds an effect of sparks and a flat square painted with rays. Build leaves
 * the stage inactive and gives its RewardBoxStage the colours, the renderer of the rays and the
 * sparks; RewardBoxes passes it on to the moving box.
 */
namespace Brackenride;

/// <summary>Builds what surrounds a box while it is opened: rays of light behind it, and sparks.</summary>
static class RewardBoxScenery
{
    const float RaysWidth = 3.4f;

    /// <summary>Behind the box and above its foot, in metres.</summary>
    static readonly Vector3 _raysPlace = new(0, 0.45f, 0.75f);

    static readonly (Vector4, Vector4)[] _colors =
    [
        (Colors.Rgba(0x9FD4FF, 0.55f), Colors.Rgba(0xBFE6FF)),
        (Colors.Rgba(0xD9B8FF, 0.55f), Colors.Rgba(0xE6C8FF)),
        (Colors.Rgba(0xFFD98A, 0.6f), Colors.Rgba(0xFFE08A)),
    ];

    public static RewardBoxStage Build(Transform parent)
    {
        var stage = new SceneObject("Stage", parent, active: false);
        // The stage is inactive, so the search has to include inactive objects.
        var sparks = new EffectTemplates().BoxSparks.Instantiate(stage.Transform).GetComponentInChildren<ParticleSystem>(includeInactive: true)!;
        // Showing the stage doesn't start the sparks; they have to be played.
        sparks.PlaysOnEnable = false;
        return stage.AddComponent<RewardBoxStage>(s => (s.Colors, s.Rays, s.Sparks) = (_colors, AddRays(stage.Transform), sparks));
    }

    static MeshRenderer AddRays(Transform stage)
    {
        const float half = RaysWidth / 2;
        var rays = new SceneObject("Rays", stage);
        rays.Transform.LocalPosition = _raysPlace;
        var mesh = new Mesh("rays")
        {
            Vertices = [new(-half, -half, 0), new(-half, half, 0), new(half, half, 0), new(half, -half, 0)],
            Normals = [-Vector3.UnitZ, -Vector3.UnitZ, -Vector3.UnitZ, -Vector3.UnitZ],
            Uv = [new(0, 1), new(0, 0), new(1, 0), new(1, 1)],
            Triangles = [0, 1, 2, 0, 2, 3],
        };
        var light = new Material("box rays")
        {
            Kind = SurfaceKind.Unlit, Blend = BlendMode.Additive, IsDoubleSided = true,
            MainTexture = Texture.Paint("box rays", 512, 512, static (u, v) => new Texel(Vector3.One, Alpha: Ray(new Vector2(u - 0.5f, v - 0.5f) * 2)),
                relief: 0, wraps: false),
        };
        return rays.AddComponent<MeshRenderer>(r => (r.Mesh, r.Material, r.CastsShadow) = (rays.Own(mesh), rays.Own(light), false));
    }

    static float Ray(Vector2 at)
    {
        const int rays = 12;
        // The sine has 12 crests in a full turn. The count must be whole, or the pattern would
        // break where the angle jumps from pi to -pi.
        var beam = Noise.SmoothStep(-0.15f, 0.35f, MathF.Sin(MathF.Atan2(at.Y, at.X) * rays));
        // Full up to 0.1 from the middle and nothing from 1 on, so the square's edge stays unseen;
        // between beams 0.12 is left.
        return Noise.SmoothStep(1, 0.1f, at.Length()) * (0.12f + 0.6f * beam);
    }
}
