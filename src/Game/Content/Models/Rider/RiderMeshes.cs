namespace Brackenride;

/// <summary>The finished meshes of one piece of a rider's looks. Whoever wears the same piece shares them.</summary>
sealed class RiderMeshes
{
    static readonly SharedAssets<(RiderSlot, object, ModelQuality), RiderMeshes> _known = new();

    RiderMeshes(RiderPiece piece)
    {
        (Cloth, ClothMaterial) = (piece.Cloth, piece.ClothMaterial);
        Hard = Array.ConvertAll(piece.Hard,
            static part => new Part(part.Joint, part.Mesh.ToMesh($"rider's {part.Joint}"), part.Surface ?? RiderMaterials.Plain, part.Root));
    }

    public Garment? Cloth { get; }

    public Material? ClothMaterial { get; }

    public Part[] Hard { get; }

    public static RiderMeshes Of(RiderSlot slot, RiderLook look, ModelQuality quality) => _known.Get((slot, KeyOf(slot, look), quality), () =>
    {
        var piece = RiderPiece.Model(slot, look, quality);
        if (Host.Current is { HasWindow: true }) RiderShade.Of(quality).Bake(slot, piece);
        return new RiderMeshes(piece);
    });

    /// <summary>All that the piece depends on.</summary>
    public static object KeyOf(RiderSlot slot, RiderLook look) => slot switch
    {
        RiderSlot.Head => look.Helmet,
        RiderSlot.Torso => (look.Jersey, look.Figure.Breadth),
        RiderSlot.Legs => (look.Trousers, look.Figure.Breadth),
        RiderSlot.Hands => (look.Gloves, look.GloveTrim, look.GloveCuff),
        RiderSlot.Feet => (look.Boots, look.BootPlates, look.BootTrim),
        _ => look.Figure,
    };

    /// <param name="Root">Where a part grows that swings about.</param>
    public sealed record Part(RiderJoint Joint, Mesh Mesh, Material Material, Vector3? Root);
}
