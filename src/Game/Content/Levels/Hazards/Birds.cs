namespace Brackenride;

/// <summary>Birds of the country: some sit on the track until a rider comes, others circle above it.</summary>
public static class Birds
{
    /// <summary>Metres before a flock at which it notices the rider.</summary>
    const float Shyness = 9;

    /// <summary>Metres: as far as one hears them, and how wide and high they circle.</summary>
    const float HearingDistance = 60, CircleLength = 38, CircleDepth = 22;

    const int Places = 8;

    /// <summary>Birds that sit on the track and fly off before the rider is there. Give them a straight piece.</summary>
    /// <param name="ahead">Metres from here to the middle of the flock.</param>
    public static Course SittingBirds(this Course course, int count = 5, float ahead = 0)
    {
        var middle = course.Here.Z + ahead;
        return course.Put("Sitting birds", course.Here with { Z = middle }, flock =>
        {
            var look = BirdLook.Of(ThemeOf(flock));
            var dice = new Dice((int)(middle * 3));
            for (var i = 0; i < count; i++)
            {
                var along = middle + (i - (count - 1) / 2f) * 0.9f + dice.Next(-0.3f, 0.3f);
                // The track is laid only now.
                var place = course.Route.ToWorld(new Vector3(dice.Next(-0.8f, 0.8f), course.HeightAt(along), along));
                AddSitting(flock, place, dice, look);
            }
            flock.AddComponent<BoxCollider>(static c => (c.IsTrigger, c.Size, c.Center) = (true, new Vector3(6, 12, 2 * Shyness), new Vector3(0, 2, 0)));
            flock.AddComponent<GullFlock>(static f => f.MaxDelayTime = 0.35f);
            flock.AddComponent<SimpleSFX>(s => (s.clip, s.layerMask, s.onlyOnce, s.maxDistance) =
                (SoundLibrary.Get("wings"), 1 << Layers.Bike, true, HearingDistance));
        });
    }

    /// <summary>Birds that circle behind the track for as long as the level lasts.</summary>
    /// <param name="along">Metres from the beginning of the level.</param>
    /// <param name="above">Metres over the track.</param>
    internal static Course CirclingBirds(this Course course, int count, float along, float above = 8, float aside = -27) =>
        course.Put("Circling birds", new Vector3(aside, course.HeightAt(along) + above, along), sky =>
        {
            var look = BirdLook.InAirOf(ThemeOf(sky));
            for (var i = 0; i < count; i++)
            {
                var path = new SceneObject("Path", sky.Transform);
                for (var place = 0; place < Places; place++)
                {
                    var (sin, cos) = MathF.SinCos((place + i * Places / (float)count) * MathF.Tau / Places);
                    new SceneObject("Place", path.Transform).Transform.LocalPosition = new Vector3(cos * CircleDepth / 2,
                        1.8f * i + 1.5f * MathF.Sin(place * 1.9f + i), sin * CircleLength / 2) * (1 - 0.12f * i);
                }
                var bird = new SceneObject("Bird", sky.Transform);
                BirdTemplates.Show(bird, look, BirdMoves.Soar);
                bird.AddComponent<FlyingGull>(g => (g.PathParent, g.Speed) = (path.Transform, 6.5f + i));
            }
        });

    static void AddSitting(SceneObject flock, Vector3 place, Dice dice, BirdLook look)
    {
        var bird = new SceneObject("Bird", flock.Transform);
        bird.Transform.SetPose(place, Rotations.Euler(0, dice.Next(0, 360), 0));
        // Up, away from the camera, and on the way that the rider comes from or goes.
        var way = new SceneObject("Way", flock.Transform).Transform;
        way.LocalRotation = Rotations.Look(new Vector3(dice.Next(-1.1f, -0.5f), dice.Next(0.6f, 1), dice.Next(-0.3f, 1.3f)), Vector3.UnitY);
        BirdTemplates.Show(bird, look, BirdMoves.Ground, BirdMoves.Fly);
        bird.AddComponent<GullController>(g =>
        {
            (g.GroundParams.OverrideFlyAwayDirection, g.GroundParams.FlyAwayDirection, g.GroundParams.FlyAwaySpeed) = (true, way, 9);
            (g.GroundParams.AccelerationTime, g.GroundParams.AccelerationCurve, g.GroundParams.RotateSpeed) =
                (0.7f, AnimationCurve.Smooth((0, 0.25f), (1, 1)), 360);
        });
    }

    static Theme ThemeOf(SceneObject place) => place.GetComponentInParent<LevelMetaData>(includeInactive: true)?.Theme ?? Theme.Forest;
}
