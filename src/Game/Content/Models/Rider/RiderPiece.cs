namespace Brackenride;

/// <summary>One piece of a rider's looks as it was modelled: cloth that follows his joints, and hard parts that hang on one joint each.</summary>
sealed record RiderPiece(Garment? Cloth, Material? ClothMaterial, RiderPiece.HardPart[] Hard)
{
    public RiderPiece(params HardPart[] hard) : this(null, null, hard) { }

    public static RiderPiece Model(RiderSlot slot, RiderLook look, ModelQuality quality)
    {
        var detail = quality == ModelQuality.Full ? 1 : 0.4f;
        switch (slot)
        {
            case RiderSlot.Head:
                var helmet = new HelmetModel(look.Helmet, detail);
                return new(new HardPart(RiderJoint.Head, helmet.Painted, RiderMaterials.Of(look.Helmet)), new(RiderJoint.Head, helmet.Plain));
            case RiderSlot.Torso:
                return new(RiderClothes.Jersey(look.Jersey, look.Figure.Breadth, quality), RiderMaterials.Of(look.Jersey), []);
            case RiderSlot.Legs:
                return new(RiderClothes.Trousers(look.Trousers, look.Figure.Breadth, quality), RiderMaterials.Of(look.Trousers), []);
            case RiderSlot.Hands:
                var glove = GloveModel.Build(look, detail);
                return new(new HardPart(RiderJoint.LeftHand, Mirrored(glove)), new(RiderJoint.RightHand, glove));
            case RiderSlot.Feet:
                var shaft = BootModel.Shaft(look, detail);
                return new(new HardPart(RiderJoint.LeftShin, Mirrored(shaft)), new(RiderJoint.RightShin, shaft),
                    new(RiderJoint.LeftFoot, BootModel.Foot(look, detail)), new(RiderJoint.RightFoot, BootModel.Foot(look, detail)));
            default:
                return new(FigureModel.Build(look.Figure, detail));
        }
    }

    static MeshBuilder Mirrored(MeshBuilder right)
    {
        var left = new MeshBuilder();
        left.Add(right, Matrix4x4.CreateScale(-1, 1, 1));
        return left;
    }

    /// <param name="Surface">Null for leather, plastic and the like in the colours of the part itself.</param>
    public sealed record HardPart(RiderJoint Joint, MeshBuilder Mesh, Material? Surface = null);
}
