namespace Brackenride;

/// <summary>The pictures of all that a player can own.</summary>
static class Pictures
{
    /// <summary>From its right and a little from the front, as bikes are sold.</summary>
    static readonly Vector3 _bikeSide = new(1, 0.18f, 0.38f);

    static readonly Vector3 _boxSide = new(0.35f, 0.45f, -1);
    static readonly Vector3 _helmetSide = new(0.8f, 0.16f, 0.85f);
    static readonly Vector3 _front = new(0.25f, 0.1f, 1);

    /// <summary>Degrees by which arms and legs of empty clothes stand off.</summary>
    const float ArmSpread = 24, LegSpread = 5;

    /// <summary>The share of the height that a bike fills.</summary>
    const float BikeHeight = 0.66f;

    public static Sprite Of(BikeLook look)
    {
        var photo = PhotoStudio.instance.Take("bike " + look.Name, _bikeSide, root => BikeModel.Build(root, look));
        return new Sprite(photo.Texture, new Rectangle(0, (1 - BikeHeight) / 2, 1, BikeHeight));
    }

    public static Sprite Of(BoxRarity rarity) => PhotoStudio.instance.Take("box " + rarity, _boxSide, root => RewardBoxes.BuildModel(root, rarity));

    /// <summary>Null for what is too plain for a picture.</summary>
    public static Sprite? Of(SingleItemData item)
    {
        var look = item.Wear(new RiderLook());
        return item.EquipmentSlot switch
        {
            ItemEquipmentSlot.Head => Take(_helmetSide, root => AddHelmet(root, look.Helmet)),
            ItemEquipmentSlot.Torso => Take(_front, root => AddGarment(root, RiderClothes.Jersey(look.Jersey, breadth: 1, ModelQuality.Full), RiderMaterials.Of(look.Jersey))),
            ItemEquipmentSlot.Legs => Take(_front, root => AddGarment(root, RiderClothes.Trousers(look.Trousers, breadth: 1, ModelQuality.Full), RiderMaterials.Of(look.Trousers))),
            _ => null,
        };

        Sprite Take(Vector3 from, Action<Transform> build) => PhotoStudio.instance.Take(item.GetSpriteID(), from, build);
    }

    static void AddHelmet(Transform root, HelmetLook look)
    {
        var helmet = new HelmetModel(look, detail: 1);
        Show(root, helmet.Painted.ToMesh("helmet"), RiderMaterials.Of(look));
        Show(root, helmet.Plain.ToMesh("helmet's fittings"), RiderMaterials.Plain);
    }

    static void AddGarment(Transform root, Garment garment, Material material)
    {
        var mesh = new Mesh("garment")
        {
            Vertices = new Vector3[garment.VertexCount], Normals = new Vector3[garment.VertexCount],
            Uv = garment.Uv, Colors = garment.Colors, Triangles = garment.Triangles,
        };
        garment.Shape(Standing(), 0, mesh.Vertices, mesh.Normals);
        // One looks into collars and cuffs.
        var cloth = root.SceneObject.Own(material.Copy());
        cloth.IsDoubleSided = true;
        Show(root, mesh, cloth);
    }

    static void Show(Transform root, Mesh mesh, Material material) =>
        new SceneObject(mesh.Name, root).AddComponent<MeshRenderer>(r => (r.Mesh, r.Material) = (root.SceneObject.Own(mesh), material));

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
            joints[i] = parent is { } above
                ? new JointPose(joints[(int)above].At(offset), joints[(int)above].Rotation * Rotations.Euler(0, 0, spread))
                : new JointPose(offset, Quaternion.Identity);
        }
        return joints;
    }
}
