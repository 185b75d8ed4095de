namespace Brackenride.Engine;

/// <summary>A soft spot on the ground below a rider, in pictures without real shadows: without it nobody can judge a jump.</summary>
public sealed class ContactShadow : Component
{
    /// <summary>Metres above the ground at which it has faded away.</summary>
    const float Reach = 6;
    const float Darkness = 0.5f;

    /// <summary>Above the ground, which is never quite even.</summary>
    const float Lift = 0.03f;

    Transform? _spot;
    Material? _paint;

    /// <summary>Width and length, along the object's right and forward.</summary>
    public Vector2 Size { get; set; } = new(0.7f, 2);

    /// <summary>One bit for each layer on which it falls.</summary>
    public int Ground { get; set; } = PhysicsWorld.AllLayers;

    static bool IsNeeded => Host.Current is { HasWindow: true } && (Display.Quality == PictureQuality.Low || !Display.HasShadows);

    protected internal override void OnLateUpdate()
    {
        if (!IsNeeded)
        {
            _spot?.SceneObject.SetActive(false);
            return;
        }
        _spot ??= MakeSpot();
        var isAbove = PhysicsWorld.Raycast(Transform.Position, -Vector3.UnitY, Reach, out var ground, Ground);
        _spot.SceneObject.SetActive(isAbove);
        if (!isAbove) return;

        var height = ground.Distance / Reach;
        _spot.Position = ground.Point + ground.Normal * Lift;
        _spot.Rotation = Rotations.Look(Vectors.ProjectOnPlane(Transform.Forward, ground.Normal), ground.Normal);
        _spot.LocalScale = new Vector3(Size.X, 1, Size.Y) * (1 + height * 0.5f);
        _paint!.Color = new Vector4(0, 0, 0, Darkness * (1 - height));
    }

    Transform MakeSpot()
    {
        _paint = SceneObject.Own(new Material("contact shadow")
            { Kind = SurfaceKind.Unlit, Blend = BlendMode.Alpha, MainTexture = SceneObject.Own(PaintSpot()) });
        var spot = new SceneObject("Contact shadow", Transform) { Layer = SceneObject.Layer };
        spot.AddComponent<MeshRenderer>(r => (r.Mesh, r.Material, r.CastsShadow) = (SceneObject.Own(NewSquare()), _paint, false));
        return spot.Transform;
    }

    static Texture PaintSpot() => Texture.Paint("contact shadow", 64, 64, static (u, v) =>
    {
        var off = new Vector2(u * 2 - 1, v * 2 - 1).Length();
        return new Texel(Vector3.One, Alpha: Noise.SmoothStep(1, 0.2f, off));
    }, relief: 0, wraps: false);

    static Mesh NewSquare() => new("Contact shadow")
    {
        Vertices = [new(-0.5f, 0, -0.5f), new(-0.5f, 0, 0.5f), new(0.5f, 0, 0.5f), new(0.5f, 0, -0.5f)],
        Normals = [Vector3.UnitY, Vector3.UnitY, Vector3.UnitY, Vector3.UnitY],
        Uv = [new(0, 0), new(0, 1), new(1, 1), new(1, 0)],
        Triangles = [0, 1, 2, 0, 2, 3],
    };
}
