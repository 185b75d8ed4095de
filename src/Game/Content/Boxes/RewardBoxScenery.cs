namespace Brackenride;

/// <summary>Builds the stage on which boxes are opened: a round pedestal before rays of light.</summary>
static class RewardBoxScenery
{
    static readonly (Vector4, Vector4, Vector4)[] _colors =
    [
        (Colors.Rgba(0x3F79B5), Colors.Rgba(0x9FD4FF, 0.55f), Colors.Rgba(0xBFE6FF)),
        (Colors.Rgba(0x6A4AA8), Colors.Rgba(0xD9B8FF, 0.55f), Colors.Rgba(0xE6C8FF)),
        (Colors.Rgba(0xB8541E), Colors.Rgba(0xFFD98A, 0.6f), Colors.Rgba(0xFFE08A)),
    ];

    static readonly Atmosphere _light = PhotoStudio.Light with { SunDirection = new Vector3(0.5f, 1, -0.75f) };

    public static RewardBoxStage Build(Transform parent)
    {
        var stage = new SceneObject("Stage", parent, active: false);
        var camera = new SceneObject("Ceremony camera", stage.Transform);
        camera.Transform.LocalPosition = new Vector3(0.9f, 1.55f, -3.9f);
        camera.Transform.LocalRotation = Rotations.Look(new Vector3(0, 0.5f, 0) - camera.Transform.LocalPosition);
        camera.AddComponent<Camera>(static c => (c.Depth, c.FocusDistance, c.FieldOfView, c.Atmosphere) = (50, 3.9f, 34, _light));

        var sky = AddPicture(camera.Transform, "Sky", distance: 9, width: 16, BlendMode.Opaque, static at => new Texel(new Vector3(1.15f - 0.75f * at.Length())));
        var rays = AddPicture(camera.Transform, "Rays", distance: 8, width: 12, BlendMode.Additive, static at => new Texel(Vector3.One, Alpha: Ray(at)));
        var pedestal = AddPedestal(stage.Transform);
        var sparks = new EffectTemplates().BoxSparks.Instantiate(stage.Transform).GetComponentInChildren<ParticleSystem>(includeInactive: true)!;
        sparks.PlaysOnEnable = false;
        return stage.AddComponent<RewardBoxStage>(s => (s.Colors, s.Sky, s.Pedestal, s.Rays, s.Sparks) = (_colors, sky.Material!, pedestal.Material!, rays, sparks));
    }

    /// <summary>Stands upright before the camera and fills what it sees.</summary>
    /// <param name="paint">By the way from the middle, 1 at the edges.</param>
    static MeshRenderer AddPicture(Transform camera, string name, float distance, float width, BlendMode blend, Func<Vector2, Texel> paint)
    {
        var half = width / 2;
        var picture = new SceneObject(name, camera);
        picture.Transform.LocalPosition = new Vector3(0, 0, distance);
        var mesh = new Mesh(name)
        {
            Vertices = [new(-half, -half, 0), new(-half, half, 0), new(half, half, 0), new(half, -half, 0)],
            Normals = [-Vector3.UnitZ, -Vector3.UnitZ, -Vector3.UnitZ, -Vector3.UnitZ],
            Uv = [new(0, 1), new(0, 0), new(1, 0), new(1, 1)],
            Triangles = [0, 1, 2, 0, 2, 3],
        };
        var material = new Material("box " + name)
        {
            Kind = SurfaceKind.Unlit, Blend = blend, IsDoubleSided = true,
            MainTexture = Texture.Paint("box " + name, 512, 512, (u, v) => paint(new Vector2(u - 0.5f, v - 0.5f) * 2), relief: 0, wraps: false),
        };
        return picture.AddComponent<MeshRenderer>(r => (r.Mesh, r.Material, r.CastsShadow) = (picture.Own(mesh), picture.Own(material), false));
    }

    static MeshRenderer AddPedestal(Transform stage)
    {
        var mesh = new MeshBuilder { Paint = new Paint(0xE8E8F0, 0.5f) };
        mesh.Lathe([new(0, 0), new(1.02f, 0), new(1.06f, -0.04f), new(1.06f, -0.13f), new(1.1f, -0.16f), new(1.26f, -0.18f), new(1.3f, -0.22f), new(1.3f, -0.5f), new(0, -0.5f)], Matrix4x4.Identity, 64);
        var pedestal = new SceneObject("Pedestal", stage);
        return pedestal.AddComponent<MeshRenderer>(r => (r.Mesh, r.Material) = (pedestal.Own(mesh.ToMesh("pedestal")), pedestal.Own(new Material("pedestal") { TakesCover = false })));
    }

    static float Ray(Vector2 at)
    {
        const int rays = 12;
        var beam = Noise.SmoothStep(-0.15f, 0.35f, MathF.Sin(MathF.Atan2(at.Y, at.X) * rays));
        return Noise.SmoothStep(1, 0.1f, at.Length()) * (0.12f + 0.6f * beam);
    }
}
