/*
 * Builds a vent from a turned ring, five parallel bars and a dark disc low between them, which
 * makes it look deep.
 */
namespace Brackenride;

/// <summary>Models an iron ring with a grating, flat on the origin.</summary>
static class VentModel
{
    public static Mesh Build(float radius)
    {
        var mesh = new MeshBuilder { Paint = new Paint(0x4A4E56, 0.45f, 0.6f) };
        mesh.Lathe([new(radius - 0.09f, 0), new(radius - 0.08f, 0.025f), new(radius, 0.025f), new(radius + 0.02f, 0)], Poses.At(default), 24);
        for (var bar = -2; bar <= 2; bar++)
        {
            // Half the chord at that distance from the middle, so bars end on the circle: bar 2
            // gives 0.745 of the radius.
            var (aside, half) = (bar * radius / 3, MathF.Sqrt(1 - bar * bar / 9f) * radius);
            mesh.Box(new Vector3(0.05f, 0.02f, 2 * half), 0, Poses.At(new Vector3(aside, 0.01f, 0)));
        }
        mesh.Paint = new Paint(0x1E1A1A, 1);
        mesh.Lathe([new(0, 0.004f), new(radius, 0.004f)], Poses.At(default), 20);
        return mesh.ToMesh("Vent");
    }
}
