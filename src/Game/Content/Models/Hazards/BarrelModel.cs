/*
 * The drum is turned from a profile, a pale band is laid around it, and four flames are set on the
 * band a quarter turn apart. A small cap on the lid finishes the mesh. The band, flames and cap
 * have their own fixed numbers, so a change to the profile must be carried over to them.
 */
namespace Brackenride;

/// <summary>Models a steel drum with a flame on it. It stands on the origin.</summary>
static class BarrelModel
{
    public const float Height = 0.9f, Radius = 0.3f;

    /// <summary>
    /// Radius and height, from the axis below to the axis above, so both ends are closed. The lid
    /// lies at 0.87, sunk 0.03 below the rim.
    /// </summary>
    static readonly Vector2[] _profile =
    [
        new(0, 0.02f), new(0.26f, 0.02f), new(0.28f, 0), new(Radius, 0.02f), new(0.29f, 0.05f), new(0.285f, 0.28f), new(Radius, 0.3f), new(0.285f, 0.32f),
        new(0.285f, 0.58f), new(Radius, 0.6f), new(0.285f, 0.62f), new(0.29f, 0.85f), new(Radius, 0.88f), new(0.28f, Height), new(0.26f, 0.87f), new(0, 0.87f),
    ];

    public static Mesh Build()
    {
        var mesh = new MeshBuilder { Paint = new Paint(0xD8402B, 0.35f, 0.2f) };
        mesh.Lathe(_profile, Poses.At(default), 24, 30);
        mesh.Paint = new Paint(0xF4EBDC, 0.5f);
        // A radius of 0.292 clears the wall at 0.285 but stays inside the ribs at 0.3.
        mesh.Lathe([new(0.288f, 0.36f), new(0.292f, 0.37f), new(0.292f, 0.54f), new(0.288f, 0.55f)], Poses.At(default), 24, 30);
        foreach (var turn in (ReadOnlySpan<float>)[0, 90, 180, 270]) AddFlame(mesh, turn);
        mesh.Paint = new Paint(0x55585E, 0.4f, 0.7f);
        mesh.Lathe([new(0, 0), new(0.035f, 0), new(0.035f, 0.025f), new(0, 0.025f)], Poses.At(new Vector3(0.16f, 0.87f, 0.05f)), 10);
        return mesh.ToMesh("Barrel");
    }

    static void AddFlame(MeshBuilder mesh, float turn)
    {
        mesh.Paint = new Paint(0x2A2A2E, 0.5f);
        // The flame is made at -z and then turned about the drum's axis; the mark leaves the drum
        // and earlier flames where they are.
        var mark = mesh.Count;
        mesh.Extrude([new(0, -0.07f), new(0.045f, -0.05f), new(0.055f, 0), new(0.02f, 0.03f), new(0.015f, 0.08f), new(-0.03f, 0.03f),
            new(-0.05f, -0.02f), new(-0.035f, -0.055f)], 0.01f, 0, Poses.At(new Vector3(0, 0.455f, -0.29f)));
        mesh.Move(mark, Poses.At(default, new Vector3(0, turn, 0)));
    }
}
