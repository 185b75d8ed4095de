namespace Brackenride;

/// <summary>
/// Models a loop in pieces: the ring, and the two flaps at its foot. Angles are in degrees from the foot, the way the bike rides.
/// Frame, legs and lamps stand behind the boards, where they hide no rider.
/// </summary>
static class LoopModel
{
    public const float Width = 2, Thickness = 0.16f;

    const float Step = 5, EdgeWidth = 0.1f, Behind = -Width / 2 - 0.25f, Outside = 0.75f;

    /// <summary>Below the foot: legs end in the ground, however deep that is.</summary>
    const float Foot = 14;

    static readonly Paint _steel = new(0x8C96A3, 0.4f, 0.6f), _red = new(0xE23B2E, 0.45f), _white = new(0xF2EFE8, 0.45f),
        _bulb = new(0xFFE9A0, 0.2f, glow: 0.8f), _frame = new(0x274C8F, 0.45f), _yellow = new(0xF7B32B, 0.45f), _dark = new(0x2A2A2E, 0.5f);

    /// <summary>On the boards.</summary>
    public static Vector3 PlaceAt(float radius, float angle)
    {
        var (sin, cos) = MathF.SinCos(angle / Vectors.DegreesPerRadian);
        return new Vector3(0, radius * (1 - cos), radius * sin);
    }

    /// <param name="origin">What the mesh turns about.</param>
    public static Mesh BuildArc(float radius, float from, float to, Vector3 origin)
    {
        var mesh = new MeshBuilder();
        var count = (int)MathF.Ceiling((to - from) / Step);
        var step = (to - from) / count;
        // Boards lie outside of the circle, and there they are longer.
        var length = (radius + Thickness) * step / Vectors.DegreesPerRadian;
        for (var i = 0; i < count; i++)
        {
            var angle = from + (i + 0.5f) * step;
            var pose = Poses.At(PlaceAt(radius + Thickness / 2, angle) - Vector3.UnitY * (Thickness / 2) - origin, new Vector3(-angle, 0, 0));
            mesh.Paint = new Paint(i % 2 == 0 ? 0xB98A55 : 0xAD7F4C, 0.85f);
            mesh.Box(new Vector3(Width - 2 * EdgeWidth, Thickness, length - 0.02f), 0, pose);
            mesh.Paint = i % 2 == 0 ? _red : _white;
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
                mesh.Box(new Vector3(EdgeWidth, Thickness + 0.06f, length), 0, Matrix4x4.CreateTranslation(side * (Width - EdgeWidth) / 2, 0, 0) * pose);
            if (i % 2 > 0) continue;
            mesh.Paint = _bulb;
            mesh.Box(new Vector3(0.1f, 0.1f, 0.1f), 0.04f, Matrix4x4.CreateTranslation(Width / 2 + 0.04f, -0.02f, 0) * pose);
        }
        return mesh.ToMesh("Loop boards");
    }

    /// <summary>A truss round the ring, and what carries it.</summary>
    public static Mesh BuildFrame(float radius, float from, float to)
    {
        var mesh = new MeshBuilder();
        const float step = 10;
        for (var angle = from; angle < to - 0.1f; angle += step)
        {
            var next = Math.Min(angle + step, to);
            var (inner, outer, nextInner, nextOuter) = (At(0.1f, angle), At(Outside, angle), At(0.1f, next), At(Outside, next));
            mesh.Paint = _frame;
            mesh.Rod(inner, nextInner, 0.06f, 8);
            mesh.Rod(outer, nextOuter, 0.08f, 8);
            mesh.Paint = _steel;
            mesh.Rod(inner, outer, 0.035f, 6);
            mesh.Rod(inner, nextOuter, 0.03f, 6);
        }
        mesh.Paint = _frame;
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            var shoulder = At(Outside, 180 - side * 75);
            foreach (var spread in (ReadOnlySpan<float>)[-1.2f, 1.6f])
                mesh.Beam(shoulder with { Y = -Foot, Z = shoulder.Z + side * spread }, shoulder, 0.22f, 0.22f, Vector3.UnitX);
            mesh.Beam(shoulder with { Y = radius * 0.35f, Z = shoulder.Z - side * 0.75f },
                shoulder with { Y = radius * 0.35f, Z = shoulder.Z + side * 1.05f }, 0.12f, 0.12f, Vector3.UnitX);
        }
        return mesh.ToMesh("Loop frame");

        Vector3 At(float outside, float angle) => PlaceOutside(radius, outside, angle, Behind);
    }

    /// <summary>What a flap hangs by: a truss that grows slimmer towards its toe, and a winch at its hinge, which it all turns about.</summary>
    public static Mesh BuildArm(float radius, float toe, float hinge)
    {
        const int steps = 5;
        const float belowBoards = Thickness + 0.05f;
        var mesh = new MeshBuilder();
        var origin = PlaceAt(radius, hinge);
        for (var i = 0; i < steps; i++)
        {
            var (inner, outer, nextInner, nextOuter) = (At(0.1f, i), At(DepthAt(i), i), At(0.1f, i + 1), At(DepthAt(i + 1), i + 1));
            mesh.Paint = _yellow;
            mesh.Rod(inner, nextInner, 0.055f, 8);
            mesh.Rod(outer, nextOuter, 0.065f, 8);
            mesh.Paint = _steel;
            mesh.Rod(outer, nextInner, 0.03f, 6);
            mesh.Rod(nextInner, nextOuter, 0.03f, 6);
            // The boards lie on these. At the toe there is only the track below.
            if (i < steps - 1) mesh.Rod(At(belowBoards, i), At(belowBoards, i) with { X = Width / 2 }, 0.05f, 6);
        }
        var winch = At(belowBoards, 0);
        Drum(_steel, Behind, Width / 2 + 0.08f, 0.07f);
        Drum(_dark, Behind - 0.12f, Behind + 0.12f, 0.4f);
        Drum(_yellow, Behind + 0.12f, Behind + 0.17f, 0.46f);
        Drum(_yellow, Behind - 0.17f, Behind - 0.12f, 0.46f);
        Drum(_steel, Behind + 0.17f, Behind + 0.2f, 0.14f);
        Drum(_yellow, Width / 2 + 0.05f, Width / 2 + 0.13f, 0.3f);
        Drum(_dark, Width / 2 + 0.13f, Width / 2 + 0.17f, 0.12f);
        return mesh.ToMesh("Loop arm");

        float DepthAt(int step) => float.Lerp(0.7f, 0.22f, (float)step / steps);

        Vector3 At(float outside, int step) => PlaceOutside(radius, outside, float.Lerp(hinge, toe, (float)step / steps), Behind) - origin;

        void Drum(Paint paint, float from, float to, float size)
        {
            mesh.Paint = paint;
            mesh.Rod(winch with { X = from }, winch with { X = to }, size, 20);
        }
    }

    static Vector3 PlaceOutside(float radius, float outside, float angle, float aside) => PlaceAt(radius + outside, angle) + new Vector3(aside, -outside, 0);
}
