namespace Brackenride;

/// <summary>Cuts the flat rings that turn with a wheel: brake discs and sprockets, each at its place along the axle.</summary>
static class WheelPlates
{
    /// <summary>With a wavy edge, and slots that clean the pads.</summary>
    public static void BrakeDisc(MeshBuilder mesh, float radius, float x)
    {
        var steps = mesh.IsFine ? 96 : 24;
        var mark = mesh.Count;
        for (var i = 0; i < steps; i++)
        {
            float from = i * MathF.Tau / steps, to = (i + 1) * MathF.Tau / steps;
            if (mesh.IsFine && i % 4 == 1)
            {
                Piece(from, to, radius * 0.74f, radius * 0.82f, radius * 0.82f);
                Piece(from, to, radius * 0.93f, Edge(from), Edge(to));
            }
            else Piece(from, to, radius * 0.74f, Edge(from), Edge(to));
        }
        mesh.Smooth(mark, 25);

        float Edge(float angle) => radius + 0.004f * MathF.Cos(angle * 12);

        void Piece(float from, float to, float inner, float outerFrom, float outerTo) => AddSlab(mesh, 0.004f,
            WheelModel.OnCircle(inner, from, x), WheelModel.OnCircle(outerFrom, from, x),
            WheelModel.OnCircle(outerTo, to, x), WheelModel.OnCircle(inner, to, x));
    }

    public static void Sprocket(MeshBuilder mesh, float x)
    {
        const int teeth = 46;
        const float thickness = 0.006f;
        if (!mesh.IsFine)
        {
            mesh.Lathe([new(0.07f, -0.003f), new(0.099f, -0.003f), new(0.099f, 0.003f), new(0.07f, 0.003f), new(0.07f, -0.003f)],
                WheelModel.AboutAxle * Matrix4x4.CreateTranslation(x, 0, 0), 40);
            return;
        }

        // The foot of each tooth, then both corners of its tip.
        (float Turn, float Radius)[] tooth = [(0, 0.095f), (0.35f, 0.102f), (0.6f, 0.102f)];
        var mark = mesh.Count;
        for (var i = 0; i < teeth * tooth.Length; i++) AddSlab(mesh, thickness, At(i, 0.72f), At(i, 1), At(i + 1, 1), At(i + 1, 0.72f));
        mesh.Smooth(mark, 25);

        Vector3 At(int corner, float share)
        {
            var (turn, radius) = tooth[corner % tooth.Length];
            return WheelModel.OnCircle(radius * share, (corner / tooth.Length + turn) * MathF.Tau / teeth, x);
        }
    }

    /// <summary>A flat piece of a ring with its inner and outer edge; what joins its neighbours stays open.</summary>
    static void AddSlab(MeshBuilder mesh, float thickness, Vector3 a, Vector3 b, Vector3 c, Vector3 d)
    {
        var half = Vector3.UnitX * (thickness / 2);
        mesh.Quad(a + half, b + half, c + half, d + half);
        mesh.Quad(d - half, c - half, b - half, a - half);
        mesh.Quad(b + half, b - half, c - half, c + half);
        mesh.Quad(d + half, d - half, a - half, a + half);
    }
}
