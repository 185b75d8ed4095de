namespace Brackenride;

/// <summary>Gives a bike that can be ridden all that can be seen of it: its model, working suspension, and its rider.</summary>
static class BikeDressing
{
    /// <summary>A mass on a soft spring that rides along unseen; the rider rises and sinks with it. Hertz and metres.</summary>
    const float BounceFrequency = 2.7f, BounceDamping = 0.4f, LargestBounce = 0.07f;

    /// <param name="rider">The player's own without it.</param>
    public static BikeParts Dress(SceneObject body, Wheel frontWheel, Wheel rearWheel,
        BikeLook look, Template? rider = null, ModelQuality quality = ModelQuality.Full)
    {
        var parts = BikeModel.Build(body.Transform, look, frontWheel.VisualTransform, rearWheel.VisualTransform, quality);
        parts.ForkLowers.SceneObject.AddComponent<FrontFork>(f => f.Wheel = frontWheel);
        // The arm is drawn at rest, where it needs no turn.
        var arm = parts.RearWheel.Position - parts.SwingArm.Position;
        parts.SwingArm.SceneObject.AddComponent<SwingArm>(a => a.DeltaAngle = Vectors.SignedAngle(body.Transform.Up, arm, -body.Transform.Right));
        body.AddComponent<SuspensionLinkage>(l => l.Parts = parts);
        AddRider(body, parts, rider);
        body.AddComponent<TiltBike>();
        return parts;
    }

    static void AddRider(SceneObject body, BikeParts parts, Template? rider)
    {
        var seat = parts.Seat;
        var driver = body.AddComponent<DriverAnimations>(d =>
        {
            (d.BackwardPosition, d.IdlePosition, d.ForwardPosition) = (RiderSeat.BackwardHips, RiderSeat.IdleHips, RiderSeat.ForwardHips);
            d.OverrideHipRotation = true;
            d.HipRotationConstraintsData = new RotationConstraints
            {
                ForwardRotationDeltaOffsets = [parts.Upright - 2, parts.Upright - 8],
                IdleRotationDeltaOffsets = [parts.Upright, parts.Upright],
                BackwardRotationDeltaOffsets = [parts.Upright + 4, parts.Upright + 2],
            };
            d.HipRotationTargets = [AimPoint("LowerBackPoint", RiderJoint.Stomach), AimPoint("ChestPoint", RiderJoint.Torso)];
            d.JumpHipPositionCurve = AnimationCurve.Smooth((0, 0), (0.45f, 1), (1, 0));
            d.JumpAnimationAmplitude = 0.10f;
            d.RagdollMaterial = new PhysicsMaterial("Rider", 0.7f, 0.6f, 0.15f);
        });
        var creator = body.AddComponent<CharacterCreator>(c =>
        {
            (c.driverAnimations, c.bikeController, c.characterSpot, c.Rider) = (driver, body.GetComponent<BikeController>(), seat, rider);
            (c.leftHandSpot, c.rightHandSpot, c.leftFootSpot, c.rightFootSpot) = (parts.LeftGrip, parts.RightGrip, parts.LeftPeg, parts.RightPeg);
        });
        // After the rider, whom it has to find in his place.
        creator.bouncer = AddBouncer(body);

        Transform AimPoint(string name, RiderJoint joint)
        {
            var point = new SceneObject(name, seat).Transform;
            point.LocalPosition = RiderSeat.AimPoint(joint);
            return point;
        }
    }

    static BikeBouncer AddBouncer(SceneObject body)
    {
        const float mass = 1, turns = MathF.Tau * BounceFrequency, stiffness = mass * turns * turns;
        // It hangs on its spring: the point that holds it is higher by what its weight pulls it down.
        var target = new SceneObject("BounceTarget", body.Transform).Transform;
        target.LocalPosition = new Vector3(0, 9.81f * mass / stiffness, 0);
        var weight = new SceneObject("BounceWeight", body.Transform.Parent);
        weight.Transform.Position = body.Transform.Position;
        weight.AddComponent<Rigidbody>(b => b.Mass = mass);
        body.AddComponent<Spring>(s =>
        {
            (s.SpringTarget, s.SpringObj, s.Radius) = (target, weight.Transform, LargestBounce);
            (s.SpringForce, s.Damper) = (stiffness * LargestBounce, 2 * BounceDamping * mass * turns * LargestBounce);
        });
        return body.AddComponent<BikeBouncer>(b => b.BounceTarget = weight.Transform);
    }
}
