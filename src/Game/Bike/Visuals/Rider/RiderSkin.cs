namespace Brackenride;

/// <summary>Draws a rider's piece of clothing round his joints, wherever they are in this frame.</summary>
[RunOrder(RiderOrder.Skin)]
public sealed class RiderSkin : Component
{
    readonly JointPose[] _poses = new JointPose[RiderBuild.JointCount];
    Mesh _mesh = null!;

    internal Garment Garment = null!;
    internal Transform[] Joints = [];
    internal Material Material = null!;

    /// <summary>0 for the male build, 100 for the female one.</summary>
    public float FemaleShape { get; set; }

    /// <summary>Follows the joints at once. Frames do it by themselves where there is something to see.</summary>
    public void Refresh()
    {
        var frame = Transform.Parent!;
        Matrix4x4.Invert(frame.LocalToWorld, out var toFrame);
        var back = Quaternion.Inverse(frame.Rotation);
        for (var i = 0; i < _poses.Length; i++) _poses[i] = new JointPose(Vector3.Transform(Joints[i].Position, toFrame), back * Joints[i].Rotation);
        Garment.Shape(_poses, FemaleShape / 100, _mesh.Vertices, _mesh.Normals);
        _mesh.MarkChanged();
    }

    protected override void OnCreate()
    {
        _mesh = SceneObject.Own(new Mesh(Name)
        {
            Vertices = new Vector3[Garment.VertexCount],
            Normals = new Vector3[Garment.VertexCount],
            Uv = Garment.Uv,
            Colors = Garment.Colors,
            Triangles = Garment.Triangles,
        });
        SceneObject.AddComponent<MeshRenderer>(r => (r.Mesh, r.Material) = (_mesh, Material));
        Refresh();
    }

    protected override void OnLateUpdate()
    {
        if (Host.Current is { HasWindow: true }) Refresh();
    }
}
