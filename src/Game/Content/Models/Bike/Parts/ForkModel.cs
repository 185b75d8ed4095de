namespace Brackenride;

/// <summary>Builds the fork: the lower halves that go up and down with the wheel, and the upper ones with their clamps, guard and number plate.</summary>
static class ForkModel
{
    const float HalfWidth = 0.092f;
    static readonly Vector3 Foot = BikeDrawing.FrontAxle + new Vector3(0, 0, -0.028f);

    /// <summary>A point along the fork: metres up from its foot, to the side, and forward.</summary>
    static Vector3 On(float up, float x = 0, float forward = 0) => Foot + BikeDrawing.ForkUp * up + Vector3.UnitX * x + BikeDrawing.ForkForward * forward;

    public static void Lower(BikePiece piece, BikeLook look)
    {
        var mesh = piece.Plain;
        var leg = mesh.Count;
        mesh.Paint = new Paint(0xE8ECF0, 0.12f, 1);
        // Long enough to reach into the upper tube when the wheel hangs.
        mesh.Rod(On(0.02f, HalfWidth), On(0.62f, HalfWidth), 0.0235f, 18);
        mesh.Paint = new Paint(0x3A3F48, 0.4f, 0.7f);
        mesh.Tube([On(-0.045f, HalfWidth, 0.012f), On(-0.02f, HalfWidth, 0.010f), On(0.03f, HalfWidth, 0.004f), On(0.075f, HalfWidth)],
            t => new Vector2(0.030f - 0.004f * t, 0.036f - 0.010f * t), 14);
        mesh.Paint = new Paint(0xC4C8CC, 0.3f, 0.9f);
        mesh.Rod(BikeDrawing.FrontAxle + Vector3.UnitX * HalfWidth, BikeDrawing.FrontAxle + Vector3.UnitX * (HalfWidth + 0.036f), 0.014f, 10);
        mesh.MirrorAcrossX(leg);

        var guard = piece.Painted.Count;
        if (look.Build.IsForRoads()) piece.Painted.Arc(BikeDrawing.FrontAxle, 0.338f, 0.062f, -72, 38);
        else piece.Painted.Sheet((u, v) =>
        {
            var (sin, cos) = MathF.SinCos((u - 0.5f) * 3.3f);
            var radius = 0.037f + 0.004f * MathF.Sin(v * MathF.PI);
            return On(0.35f * v - 0.035f, HalfWidth + sin * radius, cos * radius + 0.002f);
        }, 10, 12, 0.004f, 50);
        if (!look.Build.IsForRoads()) piece.Painted.MirrorAcrossX(guard);
        LiveryMap.Wear(piece.Painted, guard);

        var caliper = BikeDrawing.FrontAxle + new Vector3(0.058f, 0.075f, -0.098f);
        mesh.Paint = new Paint(0x30353E, 0.4f, 0.6f);
        mesh.Box(new(0.035f, 0.10f, 0.05f), 0.010f, Poses.At(caliper, new(-38, 0, 0)));
        mesh.Paint = new Paint(look.Accent, 0.35f, 0.3f);
        mesh.Box(new(0.006f, 0.05f, 0.018f), 0.002f, Poses.At(caliper + new Vector3(0.019f, 0, 0), new(-38, 0, 0)));
    }

    public static void Upper(BikePiece piece, BikeLook look)
    {
        var mesh = piece.Plain;
        var leg = mesh.Count;
        mesh.Paint = new Paint(look.Anodised, 0.28f, 0.9f);
        mesh.Tube([On(0.34f, HalfWidth), On(0.36f, HalfWidth), On(0.385f, HalfWidth), On(0.60f, HalfWidth), On(0.865f, HalfWidth)],
            t => new Vector2(t < 0.2f ? 0.034f : 0.0295f), 20);
        mesh.Paint = new Paint(0x24262B, 0.45f, 0.2f);
        mesh.Rod(On(0.325f, HalfWidth), On(0.345f, HalfWidth), 0.032f, 18);
        mesh.Paint = new Paint(look.Accent, 0.3f, 0.5f);
        mesh.Rod(On(0.865f, HalfWidth), On(0.88f, HalfWidth), 0.022f, 14);
        mesh.Bolt(On(0.88f, HalfWidth), BikeDrawing.ForkUp, 0.009f);
        mesh.MirrorAcrossX(leg);

        Clamp(mesh, 0.565f, 0.034f);
        Clamp(mesh, 0.835f, 0.026f);
        mesh.Paint = new Paint(0xC4C8CC, 0.35f, 0.9f);
        mesh.Rod(On(0.55f, 0, -0.04f), On(0.86f, 0, -0.04f), 0.016f, 12);

        if (look.HasLamp || look.Build.IsForRoads()) Lamp(mesh, look);
        else if (look.HasNumberPlate) NumberPlate(piece);
        if (!look.Build.IsForRoads()) Mudguard(piece);
    }

    static void Lamp(MeshBuilder mesh, BikeLook look)
    {
        var center = On(0.70f, 0, 0.115f);
        var pose = Poses.Along(center, new Vector3(0, -0.04f, 1), Vector3.UnitX);
        mesh.Paint = new Paint(look.Dark, 0.25f, 0.2f);
        mesh.Lathe([new(0, -0.085f), new(0.040f, -0.078f), new(0.070f, -0.045f), new(0.086f, 0), new(0.088f, 0.022f)], pose, 28, 60);
        mesh.Paint = new Paint(0xE4E7EA, 0.12f, 0.95f);
        mesh.Lathe([new(0.086f, 0.016f), new(0.095f, 0.022f), new(0.095f, 0.034f), new(0.084f, 0.040f)], pose, 28, 40);
        mesh.Paint = new Paint(0xFFF3D0, 0.08f, 0, 0.35f);
        mesh.Lathe([new(0.085f, 0.034f), new(0.060f, 0.046f), new(0.030f, 0.053f), new(0, 0.055f)], pose, 28, 70);

        var arm = mesh.Count;
        mesh.Paint = new Paint(0x24262B, 0.45f, 0.4f);
        mesh.Rod(center + new Vector3(0.080f, 0, 0), On(0.70f, HalfWidth), 0.009f, 8);
        mesh.MirrorAcrossX(arm);
    }

    static void Clamp(MeshBuilder mesh, float up, float thickness)
    {
        var outline = Outlines.Rounded(
        [
            new(-0.135f, -0.038f), new(-0.05f, -0.062f), new(0.05f, -0.062f), new(0.135f, -0.038f),
            new(0.135f, 0.036f), new(0.05f, 0.022f), new(-0.05f, 0.022f), new(-0.135f, 0.036f),
        ], 0.03f, mesh.Segments(4, 1));
        mesh.Paint = new Paint(0x2E333C, 0.38f, 0.75f);
        mesh.Extrude(outline, thickness, 0.005f, Poses.FromAxes(On(up), Vector3.UnitX, BikeDrawing.ForkForward, BikeDrawing.ForkUp));
    }

    static void Mudguard(BikePiece piece)
    {
        var mark = piece.Painted.Count;
        piece.Painted.Sheet((u, v) =>
        {
            var across = (u - 0.5f) * 2;
            var tip = RoundTip(v, 0.80f);
            var width = 0.068f * (0.72f + 0.48f * MathF.Sin(MathF.Min(1, v * 1.05f + 0.12f) * 2.75f)) * MathF.Max(0.14f, RoundTip(v, 0.86f));
            var droop = 0.030f * across * across + MathF.Max(0, MathF.Abs(across) - 0.55f) * (0.10f - 0.05f * v);
            var ridge = 0.010f * MathF.Exp(-across * across * 22) * MathF.Min(1, v * 5);
            var height = 0.785f + 0.062f * MathF.Sin(v * 2.5f + 0.25f) - 0.045f * v * v;
            return new Vector3(across * width, height + (ridge - droop) * tip - (1 - tip) * 0.012f, 0.385f + 0.625f * v);
        }, 16, 26, 0.005f, 50);
        LiveryMap.Wear(piece.Painted, mark);

        piece.Plain.Paint = new Paint(0xC4C8CC, 0.35f, 0.9f);
        var bolt = piece.Plain.Count;
        piece.Plain.Bolt(new(0.035f, 0.829f, 0.56f), Vector3.UnitY, 0.006f);
        piece.Plain.MirrorAcrossX(bolt);
    }

    /// <summary>1 up to a share of the length, then down to 0 in a quarter circle.</summary>
    public static float RoundTip(float v, float from) =>
        v <= from ? 1 : MathF.Sqrt(MathF.Max(0, 1 - (v - from) * (v - from) / ((1 - from) * (1 - from))));

    static void NumberPlate(BikePiece piece)
    {
        var center = On(0.80f, 0, 0.105f);
        var up = Vector3.Normalize(new Vector3(0, 0.93f, -0.36f));
        var forward = Vector3.Normalize(new Vector3(0, 0.36f, 0.93f));
        var area = LiveryMap.NumberPlate;
        piece.Painted.Sheet((u, v) =>
        {
            float a = (u - 0.5f) * 2, b = (v - 0.5f) * 2;
            var width = 0.112f * (1 - (b > 0 ? 0.10f : 0.38f) * b * b);
            return center + Vector3.UnitX * (a * width) + up * (b * 0.125f * (1 - 0.10f * a * a)) - forward * (0.050f * a * a + 0.010f * b * b);
        }, 12, 12, 0.005f, 50, new Vector4(area.X + area.Z, area.Y + area.W, -area.Z, -area.W));
    }
}
