namespace Brackenride;

/// <summary>Builds what is a rider's own: the hair that looks out from under the helmet, and the scarf.</summary>
static class FigureModel
{
    /// <summary>Where hair leaves the helmet, as seen from the middle of the head.</summary>
    static readonly Vector3 _nape = new(0, -0.095f, -0.100f), _ear = new(0.075f, -0.100f, -0.055f);

    public static RiderPiece.HardPart[] Build(RiderFigure figure, float detail)
    {
        var neck = new MeshBuilder { Detail = detail };
        if (figure.Scarf is { } color) Scarf(neck, color);

        var parts = new List<RiderPiece.HardPart>();
        if (figure.Hair == HairStyle.Ponytail) Grow(_nape, side: 1, Ponytail);
        else if (figure.Hair == HairStyle.Plaits)
            foreach (var side in (ReadOnlySpan<int>)[-1, 1]) Grow(_ear, side, Plait);

        if (neck.Count == 0) return [.. parts];
        neck.Move(0, Matrix4x4.CreateScale(RiderBuild.Scale));
        return [.. parts, new(RiderJoint.Neck, neck)];

        // Hair begins at its root, about which it swings.
        void Grow(Vector3 root, int side, Action<MeshBuilder> build)
        {
            var hair = new MeshBuilder { Detail = detail, Paint = new Paint(figure.HairColor, 0.55f) };
            build(hair);
            hair.Move(0, Matrix4x4.CreateTranslation(-root) * Matrix4x4.CreateScale(side * RiderBuild.Scale, RiderBuild.Scale, RiderBuild.Scale));
            parts.Add(new(RiderJoint.Head, hair, Root: root * new Vector3(side, 1, 1) * RiderBuild.Scale));
        }
    }

    static void Ponytail(MeshBuilder mesh)
    {
        // It leaves the helmet at the nape, and a rider who leans forward has it on his back.
        Vector3[] path = Paths.Through([_nape, new(0, -0.105f, -0.140f), new(0, -0.150f, -0.160f), new(0.004f, -0.235f, -0.150f),
            new(0.008f, -0.320f, -0.120f), new(0.010f, -0.385f, -0.085f)], mesh.Segments(6, 2));
        var mark = mesh.Count;
        mesh.Tube(path,
            static t => new Vector2(0.024f + 0.016f * MathF.Sin(MathF.Min(1, t * 1.5f) * MathF.PI * 0.6f) - 0.034f * Noise.SmoothStep(0.55f, 1, t))
                * new Vector2(1, 0.82f), 14, 2.2f, rounded: true);
        Strands(mesh, mark);
        mesh.Paint = new Paint(0xF5F4F0, 0.6f);
        mesh.Tube([path[Math.Min(3, path.Length - 2)], path[Math.Min(5, path.Length - 1)]], static _ => new Vector2(0.031f, 0.027f), 14);
    }

    static void Plait(MeshBuilder mesh)
    {
        var mark = mesh.Count;
        var path = Paths.Through([_ear, new(0.105f, -0.150f, -0.060f), new(0.118f, -0.220f, -0.035f),
            new(0.112f, -0.300f, 0.010f), new(0.108f, -0.350f, 0.030f)], mesh.Segments(8, 3));
        // Strands that go over and under each other: beads from afar.
        mesh.Tube(path, static t => new Vector2(0.0195f + 0.0050f * MathF.Abs(MathF.Sin(t * 22)) - 0.010f * Noise.SmoothStep(0.80f, 1, t)), 12, rounded: true);
        Strands(mesh, mark);
        mesh.Paint = new Paint(0xF5F4F0, 0.6f);
        mesh.Tube([path[^4], path[^3]], static _ => new Vector2(0.019f), 12);
    }

    /// <summary>Hair is lighter where it bulges.</summary>
    static void Strands(MeshBuilder mesh, int mark)
    {
        var color = mesh.Paint.Color;
        mesh.Tint(mark, p => color * (1 + 0.35f * Noise.Fractal(p.X * 55 + 5, p.Y * 7, 3, seed: 12) + 0.12f * MathF.Sin(p.X * 420 + p.Z * 260)));
    }

    /// <summary>Knotted in front, with two ends.</summary>
    static void Scarf(MeshBuilder mesh, int color)
    {
        const int turns = 24;
        mesh.Paint = new Paint(color, 0.85f);
        var ring = new Vector3[turns + 1];
        for (var i = 0; i <= turns; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / turns);
            ring[i] = new Vector3(sin * 0.066f, 0.010f - 0.020f * MathF.Max(0, cos) + 0.004f * MathF.Sin(i * 2.4f), cos * 0.068f);
        }
        mesh.Tube(ring, static t => new Vector2(0.020f, 0.024f + 0.003f * MathF.Sin(t * 60)), 10);
        mesh.Sphere(new(0, -0.016f, 0.088f), new(0.018f, 0.016f, 0.014f), 10, 8);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            mesh.Sheet((u, v) => new(side * (0.006f + 0.034f * v) + (u - 0.5f) * (0.022f + 0.024f * v),
                -0.018f - 0.075f * v, 0.092f + 0.010f * MathF.Sin(v * 3 + u * 2)), 3, 5, 0.004f, 60);
        Vector3 plain = Colors.Rgb(color), light = Vector3.Lerp(plain, Vector3.One, 0.75f);
        // Dots, as such scarves have.
        mesh.Tint(0, p => MathF.Sin(p.X * 260 + p.Z * 90) * MathF.Sin(p.Y * 260 + p.Z * 120) > 0.72f ? light : plain);
    }
}
