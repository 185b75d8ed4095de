/*
 * Builds a wind turbine as two meshes, so that the wheel can turn while the mast stands still.
 * Both are modelled about the origin, where the hub sits.
 */
namespace Brackenride;

/// <summary>Models a wind turbine: a mast whose top is the origin, and three blades about z.</summary>
static class WindWheelModel
{
    const float Blade = 9, Depth = 40;

    static readonly Paint _white = new(0xF4F6F6, 0.5f);

    public static Mesh BuildMast(float height)
    {
        var mesh = new MeshBuilder { Paint = _white };
        // The outline runs 40 below the given height, so the foot stays buried on uneven ground.
        // It closes at -0.3, hidden inside the housing, whose underside is at -0.475.
        mesh.Lathe([new(0.85f, -height - Depth), new(0.75f, -height), new(0.38f, -0.3f), new(0, -0.3f)], Poses.At(default), 12);
        mesh.Box(new Vector3(2.6f, 0.95f, 0.95f), 0.2f, Poses.At(new Vector3(-0.4f, 0, 0)));
        return mesh.ToMesh("Wind mast");
    }

    public static Mesh BuildWheel()
    {
        var mesh = new MeshBuilder { Paint = _white };
        mesh.Sphere(default, new Vector3(0.5f, 0.5f, 0.8f), 12, 8);
        for (var i = 0; i < 3; i++)
        {
            var mark = mesh.Count;
            mesh.Paint = _white;
            // The last ring, at 7.74, is also the first of the red tip, so the colours meet
            // without a gap.
            mesh.Loft([Outlines.Ring(new(0, 0.3f, 0), Vector3.UnitX, Vector3.UnitZ, 0.2f, 0.16f, 8), Outlines.Ring(new(0.18f, 1.8f, 0), Vector3.UnitX,
                Vector3.UnitZ, 0.48f, 0.1f, 8), Outlines.Ring(new(0.05f, Blade * 0.86f, 0), Vector3.UnitX, Vector3.UnitZ, 0.2f, 0.05f, 8)]);
            mesh.Paint = new Paint(0xD8432F, 0.5f);
            mesh.Loft([Outlines.Ring(new(0.05f, Blade * 0.86f, 0), Vector3.UnitX, Vector3.UnitZ, 0.2f, 0.05f, 8),
                Outlines.Ring(new(0.02f, Blade, 0), Vector3.UnitX, Vector3.UnitZ, 0.1f, 0.02f, 8)]);
            // Turns only what was added since the mark, so the hub and earlier blades stay put.
            mesh.Move(mark, Poses.At(default, new Vector3(0, 0, i * 120)));
        }
        return mesh.ToMesh("Wind wheel");
    }
}
