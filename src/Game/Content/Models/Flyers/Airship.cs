/*
 * Paint on the builder holds for the shapes added after it, so the order of statements sets the
 * colours. The hull, fins, cabin, windows and two engine rods go into the caller's builder, and an
 * even or odd variant changes only the band colour.
 */
namespace Brackenride;

/// <summary>A small airship that flies towards -z.</summary>
static class Airship
{
    public static void Build(MeshBuilder mesh, int variant)
    {
        var band = variant % 2 == 0 ? 0xD8432F : 0x2E6FA8;
        mesh.Paint = new Paint(0xEEF1F4, 0.35f);
        var mark = mesh.Count;
        mesh.Sphere(default, new Vector3(2.6f, 2.6f, 8.5f), 20, 18);
        // Recolours the hull alone, as nothing else follows the mark yet: heights from -0.75 to
        // 0.35 get the band colour.
        mesh.Tint(mark, p => Colors.Rgb(MathF.Abs(p.Y + 0.2f) < 0.55f ? band : 0xEEF1F4));
        foreach (var turn in (ReadOnlySpan<float>)[0, 90, 180, 270])
        {
            // A new mark for each fin keeps Move from turning the earlier fins again.
            mark = mesh.Count;
            mesh.Paint = new Paint(band, 0.4f);
            mesh.Extrude([new(5.6f, 1.4f), new(8.6f, 3), new(9.2f, 3), new(9.2f, 0.8f), new(7.8f, 0.6f)],
                0.14f, 0.02f, Poses.At(default, new Vector3(0, -90, 0)));
            mesh.Move(mark, Poses.At(default, new Vector3(0, 0, turn)));
        }
        mesh.Paint = new Paint(0x3C4658, 0.4f);
        mesh.Box(new Vector3(1.2f, 1.1f, 3.6f), 0.35f, Poses.At(new Vector3(0, -2.9f, -1)));
        mesh.Paint = new Paint(0xBFE2F0, 0.2f, glow: 0.15f);
        mesh.Box(new Vector3(1.24f, 0.4f, 2.6f), 0.05f, Poses.At(new Vector3(0, -2.75f, -1.2f)));
        mesh.Paint = new Paint(0x8C96A3, 0.4f, 0.5f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Rod(new Vector3(side * 1.3f, -2.7f, -0.4f), new Vector3(side * 1.3f, -2.7f, 0.7f), 0.28f, 8);
    }
}
