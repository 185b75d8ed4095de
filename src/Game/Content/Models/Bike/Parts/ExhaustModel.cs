/*
 * Offers one method for each style of exhaust, all drawn in plain metal. Most are a Header, which
 * leads from the cylinder's front to a given point, followed by a Silencer from there to the tip;
 * Low, Upswept and Pipes draw their own tubes instead. Places on a silencer are shares of the line
 * from start to end, and a share below 0 or above 1 lies beyond it. Styles with an outlet on both
 * sides note mesh.Count first and mirror everything after it.
 */
namespace Brackenride;

/// <summary>Builds exhausts: pipes that heat has coloured or chrome covers, and silencers of many kinds.</summary>
static class ExhaustModel
{
    public static readonly Vector3 LowEnd = new(0.178f, 0.325f, -0.98f);

    static readonly Vector3 _highStart = new(0.162f, 0.707f, -0.365f), _highEnd = new(0.170f, 0.768f, -0.765f);
    static readonly Vector3 _lowStart = new(0.165f, 0.262f, -0.28f);
    /// <summary>
    /// Ordered from the hottest part to the coolest. Header blends neighbours, and its factor of
    /// 2.999 depends on there being four.
    /// </summary>
    static readonly Vector3[] _heatColors = [Colors.Rgb(0x9A7A4A), Colors.Rgb(0xB98A54), Colors.Rgb(0x8A78B0), Colors.Rgb(0xC3C6CA)];
    static readonly Paint _chrome = new(0xDDDFE2, 0.14f, 0.95f), _soot = new(0x101114, 0.9f);

    /// <summary>A large silencer below the seat, with the bike's badge.</summary>
    public static void High(BikePiece piece)
    {
        // Ends 5 mm before _highStart. The silencer's cone starts at share -0.04, some 16 mm ahead
        // of that point, and so swallows the end of the pipe.
        Header(piece.Plain, new(0.138f, 0.645f, -0.12f), new(0.150f, 0.690f, -0.27f), new(0.160f, 0.706f, -0.36f));
        Silencer(piece.Plain, _highStart, _highEnd, new(0.046f, 0.054f));

        var area = LiveryMap.Silencer;
        // Wraps the badge round the outer side, between shares 0.36 and 0.72. The power 0.77 is 2
        // / 2.6 and matches the 2.6 that Silencer gives its tubes, so the sheet follows their
        // squarish section; 0.0474 against 0.046 keeps it just outside the metal. The area starts
        // at its far edge with a negative height, which turns the picture over along v.
        piece.Painted.Sheet((u, v) =>
        {
            var (sin, cos) = MathF.SinCos((v - 0.5f) * 0.9f);
            return Vector3.Lerp(_highStart, _highEnd, 0.72f - 0.36f * u) + Vector3.UnitX * (0.0474f * MathF.Pow(cos, 0.77f))
                + new Vector3(0, 0.98f, 0.18f) * (0.055f * sin);
        }, 8, 5, -0.002f, 60, new Vector4(area.X, area.Y + area.W, area.Z, -area.W));
    }

    /// <summary>Not much longer than a can of beans.</summary>
    public static void Short(MeshBuilder mesh, Vector3 start, Vector3 end)
    {
        // The header's last point is the silencer's start, so the two meet wherever the caller
        // puts it.
        Header(mesh, new(0.128f, 0.630f, -0.10f), new(0.122f, 0.672f, -0.20f), start);
        Silencer(mesh, start, end, new(0.040f, 0.046f));
    }

    /// <summary>One silencer on each side.</summary>
    public static void Twin(MeshBuilder mesh, Vector3 start, Vector3 end, BikeLook look)
    {
        var mark = mesh.Count;
        Header(mesh, new(0.138f, 0.645f, -0.12f), new(0.142f, 0.690f, -0.29f), start);
        Silencer(mesh, start, end, new(0.040f, 0.050f));
        mesh.Paint = new Paint(look.Anodised, 0.3f, 0.8f);
        // A coloured band round the can: both radii are 2.5 mm more than those passed to Silencer,
        // and must grow with them.
        mesh.Tube([Vector3.Lerp(start, end, 0.52f), Vector3.Lerp(start, end, 0.60f)], static _ => new Vector2(0.0425f, 0.0525f), 24, 2.6f);
        mesh.MirrorAcrossX(mark);
    }

    /// <summary>Bright metal from the engine to behind the wheel, as on the road.</summary>
    public static void Low(MeshBuilder mesh)
    {
        mesh.Paint = _chrome;
        mesh.Tube(Paths.Through(
        [
            new(0.01f, 0.665f, 0.150f), new(0.035f, 0.660f, 0.245f), new(0.085f, 0.560f, 0.310f), new(0.130f, 0.380f, 0.265f),
            new(0.150f, 0.272f, 0.130f), new(0.158f, 0.250f, -0.06f), _lowStart,
        ], mesh.Segments(8, 2)), static _ => new Vector2(0.0215f), 16);
        // Extra stations are needed because the radius depends on t: 0.024 at the front, 0.041
        // along the body, 0.033 at the end. With only the two ends, the wide body would be
        // missing.
        mesh.Tube([_lowStart, At(0.06f), At(0.16f), At(0.80f), At(0.97f), LowEnd], static t => new Vector2(t < 0.1f ? 0.024f : t < 0.9f ? 0.041f : 0.033f), 20);
        mesh.Paint = _soot;
        // A dark rod inside the tube makes the opening. It passes the end by 0.006 of the length,
        // about 4 mm, or the chrome would hide it.
        mesh.Rod(At(0.99f), At(1.006f), 0.022f, 14);

        static Vector3 At(float share) => Vector3.Lerp(_lowStart, LowEnd, share);
    }

    /// <summary>Runs up beside the seat, with a shield for the rider's leg.</summary>
    public static void Upswept(MeshBuilder mesh, Vector3 start, Vector3 end)
    {
        mesh.Paint = _chrome;
        mesh.Tube(Paths.Through([new(0.01f, 0.665f, 0.150f), new(0.045f, 0.640f, 0.235f), new(0.105f, 0.560f, 0.235f), new(0.138f, 0.515f, 0.10f),
            new(0.145f, 0.520f, -0.10f), start], mesh.Segments(8, 2)), static _ => new Vector2(0.0195f), 16);
        mesh.Tube([start, At(0.08f), At(0.16f), At(0.84f), At(0.95f), end], static t => new Vector2(t < 0.1f ? 0.022f : t < 0.9f ? 0.038f : 0.024f), 20);
        mesh.Paint = new Paint(0x24262B, 0.5f, 0.3f);
        // Five plates at shares 0.28 to 0.74 form the shield. The shift of 0.038 is the body's
        // radius, which puts them on its outer surface; a thicker body needs a larger shift.
        for (var i = 0; i < 5; i++)
            mesh.Box(new(0.008f, 0.030f, 0.052f), 0.003f, Poses.Along(At(0.28f + i * 0.115f) + Vector3.UnitX * 0.038f, Vector3.UnitY, Vector3.UnitX));
        mesh.Paint = _soot;
        mesh.Rod(At(0.985f), At(1.006f), 0.018f, 14);

        Vector3 At(float share) => Vector3.Lerp(start, end, share);
    }

    /// <summary>Two pipes, one above the other, that end as if cut with a sword.</summary>
    /// <param name="fishtail">Flat ends that spread.</param>
    public static void Pipes(MeshBuilder mesh, bool chrome, Vector3 end, float apart, bool fishtail = false)
    {
        for (var pipe = 0; pipe < 2; pipe++)
        {
            // Sets the pipes half the gap below and above the line: with apart at 0.10, pipe 0
            // lies at -0.05 and pipe 1 at +0.05.
            var up = Vector3.UnitY * (pipe * apart - apart / 2);
            var head = pipe == 0 ? new Vector3(0.060f, 0.690f, 0.200f) : new Vector3(0.060f, 0.690f, -0.140f);
            var bend = pipe == 0 ? new Vector3(0.150f, 0.520f, 0.270f) : new Vector3(0.150f, 0.560f, -0.030f);
            // The lower pipe goes 0.06 further back than the upper one, which gives the slanting
            // cut.
            var finish = end - Vector3.UnitZ * (pipe == 0 ? 0.06f : 0) + up;
            var low = new Vector3(0.168f, 0.290f, pipe == 0 ? 0.10f : -0.12f) + up;
            // The third point is pushed 12 mm outwards and 4 cm down from the straight line
            // between bend and low, so the curve swings wide before it levels out.
            var path = Paths.Through([head, bend, Vector3.Lerp(bend, low, 0.62f) + new Vector3(0.012f, -0.04f, 0.02f),
                low, Vector3.Lerp(low, finish, 0.5f), finish], mesh.Segments(8, 2));
            mesh.Paint = chrome ? _chrome : new Paint(0x2A2C31, 0.4f, 0.6f);
            // Over the last tenth a fishtail narrows from 0.030 to 0.020 sideways and grows from
            // 0.032 to 0.064 in height.
            mesh.Tube(path, t => fishtail && t > 0.90f
                ? new Vector2(0.030f - 0.10f * (t - 0.90f), 0.032f + 0.32f * (t - 0.90f))
                : new Vector2(t < 0.3f ? 0.024f : 0.032f), 18);
            mesh.Paint = _soot;
            // The dark mouth stands 2 mm out of the pipe. It is thinner for a fishtail, as 0.026
            // would break through sides only 0.020 from the centre.
            mesh.Rod(finish + Vector3.UnitZ * 0.01f, finish - Vector3.UnitZ * 0.002f, fishtail ? 0.018f : 0.026f, 14);
        }
    }

    /// <summary>Two short ends that look out below the tail.</summary>
    public static void UnderSeat(MeshBuilder mesh, Vector3 tip)
    {
        // Marks the start of header and silencer together, so that the mirror call makes the
        // second exhaust complete.
        var mark = mesh.Count;
        Header(mesh, new(0.125f, 0.660f, -0.14f), new(0.095f, 0.760f, -0.34f), new(0.060f, 0.840f, -0.52f));
        Silencer(mesh, new(0.055f, 0.842f, -0.52f), tip, new(0.038f, 0.038f));
        mesh.MirrorAcrossX(mark);
    }

    /// <summary>All that a fairing lets out.</summary>
    public static void Stub(MeshBuilder mesh, Vector3 tip) => Silencer(mesh, tip + new Vector3(-0.01f, 0.005f, 0.22f), tip, new(0.036f, 0.044f));

    /// <summary>From the cylinder round its front, and backwards through three more points.</summary>
    static void Header(MeshBuilder mesh, Vector3 a, Vector3 b, Vector3 c)
    {
        // Tint starts here, which keeps the heat colours off whatever the mesh already holds.
        var pipe = mesh.Count;
        mesh.Paint = new Paint(0xC9B49A, 0.28f, 0.95f);
        mesh.Tube(Paths.Through([new(0.01f, 0.665f, 0.150f), new(0.03f, 0.655f, 0.235f), new(0.085f, 0.590f, 0.270f),
            new(0.128f, 0.555f, 0.185f), new(0.136f, 0.585f, 0.04f), a, b, c], mesh.Segments(8, 2)),
            static t => new Vector2(0.0205f + 0.0035f * t), 16);
        mesh.Tint(pipe, static p =>
        {
            // Cooling follows z: 0 from z 0.25 forward, 2.999 from -0.30 back. At z -0.025 it is
            // about 1.5, an even mix of colours 1 and 2. Staying below 3 matters, since index + 1
            // would otherwise run past the last colour.
            var cooled = Noise.SmoothStep(0.25f, -0.30f, p.Z) * 2.999f;
            return Vector3.Lerp(_heatColors[(int)cooled], _heatColors[(int)cooled + 1], cooled % 1);
        });
    }

    static void Silencer(MeshBuilder mesh, Vector3 start, Vector3 end, Vector2 size)
    {
        var (thick, wall) = (size, new Vector2(0.0025f));
        // A cone that opens from 0.026, just wider than the header's final 0.024, to the full size
        // of the can.
        Can(0x9A9EA4, 0.38f, 20, [-0.04f, 0.04f, 0.10f], t => new Vector2(0.026f) + (thick - new Vector2(0.026f)) * t);
        Can(0xCFD2D6, 0.30f, 24, [0.10f, 0.3f, 0.6f, 0.88f], _ => thick);
        // Starts at 0.87, inside the body's end at 0.88, and tapers towards the outlet. It and the
        // two bands below are 2.5 mm larger than the body, so they lie over it.
        Can(0x24262B, 0.38f, 24, [0.87f, 0.93f, 1], t => thick + wall - new Vector2(0.014f, 0.018f) * t, metal: 0.3f);
        Can(0x30353E, 0.38f, 24, [0.112f, 0.128f], _ => thick + wall);
        Can(0x30353E, 0.38f, 24, [0.852f, 0.868f], _ => thick + wall);
        mesh.Paint = _soot;
        mesh.Rod(On(0.985f), On(1.015f), 0.020f, 14);

        Vector3 On(float share) => Vector3.Lerp(start, end, share);

        void Can(int color, float roughness, int sides, ReadOnlySpan<float> stations, Func<float, Vector2> radius, float metal = 0.9f)
        {
            var path = new Vector3[stations.Length];
            // Turns shares into points on the axis, so the same stations fit a silencer of any
            // length or slope.
            for (var i = 0; i < path.Length; i++) path[i] = On(stations[i]);
            mesh.Paint = new Paint(color, roughness, metal);
            mesh.Tube(path, radius, sides, 2.6f);
        }
    }
}
