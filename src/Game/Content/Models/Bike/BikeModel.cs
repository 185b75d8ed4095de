namespace Brackenride;

/// <summary>Puts the visible bike together from its meshes.</summary>
public static class BikeModel
{
    /// <summary>
    /// Builds the visuals of a bike below its body, whose origin lies midway between the axles and 0.20 m above them. The wheels' own objects are filled
    /// when they are given; a bike that only stands about gets fixed ones.
    /// </summary>
    public static BikeParts Build(Transform body, BikeLook look, Transform? frontWheel = null, Transform? rearWheel = null, ModelQuality quality = ModelQuality.Full)
    {
        var meshes = BikeMeshes.Of(look, quality.WithinReach());
        var materials = BikeMaterials.Of(look);
        var coachwork = Coachwork.Of(look.Build);
        var frontEnd = Add(body, meshes.FrontEnd, materials);
        var pivot = Spot(body, "SwingArm", BikeDrawing.SwingArmPivot);
        var beam = Add(body, meshes.SwingArm, materials);
        beam.SetParent(pivot);
        return new BikeParts
        {
            Body = Add(body, meshes.Body, materials),
            FrontEnd = frontEnd,
            ForkLowers = Add(body, meshes.ForkLowers, materials),
            SwingArm = pivot,
            SwingArmBeam = beam,
            Shock = Add(body, meshes.Shock, materials),
            FrontWheel = AddWheel(frontWheel ?? Spot(body, "FrontWheel", BikeDrawing.FrontAxle), meshes.FrontWheel),
            RearWheel = AddWheel(rearWheel ?? Spot(body, "RearWheel", BikeDrawing.RearAxle), meshes.RearWheel),
            ExhaustTip = Spot(body, "ExhaustTip", coachwork.ExhaustTip, Rotations.Look(new Vector3(0, 0.15f, -1))),
            Seat = Spot(body, "Seat", coachwork.Seat),
            LeftGrip = Grip("LeftGrip", -1),
            RightGrip = Grip("RightGrip", 1),
            LeftPeg = Spot(body, "LeftPeg", coachwork.Peg * new Vector3(-1, 1, 1)),
            Upright = coachwork.Upright,
            RightPeg = Spot(body, "RightPeg", coachwork.Peg),
        };

        // The grips hang on the front end, so that the hands follow the fork.
        Transform Grip(string name, int side)
        {
            var grip = Spot(body, name, coachwork.Bend(BikeDrawing.Grip * new Vector3(side, 1, 1)));
            grip.SetParent(frontEnd);
            return grip;
        }
    }

    static Transform Add(Transform body, BikeMeshes.Piece piece, BikeMaterials materials)
    {
        var part = new SceneObject(piece.Name, body);
        part.Transform.LocalPosition = piece.Pivot;
        part.Transform.LocalRotation = piece.Rotation;
        Show(part.Transform, "Painted", piece.Painted, materials.Livery);
        Show(part.Transform, "Plain", piece.Plain, BikeMaterials.Plain);
        return part.Transform;
    }

    static Transform AddWheel(Transform wheel, BikeMeshes.WheelMeshes meshes)
    {
        Show(wheel, "Solid", meshes.Solid, BikeMaterials.Plain);
        var tread = Show(wheel, "Tread", meshes.Sharp, BikeMaterials.Plain)!;
        var haze = Show(wheel, "Haze", meshes.Haze, wheel.SceneObject.Own(BikeMaterials.Haze()));
        haze?.CastsShadow = false;
        wheel.SceneObject.AddComponent<WheelBlur>(b => (b.Tread, b.Sharp, b.Blurred, b.Haze) = (tread, meshes.Sharp, meshes.Blurred, haze));
        return wheel;
    }

    static MeshRenderer? Show(Transform parent, string name, Mesh? mesh, Material material) => mesh is null ? null :
        new SceneObject(name, parent).AddComponent<MeshRenderer>(r => (r.Mesh, r.Material) = (mesh, material));

    /// <summary>An empty place on the bike, given as a point of the drawing.</summary>
    static Transform Spot(Transform body, string name, Vector3 drawn, Quaternion? rotation = null)
    {
        var spot = new SceneObject(name, body).Transform;
        spot.LocalPosition = BikeDrawing.InBody(drawn);
        if (rotation is { } turned) spot.LocalRotation = turned;
        return spot;
    }
}
