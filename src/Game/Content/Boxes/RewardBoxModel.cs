/*
 * Makes a box and its lid as two scene objects, so that the lid can turn on its own. Build makes
 * three paints from the colours it is given, has BuildBody and BuildLid shape the meshes, and lets
 * Show hang each on its object. The body stands on y = 0 with its front towards -z. MeshBuilder
 * gives its current Paint to what is added next, so the colour has to be set before the shapes.
 */
namespace Brackenride;

/// <summary>Models a chest of painted boards, iron bands and a round lid.</summary>
static class RewardBoxModel
{
    const float Width = 1.1f, Depth = 0.72f, Height = 0.5f;
    const float BandWidth = 0.09f, BandThickness = 0.022f;
    const int Boards = 4;

    public static (SceneObject Box, Transform Lid) Build(Transform parent, string name, int body, int band, int trim)
    {
        var (paint, iron, brass) = (new Paint(body, 0.5f), new Paint(band, 0.35f, 1), new Paint(trim, 0.25f, 1));
        var box = new SceneObject(name, parent);
        Show(box, BuildBody(paint, iron, brass));

        // The hinge is at the upper edge of the back.
        var lid = new SceneObject("Lid", box.Transform);
        // The lid is modelled from here forwards, from z = 0 to -0.72, so turning this transform
        // swings it about the hinge and not about its middle.
        lid.Transform.LocalPosition = new Vector3(0, Height, Depth / 2);
        Show(lid, BuildLid(paint, iron, brass));
        return (box, lid.Transform);
    }

    static void Show(SceneObject target, MeshBuilder mesh) => target.AddComponent<MeshRenderer>(r =>
    {
        r.Mesh = target.Own(mesh.ToMesh(target.Name));
        r.Material = target.Own(new Material("reward box") { TakesCover = false });
    });

    static MeshBuilder BuildBody(Paint paint, Paint iron, Paint brass)
    {
        var mesh = new MeshBuilder();
        var board = Height / Boards;
        for (var i = 0; i < Boards; i++)
        {
            mesh.Paint = paint.Shaded(i % 2 == 0 ? 1 : 0.9f);
            // Each board takes 0.125 of the height less a gap of 0.006; the centres are at 0.0625,
            // 0.1875, 0.3125 and 0.4375.
            mesh.Box(new Vector3(Width, board - 0.006f, Depth), 0.01f, Poses.At(new Vector3(0, (i + 0.5f) * board, 0)));
        }

        // Whatever is in it shines.
        mesh.Paint = new Paint(0xFFC45A, glow: 1.6f);
        mesh.Box(new Vector3(Width - 0.08f, 0.01f, Depth - 0.08f), 0, Poses.At(new Vector3(0, Height, 0)));

        mesh.Paint = iron;
        // These stand out by 0.022 at front and back, just as the lid's bands do, so the two meet
        // in line.
        foreach (var x in Bands) mesh.Box(new Vector3(BandWidth, Height, Depth + BandThickness * 2), 0.008f, Poses.At(new Vector3(x, Height / 2, 0)));
        mesh.Box(new Vector3(Width + 0.02f, 0.06f, Depth + 0.02f), 0.01f, Poses.At(new Vector3(0, 0.03f, 0)));

        mesh.Paint = brass;
        mesh.Box(new Vector3(0.17f, 0.16f, 0.05f), 0.02f, Poses.At(new Vector3(0, Height - 0.08f, -Depth / 2 - 0.02f)));
        foreach (var x in Bands)
            foreach (var y in (ReadOnlySpan<float>)[0.12f, 0.25f, 0.4f])
                mesh.Sphere(new Vector3(x, y, -Depth / 2 - BandThickness), new Vector3(0.018f), 8, 6);
        return mesh;
    }

    static MeshBuilder BuildLid(Paint paint, Paint iron, Paint brass)
    {
        var mesh = new MeshBuilder { Paint = paint };
        mesh.Extrude(Arch(0), Width, 0.012f, Across(0));

        mesh.Paint = iron;
        foreach (var x in Bands) mesh.Extrude(Arch(BandThickness), BandWidth, 0.008f, Across(x));

        mesh.Paint = brass;
        mesh.Box(new Vector3(0.13f, 0.15f, 0.04f), 0.015f, Poses.At(new Vector3(0, 0.03f, -Depth - 0.04f)));
        return mesh;
    }

    static ReadOnlySpan<float> Bands => [-Width * 0.36f, Width * 0.36f];

    /// <summary>The lid from the side, from front to back; its height is half its depth, a little flattened.</summary>
    static Vector2[] Arch(float grown)
    {
        const int steps = 14;
        var outline = new Vector2[steps + 1];
        for (var i = 0; i <= steps; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.PI * i / steps);
            // Step 0 gives (0.36, 0), step 7 the top at (0, 0.2592) and step 14 (-0.36, 0). Bands
            // add the same amount to both radii, which lifts them off the wood all the way round.
            outline[i] = new Vector2(cos * (Depth / 2 + grown), sin * (Depth * 0.36f + grown));
        }
        return outline;
    }

    /// <summary>Outlines lie across the lid: their x runs to the back, their thickness along the chest.</summary>
    static Matrix4x4 Across(float x) => Poses.FromAxes(new Vector3(x, 0, -Depth / 2), Vector3.UnitZ, Vector3.UnitY, -Vector3.UnitX);
}
