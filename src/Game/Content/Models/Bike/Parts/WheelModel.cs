/*
 * Builds a whole wheel in its constructor, after which the four meshes are ready to be read. Look
 * and Coachwork give the wheel's measures; these become a few radii and widths that the part
 * methods share, so they have to be set before the first part is drawn. Solid takes what looks the
 * same at any speed, Sharp what is seen when the wheel is slow, Blurred and Haze what replaces it
 * when it is fast. Profiles for the lathe are pairs of distance from the axle and place along it,
 * while single pieces are placed with OnCircle.
 */
namespace Brackenride;

/// <summary>
/// Builds wheels about the origin, the axle along x. What turns too fast for the eye comes twice:
/// as knobs and spokes, and as the band and the haze that they blur into.
/// </summary>
sealed class WheelModel
{
    const float Radius = BikeDrawing.WheelRadius;

    /// <summary>Knobs sink into the ground a little.</summary>
    const float Sinking = 0.003f;
    /// <summary>
    /// Has to stay a multiple of four, since sides and leans repeat after four spokes and the
    /// pattern must close round the wheel.
    /// </summary>
    const int Spokes = 32;
    /// <summary>
    /// Lays the lathe's axis along x, so that a profile's second number becomes x.
    /// </summary>
    internal static readonly Matrix4x4 AboutAxle = Poses.Along(Vector3.Zero, Vector3.UnitX, Vector3.UnitY);

    readonly BikeLook _look;
    readonly bool _isFront;
    readonly WheelSpec _spec;
    /// <summary>
    /// The tread radius is where knobs stand, not where they end. The rim is a radius too, while
    /// the hub is half a width along the axle.
    /// </summary>
    readonly float _width, _section, _knobHeight, _treadRadius, _rim, _hub;

    public WheelModel(BikeLook look, bool isFront, float detail)
    {
        _look = look;
        _isFront = isFront;
        var coachwork = Coachwork.Of(look.Build);
        _spec = isFront ? coachwork.FrontWheel : coachwork.RearWheel;
        (_width, _section) = (_spec.Width, _spec.Wall);
        _knobHeight = _spec.Tyre switch { TyreKind.Knobbly => 0.016f, TyreKind.Trials => 0.011f, TyreKind.Road => 0.0035f, _ => 0 };
        // Puts the tops of the knobs at Radius + 0.003 whatever their height: with 0.016 the tread
        // lies at Radius - 0.013, with 0.0035 at Radius - 0.0005. A slick tyre has no knobs to
        // sink, so its tread is exactly at Radius.
        _treadRadius = Radius + MathF.Min(Sinking, _knobHeight) - _knobHeight;
        // A little outside the tyre's inner edge, which lies 0.86 of the wall below the tread, so
        // rim and tyre overlap.
        _rim = _treadRadius - _section * 0.80f;
        _hub = isFront ? 0.040f : 0.048f;
        // The four get the same detail, which is why the methods below can ask Solid.IsFine on
        // behalf of Sharp.
        Solid = new MeshBuilder { Detail = detail };
        Sharp = new MeshBuilder { Detail = detail };
        Blurred = new MeshBuilder { Detail = detail };
        Haze = new MeshBuilder { Detail = detail };

        Tyre();
        if (_spec.Tyre != TyreKind.Slick) Tread();
        SideWalls();
        Rim();
        Hub();
        if (_spec.Rim == RimKind.Wire) SpokeRing();
        else if (_spec.Rim == RimKind.Cast) CastSpokes();
        else Cover();
        BrakeDisc();
        if (!isFront && coachwork.HasChain) Sprocket();
        BlurredKnobs();
        // A disc has no spokes to blur, so its Haze stays empty.
        if (_spec.Rim != RimKind.Disc) SpokeHaze();
    }

    /// <summary>Tyre, rim, hub, brake disc: the same at any speed.</summary>
    public MeshBuilder Solid { get; }

    /// <summary>Knobs, spokes and the arms of brake disc and sprocket.</summary>
    public MeshBuilder Sharp { get; }

    /// <summary>The band of blurred knobs.</summary>
    public MeshBuilder Blurred { get; }

    /// <summary>The see-through disc of blurred spokes; its u runs from the hub to the rim.</summary>
    public MeshBuilder Haze { get; }

    /// <summary>A point of the tyre's outside: the angle goes from the middle of the tread to its shoulders.</summary>
    Vector2 Section(float angle, float beyond = 0) =>
        new(_treadRadius - _section / 2 + (_section / 2 + beyond) * MathF.Cos(angle), (_width * 0.47f + beyond) * MathF.Sin(angle));

    void Tyre()
    {
        var steps = Solid.Segments(18, 8);
        var profile = new Vector2[steps + 3];
        // The angle runs from -2.35 to 2.35 radians, about 135 degrees to each side, past the
        // shoulders and down the walls to 0.85 of the wall's height below the tread.
        for (var i = 0; i <= steps; i++) profile[i] = Section(4.7f * i / steps - 2.35f);
        // One more point in the middle, and then the first again, close the tyre on the side of
        // the rim.
        profile[^2] = new Vector2(_treadRadius - _section * 0.86f, 0);
        profile[^1] = profile[0];
        Solid.Paint = new Paint(0x2B2A2A, 0.92f);
        Solid.Lathe(profile, AboutAxle, 64, 50);
    }

    void Tread()
    {
        // The counts are even because two kinds of row alternate; with an odd one, two rows of the
        // same kind would meet where the circle closes.
        var rows = !Solid.IsFine ? 22 : _spec.Tyre switch { TyreKind.Trials => 64, TyreKind.Road => 32, _ => _isFront ? 46 : 44 };
        // Where there are fewer rows, or shallow ones, blocks are longer.
        var stretch = (Solid.IsFine ? 1 : 1.7f) * (_spec.Tyre switch { TyreKind.Trials => 0.78f, TyreKind.Road => 2.1f, _ => 1 });
        for (var i = 0; i < rows; i++)
        {
            var angle = i * MathF.Tau / rows;
            // Even rows have a block in the middle and two beside it, odd rows two near the middle
            // and two on the shoulders, so each row fills gaps of its neighbours.
            if (i % 2 == 0)
            {
                Knob(angle, 0, 0.024f * stretch, 0.30f, 1);
                Knob(angle + 0.014f, 0.62f, 0.026f * stretch, 0.22f, 0.95f);
                Knob(angle + 0.014f, -0.62f, 0.026f * stretch, 0.22f, 0.95f);
            }
            else
            {
                Knob(angle, 0.32f, 0.024f * stretch, 0.22f, 1);
                Knob(angle, -0.32f, 0.024f * stretch, 0.22f, 1);
                Knob(angle, 1.12f, 0.034f * stretch, 0.20f, 0.9f);
                Knob(angle, -1.12f, 0.034f * stretch, 0.20f, 0.9f);
            }
        }
    }

    /// <summary>Road tyres on wire spokes wear white, slick ones a line of colour.</summary>
    void SideWalls()
    {
        if (_spec.Tyre is not (TyreKind.Slick or TyreKind.Road)) return;
        var isWhitewall = _spec is { Tyre: TyreKind.Road, Rim: RimKind.Wire };
        // Angles on the section, in radians. The white band lies at about 93 to 120 degrees, on
        // the inner half of the wall; the coloured line is narrower and ends just before 90.
        var (from, to) = isWhitewall ? (1.62f, 2.10f) : (1.42f, 1.56f);
        const int steps = 6;
        var profile = new Vector2[steps + 1];
        // The edges dip 0.001 into the rubber and the rest stands 0.0012 above it, so the band
        // shows without flickering and has no open edge.
        for (var i = 0; i <= steps; i++) profile[i] = Section(from + (to - from) * i / steps, i is 0 or steps ? -0.001f : 0.0012f);
        var mark = Solid.Count;
        Solid.Paint = new Paint(isWhitewall ? _look.Light : _look.Accent, 0.85f);
        Solid.Lathe([.. profile, profile[0]], AboutAxle, 64, 60);
        Solid.MirrorAcrossX(mark);
    }

    /// <summary>A tapered block that stands on the tyre, its worn top lighter than its flanks.</summary>
    void Knob(float around, float onSection, float length, float width, float tone)
    {
        var (sin, cos) = MathF.SinCos(around);
        Vector3 outwards = new(0, cos, sin), along = new(0, -sin, cos);
        var at = Section(onSection);
        // Upright on the curved surface: on the middle of the tread this points away from the
        // axle, at 1.12 it leans 64 degrees to the side.
        var up = Vector3.Normalize(outwards * MathF.Cos(onSection) + Vector3.UnitX * MathF.Sin(onSection));
        var place = Poses.FromAxes(outwards * at.X + Vector3.UnitX * at.Y, Vector3.Cross(up, along), up, along);

        const float taper = 0.8f;
        float x = _width * width / 2, z = length / 2;
        // The foot starts 0.004 under the surface, so no gap opens where the tyre curves away
        // beneath the block. The missing underside is hidden there as well.
        Vector3 a = new(-x, -0.004f, -z), b = new(x, -0.004f, -z), c = new(x, -0.004f, z), d = new(-x, -0.004f, z);
        Vector3 e = new(-x * taper, _knobHeight, -z * taper), f = new(x * taper, _knobHeight, -z * taper),
            g = new(x * taper, _knobHeight, z * taper), h = new(-x * taper, _knobHeight, z * taper);

        var mark = Sharp.Count;
        Sharp.Paint = new Paint(0x57514A, 0.9f).Shaded(tone);
        Sharp.Quad(e, h, g, f);
        Sharp.Paint = new Paint(0x34322F, 0.9f).Shaded(tone);
        Sharp.Quad(a, e, f, b);
        Sharp.Quad(b, f, g, c);
        Sharp.Quad(c, g, h, d);
        Sharp.Quad(d, h, e, a);
        Sharp.Smooth(mark, 20);
        // The block is made about the origin and then put in place. The mark keeps the earlier
        // blocks, which are in place already, from moving again.
        Sharp.Move(mark, place);
    }

    void BlurredKnobs()
    {
        // The eye sees as much rubber as there is between the gaps: the band stays a little lower than the knobs.
        const int steps = 14;
        var profile = new Vector2[steps + 1];
        // The band reaches 1.35 radians to each side, beyond the outermost blocks at 1.12, and its
        // edges sink 0.002 into the tyre. Knobs of 0.016 give a band 0.0115 high.
        for (var i = 0; i <= steps; i++) profile[i] = Section(2.7f * i / steps - 1.35f, i is 0 or steps ? -0.002f : _knobHeight * 0.72f);
        Blurred.Paint = new Paint(0x413D39, 0.95f);
        Blurred.Lathe([.. profile, profile[0]], AboutAxle, 64, 60);
        Blurred.Tint(0, p =>
        {
            // Rows of knobs leave lighter tracks, the gaps between them darker ones.
            var across = MathF.Abs(p.X) / (_width * 0.47f);
            // Brightness swings between 1.24 and 0.76: lightest in the middle, darkest at 0.22 of
            // the half width, light again at 0.45, and so on outwards.
            return Colors.Rgb(0x45413C) * (1 + 0.24f * MathF.Cos(across * 14));
        });
    }

    void Rim()
    {
        // The profile is symmetric and ends on its first point, so the rim is a closed ring with
        // both its edges.
        var half = _width * 0.27f;
        Solid.Paint = new Paint(_look.Rims, 0.30f, 0.55f);
        Solid.Lathe(
        [
            new(_rim + 0.016f, -half), new(_rim + 0.020f, -half * 0.93f), new(_rim + 0.010f, -half * 0.82f), new(_rim - 0.004f, -half * 0.60f),
            new(_rim - 0.010f, -half * 0.2f), new(_rim - 0.010f, half * 0.2f), new(_rim - 0.004f, half * 0.60f), new(_rim + 0.010f, half * 0.82f),
            new(_rim + 0.020f, half * 0.93f), new(_rim + 0.016f, half), new(_rim + 0.008f, 0), new(_rim + 0.016f, -half),
        ], AboutAxle, 64, 40);

        Solid.Paint = new Paint(_look.Accent, 0.4f, 0.1f);
        // The rim has both sides already, so the mark is taken after it and the coloured line
        // alone is mirrored.
        var line = Solid.Count;
        Solid.Lathe(
        [
            new(_rim + 0.0045f, half * 0.78f), new(_rim + 0.0115f, half * 0.89f), new(_rim + 0.0105f, half * 0.94f),
            new(_rim + 0.0035f, half * 0.84f), new(_rim + 0.0045f, half * 0.78f),
        ], AboutAxle, 64, 60);
        Solid.MirrorAcrossX(line);
    }

    void Hub()
    {
        Solid.Paint = new Paint(_look.Anodised, 0.3f, 0.85f);
        // The flanges, 0.046 in radius and just inside each end, are where wire spokes begin.
        Solid.Lathe(
        [
            new(0, -_hub - 0.012f), new(0.020f, -_hub - 0.012f), new(0.022f, -_hub), new(0.044f, -_hub), new(0.046f, 0.006f - _hub), new(0.026f, 0.014f - _hub),
            new(0.022f, 0), new(0.026f, _hub - 0.014f), new(0.046f, _hub - 0.006f), new(0.044f, _hub),
            new(0.022f, _hub), new(0.020f, _hub + 0.012f), new(0, _hub + 0.012f),
        ], AboutAxle, 28);
    }

    void SpokeRing()
    {
        for (var i = 0; i < Spokes; i++)
        {
            var angle = (i + 0.5f) * MathF.Tau / Spokes;
            // Sides alternate with each spoke and leans with each pair: plus plus, minus plus,
            // plus minus, minus minus. So the spokes on one flange lean forwards and back in turn.
            var side = i % 2 == 0 ? 1 : -1;
            // Neighbours lean opposite ways and cross, as on laced wheels.
            var lean = i % 4 < 2 ? 0.62f : -0.62f;
            // The lean turns the inner end alone, by about 36 degrees. The outer ends stay evenly
            // spaced on the rim, close to its middle.
            var inner = OnCircle(0.042f, angle + lean, side * (_hub - 0.003f));
            var outer = OnCircle(_rim - 0.006f, angle, side * 0.006f);
            // Set anew for each spoke, because the fine version changes the paint for the thicker
            // piece at the rim.
            Sharp.Paint = new Paint(0xE8ECF0, 0.35f, 0.35f);
            if (Solid.IsFine)
            {
                Sharp.Rod(inner, outer, 0.0028f, 4);
                Sharp.Paint = new Paint(0xC4C8CC, 0.4f, 0.9f);
                Sharp.Rod(Vector3.Lerp(outer, inner, 0.07f), outer, 0.0045f, 5);
            }
            else Sharp.Loft([Triangle(inner), Triangle(outer)], caps: false);

            Vector3[] Triangle(Vector3 at) =>
                Outlines.Ring(at, Vector3.UnitX, Vector3.Cross(Vector3.UnitX, Vector3.Normalize(outer - inner)), 0.004f, 0.004f, 3);
        }
    }

    /// <summary>Five of them, each forked towards the rim.</summary>
    void CastSpokes()
    {
        const int count = 5;
        Sharp.Paint = new Paint(_look.Rims, 0.32f, 0.45f);
        for (var i = 0; i < count; i++)
        {
            var angle = i * MathF.Tau / count + 0.2f;
            // The fork lies 45 percent of the way from 0.038 to the rim: with a rim of 0.25 that
            // is a radius of 0.133. From there the branches part by 0.24 radians to either side.
            var fork = OnCircle(0.038f + (_rim - 0.038f) * 0.45f, angle, 0);
            Sharp.Tube([OnCircle(0.030f, angle, 0), fork], static t => new Vector2(0.021f - 0.005f * t, 0.024f - 0.006f * t), 10, 3);
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
                Sharp.Tube([fork, OnCircle(_rim - 0.004f, angle + side * 0.24f, 0)], static t => new Vector2(0.014f, 0.016f - 0.002f * t), 8, 3);
        }
    }

    /// <summary>Closed, but for a ring of holes.</summary>
    void Cover()
    {
        const int holes = 12;
        var half = _width * 0.24f;
        Solid.Paint = new Paint(_look.Frame, 0.22f, 0.35f);
        Solid.Lathe([new(0.030f, half + 0.010f), new(_rim * 0.45f, half + 0.008f), new(_rim - 0.012f, half - 0.004f),
            new(_rim - 0.012f, 0.004f - half), new(_rim * 0.45f, -half - 0.008f), new(0.030f, -half - 0.010f)], AboutAxle, 64, 50);
        Sharp.Paint = new Paint(0x0D0E11, 0.6f);
        for (var i = 0; i < holes; i++)
        {
            var angle = i * MathF.Tau / holes;
            // No hole is cut. Dark rods pass through the disc and stand out slightly on both
            // faces, so their ends look like holes.
            Sharp.Rod(OnCircle(_rim * 0.74f, angle, -half - 0.004f), OnCircle(_rim * 0.74f, angle, half + 0.004f), 0.013f, 12);
        }
    }

    void SpokeHaze()
    {
        const int segments = 32;
        Haze.Paint = new Paint(0x9DA2A9, 0.6f, 0.3f);
        foreach (var side in (ReadOnlySpan<float>)[1, -1])
            for (var i = 0; i < segments; i++)
            {
                float from = i * MathF.Tau / segments, to = (i + 1) * MathF.Tau / segments;
                // Each side is a shallow cone, wide at the hub's flange and 0.008 from the middle
                // at the rim, as the spokes run.
                Vector3 a = OnCircle(0.044f, from, side * _hub), b = OnCircle(_rim - 0.008f, from, side * 0.008f);
                Vector3 c = OnCircle(_rim - 0.008f, to, side * 0.008f), d = OnCircle(0.044f, to, side * _hub);
                // The other side lists its corners in reverse, so that it faces outwards too. The
                // texture coordinates are reversed with them, which keeps u at 0 on the hub and 1
                // at the rim.
                if (side > 0) Haze.Quad(a, b, c, d, new(0, 0), new(1, 0), new(1, 1), new(0, 1));
                else Haze.Quad(d, c, b, a, new(0, 1), new(1, 1), new(1, 0), new(0, 0));
            }
        Haze.Smooth(0);
    }

    void BrakeDisc()
    {
        var radius = _isFront ? 0.126f : 0.108f;
        // At the rear the disc goes to negative x, since the sprocket and the chain take the other
        // side.
        var x = _isFront ? _hub + 0.010f : -_hub - 0.010f;
        Solid.Paint = new Paint(0xD4D7DA, 0.38f, 0.45f);
        WheelPlates.BrakeDisc(Solid, radius, x);

        Sharp.Paint = new Paint(0x24262B, 0.5f, 0.3f);
        Arms(0.042f, radius * 0.78f, x, thickness: 0.006f, turn: 0, lean: 0.25f);
    }

    /// <summary>On the camera's side, where the chain runs.</summary>
    void Sprocket()
    {
        // At the rear hub's 0.048 this gives 0.060, next to the 0.062 at which SwingArmModel runs
        // the chain. A change to the hub's width moves the sprocket away from it.
        var x = _hub + 0.012f;
        // Both meshes need the paint: the plate goes into Solid and its arms into Sharp.
        Sharp.Paint = Solid.Paint = new Paint(_look.Accent, 0.35f, 0.35f);
        WheelPlates.Sprocket(Solid, x);
        Arms(0.030f, 0.076f, x, thickness: 0.009f, turn: 0.3f, lean: 0);
    }

    /// <summary>Six of them hold a plate on the hub.</summary>
    void Arms(float from, float to, float x, float thickness, float turn, float lean)
    {
        for (var i = 0; i < 6; i++)
        {
            // Arms stand 60 degrees apart. The turn shifts both ends, while the lean shifts the
            // outer end alone and sets the arm aslant.
            var angle = i * MathF.Tau / 6 + turn;
            Sharp.Rod(OnCircle(from, angle, x), OnCircle(to, angle + lean, x), thickness, 6);
        }
    }

    /// <summary>A point of the wheel, so far along the axle.</summary>
    internal static Vector3 OnCircle(float radius, float angle, float x) => new(x, MathF.Cos(angle) * radius, MathF.Sin(angle) * radius);
}
