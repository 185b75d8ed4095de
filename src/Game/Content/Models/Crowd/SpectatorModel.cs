/*
 * Builds the meshes of spectators: two bodies, one arm, a cap and a pennant. Hardly any colour is
 * set here; instead each shape is laid onto an area of SpectatorCloth's picture, which says
 * whether skin, shirt, trousers or shoes and hair show there. Both bodies come from Build and
 * differ in girth and hair only, so the same arm, cap and pennant fit either. SpectatorTemplates
 * hangs these parts together.
 */
namespace Brackenride;

/// <summary>Models people who watch: they stand on the origin and look along z. Their arms hang from the shoulders and are parts of their own.</summary>
static class SpectatorModel
{
    /// <summary>
    /// The right one's; the sign of X is turned for the left. One place serves both bodies: the
    /// arm, 0.058 in radius at its top, reaches inwards to 0.142, and even the woman's narrower
    /// chest is 0.152 wide there to each side. A slimmer chest would leave a gap.
    /// </summary>
    public static readonly Vector3 Shoulder = new(0.20f, 1.36f, 0);

    public static Mesh BuildMan() => Build("Man", hips: 0.155f, waist: 0.155f, chest: 0.195f, hasLongHair: false);

    public static Mesh BuildWoman() => Build("Woman", hips: 0.17f, waist: 0.125f, chest: 0.165f, hasLongHair: true);

    /// <summary>The left one; its origin is the shoulder. It is a little bent, so that it looks well hanging and held up.</summary>
    public static Mesh BuildArm()
    {
        var mesh = new MeshBuilder();
        // Runs from shoulder to fingers, the direction in which SpectatorCloth measures sleeves.
        // The radius falls from 0.058 to about 0.04 at the wrist, then steps up to 0.045 for the
        // hand.
        mesh.Tube(Paths.Through([default, new(-0.035f, -0.15f, -0.01f), new(-0.05f, -0.29f, 0), new(-0.045f, -0.43f, 0.05f), new(-0.03f, -0.55f, 0.11f)], 2),
            static t => new Vector2(t > 0.88f ? 0.045f : 0.058f - 0.02f * t), 7, rounded: true, up: Vector3.UnitZ, uvArea: SpectatorCloth.Arm);
        return mesh.ToMesh("Arm");
    }

    /// <summary>In the shirt's colour.</summary>
    public static Mesh BuildCap()
    {
        var mesh = new MeshBuilder { Paint = new Paint(Vector3.One, 0.8f) };
        mesh.Lathe([new(0.134f, 1.675f), new(0.132f, 1.73f), new(0.1f, 1.785f), new(0, 1.81f)], Poses.At(new Vector3(0, 0, -0.01f)), 14);
        mesh.Box(new Vector3(0.19f, 0.015f, 0.15f), 0.006f, Poses.At(new Vector3(0, 1.685f, 0.17f), new Vector3(8, 0, 0)));
        // Lays the whole cap on a single spot, which is plain shirt in the first set of clothes.
        mesh.Project(0, static _ => Middle(SpectatorCloth.Torso));
        return mesh.ToMesh("Cap");
    }

    /// <summary>Stands up behind the shoulder, with its cloth in the trousers' colour.</summary>
    public static Mesh BuildPennant()
    {
        var mesh = new MeshBuilder { Paint = new Paint(Vector3.One, 0.8f) };
        mesh.Rod(new Vector3(0.3f, 1, 0.05f), new Vector3(0.3f, 2.25f, 0.05f), 0.012f, 5);
        mesh.Extrude([new(0.31f, 1.9f), new(0.85f, 2.06f), new(0.31f, 2.22f)], 0.01f, 0, Poses.At(new Vector3(0, 0, 0.05f)));
        // Not the middle of the legs, but close to the hip: halfway down, the set with short
        // trousers already shows skin. At 0.02 of 0.3 each set has trousers.
        mesh.Project(0, static _ => Middle(SpectatorCloth.Legs) with { Y = SpectatorCloth.Legs.Y + 0.02f });
        return mesh.ToMesh("Pennant");
    }

    static Vector2 Middle(Vector4 area) => new(area.X + area.Z / 2, area.Y + area.W / 2);

    /// <summary>
    /// The three girths are half widths in metres, from the middle of the body to its side.
    /// </summary>
    static Mesh Build(string name, float hips, float waist, float chest, bool hasLongHair)
    {
        var mesh = new MeshBuilder { Paint = new Paint(Vector3.One, 0.85f) };
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            // Goes from the hip down, as SpectatorCloth reads this area. It starts at 0.88, above
            // the torso's lower edge at 0.82, so that no gap shows between them.
            mesh.Tube([new(side * 0.085f, 0.88f, 0), new(side * 0.095f, 0.48f, 0.015f), new(side * 0.10f, 0.07f, -0.01f)],
                static t => new Vector2(0.095f - 0.04f * t), 8, up: Vector3.UnitZ, uvArea: SpectatorCloth.Legs);
            mesh.Tube([new(side * 0.10f, 0.045f, -0.07f), new(side * 0.105f, 0.05f, 0.03f), new(side * 0.115f, 0.035f, 0.16f)],
                static t => new Vector2(0.052f, 0.05f - 0.015f * t), 7, rounded: true, uvArea: SpectatorCloth.Shoes);
        }

        // Half width and half depth of each ring, from the hips up to the neck. Entries pair with
        // the heights below by index, so both arrays need the same length. Between hips, waist and
        // chest lie averages: the man's 0.155 and 0.195 give 0.175 below the chest.
        Vector2[] girth = [new(hips, 0.125f), new((hips + waist) / 2, 0.12f), new(waist, 0.11f), new((waist + chest) / 2, 0.12f),
            new(chest, 0.125f), new(chest * 0.92f, 0.11f), new(0.06f, 0.06f), new(0.055f, 0.06f)];
        float[] heights = [0.82f, 0.92f, 1.03f, 1.14f, 1.26f, 1.37f, 1.44f, 1.52f];
        var rings = new Vector3[girth.Length][];
        for (var i = 0; i < rings.Length; i++)
            rings[i] = Outlines.Ring(new Vector3(0, heights[i], 0), Vector3.UnitX, Vector3.UnitZ, girth[i].X, girth[i].Y, 12, 2.3f);
        mesh.Loft(rings, smoothing: 60, uvArea: SpectatorCloth.Torso);
        AddHead(mesh, hasLongHair);
        return mesh.ToMesh(name);
    }

    /// <summary>Large, as on toys: it is seen from afar.</summary>
    static void AddHead(MeshBuilder mesh, bool hasLongHair)
    {
        Vector3 middle = new(0, 1.63f, 0.01f), size = new(0.118f, 0.145f, 0.13f);
        Add(middle, size, SpectatorCloth.Head);
        Add(middle + new Vector3(0, -0.015f, 0.13f), new Vector3(0.022f, 0.026f, 0.03f), SpectatorCloth.Head);
        // Hair leaves the face free.
        Add(middle + new Vector3(0, 0.035f, -0.03f), size * 1.06f, SpectatorCloth.Hair);
        if (hasLongHair) Add(middle + new Vector3(0, -0.09f, -0.085f), new Vector3(0.105f, 0.17f, 0.065f), SpectatorCloth.Hair);
        // Eyes and mouth need a dark paint of their own; the caller's is put back afterwards.
        var paint = mesh.Paint;
        mesh.Paint = new Paint(0x1C1A20, 0.3f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            Add(middle + new Vector3(side * 0.045f, 0.015f, 0.117f), new Vector3(0.014f, 0.02f, 0.012f), SpectatorCloth.Shoes, 6, 4);
        Add(middle + new Vector3(0, -0.062f, 0.108f), new Vector3(0.03f, 0.007f, 0.016f), SpectatorCloth.Shoes, 6, 4);
        mesh.Paint = paint;

        void Add(Vector3 center, Vector3 radii, Vector4 area, int segments = 12, int rings = 8)
        {
            // Taken before the sphere is added, so that only the sphere is moved to its area's
            // middle, and the body keeps the mapping it already has.
            var mark = mesh.Count;
            mesh.Sphere(center, radii, segments, rings);
            mesh.Project(mark, _ => Middle(area));
        }
    }
}
