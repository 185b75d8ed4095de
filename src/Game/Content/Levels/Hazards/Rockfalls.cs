namespace Brackenride;

/// <summary>Boulders that roll off a ledge behind the track when somebody rides by. None comes as far as the track.</summary>
public static class Rockfalls
{
    /// <summary>From the track's middle to the ledge's edge.</summary>
    const float Aside = 4.2f;

    const float Height = 3, Width = 6;

    /// <summary>N s, for each part of bike and rider that sets it off.</summary>
    const float Push = 11;

    /// <param name="ahead">Metres from here to the middle of the ledge.</param>
    public static Course Rockfall(this Course course, float ahead = 0, int boulders = 5)
    {
        var middle = course.Here.Z + ahead;
        course.Note<List<OtherGround>>().Add(new OtherGround(middle - Width, middle + Width, Nearest: 0, Aside + 6));
        return course.Put("Rockfall", course.Here + new Vector3(-Aside, 0, ahead), ledge =>
        {
            ledge.Show("Ledge", static () => LedgeModel.Build(Height, Width), LooseParts.Rock);
            AddSolid(ledge);
            var dice = new Dice((int)middle);
            var rocks = new SceneObject[boulders];
            for (var i = 0; i < boulders; i++)
                rocks[i] = AddBoulder(ledge, new Vector3(-dice.Next(0.5f, 1.2f), Height, ((i + 0.5f) / boulders - 0.5f) * (Width - 1)), dice.Next(0.55f, 1), i);
            // They fall along the ledge, and a little backwards, where the ground is.
            var way = new SceneObject("Way", ledge.Transform).Transform;
            way.LocalRotation = Rotations.Look(new Vector3(0.8f, 0, 0.4f), Vector3.UnitY);
            ledge.AddComponent<BoxCollider>(static c => (c.IsTrigger, c.Size, c.Center) = (true, new Vector3(6, 24, 0.5f), new Vector3(Aside, 4, -Width - 1)));
            ledge.AddComponent<FreeTheObjects>(f =>
            {
                (f.objectsToFree, f.mass, f.forceAmount, f.DoNotCrashWithCar, f.addRandomTorque, f.torqueAmount) = (rocks, 40, Push, true, true, 4);
                f.NewForceDirectionMethod.ForceDirectionTransform = way;
            });
            ledge.AddComponent<SimpleSFX>(static s => (s.clip, s.layerMask, s.onlyOnce, s.maxDistance) =
                (SoundLibrary.Get("rockfall"), 1 << Layers.Bike, true, 60));
        });
    }

    /// <summary>What the boulders lie on and roll over.</summary>
    static void AddSolid(SceneObject ledge)
    {
        var solid = new SceneObject("Solid", ledge.Transform) { Layer = Layers.HarmlessScenery };
        solid.Transform.LocalPosition = new Vector3(-2.3f, 0, 0);
        solid.AddComponent<BoxCollider>(static c => c.Size = new Vector3(3.4f, 2 * Height, Width));
    }

    static SceneObject AddBoulder(SceneObject ledge, Vector3 foot, float size, int kind)
    {
        var boulder = new SceneObject("Boulder", ledge.Transform);
        boulder.Transform.LocalPosition = foot + Vector3.UnitY * size * 0.28f;
        boulder.Show($"Boulder {kind}", () => StoneModel.Build(kind + 1, 12), LooseParts.Rock).Transform.LocalScale = new Vector3(size);
        boulder.AddComponent<SphereCollider>(c => c.Radius = size * 0.42f);
        return boulder;
    }
}
