/*
 * Adds one ornament to the mesh of a helmet, chosen by the look's crest. Each builder appends to
 * the mesh it is given and sets the paint before the shapes that wear it. Builders for paired
 * ornaments note mesh.Count, build the side with positive X and mirror from that mark, so earlier
 * parts of the helmet are not doubled. Shapes that cross the middle must therefore be added before
 * the mark or after the mirroring. Feather serves both Sprig and Tufts.
 */
namespace Brackenride;

/// <summary>Builds what stands on top of a helmet. Places are those of <see cref="HelmetModel"/>: metres from the middle of the head.</summary>
static class CrestModel
{
    static readonly Paint _ink = new(0x15161A, 0.2f);

    /// <summary>
    /// A crest without a case adds nothing and leaves the mesh as it was.
    /// </summary>
    public static void Add(MeshBuilder mesh, HelmetLook look)
    {
        switch (look.Crest)
        {
            case HelmetCrest.FrogEyes: FrogEyes(mesh, look); break;
            case HelmetCrest.Plume: Plume(mesh, look); break;
            case HelmetCrest.Sprig: Sprig(mesh, look); break;
            case HelmetCrest.Tufts: Tufts(mesh, look); break;
            case HelmetCrest.Lantern: Lantern(mesh, look); break;
            case HelmetCrest.Bow: Bow(mesh, look); break;
            case HelmetCrest.Tail: Tail(mesh, look); break;
            case HelmetCrest.Beacon: Beacon(mesh, look); break;
            case HelmetCrest.Horn: Horn(mesh, look); break;
            case HelmetCrest.Beams: Beams(mesh, look); break;
        }
    }

    /// <summary>
    /// Three balls per eye, told apart by small shifts. The white sits further forward than the lid
    /// and stands 9 mm out in front of it, while the lid covers it behind; the pupil stands 3 mm
    /// beyond the white.
    /// </summary>
    static void FrogEyes(MeshBuilder mesh, HelmetLook look)
    {
        var mark = mesh.Count;
        Vector3 eye = new(0.068f, 0.140f, 0.045f);
        mesh.Paint = new Paint(look.Main, 0.25f);
        mesh.Sphere(eye - new Vector3(0, 0.008f, 0.010f), new Vector3(0.046f, 0.045f, 0.044f), 20, 14);
        mesh.Paint = new Paint(0xFFF8DC, 0.12f);
        mesh.Sphere(eye + new Vector3(0, 0.001f, 0.006f), new Vector3(0.037f), 20, 14);
        mesh.Paint = _ink;
        mesh.Sphere(eye + new Vector3(0.004f, 0.004f, 0.032f), new Vector3(0.020f, 0.013f, 0.014f), 14, 10);
        mesh.MirrorAcrossX(mark);
    }

    static void Plume(MeshBuilder mesh, HelmetLook look)
    {
        var mark = mesh.Count;
        mesh.Paint = new Paint(look.Accent, 0.9f);
        var path = Paths.Through([new(0, 0.140f, 0.055f), new(0, 0.205f, 0.040f), new(0, 0.235f, -0.040f),
            new(0, 0.200f, -0.150f), new(0, 0.095f, -0.225f), new(0, -0.010f, -0.235f)], mesh.Segments(7, 3));
        // The second half width swells from 12 mm to 52 mm about two fifths along. Min holds the
        // sine at its end from t = 0.83 on, where it would otherwise turn negative and pinch the
        // tube. The last factor ripples the edge by a tenth.
        mesh.Tube(path,
            static t => new Vector2(0.016f + 0.012f * MathF.Sin(t * MathF.PI), 0.012f + 0.040f * MathF.Sin(MathF.Min(1, t * 1.2f) * MathF.PI))
                * (1 + 0.10f * MathF.Sin(t * 70)), 12, rounded: true);
        var color = Colors.Rgb(look.Accent);
        // Mottles the feathers from the mark on, leaving the helmet alone. The socket is added
        // afterwards so that it keeps its own colour.
        mesh.Tint(mark, p => color * (1 + 0.45f * Noise.Fractal(p.Y * 60 + 3, p.Z * 60, 2, seed: 9)));
        mesh.Paint = new Paint(0xD9A94B, 0.2f, 0.9f);
        mesh.Lathe([new(0.024f, 0), new(0.022f, 0.012f), new(0.014f, 0.030f), new(0, 0.034f)], Poses.At(new(0, 0.138f, 0.050f)), 16);
    }

    /// <summary>
    /// Three feathers fanned from the back of the crown. The middle one is 0.115 long and light;
    /// the outer ones are 0.095 long, lean aside and tilt further back.
    /// </summary>
    static void Sprig(MeshBuilder mesh, HelmetLook look)
    {
        for (var i = -1; i <= 1; i++)
            Feather(mesh, new(i * 0.020f, 0.128f, -0.070f), new Vector3(i * 0.34f, 1, -0.75f - 0.12f * MathF.Abs(i)),
                0.115f - 0.020f * MathF.Abs(i), 0.019f, i == 0 ? look.Light : look.Accent);
    }

    /// <summary>
    /// Four feathers on each side, every next one further back, lower and shorter, from 0.110 down
    /// to 0.065.
    /// </summary>
    static void Tufts(MeshBuilder mesh, HelmetLook look)
    {
        var mark = mesh.Count;
        for (var i = 0; i < 4; i++)
            Feather(mesh, new(0.078f + 0.006f * i, 0.106f - 0.008f * i, 0.030f - 0.026f * i), new Vector3(0.42f + 0.10f * i, 1, -0.16f - 0.22f * i),
                0.110f - 0.015f * i, 0.021f, i % 2 == 0 ? look.Dark : look.Light);
        mesh.MirrorAcrossX(mark);
    }

    /// <summary>A flat leaf with a quill, bent a little backwards.</summary>
    static void Feather(MeshBuilder mesh, Vector3 foot, Vector3 way, float length, float halfWidth, int color)
    {
        // Made a unit vector so that length is in metres whatever the caller passes.
        way = Vector3.Normalize(way);
        // The way must not run along Z, or this product is zero and has no direction. For a way
        // straight up, aside is +X and bend is +Z.
        var aside = Vector3.Normalize(Vector3.Cross(way, Vector3.UnitZ));
        var bend = Vector3.Cross(aside, way);
        mesh.Paint = new Paint(color, 0.85f);
        mesh.Sheet((u, v) =>
        {
            // Runs from -1 to 1 across the leaf. The width starts at about a third, is full near v
            // = 0.43 and keeps about a tenth at the tip, where Min stops the sine from going
            // further.
            var across = (u - 0.5f) * 2;
            return foot + way * (length * v) + bend * (0.020f * v * v - 0.006f * across * across)
                + aside * (across * halfWidth * MathF.Sin(MathF.Min(1, v * 0.92f + 0.12f) * MathF.PI * 0.97f));
        }, 6, 10, 0.004f, 60);
        mesh.Paint = new Paint(color, 0.6f).Shaded(0.7f);
        mesh.Rod(foot - way * 0.006f, foot + way * (length * 0.7f), 0.0028f, 6);
    }

    static void Lantern(MeshBuilder mesh, HelmetLook look)
    {
        // Base, glass and roof share this foot. Their profiles overlap slightly in height, 0.036
        // to 0.037 and 0.086 to 0.089, so no gap shows between them.
        var foot = Poses.At(new(0, 0.138f, -0.005f));
        mesh.Paint = new Paint(look.Light, 0.4f);
        mesh.Lathe([new(0.066f, 0), new(0.058f, 0.020f), new(0.056f, 0.026f), new(0.066f, 0.028f), new(0.066f, 0.036f), new(0, 0.037f)], foot, 28);
        mesh.Paint = new Paint(look.LensFoot, 0.08f, 0, 0.9f);
        mesh.Lathe([new(0.036f, 0.036f), new(0.038f, 0.060f), new(0.036f, 0.088f), new(0, 0.089f)], foot, 24, 60);
        mesh.Paint = new Paint(look.Dark, 0.4f, 0.3f);
        for (var i = 0; i < 6; i++)
        {
            // The rods are given in helmet places and not through foot: 0.174 is 0.138 + 0.036,
            // and -0.005 repeats its shift. Move them along with the foot. The inner six stand at
            // 0.042, just outside the glass, and the outer six form a low rail.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 6);
            mesh.Rod(new(sin * 0.042f, 0.174f, cos * 0.042f - 0.005f), new(sin * 0.042f, 0.228f, cos * 0.042f - 0.005f), 0.0032f, 6);
            mesh.Rod(new(sin * 0.062f, 0.174f, cos * 0.062f - 0.005f), new(sin * 0.062f, 0.192f, cos * 0.062f - 0.005f), 0.0022f, 5);
        }
        mesh.Paint = new Paint(look.Main, 0.25f);
        mesh.Lathe([new(0.050f, 0.086f), new(0.052f, 0.092f), new(0.036f, 0.112f), new(0.012f, 0.122f), new(0.009f, 0.136f), new(0, 0.140f)], foot, 28, 30);
    }

    static void Bow(MeshBuilder mesh, HelmetLook look)
    {
        var mark = mesh.Count;
        var cloth = new Paint(look.Accent, 0.5f);
        mesh.Paint = cloth;
        // One loop is a cushion that narrows towards the knot.
        mesh.Tube([new(0.008f, 0.165f, -0.030f), new(0.035f, 0.182f, -0.030f), new(0.075f, 0.196f, -0.032f), new(0.098f, 0.186f, -0.034f)],
            static t => new Vector2(0.014f + 0.012f * MathF.Sin(t * 2.6f), 0.014f + 0.032f * MathF.Sin(MathF.Min(1, t * 1.1f) * 2.7f)),
            14, rounded: true, up: Vector3.UnitZ);
        // The loose end of the ribbon, falling outwards, down and back from the knot with a slight
        // wave.
        mesh.Sheet((u, v) => new(0.006f + 0.048f * v + (u - 0.5f) * 0.030f, 0.160f - 0.046f * v + 0.006f * MathF.Sin(v * 6), -0.046f - 0.062f * v),
            3, 6, 0.004f, 60);
        mesh.MirrorAcrossX(mark);
        mesh.Paint = cloth.Shaded(0.85f);
        // The knot lies across the middle, so it comes after the mirroring and exists once.
        mesh.Sphere(new(0, 0.168f, -0.030f), new Vector3(0.018f, 0.021f, 0.024f), 14, 10);
    }

    static void Tail(MeshBuilder mesh, HelmetLook look)
    {
        for (var i = 0; i < 6; i++)
        {
            // Over the crown from the brow to the neck, taller and taller.
            var (sin, cos) = MathF.SinCos(0.55f - i * 0.36f);
            var foot = new Vector3(0, 0.140f * cos, 0.140f * sin);
            var height = 0.045f + 0.014f * i;
            var mark = mesh.Count;
            mesh.Paint = new Paint(look.Light, 0.3f, 0, 0.35f);
            mesh.Sheet((u, v) =>
            {
                var width = 0.030f * (1 - v) * (1 + 0.4f * MathF.Sin(v * 5));
                // Out from the head by the height, then swept back with the square of v, so the
                // root stands upright and the tip trails. Later spines sweep further.
                return foot + new Vector3(0, cos, sin) * (height * v) + new Vector3(0, sin * -0.2f, -1) * (0.075f * v * v + 0.010f * i * v)
                    + new Vector3(0, -sin, cos) * ((u - 0.5f) * 2 * width);
            }, 4, 8, 0.012f, 60);
            Vector3 hot = Colors.Rgb(look.Light), cool = Colors.Rgb(look.LensFoot);
            // Measured from this spine's own foot, hence the mark inside the loop. The first
            // spine, 0.045 tall, would be wholly cool at 0.072 from its foot.
            mesh.Tint(mark, p => Vector3.Lerp(hot, cool, Math.Clamp(Vector3.Distance(p, foot) / (height * 1.6f), 0, 1)));
        }
    }

    static void Beacon(MeshBuilder mesh, HelmetLook look)
    {
        var foot = Poses.At(new(0, 0.142f, -0.010f));
        mesh.Paint = _ink;
        mesh.Lathe([new(0.048f, 0), new(0.046f, 0.014f), new(0, 0.016f)], foot, 24);
        mesh.Paint = new Paint(look.Accent, 0.08f, 0, 0.8f);
        mesh.Lathe([new(0.036f, 0.014f), new(0.036f, 0.040f), new(0.028f, 0.056f), new(0.012f, 0.064f), new(0, 0.065f)], foot, 24, 70);

        // Taken after the lamp, which sits in the middle and must not be mirrored.
        var mark = mesh.Count;
        // Turns the profile to point out along X, so its heights become distances from the side of
        // the head; the rim's -0.010 reaches inwards.
        var ear = Poses.Along(new(0.132f, -0.012f, -0.012f), Vector3.UnitX, Vector3.UnitY);
        mesh.Paint = new Paint(look.Accent, 0.3f);
        mesh.Lathe([new(0.048f, 0), new(0.050f, 0.016f), new(0.042f, 0.030f), new(0.016f, 0.036f), new(0, 0.036f)], ear, 24, 50);
        mesh.Paint = _ink;
        mesh.Lathe([new(0.052f, -0.010f), new(0.054f, 0.004f), new(0.046f, 0.006f)], ear, 24, 50);
        mesh.MirrorAcrossX(mark);
        // The band already runs from ear to ear, so it follows the mirroring. It wears the ink set
        // for the rims.
        mesh.Tube(Paths.Through([new(0.150f, 0.030f, -0.014f), new(0.128f, 0.106f, -0.016f), new(0.066f, 0.150f, -0.018f), new(0, 0.160f, -0.018f),
            new(-0.066f, 0.150f, -0.018f), new(-0.128f, 0.106f, -0.016f), new(-0.150f, 0.030f, -0.014f)], mesh.Segments(5, 2)), 0.0055f, 8);
    }

    static void Horn(MeshBuilder mesh, HelmetLook look)
    {
        mesh.Paint = new Paint(look.Main, 0.14f, 0.75f);
        // Tapers from a radius of 0.030 to 0.011, the radius at which the prongs begin. They start
        // a little below its tip, so that the fork grows out of the horn.
        mesh.Tube(Paths.Through([new(0, 0.080f, 0.125f), new(0, 0.130f, 0.195f), new(0, 0.205f, 0.235f), new(0, 0.280f, 0.225f)], mesh.Segments(7, 3)),
            static t => new Vector2(0.030f - 0.019f * t), 16, rounded: true);
        // The horn itself is behind this mark. One prong and one feeler with its knob follow, and
        // the mirroring makes the other pair.
        var mark = mesh.Count;
        mesh.Tube([new(0, 0.268f, 0.227f), new(0.020f, 0.300f, 0.225f), new(0.034f, 0.322f, 0.236f)],
            static t => new Vector2(0.011f - 0.007f * t), 12, rounded: true);
        // Feelers.
        mesh.Paint = new Paint(look.Accent, 0.2f, 0.6f);
        mesh.Tube(Paths.Through([new(0.070f, 0.090f, 0.105f), new(0.130f, 0.140f, 0.165f), new(0.195f, 0.150f, 0.150f)], mesh.Segments(6, 2)),
            0.0055f, 8, rounded: true);
        mesh.Sphere(new(0.198f, 0.150f, 0.149f), new Vector3(0.015f, 0.011f, 0.011f), 12, 8);
        mesh.MirrorAcrossX(mark);
    }

    static void Beams(MeshBuilder mesh, HelmetLook look)
    {
        const int count = 13;
        for (var i = 0; i < count; i++)
        {
            // Spreads the rays evenly from -1.95 to 1.95 radians about the upright. The float in
            // count - 1f matters: whole-number division would give 0 for all but the last ray.
            var (sin, cos) = MathF.SinCos((i / (count - 1f) - 0.5f) * 3.9f);
            // With 13 rays the upright one, i = 6, and both outermost are long, so the crown is
            // the same on either side without mirroring. Another count should keep that in mind.
            var isLong = i % 2 == 0;
            var foot = new Vector3(sin * 0.120f, cos * 0.125f, -0.035f);
            var way = Vector3.Normalize(new Vector3(sin, cos, -0.18f));
            mesh.Paint = new Paint(isLong ? look.Light : look.Accent, 0.2f, 0.4f, 0.25f);
            mesh.Tube([foot, foot + way * 0.045f, foot + way * (isLong ? 0.125f : 0.085f)],
                static t => new Vector2(t < 0.5f ? 0.014f : 0.0015f, t < 0.5f ? 0.008f : 0.0015f), 8, rounded: false);
        }
    }
}
