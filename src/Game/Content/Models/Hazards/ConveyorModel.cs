/*
 * The belt and its frame are separate meshes, so that the belt can be handled apart from what
 * stands still. They share an origin and Width, and fit each other only when built with the same
 * length.
 */
namespace Brackenride;

/// <summary>Models a belt along z that begins at the origin, on legs that reach into the ground.</summary>
static class ConveyorModel
{
    const float Width = 0.95f, Depth = 12;

    /// <summary>The part that moves. Its texture runs along it.</summary>
    public static Mesh BuildBelt(float length)
    {
        var mesh = new MeshBuilder { Paint = new Paint(0xFFFFFF, 0.9f) };
        var mark = mesh.Count;
        mesh.Box(new Vector3(Width, 0.03f, length), 0, Poses.At(new Vector3(0, -0.015f, length / 2)));
        // Across the belt u goes from 0 to 1, while v is the distance in z itself, so a longer
        // belt repeats the texture instead of stretching it.
        mesh.Project(mark, static p => new Vector2(p.X / Width + 0.5f, p.Z));
        return mesh.ToMesh("Belt");
    }

    public static Mesh BuildFrame(float length)
    {
        var mesh = new MeshBuilder();
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            mesh.Paint = new Paint(0xF0A92C, 0.5f);
            mesh.Box(new Vector3(0.06f, 0.2f, length + 0.2f), 0.01f, Poses.At(new Vector3(side * (Width / 2 + 0.03f), -0.06f, length / 2)));
            mesh.Paint = new Paint(0x5A626E, 0.5f, 0.4f);
            // Legs stand at 0.4, 3.3, 6.2 and so on, short of the length; a length of 6 gets two
            // on each side.
            for (var z = 0.4f; z < length; z += 2.9f)
                mesh.Beam(new Vector3(side * Width / 2, -Depth, z), new Vector3(side * Width / 2, -0.15f, z), 0.08f, 0.08f, Vector3.UnitX);
        }
        foreach (var end in (ReadOnlySpan<float>)[0, length]) mesh.Rod(new Vector3(-Width / 2, -0.1f, end), new Vector3(Width / 2, -0.1f, end), 0.1f, 10);
        return mesh.ToMesh("Conveyor frame");
    }
}
