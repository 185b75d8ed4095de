/*
 * Builds the meshes a bird is put together from, coloured by a BirdLook but all at one size: a
 * body with head, tail, beak and legs, and a single wing. Shapes take the paint set before them,
 * so the order of the lines decides the colours. BirdTemplates scales the result by the look's
 * size and hangs the wing at Shoulder twice, once mirrored.
 */
namespace Brackenride;

/// <summary>Models birds that stand on the origin with their beak to the back, towards -z. The wings are parts of their own, stretched out.</summary>
static class BirdModel
{
    /// <summary>The right one's.</summary>
    public static readonly Vector3 Shoulder = new(0.055f, 0.23f, -0.05f);

    public static Mesh BuildBody(BirdLook look)
    {
        var mesh = new MeshBuilder { Paint = new Paint(look.Belly, 0.8f) };
        var mark = mesh.Count;
        // From tail to neck the radius starts at about 0.053, swells to 0.1 about a third of the
        // way along, and ends at 0.052. The Min holds the sine at zero over the last stretch;
        // without it the sine would turn negative and pinch the neck to about 0.02.
        mesh.Tube(Paths.Through([new(0, 0.215f, 0.20f), new(0, 0.20f, 0.06f), new(0, 0.20f, -0.08f), new(0, 0.25f, -0.18f), new(0, 0.29f, -0.22f)], 3),
            static t => new Vector2(0.03f + 0.062f * MathF.Sin(MathF.Min(1, 0.12f + t * 1.05f) * MathF.PI) + 0.022f * t), 10, rounded: true, smoothing: 70);
        // Has to run before head and tail are added, as it recolours what was built since the
        // mark. The limit on Z keeps breast and neck in the belly's colour.
        mesh.Tint(mark, p => Colors.Rgb(p.Y > 0.225f && p.Z > -0.15f ? look.Back : look.Belly));
        mesh.Paint = new Paint(look.Head, 0.8f);
        mesh.Sphere(new Vector3(0, 0.305f, -0.235f), new Vector3(0.046f, 0.048f, 0.056f), 10, 7);
        mesh.Paint = new Paint(look.Back, 0.8f);
        // The tail is a fan.
        mesh.Loft([Outlines.Ring(new(0, 0.225f, 0.17f), Vector3.UnitX, Vector3.UnitY, 0.035f, 0.014f, 6),
            Outlines.Ring(new(0, 0.215f, 0.33f), Vector3.UnitX, Vector3.UnitY, 0.07f, 0.005f, 6)]);
        mesh.Paint = new Paint(look.Beak, 0.5f);
        mesh.Rod(new Vector3(0, 0.30f, -0.275f), new Vector3(0, 0.288f, -0.35f), 0.016f, 6, 0.004f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            mesh.Rod(new Vector3(side * 0.03f, 0.15f, 0.0f), new Vector3(side * 0.035f, 0.01f, -0.01f), 0.007f, 5);
            mesh.Box(new Vector3(0.04f, 0.008f, 0.06f), 0, Poses.At(new Vector3(side * 0.035f, 0.006f, -0.03f)));
        }
        mesh.Paint = new Paint(0x16161A, 0.2f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Sphere(new Vector3(side * 0.040f, 0.318f, -0.255f), new Vector3(0.008f), 6, 4);
        return mesh.ToMesh($"{look.Name} body");
    }

    /// <summary>The right one; its origin is the shoulder. It bends down a little towards its dark tip.</summary>
    public static Mesh BuildWing(BirdLook look)
    {
        var mesh = new MeshBuilder { Paint = new Paint(look.Back, 0.8f) };
        var mark = mesh.Count;
        mesh.Sheet(static (u, v) =>
        {
            // From shoulder (u = 0) to tip (u = 1) the front edge first bulges forwards, then
            // sweeps back by 0.13. The depth shrinks from 0.19 to 0.09, and the factor below
            // halves that again, to 0.045 at the tip.
            var (width, sweep) = (0.19f - 0.10f * u * u, 0.13f * u * u - 0.05f * MathF.Sin(u * MathF.PI));
            return new Vector3(0.62f * u, 0.045f * MathF.Sin(u * MathF.PI) - 0.03f * u, sweep - 0.06f + width * v * (1 - 0.5f * u));
        }, 8, 2, 0.012f, smoothing: 60);
        mesh.FaceOutwards(mark);
        mesh.Tint(mark, p => Colors.Rgb(p.X > 0.46f ? look.Tips : look.Back));
        return mesh.ToMesh($"{look.Name} wing");
    }
}
