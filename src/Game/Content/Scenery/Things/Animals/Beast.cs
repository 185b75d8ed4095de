namespace Brackenride;

/// <summary>How an animal on four legs is built, in metres. Its head is at +x.</summary>
sealed record Beast(float Length, float Height, float Belly, float Head)
{
    public required int[] Coats { get; init; }

    /// <summary>Patches on its coat; none where it is plain.</summary>
    public int[] Patches { get; init; } = [];

    /// <summary>Of its own colour where there is none.</summary>
    public int? Face { get; init; }

    /// <summary>A broad one; none where the face ends in a narrow one of its own colour.</summary>
    public int? Muzzle { get; init; }

    public bool IsWoolly { get; init; }

    /// <summary>How far it can hold its head above its back, as a share of its height.</summary>
    public float Neck { get; init; } = 0.28f;

    /// <summary>The way of each horn, from the right side of the head: out, up and back.</summary>
    public Vector3[] Horns { get; init; } = [];

    /// <param name="grazes">Its muzzle is in the grass; else it looks at the riders.</param>
    public void AddTo(MeshBuilder plain, Matrix4x4 pose, Dice dice, bool grazes)
    {
        var mark = plain.Count;
        var (coat, middle, half) = (new Paint(dice.Pick(Coats), 0.95f), Height - Belly, Length / 2);
        var face = Face is { } own ? new Paint(own, 0.9f) : coat;
        AddLegs(plain, IsWoolly ? face : coat.Shaded(0.82f), dice);

        plain.Paint = coat;
        var body = plain.Count;
        if (IsWoolly) AddWool(plain, new Vector3(0, middle, 0), new Vector3(half + 0.3f * Belly, Belly, 0.88f * Belly));
        else
        {
            Vector3[] back = [new(-half, middle + 0.1f * Belly, 0), new(-half * 0.5f, middle, 0),
                new(half * 0.4f, middle - 0.04f * Belly, 0), new(half, middle + 0.12f * Belly, 0)];
            // Patches are made of whole faces: small ones give them round edges.
            var isPatched = Patches.Length > 0;
            plain.Tube(isPatched ? Paths.Through(back, 6) : back,
                t => new Vector2(0.86f, 1) * (Belly * (0.86f + 0.16f * MathF.Sin(t * MathF.PI))), isPatched ? 20 : 9, rounded: true, smoothing: 60);
        }
        if (Patches.Length > 0) AddPatches(plain.From(body), Colors.Rgb(dice.Pick(Patches)), dice.Next(0, 100));
        plain.Paint = face;
        plain.Tube([new(-half - Belly * 0.3f, middle + 0.5f * Belly, 0), new(-half - Belly * 0.55f, middle - 0.5f * Belly, 0)], 0.1f * Belly, 4);

        var (withers, aside) = (new Vector3(half * 0.86f, Height - 0.55f * Belly, 0), dice.Next(-0.5f, 0.5f) * Head);
        var poll = grazes
            ? new Vector3(half + 0.32f * Height, 0.95f * Head, aside)
            : new Vector3(half + (0.12f + 0.5f * Neck) * Height, Height * (1 + Neck), aside);
        plain.Paint = IsWoolly ? coat : face;
        plain.Tube([withers, Vector3.Lerp(withers, poll, 0.5f) + Vector3.UnitY * (0.08f * Height), poll],
            t => new Vector2(0.62f - 0.2f * t, 0.75f - 0.3f * t) * Belly, 7);
        AddHead(plain, face, poll, Vector3.Normalize(grazes ? new Vector3(0.5f, -0.9f, 0) : new Vector3(0.9f, -0.45f, aside)));

        // Only head and neck move.
        foreach (ref var corner in plain.From(body))
            corner.Surface = corner.Surface with { Z = Noise.SmoothStep(half, poll.X, corner.Position.X) * (0.4f + 0.4f * Height) };
        plain.Move(mark, pose);
    }

    static void AddWool(MeshBuilder plain, Vector3 middle, Vector3 radii)
    {
        var mark = plain.Count;
        plain.Sphere(middle, radii, 12, 8);
        foreach (ref var corner in plain.From(mark))
        {
            var way = corner.Position - middle;
            corner.Position += way * (0.22f * MathF.Sin(way.X * 17) * MathF.Sin(way.Y * 19 + 1) * MathF.Sin(way.Z * 17 + 1));
        }
        plain.Smooth(mark, 50);
    }

    void AddLegs(MeshBuilder plain, Paint paint, Dice dice)
    {
        plain.Paint = paint;
        foreach (var end in (ReadOnlySpan<int>)[-1, 1])
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            {
                var (hip, step) = (new Vector3(end * Length * 0.4f, Height - Belly, side * Belly * 0.5f), dice.Next(-0.1f, 0.1f) * Height);
                plain.Tube([hip, hip + new Vector3(-0.05f * Height * end + step * 0.4f, -0.5f * hip.Y, 0), hip with { X = hip.X + step, Y = 0 }],
                    t => new Vector2((0.3f - 0.17f * t) * Belly), 5);
            }
    }

    void AddHead(MeshBuilder plain, Paint face, Vector3 poll, Vector3 ahead)
    {
        var (up, side) = (Vector3.Normalize(Vector3.Cross(Vector3.Cross(ahead, Vector3.UnitY), ahead)), Vector3.Normalize(Vector3.Cross(ahead, Vector3.UnitY)));
        plain.Paint = face;
        plain.Tube([poll - ahead * (0.2f * Head), poll + ahead * (0.35f * Head), poll + ahead * Head],
            t => new Vector2(0.3f - 0.13f * t, 0.36f - 0.17f * t) * Head, 7, rounded: true);
        if (Muzzle is { } muzzle)
        {
            plain.Paint = new Paint(muzzle, 0.7f);
            plain.Tube([poll + ahead * (0.82f * Head), poll + ahead * (1.02f * Head)], _ => new Vector2(0.25f, 0.23f) * Head, 8, rounded: true);
        }
        foreach (var right in (ReadOnlySpan<int>)[-1, 1])
        {
            var ear = poll + up * (0.16f * Head) + side * (right * 0.26f * Head);
            plain.Paint = face.Shaded(0.8f);
            plain.Tube([ear, ear + side * (right * 0.24f * Head), ear + (side * right - 0.3f * up) * (0.46f * Head)],
                t => new Vector2(0.05f + 0.08f * MathF.Sin(t * MathF.PI)) * Head, 4);
            if (Horns.Length == 0) continue;
            plain.Paint = new Paint(0xD8C8A4, 0.6f);
            var root = poll + up * (0.26f * Head) + side * (right * 0.14f * Head);
            plain.Tube([root, .. Horns.Select(point => root + (side * (right * point.X) + up * point.Y - ahead * point.Z) * Head)],
                t => new Vector2(0.085f - 0.07f * t) * Head, 5);
        }
    }

    /// <summary>Whole faces of the coat, so that they have edges.</summary>
    static void AddPatches(Span<ModelVertex> coat, Vector3 color, float seed)
    {
        for (var i = 0; i < coat.Length; i += 3)
        {
            var middle = (coat[i].Position + coat[i + 1].Position + coat[i + 2].Position) / 3;
            if (Noise.Gradient(middle.X * 2.2f + seed, middle.Y * 2.5f + 3 * MathF.Sign(middle.Z)) < 0.05f) continue;
            for (var k = 0; k < 3; k++) coat[i + k].Color = new Vector4(color, coat[i + k].Color.W);
        }
    }
}
