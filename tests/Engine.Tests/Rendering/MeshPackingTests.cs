/*
 * Checks how meshes are prepared for drawing: merging under a transform, leaving a static batch,
 * freeing the arrays and building mip levels. The tests call the packer, the batches and the mip
 * chain directly and draw nothing.
 */
namespace Brackenride.Engine.Tests;

public sealed class MeshPackingTests
{
    /// <summary>
    /// A unit square whose corners run so that the cross product of a triangle's first two edges
    /// points up, like its normals. The facing test relies on that agreement.
    /// </summary>
    static readonly Mesh _floor = new()
    {
        Vertices = [new(0, 0, 0), new(0, 0, 1), new(1, 0, 0), new(1, 0, 1)],
        Normals = [Vector3.UnitY, Vector3.UnitY, Vector3.UnitY, Vector3.UnitY],
        Triangles = [0, 1, 2, 2, 1, 3],
    };

    /// <summary>
    /// The second and fourth have a negative determinant. They turn the corners' order against the
    /// normal, so the packer has to swap it back; the third stretches unevenly and then rotates.
    /// </summary>
    public static TheoryData<Matrix4x4> Places => new()
    {
        Matrix4x4.CreateTranslation(5, 0, 0),
        Matrix4x4.CreateScale(-1, 1, 1),
        Matrix4x4.CreateScale(1, 4, 0.2f) * Matrix4x4.CreateRotationX(0.7f),
        Matrix4x4.CreateScale(2, -1, 3) * Matrix4x4.CreateRotationZ(1),
    };

    [Theory]
    [MemberData(nameof(Places))]
    public void Merged_surfaces_face_the_way_their_normals_point_also_when_stretched_or_mirrored(Matrix4x4 place)
    {
        var packer = new VertexPacker();

        packer.Add(_floor, 0, place);

        Assert.Equal((4, 6), (packer.Vertices.Length, packer.Indices.Length));
        for (var i = 0; i < 6; i += 3)
        {
            Vertex a = packer.Vertices[(int)packer.Indices[i]], b = packer.Vertices[(int)packer.Indices[i + 1]],
                c = packer.Vertices[(int)packer.Indices[i + 2]];
            var facing = Vector3.Normalize(Vector3.Cross(b.Position - a.Position, c.Position - a.Position));
            // Facing has length 1, so the product is 1 only if the normal points the same way and
            // has unit length as well.
            Assert.Equal(1, Vector3.Dot(facing, a.Normal), 3);
        }
    }

    [Fact]
    public void A_thing_that_no_longer_stands_still_is_drawn_without_its_neighbours()
    {
        using var host = new HeadlessHost();
        var crate = new SceneObject("crate").AddComponent<MeshRenderer>(r => (r.Mesh, r.Material, r.IsStatic) = (_floor, new Material("wood"), true));
        var batches = new StaticBatches(new VertexPacker());
        batches.Follow(crate);
        Assert.Single(batches.All[0].Parts);

        crate.IsStatic = false;

        // No frame runs in between: the setter itself must take the crate out. The batch stays in
        // the list, only without parts.
        Assert.Empty(batches.All[0].Parts);
    }

    [Fact]
    public void A_mesh_that_only_the_graphics_card_keeps_still_knows_its_size()
    {
        var mesh = new Mesh { Vertices = [Vector3.Zero, Vector3.One], Triangles = [0, 1, 0] };

        mesh.FreeArrays();

        // Bounds is first asked for after the arrays are gone, so it cannot be worked out from the
        // vertices at this point.
        Assert.Equal(new Bounds(Vector3.Zero, Vector3.One), mesh.Bounds);
    }

    [Fact]
    public void Leaves_cover_as_much_from_afar_as_from_near()
    {
        var leaves = new byte[64 * 64 * 4];
        // Writes only alpha, the fourth byte of each texel, as either fully opaque or fully clear.
        for (var i = 0; i < 64 * 64; i++) leaves[i * 4 + 3] = (byte)(Noise.Hash(i % 64, i / 64) < 0.3f ? 255 : 0);

        var chain = MipChain.Of(new PixelGrid(64, 64, leaves), keepsCoverage: true);

        // 64, 32, 16, 8, 4, 2 and 1 make seven levels, so chain[2] is 16 by 16. Were three texels
        // in ten opaque, a plain average over 16 of them would lie near 77, mostly under the limit
        // of 128, and the leaves would thin out.
        Assert.Equal(7, chain.Count);
        Assert.Equal(Covered(chain[0]), Covered(chain[2]), 0.08f);

        static float Covered(PixelGrid grid) =>
            Enumerable.Range(0, grid.Width * grid.Height).Count(i => grid.Rgba[i * 4 + 3] >= 128) / (float)(grid.Width * grid.Height);
    }
}
