namespace Brackenride;

/// <summary>Builds the gates over the track: a light steel frame with banners that face the camera, since a gate itself is seen edge-on.</summary>
static class Gate
{
    const float HalfWidth = 1.28f;
    const float Height = 2.85f;
    const float PostThickness = 0.24f;

    /// <summary>The frame goes down beside the deck and stands on it from below.</summary>
    const float Foot = -0.25f;

    /// <summary>A rider who comes back stands at the checkpoint itself; this far behind him, no post hides him.</summary>
    const float BehindCheckpoint = 1;

    static readonly Paint _steel = new(0xE9E4DA, 0.45f, 0.3f);
    static readonly Paint _joints = new(0x55524E, 0.5f, 0.8f);
    static readonly Paint _cloth = new(0xFFFFFF, 0.75f);

    public static void BuildCheckpoint(SceneObject post, int number)
    {
        var gate = new SceneObject("Gate", post.Transform);
        gate.Transform.LocalPosition = new Vector3(0, 0, -BehindCheckpoint);
        var banners = new MeshBuilder { Paint = _cloth };
        AddBanner(banners, new Vector3(-1.12f, 1.42f, -0.8f), new Vector2(0.33f, 1.27f), GateBanner.TallArea);
        AddBanner(banners, new Vector3(1.43f, Height - 0.42f, 0), new Vector2(0.30f, 0.30f), GateBanner.BoardArea);
        AddCrossBanner(banners);
        AddPart(gate, "Frame", Frame(), new Material("Gate steel"));
        AddPart(gate, "Banners", banners, Cloth(gate, GateBanner.Checkpoint(number)));

        var (red, green) = (AddLamps(gate, "Red light", 0xFF4A3C), AddLamps(gate, "Green light", 0x6CFF8E));
        post.AddComponent<CheckPoint>(c => (c.RedLight, c.GreenLight) = (red, green));
    }

    /// <summary>The goal has a board along the track as well, which can be read at speed.</summary>
    public static void BuildGoal(SceneObject goal)
    {
        const float boardX = -1.5f, boardY = 2.55f, halfLength = 2.1f, halfHeight = 0.55f;
        var gate = new SceneObject("Gate", goal.Transform);
        var frame = Frame();
        foreach (var z in new[] { -halfLength + 0.3f, halfLength - 0.3f })
            AddTruss(frame, new Vector3(boardX - PostThickness, Foot, z), new Vector3(boardX - PostThickness, boardY + halfHeight, z), Vector3.UnitX);

        var banners = new MeshBuilder { Paint = _cloth };
        AddBanner(banners, new Vector3(boardX, boardY, 0), new Vector2(halfLength, halfHeight), GateBanner.CrossArea);
        AddPart(gate, "Frame", frame, new Material("Gate steel"));
        AddPart(gate, "Banners", banners, Cloth(gate, GateBanner.Goal()));
    }

    static MeshBuilder Frame()
    {
        var mesh = new MeshBuilder { Paint = _steel };
        foreach (var x in new[] { -HalfWidth, HalfWidth })
        {
            AddTruss(mesh, new Vector3(x, Foot, 0), new Vector3(x, Height, 0), Vector3.UnitX);
            mesh.Paint = _joints;
            mesh.Box(new Vector3(0.34f, 0.05f, 0.5f), 0.008f, Poses.At(new Vector3(x, Foot, 0)));
            mesh.Paint = _steel;
        }
        var beam = Height + PostThickness / 2;
        AddTruss(mesh, new Vector3(-HalfWidth - PostThickness / 2, beam, 0), new Vector3(HalfWidth + PostThickness / 2, beam, 0), Vector3.UnitZ);
        return mesh;
    }

    /// <summary>Four tubes with diagonals between them.</summary>
    static void AddTruss(MeshBuilder mesh, Vector3 from, Vector3 to, Vector3 side)
    {
        const float tube = 0.018f, diagonal = 0.010f, pitch = 0.28f, half = PostThickness / 2;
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

    /// <summary>Hangs from the gate's beam, for whoever rides towards it.</summary>
    static void AddCrossBanner(MeshBuilder mesh) =>
        AddSheet(mesh, new Vector3(0, Height - 0.22f, -0.15f), Vector3.UnitX * 1.14f, Vector3.UnitY * 0.24f, GateBanner.CrossArea);

    static void AddSheet(MeshBuilder mesh, Vector3 center, Vector3 halfRight, Vector3 halfUp, Vector4 area)
    {
        const float bow = 0.02f;
        var mark = mesh.Count;
        var outwards = Vector3.Cross(halfUp, halfRight).Normalised();
        mesh.Sheet((u, v) => center + halfRight * (2 * u - 1) + halfUp * (1 - 2 * v) + outwards * (bow * MathF.Sin(u * MathF.PI)), 8, 4, 0.008f, uvArea: area);
        mesh.FaceOutwards(mark);
    }

    static Material Cloth(SceneObject gate, Texture picture) => new("Gate banner") { MainTexture = gate.Own(picture), TakesCover = false };

    static SceneObject AddLamps(SceneObject gate, string name, int color)
    {
        var mesh = new MeshBuilder { Paint = new Paint(color, 0.3f) };
        foreach (var x in new[] { -HalfWidth, HalfWidth })
            mesh.Lathe([new(0, 0), new(0.065f, 0), new(0.065f, 0.09f), new(0.045f, 0.13f), new(0, 0.14f)], Poses.At(new Vector3(x, Height + PostThickness, 0)), 14, 60);
        return AddPart(gate, name, mesh, new Material(name) { Emission = Colors.Rgb(color) * 1.5f });
    }

    static SceneObject AddPart(SceneObject gate, string name, MeshBuilder mesh, Material material)
    {
        var part = new SceneObject(name, gate.Transform);
        part.AddComponent<MeshRenderer>(r =>
        {
            r.Mesh = part.Own(mesh.ToMesh(name));
            r.Material = part.Own(material);
            r.IsStatic = true;
        });
        return part;
    }
}
