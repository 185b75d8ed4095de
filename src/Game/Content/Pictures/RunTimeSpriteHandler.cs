namespace Brackenride;

/// <summary>Photographs what riders wear, each thing once. Pictures can be shown before they are taken, and appear then.</summary>
public sealed class RunTimeSpriteHandler : Singleton<RunTimeSpriteHandler>
{
    /// <summary>Degrees by which arms and legs of empty clothes stand off.</summary>
    const float ArmSpread = 24, LegSpread = 5;

    static readonly Vector3 _helmetSide = new(0.8f, 0.16f, 0.85f);
    static readonly Vector3 _front = new(0.25f, 0.1f, 1);

    readonly Queue<(Sprite Picture, Action<Sprite> Callback)> _requests = [];

    /// <summary>For whoever shows something else until there is a picture.</summary>
    public void AddScreenshotRequest(SingleItemData item, Action<Sprite> callback)
    {
        if (GetSavedTexture(item) is not { } picture) return;
        if (IsTaken(picture)) callback(picture);
        else _requests.Enqueue((picture, callback));
    }

    /// <summary>Null for what is too plain for a picture.</summary>
    public Sprite? GetSavedTexture(SingleItemData item)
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

    protected override void OnUpdate()
    {
        while (_requests.TryPeek(out var request) && IsTaken(request.Picture))
        {
            _requests.Dequeue();
            request.Callback(request.Picture);
        }
    }

    /// <summary>Where nobody sees them, none is ever taken.</summary>
    static bool IsTaken(Sprite picture) => picture.Texture.IsDrawnByCamera || Host.Current is not { HasWindow: true };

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
