/*
 * Supplies body parts that take a piece or a mesh and add to it, with lengths and rises that let
 * different builds share them. Livery reaches the parts in two ways: mudguards and fork guards are
 * drawn and then passed to LiveryMap.Wear from their mark, while the number plate gives its area
 * straight to the sheet. Both mudguards shape their ends with RoundTip, and fork guards and plate
 * are placed through ForkModel.On, so they follow the fork.
 */
namespace Brackenride;

/// <summary>What bikes for soft ground have in common: plastic that bends, and room for mud.</summary>
static class OffRoadParts
{
    /// <param name="foot">Metres that it begins higher than usual.</param>
    /// <param name="rise">Metres that its end is higher still.</param>
    public static void RearMudguard(BikePiece piece, float foot = 0, float length = 0.575f, float rise = 0)
    {
        var mark = piece.Painted.Count;
        piece.Painted.Sheet((u, v) =>
        {
            var across = (u - 0.5f) * 2;
            // Fades ridge and droop over the last fifth, so the end comes out flat. RoundTip is 1
            // up to v = 0.80, about 0.87 at 0.90 and 0 at 1.
            var tip = RoundTip(v, 0.80f);
            // Rounds the end off, but keeps at least 0.17 of the width: at v = 1 half the width is
            // 0.074 * 0.17, about 13 mm. Without that floor the sheet would shrink to a point.
            var width = (0.100f - 0.026f * v) * MathF.Max(0.17f, RoundTip(v, 0.86f));
            var droop = 0.026f * MathF.Abs(across * across * across) + MathF.Max(0, MathF.Abs(across) - 0.6f) * (0.17f * (1 - v) + 0.03f);
            var ridge = 0.008f * MathF.Exp(-across * across * 18);
            return new Vector3(across * width, 0.890f + foot + 0.060f * v + (0.050f + rise) * v * v + (ridge - droop) * tip, -0.44f - length * v);
        }, 16, 24, 0.006f, 50);
        LiveryMap.Wear(piece.Painted, mark, raise: 0.07f);
        piece.Plain.Paint = new Paint(0xFF3A24, 0.25f, 0, 0.25f);
        // The light sits 3 cm before the end. For the usual length that is v = 0.948, whose square
        // is about 0.9, hence the 0.9 on rise: it lifts the light as much as the sheet there.
        piece.Plain.Box(new(0.07f, 0.018f, 0.02f), 0.005f, Poses.At(new(0, 0.955f + foot + rise * 0.9f, -0.41f - length), new(-14, 0, 0)));
    }

    public static void FrontMudguard(BikePiece piece, float length = 0.625f, float rise = 0)
    {
        var mark = piece.Painted.Count;
        piece.Painted.Sheet((u, v) =>
        {
            var across = (u - 0.5f) * 2;
            var tip = RoundTip(v, 0.80f);
            // Half the width swells from about 0.060 at the rear to 0.082 near v = 0.43, then
            // narrows again. The inner Min stops the sine at 2.75, before it could fall to zero.
            var width = 0.068f * (0.72f + 0.48f * MathF.Sin(MathF.Min(1, v * 1.05f + 0.12f) * 2.75f)) * MathF.Max(0.14f, RoundTip(v, 0.86f));
            var droop = 0.030f * across * across + MathF.Max(0, MathF.Abs(across) - 0.55f) * (0.10f - 0.05f * v);
            // The ridge grows from nothing to its full 10 mm over the first fifth, so the rear
            // edge starts without a crest.
            var ridge = 0.010f * MathF.Exp(-across * across * 22) * MathF.Min(1, v * 5);
            var height = 0.785f + 0.062f * MathF.Sin(v * 2.5f + 0.25f) - (0.045f - rise) * v * v;
            return new Vector3(across * width, height + (ridge - droop) * tip - (1 - tip) * 0.012f, 0.385f + length * v);
        }, 16, 26, 0.005f, 50);
        LiveryMap.Wear(piece.Painted, mark);

        piece.Plain.Paint = new Paint(0xC4C8CC, 0.35f, 0.9f);
        var bolt = piece.Plain.Count;
        // Worked from the usual length: z 0.56 is v = 0.28, where the sheet at x 0.035 is about
        // 0.826 high, so the bolt rests on it.
        piece.Plain.Bolt(new(0.035f, 0.829f, 0.56f), Vector3.UnitY, 0.006f);
        piece.Plain.MirrorAcrossX(bolt);
    }

    /// <summary>They keep stones from the lower halves of the fork.</summary>
    public static void ForkGuards(BikePiece piece)
    {
        var mark = piece.Painted.Count;
        piece.Painted.Sheet((u, v) =>
        {
            // The angle covers 3.3 radians, a little over half a circle, centred on the fork's
            // front. The guard is therefore open at the back.
            var (sin, cos) = MathF.SinCos((u - 0.5f) * 3.3f);
            var radius = 0.037f + 0.004f * MathF.Sin(v * MathF.PI);
            // Runs from -0.035 to 0.315 along the fork and stops just short of the upper half,
            // which begins at 0.325.
            return ForkModel.On(0.35f * v - 0.035f, ForkModel.HalfWidth + sin * radius, cos * radius + 0.002f);
        }, 10, 12, 0.004f, 50);
        // Mirrored before Wear, so that the livery call reaches the guards of both legs.
        piece.Painted.MirrorAcrossX(mark);
        LiveryMap.Wear(piece.Painted, mark);
    }

    public static void NumberPlate(BikePiece piece, float size = 1)
    {
        var center = ForkModel.On(0.80f, 0, 0.105f);
        var up = Vector3.Normalize(new Vector3(0, 0.93f, -0.36f));
        var forward = Vector3.Normalize(new Vector3(0, 0.36f, 0.93f));
        var area = LiveryMap.NumberPlate;
        piece.Painted.Sheet((u, v) =>
        {
            float a = (u - 0.5f) * 2, b = (v - 0.5f) * 2;
            // The plate narrows more below than above: half the width is 0.112 in the middle,
            // 0.101 at the top and 0.069 at the bottom, for size 1.
            var width = 0.112f * size * (1 - (b > 0 ? 0.10f : 0.38f) * b * b);
            // Sides and edges bend back from the centre by up to 5 cm and 1 cm. This bend does not
            // grow with size. The area passed below starts at its far corner with negative sizes,
            // which turns the picture round both ways.
            return center + Vector3.UnitX * (a * width) + up * (b * 0.125f * size * (1 - 0.10f * a * a)) - forward * (0.050f * a * a + 0.010f * b * b);
        }, 12, 12, 0.005f, 50, new Vector4(area.X + area.Z, area.Y + area.W, -area.Z, -area.W));
    }

    public static void Radiators(MeshBuilder mesh)
    {
        var mark = mesh.Count;
        // These numbers match those of the radiators in BodyworkModel, as does the seat below; a
        // change here does not reach the other copy.
        Vector3 center = new(0.105f, 0.765f, 0.270f), lean = new(-20, 0, 0);
        mesh.Paint = new Paint(0x50565F, 0.6f, 0.5f);
        mesh.Box(new(0.085f, 0.21f, 0.030f), 0.006f, Poses.At(center, lean));
        mesh.Paint = new Paint(0x9A9FA6, 0.5f, 0.8f);
        var fins = mesh.Segments(11, 3);
        for (var i = 0; i < fins; i++)
        {
            // The factor up * 0.355 used below carries the top fin, at 0.09, about 32 mm forward
            // of the centre and the bottom one as far back.
            var up = (i / (fins - 1f) - 0.5f) * 0.18f;
            mesh.Box(new(0.078f, 0.004f, 0.036f), 0, Poses.At(center + new Vector3(0, up, up * 0.355f), lean));
        }
        mesh.MirrorAcrossX(mark);
    }

    /// <summary>Long and flat, so that its rider can move from the tank to the tail.</summary>
    public static void Seat(MeshBuilder mesh, BikeLook look)
    {
        var mark = mesh.Count;
        var cover = new Paint(look.Seat, 0.85f);
        mesh.Paint = cover;
        mesh.Hull(3.2f,
        [
            new(0.175f, 0.02f, 1.012f, 1), new(0.16f, 0.045f, 1.024f, 0.985f), new(0.10f, 0.060f, 1.022f, 0.955f),
            new(0, 0.066f, 0.995f, 0.90f), new(-0.15f, 0.072f, 0.965f, 0.868f),
            new(-0.32f, 0.086f, 0.958f, 0.866f), new(-0.50f, 0.096f, 0.972f, 0.880f), new(-0.63f, 0.092f, 0.985f, 0.905f),
            new(-0.685f, 0.075f, 0.975f, 0.92f), new(-0.70f, 0.05f, 0.955f, 0.935f),
        ]);
        // Only corners since the mark are touched, so brightening cannot spread to parts already
        // in the mesh.
        foreach (ref var corner in mesh.From(mark))
            if (corner.Normal.Y > 0.6f && corner.Position.Z < 0.05f) corner.Color = new Vector4(cover.Color * 1.4f, 1);

        // Taken after the cover, because mirroring the whole seat would lay a second one over the
        // first.
        var piping = mesh.Count;
        mesh.Paint = new Paint(look.Accent, 0.6f);
        mesh.Pipe([new(0.060f, 0.948f, 0.06f), new(0.069f, 0.912f, -0.04f), new(0.074f, 0.893f, -0.16f),
            new(0.087f, 0.892f, -0.32f), new(0.096f, 0.905f, -0.50f), new(0.090f, 0.930f, -0.64f)], 0.0048f, 6);
        mesh.MirrorAcrossX(piping);
    }

    /// <summary>1 up to a share of the length, then down to 0 in a quarter circle.</summary>
    public static float RoundTip(float v, float from) =>
        v <= from ? 1 : MathF.Sqrt(MathF.Max(0, 1 - (v - from) * (v - from) / ((1 - from) * (1 - from))));
}
