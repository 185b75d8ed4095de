/*
 * Works out how much each corner of a piece is shaded by the rider around it, in the solved seat
 * pose. The constructor places one default piece per slot; Bake swaps in the piece at hand, builds
 * a tree from all of them and stores the result in that piece. It changes the piece itself, so it
 * must run before RiderMeshes makes meshes of it.
 */
namespace Brackenride;

/// <summary>The shade that a rider in his seat throws on himself. Each piece takes it once, among the pieces that riders usually wear.</summary>
sealed class RiderShade
{
    const float Reach = 0.21f;

    static readonly SharedAssets<ModelQuality, RiderShade> _known = new();

    readonly JointPose[] _joints;

    /// <summary>The places of the usual pieces' corners, which is all that throws shade.</summary>
    readonly Vector3[][] _usual;

    readonly int _rays;

    RiderShade(ModelQuality quality)
    {
        var pose = RiderSeat.Pose();
        pose.Solve();
        (_joints, _rays) = (pose.Joints, quality == ModelQuality.Full ? 28 : 14);
        // Place needs _joints, so they are set first. The pieces come straight from
        // RiderPiece.Model, as RiderMeshes.Of would ask for this very shade again.
        _usual = Array.ConvertAll(Enum.GetValues<RiderSlot>(), slot => Place(RiderPiece.Model(slot, new RiderLook(), quality)));
    }

    public static RiderShade Of(ModelQuality quality) => _known.Get(quality, () => new RiderShade(quality));

    public void Bake(RiderSlot slot, RiderPiece piece)
    {
        // Only the outer array is copied, which is enough: one slot is replaced and _usual stays
        // whole for the next piece.
        var all = (Vector3[][])_usual.Clone();
        all[(int)slot] = Place(piece);
        var tree = new TriangleTree(all);
        if (piece.Cloth is { } cloth)
        {
            var (vertices, normals) = Shape(cloth);
            var open = Occlusion.Openness(vertices, normals, tree, Reach, _rays);
            // Only W takes the openness; the colour beside it stays.
            for (var i = 0; i < open.Length; i++) cloth.Colors[i].W = open[i];
        }
        foreach (var part in piece.Hard)
        {
            var place = PoseOf(part);
            part.Mesh.Move(0, place);
            part.Mesh.BakeOcclusion(tree, Reach, _rays);
            // The mesh goes back to its joint's own space, where RiderOutfit hangs it. A turn and
            // a shift can always be inverted.
            Matrix4x4.Invert(place, out var back);
            part.Mesh.Move(0, back);
        }
    }

    Vector3[] Place(RiderPiece piece)
    {
        var placed = new MeshBuilder();
        if (piece.Cloth is { } cloth) placed.Add(Shape(cloth).Vertices, cloth.Triangles, Matrix4x4.Identity);
        foreach (var part in piece.Hard) placed.Add(part.Mesh, PoseOf(part));
        return placed.Places();
    }

    (Vector3[] Vertices, Vector3[] Normals) Shape(Garment cloth)
    {
        var (vertices, normals) = (new Vector3[cloth.VertexCount], new Vector3[cloth.VertexCount]);
        cloth.Shape(_joints, 0, vertices, normals);
        return (vertices, normals);
    }

    Matrix4x4 PoseOf(RiderPiece.HardPart part)
    {
        var at = _joints[(int)part.Joint];
        var matrix = Matrix4x4.CreateFromQuaternion(at.Rotation);
        // A part without a root sits on the joint itself; one with a root is shifted as
        // RiderOutfit shifts its object.
        matrix.Translation = at.At(part.Root ?? default);
        return matrix;
    }
}
