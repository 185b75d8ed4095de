/*
 * Builds a whole helmet in its constructor, as two meshes: Painted holds the shell with texture
 * coordinates for the painted design, Plain everything that takes its colour directly. The table
 * of shell rows is the common reference: On turns an angle and a height into a point on that
 * surface, and the shell, strap, peak and vents are placed with it. All parts are made in unscaled
 * units about the middle of the head, and both meshes are scaled once at the end.
 */
namespace Brackenride;

/// <summary>Builds a helmet about the middle of the head: a shell with a face opening, peak, goggles and strap.</summary>
sealed class HelmetModel
{
    const float Size = 1.07f;

    /// <summary>Height, half width, reach to the front and to the back, from the neck up.</summary>
    static readonly Vector4[] _shell =
    [
        new(-0.134f, 0.086f, 0.112f, 0.078f), new(-0.141f, 0.098f, 0.146f, 0.090f), new(-0.128f, 0.109f, 0.174f, 0.103f), new(-0.100f, 0.116f, 0.187f, 0.116f),
        new(-0.068f, 0.121f, 0.183f, 0.127f), new(-0.050f, 0.124f, 0.170f, 0.133f), new(0, 0.129f, 0.156f, 0.141f), new(0.055f, 0.131f, 0.151f, 0.143f),
        new(0.080f, 0.127f, 0.147f, 0.139f), new(0.105f, 0.114f, 0.131f, 0.126f), new(0.127f, 0.090f, 0.104f, 0.101f),
        new(0.143f, 0.052f, 0.061f, 0.060f), new(0.1485f, 0.018f, 0.022f, 0.021f),
    ];

    /// <summary>
    /// Heights of the rings. The close pairs -0.050 and -0.0465, and 0.0505 and 0.055, lie on
    /// either side of the face opening's edges, so the surface turns inwards sharply there.
    /// </summary>
    static readonly float[] _rows =
    [
        -0.128f, -0.114f, -0.100f, -0.084f, -0.068f, -0.058f, -0.050f, -0.0465f, -0.030f, -0.01f, 0.01f, 0.03f,
        0.0505f, 0.055f, 0.068f, 0.080f, 0.093f, 0.105f, 0.117f, 0.127f, 0.136f, 0.143f, 0.1485f,
    ];

    readonly HelmetLook _look;

    public HelmetModel(HelmetLook look, float detail)
    {
        // Set before any part is built, since the methods below read their colours from it.
        _look = look;
        Painted = new MeshBuilder { Detail = detail };
        Plain = new MeshBuilder { Detail = detail };
        Shell();
        if (look.HasGoggles) Goggles();
        else Grille();
        if (look.HasPeak) Peak();
        Vents();
        CrestModel.Add(Plain, look);
        // Scaling comes last because the heights and colour limits in the part methods are
        // compared with unscaled positions.
        var size = Matrix4x4.CreateScale(Size * RiderBuild.Scale);
        Painted.Move(0, size);
        Plain.Move(0, size);
    }

    /// <summary>The shell, whose u runs round the head with the face at 0.5, and v from top to bottom.</summary>
    public MeshBuilder Painted { get; }

    public MeshBuilder Plain { get; }

    /// <summary>A point on the shell: radians from the face to its right, height above the middle of the head, and metres off the shell.</summary>
    static Vector3 On(float angle, float height, float off = 0)
    {
        // Starts at 2 because the first two rows run downwards, under the rim; heights rise only
        // from row 1 on. For height 0.03 the loop stops at row 7, and share is 0.03 / 0.055 =
        // 0.55. Beyond the table the clamp keeps the end row's radii, while the height stays as
        // asked.
        var row = 2;
        while (row < _shell.Length - 1 && _shell[row].X < height) row++;
        var share = Math.Clamp((height - _shell[row - 1].X) / (_shell[row].X - _shell[row - 1].X), 0, 1);
        return On(angle, Vector4.Lerp(_shell[row - 1], _shell[row], share) with { X = height }, off);
    }

    static Vector3 On(float angle, Vector4 row, float off)
    {
        var (sin, cos) = MathF.SinCos(angle);
        // Front and back have different reaches, but they meet without a step at the sides, where
        // cos is 0.
        return new Vector3((row.Y + off) * sin, row.X, ((cos > 0 ? row.Z : row.W) + off) * cos);
    }

    void Shell()
    {
        var points = Painted.Segments(72, 24);
        // The two rim rings are taken straight from the table, as a lookup by height can't reach
        // row 0.
        var rings = new List<Vector3[]> { Ring(a => On(a, _shell[0], 0)), Ring(a => On(a, _shell[1], 0)) };
        for (var i = 0; i < _rows.Length; i++)
        {
            var height = _rows[i];
            var isOpening = height is > -0.049f and < 0.052f;
            // Coarse meshes drop odd rows outside the opening, but keep the two that border it.
            // The comparison is exact, so these numbers must match those in _rows.
            if (!Painted.IsFine && i % 2 == 1 && !isOpening && height is not (-0.050f or 0.055f)) continue;
            rings.Add(Ring(angle =>
            {
                var at = On(angle, height);
                // The opening is a recess, not a hole: within 1.12 radians (64 degrees) of the
                // face, points are drawn in to 80% of the width and 66% of the depth.
                if (isOpening && MathF.Abs(angle) < 1.12f) return new Vector3(at.X * 0.80f, at.Y, at.Z * 0.66f);
                // A ridge round the chin bar.
                var ridge = !isOpening && MathF.Abs(angle) < 1.5f ? 1 + 0.024f * MathF.Exp(-(height + 0.085f) * (height + 0.085f) / 0.000256f) : 1;
                // The ridge is strongest at height -0.085, 2.4% outwards, and is down to about 1%
                // at -0.100.
                return new Vector3(at.X * ridge, at.Y, at.Z * ridge);
            }));
        }
        Painted.Loft(rings.ToArray(), 42);

        var corners = Painted.From(0);
        for (var i = 0; i < corners.Length; i += 3)
        {
            // The seam is at the back of the head: triangles there keep to one end of the texture.
            var isLeft = corners[i].Position.X + corners[i + 1].Position.X + corners[i + 2].Position.X < 0;
            for (var k = i; k < i + 3; k++)
            {
                var p = corners[k].Position;
                var round = MathF.Atan2(p.X, p.Z) / MathF.Tau;
                // Without this, a triangle across the seam with corners at 0.49 and -0.49 would
                // squeeze the whole texture into itself. If its middle is on the right, both
                // become 0.49, and u is 0.99.
                if (MathF.Abs(round) > 0.45f) round = MathF.CopySign(round, isLeft ? -1 : 1);
                // Height 0.16 gives v = 0 and -0.16 gives 1; HelmetPainter reverses this with the
                // same 0.32, so change both together.
                corners[k].Uv = new Vector2(0.5f + round, 0.5f - p.Y / 0.32f);
                var shell = On(MathF.Atan2(p.X, p.Z), p.Y);
                // Darkens the recess: its corners lie well inside the 90% limit, those still on
                // the shell don't.
                if (p.Y is > -0.05f and < 0.052f && new Vector2(p.X, p.Z).Length() < new Vector2(shell.X, shell.Z).Length() * 0.90f)
                    corners[k].Color = new Vector4(0.06f, 0.06f, 0.07f, 1);
            }
        }

        Vector3[] Ring(Func<float, Vector3> at)
        {
            var ring = new Vector3[points];
            // Brings angles into -π to π, so that the opening's test on the absolute angle works
            // on both sides: 300 degrees becomes -60.
            for (var i = 0; i < points; i++) ring[i] = at(MathF.IEEERemainder(i * MathF.Tau / points, MathF.Tau));
            return ring;
        }
    }

    void Goggles()
    {
        var lens = Plain.Count;
        Plain.Paint = new Paint(Vector3.One, 0.10f, 1);
        // The lens covers 3% to 97% of the opening's height and 0.93 radians to each side; the rim
        // goes slightly further and hides its edge.
        Plain.Sheet((u, v) => Lens((u - 0.5f) * 1.86f, Opening(u, v * 0.94f + 0.03f), 0.010f), 22, 8, 0.004f, 80);
        Plain.Project(lens, static _ => default); // as smooth as glass
        Vector3 top = Colors.Rgb(_look.LensTop), foot = Colors.Rgb(_look.LensFoot);
        Plain.Tint(lens, p => Vector3.Lerp(foot, top, Math.Clamp((p.Y + 0.045f) / 0.09f, 0, 1)));

        var steps = Plain.Segments(22, 8);
        var rim = new List<Vector3>();
        // Goes along the upper edge, returns along the lower one and repeats the first point,
        // which closes the loop.
        for (var i = 0; i <= steps; i++) rim.Add(Lens((i / (float)steps - 0.5f) * 1.92f, Opening(i / (float)steps, 1.02f), 0.012f));
        for (var i = steps; i >= 0; i--) rim.Add(Lens((i / (float)steps - 0.5f) * 1.92f, Opening(i / (float)steps, -0.02f), 0.012f));
        rim.Add(rim[0]);
        Plain.Paint = new Paint(_look.Light, 0.35f);
        Plain.Tube(rim.ToArray(), 0.0068f);

        var strap = Plain.Count;
        Plain.Paint = new Paint(_look.Dark, 0.8f);
        // Runs from 0.98 to 3.18 radians, just past π, so the strap and its mirror image overlap
        // at the back of the head.
        Plain.Sheet((u, v) => On(0.98f + u * 2.2f, (v - 0.5f) * 0.040f + u * 0.006f - 0.012f, 0.0045f), 24, 2, 0.004f, 60);
        Plain.Paint = new Paint(_look.Accent, 0.8f);
        Plain.Sheet((u, v) => On(0.98f + u * 2.2f, (v - 0.5f) * 0.010f + u * 0.006f - 0.012f, 0.0058f), 24, 1, 0.003f, 60);
        Plain.MirrorAcrossX(strap);

        static Vector3 Lens(float angle, float height, float off)
        {
            var (sin, cos) = MathF.SinCos(angle);
            // The cube keeps the middle of the lens round and pulls back its ends: the depth loses
            // 15% at 0.93 radians.
            var flat = MathF.Abs(angle) / 1.1f;
            return new Vector3(sin * (0.120f + off * 0.6f), height, cos * (0.150f + off) * (1 - 0.25f * flat * flat * flat) + 0.004f);
        }

        // The lower edge leaves room for the nose.
        static float Opening(float u, float v)
        {
            var e = MathF.Abs(u - 0.5f) * 2;
            // In the middle the lower edge is at -0.031; halfway to the side the nose term has
            // faded and it is at -0.041.
            float upper = 0.047f - 0.007f * e * e, lower = -0.044f + 0.012f * e * e + 0.013f * MathF.Exp(-e * e * 30);
            return lower + (upper - lower) * v;
        }
    }

    /// <summary>A plate with slits to look through, as knights had it.</summary>
    void Grille()
    {
        Plain.Paint = new Paint(_look.Main, 0.28f, 0.8f);
        // Reaches 1.15 radians to each side and from -0.058 to 0.060 in height, enough to cover
        // the recess.
        Plain.Sheet(static (u, v) => At((u - 0.5f) * 2.3f, -0.058f + 0.118f * v, 0.012f), 24, 6, 0.006f, 60);
        Plain.Paint = new Paint(0x0C0D10, 0.8f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            // The slits are dark sheets laid 0.0025 in front of the plate. On the left u is
            // reversed, so the angle still grows with u and the sheet faces the same way as on the
            // right.
            Plain.Sheet((u, v) => At(side * (0.10f + 0.62f * (side > 0 ? u : 1 - u)), 0.012f + 0.020f * v, 0.0145f), 10, 1, 0.002f, 60);
            for (var i = 0; i < 4; i++)
                Plain.Sheet((u, v) => At(side * (0.16f + 0.15f * i) + (u - 0.5f) * 0.05f, -0.045f + 0.038f * v, 0.0145f), 2, 2, 0.002f, 60);
        }
        Plain.Paint = new Paint(_look.Accent, 0.3f, 0.8f);
        for (var i = -3; i <= 3; i++) Plain.Sphere(At(i * 0.32f, 0.052f, 0.014f), new Vector3(0.006f), 8, 6);

        static Vector3 At(float angle, float height, float off)
        {
            var (sin, cos) = MathF.SinCos(angle);
            return new Vector3(sin * (0.130f + off), height, cos * (0.158f + off) + 0.020f * MathF.Max(0, cos * cos * cos));
        }
    }

    void Peak()
    {
        var mark = Plain.Count;
        Plain.Paint = new Paint(_look.Main, 0.35f);
        Plain.Sheet((u, v) =>
        {
            var across = (u - 0.5f) * 2;
            var onShell = On(across * 1.18f, 0.074f - 0.012f * across * across, 0.006f);
            var width = 0.098f * (1 - 0.16f * v) * (0.80f + 0.20f * MathF.Max(0.2f, OffRoadParts.RoundTip(v, 0.85f)));
            var free = new Vector3(across * width, 0.126f - 0.044f * across * across + 0.006f * v, 0.150f + 0.150f * v - 0.030f * across * across);
            // The peak follows the shell at its root and leaves it over the first 35% of its
            // length.
            return Vector3.Lerp(onShell, free, Noise.SmoothStep(0, 0.35f, v));
        }, 18, 16, 0.005f, 55);
        Vector3 main = Colors.Rgb(_look.Main), light = Colors.Rgb(_look.Light), accent = Colors.Rgb(_look.Accent);
        // The arms are tried in order. On the centre line the accent begins at z = 0.268 and the
        // light tip at 0.278; the square of x brings both borders back towards the sides.
        Plain.Tint(mark, p => (p.Z - 0.268f + 4.2f * p.X * p.X) switch { > 0.010f => light, > 0 => accent, _ => main });
    }

    void Vents()
    {
        if (!Plain.IsFine) return;
        var mark = Plain.Count;
        Plain.Paint = new Paint(0x202227, 0.4f);
        Plain.Sphere(On(1.32f, 0.066f, 0.004f), new Vector3(0.007f, 0.011f, 0.011f), 10, 6);
        Plain.Paint = new Paint(0x15171B, 0.6f);
        for (var i = 0; i < 3; i++)
            Plain.Box(new(0.026f, 0.0065f, 0.008f), 0.002f,
                Poses.Along(On(0.42f, i * -0.0125f - 0.082f, 0.002f), Vector3.UnitY, On(0.52f, -0.08f) - On(0.32f, -0.08f)));
        // Mirrored before the middle vent is added, which would otherwise be doubled.
        Plain.MirrorAcrossX(mark);
        Plain.Box(new(0.050f, 0.030f, 0.012f), 0.005f, Poses.At(On(0, -0.094f, -0.001f)));
    }
}
