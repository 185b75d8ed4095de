/*
 * Checks the meshes that MeshBuilder makes and the occlusion it bakes into them. Each shape is
 * built, turned into a mesh and walked triangle by triangle for three things: normals that agree
 * with the corners' order, the expected volume, and edges that cancel out, which means a closed
 * surface. The occlusion test compares a ground point under a roof with one in the open.
 */
namespace Brackenride.Engine.Tests;

public sealed class ModellingTests
{
    /// <summary>
    /// The numbers are volumes by hand: the cone is pi * 1 * 3 / 3, the notched plate (4 - 1) * 0.5
    /// = 1.5, the sheet 1 * 2 * 0.1 = 0.2. The mirrored box counts twice, as the copy lies clear of
    /// the first.
    /// </summary>
    public static TheoryData<string, Action<MeshBuilder>, double> Shapes => new()
    {
        { "bevelled box", m => m.Box(new(1, 2, 3), 0.02f, Poses.At(new(5, 0, 0), new(20, 30, 40)), 3), 6 },
        { "plain box", m => m.Box(new(3, 2, 1), 0, Matrix4x4.Identity), 6 },
        { "mirrored box", m => { m.Box(new(1, 1, 1), 0, Poses.At(new(2, 0, 0))); m.MirrorAcrossX(0); }, 2 },
        { "rod", m => m.Rod(Vector3.Zero, new(0, 0, 2), 1, 64), Math.PI * 2 },
        { "turned cone", m => m.Lathe([new(0, 0), new(1, 0), new(0, 3)], Matrix4x4.Identity, 64), Math.PI },
        { "sphere", m => m.Sphere(new(1, 2, 3), new(1), 48, 24), Math.PI * 4 / 3 },
        { "plate with a notch, listed clockwise", m => m.Extrude([new(0, 0), new(0, 2), new(1, 1), new(2, 2), new(2, 0)], 0.5f, 0, Matrix4x4.Identity), 1.5 },
        { "sheet", m => m.Sheet((u, v) => new(u, 0, v * 2), 4, 4, 0.1f), 0.2 },
    };

    [Theory, MemberData(nameof(Shapes))]
    public void A_shape_is_closed_faces_outwards_and_has_its_volume(string name, Action<MeshBuilder> build, double volume)
    {
        var builder = new MeshBuilder();

        build(builder);

        var mesh = builder.ToMesh(name);
        double six = 0;
        for (var i = 0; i < mesh.Triangles.Length; i += 3)
        {
            var (a, b, c) = (mesh.Vertices[mesh.Triangles[i]], mesh.Vertices[mesh.Triangles[i + 1]], mesh.Vertices[mesh.Triangles[i + 2]]);
            // Each triangle and the origin span a tetrahedron, and this is six times its signed
            // volume. Over a closed surface the parts outside cancel, so the shape may lie
            // anywhere; triangles turned inwards would count negative.
            six += Vector3.Dot(a, Vector3.Cross(b, c));
            var face = Vector3.Cross(b - a, c - a);
            // The slack grows with the face, and a triangle without area passes as 0 >= 0.
            Assert.True(Vector3.Dot(face, mesh.Normals[mesh.Triangles[i]]) >= -1e-4f * face.Length(), "a normal points inwards");
        }
        // Two percent leaves room for bevels and for round shapes made of flat faces.
        Assert.Equal(volume, six / 6, volume * 0.02);
        Assert.All(EdgeUses(mesh), uses => Assert.Equal(0, uses));
    }

    [Fact]
    public void A_point_under_a_near_roof_is_darker_than_one_in_the_open()
    {
        var ground = new MeshBuilder();
        ground.Sheet((u, v) => new((u - 0.5f) * 20, 0, -(v - 0.5f) * 20), 20, 20, 0.01f);
        var roof = new MeshBuilder();
        // The roof's underside is at 0.25, and it ends at x = 2. The point at x = 8 is thus
        // farther from it than the reach of 2.
        roof.Box(new(4, 0.1f, 4), 0, Poses.At(new(0, 0.3f, 0)));

        ground.BakeOcclusion(new TriangleTree(ground, roof), reach: 2);

        // Twenty cells over 20 metres put vertices on whole metres. The sheet has thickness, so
        // the normal picks the upper side; openness is kept in the colour's W.
        float Openness(float x) => ground.From(0).ToArray().First(v => v.Normal.Y > 0.9f && Vector3.Distance(v.Position, new(x, 0, 0)) < 0.01f).Color.W;
        Assert.InRange(Openness(0), 0, 0.3f);
        Assert.InRange(Openness(8), 0.99f, 1);
    }

    /// <summary>In a closed surface every edge is run as often one way as the other.</summary>
    static IEnumerable<int> EdgeUses(Mesh mesh)
    {
        // Keyed by position and not by index, as faces that meet at a hard edge can have vertices
        // of their own there.
        var uses = new Dictionary<(Vector3, Vector3), int>();
        for (var i = 0; i < mesh.Triangles.Length; i++)
        {
            var a = Rounded(mesh.Vertices[mesh.Triangles[i]]);
            // The last corner of a triangle goes back to its first: i = 5 pairs with 3.
            var b = Rounded(mesh.Vertices[mesh.Triangles[i % 3 == 2 ? i - 2 : i + 1]]);
            // Edges can shrink to a point, as at the tip of a cone; they have no direction to
            // count.
            if (a == b) continue;
            // Orders the ends by X, then Y, then Z, so both directions share one key: one adds 1,
            // the other takes 1 away.
            var isForward = a.X != b.X ? a.X < b.X : a.Y != b.Y ? a.Y < b.Y : a.Z < b.Z;
            var edge = isForward ? (a, b) : (b, a);
            uses[edge] = uses.GetValueOrDefault(edge) + (isForward ? 1 : -1);
        }
        return uses.Values;

        static Vector3 Rounded(Vector3 v) => new(MathF.Round(v.X, 3), MathF.Round(v.Y, 3), MathF.Round(v.Z, 3));
    }
}
