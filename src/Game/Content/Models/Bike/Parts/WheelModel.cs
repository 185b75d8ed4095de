namespace Brackenride;

/// <summary>
/// Builds wheels about the origin, the axle along x. What turns too fast for the eye comes twice: as knobs and spokes, and as the band and the haze that they blur into.
/// </summary>
sealed class WheelModel
{
    const float Radius = BikeDrawing.WheelRadius;
    const float KnobHeight = 0.016f;
    const float TreadRadius = Radius - 0.013f;
    const int Spokes = 32;
    static readonly Matrix4x4 AboutAxle = Poses.Along(Vector3.Zero, Vector3.UnitX, Vector3.UnitY);

    readonly BikeLook _look;
    readonly bool _isFront;
    readonly float _width, _section, _rim, _hub;

    public WheelModel(BikeLook look, bool isFront, float detail)
    {
        _look = look;
        _isFront = isFront;
        _width = isFront ? 0.088f : 0.116f;
        _section = _width * 0.92f;
        _rim = TreadRadius - _section * 0.80f;
        _hub = isFront ? 0.040f : 0.048f;
        Solid = new MeshBuilder { Detail = detail };
        Sharp = new MeshBuilder { Detail = detail };
        Blurred = new MeshBuilder { Detail = detail };
        Haze = new MeshBuilder { Detail = detail };

        Tyre();
        Rim();
        Hub();
        SpokeRing();
        BrakeDisc();
        if (!isFront) Sprocket();
        BlurredKnobs();
        SpokeHaze();
    }

    /// <summary>Tyre, rim, hub, brake disc: the same at any speed.</summary>
    public MeshBuilder Solid { get; }

    /// <summary>Knobs, spokes and the arms of brake disc and sprocket.</summary>
    public MeshBuilder Sharp { get; }

    /// <summary>The band of blurred knobs.</summary>
    public MeshBuilder Blurred { get; }

    /// <summary>The see-through disc of blurred spokes; its u runs from the hub to the rim.</summary>
    public MeshBuilder Haze { get; }

    bool IsFine => Solid.Detail > 0.6f;

    /// <summary>A point of the tyre's outside: the angle goes from the middle of the tread to its shoulders.</summary>
    Vector2 Section(float angle, float beyond = 0) =>
        new(TreadRadius - _section / 2 + (_section / 2 + beyond) * MathF.Cos(angle), (_width * 0.47f + beyond) * MathF.Sin(angle));

    void Tyre()
    {
        var steps = Solid.Segments(18, 8);
        var profile = new Vector2[steps + 3];
        for (var i = 0; i <= steps; i++) profile[i] = Section(4.7f * i / steps - 2.35f);
        profile[^2] = new Vector2(TreadRadius - _section * 0.86f, 0);
        profile[^1] = profile[0];
        Solid.Paint = new Paint(0x2B2A2A, 0.92f);
        Solid.Lathe(profile, AboutAxle, 64, 50);

        var rows = IsFine ? _isFront ? 46 : 44 : 22;
        var stretch = IsFine ? 1 : 1.7f;
        for (var i = 0; i < rows; i++)
        {
            var angle = i * MathF.Tau / rows;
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

    /// <summary>A tapered block that stands on the tyre, its worn top lighter than its flanks.</summary>
    void Knob(float around, float onSection, float length, float width, float tone)
    {
        var (sin, cos) = MathF.SinCos(around);
        Vector3 outwards = new(0, cos, sin), along = new(0, -sin, cos);
        var at = Section(onSection);
        var up = Vector3.Normalize(outwards * MathF.Cos(onSection) + Vector3.UnitX * MathF.Sin(onSection));
        var place = Poses.FromAxes(outwards * at.X + Vector3.UnitX * at.Y, Vector3.Cross(up, along), up, along);

        const float taper = 0.8f;
        float x = _width * width / 2, z = length / 2;
        Vector3 a = new(-x, -0.004f, -z), b = new(x, -0.004f, -z), c = new(x, -0.004f, z), d = new(-x, -0.004f, z);
        Vector3 e = new(-x * taper, KnobHeight, -z * taper), f = new(x * taper, KnobHeight, -z * taper), g = new(x * taper, KnobHeight, z * taper), h = new(-x * taper, KnobHeight, z * taper);

        var mark = Sharp.Count;
        Sharp.Paint = new Paint(0x57514A, 0.9f).Shaded(tone);
        Sharp.Quad(e, h, g, f);
        Sharp.Paint = new Paint(0x34322F, 0.9f).Shaded(tone);
        Sharp.Quad(a, e, f, b);
        Sharp.Quad(b, f, g, c);
        Sharp.Quad(c, g, h, d);
        Sharp.Quad(d, h, e, a);
        Sharp.Smooth(mark, 20);
        Sharp.Move(mark, place);
    }

    void BlurredKnobs()
    {
        // The eye sees as much rubber as there is between the gaps: the band stays a little lower than the knobs.
        const int steps = 14;
        var profile = new Vector2[steps + 1];
        for (var i = 0; i <= steps; i++) profile[i] = Section(2.7f * i / steps - 1.35f, i is 0 or steps ? -0.002f : KnobHeight * 0.72f);
        Blurred.Paint = new Paint(0x413D39, 0.95f);
        Blurred.Lathe([.. profile, profile[0]], AboutAxle, 64, 60);
        Blurred.Tint(0, p =>
        {
            // Rows of knobs leave lighter tracks, the gaps between them darker ones.
            var across = MathF.Abs(p.X) / (_width * 0.47f);
            return Colors.Rgb(0x45413C) * (1 + 0.24f * MathF.Cos(across * 14));
        });
    }

    void Rim()
    {
        var half = _width * 0.27f;
        Solid.Paint = new Paint(_look.Rims, 0.30f, 0.55f);
        Solid.Lathe(
        [
            new(_rim + 0.016f, -half), new(_rim + 0.020f, -half * 0.93f), new(_rim + 0.010f, -half * 0.82f), new(_rim - 0.004f, -half * 0.60f),
            new(_rim - 0.010f, -half * 0.2f), new(_rim - 0.010f, half * 0.2f), new(_rim - 0.004f, half * 0.60f), new(_rim + 0.010f, half * 0.82f),
            new(_rim + 0.020f, half * 0.93f), new(_rim + 0.016f, half), new(_rim + 0.008f, 0), new(_rim + 0.016f, -half),
        ], AboutAxle, 64, 40);

        Solid.Paint = new Paint(_look.Accent, 0.4f, 0.1f);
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
        Solid.Lathe(
        [
            new(0, -_hub - 0.012f), new(0.020f, -_hub - 0.012f), new(0.022f, -_hub), new(0.044f, -_hub), new(0.046f, 0.006f - _hub), new(0.026f, 0.014f - _hub),
            new(0.022f, 0), new(0.026f, _hub - 0.014f), new(0.046f, _hub - 0.006f), new(0.044f, _hub), new(0.022f, _hub), new(0.020f, _hub + 0.012f), new(0, _hub + 0.012f),
        ], AboutAxle, 28);
    }

    void SpokeRing()
    {
        for (var i = 0; i < Spokes; i++)
        {
            var angle = (i + 0.5f) * MathF.Tau / Spokes;
            var side = i % 2 == 0 ? 1 : -1;
            // Neighbours lean opposite ways and cross, as on laced wheels.
            var lean = i % 4 < 2 ? 0.62f : -0.62f;
            var inner = OnCircle(0.042f, angle + lean, side * (_hub - 0.003f));
            var outer = OnCircle(_rim - 0.006f, angle, side * 0.006f);
            Sharp.Paint = new Paint(0xE8ECF0, 0.35f, 0.35f);
            if (IsFine)
            {
                Sharp.Rod(inner, outer, 0.0028f, 4);
                Sharp.Paint = new Paint(0xC4C8CC, 0.4f, 0.9f);
                Sharp.Rod(Vector3.Lerp(outer, inner, 0.07f), outer, 0.0045f, 5);
            }
            else Sharp.Loft([Triangle(inner), Triangle(outer)], caps: false);

            Vector3[] Triangle(Vector3 at) => Outlines.Ring(at, Vector3.UnitX, Vector3.Cross(Vector3.UnitX, Vector3.Normalize(outer - inner)), 0.004f, 0.004f, 3);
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
                Vector3 a = OnCircle(0.044f, from, side * _hub), b = OnCircle(_rim - 0.008f, from, side * 0.008f);
                Vector3 c = OnCircle(_rim - 0.008f, to, side * 0.008f), d = OnCircle(0.044f, to, side * _hub);
                if (side > 0) Haze.Quad(a, b, c, d, new(0, 0), new(1, 0), new(1, 1), new(0, 1));
                else Haze.Quad(d, c, b, a, new(0, 1), new(1, 1), new(1, 0), new(0, 0));
            }
        Haze.Smooth(0);
    }

    void BrakeDisc()
    {
        var radius = _isFront ? 0.126f : 0.108f;
        var x = _isFront ? _hub + 0.010f : -_hub - 0.010f;
        var steps = IsFine ? 96 : 24;
        Solid.Paint = new Paint(0xD4D7DA, 0.38f, 0.45f);
        var mark = Solid.Count;
        for (var i = 0; i < steps; i++)
        {
            float from = i * MathF.Tau / steps, to = (i + 1) * MathF.Tau / steps;
            float edgeFrom = radius + 0.004f * MathF.Cos(from * 12), edgeTo = radius + 0.004f * MathF.Cos(to * 12);
            if (IsFine && i % 4 == 1)
            {
                Piece(from, to, radius * 0.74f, radius * 0.82f, radius * 0.82f);
                Piece(from, to, radius * 0.93f, edgeFrom, edgeTo);
            }
            else Piece(from, to, radius * 0.74f, edgeFrom, edgeTo);
        }
        Solid.Smooth(mark, 25);

        Sharp.Paint = new Paint(0x24262B, 0.5f, 0.3f);
        for (var i = 0; i < 6; i++)
        {
            var angle = i * MathF.Tau / 6;
            Sharp.Rod(OnCircle(0.042f, angle, x), OnCircle(radius * 0.78f, angle + 0.25f, x), 0.006f, 6);
        }

        void Piece(float from, float to, float inner, float outerFrom, float outerTo)
        {
            const float half = 0.002f;
            Vector3 a = OnCircle(inner, from, x), b = OnCircle(outerFrom, from, x), c = OnCircle(outerTo, to, x), d = OnCircle(inner, to, x);
            var depth = Vector3.UnitX * half;
            Solid.Quad(a + depth, b + depth, c + depth, d + depth);
            Solid.Quad(d - depth, c - depth, b - depth, a - depth);
            Solid.Quad(b + depth, b - depth, c - depth, c + depth);
            Solid.Quad(d + depth, d - depth, a - depth, a + depth);
        }
    }

    /// <summary>On the camera's side, where the chain runs.</summary>
    void Sprocket()
    {
        const int teeth = 46;
        var x = _hub + 0.012f;
        Solid.Paint = new Paint(_look.Accent, 0.35f, 0.35f);
        if (IsFine)
        {
            var outline = new Vector2[teeth * 3];
            for (var i = 0; i < teeth; i++)
            {
                outline[i * 3] = Tooth(i, 0.095f);
                outline[i * 3 + 1] = Tooth(i + 0.35f, 0.102f);
                outline[i * 3 + 2] = Tooth(i + 0.6f, 0.102f);
            }
            var mark = Solid.Count;
            for (var i = 0; i < outline.Length; i++)
            {
                Vector2 from = outline[i], to = outline[(i + 1) % outline.Length];
                Vector3 a = At(from, 0.72f, 0.003f), b = At(from, 1, 0.003f), c = At(to, 1, 0.003f), d = At(to, 0.72f, 0.003f);
                var depth = Vector3.UnitX * 0.006f;
                Solid.Quad(a, b, c, d);
                Solid.Quad(d - depth, c - depth, b - depth, a - depth);
                Solid.Quad(b, b - depth, c - depth, c);
                Solid.Quad(d, d - depth, a - depth, a);
            }
            Solid.Smooth(mark, 25);
        }
        else Solid.Lathe([new(0.07f, -0.003f), new(0.099f, -0.003f), new(0.099f, 0.003f), new(0.07f, 0.003f), new(0.07f, -0.003f)], AboutAxle * Matrix4x4.CreateTranslation(x, 0, 0), 40);

        Sharp.Paint = Solid.Paint;
        for (var i = 0; i < 6; i++)
        {
            var angle = i * MathF.Tau / 6 + 0.3f;
            Sharp.Rod(OnCircle(0.030f, angle, x), OnCircle(0.076f, angle, x), 0.009f, 6);
        }

        static Vector2 Tooth(float index, float radius) => new Vector2(MathF.Cos(index * MathF.Tau / teeth), MathF.Sin(index * MathF.Tau / teeth)) * radius;

        Vector3 At(Vector2 p, float share, float offset) => new(x + offset, p.X * share, p.Y * share);
    }

    static Vector3 OnCircle(float radius, float angle, float x) => new(x, MathF.Cos(angle) * radius, MathF.Sin(angle) * radius);
}
