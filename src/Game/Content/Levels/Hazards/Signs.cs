namespace Brackenride;

/// <summary>Boards behind the track that say without words what comes. They belong where there is still time to do it.</summary>
public static class Signs
{
    const float Aside = -1.5f, Size = 0.95f, Height = 1.5f, Thickness = 0.04f;

    /// <summary>The post goes down beside the deck.</summary>
    const float Foot = -0.6f;

    /// <param name="ahead">Metres from here; less than 0 is behind.</param>
    public static Course Sign(this Course course, SignKind kind, float ahead = 0) =>
        course.Put($"Sign {kind}", course.Here + new Vector3(0, 0, ahead), sign => Build(sign, kind));

    static void Build(SceneObject sign, SignKind kind)
    {
        Add("Sign post", new Material("Sign post"), static () =>
        {
            var post = new MeshBuilder { Paint = new Paint(0xE9E4DA, 0.45f, 0.3f) };
            post.Rod(new Vector3(Aside, Foot, 0), new Vector3(Aside, Height + Size / 2, 0), 0.03f, 8);
            post.Box(new Vector3(0.6f, 0.06f, 0.12f), 0.008f, Poses.At(new Vector3(Aside + 0.25f, Foot + 0.1f, 0)));
            return post.ToMesh("Sign post");
        });
        Add($"Sign board {kind}", new Material("Sign board") { MainTexture = SignPainter.Picture(kind), TakesCover = false }, static () =>
        {
            var board = new MeshBuilder { Paint = new Paint(0xFFFFFF, 0.6f) };
            board.Box(new Vector3(Thickness, Size, Size), 0.01f, Poses.At(new Vector3(Aside + 0.05f, Height + Size / 2, 0)));
            board.Project(0, static p => new Vector2(p.Z / Size + 0.5f, (p.Y - Height) / Size));
            return board.ToMesh("Sign board");
        });

        void Add(string name, Material material, Func<Mesh> build) => new SceneObject(name, sign.Transform)
            .AddComponent<MeshRenderer>(r => (r.Mesh, r.Material, r.IsStatic) = (KeptAssets.Get(name, build), sign.Own(material), true));
    }
}
