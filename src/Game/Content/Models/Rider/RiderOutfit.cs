/*
 * Turns a look into scene objects and keeps track of what each slot shows. Show compares the key
 * of each slot with the one shown last and has Exchange replace only slots whose key has changed,
 * with meshes that RiderMeshes shares among riders. Joints and Quality must be set before the
 * first Show, since parts hang on those joints.
 */
namespace Brackenride;

/// <summary>All that can be seen of a rider. Another look exchanges only the pieces that differ.</summary>
public sealed class RiderOutfit : Component
{
    /// <summary>
    /// Null until a slot is first shown; no key equals null, so the first Show builds every slot.
    /// </summary>
    readonly object?[] _shown = new object?[Enum.GetValues<RiderSlot>().Length];
    readonly List<SceneObject>[] _parts = Array.ConvertAll(Enum.GetValues<RiderSlot>(), static _ => new List<SceneObject>());

    internal Transform[] Joints = [];
    internal ModelQuality Quality;

    public RiderLook Look { get; private set; } = new();

    public void Show(RiderLook look)
    {
        Look = look;
        foreach (var slot in Enum.GetValues<RiderSlot>())
        {
            var key = RiderMeshes.KeyOf(slot, look);
            if (key.Equals(_shown[(int)slot])) continue;
            _shown[(int)slot] = key;
            Exchange(slot, RiderMeshes.Of(slot, look, Quality));
        }
        // Comes after the loop so that new skins get it too, and runs even if no clothes changed,
        // as the keys of torso and legs leave the sex out.
        SetFemaleShape(look.Figure.IsFemale);
    }

    /// <summary>The cut of the clothes.</summary>
    public void SetFemaleShape(bool isFemale)
    {
        // Hidden clothes are included, or they would come back in the old cut.
        foreach (var skin in SceneObject.GetComponentsInChildren<RiderSkin>(includeInactive: true)) skin.FemaleShape = isFemale ? 100 : 0;
    }

    /// <summary>What belongs to one slot, to be shown or hidden.</summary>
    internal IReadOnlyList<SceneObject> PartsOf(RiderSlot slot) => _parts[(int)slot];

    void Exchange(RiderSlot slot, RiderMeshes piece)
    {
        var parts = _parts[(int)slot];
        // Whoever looks at the rider in this frame must not see both.
        foreach (var part in parts) part.DestroyNow();
        parts.Clear();
        foreach (var (joint, mesh, material, swingsFrom) in piece.Hard)
        {
            var part = new SceneObject(joint.ToString(), Joints[(int)joint]) { Layer = SceneObject.Layer };
            part.AddComponent<MeshRenderer>(r => (r.Mesh, r.Material) = (mesh, material));
            if (swingsFrom is { } hairline)
            {
                // The mesh begins at its root, so the object itself must sit there, measured from
                // the joint.
                part.Transform.LocalPosition = hairline;
                part.AddComponent<SwayingHair>();
            }
            parts.Add(part);
        }
        if (piece.Cloth is not { } garment) return;

        var cloth = new SceneObject(slot.ToString(), Transform) { Layer = SceneObject.Layer };
        cloth.AddComponent<RiderSkin>(skin => (skin.Garment, skin.Joints, skin.Material) = (garment, Joints, piece.ClothMaterial!));
        parts.Add(cloth);
    }
}
