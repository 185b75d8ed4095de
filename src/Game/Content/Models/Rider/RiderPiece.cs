/*
 * Models the piece that fills one slot, before it becomes finished meshes. Model picks the builder
 * for the slot and returns cloth with its material, hard parts, or both; RiderShade may then
 * darken the result in place, and RiderMeshes turns it into meshes to share. Limbs with a left and
 * a right side are mostly modelled for the right and mirrored.
 */
namespace Brackenride;

/// <summary>One piece of a rider's looks as it was modelled: cloth that follows his joints, and hard parts that hang on one joint each.</summary>
sealed record RiderPiece(Garment? Cloth, Material? ClothMaterial, RiderPiece.HardPart[] Hard)
{
    public RiderPiece(params HardPart[] hard) : this(null, null, hard) { }

    public static RiderPiece Model(RiderSlot slot, RiderLook look, ModelQuality quality)
    {
        // Any quality but Full gets the coarse detail. Clothes take the quality itself instead.
        var detail = quality == ModelQuality.Full ? 0.8f : 0.4f;
        switch (slot)
        {
            case RiderSlot.Head:
                var helmet = new HelmetModel(look.Helmet, detail);
                // Two parts on one joint, because a part has a single surface: the painted shell
                // wears the helmet's material, the rest falls back to RiderMaterials.Plain.
                return new(new HardPart(RiderJoint.Head, helmet.Painted, RiderMaterials.Of(look.Helmet)), new(RiderJoint.Head, helmet.Plain));
            case RiderSlot.Torso:
                return new(RiderClothes.Jersey(look.Jersey, look.Figure.Breadth, quality), RiderMaterials.Of(look.Jersey),
                    look.Jersey.Extra == JerseyExtra.None ? [] : [new(RiderJoint.UpperBack, JerseyExtras.Build(look.Jersey, look.Figure.Breadth, detail))]);
            case RiderSlot.Legs:
                var plate = ThighPlate(look.Trousers, look.Figure.Breadth, detail);
                return new(RiderClothes.Trousers(look.Trousers, look.Figure.Breadth, quality), RiderMaterials.Of(look.Trousers),
                    look.Trousers.HasPlates ? [new(RiderJoint.LeftHip, Mirrored(plate)), new(RiderJoint.RightHip, plate)] : []);
            case RiderSlot.Hands:
                var glove = GloveModel.Build(look, detail);
                return new(new HardPart(RiderJoint.LeftHand, Mirrored(glove)), new(RiderJoint.RightHand, glove));
            case RiderSlot.Feet:
                var shaft = BootModel.Shaft(look, detail);
                // Each foot is built separately: baking writes shade into a part's own mesh, and a
                // shared one would carry the shade of both sides.
                return new(new HardPart(RiderJoint.LeftShin, Mirrored(shaft)), new(RiderJoint.RightShin, shaft),
                    new(RiderJoint.LeftFoot, BootModel.Foot(look, detail)), new(RiderJoint.RightFoot, BootModel.Foot(look, detail)));
            default:
                // Serves Figure, and would serve any slot added without a case, just as KeyOf
                // does.
                return new(FigureModel.Build(look.Figure, detail));
        }
    }

    /// <summary>Three scales, one over the other, for the right leg.</summary>
    static MeshBuilder ThighPlate(TrousersLook look, float breadth, float detail)
    {
        var mesh = new MeshBuilder { Detail = detail, Paint = new Paint(look.Stripe, 0.14f, 0.8f) };
        for (var scale = 0; scale < 3; scale++)
        {
            // The tops lie at -0.055, -0.133 and -0.211. A scale is 0.100 long at its middle, so
            // it covers 0.022 of the next one there.
            var top = -0.055f - 0.078f * scale;
            mesh.Sheet((u, v) =>
            {
                // Runs from 1.25 down to -0.95 radians; the 0.15 carries the plate farther round
                // to the outer side of the right leg.
                var (sin, cos) = MathF.SinCos((0.5f - u) * 2.2f + 0.15f);
                // Each scale starts 0.006 closer in but flares by 0.008 downwards, so at breadth 1
                // its lower edge, at 0.116, stands clear of the next one's top at 0.102.
                var out_ = breadth * (0.108f - 0.006f * scale) + 0.008f * v;
                return new(sin * out_ * 0.94f, top - 0.100f * v * (1 - 1.6f * (u - 0.5f) * (u - 0.5f)), cos * out_ * 1.06f);
            }, 12, 5, 0.006f, 60);
        }
        mesh.Move(0, Matrix4x4.CreateScale(RiderBuild.Scale));
        return mesh;
    }

    static MeshBuilder Mirrored(MeshBuilder right)
    {
        // A new builder leaves the right one as it is, to be used for its own side.
        var left = new MeshBuilder();
        left.Add(right, Matrix4x4.CreateScale(-1, 1, 1));
        return left;
    }

    /// <param name="Surface">Null for leather, plastic and the like in the colours of the part itself.</param>
    /// <param name="Root">Where a part grows that swings about; the mesh begins there.</param>
    public sealed record HardPart(RiderJoint Joint, MeshBuilder Mesh, Material? Surface = null, Vector3? Root = null);
}
