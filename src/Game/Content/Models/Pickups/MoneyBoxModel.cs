/*
 * Builds the pig and its coin as separate meshes. The pig is put together from overlapping solids:
 * body and head first, then the snout, then what comes in pairs, and last the tail and slot. The
 * helpers add to one shared builder and leave their own paint set on it, so each step must choose
 * its paint before it adds a shape.
 */
namespace Brackenride;

/// <summary>Models a money box: a glazed pig with a star on each side, and the coin that it waits for.</summary>
static class MoneyBoxModel
{
    static readonly Paint _glaze = new(0xFF6A3D, 0.16f), _hooves = new(0xB23C1C, 0.25f), _inside = new(0xFF9C78, 0.3f);
    static readonly Paint _dark = new(0x2A120C, 0.15f), _gold = new(0xFFB92E, 0.2f, 0.7f, 0.1f), _white = new(0xFFFFFF, 0.2f, 0, 0.4f);

    /// <summary>Looks along +z and stands on the origin; two thirds of a metre high at half its size.</summary>
    public static Mesh BuildPig()
    {
        var mesh = new MeshBuilder { Paint = _glaze };
        mesh.Sphere(new Vector3(0, 0.62f, 0), new Vector3(0.46f, 0.44f, 0.6f), 32, 20);
        mesh.Sphere(new Vector3(0, 0.72f, 0.36f), new Vector3(0.33f, 0.31f, 0.32f), 24, 16);
        AddSnout(mesh);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            AddEar(mesh, side);
            AddEye(mesh, side);
            AddStar(mesh, side);
            foreach (var z in (ReadOnlySpan<float>)[-0.3f, 0.28f]) AddLeg(mesh, new Vector3(0.23f * side, 0, z));
        }
        mesh.Paint = _glaze;
        mesh.Tube(Tail(), static t => new Vector2(0.045f - 0.02f * t), 8, rounded: true);

        // The slot, with a worn brass edge.
        mesh.Paint = _gold;
        // The dark box reaches 1.078 and the brass only 1.07, so the slot shows on top of its
        // edging instead of vanishing in it.
        mesh.Box(new Vector3(0.14f, 0.05f, 0.42f), 0.02f, Poses.At(new Vector3(0, 1.045f, -0.05f)));
        mesh.Paint = _dark;
        mesh.Box(new Vector3(0.06f, 0.02f, 0.34f), 0, Poses.At(new Vector3(0, 1.068f, -0.05f)));
        return mesh.ToMesh("Money box");
    }

    /// <summary>Stands upright about its middle, its face to the side.</summary>
    public static Mesh BuildCoin()
    {
        const float radius = 0.2f, half = 0.028f;
        var mesh = new MeshBuilder { Paint = _gold };
        // A lathe turns its outline about y; this lays that axis along x, so the coin stands on
        // its rim.
        var upright = Poses.At(default, new Vector3(0, 0, 90));
        // The outline steps from a sunken field, 0.014 from the middle, out to a raised rim at
        // 0.028, the same on both faces.
        mesh.Lathe([new(0, -half * 0.5f), new(radius * 0.8f, -half * 0.5f), new(radius * 0.84f, -half), new(radius, -half),
            new(radius, half), new(radius * 0.84f, half), new(radius * 0.8f, half * 0.5f), new(0, half * 0.5f)], upright, 32, 30);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            mesh.Extrude(StarOutline.Of(radius * 0.55f), half * 0.8f, 0.004f, Poses.At(new Vector3(half * 0.6f * side, 0, 0), new Vector3(0, 90, 0)));
        return mesh.ToMesh("Coin");
    }

    static void AddSnout(MeshBuilder mesh)
    {
        mesh.Paint = _glaze;
        mesh.Tube([new(0, 0.68f, 0.56f), new(0, 0.67f, 0.76f)], static t => new Vector2(0.17f - 0.015f * t, 0.145f - 0.01f * t), 20, rounded: true);
        mesh.Paint = _inside;
        mesh.Sphere(new Vector3(0, 0.67f, 0.81f), new Vector3(0.135f, 0.115f, 0.03f), 20, 8);
        mesh.Paint = _dark;
        // The nostrils reach z 0.848, just beyond the snout's inner disc at 0.84, or they would be
        // hidden in it.
        foreach (var x in (ReadOnlySpan<float>)[-0.05f, 0.05f]) mesh.Sphere(new Vector3(x, 0.675f, 0.832f), new Vector3(0.022f, 0.034f, 0.016f), 10, 6);
    }

    static void AddEar(MeshBuilder mesh, float side)
    {
        // Mirroring across x flips turns about y and z but not about x, so only the tilt of 28
        // goes without the side.
        var pose = Poses.At(new Vector3(0.2f * side, 0.96f, 0.4f), new Vector3(28, 30 * side, -24 * side));
        mesh.Paint = _glaze;
        // The scale comes first in the product, so it flattens the ear front to back in its own
        // frame, before the pose tilts it.
        mesh.Lathe([new(0, -0.06f), new(0.12f, -0.04f), new(0.115f, 0.06f), new(0.06f, 0.18f), new(0, 0.235f)],
            Matrix4x4.CreateScale(1, 1, 0.4f) * pose, 16, 70);
        mesh.Paint = _inside;
        // Pushed 0.03 forward in the ear's frame, the lining bulges to about 0.056 where the glaze
        // reaches only 0.047, so it shows in front alone.
        mesh.Lathe([new(0, -0.02f), new(0.075f, 0), new(0.06f, 0.09f), new(0, 0.17f)],
            Matrix4x4.CreateScale(1, 1, 0.35f) * Matrix4x4.CreateTranslation(0, 0, 0.03f) * pose, 12, 70);
    }

    static void AddEye(MeshBuilder mesh, float side)
    {
        mesh.Paint = _dark;
        mesh.Sphere(new Vector3(0.235f * side, 0.83f, 0.57f), new Vector3(0.05f, 0.062f, 0.05f), 14, 10);
        mesh.Paint = _white;
        // The glint's middle lies about on the eye's surface, up, out and forward, so roughly half
        // of it sticks out.
        mesh.Sphere(new Vector3(0.27f * side, 0.855f, 0.6f), new Vector3(0.016f), 8, 6);
    }

    /// <summary>Lies on the round flank.</summary>
    static void AddStar(MeshBuilder mesh, float side)
    {
        mesh.Paint = _gold;
        mesh.Extrude(StarOutline.Of(0.2f), 0.07f, 0.012f, Poses.At(new Vector3(0.445f * side, 0.63f, -0.08f), new Vector3(0, 90, 0)));
    }

    static void AddLeg(MeshBuilder mesh, Vector3 foot)
    {
        mesh.Paint = _glaze;
        // The leg starts where the hoof ends, at 0.1, and its top at 0.4 is sunk in the belly,
        // whose underside is near 0.3 there.
        mesh.Rod(foot + Vector3.UnitY * 0.1f, foot + Vector3.UnitY * 0.4f, 0.12f, 16, 0.15f);
        mesh.Paint = _hooves;
        mesh.Lathe([new(0, 0), new(0.1f, 0), new(0.125f, 0.025f), new(0.125f, 0.1f), new(0, 0.1f)], Poses.At(foot), 16);
    }

    static Vector3[] Tail()
    {
        var path = new Vector3[22];
        for (var i = 0; i < path.Length; i++)
        {
            var share = i / (path.Length - 1f);
            var (sin, cos) = MathF.SinCos(share * MathF.Tau * 1.4f);
            // A corkscrew of 1.4 turns that runs backwards. The sideways swing grows over the
            // first third, so the tail leaves the body on its middle line; its root at z -0.56 is
            // just inside the body, which ends near -0.569 at that height.
            path[i] = new Vector3(0.09f * sin * MathF.Min(1, share * 3), 0.76f + 0.08f * (1 - cos), -0.56f - 0.2f * share);
        }
        return path;
    }
}
