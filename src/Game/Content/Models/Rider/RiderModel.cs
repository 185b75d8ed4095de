namespace Brackenride;

/// <summary>Puts riders together: joints, clothes, hard parts and the rig that seats them on a bike.</summary>
public static class RiderModel
{
    /// <summary>Builds a rider whose origin is the seat below him. His rig hangs on the same object.</summary>
    public static RiderRig Build(SceneObject root, RiderLook look, ModelQuality quality = ModelQuality.Full)
    {
        var meshes = RiderMeshes.Of(look, quality.WithinReach());
        var joints = AddJoints(root.Transform);
        Show(joints[(int)RiderJoint.Head], "Helmet", meshes.HelmetShell, RiderMaterials.Of(look.Helmet));
        foreach (var (joint, mesh) in meshes.HardParts) Show(joints[(int)joint], joint.ToString(), mesh, RiderMaterials.Plain);
        Dress("Torso", meshes.Jersey, RiderMaterials.Of(look.Jersey));
        Dress("Legs", meshes.Trousers, RiderMaterials.Of(look.Trousers));
        return root.AddComponent<RiderRig>(rig => rig.Joints = joints);

        void Dress(string name, Garment garment, Material material) => new SceneObject(name, root.Transform).AddComponent<RiderSkin>(skin =>
        {
            skin.Garment = garment;
            skin.Joints = joints;
            skin.Material = material;
        });
    }

    static Transform[] AddJoints(Transform root)
    {
        var armature = new SceneObject("Armature", root).Transform;
        var joints = new Transform[RiderBuild.JointCount];
        for (var i = 0; i < joints.Length; i++)
        {
            var (name, parent, offset) = RiderBuild.Joints[i];
            joints[i] = new SceneObject(name, parent is { } above ? joints[(int)above] : armature).Transform;
            joints[i].LocalPosition = offset;
        }
        return joints;
    }

    static void Show(Transform joint, string name, Mesh mesh, Material material) =>
        new SceneObject(name, joint).AddComponent<MeshRenderer>(r => (r.Mesh, r.Material) = (mesh, material));
}
