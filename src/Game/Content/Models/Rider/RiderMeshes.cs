namespace Brackenride;

/// <summary>What riders of one look share: the cut of their clothes, the meshes of their hard parts, and the shade that a rider in his seat throws on himself.</summary>
sealed class RiderMeshes
{
    const float OcclusionReach = 0.21f;

    static readonly SharedAssets<(RiderLook, ModelQuality), RiderMeshes> _known = new();

    RiderMeshes(RiderLook look, ModelQuality quality)
    {
        var detail = quality == ModelQuality.Full ? 1 : 0.4f;
        Jersey = RiderClothes.Jersey(look.Jersey, quality);
        Trousers = RiderClothes.Trousers(look.Trousers, quality);

        var helmet = new HelmetModel(look.Helmet, detail);
        var glove = GloveModel.Build(look, detail);
        var shaft = BootModel.Shaft(look, detail);
        (RiderJoint Joint, MeshBuilder Mesh)[] hard =
        [
            (RiderJoint.Head, helmet.Painted), (RiderJoint.Head, helmet.Plain),
            (RiderJoint.LeftHand, Mirrored(glove)), (RiderJoint.RightHand, glove),
            (RiderJoint.LeftShin, Mirrored(shaft)), (RiderJoint.RightShin, shaft),
            (RiderJoint.LeftFoot, BootModel.Foot(look, detail)), (RiderJoint.RightFoot, BootModel.Foot(look, detail)),
        ];
        if (Host.Current is { HasWindow: true }) Shade(hard, quality == ModelQuality.Full ? 28 : 14);
        HelmetShell = helmet.Painted.ToMesh("helmet");
        HardParts = [.. hard.Skip(1).Select(part => (part.Joint, part.Mesh.ToMesh($"rider's {part.Joint}")))];
    }

    public Garment Jersey { get; }

    public Garment Trousers { get; }

    public Mesh HelmetShell { get; }

    /// <summary>Those in plain colours.</summary>
    public (RiderJoint Joint, Mesh Mesh)[] HardParts { get; }

    public static RiderMeshes Of(RiderLook look, ModelQuality quality) => _known.Get((look, quality), () => new RiderMeshes(look, quality));

    static MeshBuilder Mirrored(MeshBuilder right)
    {
        var left = new MeshBuilder();
        left.Add(right, Matrix4x4.CreateScale(-1, 1, 1));
        return left;
    }

    void Shade((RiderJoint Joint, MeshBuilder Mesh)[] hard, int rays)
    {
        var pose = RiderSeat.Pose();
        pose.Solve();
        Garment[] garments = [Jersey, Trousers];
        var shapes = new (Vector3[] Vertices, Vector3[] Normals)[garments.Length];
        var everything = new MeshBuilder();
        for (var i = 0; i < garments.Length; i++)
        {
            var garment = garments[i];
            shapes[i] = (new Vector3[garment.VertexCount], new Vector3[garment.VertexCount]);
            garment.Shape(pose.Joints, 0, shapes[i].Vertices, shapes[i].Normals);
            everything.Add(shapes[i].Vertices, garment.Triangles, Matrix4x4.Identity);
        }
        foreach (var (joint, mesh) in hard) everything.Add(mesh, PoseOf(joint));

        var tree = new TriangleTree(everything);
        for (var i = 0; i < garments.Length; i++)
        {
            var open = Occlusion.Openness(shapes[i].Vertices, shapes[i].Normals, tree, OcclusionReach, rays);
            for (var k = 0; k < open.Length; k++) garments[i].Colors[k].W = open[k];
        }
        foreach (var (joint, mesh) in hard)
        {
            mesh.Move(0, PoseOf(joint));
            mesh.BakeOcclusion(tree, OcclusionReach, rays);
            Matrix4x4.Invert(PoseOf(joint), out var back);
            mesh.Move(0, back);
        }

        Matrix4x4 PoseOf(RiderJoint joint)
        {
            var at = pose.Joints[(int)joint];
            var matrix = Matrix4x4.CreateFromQuaternion(at.Rotation);
            matrix.Translation = at.Position;
            return matrix;
        }
    }
}
