namespace Brackenride;

/// <summary>What levels of a kind look like, for those that the player hasn't seen yet: a rider in the air over its country.</summary>
static class ThemePhotos
{
    const float RampLength = 5.2f, RampWidth = 1.7f, RampFoot = -7.2f, LowEnd = 0.35f, HighEnd = 1.9f;

    /// <summary>Of the country along which he rides, in metres.</summary>
    const float Length = 90;

    /// <summary>Metres, where he rides.</summary>
    const float PictureWidth = 9, PictureHeight = 5.06f, RiderHeight = 1.8f;

    static readonly Vector3 _eye = new(8.6f, 2.3f, -2.2f), _target = new(0, 2.05f, -1.9f);

    static readonly LevelPromises.Promise _leap = new(new(0, 2.25f, 0.1f), new(-16, 0, 0));

    public static Sprite Of(Theme theme) => Take("theme " + theme, Countries.Of(theme), theme, _leap);

    /// <summary>With what waits in that level. Null where nothing special does.</summary>
    /// <param name="number">As levels know each other by.</param>
    public static Sprite? Of(int number, Theme theme) =>
        LevelPromises.Of(number) is { } promise
            ? Take($"promise {number}", Countries.Of(theme).At(Levels.Find(number)?.Hour ?? Hour.Day), theme, promise)
            : null;

    /// <summary>Where in that level's picture the middle of the rider is, as shares of it from its upper left corner.</summary>
    public static Vector2 RiderIn(int number)
    {
        var (rider, turn, _) = LevelPromises.Of(number) ?? _leap;
        var middle = rider.Y + RiderHeight / 2 * MathF.Cos(turn.X / Vectors.DegreesPerRadian);
        return new Vector2(0.5f) + new Vector2((rider.Z - _target.Z) / PictureWidth, (_target.Y - middle) / PictureHeight);
    }

    static Sprite Take(string name, Country look, Theme theme, LevelPromises.Promise promise)
    {
        var view = new Lazy<(Action<SceneObject> PutUp, float Ground)>(
            () => Scenery.MakeView(new Course(TrackSupport.Nothing, Length), look, 3 + (int)theme * 2));
        return PhotoStudio.instance.TakeView(name, Build, prepare: () => _ = view.Value);

        void Build(Transform place, Camera camera)
        {
            var country = new SceneObject("Country", place);
            view.Value.PutUp(country);
            country.Transform.LocalPosition = new Vector3(0, -view.Value.Ground, -Length / 2);
            (promise.Build ?? AddRamp)(place.SceneObject);
            var flight = new SceneObject("Flight", place).Transform;
            flight.SetLocalPose(promise.Rider, Rotations.Euler(promise.Turn.X, promise.Turn.Y, promise.Turn.Z));
            StageGuests.Mount(StageGuests.Park(flight, Bikes.StandardLook(Bike.DirtBike), steering: 0), new RiderLook());

            camera.Transform.Position = place.TransformPoint(_eye);
            camera.Transform.LookAt(place.TransformPoint(_target));
            (camera.FieldOfView, camera.FocusDistance, camera.Atmosphere) =
                (33, _eye.X, Lit(look.Air) with { FogHeight = look.Air.FogHeight + place.Position.Y });
        }
    }

    /// <summary>No lamps shine here: at night the moon has to do, from the camera's side.</summary>
    static Atmosphere Lit(Atmosphere air) => air.Darkness == 0 ? air : air with
    {
        SunDirection = air.SunDirection with { X = MathF.Abs(air.SunDirection.X) }, SunStrength = air.SunStrength + air.Darkness,
        AmbientStrength = air.AmbientStrength + 0.4f * air.Darkness,
    };

    /// <summary>A kicker on trestles, at the left edge of the picture.</summary>
    public static void AddRamp(SceneObject place)
    {
        var work = new StageWork(PictureQuality.High);
        var (wood, painted, dice) = (work[StageSurfaces.Timber], work[StageSurfaces.Painted], new Dice(5));
        const int planks = 22, stones = 8;
        for (var i = 0; i < planks; i++)
        {
            Vector3 from = At(i / (float)planks), to = At((i + 0.94f) / planks);
            var middle = (from + to) / 2;
            wood.Board(middle - Vector3.UnitX * RampWidth / 2, middle + Vector3.UnitX * RampWidth / 2,
                Vector3.Distance(from, to), 0.05f, Vector3.Normalize(to - from), new(1.02f, 0.98f, 0.92f), dice);
        }
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            var edge = Vector3.UnitX * side * (RampWidth / 2 + 0.04f);
            for (var i = 0; i < stones; i++)
            {
                painted.Paint = i % 2 == 0 ? new Paint(0xCB402D, 0.6f) : new Paint(0xE9DFCE, 0.6f);
                painted.Beam(At(i / (float)stones) + edge, At((i + 0.98f) / stones) + edge, 0.08f,
                    0.2f, Vector3.UnitX, 0.012f, new(dice.Next(), dice.Next()), 1, 0.5f);
            }
            foreach (var along in (ReadOnlySpan<float>)[0.3f, 0.64f, 0.97f])
            {
                var top = At(along) + edge * 0.9f - Vector3.UnitY * 0.06f;
                wood.Board(top, new(top.X + side * 0.16f, -0.1f, top.Z), 0.12f, 0.1f, Vector3.UnitZ, new(0.9f, 0.78f, 0.66f), dice);
            }
        }
        work.Finish(place, (StageSurfaces.Timber, new MeshBuilder()));

        static Vector3 At(float share) => new(0, LowEnd + (HighEnd - LowEnd) * share * share, RampFoot + RampLength * share);
    }
}
