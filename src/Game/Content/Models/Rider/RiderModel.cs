namespace Brackenride;

/// <summary>Puts riders together: joints, clothes, hard parts and the rig that seats them on a bike.</summary>
public static class RiderModel
{
    /// <summary>Builds a rider whose origin is the seat below him. His rig hangs on the same object.</summary>
    public static RiderRig Build(SceneObject root, RiderLook look, ModelQuality quality = ModelQuality.Full)
    {
        var joints = AddJoints(root.Transform);
        root.AddComponent<RiderOutfit>(outfit => (outfit.Joints, outfit.Quality) = (joints, quality.WithinReach())).Show(look);
        return root.AddComponent<RiderRig>(rig => rig.Joints = joints);
    }

    /// <summary>Makes all that he wears, so that he can be built in a moment. It may run beside the game.</summary>
    public static void Prepare(RiderLook look, ModelQuality quality = ModelQuality.Full)
    {
        foreach (var slot in Enum.GetValues<RiderSlot>()) RiderMeshes.Of(slot, look, quality.WithinReach());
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
}
