namespace Brackenride;

/// <summary>
/// Builds the gates over the track: light steel with banners that face the camera, since a gate itself is seen edge-on.
/// All stands on the far side and reaches over from there, so that no post ever hides the rider or a word.
/// </summary>
static class Gate
{
    /// <summary>How far the beam reaches over the track's middle, to the near edge.</summary>
    const float Reach = 1.28f;
    const float TrussThickness = 0.24f;

    /// <summary>The towers go down beside the deck and are held from below it.</summary>
    const float Foot = -0.35f;

    /// <summary>A rider who comes back stands at the checkpoint itself; this far behind him, no banner hides him.</summary>
    const float BehindCheckpoint = 1;

    static readonly Paint _steel = new(0xE9E4DA, 0.45f, 0.3f);
    static readonly Paint _joints = new(0x55524E, 0.5f, 0.8f);
    static readonly Paint _cloth = new(0xFFFFFF, 0.75f);

    /// <param name="cloth">The colour of its banners.</param>
    public static void BuildCheckpoint(SceneObject post, int number, int cloth)
    {
        const float tower = -1.28f, height = 2.85f;
        var gate = new SceneObject("Gate", post.Transform);
        gate.Transform.LocalPosition = new Vector3(0, 0, -BehindCheckpoint);
        AddPart(gate, "Checkpoint frame", static () => Frame(tower, height), new Material("Gate steel"));
        AddPart(gate, "Checkpoint banners", static () =>
        {
            var banners = new MeshBuilder { Paint = _cloth };
            AddBanner(banners, new Vector3(-1.12f, 1.42f, -0.8f), new Vector2(0.33f, 1.27f), GateBanner.TallArea);
            AddBanner(banners, new Vector3(Reach + 0.15f, height - 0.20f, 0), new Vector2(0.30f), GateBanner.BoardArea);
            AddCrossBanner(banners, height, halfHeight: 0.24f, GateBanner.CrossArea);
            return banners;
        }, Cloth(GateBanner.Checkpoint(number, cloth)));

        var lamps = new Vector3(tower, height + TrussThickness, 0);
        var (red, green) = (AddLamps(gate, "Red light", 0xFF4A3C, lamps), AddLamps(gate, "Green light", 0x6CFF8E, lamps));
        post.AddComponent<CheckPoint>(c => (c.RedLight, c.GreenLight) = (red, green));
    }

    /// <summary>
    /// The goal has a board along the track, which can be read at speed. It ends where the beam is, which would cover it for those who come from above.
    /// </summary>
    public static void BuildGoal(SceneObject goal)
    {
        const float board = -1.5f, tower = board - TrussThickness, height = 3.25f;
        const float boardLength = 4.2f, boardHeight = 1.1f, middle = 0.3f - boardLength / 2;
        var gate = new SceneObject("Gate", goal.Transform);
        AddPart(gate, "Goal frame", static () =>
        {
            var frame = Frame(tower, height);
            AddTower(frame, new Vector3(tower, height - 0.1f, 2 * middle));
            return frame;
        }, new Material("Gate steel"));
        AddPart(gate, "Goal banners", static () =>
        {
            var banners = new MeshBuilder { Paint = _cloth };
            AddBanner(banners, new Vector3(board, height - 0.1f - boardHeight / 2, middle), new Vector2(boardLength, boardHeight) / 2, GateBanner.CrossArea);
            AddCrossBanner(banners, height, halfHeight: 0.14f, GateBanner.ChequersArea);
            return banners;
        }, Cloth(GateBanner.Goal()));
    }

    /// <summary>A tower beyond the track, and a beam from its top to the near edge.</summary>
    static MeshBuilder Frame(float tower, float height)
    {
        const float half = TrussThickness / 2;
        var mesh = new MeshBuilder();
        AddTower(mesh, new Vector3(tower, height, 0));
        AddTruss(mesh, new Vector3(tower - half, height + half, 0), new Vector3(Reach + half, height + half, 0), Vector3.UnitZ);
        return mesh;
    }

    static void AddTower(MeshBuilder mesh, Vector3 top)
    {
        mesh.Paint = _joints;
        mesh.Box(new Vector3(1, 0.08f, 0.34f), 0.008f, Poses.At(new Vector3(top.X + 0.3f, Foot, top.Z)));
        mesh.Paint = _steel;
        AddTruss(mesh, top with { Y = Foot }, top, Vector3.UnitX);
    }

    /// <summary>Four tubes with diagonals between them.</summary>
    static void AddTruss(MeshBuilder mesh, Vector3 from, Vector3 to, Vector3 side)
    {
        const float tube = 0.018f, diagonal = 0.010f, pitch = 0.28f, half = TrussThickness / 2;
        var other = Vector3.Cross((to - from).Normalised(), side);
        Vector3[] corners = [side * half + other * half, side * half - other * half, -side * half - other * half, -side * half + other * half];
        var fields = Math.Max(1, (int)MathF.Round(Vector3.Distance(from, to) / pitch));
        var field = (to - from) / fields;
        for (var i = 0; i < corners.Length; i++)
        {
            var (a, b) = (corners[i], corners[(i + 1) % corners.Length]);
            mesh.Rod(from + a, to + a, tube, 6);
            for (var k = 0; k < fields; k++)
            {
                var (near, far) = k % 2 == 0 ? (a, b) : (b, a);
                mesh.Rod(from + field * k + near, from + field * (k + 1) + far, diagonal, 4);
            }
        }
    }

    /// <summary>Faces the camera. The size is half of the length along the track and half of the height.</summary>
    static void AddBanner(MeshBuilder mesh, Vector3 center, Vector2 halfSize, Vector4 area) =>
        AddSheet(mesh, center, Vector3.UnitZ * halfSize.X, Vector3.UnitY * halfSize.Y, area);

    /// <summary>Hangs from the beam for whoever rides towards the gate, and can be read from behind as well.</summary>
    static void AddCrossBanner(MeshBuilder mesh, float height, float halfHeight, Vector4 area)
    {
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            AddSheet(mesh, new Vector3(0, height - halfHeight + 0.02f, side * 0.15f), Vector3.UnitX * (-side * 1.14f), Vector3.UnitY * halfHeight, area);
    }

    static void AddSheet(MeshBuilder mesh, Vector3 center, Vector3 halfRight, Vector3 halfUp, Vector4 area)
    {
        const float bow = 0.02f;
        var mark = mesh.Count;
        var outwards = Vector3.Cross(halfUp, halfRight).Normalised();
        mesh.Sheet((u, v) => center + halfRight * (2 * u - 1) + halfUp * (1 - 2 * v) + outwards * (bow * MathF.Sin(u * MathF.PI)), 8, 4, 0.008f, uvArea: area);
        mesh.FaceOutwards(mark);
    }

    static Material Cloth(Texture picture) => new("Gate banner") { MainTexture = picture, TakesCover = false };

    /// <summary>One on the tower's top, one at the beam's near end.</summary>
    static SceneObject AddLamps(SceneObject gate, string name, int color, Vector3 onTower) => AddPart(gate, name, () =>
    {
        var mesh = new MeshBuilder { Paint = new Paint(color, 0.3f) };
        foreach (var place in (ReadOnlySpan<Vector3>)[onTower, onTower with { X = Reach }])
            mesh.Lathe([new(0, 0), new(0.065f, 0), new(0.065f, 0.09f), new(0.045f, 0.13f), new(0, 0.14f)], Poses.At(place), 14, 60);
        return mesh;
    }, new Material(name) { Emission = Colors.Rgb(color) * 1.5f });

    static SceneObject AddPart(SceneObject gate, string name, Func<MeshBuilder> build, Material material)
    {
        var part = new SceneObject(name, gate.Transform);
        part.AddComponent<MeshRenderer>(r =>
        {
            r.Mesh = KeptAssets.Get(name, () => build().ToMesh(name));
            r.Material = part.Own(material);
            r.IsStatic = true;
            // Its shadow would fall on its own words.
            r.CastsShadow = false;
        });
        return part;
    }
}
