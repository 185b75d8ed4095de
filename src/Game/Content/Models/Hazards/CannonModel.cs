/*
 * Build makes the foot, carriage, wheels, barrel and a pile of balls as one mesh, and BuildBall
 * makes a single ball about its own middle. Muzzle gives the point at the barrel's mouth for an
 * elevation, so it fits the mesh only if Build got the same elevation. Both turn about the shared
 * axle.
 */
namespace Brackenride;

/// <summary>Models an old gun on a stone foot that reaches into the ground. Its wheels stand at the origin's height, and it aims at x.</summary>
static class CannonModel
{
    public const float BallRadius = 0.11f;

    /// <summary>
    /// Length * 0.66 is 0.99, the height at which the barrel's profile in Build ends; change the
    /// two together.
    /// </summary>
    const float Length = 1.5f, Depth = 12;

    static readonly Vector3 _axle = new(0, 0.62f, 0);

    /// <param name="elevation">Degrees above the horizon.</param>
    public static Vector3 Muzzle(float elevation) => _axle + Vector3.Transform(new Vector3(Length * 0.66f, 0, 0), Rotations.Euler(0, 0, elevation));

    public static Mesh Build(float elevation)
    {
        var mesh = new MeshBuilder { Paint = new Paint(0xB8AE9C, 0.95f) };
        mesh.Box(new Vector3(2.2f, Depth, 1.9f), 0.05f, Poses.At(new Vector3(-0.2f, -Depth / 2, 0)));
        mesh.Paint = new Paint(0x8E4A2E, 0.8f);
        // The cheeks stand at 0.75 of this distance, 0.27 from the middle, and the wheels at 1.25
        // of it, 0.45.
        foreach (var side in (ReadOnlySpan<float>)[-0.36f, 0.36f])
        {
            mesh.Extrude([new(-0.95f, 0.12f), new(0.35f, 0.3f), new(0.3f, 0.62f), new(-0.2f, 0.6f), new(-0.95f, 0.3f)],
                0.09f, 0.01f, Poses.At(new Vector3(0, 0, side * 0.75f)));
            mesh.Lathe([new(0.2f, -0.04f), new(0.32f, -0.05f), new(0.32f, 0.05f), new(0.2f, 0.04f), new(0.2f, -0.04f)],
                Poses.At(new Vector3(0.15f, 0.32f, side * 1.25f), new Vector3(90, 0, 0)), 16);
            // Each rod runs right through the hub, so four of them, 45 degrees apart, make eight
            // spokes.
            for (var spoke = 0; spoke < 4; spoke++)
            {
                var (sin, cos) = MathF.SinCos(spoke * MathF.PI / 4);
                var (hub, way) = (new Vector3(0.15f, 0.32f, side * 1.25f), new Vector3(cos, sin, 0) * 0.24f);
                mesh.Rod(hub - way, hub + way, 0.022f, 5);
            }
        }
        mesh.Paint = new Paint(0x3A3D44, 0.35f, 0.6f);
        // The profile is turned about an upright axis, so -90 degrees lays the barrel along +x
        // before the elevation raises it; 30 becomes -60.
        mesh.Lathe([new(0, -0.52f), new(0.06f, -0.5f), new(0.05f, -0.43f), new(0.17f, -0.4f), new(0.185f, -0.1f), new(0.205f, -0.08f),
            new(0.18f, -0.04f), new(0.13f, 0.86f), new(0.165f, 0.9f), new(0.165f, 0.99f), new(0.085f, 0.99f), new(0.08f, 0.6f), new(0, 0.6f)],
            Poses.At(_axle, new Vector3(0, 0, elevation - 90)), 18, 40);
        // Whole-number division puts balls 0 to 2 in the lower row and 3 and 4 in the upper,
        // shifted by half a step. Ball 4 lies at x = -0.505, y = 0.29.
        for (var i = 0; i < 5; i++)
            mesh.Sphere(new Vector3(-0.85f + (i % 3) * 0.23f + i / 3 * 0.115f, BallRadius + i / 3 * 0.18f, 0.72f), new Vector3(BallRadius), 10, 7);
        return mesh.ToMesh("Cannon");
    }

    public static Mesh BuildBall()
    {
        var mesh = new MeshBuilder { Paint = new Paint(0x2B2D33, 0.4f, 0.5f) };
        mesh.Sphere(default, new Vector3(BallRadius), 12, 8);
        return mesh.ToMesh("Cannonball");
    }
}
