/*
 * Builds a single piece of clothing as a still model, without a rider in it. Create finds the slot
 * of an item, lets the player's own look wear it, and has AddPiece hang the meshes on the joints
 * of a fixed pose from Standing. PutDown then lifts or lowers all parts together until the lowest
 * point is at the root's height, so it has to come last.
 */
namespace Brackenride;

/// <summary>Clothes and helmets that nobody wears, as they hang in a shop.</summary>
static class EmptyClothes
{
    /// <summary>Degrees by which arms and legs stand off.</summary>
    const float ArmSpread = 24, LegSpread = 5;

    /// <summary>They stand where they are put, in the size of the player's rider. There is nothing to see for his back.</summary>
    public static Template Create(SingleItemData item) => new(item.GetSpriteID(), root =>
    {
        // Items for any other slot leave the root empty.
        if (SlotOf(item.EquipmentSlot) is not { } slot) return;
        var look = item.Wear(RiderTemplates.OwnLookOf(RiderTemplates.Chosen));
        AddPiece(root.Transform, RiderMeshes.Of(slot, look, ModelQuality.Full.WithinReach()));
        PutDown(root.GetComponentsInChildren<MeshRenderer>(includeInactive: true));
    });

    /// <summary>
    /// Hard parts are modelled around their joint and get its pose. Cloth is shaped from all joints
    /// at once, so its vertices already lie in the root's space and its object stays unmoved.
    /// </summary>
    public static void AddPiece(Transform root, RiderMeshes piece)
    {
        var joints = Standing();
        foreach (var (joint, mesh, material, _) in piece.Hard)
            new SceneObject(mesh.Name, root)
                .AddComponent<MeshRenderer>(r => (r.Mesh, r.Material) = (mesh, material)).Transform.SetLocalPose(joints[(int)joint].Position,
                    joints[(int)joint].Rotation);
        if (piece.Cloth is { } garment) AddGarment(root, garment, piece.ClothMaterial!, joints);
    }

    static void AddGarment(Transform root, Garment garment, Material material, JointPose[] joints)
    {
        var mesh = root.SceneObject.Own(new Mesh("garment")
        {
            Vertices = new Vector3[garment.VertexCount], Normals = new Vector3[garment.VertexCount],
            Uv = garment.Uv, Colors = garment.Colors, Triangles = garment.Triangles,
        });
        // Fills the two new arrays in place; they need room for all the garment's vertices, as
        // each tube writes to its own stretch.
        garment.Shape(joints, 0, mesh.Vertices, mesh.Normals);
        // One looks into collars and cuffs.
        var cloth = root.SceneObject.Own(material.Copy());
        // Set on the copy, which the root owns, so the material that was passed in keeps its own
        // setting.
        cloth.IsDoubleSided = true;
        new SceneObject(mesh.Name, root).AddComponent<MeshRenderer>(r => (r.Mesh, r.Material) = (mesh, cloth));
    }

    static void PutDown(List<MeshRenderer> parts)
    {
        // Local poses are enough because AddPiece puts each part right below the root. Min throws
        // on an empty list, so there must be a part, and each must have vertices. A lowest point
        // of -0.9 raises everything by 0.9.
        var lowest = parts.Min(static part => part.Mesh!.Vertices.Min(vertex => Vector3.Transform(vertex, part.Transform.LocalRotation).Y)
            + part.Transform.LocalPosition.Y);
        foreach (var part in parts) part.Transform.LocalPosition -= Vector3.UnitY * lowest;
    }

    static JointPose[] Standing()
    {
        var joints = new JointPose[RiderBuild.JointCount];
        for (var i = 0; i < joints.Length; i++)
        {
            var (_, parent, offset) = RiderBuild.Joints[i];
            var spread = (RiderJoint)i switch
            {
                RiderJoint.LeftShoulder => -ArmSpread,
                RiderJoint.RightShoulder => ArmSpread,
                RiderJoint.LeftHip => -LegSpread,
                RiderJoint.RightHip => LegSpread,
                _ => 0,
            };
            // Parents come before children in RiderJoint, so the pose above is ready. Children
            // take over its rotation: a forearm stands off by the same 24 degrees as its shoulder.
            joints[i] = parent is { } above
                ? new JointPose(joints[(int)above].At(offset), joints[(int)above].Rotation * Rotations.Euler(0, 0, spread))
                : new JointPose(offset, Quaternion.Identity);
        }
        return joints;
    }

    static RiderSlot? SlotOf(ItemEquipmentSlot slot) => slot switch
    {
        ItemEquipmentSlot.Head => RiderSlot.Head,
        ItemEquipmentSlot.Torso => RiderSlot.Torso,
        ItemEquipmentSlot.Legs => RiderSlot.Legs,
        ItemEquipmentSlot.Hands => RiderSlot.Hands,
        ItemEquipmentSlot.Feet => RiderSlot.Feet,
        _ => null,
    };
}
