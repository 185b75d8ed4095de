namespace Brackenride;

/// <summary>
/// What every bike is made of below its paint: a body and two wheels beside it, hung on slides. All bikes share these figures and differ by their upgrades;
/// they were found by riding, and most of them lean on each other.
/// </summary>
public static class BikeTemplate
{
    const float BodyMass = 180;
    const float WheelMass = 8;
    const float WheelRadius = 0.3f;

    /// <summary>The body's origin is its centre of mass, this high above the ground when the bike rests on its springs.</summary>
    public const float RestHeight = 0.5f;

    /// <summary>From the centre of mass to either axle.</summary>
    public const float AxleDistance = 0.7f;

    /// <summary>The suspension hangs this high above the centre of mass.</summary>
    const float SuspensionHeight = 0.12f;

    /// <summary>Degrees forward of straight down in which a wheel feels for what it may have sunk into.</summary>
    const float FeelerLean = 25;

    /// <summary>About its side, its upright and its long axis.</summary>
    static readonly Vector3 _bodyInertia = new(82, 80, 25);

    /// <summary>On straight levels a bike has no way sideways and turns about its side axis only.</summary>
    const BodyFreeze StraightLevel = BodyFreeze.PositionX | BodyFreeze.RotationY | BodyFreeze.RotationZ;

    public static Template Create(Bike bike) => new(bike.ToString(), root => Build(root, bike));

    /// <summary>The bike of a recorded drive with its rider: whoever leads it has to be told to its parts.</summary>
    /// <param name="hasEffects">Whether it throws up dust like a bike that is ridden now.</param>
    public static Template Create(TrackData drive, ModelQuality quality, bool hasEffects) => new("Bike", root =>
    {
        var body = AddBody(root);
        var wheels = AddWheels(root, body);
        var parts = BikeDressing.Dress(body, wheels[0], wheels[1], GhostAssets.BikeLookOf(drive),
            RiderTemplates.Create(drive.Profile.Look(), quality), quality);
        if (hasEffects)
        {
            var effects = BikeEffectTemplates.Current.AddTo(body, wheels, parts.ExhaustTip);
            if (ItemDataManager.Instance?.GetWornSkinForBike(drive.Bike, drive.BikeSkin) is { usedExhaustIndex: >= 0 } skin)
                effects.SetExhaustFlamesIndex(skin.usedExhaustIndex);
            AddContactShadow(body);
        }
        root.SetLayerOfBranch(Layers.Ghosts);
    });

    static void Build(SceneObject root, Bike bike)
    {
        var recipe = Bikes.Of(bike);
        var body = AddBody(root);
        AddController(body, recipe);
        var controller = body.GetComponent<BikeController>()!;
        controller.Wheels = AddWheels(root, body);
        // In the paint that the player has chosen for it.
        var skin = ItemDataManager.Instance?.GetWornSkinForBike(bike);
        var parts = BikeDressing.Dress(body, controller.Wheels[0], controller.Wheels[1], skin?.Look ?? recipe.Skins[0].Look);
        var effects = BikeEffectTemplates.Current.AddTo(body, controller.Wheels, parts.ExhaustTip);
        var visuals = body.AddComponent<BikeVisualController>(
            v => (v.Surface, v.bikeEffects, v.BikeRigidBody) = (parts.Surface, effects, body.GetComponent<Rigidbody>()));
        if (skin is not null) visuals.Show(skin);
        body.AddComponent<MenuBikeParts>(m =>
            (m.OwnRb, m.Wheels, m.ComponentsToDisable) = (body.GetComponent<Rigidbody>()!, controller.Wheels, [controller,
                body.GetComponent<TrickController>()!, body.GetComponent<BikeSoundController>()!, effects]));
        AddContactShadow(body);
        root.SetLayerOfBranch(Layers.Bike);
    }

    static void AddContactShadow(SceneObject body) =>
        body.AddComponent<ContactShadow>(static s => s.Ground = ~(1 << Layers.Bike | 1 << Layers.Ghosts | 1 << Layers.GhostDecks));

    static SceneObject AddBody(SceneObject root)
    {
        var body = new SceneObject("BikeBody", root.Transform);
        body.Transform.LocalPosition = Vector3.UnitY * RestHeight;
        AddRigidbody(body, BodyMass, _bodyInertia).Constraints = StraightLevel;

        var colliders = new SceneObject("Colliders", body.Transform);
        colliders.AddComponent<CapsuleCollider>(c => (c.Radius, c.Height, c.Axis, c.Center) = (0.12f, 0.74f, 2, new Vector3(0, -0.02f, 0)));
        colliders.AddComponent<BoxCollider>(c => (c.Size, c.Center) = (new Vector3(0.2f, 0.25f, 0.9f), new Vector3(0, 0.22f, -0.05f)));

        new SceneObject("Level", body.Transform).AddComponent<Level>();
        return body;
    }

    static void AddController(SceneObject body, BikeRecipe recipe)
    {
        body.AddComponent<BikeController>(c =>
        {
            c.ColliderParent = body.Transform.Find("Colliders");
            c.Force.JumpForce = 5;
            c.Force.ForceCurve = AnimationCurve.Straight((0, 0.18f), (0.15f, 0.115f), (0.35f, 0.06f), (0.6f, 0.05f), (1, 0.05f));
            c.Torque.MaxBrakeTorqueSpeedKMH = 1000;
            c.PhysicsHAX.AntiWheelieTorque = 600;
            c.RampExitSmoothingParams.SkipRampSmoothing = false;
            c.RampExitSmoothingParams.MinSuspensionCompressing = 0.05f;
        });
        body.AddComponent<BikePathSense>();
        body.AddComponent<TrickController>();
        SoundTemplates.AddBikeSounds(body, recipe.Voice, recipe.Pitch);
    }

    /// <summary>The front one first.</summary>
    static Wheel[] AddWheels(SceneObject root, SceneObject body) =>
        [AddWheel(root, body, "FrontWheel", AxleDistance), AddWheel(root, body, "RearWheel", -AxleDistance)];

    static Wheel AddWheel(SceneObject root, SceneObject body, string name, float z)
    {
        var wheel = new SceneObject(name, root.Transform);
        wheel.Transform.LocalPosition = new Vector3(0, WheelRadius, z);
        AddRigidbody(wheel, WheelMass, default);
        wheel.AddComponent<SphereCollider>(c => c.Radius = WheelRadius);
        wheel.AddComponent<SuspensionJoint>(j => (j.ConnectedBody, j.Anchor) =
            (body.GetComponent<Rigidbody>(), Vector3.UnitY * (RestHeight + SuspensionHeight - WheelRadius)));

        var visual = new SceneObject("Visual", wheel.Transform);
        var marker = new Vector3(0, SuspensionHeight, z);
        var feeler = new SceneObject(name + "Feeler", body.Transform).Transform;
        feeler.LocalRotation = Rotations.Euler(90 - FeelerLean, 0, 0);

        return wheel.AddComponent<Wheel>(w =>
        {
            w.VisualTransform = visual.Transform;
            w.Radius = WheelRadius;
            w.OrigOffset = RestHeight + SuspensionHeight - WheelRadius;
            w.VisualWheelOffset = 0;
            w.Damper = 400;
            w.PenetrationPreventionParams.UseDirectionTransform = true;
            w.PenetrationPreventionParams.DirectionTransform = feeler;
            feeler.LocalPosition = marker - Vector3.Transform(Vector3.UnitZ, feeler.LocalRotation) * w.PenetrationPreventionParams.StartOffset;
        });
    }

    static Rigidbody AddRigidbody(SceneObject target, float mass, Vector3 inertia) => target.AddComponent<Rigidbody>(b =>
    {
        b.Mass = mass;
        b.Inertia = inertia;
        b.Drag = 0.02f;
        b.AngularDrag = 0.4f;
        b.IsContinuous = b.Interpolate = true;
    });
}
