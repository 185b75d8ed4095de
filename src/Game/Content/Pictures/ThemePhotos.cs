namespace Brackenride;

/// <summary>What levels of a kind look like, for those that the player hasn't seen yet: a rider in the air over its country.</summary>
static class ThemePhotos
{
    const float RampLength = 5.2f, RampWidth = 1.7f, RampFoot = -7.2f, LowEnd = 0.35f, HighEnd = 1.9f;

    /// <summary>Of the country along which he rides, in metres.</summary>
    const float Length = 90;

    static readonly Vector3 _eye = new(8.6f, 2.3f, -2.2f), _target = new(0, 2.05f, -1.9f);

    public static Sprite Of(Theme theme) => PhotoStudio.instance.TakeView("theme " + theme, (place, camera) => Build(theme, place, camera));

    static void Build(Theme theme, Transform place, Camera camera)
    {
        var look = Countries.Of(theme);
        var country = new SceneObject("Country", place);
        var ground = Scenery.BuildView(new Course(TrackSupport.Nothing, Length), look, 3 + (int)theme * 2, country);
        country.Transform.LocalPosition = new Vector3(0, -ground, -Length / 2);
        AddRamp(place.SceneObject);
        var flight = new SceneObject("Flight", place).Transform;
        flight.SetLocalPose(new Vector3(0, 2.25f, 0.1f), Rotations.Euler(-16, 0, 0));
        StageGuests.Mount(StageGuests.Park(flight, Bikes.StandardLook(Bike.DirtBike), steering: 0), new RiderLook());

        camera.Transform.Position = place.TransformPoint(_eye);
        camera.Transform.LookAt(place.TransformPoint(_target));
        (camera.FieldOfView, camera.FocusDistance, camera.Atmosphere) = (33, _eye.X, look.Air with { FogHeight = look.Air.FogHeight + place.Position.Y });
    }

    /// <summary>A kicker on trestles, at the left edge of the picture.</summary>
    static void AddRamp(SceneObject place)
    {
        var work = new StageWork(PictureQuality.High);
        var (wood, painted, dice) = (work[StageSurfaces.Timber], work[StageSurfaces.Painted], new Dice(5));
        const int planks = 22, stones = 8;
        for (var i = 0; i < planks; i++)
        {
            Vector3 from = At(i / (float)planks), to = At((i + 0.94f) / planks);
            var middle = (from + to) / 2;
            wood.Board(middle - Vector3.UnitX * RampWidth / 2, middle + Vector3.UnitX * RampWidth / 2, Vector3.Distance(from, to), 0.05f, Vector3.Normalize(to - from), new(1.02f, 0.98f, 0.92f), dice);
        }
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            var edge = Vector3.UnitX * side * (RampWidth / 2 + 0.04f);
            for (var i = 0; i < stones; i++)
            {
                painted.Paint = i % 2 == 0 ? new Paint(0xCB402D, 0.6f) : new Paint(0xE9DFCE, 0.6f);
                painted.Beam(At(i / (float)stones) + edge, At((i + 0.98f) / stones) + edge, 0.08f, 0.2f, Vector3.UnitX, 0.012f, new(dice.Next(), dice.Next()), 1, 0.5f);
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
