namespace Brackenride;

/// <summary>Builds the exhaust: a pipe that heat has coloured, and the silencer with its badge.</summary>
static class ExhaustModel
{
    static readonly Vector3 Start = new(0.162f, 0.707f, -0.365f);
    static readonly Vector3 End = new(0.170f, 0.768f, -0.765f);
    static readonly Vector3 LowStart = new(0.165f, 0.262f, -0.28f);
    static readonly Vector3 LowEnd = new(0.178f, 0.325f, -0.98f);
    static readonly Vector3[] HeatColors = [Colors.Rgb(0x9A7A4A), Colors.Rgb(0xB98A54), Colors.Rgb(0x8A78B0), Colors.Rgb(0xC3C6CA)];

    public static void Build(BikePiece piece)
    {
        var mesh = piece.Plain;
        var pipe = mesh.Count;
        mesh.Paint = new Paint(0xC9B49A, 0.28f, 0.95f);
        mesh.Tube(Paths.Through(
        [
            new(0.01f, 0.665f, 0.150f), new(0.03f, 0.655f, 0.235f), new(0.085f, 0.590f, 0.270f), new(0.128f, 0.555f, 0.185f),
            new(0.136f, 0.585f, 0.04f), new(0.138f, 0.645f, -0.12f), new(0.150f, 0.690f, -0.27f), new(0.160f, 0.706f, -0.36f),
        ], mesh.Segments(8, 2)), t => new Vector2(0.0205f + 0.0035f * t), 16);
        mesh.Tint(pipe, p =>
        {
            var cooled = Noise.SmoothStep(0.25f, -0.30f, p.Z) * 2.999f;
            return Vector3.Lerp(HeatColors[(int)cooled], HeatColors[(int)cooled + 1], cooled % 1);
        });

        Can(mesh, 0x9A9EA4, 20, [-0.04f, 0.04f, 0.10f], t => new Vector2(0.026f + 0.020f * t, 0.026f + 0.026f * t));
        Can(mesh, 0xCFD2D6, 24, [0.10f, 0.3f, 0.6f, 0.88f], _ => new Vector2(0.046f, 0.054f));
        Can(mesh, 0x24262B, 24, [0.87f, 0.93f, 1], t => new Vector2(0.048f - 0.014f * t, 0.056f - 0.018f * t));
        Can(mesh, 0x30353E, 24, [0.112f, 0.128f], _ => new Vector2(0.0485f, 0.0565f));
        Can(mesh, 0x30353E, 24, [0.852f, 0.868f], _ => new Vector2(0.0485f, 0.0565f));
        mesh.Paint = new Paint(0x101114, 0.9f);
        mesh.Rod(On(0.985f), On(1.015f), 0.020f, 14);

        var area = LiveryMap.Silencer;
        piece.Painted.Sheet((u, v) =>
        {
            var (sin, cos) = MathF.SinCos((v - 0.5f) * 0.9f);
            return On(0.72f - 0.36f * u) + Vector3.UnitX * (0.0474f * MathF.Pow(cos, 0.77f)) + new Vector3(0, 0.98f, 0.18f) * (0.055f * sin);
        }, 8, 5, -0.002f, 60, new Vector4(area.X, area.Y + area.W, area.Z, -area.W));
    }

    /// <summary>Where the gases leave, on the drawing.</summary>
    public static Vector3 TipOf(BikeBuild build) => build.IsForRoads() ? LowEnd : BikeDrawing.ExhaustTip;

    /// <summary>Bright metal from the engine to behind the wheel, as on the road.</summary>
    public static void BuildLow(BikePiece piece)
    {
        var mesh = piece.Plain;
        mesh.Paint = new Paint(0xDDDFE2, 0.14f, 0.95f);
        mesh.Tube(Paths.Through(
        [
            new(0.01f, 0.665f, 0.150f), new(0.035f, 0.660f, 0.245f), new(0.085f, 0.560f, 0.310f), new(0.130f, 0.380f, 0.265f),
            new(0.150f, 0.272f, 0.130f), new(0.158f, 0.250f, -0.06f), LowStart,
        ], mesh.Segments(8, 2)), _ => new Vector2(0.0215f), 16);
        mesh.Tube([LowStart, Low(0.06f), Low(0.16f), Low(0.80f), Low(0.97f), LowEnd], t => new Vector2(t < 0.1f ? 0.024f : t < 0.9f ? 0.041f : 0.033f), 20);
        mesh.Paint = new Paint(0x101114, 0.9f);
        mesh.Rod(Low(0.99f), Low(1.006f), 0.022f, 14);

        static Vector3 Low(float share) => Vector3.Lerp(LowStart, LowEnd, share);
    }

    static Vector3 On(float share) => Vector3.Lerp(Start, End, share);

    static void Can(MeshBuilder mesh, int color, int sides, ReadOnlySpan<float> stations, Func<float, Vector2> radius)
    {
        var path = new Vector3[stations.Length];
        for (var i = 0; i < path.Length; i++) path[i] = On(stations[i]);
        mesh.Paint = new Paint(color, color == 0xCFD2D6 ? 0.30f : 0.38f, color == 0x24262B ? 0.3f : 0.9f);
        mesh.Tube(path, radius, sides, 2.6f);
    }
}
