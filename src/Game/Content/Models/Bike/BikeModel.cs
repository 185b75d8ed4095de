namespace Brackenride;

/// <summary>Puts the visible bike together from its meshes.</summary>
public static class BikeModel
{
    /// <summary>
    /// Builds the visuals of a bike below its body, whose origin lies midway between the axles and 0.20 m above them. The wheels' own objects are filled
    /// when they are given; a bike that only stands about gets fixed ones.
    /// </summary>
    public static BikeParts Build(Transform body, BikeLook look, Transform? frontWheel = null,
        Transform? rearWheel = null, ModelQuality quality = ModelQuality.Full, Material? livery = null)
    {
        quality = quality.WithinReach();
        var meshes = BikeMeshes.Of(look, quality);
        var surface = new BikeSurface(meshes, quality);
        var coachwork = Coachwork.Of(look.Build);
        var frontEnd = Add(static m => m.FrontEnd);
        var pivot = Spot(body, "SwingArm", BikeDrawing.SwingArmPivot);
        var beam = Add(static m => m.SwingArm);
        beam.SetParent(pivot);
        var parts = new BikeParts
        {
            Surface = surface,
            Body = Add(static m => m.Body),
            FrontEnd = frontEnd,
            ForkLowers = Add(static m => m.ForkLowers),
            SwingArm = pivot,
            SwingArmBeam = beam,
            Shock = Add(static m => m.Shock),
            FrontWheel = AddWheel(frontWheel ?? Spot(body, "FrontWheel", BikeDrawing.FrontAxle), static m => m.FrontWheel),
            RearWheel = AddWheel(rearWheel ?? Spot(body, "RearWheel", BikeDrawing.RearAxle), static m => m.RearWheel),
            ExhaustTip = Spot(body, "ExhaustTip", coachwork.ExhaustTip, Rotations.Look(new Vector3(0, 0.15f, -1))),
            Seat = Spot(body, "Seat", coachwork.Seat),
            LeftGrip = Grip("LeftGrip", -1),
            RightGrip = Grip("RightGrip", 1),
            LeftPeg = Spot(body, "LeftPeg", coachwork.Peg * new Vector3(-1, 1, 1)),
            Upright = coachwork.Upright,
            RightPeg = Spot(body, "RightPeg", coachwork.Peg),
        };

        surface.Wear(look, livery);
        return parts;

        Transform Add(Func<BikeMeshes, BikeMeshes.Piece> piece)
        {
            var (name, pivot, rotation, _, _) = piece(meshes);
            var part = new SceneObject(name, body).Transform;
            part.SetLocalPose(pivot, rotation);
            surface.Add(part, piece);
            return part;
        }

        Transform AddWheel(Transform wheel, Func<BikeMeshes, BikeMeshes.WheelMeshes> wheelMeshes)
        {
            surface.AddWheel(wheel, wheelMeshes);
            return wheel;
        }

        // The grips hang on the front end, so that the hands follow the fork.
        Transform Grip(string name, int side)
        {
            var grip = Spot(body, name, coachwork.Bend(BikeDrawing.Grip * new Vector3(side, 1, 1)));
            grip.SetParent(frontEnd);
            return grip;
        }
    }

    /// <summary>An empty place on the bike, given as a point of the drawing.</summary>
    static Transform Spot(Transform body, string name, Vector3 drawn, Quaternion? rotation = null)
    {
        var spot = new SceneObject(name, body).Transform;
        spot.LocalPosition = BikeDrawing.InBody(drawn);
        if (rotation is { } turned) spot.LocalRotation = turned;
        return spot;
    }
}
