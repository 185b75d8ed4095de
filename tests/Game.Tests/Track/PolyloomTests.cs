/*
 * Checks the mesh builder that joins rows of points, called sections, into a surface. Woven feeds
 * it equal squares along Z, and the tests then read its Vertices, UVs and Tris lists or the mesh
 * made from them. CreateMesh also sets MeshObject, so tests of the pivot and the colliders call it
 * before they use that object.
 */
namespace Brackenride.Tests;

public sealed class PolyloomTests : IDisposable
{
    readonly HeadlessHost _host = new();

    public void Dispose() => _host.Dispose();

    static Vector3[] Square(float z) => [new(1, 1, z), new(1, -1, z), new(-1, -1, z), new(-1, 1, z)];

    static Polyloom Woven(int sections, bool closeLoop = false, bool makeSharp = false, float spacing = 1, Action<Polyloom>? setUp = null)
    {
        var loom = new Polyloom();
        setUp?.Invoke(loom);
        // A section's triangles lead to the section after it. The last one has none to lead to, so
        // it adds its points only.
        for (var i = 0; i < sections; i++) loom.AddVertices(Square(i * spacing), closeLoop, makeSharp, dontAddTris: i == sections - 1);
        return loom;
    }

    /// <summary>
    /// Three open sections have 3 sides across 2 gaps, so 3 * 2 * 2 = 12 triangles. Two closed
    /// sharp ones have 4 sides across 1 gap, so 8. A lone section ends with empty lists after
    /// CheckVertices.
    /// </summary>
    [Theory]
    [InlineData(3, false, false, 12, 12)]
    [InlineData(3, true, false, 12, 18)]
    [InlineData(2, true, true, 24, 8)]
    [InlineData(1, true, true, 0, 0)]
    public void Sections_are_joined_by_two_triangles_a_side(int sections, bool closeLoop, bool makeSharp, int vertices, int triangles)
    {
        var loom = Woven(sections, closeLoop, makeSharp);
        loom.CheckVertices();

        Assert.Equal(vertices, loom.Vertices.Count);
        Assert.Equal(vertices, loom.UVs.Count);
        Assert.Equal(triangles * 3, loom.Tris.Count);
        Assert.All(loom.Tris, index => Assert.InRange(index, 0, vertices - 1));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Sides_and_caps_of_a_woven_beam_face_outwards(bool makeSharp)
    {
        var loom = Woven(3, closeLoop: true, makeSharp);
        loom.FillEnds(makeSharp);

        // The sections lie at z = 0, 1 and 2, so this point is the middle of the beam.
        AssertFacesOutwards(loom, new Vector3(0, 0, 1));
    }

    [Fact]
    public void Boxes_of_both_kinds_are_closed_and_join_what_is_there()
    {
        var parent = new SceneObject("parent").Transform;
        var (start, end) = (new Vector3(1, 2, 3), new Vector3(1, 4, 6));
        // The distance is the root of 2² + 3², 3.606, so each box holds 0.0721. An open or partly
        // inverted box would miss that.
        var volume = 0.1f * 0.2f * Vector3.Distance(start, end);

        var ramp = new Polyloom();
        ramp.AddRampBox(start, end, Vector3.UnitY, 0.1f, 0.2f, drawEnds: true, uvScale: 1);
        Assert.Equal((18, 36), (ramp.Vertices.Count, ramp.Tris.Count));
        Assert.Equal(volume, ramp.CreateMesh(parent, "ramp box").Volume(), 1e-4f);

        var stand = new Polyloom();
        stand.AddStandBox(start, end, Vector3.UnitY, 0.1f, 0.2f, drawEnds: true, uvScale: 1);
        Assert.Equal((16, 36), (stand.Vertices.Count, stand.Tris.Count));
        Assert.Equal(volume, stand.CreateMesh(parent, "stand box").Volume(), 1e-4f);

        // The first box left 18 vertices and 36 indices. The second starts at index 36 and must
        // point past the old vertices, as 22 = 18 + 4 does.
        ramp.AddRampBox(Vector3.Zero, Vector3.UnitZ, Vector3.UnitY, 1, 1, drawEnds: false, uvScale: 1);
        Assert.Equal([22, 21, 27], ramp.Tris[36..39]);
    }

    [Fact]
    public void The_texture_runs_on_by_the_distance_over_the_length_of_a_section_and_the_scale()
    {
        var loom = Woven(2, spacing: 8, setUp: l => (l.UseCustomUvScale, l.CustomUvScale) = (true, new Vector2(2, 4)));

        // Across the section the last point has 1 / 4 = 0.25. Along the beam the same corner moves
        // on by 8, divided by the scale's 2 and by 6, the length of the square's three open sides.
        Assert.Equal(0.25f, loom.UVs[3].X, 5);
        Assert.Equal(8 / 2f / 6, loom.UVs[7].Y - loom.UVs[3].Y, 5);
    }

    [Fact]
    public void A_long_extrusion_goes_on_in_the_next_mesh_where_it_was_cut()
    {
        var loom = Woven(3);
        var before = (loom.Vertices[^1], loom.UVs[^1].Y);

        loom.CreateSplit();

        // Only the last section stays, with its texture position, as the start of the next mesh.
        // Splitting again with that one section left changes nothing.
        Assert.Equal(4, loom.Vertices.Count);
        Assert.Equal(before.Item1, loom.Vertices[^1]);
        Assert.Equal(before.Y, loom.UVs[^1].Y, 5);

        var one = loom.Vertices.ToArray();
        loom.CreateSplit();
        Assert.Equal(one, loom.Vertices);
    }

    [Fact]
    public void A_pivot_moves_the_object_but_not_what_is_seen()
    {
        var parent = new SceneObject("parent").Transform;
        parent.Position = new Vector3(3, 4, 5);
        var loom = Woven(2);

        var mesh = loom.CreateMesh(parent, "beam", position: new Vector3(10, 0, 0));

        var beam = loom.MeshObject!.Transform;
        // The position is a world position, not an offset from the parent at (3, 4, 5). The
        // vertices are shifted against it, so the corner (1, 1, 0) is still seen there.
        Assert.True(beam.Position.IsNearly(new Vector3(10, 0, 0)));
        Assert.Contains(mesh.Vertices, v => beam.TransformPoint(v).IsNearly(new Vector3(1, 1, 0)));

        // The mesh goes with its object, so nobody else has to destroy it.
        loom.MeshObject.DestroyNow();
        Assert.False(mesh.Exists());
    }

    [Theory]
    [InlineData(false, 3)]
    [InlineData(true, 2)]
    public void A_ribbon_gets_a_solid_box_below_each_stretch_but_the_first(bool followLevelPath, int boxes)
    {
        var loom = new Polyloom();
        // Five sections make four stretches, each rising 1 over 3.
        for (var i = 0; i < 5; i++) loom.AddVertices([new(-1, i, i * 3), new(1, i, i * 3)]);
        loom.CreateMesh(new SceneObject("ramp").Transform, "deck");

        loom.AddCollider(2, 0.2f, followLevelPath, null);

        var colliders = loom.MeshObject!.GetComponentsInChildren<BoxCollider>();
        Assert.Equal(boxes, colliders.Count);
        var first = colliders[0];
        // The top middle of the first box lies halfway between sections 1 and 2, at (0, 1.5, 4.5),
        // so the stretch from section 0 to 1 has none. Its length is the root of 1² + 3².
        Assert.True(first.Transform.TransformPoint(new Vector3(0, 0.1f, 0)).IsNearly(new Vector3(0, 1.5f, 4.5f), 1e-4f));
        Assert.Equal(MathF.Sqrt(10), first.Size.Z, 4);
    }

    static void AssertFacesOutwards(Polyloom loom, Vector3 center)
    {
        for (var i = 0; i < loom.Tris.Count; i += 3)
        {
            var (a, b, c) = (loom.Vertices[loom.Tris[i]], loom.Vertices[loom.Tris[i + 1]], loom.Vertices[loom.Tris[i + 2]]);
            var normal = Vector3.Cross(b - a, c - a);
            // Triangles without area have no direction and are skipped. Comparing with the centre
            // works for convex bodies around it, such as the beam.
            if (normal.Length() > 1e-6f) Assert.True(Vector3.Dot(normal, (a + b + c) / 3 - center) > 0, $"Triangle {i / 3} faces inwards.");
        }
    }
}
